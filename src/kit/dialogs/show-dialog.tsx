import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { WillPopCallback } from '~/toolkit/navigation/route';
import { seeThrough } from '~/toolkit/stillness';
import type { BuildContext } from '~/toolkit/widget';
import styles from './dialogs.module.css';

export interface DialogOptions {
  builder: (context: BuildContext) => ReactNode;
  /** Whether a tap beside the dialog closes it. */
  barrierDismissible?: boolean;
}

export interface GuardedDialogOptions {
  builder: (context: BuildContext) => ReactNode;
  /** Whether a tap closes the dialog if nothing in the dialog reacts to it. */
  dismissOnTouchOutside?: boolean;
  /** Whether the back key may close the dialog. */
  onWillPop?: WillPopCallback | undefined;
}

/** Opens a dialog above the page, and gives what it is closed with. What the builder makes stands in the middle. */
export function showDialog<T>(context: BuildContext, options: DialogOptions): Promise<T | undefined> {
  return openDialog(context, options, styles.safe);
}

export const UIUtil = {
  /** Opens a dialog that keeps clear of notches and bars. */
  showDialogWithSafeArea<T>(context: BuildContext, options: GuardedDialogOptions): Promise<T | undefined> {
    return openDialog(context, options, styles.safe);
  },

  /** Opens a dialog that may fill the whole screen. */
  showDialogWithoutSafeArea<T>(
    context: BuildContext | null | undefined,
    options: DialogOptions & GuardedDialogOptions & { barrierColor?: string },
  ): Promise<T | undefined> {
    return openDialog(context, options, styles.whole);
  },
};

async function openDialog<T>(
  context: BuildContext | null | undefined,
  options: DialogOptions & GuardedDialogOptions & { barrierColor?: string },
  areaClass: string | undefined,
): Promise<T | undefined> {
  const { builder, barrierDismissible = false, barrierColor = 'rgb(0 0 0 / 54%)' } = options;
  const close = options.dismissOnTouchOutside ? () => route.close() : undefined;
  const route = new ModalRoute<T>({
    barrierColor,
    barrierDismissible,
    builder: (inside) => (
      <KivoGestureDetector
        className={areaClass}
        style={{ pointerEvents: close && 'auto' }}
        excludeFromSemantics
        {...seeThrough}
        onTap={close}
      >
        {builder(inside)}
      </KivoGestureDetector>
    ),
  });
  if (options.onWillPop) route.addWillPopCallback(options.onWillPop);
  return context ? Navigator.of(context)?.push(route) : undefined;
}
