import { type CSSProperties, createRef } from 'react';
import { TickerMode } from '../animation/ticker';
import { isTextField } from '../gestures/gesture-binding';
import type { BuildContext } from '../widget';
import { ModalRoute } from './modal-route';
import styles from './navigation.module.css';
import { Place } from './place';
import type { Route } from './route';

export interface RouteViewProps {
  route: Route;
  /** An opaque route covers it whole. */
  isHidden: boolean;
  isClosing: boolean;
  isCurrent: boolean;
}

/** What never ends stands still there as well, where its style says `animation-play-state: var(--endless)`. */
const covered = { visibility: 'hidden', '--endless': 'paused' } as CSSProperties;

/** One route on the screen. What lies under it can't be touched, from the moment in which it is opened. */
export class RouteView extends Place<RouteViewProps> {
  private readonly _element = createRef<HTMLDivElement>();
  /** Where the keyboard was when another route came over this one. */
  private _focused: HTMLElement | null = null;

  protected override get isLeft(): boolean {
    const { route } = this.props;
    // A page that still slides away is left. What a dialog opens as it closes belongs to the page below.
    const isClosed = !route.isActive && !(route instanceof ModalRoute);
    return isClosed || route.navigator?.isCovered(route) === true;
  }

  override didMount() {
    if (keyboardFocus()) this._element.current?.focus();
  }

  override didUpdateWidget(old: RouteViewProps) {
    if (old.isCurrent && !this.props.isCurrent) this._focused = keyboardFocus();
  }

  override didBuild() {
    if (!this.props.isCurrent) return;
    this._focused?.focus({ preventScroll: true });
    this._focused = null;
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
          style={isHidden ? covered : undefined}
        >
          <div className={styles.shield} />
          {route.buildTransitions(this, route.animation, route.coverAnimation, route.page(this))}
          {isClosing ? <div className={styles.shield} /> : this.follow(this.busySign)}
        </div>
      </TickerMode>
    );
  }
}

/** What has the focus. A touch gives it to nothing, and a text field keeps it, and with it the phone's keyboard. */
function keyboardFocus(): HTMLElement | null {
  const element = document.activeElement as HTMLElement;
  return element === document.body || isTextField(element) ? null : element;
}

/** The route that a widget lies in. */
export function routeOf(context: BuildContext): Route | null {
  const view = context instanceof RouteView ? context : context.find(RouteView);
  return view?.props.route ?? null;
}
