import type { CSSProperties } from 'react';
import { TickerMode } from '../animation/ticker';
import { type BuildContext, StatefulWidget } from '../widget';
import styles from './navigation.module.css';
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
export class RouteView extends StatefulWidget<RouteViewProps> {
  override build() {
    const { route, isHidden, isClosing, isCurrent } = this.props;
    return (
      <TickerMode enabled={!isHidden}>
        <div
          className={styles.route}
          tabIndex={-1}
          aria-hidden={!isCurrent || undefined}
          style={isHidden ? covered : undefined}
        >
          <div className={styles.shield} />
          {route.buildTransitions(this, route.animation, route.coverAnimation, route.page(this))}
          {isClosing && <div className={styles.shield} />}
        </div>
      </TickerMode>
    );
  }
}

/** The route that a widget lies in. */
export function routeOf(context: BuildContext): Route | null {
  const view = context instanceof RouteView ? context : context.find(RouteView);
  return view?.props.route ?? null;
}
