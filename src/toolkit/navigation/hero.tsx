import { createRef, type ReactNode } from 'react';
import type { ValueListenable } from '../notifier';
import { StatefulWidget } from '../widget';
import type { Route } from './route';
import { routeOf } from './route-view';

export interface HeroProps {
  /** A picture flies to the one with the same tag on the other page. */
  tag: string;
  children: ReactNode;
  /** Draws the picture in flight. Only the `flightBuilder` of the picture that it flies to is used. */
  flightBuilder?: (animation: ValueListenable<number>) => ReactNode;
  /** Shown in the picture's place while that is in flight. */
  placeholder?: ReactNode;
}

const heroes = new Set<Hero>();

/** A picture that flies to its counterpart when a page opens or closes, unless that page follows a finger. */
export class Hero extends StatefulWidget<HeroProps> {
  private readonly _element = createRef<HTMLDivElement>();
  private _isInFlight = false;

  static on(route: Route): Hero[] {
    return [...heroes].filter((hero) => routeOf(hero) === route);
  }

  override didMount() {
    heroes.add(this);
  }

  override dispose() {
    heroes.delete(this);
  }

  get rect(): DOMRect | null {
    return this._element.current?.getBoundingClientRect() ?? null;
  }

  setInFlight(isInFlight: boolean) {
    this.setState(() => {
      this._isInFlight = isInFlight;
    });
  }

  override build() {
    const { children, placeholder } = this.props;
    return (
      <div ref={this._element} style={{ position: 'relative' }}>
        <div style={{ visibility: this._isInFlight ? 'hidden' : undefined }}>{children}</div>
        {this._isInFlight && placeholder && <div style={{ position: 'absolute', inset: 0 }}>{placeholder}</div>}
      </div>
    );
  }
}
