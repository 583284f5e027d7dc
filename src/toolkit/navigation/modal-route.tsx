import { AnimatedBox } from '../animation/animated-box';
import { Curves } from '../animation/curves';
import { KivoGestureDetector } from '../gestures/gesture-detector';
import type { ValueListenable } from '../notifier';
import { decisive, seeThrough } from '../stillness';
import styles from './navigation.module.css';
import { Route, type RouteOptions, type TransitionsBuilder } from './route';

export interface ModalRouteOptions extends RouteOptions {
  /** The colour drawn over the page below the dialog. Without it, that page looks as before. */
  barrierColor?: string | undefined;
  /** Whether a tap beside the dialog closes it. */
  barrierDismissible?: boolean;
  barrierLabel?: string;
  transitionsBuilder?: TransitionsBuilder;
}

const fadingLook = { curve: Curves.easeOut, fades: true };

/** A dialog or a sheet. The page below can still be seen, but not touched. */
export class ModalRoute<T = unknown> extends Route<T> {
  declare protected readonly options: ModalRouteOptions;

  constructor(options: ModalRouteOptions) {
    const look = options.transitionsBuilder ? undefined : fadingLook;
    super({ transitionDuration: 150, opaque: false, look, ...options });
  }

  override buildTransitions: TransitionsBuilder = (context, animation, coverAnimation, child) => {
    const { transitionsBuilder, barrierDismissible, barrierLabel = '关闭' } = this.options;
    return (
      <>
        <Barrier animation={animation} color={this.options.barrierColor} />
        {barrierDismissible && (
          <KivoGestureDetector
            className={styles.shield}
            aria-label={barrierLabel}
            tabIndex={-1}
            {...decisive}
            {...seeThrough}
            onTap={() => void this.navigator?.maybePop()}
          />
        )}
        <div className={styles.modal} role="dialog" aria-modal aria-label="对话框" {...decisive}>
          {transitionsBuilder ? (
            transitionsBuilder(context, animation, coverAnimation, child)
          ) : (
            <AnimatedBox
              className={styles.page}
              animations={[animation]}
              animate={({ style }) => {
                style.opacity = animation.value === 1 ? '' : String(fadingLook.curve(animation.value));
              }}
            >
              {child}
            </AnimatedBox>
          )}
        </div>
      </>
    );
  };
}

function Barrier({ animation, color }: { animation: ValueListenable<number>; color: string | undefined }) {
  if (!color) return null;
  return (
    <AnimatedBox
      className={styles.shield}
      animations={[animation]}
      style={{ background: color }}
      animate={({ style }) => {
        style.opacity = String(animation.value);
      }}
    />
  );
}
