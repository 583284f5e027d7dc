import { memo, type ReactNode } from 'react';
import { TickerMode } from '~/toolkit/animation/ticker';
import { frameTime, Timer } from '~/toolkit/clock';
import type { ScrollPosition } from '~/toolkit/scrolling/position';
import { KivoSpecialScrollable } from '~/toolkit/scrolling/scrollable';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';

interface GradualRowsProps {
  rows: readonly ReactNode[];
  /** The height of a row, roughly, in pixels. */
  rowHeight: number;
}

/** `memo`, so that a new row doesn't build the others again. */
const Row = memo(TickerMode);

/**
 * Rows inside a scroll view. They are built one by one, a frame apart, even those below the screen: so no frame takes
 * long, and scrolling builds no rows. Rows far below the screen rest, and load no pictures yet.
 */
export class GradualRows extends StatefulWidget<GradualRowsProps> {
  private _scrollPosition: ScrollPosition | null = null;
  private _builtCount = 1;
  /** How many rows, counted from the top, may load pictures. Those below them are still too far from the screen. */
  private _nearCount = 0;
  private readonly _buildTimer = this.own(new Timer(frameTime, () => this._buildNext()));

  override initState() {
    this._scrollPosition = this.find(KivoSpecialScrollable)?.position ?? null;
    if (this._scrollPosition) this.own(this._scrollPosition.subscribe(() => this._wakeNearRows()));
    this._nearCount = this._countNear();
  }

  override didMount() {
    this._buildTimer.start();
  }

  /** Goes on building, since there may be more rows now. */
  override didUpdateWidget() {
    if (this._builtCount < this.props.rows.length) this._buildTimer.start();
  }

  private _buildNext() {
    this.setState(() => {
      this._builtCount++;
    });
    if (this._builtCount < this.props.rows.length) this._buildTimer.start();
  }

  private _countNear(): number {
    const end = (this._scrollPosition?.pixels ?? 0) + 2 * windowMetrics.value.height;
    return Math.ceil(end / this.props.rowHeight);
  }

  private _wakeNearRows() {
    const nearCount = this._countNear();
    if (nearCount <= this._nearCount) return;
    this.setState(() => {
      this._nearCount = nearCount;
    });
  }

  override build() {
    return this.props.rows.slice(0, this._builtCount).map((row, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: rows only come at the end
      <Row key={index} enabled={index < this._nearCount}>
        {row}
      </Row>
    ));
  }
}
