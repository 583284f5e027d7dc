import type { CurvePoint } from '~/data/messages';
import { DashLine } from '~/kit/display/dash-line';
import { S } from '~/kit/texts';
import { useValue } from '~/toolkit/notifier';
import { windowMetrics } from '~/toolkit/window';
import { getCardWidth } from './card-width';
import styles from './ebbinghaus-memory-line.module.css';

const percents = [100, 80, 60, 40, 20, 0];
const axisDays = [0, 1, 2, 6, 31];
const standardCurve = [
  { x: 0, y: 100 },
  { x: 1, y: 33.7 },
  { x: 2, y: 27.8 },
  { x: 6, y: 25.4 },
  { x: 31, y: 21.1 },
];
const chartLeft = 29.5;
const zeroY = 200;
const pixelsPerPercent = 1.93;

export interface EbbingHausMemoryLineProps {
  /** The learner's own curve: `y` percent of the words are remembered `x` days after learning. */
  myForgetCurvePoint?: readonly CurvePoint[];
  /** Days since the learner first used the client. The curve beyond them is only expected, and drawn with dashes. */
  myStudyTotalDays?: number;
}

interface Point {
  day: number;
  percent: number;
  x: number;
  y: number;
}

/** How much is remembered after how many days, by the standard curve and, if it is given, the learner's own. */
export function EbbingHausMemoryLine({ myForgetCurvePoint = [], myStudyTotalDays = 0 }: EbbingHausMemoryLineProps) {
  useValue(windowMetrics);
  const width = getCardWidth();
  const axis = [chartLeft, chartLeft + 20, chartLeft + 40, chartLeft + (width - chartLeft) / 3, width - 6];
  const pointOf = ({ x: day, y: percent }: { x: number; y: number }): Point => ({
    day,
    percent,
    x: axis[axisDays.indexOf(day)] ?? 0,
    y: zeroY - pixelsPerPercent * percent,
  });
  const standardPoints = standardCurve.map(pointOf);
  const learnersPoints = myForgetCurvePoint.filter(({ x }) => x > 0 && axisDays.includes(x));
  const myCurve = myForgetCurvePoint.length ? [{ x: 0, y: 100 }, ...learnersPoints].map(pointOf) : [];
  const path = standardPoints.map(({ x, y }) => `L${x} ${y}`).join('');
  return (
    <div className={styles.chart}>
      <div className={styles.grid} aria-hidden>
        {percents.map((percent) => (
          <div key={percent}>
            <span>{percent}</span>
            <DashLine />
          </div>
        ))}
      </div>
      <svg
        className={styles.drawing}
        role="img"
        aria-label={`${describeCurve('艾宾浩斯遗忘曲线', standardPoints)}${describeCurve(S.studyData.myCurve, myCurve)}`}
      >
        {standardPoints.map(({ day, x }) => (
          <text key={day} className={styles.day} x={x} y={218}>
            {day}
          </text>
        ))}
        <g className={styles.standard}>
          <path d={path.replace('L', 'M')} />
          <path className={styles.area} d={`M${chartLeft} ${zeroY}${path}V${zeroY}`} />
          {standardPoints.slice(1).map((point) => (
            <DashedLine key={point.day} from={point} to={{ x: point.x, y: zeroY }} />
          ))}
          <Rings points={standardPoints} />
          <Label point={standardPoints[3]} text="艾宾浩斯遗忘曲线" />
        </g>
        <g className={styles.own}>
          {myCurve.slice(1).map((point, index) => {
            const from = myCurve[index] ?? point;
            const isExpected = point.day > myStudyTotalDays;
            return isExpected ? (
              <DashedLine key={point.day} from={from} to={point} />
            ) : (
              <path key={point.day} d={`M${from.x} ${from.y}L${point.x} ${point.y}`} />
            );
          })}
          <Rings points={myCurve} />
          <Label point={myCurve[2]} text={S.studyData.myCurve} />
        </g>
      </svg>
    </div>
  );
}

const describeCurve = (name: string, points: Point[]) =>
  points.length ? `${name}：${points.map(({ day, percent }) => `${day}天${percent}%`).join('，')}。` : '';

/** Dashes of two pixels, with gaps of at least two. The line begins and ends with a dash, if there is room for two. */
export function dashesOf(length: number): [dash: number, gap: number] {
  const count = Math.floor((length + 2) / 4);
  return [2, count > 1 ? (length - 2 * count) / (count - 1) : length];
}

type Position = Pick<Point, 'x' | 'y'>;

function DashedLine({ from, to }: { from: Position; to: Position }) {
  const dashes = dashesOf(Math.hypot(to.x - from.x, to.y - from.y));
  return (
    <path className={styles.dashed} strokeDasharray={dashes.join(' ')} d={`M${from.x} ${from.y}L${to.x} ${to.y}`} />
  );
}

function Rings({ points }: { points: Point[] }) {
  return points.map(({ day, x, y }) => <circle key={day} cx={x} cy={y} r={3.5} />);
}

function Label({ point, text }: { point: Point | undefined; text: string }) {
  return (
    point && (
      <text x={point.x + 15} y={point.y - 5}>
        {text}
      </text>
    )
  );
}
