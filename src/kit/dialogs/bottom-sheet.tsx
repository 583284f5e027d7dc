import { createRef, type ReactNode } from 'react';
import { AnimatedBox, slide } from '~/toolkit/animation/animated-box';
import type { DragEndDetails } from '~/toolkit/gestures/drag';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { Navigator } from '~/toolkit/navigation/navigator';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import type { BuildContext } from '~/toolkit/widget';
import styles from './dialogs.module.css';

/** The edge that a sheet comes from. */
export enum Direction {
  bottom = 'bottom',
  right = 'right',
}

export interface BottomSheetOptions {
  builder: (context: BuildContext) => ReactNode;
  /** Whether a tap beside the sheet closes it. */
  barrierDismissibleFlag?: boolean;
  customBarrierColor?: string;
  direction?: Direction;
  /** Whether a pull down closes the sheet. */
  enableDrag?: boolean;
}

/**
 * Opens a sheet above the page, and gives what it is closed with. The sheet has no look of its own. A tap on it closes
 * it, unless something in it takes the tap. If the learner has already left the page, nothing opens.
 */
export async function kivoShowModalBottomSheet<T>(
  context: BuildContext,
  options: BottomSheetOptions,
): Promise<T | undefined> {
  return PageOrTab.hasLearnerLeft(context)
    ? undefined
    : Navigator.of(context)?.push(new ModalBottomSheetRoute<T>(options));
}

class ModalBottomSheetRoute<T> extends ModalRoute<T> {
  private readonly _surface = createRef<HTMLDivElement>();

  constructor({
    builder,
    barrierDismissibleFlag = true,
    customBarrierColor = 'rgb(0 0 0 / 54%)',
    direction = Direction.bottom,
    enableDrag = true,
  }: BottomSheetOptions) {
    const reducesMotion = matchMedia('(prefers-reduced-motion: reduce)').matches;
    const axis = direction === Direction.bottom ? 'Y' : 'X';
    super({
      builder,
      barrierDismissible: barrierDismissibleFlag,
      barrierColor: customBarrierColor,
      transitionDuration: reducesMotion ? 0 : 200,
      transitionsBuilder: (_context, animation, _coverAnimation, child) => (
        <AnimatedBox
          className={styles[direction]}
          animations={[animation]}
          animate={(box) => slide(box, 1 - animation.value, axis)}
        >
          <KivoGestureDetector
            excludeFromSemantics
            onTap={() => this.close()}
            onVerticalDragUpdate={enableDrag ? ({ primaryDelta }) => this._drag(primaryDelta) : undefined}
            onVerticalDragEnd={enableDrag ? this._endDrag : undefined}
          >
            <div ref={this._surface}>{child}</div>
          </KivoGestureDetector>
        </AnimatedBox>
      ),
    });
  }

  private _drag(distance: number): void {
    const height = this._surface.current?.offsetHeight;
    if (this.isActive && height) this.animation.value -= distance / height;
  }

  private readonly _endDrag = ({ primaryVelocity, isCancelled }: DragEndDetails): void => {
    if (!this.isActive) return;
    if (!isCancelled && (primaryVelocity > 700 || this.animation.value < 0.5)) this.close();
    else void this.animation.forward();
  };
}
