import type { ReactNode } from 'react';
import { Timer } from '~/toolkit/clock';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import { useValue } from '~/toolkit/notifier';
import type { BuildContext } from '~/toolkit/widget';
import { Picture } from '../picture';
import { showToast, showToastWidget } from './show-toast';
import { type ToastFuture, ToastManager, type ToastPosition } from './toast-manager';
import styles from './toasts.module.css';

interface TextToastOptions {
  /** Shows in the place of the dark box and its text. */
  child?: ReactNode;
  /** The name of a picture above the text, which then has one line. */
  icon?: string;
  position?: ToastPosition;
}

interface CustomToastOptions {
  picture: string;
  width?: number;
  height?: number;
  padding?: string;
  text: string;
}

const textStyle = { fontSize: 16 };

/** Milliseconds of waiting after which a ring shows the learner that their tap has counted. */
const loadingDelay = 300;

let loadingToast: ToastFuture | null = null;

/** All toasts of the client. A new one removes those that still show, and none takes touches. */
export const ToastUtil = {
  showShortToast(message: string, options: TextToastOptions = {}): ToastFuture {
    return showToast(message, { ...options, textStyle, duration: 1500, dismissOtherToast: true });
  },

  showLongToast(message: string, options: TextToastOptions = {}): ToastFuture {
    return showToast(message, { ...options, textStyle, duration: 3000, dismissOtherToast: true });
  },

  showShortSuccessToast(message: string): ToastFuture {
    return this.showShortToast(message, { icon: 'toast_success_icon' });
  },

  /** A picture over a text of any number of lines. */
  showShortCustomToast({ picture, width = 56, height = 56, padding, text }: CustomToastOptions): ToastFuture {
    const child = (
      <div className={styles.pictureBox} style={{ padding }}>
        <Picture name={picture} width={width} height={height} fit="cover" />
        <p>{text}</p>
      </div>
    );
    return this.showShortToast('', { child });
  },

  /** Shows a turning ring until it is dismissed, and `message` below it. The page can still be used. */
  showLoadingToast(message: string, position?: ToastPosition): ToastFuture {
    this.dismissLoadingToast();
    loadingToast = showToastWidget(<LoadingBox message={message} />, {
      position,
      autoDismiss: false,
      dismissOtherToast: true,
    });
    return loadingToast;
  },

  /**
   * Shows a turning ring over a page or dialog until `work` has ended. If that takes less than `delay` milliseconds, no
   * ring shows.
   */
  showLoadingWhile<T>(page: BuildContext, work: Promise<T>, message = '', delay = loadingDelay): Promise<T> {
    const pageOrTab = PageOrTab.of(page);
    if (!(pageOrTab instanceof PageOrTab)) return work;
    const busySign = <BusySign message={message} />;
    const ringTimer = Timer.run(delay, () => {
      if (!PageOrTab.hasLearnerLeft(page)) ToastManager.dismissAll();
      pageOrTab.busySign.value = busySign;
    });
    return work.finally(() => {
      ringTimer.cancel();
      if (pageOrTab.busySign.value === busySign) pageOrTab.busySign.value = null;
    });
  },

  dismissLoadingToast(): void {
    loadingToast?.dismiss();
    loadingToast = null;
  },
};

/** The ring of `showLoadingWhile`. It hides while there is a toast, which may have the same place. */
function BusySign({ message }: { message: string }) {
  if (useValue(ToastManager.showing).length) return null;
  return (
    <div className={styles.lasting}>
      <LoadingBox message={message} />
    </div>
  );
}

function LoadingBox({ message }: { message: string }) {
  return (
    <div className={message ? styles.iconBox : styles.ringBox} role="status" aria-label={message || '加载中'}>
      <svg className={styles.ring} viewBox="0 0 28 28" aria-hidden>
        <circle cx="14" cy="14" r="13" />
        <circle cx="14" cy="14" r="13" pathLength="100" />
      </svg>
      {message && (
        <p className={styles.oneLine} style={textStyle}>
          {message}
        </p>
      )}
    </div>
  );
}
