import type { VocDailyRecord } from '~/data/messages';
import { DashLine } from '~/kit/display/dash-line';
import { TrianglePointerWidget, type TrianglePointerWidgetProps } from '~/kit/display/triangle-pointer-widget';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { getCardWidth } from './card-width';
import { DayStrip, daysInSight, dayWidth, dayX } from './day-strip';
import { shortDayText, studyDayText } from './study-day-text';
import styles from './study-words-column-chart.module.css';

const fullHeight = 164;
/** The height of the room below a column, where its date stands. */
const footHeight = 29;
const tipWidth = 80;
/** The least distance between a corner of the tip and its pointer, in pixels, if the chart has room for it. */
const cornerRoom = 14;
const tallestUnderTip = 184;

interface Column {
  /** The heights in pixels of the parts for reviewed and for learned words. Both are 0 on a day without any. */
  reviewed: number;
  learned: number;
  /** The height at which the tip points to the column. */
  top: number;
}

/** The column of a day, scaled to the busiest day. A day with few words still gets a column that can be seen. */
export function columnOf(
  { vocCount, reviewCount }: Pick<VocDailyRecord, 'vocCount' | 'reviewCount'>,
  mostWords: number,
): Column {
  const sum = vocCount + reviewCount;
  if (!sum) return { reviewed: 0, learned: 0, top: 0.1 * fullHeight + footHeight };
  const fraction = sum / mostWords;
  const height = fullHeight * (fraction < 0.1 ? 0.11 : fraction);
  const isMixed = vocCount > 0 && reviewCount > 0;
  const reviewed = reviewCount ? Math.max((height * reviewCount) / sum - (isMixed ? 2 : 0), 4) : 0;
  return { reviewed, learned: vocCount ? height - reviewed : 0, top: height + footHeight };
}

type Placement = Pick<TrianglePointerWidgetProps, 'axisDirection' | 'trianglePointerInsets'>;

/** Puts a tip over a column, within the card. Distances are from the chart's lower right corner. */
export function placeColumnTip(x: number, top: number, width: number): Placement & { right: number; bottom: number } {
  const isTall = top > tallestUnderTip;
  const farthest = width - tipWidth;
  let right = x - tipWidth / 2;
  if (x < tipWidth / 2) right = Math.max(0, x - cornerRoom);
  else if (x >= farthest) right = Math.min(farthest, x - cornerRoom);
  return {
    right,
    bottom: isTall ? top - 90 : top,
    axisDirection: isTall ? 'up' : 'down',
    trianglePointerInsets: { right: x - right },
  };
}

/** The words of each day as a column: learned ones below, reviewed ones above. A tap on a column shows its numbers. */
export class StudyWordsColumnChart extends StatefulWidget<{ vocRecords: readonly VocDailyRecord[] }> {
  private readonly _scrollController = this.own(new ScrollController());
  /** The day whose tip shows, counted from the latest one; null if no tip does. */
  private _tipDay: number | null = 0;
  private _lastOffset = 0;

  override initState() {
    this._scrollController.addListener(() => {
      const { offset } = this._scrollController;
      if (offset !== this._lastOffset) this._showTip(null);
      this._lastOffset = offset;
    });
  }

  private _showTip(day: number | null) {
    if (day === this._tipDay) return;
    this.setState(() => {
      this._tipDay = day;
    });
  }

  private get _dayDistance(): number {
    return (getCardWidth() - dayWidth) / (daysInSight - 1);
  }

  private get _mostWords(): number {
    return Math.max(0, ...this.props.vocRecords.map(({ vocCount, reviewCount }) => vocCount + reviewCount));
  }

  private _buildColumns(first: number, end: number) {
    const mostWords = this._mostWords;
    return this.props.vocRecords.slice(first, end).map((record, index) => {
      const day = first + index;
      const { reviewed, learned } = columnOf(record, mostWords);
      const date = studyDayText(record.date);
      return (
        <div key={day} className={styles.day} style={{ left: dayX(day, this._dayDistance) }}>
          <KivoGestureDetector
            className={styles.column}
            aria-label={`${date} 学习：${record.vocCount} 复习：${record.reviewCount}`}
            onTap={() => this._showTip(day)}
          >
            {reviewed > 0 && <i className={styles.reviewed} style={{ height: reviewed }} />}
            {learned > 0 && <i className={styles.learned} style={{ height: learned }} />}
            {!reviewed && !learned && <i className={styles.none} />}
          </KivoGestureDetector>
          <span>{shortDayText(date)}</span>
        </div>
      );
    });
  }

  /**
   * The tip disappears as soon as the chart moves, even under the finger that moves it. Its box stays: a browser may
   * stop reporting a finger whose element is gone.
   */
  private _buildTip() {
    const day = this._tipDay ?? -1;
    const record = this.props.vocRecords[day];
    if (!record) return <div className={styles.tip} />;
    const x = -dayX(day, this._dayDistance) - this._lastOffset;
    const { right, bottom, ...pointer } = placeColumnTip(x, columnOf(record, this._mostWords).top, getCardWidth());
    return (
      <div className={styles.tip} style={{ right: right + this._lastOffset, bottom }}>
        <TrianglePointerWidget {...pointer}>
          <div className={styles.tipText}>
            <p>{studyDayText(record.date)}</p>
            <p className={styles.ofLearned}>{`学习：${record.vocCount}`}</p>
            <p className={styles.ofReviewed}>{`复习：${record.reviewCount}`}</p>
          </div>
        </TrianglePointerWidget>
      </div>
    );
  }

  override build() {
    this.follow(windowMetrics);
    return (
      <KivoGestureDetector className={styles.card} excludeFromSemantics onTap={() => this._showTip(null)}>
        <header className={styles.title}>
          <h3>单词学习量</h3>
          <span className={styles.ofLearned}>学习</span>
          <span className={styles.ofReviewed}>复习</span>
        </header>
        <p className={styles.caption}>单词数（词）</p>
        <div className={styles.chart}>
          <div className={styles.grid}>
            <DashLine />
            <DashLine />
            <DashLine />
            <DashLine />
          </div>
          <DayStrip
            width={getCardWidth()}
            dayDistance={this._dayDistance}
            dayCount={this.props.vocRecords.length}
            controller={this._scrollController}
          >
            {(first, end) => (
              <>
                {this._buildColumns(first, end)}
                {this._buildTip()}
              </>
            )}
          </DayStrip>
        </div>
      </KivoGestureDetector>
    );
  }
}
