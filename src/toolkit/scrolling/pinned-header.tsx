import { createRef, type ReactNode } from 'react';
import { clamp } from '../animation/curves';
import { StatefulWidget } from '../widget';
import { wholePixels } from '../window';
import { KivoSpecialScrollable } from './scrollable';

export interface PinnedHeaderProps {
  minExtent: number;
  /** Without it, the header never changes its size. */
  maxExtent?: number;
  /** Draws the header. `shrinkOffset` is how far the page has scrolled on since the header reached the top edge. */
  builder(shrinkOffset: number): ReactNode;
  /** Calls `builder` again whenever `shrinkOffset` changes. */
  rebuildsWhileShrinking?: boolean;
}

/** A block inside a vertical scroll view that shrinks as it meets the top edge, and then stays there. */
export class PinnedHeader extends StatefulWidget<PinnedHeaderProps> {
  private readonly _placeholder = createRef<HTMLDivElement>();
  private readonly _header = createRef<HTMLDivElement>();
  private _shrinkOffset = 0;
  private _unsubscribe = () => {};

  override didMount() {
    const position = this.find(KivoSpecialScrollable)?.position;
    this._unsubscribe = position?.subscribe(() => this._update()) ?? this._unsubscribe;
    this._update();
  }

  override didBuild() {
    this._layOut();
  }

  override dispose() {
    this._unsubscribe();
  }

  private _update() {
    const scrollable = this.find(KivoSpecialScrollable);
    const space = this._placeholder.current;
    if (!scrollable || !space) return;
    const top = space.offsetTop - wholePixels(scrollable.position.pixels);
    const shrinkOffset = Math.max(0, -top);
    if (shrinkOffset === this._shrinkOffset) return;
    this._shrinkOffset = shrinkOffset;
    if (this.props.rebuildsWhileShrinking) this.setState();
    this._layOut();
  }

  private _layOut() {
    const header = this._header.current;
    if (!header) return;
    const { minExtent, maxExtent = minExtent } = this.props;
    header.style.height = `${clamp(maxExtent - this._shrinkOffset, minExtent, maxExtent)}px`;
    header.style.transform = `translateY(${this._shrinkOffset}px)`;
  }

  override build() {
    const height = this.props.maxExtent ?? this.props.minExtent;
    return (
      <div ref={this._placeholder} style={{ height, position: 'relative', zIndex: 1 }}>
        <div ref={this._header} style={{ height, overflow: 'clip' }}>
          {this.props.builder(this._shrinkOffset)}
        </div>
      </div>
    );
  }
}
