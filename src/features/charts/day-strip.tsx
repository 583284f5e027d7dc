import type { ReactNode } from 'react';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './day-strip.module.css';

/** How many days fill the width of a chart. */
export const daysInSight = 7;
/** The width of a day, in pixels. Days may lie further apart. */
export const dayWidth = 31;

export interface DayStripProps {
  width: number;
  /** Pixels from one day to the next. */
  pitch: number;
  /** Pixels that stay free before the earliest day. */
  lead?: number;
  count: number;
  controller: ScrollController;
  /** Draws the days from `first` to before `end`, counted from the latest. The strip's upper right corner is (0, 0). */
  children(first: number, end: number): ReactNode;
}

/**
 * A strip of days to scroll through. It begins at its right end, with the latest day, and draws only days near the
 * screen.
 */
export class DayStrip extends StatefulWidget<DayStripProps> {
  /** How far the strip is scrolled back, in steps of seven days. */
  private _screen = 0;
  /** The latest day is no longer at the right end. */
  private _isScrolled = false;

  override initState() {
    this.own(this.props.controller.subscribe(() => this._follow()));
  }

  private _follow() {
    const { controller, pitch } = this.props;
    const screen = Math.max(0, Math.floor(controller.offset / (daysInSight * pitch)));
    const isScrolled = controller.offset > 0;
    if (screen === this._screen && isScrolled === this._isScrolled) return;
    this.setState(() => {
      this._screen = screen;
      this._isScrolled = isScrolled;
    });
  }

  override build() {
    const { width, pitch, lead = 0, count, controller, children } = this.props;
    const first = Math.max(0, (this._screen - 1) * daysInSight);
    const end = Math.min(count, (this._screen + 3) * daysInSight);
    return (
      <KivoSingleChildScrollView
        className={(this._isScrolled ? styles.scrolled : styles.strip) ?? ''}
        scrollDirection="horizontal"
        reverse
        controller={controller}
      >
        <div style={{ width: Math.max(width, lead + dayWidth + (count - 1) * pitch) }}>
          <div className={styles.origin}>{children(first, end)}</div>
        </div>
      </KivoSingleChildScrollView>
    );
  }
}

/** Where a day's middle lies, from the strip's right end. */
export const dayX = (day: number, pitch: number) => -(day * pitch + dayWidth / 2);
