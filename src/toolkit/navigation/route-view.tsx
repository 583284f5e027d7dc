import { type CSSProperties, createRef } from 'react';
import { TickerMode } from '../animation/ticker';
import { isTextField } from '../gestures/gesture-binding';
import type { BuildContext } from '../widget';
import { ModalRoute } from './modal-route';
import styles from './navigation.module.css';
import { PageOrTab } from './page-or-tab';
import type { Route } from './route';

export interface RouteViewProps {
  route: Route;
  /** Whether an opaque route covers this one entirely. */
  isHidden: boolean;
  isClosing: boolean;
  isCurrent: boolean;
}

/** Hides a route, and pauses the animations in it that have `animation-play-state: var(--endless)`. */
const hiddenStyle = { visibility: 'hidden', '--endless': 'paused' } as CSSProperties;

/** One route on the screen. What lies under it can't be touched, from the moment in which it is opened. */
export class RouteView extends PageOrTab<RouteViewProps> {
  private readonly _element = createRef<HTMLDivElement>();
  /** What had the focus when another route came over this one. */
  private _focusedElement: HTMLElement | null = null;

  protected override get hasLearnerLeft(): boolean {
    const { route } = this.props;
    // A page that is closing counts as left, though it may still be sliding away. A closing dialog doesn't: what it
    // opens then belongs to the page below.
    const isClosed = !route.isActive && !(route instanceof ModalRoute);
    return isClosed || route.navigator?.isCovered(route) === true;
  }

  override didMount() {
    if (keyboardFocus()) this._element.current?.focus();
  }

  override didUpdateWidget(old: RouteViewProps) {
    if (old.isCurrent && !this.props.isCurrent) this._focusedElement = keyboardFocus();
  }

  override didBuild() {
    if (!this.props.isCurrent) return;
    this._focusedElement?.focus({ preventScroll: true });
    this._focusedElement = null;
  }

  override build() {
    const { route, isHidden, isClosing, isCurrent } = this.props;
    return (
      <TickerMode enabled={!isHidden}>
        <div
          ref={this._element}
          className={styles.route}
          tabIndex={-1}
          aria-hidden={!isCurrent || undefined}
          style={isHidden ? hiddenStyle : undefined}
        >
          <div className={styles.shield} />
          {route.buildTransitions(this, route.animation, route.coverAnimation, route.page(this))}
          {isClosing ? <div className={styles.shield} /> : this.follow(this.busySign)}
        </div>
      </TickerMode>
    );
  }
}

/**
 * The focused element, such as a button that was pressed by keyboard. Null if nothing has the focus. Also null for a
 * text field, which has to keep the focus, or the phone's keyboard would close.
 */
function keyboardFocus(): HTMLElement | null {
  const element = document.activeElement as HTMLElement;
  return element === document.body || isTextField(element) ? null : element;
}

/** The route that a widget lies in. */
export function routeOf(context: BuildContext): Route | null {
  const view = context instanceof RouteView ? context : context.find(RouteView);
  return view?.props.route ?? null;
}
