import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { getNotchTopPadding } from '~/toolkit/notch';
import { useValue } from '~/toolkit/notifier';
import { useSurrounding } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import styles from './app-bar.module.css';
import { Picture } from './picture';

export enum BackButtonStyle {
  CLOSE_WHITE,
  CLOSE_BLACK,
  ARROW_WHITE,
  ARROW_BLACK,
}

export interface KivoCustomAppBarProps {
  /** Stands in the place of `titleText`. */
  title?: ReactNode;
  titleText?: string | undefined;
  /** Stands in the place of the back button. */
  leftAction?: ReactNode;
  /** What the back button does instead of closing the page. */
  onLeftActionTab?: (() => void) | undefined;
  rightAction?: ReactNode;
  /** Fills the bar and the status bar above it. Without it, the page shows through. */
  backgroundColor?: string;
  backButtonStyle?: BackButtonStyle;
}

/** The bar at the top of a page. Its title stands in the middle of the whole bar if there is room. */
export function KivoCustomAppBar({
  title,
  titleText = '',
  leftAction,
  onLeftActionTab,
  rightAction,
  backgroundColor,
  backButtonStyle = BackButtonStyle.ARROW_BLACK,
}: KivoCustomAppBarProps) {
  useValue(windowMetrics);
  const BackButton = backButtons[backButtonStyle];
  return (
    <header className={styles.bar} style={{ paddingTop: getNotchTopPadding(), backgroundColor }}>
      <div className={styles.left}>{leftAction ?? <BackButton onLeadingTab={onLeftActionTab} />}</div>
      <div className={styles.middle}>{title ?? <h1 className={styles.title}>{titleText}</h1>}</div>
      <div className={styles.right}>{rightAction}</div>
    </header>
  );
}

export interface KivoAppBarBackButtonProps {
  /** What the button does instead of closing the page. */
  onLeadingTab?: (() => void) | undefined;
}

/** Closes the page. There is a black arrow, a `white` one, a black cross (`closeIcon`) and a `whiteCloseIcon`. */
export function KivoAppBarBackButton(props: KivoAppBarBackButtonProps) {
  return <PictureButton {...props} picture="back_arr_black" label="返回" />;
}
KivoAppBarBackButton.white = (props: KivoAppBarBackButtonProps) => (
  <PictureButton {...props} picture="back_arr" label="返回" />
);
KivoAppBarBackButton.closeIcon = (props: KivoAppBarBackButtonProps) => (
  <PictureButton {...props} picture="back_close_black" label="关闭" />
);
KivoAppBarBackButton.whiteCloseIcon = (props: KivoAppBarBackButtonProps) => (
  <PictureButton {...props} picture="back_close" label="关闭" />
);

const backButtons = {
  [BackButtonStyle.CLOSE_WHITE]: KivoAppBarBackButton.whiteCloseIcon,
  [BackButtonStyle.CLOSE_BLACK]: KivoAppBarBackButton.closeIcon,
  [BackButtonStyle.ARROW_WHITE]: KivoAppBarBackButton.white,
  [BackButtonStyle.ARROW_BLACK]: KivoAppBarBackButton,
};

function PictureButton({
  onLeadingTab,
  picture,
  label,
}: KivoAppBarBackButtonProps & { picture: string; label: string }) {
  const navigator = useSurrounding(Navigator);
  const close = () => navigator?.pop();
  return (
    <KivoGestureDetector className={styles.back} aria-label={label} onTap={onLeadingTab ?? close}>
      <Picture name={picture} width={28} height={28} fit="contain" />
    </KivoGestureDetector>
  );
}
