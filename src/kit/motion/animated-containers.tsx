import type { AnimationEvent, CSSProperties, ReactNode } from 'react';
import { noteMovement } from '~/toolkit/stillness';
import styles from './animated-containers.module.css';

interface ContainerProps {
  children: ReactNode;
  /** The distance from the edge, in pixels, at which the panel comes to rest. */
  restOffset?: number;
}

/** Brings a panel up from below the bottom edge as the panel appears. */
export function KivoAnimatedBottomContainer({
  childHeight,
  restOffset = 0,
  children,
}: ContainerProps & { childHeight: number }) {
  return (
    <div
      className={styles.bottom}
      style={{ paddingBottom: restOffset, ...slideFrom(childHeight + restOffset) }}
      onAnimationStart={onStart}
    >
      {children}
    </div>
  );
}

/** Brings a panel in from beyond the right edge as the panel appears. */
export function KivoAnimatedRightContainer({
  childWidth,
  restOffset = 0,
  children,
}: ContainerProps & { childWidth: number }) {
  return (
    <div
      className={styles.right}
      style={{ paddingRight: restOffset, ...slideFrom(childWidth + restOffset) }}
      onAnimationStart={onStart}
    >
      {children}
    </div>
  );
}

/** Milliseconds. */
const duration = 450;
/** Milliseconds until the panel is nearly in its place. From then on, it counts as still for taps. */
const arrivalTime = 240;

const slideFrom = (pixels: number) => ({ '--way': `${pixels}px`, animationDuration: `${duration}ms` }) as CSSProperties;

const onStart = ({ target, currentTarget }: AnimationEvent) => {
  if (target === currentTarget) noteMovement(currentTarget, arrivalTime);
};
