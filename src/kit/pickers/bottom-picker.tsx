import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Picture } from '../picture';
import styles from './bottom-picker.module.css';
import { FootCard } from './foot-card';

export interface BottomPickerProps {
  /** The name of a picture. */
  leftIcon: string;
  leftTitle: string;
  rightIcon: string;
  rightTitle: string;
  onLeftTab?: () => void;
  onRightTab?: () => void;
  /** Stands above the options. The card is `topChildHeight` pixels higher for it. */
  topChild?: ReactNode;
  topChildHeight?: number;
  bottomChild?: ReactNode;
  bottomChildHeight?: number;
  /** Pixels below the card; by default enough to keep it clear of the screen's edge. */
  bottomPadding?: number;
}

/** A card with two options side by side. A tap on an option only calls back: the caller has to close the card. */
export function BottomPicker({
  leftIcon,
  leftTitle,
  rightIcon,
  rightTitle,
  onLeftTab,
  onRightTab,
  topChild,
  topChildHeight = 0,
  bottomChild,
  bottomChildHeight = 0,
  bottomPadding,
}: BottomPickerProps) {
  const height = 128 + (topChild ? topChildHeight : 0) + (bottomChild ? bottomChildHeight : 0);
  return (
    <FootCard className={styles.card} height={height} bottomPadding={bottomPadding}>
      {topChild}
      <div className={styles.options}>
        <Option icon={leftIcon} title={leftTitle} onTap={onLeftTab} />
        <Option icon={rightIcon} title={rightTitle} onTap={onRightTab} />
      </div>
      {bottomChild}
    </FootCard>
  );
}

function Option({ icon, title, onTap }: { icon: string; title: string; onTap: (() => void) | undefined }) {
  return (
    <KivoGestureDetector className={styles.option} onTap={() => onTap?.()}>
      <Picture name={icon} />
      {title}
    </KivoGestureDetector>
  );
}
