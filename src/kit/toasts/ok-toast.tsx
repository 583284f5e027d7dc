import type { CSSProperties, ReactNode } from 'react';
import { StatefulWidget } from '~/toolkit/widget';
import { type ToastFuture, ToastManager, type ToastPosition } from './toast-manager';
import styles from './toasts.module.css';

export interface OKToastProps {
  children: ReactNode;
  /** The defaults for toasts that set no look or position of their own. */
  backgroundColor?: string;
  radius?: number;
  position?: ToastPosition;
  /** Whether `showToastWidget` removes the other toasts by default. */
  dismissOtherOnShow?: boolean;
  /** Whether toasts keep clear of the keyboard, and the `offset` of their position counts. */
  movingOnWindowChange?: boolean;
}

/** Holds the whole client, and shows toasts above it. */
export class OKToast extends StatefulWidget<OKToastProps> {
  /** The `OKToast` on the screen. Toasts take their defaults from its props. */
  static current: OKToast | null = null;

  override initState() {
    OKToast.current = this;
  }

  override dispose() {
    OKToast.current = null;
  }

  override build() {
    return (
      <>
        {this.props.children}
        <div className={styles.host} aria-live="polite">
          {this.follow(ToastManager.showing).map((toast) => (
            <div
              key={toast.key}
              className={toast.duration === null ? styles.lasting : styles.passing}
              style={this._styleOf(toast)}
            >
              {toast.widget}
            </div>
          ))}
        </div>
      </>
    );
  }

  private _styleOf({ position = { align: 'center' }, duration }: ToastFuture): CSSProperties {
    const style: CSSProperties = { alignItems: { top: 'start', center: 'center', bottom: 'end' }[position.align] };
    if (duration !== null) style.animationDelay = `30ms, ${duration - 250}ms`;
    if (!this.props.movingOnWindowChange) return style;
    const { offset = 0 } = position;
    style.paddingTop = Math.max(0, offset);
    style.paddingBottom = `calc(var(--keyboard) + ${Math.max(0, -offset)}px)`;
    return style;
  }
}
