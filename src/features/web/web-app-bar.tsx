import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { getNotchTopPadding } from '~/toolkit/notch';
import { useValue } from '~/toolkit/notifier';
import { windowMetrics } from '~/toolkit/window';
import styles from './web-app-bar.module.css';

export interface WebAppBarProps {
  title: string;
  /** Lies over the page, which shows through it, and has no title. */
  isImmersive: boolean;
  backBtnStyle: string;
  color: string;
  onLeftIconClick(): void;
}

/** The bar of an in-app web page. */
export function WebAppBar({ title, isImmersive, backBtnStyle, color, onLeftIconClick }: WebAppBarProps) {
  useValue(windowMetrics);
  const icon = backBtnStyle === 'close' ? 'back_close' : 'back_arr';
  return (
    <header
      className={isImmersive ? styles.immersiveBar : styles.bar}
      style={{ paddingTop: isImmersive ? getNotchTopPadding() : 0 }}
    >
      <KivoGestureDetector className={styles.icon} aria-label="返回" onTap={onLeftIconClick}>
        <Picture name={color === 'white' ? icon : `${icon}_black`} width={28} height={28} />
      </KivoGestureDetector>
      {!isImmersive && <h1 className={styles.title}>{title}</h1>}
    </header>
  );
}
