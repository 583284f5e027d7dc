import type { CSSProperties, ReactNode } from 'react';
import { Timer } from '~/toolkit/clock';
import { WholeWords } from '../display/whole-words';
import { Picture } from '../picture';
import { OKToast } from './ok-toast';
import { ToastFuture, ToastManager, type ToastPosition } from './toast-manager';
import styles from './toasts.module.css';

export interface ToastWidgetOptions {
  /** Milliseconds. */
  duration?: number | undefined;
  position?: ToastPosition | undefined;
  dismissOtherToast?: boolean | undefined;
  /** Whether the toast goes after its `duration`; else it stays until it is dismissed. */
  autoDismiss?: boolean | undefined;
}

export interface ToastOptions extends ToastWidgetOptions {
  backgroundColor?: string;
  radius?: number;
  textStyle?: CSSProperties;
  /** The name of a picture above the text. */
  icon?: string | undefined;
  /** Shows in the place of the box with its text and icon. */
  child?: ReactNode;
}

/** Shows a text above all pages and dialogs. */
export function showToast(message: string, options: ToastOptions = {}): ToastFuture {
  const defaults = OKToast.current?.props;
  const {
    backgroundColor = defaults?.backgroundColor,
    radius = defaults?.radius,
    textStyle,
    icon,
    child,
    ...rest
  } = options;
  const look = { backgroundColor, borderRadius: radius, ...textStyle };
  const box = child ?? <ToastBox message={message} icon={icon} look={look} />;
  return showToastWidget(box, { dismissOtherToast: false, ...rest });
}

/** Shows any widget above all pages and dialogs. It takes no touches. */
export function showToastWidget(widget: ReactNode, options: ToastWidgetOptions = {}): ToastFuture {
  const defaults = OKToast.current?.props;
  const { duration = 2300, position = defaults?.position, autoDismiss = true } = options;
  if (options.dismissOtherToast ?? defaults?.dismissOtherOnShow) ToastManager.dismissAll();
  const toast = new ToastFuture(widget, position, autoDismiss ? duration : null);
  ToastManager.addFuture(toast);
  if (autoDismiss) Timer.run(duration, () => toast.dismiss());
  return toast;
}

function ToastBox({ message, icon, look }: { message: string; icon: string | undefined; look: CSSProperties }) {
  return (
    <div className={icon ? styles.iconBox : styles.textBox} style={look}>
      {icon && <Picture name={icon} width={36} height={36} fit="contain" />}
      {icon ? <p className={styles.oneLine}>{message}</p> : <WholeWords className={styles.threeLines} text={message} />}
    </div>
  );
}
