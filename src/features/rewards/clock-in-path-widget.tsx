import { createRef } from 'react';
import { AwardType, type ClockInPoint } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { AnimationController } from '~/toolkit/animation/controller';
import { cubic } from '~/toolkit/animation/curves';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { ClockInPathManager, compactPath, normalPath, type Offset, type PathConfig } from './clock-in-path';
import styles from './clock-in-path-widget.module.css';
import type { NextRewardPoint } from './next-reward-point';

export interface ClockInPathWidgetProps {
  clockInPoints: ClockInPoint[];
  /** The days clocked in without a break. */
  continueClockInDays: number;
  /** Whether to show the large, animated form, and not the compact one of dialogs. */
  isNormal: boolean;
  width: number;
  /** Whether the large form shows today's gift still wrapped. */
  isGiftToOpen?: boolean;
  todayIsClocked?: boolean;
  /** The next reward, which gets a bubble in the compact form. */
  nRp?: NextRewardPoint | undefined;
}

/** The path of rewards for clocking in day after day. */
export function ClockInPathWidget(props: ClockInPathWidgetProps) {
  const { clockInPoints, continueClockInDays: days, isNormal, width } = props;
  const config = isNormal ? normalPath : compactPath;
  const path = new ClockInPathManager(clockInPoints, days, width, config);
  const top = config.bubbleHeight + config.topSpace;
  const Item = isNormal ? DayItem : DialogDayItem;
  return (
    <div className={styles.path} style={{ width, height: top + config.pathHeight + config.bottomSpace }}>
      <div style={{ paddingTop: top }}>
        <Track path={path} config={config} width={width} isProgressShown={days > 0} isAnimated={isNormal} />
      </div>
      {path.dayPointList.map(({ offset: { x, y }, clockInPoint: point }) => (
        <div
          key={`${point.pointType} ${point.pointDays}`}
          className={point.pointDays <= days ? styles.reached : styles.item}
          style={{ left: x - config.itemWidth / 2, top: y, width: config.itemWidth }}
        >
          <Item {...props} point={point} />
        </div>
      ))}
    </div>
  );
}

const growthCurve = cubic(0.66, 0, 0.34, 1);

interface TrackProps {
  path: ClockInPathManager;
  config: PathConfig;
  width: number;
  isProgressShown: boolean;
  /** Whether the last piece of the line grows. If not, the whole line is there at once. */
  isAnimated: boolean;
}

class Track extends StatefulWidget<TrackProps> {
  private readonly _line = createRef<SVGPolylineElement>();
  private readonly _growth = this.own(new AnimationController({ owner: this, duration: 500 }));
  private readonly _start = this.own(new Timer(1000, () => void this._growth.forward()));

  override initState() {
    if (!this.props.isAnimated) {
      this._growth.value = 1;
      return;
    }
    this._growth.addListener(() => {
      // While the line grows, only its points change, so that a frame costs no build.
      if (this._growth.value < 1) this._line.current?.setAttribute('points', coordinates(this._progress));
      else this.setState();
    });
    this._start.start();
  }

  private get _progress(): Offset[] {
    const { path, isProgressShown } = this.props;
    return (isProgressShown && path.animProgressPointManager?.progress(growthCurve(this._growth.value))) || [];
  }

  override build() {
    const { path, config, width } = this.props;
    const progress = this._progress;
    const head = progress.at(-1);
    const isAtEnd = head?.x === path.backGroundPoints.at(-1)?.x;
    return (
      <svg className={styles.track} width={width} height={config.pathHeight} strokeWidth={config.lineWidth} aria-hidden>
        <polyline points={coordinates(path.backGroundPoints)} stroke="#f1f3f6" />
        <polyline ref={this._line} points={coordinates(progress)} stroke="#fbd732" />
        {head && this._growth.value === 1 && !isAtEnd && (
          <circle cx={head.x} cy={head.y} r={2} fill="#fff" stroke="none" />
        )}
      </svg>
    );
  }
}

const coordinates = (points: Offset[]) => points.map(({ x, y }) => `${x},${y}`).join(' ');

type ItemProps = ClockInPathWidgetProps & { point: ClockInPoint };

function DayItem({ point, continueClockInDays: days, isGiftToOpen = true }: ItemProps) {
  const { pointType, pointDays, pointCoins } = point;
  const isToday = pointDays === days;
  const isGift = pointType === AwardType.Gift;
  const showGift = isGift && (days < pointDays || (isToday && isGiftToOpen));
  const icon = showGift ? 'gift' : 'coin';
  return (
    <div className={`${styles.normal} ${isToday ? styles.today : ''}`}>
      {!showGift && <span className={styles.coins}>{pointCoins}</span>}
      <div className={styles.icon}>
        {/* A gift that has been opened stands still. */}
        <Picture name={icon} width={28} height={28} className={isGift === showGift ? styles[icon] : undefined} />
      </div>
      <span>{isToday ? '今天' : `${pointDays}天`}</span>
    </div>
  );
}

function DialogDayItem({ point, continueClockInDays: days, todayIsClocked = true, nRp }: ItemProps) {
  const { pointType, pointDays, pointCoins } = point;
  const isFutureGift = pointType === AwardType.Gift && days < pointDays;
  const today = todayIsClocked ? days : days + 1;
  return (
    <div className={styles.compact}>
      {nRp?.point.pointDays === pointDays && (
        <span className={styles.bubble}>{nRp.days === 1 ? '明天可领' : `${nRp.days}天可领`}</span>
      )}
      {!isFutureGift && <span className={styles.coins}>{pointCoins}</span>}
      <Picture name={isFutureGift ? 'gift' : 'coin'} width={24} height={24} />
      <span>{pointDays === today ? '今天' : `${pointDays}天`}</span>
    </div>
  );
}
