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
  dayDistance: number;
  /** Pixels that stay free before the earliest day. */
  leadingSpace?: number;
  dayCount: number;
  controller: ScrollController;
  /** Draws the days from `first` to before `end`, counted from the latest. The strip's upper right corner is (0, 0). */
  children(first: number, end: number): ReactNode;
}

/**
 * A strip of days to scroll through. It begins at its right end, with the latest day, and draws only days near the
 * screen.
 */
export class DayStrip extends StatefulWidget<DayStripProps> {
  private _weeksBack = 0;
  /** The latest day is no longer at the right end. */
  private _isScrolled = false;

  override initState() {
    this.own(this.props.controller.subscribe(() => this._followScroll()));
  }

  private _followScroll() {
    const { controller, dayDistance } = this.props;
    const weeksBack = Math.max(0, Math.floor(controller.offset / (daysInSight * dayDistance)));
    const isScrolled = controller.offset > 0;
    if (weeksBack === this._weeksBack && isScrolled === this._isScrolled) return;
    this.setState(() => {
      this._weeksBack = weeksBack;
      this._isScrolled = isScrolled;
    });
  }

  override build() {
    const { width, dayDistance, leadingSpace = 0, dayCount, controller, children } = this.props;
    const firstDay = Math.max(0, (this._weeksBack - 1) * daysInSight);
    const endDay = Math.min(dayCount, (this._weeksBack + 3) * daysInSight);
    return (
      <KivoSingleChildScrollView
        className={(this._isScrolled ? styles.scrolled : styles.strip) ?? ''}
        scrollDirection="horizontal"
        reverse
        controller={controller}
      >
        <div style={{ width: Math.max(width, leadingSpace + dayWidth + (dayCount - 1) * dayDistance) }}>
          <div className={styles.origin}>{children(firstDay, endDay)}</div>
        </div>
      </KivoSingleChildScrollView>
    );
  }
}

/** Where a day's middle lies, from the strip's right end. */
export const dayX = (day: number, dayDistance: number) => -(day * dayDistance + dayWidth / 2);
