import { AwardType, type ClockInPoint } from '~/data/messages';
import { lerp } from '~/toolkit/animation/curves';

/** The sizes of a clock-in path, in pixels. */
export interface PathConfig {
  topSpace: number;
  bottomSpace: number;
  lineWidth: number;
  /** Between the view's edge and the middle of the line. */
  sideInset: number;
  /** Between the start of the line and the first point. */
  firstGap: number;
  pointSize: number;
  pathHeight: number;
  itemWidth: number;
  bubbleHeight: number;
}

export const normalPath: PathConfig = {
  topSpace: 37,
  bottomSpace: 29,
  lineWidth: 10,
  sideInset: 22,
  firstGap: 20,
  pointSize: 28,
  pathHeight: 98,
  itemWidth: 62,
  bubbleHeight: 0,
};

export const compactPath: PathConfig = {
  topSpace: 32,
  bottomSpace: 23,
  lineWidth: 8,
  sideInset: 19,
  firstGap: 15,
  pointSize: 24,
  pathHeight: 82,
  itemWidth: 54,
  bubbleHeight: 24,
};

export interface Offset {
  x: number;
  y: number;
}

export interface PointData {
  offset: Offset;
  isTopRow: boolean;
  /** Whether this is the last gift. */
  isLast: boolean;
  clockInPoint: ClockInPoint;
}

/**
 * Lays out the rewards for clocking in day after day: coins from left to right, and below them gifts from right to
 * left, with a line that turns down on the right.
 */
export class ClockInPathManager {
  readonly backGroundPoints: Offset[];
  readonly dayPointList: PointData[];
  /** The line that shows how far the learner has come; null after the day of the last reward. */
  readonly animProgressPointManager: ProgressPointManager | null;

  private readonly _corners: Record<'start' | 'topRight' | 'bottomRight' | 'end', Offset>;

  /** Also sorts `clockInPoints` by their days. */
  constructor(
    clockInPoints: ClockInPoint[],
    private readonly _daysInRow: number,
    width: number,
    private readonly _config: PathConfig,
  ) {
    const { lineWidth, sideInset, pathHeight } = _config;
    const [left, right, top, bottom] = [sideInset, width - sideInset, lineWidth / 2, pathHeight - lineWidth / 2];
    this._corners = {
      start: { x: left, y: top },
      topRight: { x: right, y: top },
      bottomRight: { x: right, y: bottom },
      end: { x: left, y: bottom },
    };
    this.backGroundPoints = Object.values(this._corners);
    this.dayPointList = this._placePoints(clockInPoints.sort((a, b) => a.pointDays - b.pointDays));
    this.animProgressPointManager = this._measureProgress();
  }

  private _placePoints(points: ClockInPoint[]): PointData[] {
    const { firstGap, pointSize, lineWidth } = this._config;
    const { start, bottomRight } = this._corners;
    const firstX = start.x + firstGap + pointSize / 2;
    const lastX = bottomRight.x - lineWidth / 2 - pointSize / 2;
    const coins = points.filter(({ pointType }) => pointType === AwardType.Coin);
    const gifts = points.filter(({ pointType }) => pointType === AwardType.Gift);
    return [
      ...coins.map((clockInPoint, index) => ({
        offset: { x: lerp(firstX, lastX, fractionAt(index, coins)), y: start.y },
        isTopRow: true,
        isLast: false,
        clockInPoint,
      })),
      ...gifts.map((clockInPoint, index) => ({
        offset: { x: lerp(lastX, firstX, fractionAt(index, gifts)), y: bottomRight.y },
        isTopRow: false,
        isLast: index === gifts.length - 1,
        clockInPoint,
      })),
    ];
  }

  private _measureProgress(): ProgressPointManager | null {
    const { start, topRight, bottomRight } = this._corners;
    const passedPoint = this.dayPointList.findLast(({ clockInPoint }) => clockInPoint.pointDays < this._daysInRow);
    const pointsAhead = this.dayPointList.filter(({ clockInPoint }) => clockInPoint.pointDays >= this._daysInRow);
    // If there are a coin and a gift for the same day, the line leads to the gift.
    const nextPoint = pointsAhead.findLast(
      ({ clockInPoint }) => clockInPoint.pointDays === pointsAhead[0]?.clockInPoint.pointDays,
    );
    if (!nextPoint) return null;
    if (!passedPoint) return new ProgressPointManager([start], this._beforeFirst(nextPoint));
    if (passedPoint.isTopRow && nextPoint.isTopRow) return this._alongRow([start], passedPoint, nextPoint);
    if (!passedPoint.isTopRow) return this._alongRow([start, topRight, bottomRight], passedPoint, nextPoint);

    const fraction = fractionOfWay(this._daysInRow, passedPoint, nextPoint);
    const target = { x: topRight.x, y: lerp(topRight.y, bottomRight.y, fraction) };
    return new ProgressPointManager([start, topRight], target, fraction === 1 ? [nextPoint.offset] : []);
  }

  private _beforeFirst({ offset, clockInPoint: { pointDays } }: PointData): Offset {
    const { start } = this._corners;
    if (this._daysInRow === pointDays) return offset;
    return { x: start.x + (this._daysInRow / pointDays) * (this._config.firstGap / pointDays), y: start.y };
  }

  /** The line to where the learner stands in a row: at the next point, or in the gap before it. */
  private _alongRow(corners: Offset[], passedPoint: PointData, nextPoint: PointData): ProgressPointManager {
    const fraction = fractionOfWay(this._daysInRow, passedPoint, nextPoint);
    if (fraction === 1) {
      return new ProgressPointManager(
        [...corners, passedPoint.offset],
        nextPoint.isLast ? this._corners.end : nextPoint.offset,
      );
    }
    const { pointSize, lineWidth } = this._config;
    const pointDistance = nextPoint.offset.x - passedPoint.offset.x;
    const at = (distance: number) => ({
      x: passedPoint.offset.x + Math.sign(pointDistance) * distance,
      y: passedPoint.offset.y,
    });
    const pointRadius = pointSize / 2;
    return new ProgressPointManager(
      [...corners, at(pointRadius - lineWidth / 2 - 4)],
      at(pointRadius + fraction * (Math.abs(pointDistance) - pointSize)),
    );
  }
}

/** The line from the start of the path to where the learner stands. Its last piece grows. */
export class ProgressPointManager {
  constructor(
    private readonly _fixedPoints: Offset[],
    private readonly _target: Offset,
    private readonly _tailPoints: Offset[] = [],
  ) {}

  /** The points of the line once its last piece has grown by `fraction`, from 0 to 1. */
  progress(fraction: number): Offset[] {
    const last = this._fixedPoints.at(-1) ?? this._target;
    const head = { x: lerp(last.x, this._target.x, fraction), y: lerp(last.y, this._target.y, fraction) };
    return [...this._fixedPoints, head, ...(fraction === 1 ? this._tailPoints : [])];
  }
}

/** The place of a point in its row, from 0 to 1. A point that is alone lies at the start. */
function fractionAt(index: number, row: ClockInPoint[]): number {
  return index / Math.max(1, row.length - 1);
}

function fractionOfWay(days: number, { clockInPoint: from }: PointData, { clockInPoint: to }: PointData): number {
  return (days - from.pointDays) / (to.pointDays - from.pointDays);
}
