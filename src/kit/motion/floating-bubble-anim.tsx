import { createRef, type ReactNode } from 'react';
import { StatefulWidget } from '~/toolkit/widget';

export interface FloatingBubbleAnimProps {
  children: ReactNode;
  /** Whether the bubble pops up by itself; else it waits for `forward`. */
  autoForward?: boolean;
}

const swingEasing = 'cubic-bezier(0.48, 0.04, 0.52, 0.96)';

/** Lets its content pop up as a bubble that swings and settles. */
export class FloatingBubbleAnim extends StatefulWidget<FloatingBubbleAnimProps> {
  private readonly _growingBox = createRef<HTMLDivElement>();
  private readonly _swingingBox = createRef<HTMLDivElement>();

  override didMount() {
    if (this.props.autoForward ?? true) this.forward();
  }

  forward(): void {
    this._growingBox.current?.animate(
      { scale: [0, 1], opacity: [0, 1] },
      { duration: 250, easing: 'cubic-bezier(0.32, 0.94, 0.6, 1)', fill: 'forwards' },
    );
    this._swingingBox.current?.animate(
      [
        { rotate: '-10deg', easing: swingEasing },
        { rotate: '4deg', offset: 250 / 400, easing: swingEasing },
        { rotate: '0deg' },
      ],
      400,
    );
  }

  override build() {
    return (
      <div ref={this._growingBox} style={{ width: 'fit-content', scale: 0, opacity: 0 }}>
        <div ref={this._swingingBox} style={{ transformOrigin: 'bottom' }}>
          {this.props.children}
        </div>
      </div>
    );
  }
}
