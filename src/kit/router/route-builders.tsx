import type { ReactNode } from 'react';
import { AnimatedBox, slide } from '~/toolkit/animation/animated-box';
import { type Curve, Curves, cubic } from '~/toolkit/animation/curves';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import type { TransitionsBuilder } from '~/toolkit/navigation/route';
import styles from './route-builders.module.css';
import type { RouteName } from './routes';

const kivoCurve = cubic(0.32, 0.94, 0.6, 1);

export interface FadeOptions {
  animateCurve?: Curve | undefined;
  /** Milliseconds. */
  animationDuration?: number | undefined;
  enableAndroidBackGesture?: boolean | undefined;
  enableIOSBackGesture?: boolean | undefined;
  opaque?: boolean | undefined;
}

/** A page that slides in from the right, which is how pages come unless they say otherwise. */
export function pageRoute(page: ReactNode) {
  return new BackGestureCustomerPageRoute({ builder: () => page });
}

/** A page that fades in, and stays in sight while another one comes over it. */
export function fadeInRoute(page: ReactNode, options: FadeOptions = {}) {
  return fadeRoute(page, options, false);
}

/** A page that fades in. It fades out while another page comes over it, but not while another page replaces it. */
export function fadeInAndOutRoute(page: ReactNode, options: FadeOptions = {}) {
  return fadeRoute(page, options, true);
}

function fadeRoute(page: ReactNode, options: FadeOptions, fadesWhenCovered: boolean) {
  const { animateCurve: curve = kivoCurve, animationDuration, opaque } = options;
  const customerTransitionsBuilder: TransitionsBuilder = (_context, animation, coverAnimation, child) => (
    <AnimatedBox
      className={styles.page}
      animations={[animation, coverAnimation]}
      animate={({ style }) => {
        const isReplaced = !route.isActive && route.animation.status !== 'reverse';
        const fadesOut = fadesWhenCovered && !isReplaced;
        const opacity = curve(animation.value) * (fadesOut ? 1 - curve(coverAnimation.value) : 1);
        style.opacity = opacity === 1 ? '' : String(opacity);
      }}
    >
      {child}
    </AnimatedBox>
  );
  const route = new BackGestureCustomerPageRoute({
    transitionDuration: animationDuration,
    look: { curve, fades: true },
    opaque,
    enableAndroidBackGesture: options.enableAndroidBackGesture,
    enableIOSBackGesture: options.enableIOSBackGesture,
    customerTransitionsBuilder,
    builder: () => page,
  });
  return route;
}

export const loginRouteName = '//login';

/** A page that comes up from the bottom edge, and can't be swiped away. */
export function risingRoute(page: ReactNode) {
  return slidingRoute(page, 'Y', kivoCurve, false);
}

export const gameHallRouteName = '//ChallengeGameEntry' satisfies RouteName;

/** The route of the challenge game's hall, which stays where it is while another page comes over it. */
export function gameHallRoute(page: ReactNode) {
  return slidingRoute(page, 'X', Curves.fastOutSlowIn, true);
}

function slidingRoute(page: ReactNode, axis: 'X' | 'Y', curve: Curve, hasBackGesture: boolean) {
  return new BackGestureCustomerPageRoute({
    enableAndroidBackGesture: hasBackGesture,
    enableIOSBackGesture: hasBackGesture,
    look: { curve },
    customerTransitionsBuilder: (_context, animation, _coverAnimation, child) => (
      <AnimatedBox
        className={styles.page}
        animations={[animation]}
        animate={(box) => slide(box, 1 - curve(animation.value), axis)}
      >
        {child}
      </AnimatedBox>
    ),
    builder: () => page,
  });
}
