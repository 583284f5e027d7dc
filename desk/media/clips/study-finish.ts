import { burst, confetti } from '../animations/confetti';
import { goldenCup } from '../art/awards';
import { eyes, friendBody, happyEyes, smile } from '../art/friends';
import {
  amber,
  box,
  circle,
  coral,
  cream,
  type Drawing,
  ease,
  green,
  line,
  night,
  oval,
  path,
  put,
  spring,
  swing,
  violet,
  white,
} from '../art/paint';
import { book, gift } from '../art/things';
import { toyBalloon } from '../art/vehicles';
import type { MovingPicture } from '../film';

/** What is said, and when it begins and has to be over, in seconds. */
export const lines: readonly [text: string, begin: number, end: number][] = [
  ["Today's reading rewards have been sent to your account.", 0.275, 3.55],
  ['Great job!', 3.55, 4.475],
  ['Keep it up!', 4.475, 5.475],
  ['Better and bigger rewards are on the way!', 5.475, 7.875],
];
export const seconds = 8.4;
const [, [, praised] = ['', 0], [, cheered] = ['', 0], [, promised] = ['', 0]] = lines;

interface Stage {
  width: number;
  height: number;
  /** Where the friends stand. */
  ground: number;
  scale: number;
  /** Where the presents come to hang. */
  presents: readonly [x: number, y: number][];
}

const coinTimes = [0.55, 0.95, 1.35, 1.75, 2.15, 2.55, 2.9];

const coin = (r: number): Drawing => {
  const star = Array.from({ length: 10 }, (_, index) => {
    const distance = r * (index % 2 ? 0.24 : 0.48);
    const angle = (Math.PI * (index - 2.5)) / 5;
    return `${(distance * Math.cos(angle)).toFixed(1)} ${(distance * Math.sin(angle)).toFixed(1)}`;
  });
  return (
    circle(0, 0.1 * r, r, '#E07F00') +
    circle(0, 0, r, '#F8A100') +
    circle(0, 0, 0.76 * r, '#FFC640') +
    path(`M${star.join('L')}z`, white, `stroke="${white}" stroke-width="${0.1 * r}" stroke-linejoin="round"`)
  );
};

/** Coins that drop into a purse. Each presses it flat for a moment. */
function purse(t: number): Drawing {
  const push = coinTimes.reduce((sum, at) => sum + (t < at ? 0 : Math.exp(-9 * (t - at)) * Math.sin(20 * (t - at))), 0);
  const coins = coinTimes.map((at, index) => {
    const fall = Math.min(1, Math.max(0, (t - at + 0.5) / 0.5));
    const x = [-16, 14, -4, 20, -20, 6, 0][index] ?? 0;
    return put(
      x,
      -420 + 385 * fall ** 2,
      { turn: 30 * x * (1 - fall) * 0.2, fade: fall > 0 && fall < 1 ? 1 : 0 },
      coin(21),
    );
  });
  return put(
    0,
    8,
    { scale: [1 + 0.07 * push, 1 - 0.1 * push] },
    oval(0, -76, 46, 11, '#B5690A'),
    ...coins,
    path(
      'M-46 -76C-46 -66 46 -66 46 -76C50 -58 68 -44 68 -22C68 -4 54 2 0 2S-68 -4-68 -22C-68 -44-50 -58-46 -76z',
      amber[2],
    ),
    line('M-49 -62Q0 -48 49 -62', coral[3], 8),
    put(0, -27, {}, coin(16)),
  );
}

interface Friend {
  x: number;
  wide: number;
  high: number;
  color: string;
  /** Seconds by which this friend jumps later than the first one. */
  late: number;
}

const friends: Friend[] = [
  { x: -104, wide: 90, high: 138, color: green[3], late: 0 },
  { x: 104, wide: 90, high: 138, color: coral[3], late: 0.24 },
  { x: 0, wide: 116, high: 206, color: '#6648EF', late: 0.12 },
];

const jump = (t: number, from: number, time: number) => {
  const part = (t - from) / time;
  return part <= 0 || part >= 1 ? 0 : 4 * part * (1 - part);
};

function friend(t: number, { x, wide, high, color, late }: Friend): Drawing {
  const jumps = [praised + 0.05, praised + 0.5, cheered + 0.1, cheered + 0.55].map((from) => jump(t, from + late, 0.4));
  const up = Math.max(...jumps);
  const breath = 0.012 * Math.sin(2.6 * t + 9 * late);
  const joy = ease(t, praised + late, praised + late + 0.08) * (1 - ease(t, promised, promised + 0.1));
  const arms = spring(t, praised - 0.05 + late, 0.6, 0.3);
  const wave = swing(t, 0.45, 14 * ease(t, praised, praised + 0.3) * (1 - ease(t, promised - 0.2, promised)), late);
  const r = 0.165 * wide;
  const watching = ease(t, 0.2, 0.35) * (1 - ease(t, 3.1, 3.3));
  const coinFalls = 0.5 + 0.5 * Math.sin((2 * Math.PI * (t - 0.45)) / 0.4);
  const awe = ease(t, promised + 0.1, promised + 0.3);
  const at = [
    -Math.sign(x) * 0.8 * watching + 0.5 * awe * Math.sin(1.3 * t + late * 9),
    (0.9 - 1.5 * coinFalls) * watching - 0.95 * awe,
  ];
  const blink =
    1 - Math.max(0, ...[0.15, 3.35, 5.5, 7.6].map((moment) => 1 - Math.abs(t - moment - 0.4 * late) / 0.08));
  const arm = (side: number) =>
    put(
      side * (wide / 2 - 7),
      -0.42 * high,
      { turn: side * (150 - 122 * arms + wave) },
      line(`M0 0V${-0.4 * wide}`, color, 0.15 * wide),
    );
  return put(
    x,
    -34 * up,
    { scale: [1 - 0.03 * up - breath, 1 + 0.05 * up + breath] },
    arm(-1),
    arm(1),
    friendBody(wide, high, color),
    put(
      0,
      -high + 0.47 * wide,
      { fade: 1 - joy },
      eyes(r * (1 + 0.06 * awe), { open: blink, at: [at[0] ?? 0, at[1] ?? 0] }),
    ),
    put(0, -high + 0.49 * wide, { fade: joy }, happyEyes(r)),
    put(0, -high + 0.73 * wide, { scale: 1 + 0.35 * joy + 0.15 * awe }, smile(0.21 * wide)),
  );
}

/** Presents that come down on balloons. */
const presents = (t: number, { presents: places, height }: Stage): Drawing[] =>
  places.map(([x, y], index) => {
    const come = ease(t, promised + 0.1 + 0.16 * index, promised + 1.5 + 0.16 * index);
    const things = [
      gift(coral[3], amber[3]),
      put(0, 0, { scale: 0.72 }, book(green[3])),
      goldenCup({}),
      gift(green[3], white),
    ];
    const balloon = [amber[3], coral[3], green[3], violet[2]][index] ?? white;
    const lift = [-78, -48, -88, -78][index] ?? 0;
    return put(
      x + swing(t, 3.1, 5, 0.3 * index),
      y - height * 0.75 * (1 - come) + swing(t, 2.3, 5, 0.2 * index),
      { scale: 0.74, turn: swing(t, 2.6, 3, 0.25 * index) },
      put(-12, lift - 47, { turn: -15 }, toyBalloon(balloon, white)),
      put(12, lift - 47, { turn: 15 }, toyBalloon(white, cream)),
      things[index] ?? '',
    );
  });

function studyFinish(stage: Stage): MovingPicture {
  const { width, height, ground, scale } = stage;
  const middle = width / 2;
  const sky = ground - 110 * scale;
  const party = confetti(3.4, height, 11, burst(56, width, height, [middle, ground - 90 * scale]));
  const draw = (t: number) => [
    box(0, 0, width, height, 0, violet[3]),
    ...['#8066FF', '#8D75FF', '#A08BFF'].map((color, index) =>
      circle(middle, sky, (270 - 76 * index) * scale + swing(t, 3, 5, -0.12 * index), color),
    ),
    ...(t > praised ? party.motion(t - praised) : []),
    ...(t > promised ? presents(t, stage) : []),
    put(middle, ground, { scale }, ...friends.map((one) => friend(t, one))),
    path(`M0 ${ground - 4}Q${middle} ${ground - 26 * scale} ${width} ${ground - 4}V${height}H0z`, '#4F35D2'),
    put(middle, ground + 22 * scale, { scale }, oval(0, 8, 76, 8, night[5], 'opacity="0.25"'), purse(t)),
  ];
  return { width, height, draw };
}

export const portrait = studyFinish({
  width: 375,
  height: 812,
  ground: 560,
  scale: 1.05,
  presents: [
    [56, 300],
    [124, 186],
    [324, 330],
    [244, 196],
  ],
});

export const landscape = studyFinish({
  width: 812,
  height: 375,
  ground: 262,
  scale: 0.92,
  presents: [
    [110, 210],
    [232, 150],
    [702, 214],
    [586, 152],
  ],
});
