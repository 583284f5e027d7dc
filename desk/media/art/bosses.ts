import { eyes, friendBody, happyEyes, smile } from './friends';
import { amber, box, circle, coral, type Drawing, green, line, night, oval, path, put, violet, white } from './paint';
import { book } from './things';

/** What somebody does at one moment. */
export interface Pose {
  /** Turns of the arms, in degrees: 0 hangs down, 180 points up. */
  arms?: readonly [left: number, right: number];
  /** How far the mouth is open, from 0 to 1. */
  talk?: number;
  open?: number;
  at?: readonly [number, number];
  joy?: number;
}

interface Looks {
  wide: number;
  high: number;
  color: string;
  /** What is drawn behind the body, on it below the face, and over the head. */
  behind?(w: number, h: number): Drawing;
  clothes?(w: number, h: number): Drawing;
  head?(w: number, h: number): Drawing;
  /** In the hands. */
  holds?: readonly [left: Drawing, right: Drawing];
}

const glasses = (w: number, h: number, color: string) => {
  const y = 0.47 * w - h;
  const ring = (x: number) => circle(x, y, 0.2 * w, 'none', `stroke="${color}" stroke-width="${0.035 * w}"`);
  return ring(-0.21 * w) + ring(0.21 * w);
};

const whistle = (): Drawing =>
  box(-9, -5, 20, 9, 3, amber[3]) + circle(-4, 3, 8, amber[3]) + circle(-4, 3, 3, amber[5]);

const star = (r: number, color: string): Drawing =>
  path(
    `M${Array.from({ length: 10 }, (_, index) => {
      const distance = index % 2 ? 0.48 * r : r;
      const angle = (Math.PI * (index - 2.5)) / 5;
      return `${(distance * Math.cos(angle)).toFixed(1)} ${(distance * Math.sin(angle)).toFixed(1)}`;
    }).join('L')}z`,
    color,
  );

const dumbbell = (): Drawing =>
  line('M-17 0H17', night[2], 5) +
  [-20, 20].map((x) => box(x - 4, -13, 8, 26, 3, night[5])).join('') +
  [-27, 27].map((x) => box(x - 3, -9, 6, 18, 2, night[4])).join('');

/** The opponents of the challenge game, from the first to the last. */
const looks = {
  /** A yellow cap, a red scarf, and a satchel that is too large. */
  elementary_student: {
    wide: 112,
    high: 138,
    color: '#FF8A93',
    behind: (w, h) => box(-0.62 * w, -0.5 * h, 1.24 * w, 0.44 * h, 16, violet[4]),
    clothes: (w, h) =>
      line(`M${-0.4 * w} ${-0.36 * h}Q0 ${-0.22 * h} ${0.4 * w} ${-0.36 * h}`, coral[4], 9) +
      path(`M-8 ${-0.29 * h}L-17 ${-0.08 * h}L0 ${-0.17 * h}L17 ${-0.08 * h}L8 ${-0.29 * h}z`, coral[4]),
    head: (w, h) =>
      path(
        `M${-0.47 * w} ${0.22 * w - h}C${-0.46 * w} ${-0.22 * w - h} ${0.46 * w} ${-0.22 * w - h} ${0.47 * w} ${0.22 * w - h}z`,
        amber[3],
      ) +
      line(`M${-0.5 * w} ${0.2 * w - h}H${0.66 * w}`, amber[4], 8) +
      circle(0, -0.11 * w - h, 6, amber[4]),
    holds: [
      '',
      put(
        0,
        0,
        { turn: 180 },
        line('M0 0V-22', white, 4),
        circle(0, -32, 14, coral[3]),
        line('M-7 -35a8 8 0 1 1 8 10', white, 3.4),
      ),
    ],
  },
  /** Headband, whistle and dumbbell. */
  physical_teacher: {
    wide: 132,
    high: 186,
    color: green[3],
    clothes: (w, h) =>
      line(`M${-0.3 * w} ${-0.44 * h}L0 ${-0.24 * h}L${0.3 * w} ${-0.44 * h}`, white, 3.5) +
      put(0, -0.2 * h, {}, whistle()) +
      line(`M${-0.47 * w} ${-0.12 * h}H${0.47 * w}`, green[4], 9),
    head: (w, h) =>
      line(`M${-0.46 * w} ${0.23 * w - h}Q0 ${0.1 * w - h} ${0.46 * w} ${0.23 * w - h}`, white, 13) +
      line(`M${-0.46 * w} ${0.23 * w - h}Q0 ${0.1 * w - h} ${0.46 * w} ${0.23 * w - h}`, coral[3], 4),
    holds: ['', dumbbell()],
  },
  /** Braids, glasses and an armband with two stripes. */
  course_representative: {
    wide: 116,
    high: 170,
    color: amber[3],
    behind: (w, h) =>
      [-1, 1]
        .map((side) =>
          put(
            side * 0.5 * w,
            0.62 * w - h,
            { turn: side * -14 },
            oval(0, 0, 11, 15, '#6B442D'),
            oval(0, 24, 10, 14, '#6B442D'),
            circle(0, 40, 6, coral[3]),
            oval(0, 51, 7, 10, '#6B442D'),
          ),
        )
        .join(''),
    clothes: (w, h) =>
      path(`M${-0.14 * w} ${-0.34 * h}L0 ${-0.24 * h}L${0.14 * w} ${-0.34 * h}z`, white) +
      box(0.24 * w, -0.28 * h, 0.2 * w, 0.13 * h, 3, white) +
      line(`M${0.28 * w} ${-0.235 * h}h${0.12 * w}M${0.28 * w} ${-0.195 * h}h${0.12 * w}`, coral[3], 3),
    head: (w, h) =>
      path(
        `M${-0.5 * w} ${0.5 * w - h}C${-0.58 * w} ${-0.16 * w - h} ${0.58 * w} ${-0.16 * w - h} ${0.5 * w} ${0.5 * w - h}C${0.42 * w} ${0.2 * w - h} ${0.16 * w} ${0.2 * w - h} 0 ${0.1 * w - h}C${-0.16 * w} ${0.2 * w - h} ${-0.42 * w} ${0.2 * w - h} ${-0.5 * w} ${0.5 * w - h}z`,
        '#6B442D',
      ) + glasses(w, h, coral[4]),
    holds: [put(4, -2, { scale: 0.62, turn: 8 }, book(violet[3])), ''],
  },
  /** A scholar's cap and a medal. */
  learn_master: {
    wide: 118,
    high: 184,
    color: violet[3],
    clothes: (w, h) =>
      path(
        `M${-0.26 * w} ${-0.42 * h}L0 ${-0.2 * h}L${0.26 * w} ${-0.42 * h}L${0.17 * w} ${-0.44 * h}L0 ${-0.29 * h}L${-0.17 * w} ${-0.44 * h}z`,
        coral[3],
      ) +
      circle(0, -0.16 * h, 15, amber[4]) +
      circle(0, -0.165 * h, 12, amber[2]) +
      put(0, -0.165 * h, {}, star(8, amber[4])),
    head: (w, h) =>
      path(
        `M${-0.4 * w} ${0.2 * w - h}V${-0.08 * w - h}H${0.4 * w}V${0.2 * w - h}Q0 ${0.06 * w - h} ${-0.4 * w} ${0.2 * w - h}z`,
        night[6],
      ) +
      path(`M0 ${-0.32 * w - h}L${0.72 * w} ${-0.1 * w - h}L0 ${0.1 * w - h}L${-0.72 * w} ${-0.1 * w - h}z`, night[5]) +
      line(`M0 ${-0.1 * w - h}L${0.52 * w} ${-0.03 * w - h}V${0.2 * w - h}`, amber[3], 3.5) +
      line(`M${0.52 * w} ${0.2 * w - h}v13`, amber[3], 8) +
      glasses(w, h, night[6]),
    holds: ['', ''],
  },
  /** White hair, a beard and a bow tie. */
  professor: {
    wide: 122,
    high: 192,
    color: '#8D96BD',
    behind: (w, h) =>
      [-1, 1]
        .map(
          (side) =>
            circle(side * 0.5 * w, 0.3 * w - h, 0.17 * w, white) +
            circle(side * 0.54 * w, 0.52 * w - h, 0.13 * w, white),
        )
        .join(''),
    clothes: (w, h) =>
      path(
        `M${-0.5 * w} ${-0.4 * h}L0 ${-0.06 * h}L${0.5 * w} ${-0.4 * h}V${-0.07 * h}Q${0.5 * w} 0 ${0.38 * w} 0H${-0.38 * w}Q${-0.5 * w} 0 ${-0.5 * w} ${-0.07 * h}z`,
        night[5],
      ) + path(`M0 ${-0.25 * h}l-17 -10v20zM0 ${-0.25 * h}l17 -10v20z`, coral[3]),
    head: (w, h) =>
      path(
        `M${-0.36 * w} ${0.66 * w - h}C${-0.34 * w} ${1.02 * w - h} ${0.34 * w} ${1.02 * w - h} ${0.36 * w} ${0.66 * w - h}Q${0.18 * w} ${0.6 * w - h} 0 ${0.66 * w - h}Q${-0.18 * w} ${0.6 * w - h} ${-0.36 * w} ${0.66 * w - h}z`,
        white,
      ) +
      line(
        `M${-0.34 * w} ${0.2 * w - h}q${0.1 * w} ${-0.1 * w} ${0.22 * w} ${-0.03 * w}M${0.34 * w} ${0.2 * w - h}q${-0.1 * w} ${-0.1 * w} ${-0.22 * w} ${-0.03 * w}`,
        white,
        8,
      ) +
      glasses(w, h, amber[4]),
    holds: ['', put(0, 0, { turn: 180 }, line('M0 8V-52', amber[5], 4))],
  },
  /** Top hat, cape and moustache. */
  marvek: {
    wide: 124,
    high: 206,
    color: violet[4],
    behind: (w, h) =>
      path(`M${-0.3 * w} ${-0.5 * h}L${-0.84 * w} ${-0.02 * h}H${0.84 * w}L${0.3 * w} ${-0.5 * h}z`, coral[3]) +
      path(`M${-0.3 * w} ${-0.5 * h}L${-0.66 * w} ${-0.02 * h}H${0.66 * w}L${0.3 * w} ${-0.5 * h}z`, coral[5]),
    clothes: (w, h) =>
      line(`M${-0.38 * w} ${-0.4 * h}Q0 ${-0.28 * h} ${0.38 * w} ${-0.4 * h}`, coral[3], 10) +
      put(0, -0.32 * h, {}, circle(0, 0, 10, amber[3]), star(6, white)) +
      circle(0, -0.2 * h, 4, amber[3]) +
      circle(0, -0.12 * h, 4, amber[3]),
    head: (w, h) =>
      path(
        `M${-0.33 * w} ${0.1 * w - h}L${-0.38 * w} ${-0.58 * w - h}Q0 ${-0.68 * w - h} ${0.38 * w} ${-0.58 * w - h}L${0.33 * w} ${0.1 * w - h}z`,
        night[6],
      ) +
      line(`M${-0.35 * w} ${-0.05 * w - h}Q0 ${0.03 * w - h} ${0.35 * w} ${-0.05 * w - h}`, coral[3], 12) +
      line(`M${-0.6 * w} ${0.08 * w - h}Q0 ${0.22 * w - h} ${0.6 * w} ${0.08 * w - h}`, night[6], 10) +
      line(
        `M0 ${0.7 * w - h}q${-0.12 * w} ${0.1 * w} ${-0.26 * w} 0q${-0.07 * w} ${-0.04 * w} ${-0.08 * w} ${-0.11 * w}M0 ${0.7 * w - h}q${0.12 * w} ${0.1 * w} ${0.26 * w} 0q${0.07 * w} ${-0.04 * w} ${0.08 * w} ${-0.11 * w}`,
        night[6],
        6,
      ),
    holds: [
      '',
      put(
        0,
        0,
        { turn: 180 },
        line('M0 10V-46', night[6], 6),
        line('M0 -38V-46', white, 6),
        put(0, -62, {}, star(12, amber[3])),
      ),
    ],
  },
} satisfies Record<string, Looks>;

export type BossName = keyof typeof looks;
export const cast = Object.keys(looks) as BossName[];
export const heightOf = (name: BossName): number => looks[name].high;

/** An opponent who stands on the origin. */
export function boss(name: BossName, pose: Pose = {}): Drawing {
  const { wide: w, high: h, color, behind, clothes, head, holds = ['', ''] }: Looks = looks[name];
  const { arms = [14, 14], talk = 0, open = 1, at = [0, 0], joy = 0 } = pose;
  const reach = 0.46 * w;
  const arm = (side: 0 | 1) => {
    const outwards = side ? 1 : -1;
    return put(
      outwards * (w / 2 - 7),
      -0.4 * h,
      { turn: -outwards * arms[side] },
      put(0, reach, {}, holds[side] ?? ''),
      line(`M0 0V${reach}`, color, 0.15 * w),
    );
  };
  const r = 0.165 * w;
  return [
    behind?.(w, h) ?? '',
    friendBody(w, h, color),
    clothes?.(w, h) ?? '',
    put(0, 0.47 * w - h, { fade: 1 - joy }, eyes(r, { open, at })),
    put(0, 0.49 * w - h, { fade: joy }, happyEyes(r)),
    head?.(w, h) ?? '',
    put(0, 0.77 * w - h, { fade: 1 - talk * 4 }, smile(0.21 * w, name === 'professor' ? night[5] : white)),
    put(0, 0.79 * w - h, { fade: talk * 4 }, oval(0, 0, 0.1 * w, 0.02 * w + 0.08 * w * talk, night[6])),
    arm(0),
    arm(1),
  ].join('');
}
