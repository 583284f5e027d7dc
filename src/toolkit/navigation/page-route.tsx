import { AnimatedBox, slide } from '../animation/animated-box';
import { type Curve, Curves } from '../animation/curves';
import { targetPlatform } from '../platform';
import { BackGestureDetector } from './back-gesture';
import styles from './navigation.module.css';
import { Route, type RouteOptions, type TransitionsBuilder } from './route';

export interface PageRouteOptions extends RouteOptions {
  customerTransitionsBuilder?: TransitionsBuilder | undefined;
  enableAndroidBackGesture?: boolean | undefined;
  enableIOSBackGesture?: boolean | undefined;
}

/**
 * A page that slides in from the right, or comes in a way of its own. On phones, a swipe from the left edge closes it,
 * unless it is the first page, or that is switched off.
 */
export class BackGestureCustomerPageRoute<T = unknown> extends Route<T> {
  declare protected readonly options: PageRouteOptions;

  constructor(options: PageRouteOptions) {
    super(options);
  }

  private get _slides(): boolean {
    return !this.options.customerTransitionsBuilder;
  }

  /**
   * This curve shapes the animation's value. The page's position is proportional to that value, so that the page
   * follows a finger evenly.
   */
  protected override get curve(): Curve {
    return this._slides ? Curves.linearToEaseOut : Curves.linear;
  }

  /** A page that slides in moves aside only for pages that slide in, too. */
  override makesWayFor(above: Route): boolean {
    return above instanceof BackGestureCustomerPageRoute && (above._slides || !this._slides);
  }

  private get _hasBackGesture(): boolean {
    const { enableAndroidBackGesture = true, enableIOSBackGesture = true } = this.options;
    const platform = targetPlatform();
    return (platform === 'android' && enableAndroidBackGesture) || (platform === 'ios' && enableIOSBackGesture);
  }

  override buildTransitions: TransitionsBuilder = (context, animation, coverAnimation, child) => {
    const page = this._hasBackGesture ? <BackGestureDetector route={this}>{child}</BackGestureDetector> : child;
    const { customerTransitionsBuilder: build = buildSlide } = this.options;
    return build(context, animation, coverAnimation, page);
  };
}

const buildSlide: TransitionsBuilder = (_context, animation, coverAnimation, child) => (
  <AnimatedBox
    className={styles.page}
    animations={[animation, coverAnimation]}
    animate={(page) => {
      const remainingWay = 1 - animation.value;
      slide(page, remainingWay - coverAnimation.value / 3);
      page.style.boxShadow = remainingWay > 0 && remainingWay < 1 ? '-4px 0 24px rgb(0 0 0 / 12%)' : '';
    }}
  >
    {child}
  </AnimatedBox>
);
