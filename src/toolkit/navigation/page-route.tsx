import type { ReactNode } from 'react';
import { AnimatedBox } from '../animation/animated-box';
import { Curves } from '../animation/curves';
import type { ValueListenable } from '../notifier';
import { targetPlatform } from '../platform';
import { BackGestureDetector } from './back-gesture';
import styles from './navigation.module.css';
import { Route, type RouteOptions, type TransitionsBuilder } from './route';

export interface PageRouteOptions extends RouteOptions {
  /** Comes up from the bottom, and can't be swiped away. */
  fullscreenDialog?: boolean;
  customerTransitionsBuilder?: TransitionsBuilder | undefined;
  enableAndroidBackGesture?: boolean;
  enableIOSBackGesture?: boolean;
}

/** A page that slides in from the right, or in a manner of its own, and can be swiped back from the left edge. */
export class BackGestureCustomerPageRoute<T = unknown> extends Route<T> {
  declare protected readonly options: PageRouteOptions;

  constructor(options: PageRouteOptions) {
    super(options);
  }

  override get movesBelow(): boolean {
    return !this.options.fullscreenDialog && !this.options.customerTransitionsBuilder;
  }

  private get _hasBackGesture(): boolean {
    const { enableAndroidBackGesture = true, enableIOSBackGesture = true, fullscreenDialog } = this.options;
    if (fullscreenDialog) return false;
    const platform = targetPlatform();
    return (platform === 'android' && enableAndroidBackGesture) || (platform === 'ios' && enableIOSBackGesture);
  }

  override buildTransitions: TransitionsBuilder = (context, animation, coverAnimation, child) => {
    const page = this._hasBackGesture ? <BackGestureDetector route={this}>{child}</BackGestureDetector> : child;
    const { customerTransitionsBuilder, fullscreenDialog } = this.options;
    if (customerTransitionsBuilder) return customerTransitionsBuilder(context, animation, coverAnimation, page);
    if (fullscreenDialog) return <SlideUpTransition animation={animation}>{page}</SlideUpTransition>;
    return this._buildSlide(animation, coverAnimation, page);
  };

  private _buildSlide(animation: ValueListenable<number>, cover: ValueListenable<number>, page: ReactNode) {
    const shape = (value: number, isLeaving: boolean) => {
      if (this.navigator?.userGestureInProgress.value) return value;
      return isLeaving ? 1 - Curves.fastOutSlowIn(1 - value) : Curves.fastOutSlowIn(value);
    };
    return (
      <AnimatedBox
        className={styles.page}
        animations={[animation, cover]}
        animate={({ style }) => {
          const way = 1 - shape(animation.value, !this.isActive);
          const moved = shape(cover.value, false) / 3;
          style.transform = way || moved ? `translate3d(${(way - moved) * 100}%, 0, 0)` : '';
          style.boxShadow = way > 0 && way < 1 ? '-4px 0 24px rgb(0 0 0 / 12%)' : '';
        }}
      >
        {page}
      </AnimatedBox>
    );
  }
}

export function SlideUpTransition({ animation, children, curve = Curves.fastOutSlowIn }: TransitionProps) {
  return (
    <AnimatedBox
      className={styles.page}
      animations={[animation]}
      animate={({ style }) => {
        const way = 1 - curve(animation.value);
        style.transform = way ? `translate3d(0, ${way * 100}%, 0)` : '';
      }}
    >
      {children}
    </AnimatedBox>
  );
}

export function FadeTransition({ animation, children, curve = Curves.linear }: TransitionProps) {
  return (
    <AnimatedBox
      className={styles.page}
      animations={[animation]}
      animate={({ style }) => {
        style.opacity = animation.value === 1 ? '' : String(curve(animation.value));
      }}
    >
      {children}
    </AnimatedBox>
  );
}

interface TransitionProps {
  animation: ValueListenable<number>;
  children: ReactNode;
  curve?: (t: number) => number;
}
