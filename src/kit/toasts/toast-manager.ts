import type { ReactNode } from 'react';
import { ValueNotifier } from '~/toolkit/notifier';

export interface ToastPosition {
  align: 'top' | 'center' | 'bottom';
  /**
   * Pixels to keep free above the toast, or below it if negative. They count only if the `OKToast` has
   * `movingOnWindowChange`.
   */
  offset?: number;
}

/** A toast that was shown, and can be dismissed early. */
export class ToastFuture {
  private static _count = 0;
  readonly key = ++ToastFuture._count;

  constructor(
    readonly widget: ReactNode,
    readonly position: ToastPosition | undefined,
    /** Milliseconds; null for one that stays until it is dismissed. */
    readonly duration: number | null,
  ) {}

  /** Removes the toast at once, if it still shows. */
  dismiss(): void {
    ToastManager.removeFuture(this);
  }
}

/** The toasts that are showing, the newest last. */
export const ToastManager = {
  showing: new ValueNotifier<readonly ToastFuture[]>([]),

  addFuture(toast: ToastFuture): void {
    this.showing.value = [...this.showing.value, toast];
  },

  removeFuture(toast: ToastFuture): void {
    if (this.showing.value.includes(toast)) this.showing.value = this.showing.value.filter((each) => each !== toast);
  },

  dismissAll(): void {
    this.showing.value = [];
  },
};
