import type { ReactNode } from 'react';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useValue } from '~/toolkit/notifier';
import styles from './hall-signs.module.css';
import { bossOf, type HallPieceProps, pageOf } from './role-switch-notifier';

/** The coins for each round that is won against the opponent on the screen. */
export function GameAwardTips({ bossList, roleSwitchNotifier }: HallPieceProps) {
  const boss = bossOf(bossList, useValue(roleSwitchNotifier));
  if (!boss) return null;
  return (
    <p className={styles.award}>
      每回合+
      {boss.awardCoins}
      <Picture name="coin" width={14} height={14} />
    </p>
  );
}

interface LeftRightArrowProps extends HallPieceProps {
  onLeftTapCallback(): void;
  onRightTapCallback(): void;
}

/** The arrows on both sides of the opponent. An arrow is animated while there is another page on its side. */
export function LeftRightArrow(props: LeftRightArrowProps) {
  const { bossList, roleSwitchNotifier, onLeftTapCallback, onRightTapCallback } = props;
  const page = pageOf(bossList, useValue(roleSwitchNotifier));
  return (
    <div className={styles.arrows}>
      <Arrow side="left" leadsToPage={page > 0} label="上一个角色" onTap={onLeftTapCallback} />
      <Arrow side="right" leadsToPage={page < bossList.length} label="下一个角色" onTap={onRightTapCallback} />
    </div>
  );
}

interface ArrowProps {
  side: 'left' | 'right';
  leadsToPage: boolean;
  label: string;
  onTap(): void;
}

const Arrow = ({ side, leadsToPage, label, onTap }: ArrowProps): ReactNode => (
  <KivoGestureDetector className={styles.arrow} aria-label={label} onTap={onTap}>
    <Picture
      name={`challenge_entry_${side}_${leadsToPage ? 'cursor' : 'arrow'}`}
      className={leadsToPage ? styles[side] : undefined}
      width={34}
      height={51}
    />
  </KivoGestureDetector>
);

export function PageIndexDots({ bossList, roleSwitchNotifier }: HallPieceProps) {
  const page = pageOf(bossList, useValue(roleSwitchNotifier));
  return (
    <div className={styles.dots}>
      {[...bossList, null].map((boss, index) => (
        <Picture
          key={boss?.bossId ?? 'to come'}
          name={index === page ? 'boss_selected_dot' : 'boss_unselected_dot'}
          width={18}
          height={18}
        />
      ))}
    </div>
  );
}
