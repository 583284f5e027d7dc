import { burst, confetti } from '../animations/confetti';
import { cat } from '../art/animals';
import { laurel, medalDisc, tick } from '../art/awards';
import { eyes, friendBody, happyEyes } from '../art/friends';
import {
  amber,
  box,
  circle,
  coral,
  type Drawing,
  ease,
  green,
  line,
  night,
  path,
  put,
  scatter,
  spring,
  swing,
  violet,
  white,
} from '../art/paint';
import { apple, book, clock, heart, magnifier, planet, spark } from '../art/things';
import { sailingBoat, toyBalloon } from '../art/vehicles';
import type { MovingPicture } from '../film';

/** What the mascot says, and when it begins and has to be over, in seconds. The client shows these lines. */
export const lines: readonly [text: string, begin: number, end: number][] = [
  ["Hi, I'm Lanny.", 0.3, 1.6],
  ['Welcome to Vorel Word Master,', 1.6, 3.45],
  ['your personal vocabulary builder.', 3.45, 5.6],
  ['If you can keep up a 50-day log-in streak,', 5.6, 8.5],
  ["I'll personally reward you with", 8.5, 10.375],
  ['an award-winning English read.', 10.375, 12.3],
  ['First, please take a short quiz to assess your level.', 12.4, 15.55],
  ['Your initial word pack selection will be based on your score.', 15.55, 18.94],
  ["Great choice! Let's go on to make a study plan!", 19.7, 22.5],
  ["I'll personally give you a study alert", 23.3, 25.7],
  ['based on the time you set.', 25.7, 27.15],
  ['Please allow for our push notifications.', 27.175, 29.8],
  ["And don't worry,", 29.8, 30.7],
  ["I won't bother you at other times.", 30.7, 32.75],
];
export const seconds = 33;

/** The moments at which the scene changes. */
export const [test, plan, reminder] = [12.4, 19.64, 23.2] as const;
/** The seconds at which the client pauses the clip, or starts it with a later scene. */
export const stops = [18.96, plan, 22.52, reminder, 32.75];

const [width, height, middle] = [360, 640, 180];
/** Everything below this is covered by subtitles and cards. */
const ground = 388;

/** From 0 to 1 and back. */
const during = (t: number, from: number, to: number, time = 0.3) =>
  ease(t, from, from + time) * (1 - ease(t, to - time, to));

const jump = (t: number, from: number, time = 0.42) => {
  const part = (t - from) / time;
  return part <= 0 || part >= 1 ? 0 : 4 * part * (1 - part);
};

/** How far the mouth is open. */
function speech(t: number): number {
  const isSpeaking = Math.max(...lines.map(([, begin, end]) => during(t, begin, end - 0.08, 0.08)));
  return isSpeaking * (0.35 + 0.65 * Math.abs(Math.sin(9.5 * t) * Math.cos(3.7 * t + 1)));
}

interface Pose {
  x?: number;
  /** Where the feet are. */
  y?: number;
  scale?: number;
  /** How far each arm is up, in degrees from hanging down. */
  arms?: readonly [number, number];
  at?: readonly [number, number];
  joy?: number;
  /** How far the eyes are open, beside the blinking. */
  open?: number;
  up?: number;
  lean?: number;
}

const [wide, high, skin] = [124, 196, '#6648EF'];

/** The seconds at which the mascot blinks: never at one of the `stops`, where it would keep its eyes shut. */
const blinks = [2.3, 3.2, 6.9, 7.14, 9.4, 13.3, 15.3, 16.6, 18.6, 21.6, 23.9, 25, 25.24, 27.6, 30.3];

function mascot(t: number, pose: Pose): Drawing {
  const { x = middle, y = ground + 12, scale = 1, arms = [24, 24], at = [0, 0], joy = 0, open = 1, up = 0 } = pose;
  const breath = swing(t, 2.4, 0.012);
  const blink = Math.max(0, ...blinks.map((moment) => 1 - Math.abs(t - moment) / 0.09));
  const arm = (side: -1 | 1, turn: number) =>
    put(side * (wide / 2 - 9), -86, { turn: -side * turn }, line('M0 0V52', skin, 19));
  const mouth = 7 + 15 * speech(t);
  return put(
    x,
    y - 40 * up,
    { scale: [scale * (1 - 0.03 * up - breath), scale * (1 + 0.05 * up + breath)], turn: pose.lean ?? 0 },
    arm(-1, arms[0]),
    arm(1, arms[1]),
    friendBody(wide, high, skin),
    put(0, -high + 60, { fade: 1 - joy }, eyes(21, { open: Math.min(open, 1 - blink), at })),
    put(0, -high + 62, { fade: joy }, happyEyes(21)),
    path(
      `M-12 ${-high + 95}q12 ${mouth} 24 0z`,
      white,
      `stroke="${white}" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"`,
    ),
  );
}

/** A wide hill, and rings of light around whoever stands on it. */
const stage = (t: number, back: string, rings: readonly string[]): Drawing =>
  box(0, 0, width, height, 0, back) +
  rings
    .map((color, index) => circle(middle, ground - 108, 262 - 72 * index + swing(t, 3.2, 5, -0.12 * index), color))
    .join('');

const hill = (color: string, shade: string): Drawing =>
  path(`M0 ${ground + 6}Q${middle} ${ground - 24} ${width} ${ground + 6}V${height}H0z`, color) +
  path(`M0 ${ground + 96}Q${middle} ${ground + 52} ${width} ${ground + 96}V${height}H0z`, shade);

/** A white card around the origin, with a picture in its middle. */
const card = (size: number, ...picture: Drawing[]): Drawing =>
  box(-size / 2, -size / 2 + 4, size, size, size * 0.2, night[6], 'opacity="0.14"') +
  box(-size / 2, -size / 2, size, size, size * 0.2, white) +
  picture.join('');

const words: readonly Drawing[] = [
  put(0, 3, { scale: 0.92 }, apple(20)),
  put(0, 22, { scale: 0.34 }, sailingBoat()),
  put(0, 0, { scale: 0.62 }, planet(25, coral[3], coral[4], amber[3])),
  put(-3, 21, { scale: 0.47 }, cat(amber[3], amber[4])),
  put(0, -6, { scale: 0.66 }, toyBalloon(green[3], white, 34)),
];

/** Cards with new words, which get a tick one after the other. */
const wordCards = (t: number): Drawing[] =>
  words.map((word, index) => {
    const angle = Math.PI * (1.02 + 0.24 * index);
    const out = spring(t, 1.75 + 0.17 * index, 0.7, 0.3) * (1 - ease(t, 5.25 + 0.05 * index, 5.5 + 0.05 * index));
    const [x, y] = [112 * Math.cos(angle), 150 * Math.sin(angle)];
    const known = spring(t, 3.7 + 0.3 * index, 0.5, 0.3);
    return put(
      middle + x * (0.4 + 0.6 * out),
      ground - 92 + y * (0.2 + 0.8 * out) + swing(t, 2.6, 4, 0.2 * index),
      { scale: out, turn: swing(t, 3, 4, 0.3 * index) + 5 * (index - 2) },
      card(60, word),
      put(25, 23, { scale: known }, tick(12)),
    );
  });

/** A calendar of fifty days, which are marked one after the other. */
function calendar(t: number): Drawing {
  const shown = spring(t, 5.65, 0.6, 0.25) * (1 - ease(t, 8.4, 8.65));
  const days = Array.from({ length: 50 }, (_, day) => {
    const [x, y] = [-99 + 22 * (day % 10), -24 + 21 * Math.floor(day / 10)];
    const marked = spring(t, 6.1 + 0.036 * day, 0.4, 0.3);
    const mark =
      day === 49 ? heart(0, 3, 0.42, coral[3]) : circle(0, 0, 8, [violet[3], amber[3], green[3]][day % 3] ?? '');
    return circle(x, y, 8, violet[1]) + put(x, y, { scale: marked * (day === 49 ? 1.5 : 1) }, mark);
  });
  return put(
    middle,
    132 - 40 * (1 - shown),
    { scale: shown, turn: swing(t, 2.2, 1.5) },
    box(-122, -62, 244, 146, 18, night[6], 'opacity="0.14"'),
    box(-122, -66, 244, 146, 18, white),
    path('M-122 -42V-48A18 18 0 0 1 -104 -66H104A18 18 0 0 1 122 -48V-42z', coral[3]),
    ...[-70, 70].map((x) => line(`M${x} -76V-56`, night[5], 7)),
    ...days,
  );
}

/** The light of the book, behind the mascot. */
function rays(t: number): Drawing {
  const open = spring(t, 10.42, 0.6, 0.25);
  const around = Array.from({ length: 12 }, (_, index) =>
    put(0, 0, { turn: 30 * index + 14 * t, scale: open }, path('M-7 -58L-15 -150H15L7 -58z', white, 'opacity="0.22"')),
  );
  return put(middle, 150, { fade: 1 - ease(t, test - 0.15, test) }, ...around);
}

const giftLid =
  box(-42, -18, 84, 18, 5, coral[3]) +
  box(-6, -18, 12, 18, 0, amber[3]) +
  path('M0 -18C-30 -20 -30 -46 -14 -42C-4 -38 0 -28 0 -18C0 -28 4 -38 14 -42C30 -46 30 -20 0 -18z', amber[3]);

/** A present that drops from above, shakes, and springs open for a book with a medal. */
function reward(t: number): Drawing[] {
  const fall = ease(t, 8.6, 9.05) ** 2;
  const landed = t > 9.05 ? Math.exp(-6 * (t - 9.05)) * Math.sin(24 * (t - 9.05)) : 0;
  const shake = during(t, 9.7, 10.4) * Math.sin(46 * t) * 4;
  const open = spring(t, 10.42, 0.6, 0.25);
  const lid = ease(t, 10.4, 11.1);
  const gone = 1 - ease(t, test - 0.15, test);
  return [
    put(
      middle,
      ground - 84 - 152 * open + swing(t, 1.9, 4),
      { scale: open * 1.05, fade: gone, turn: swing(t, 2.6, 3) },
      book(amber[3]),
      put(0, -30, { scale: 0.94 }, medalDisc(23), spark(0, 0, 15, white)),
      put(0, -30, { scale: 0.95 }, laurel(t, 10.8, 68, 1, amber[2]), laurel(t, 10.8, 68, -1, amber[2])),
    ),
    put(
      middle,
      -60 + (ground + 92) * fall,
      { scale: [1.12 + 0.14 * landed, 1.12 - 0.18 * landed], turn: shake, fade: fall * gone },
      box(-36, -46, 72, 46, 5, coral[3]),
      box(12, -46, 24, 46, 5, night[6], 'opacity="0.12"'),
      box(-6, -46, 12, 46, 0, amber[3]),
      put(96 * lid, -42 - 120 * lid * (1.5 - lid), { turn: 150 * lid, fade: 1 - ease(lid, 0.6, 1) }, giftLid),
    ),
  ];
}

function welcomes(t: number): Drawing[] {
  const risen = 0.42 + 0.58 * spring(t, 0.12, 0.75, 0.22);
  const wave = during(t, 0.4, 1.9);
  const holds = during(t, 5.65, 8.6);
  const joy = Math.max(during(t, 4.9, 5.5, 0.1), during(t, 8, 8.5, 0.1), during(t, 10.6, 12.2, 0.12));
  const watches = during(t, 8.6, 10.5);
  const up = Math.max(jump(t, 1.95), jump(t, 10.62), jump(t, 11.1));
  const around = during(t, 2.2, 5);
  return [
    stage(t, violet[3], ['#8066FF', '#9580FF', '#B5A5FF']),
    rays(t),
    ...wordCards(t),
    mascot(t, {
      y: ground + 12 + 190 * (1 - risen) + 26 * holds,
      scale: 1 - 0.14 * holds,
      arms: [
        24 + 138 * holds + 70 * during(t, 10.5, 12.3),
        24 + (116 + swing(t, 0.42, 20)) * wave + 138 * holds + 70 * during(t, 10.5, 12.3),
      ],
      at: [around * Math.sin(2.1 * t) * 0.9, -0.8 * around - 0.95 * holds + (t < 9.1 ? -0.9 : 0.7) * watches],
      joy,
      up,
    }),
    calendar(t),
    hill('#5638D6', '#4A2FC4'),
    ...reward(t),
  ];
}

/** A question with a picture and three answers, one of which is right. */
function question(t: number, from: number, word: Drawing, right: number): Drawing {
  const come = spring(t, from, 0.55, 0.22);
  const go = ease(t, from + 0.86, from + 1.06);
  const chosen = spring(t, from + 0.45, 0.35, 0.3);
  const answers = [0, 1, 2].map((index) => {
    const y = -32 + 32 * index;
    const isRight = index === right;
    return (
      box(2, y - 11, 92, 22, 11, violet[1]) +
      box(14, y - 3, 40 + 12 * ((index + right) % 3), 6, 3, violet[2]) +
      (isRight ? put(48, y, { scale: chosen }, box(-46, -11, 92, 22, 11, green[3]), put(32, 0, {}, tick(8))) : '')
    );
  });
  return put(
    middle + 300 * (1 - come) - 320 * go,
    128,
    { turn: 12 * (1 - come) - 12 * go },
    box(-112, -62, 224, 132, 22, night[6], 'opacity="0.14"'),
    box(-112, -66, 224, 132, 22, white),
    box(-98, -48, 88, 96, 16, violet[1]),
    put(-54, 2, { scale: 1.42 }, word),
    ...answers,
  );
}

/** Word books in a row, from thin to thick. The one that fits rises into the mascot's hands. */
function shelf(t: number): Drawing {
  const colors = [amber[3], coral[3], white, violet[2], '#5C8DFF'];
  const books = colors.map((color, index) => {
    const up = spring(t, 15.5 + 0.09 * index, 0.5, 0.25);
    const [w, h] = [24 + 3 * index, 78 + 6 * index];
    const x = -92 + 44 * index + index;
    const picked = index === 3 ? ease(t, 17.1, 17.6) : 0;
    return put(
      x,
      60 - 24 * picked,
      { scale: [1, up], fade: 1 - (index === 3 ? ease(t, 17.55, 17.7) : 0) },
      box(-w / 2, -h, w, h, 5, color),
      box(-w / 2, -h + 14, w, 6, 0, night[5], 'opacity="0.16"'),
      box(-w / 2, -20, w, 6, 0, night[5], 'opacity="0.16"'),
    );
  });
  const shown = spring(t, 15.3, 0.5, 0.2);
  const seeks = during(t, 16.3, 17.5);
  const glass = -92 + 200 * ease(t, 16.3, 16.8) - 64 * ease(t, 16.85, 17.15);
  return put(
    middle,
    118,
    { scale: shown, fade: 1 - ease(t, 18, 18.3) },
    ...books,
    box(-126, 60, 252, 11, 5, '#00704F'),
    put(0, 0, { fade: seeks }, magnifier(glass, 14, 26, -32)),
  );
}

/** Where sparks light up around the mascot, once it holds the book that fits. */
const lights = [
  [-112, 214],
  [-84, 128],
  [0, 92],
  [86, 126],
  [114, 216],
] as const;

function tests(t: number): Drawing[] {
  const [first = '', , third = '', fourth = ''] = words;
  const holds = spring(t, 17.6, 0.6, 0.25);
  const looks = during(t, test + 0.1, 17.6);
  return [
    stage(t, '#00A878', ['#12B787', '#2FC899', '#6BDDBB']),
    question(t, test + 0.05, first, 1),
    question(t, test + 1.05, fourth, 0),
    question(t, test + 2.05, third, 2),
    shelf(t),
    mascot(t, {
      y: ground + 34 - 22 * holds,
      scale: 0.84 + 0.16 * holds,
      arms: [24 + 14 * holds, 24 + 14 * holds],
      at: [0.8 * Math.sin(2.6 * t) * looks, -0.95 * looks + 0.2 * holds],
      joy: Math.max(
        ...[0.55, 1.55, 2.55].map((at) => during(t, test + at, test + at + 0.5, 0.08)),
        during(t, 17.7, 18.5, 0.1),
      ),
      up: Math.max(jump(t, test + 2.6), jump(t, 17.72)),
    }),
    ...lights.map(([x, y], index) =>
      put(
        middle + x,
        y + swing(t, 2, 5, 0.2 * index),
        { scale: spring(t, 17.9 + 0.07 * index, 0.6, 0.3) },
        spark(0, 0, index % 2 ? 15 : 11, index % 2 ? amber[2] : white),
      ),
    ),
    hill('#00855F', '#00704F'),
    put(middle, ground - 12 - 4 * holds, { scale: 1.02 * holds, turn: swing(t, 2.4, 2) }, book(coral[3])),
  ];
}

const party = confetti(3.4, height, 11, burst(48, width, height, [middle, 250]));

const goals = [
  [violet[3], 120],
  [amber[3], 84],
  [green[3], 144],
] as const;

/** A plan whose goals are filled in. */
function goalCard(t: number): Drawing {
  const shown = 0.94 * spring(t, 20.75, 0.6, 0.16);
  const rows = goals.map(([color, long], index) => {
    const y = -28 + 31 * index;
    const part = ease(t, 21.05 + 0.3 * index, 21.5 + 0.3 * index);
    return (
      circle(-84, y, 11, color) +
      box(-62, y - 6, 156, 12, 6, violet[1]) +
      box(-62, y - 6, 12 + long * part, 12, 6, color)
    );
  });
  return put(
    middle,
    128,
    { scale: shown, turn: swing(t, 2.6, 1.5) },
    box(-112, -60, 224, 124, 20, night[6], 'opacity="0.14"'),
    box(-112, -64, 224, 124, 20, white),
    ...rows,
  );
}

function plans(t: number): Drawing[] {
  const holds = spring(t, 20.7, 0.6, 0.22);
  const cheers = during(t, plan - 0.3, 20.75);
  return [
    stage(t, '#E4505F', ['#EC6371', '#F27D88', '#F9A6AE']),
    ...party.motion(t - plan + 0.25),
    mascot(t, {
      y: ground + 6 - 18 * holds,
      scale: 1 - 0.18 * holds,
      arms: [
        24 + (124 + swing(t, 0.4, 16)) * cheers + 134 * holds,
        24 + (124 - swing(t, 0.4, 16)) * cheers + 134 * holds,
      ],
      at: [0, -0.9 * holds],
      joy: Math.max(cheers, during(t, 22, 22.45, 0.1)),
      up: Math.max(jump(t, plan + 0.1), jump(t, plan + 0.56)),
    }),
    goalCard(t),
    hill('#C23B4B', '#A92F3F'),
  ];
}

/** An alarm clock whose hands go to the evening, where it rings. */
function alarm(t: number): Drawing {
  const shown = spring(t, 23.5, 0.6, 0.25) * (1 - ease(t, 26.95, 27.2));
  const hour = 2 + 6 * ease(t, 24, 25.6);
  const rings = during(t, 25.8, 26.9, 0.1);
  const bell = (side: number) =>
    put(side * 35, -48, { turn: side * 36 }, path('M-20 4A20 20 0 0 1 20 4z', amber[3]), line('M0 4V14', night[5], 6));
  return put(
    middle,
    136,
    { scale: shown * 1.1, turn: rings * 9 * Math.sin(52 * t) },
    bell(-1),
    bell(1),
    line('M-30 44L-40 58M30 44L40 58', night[5], 9),
    clock(hour, (hour % 1) * 60, 56),
    ...[-1, 1].flatMap((side) =>
      [0, 1].map((index) =>
        put(
          side * (78 + 15 * index),
          -26,
          { fade: rings * (0.5 + 0.5 * Math.sin(20 * t - 2 * index)) },
          line(`M0 -${15 + 7 * index}Q${side * 12} 0 0 ${15 + 7 * index}`, white, 6),
        ),
      ),
    ),
  );
}

/** A phone on which a switch is turned on, and then the mascot's notification appears. */
function phone(t: number): Drawing {
  const shown = spring(t, 27.2, 0.6, 0.22) * (1 - ease(t, 29.75, 30));
  const on = spring(t, 28.35, 0.4, 0.2);
  const note = spring(t, 28.75, 0.6, 0.28);
  return put(
    middle,
    134 + 60 * (1 - shown),
    { scale: shown, turn: swing(t, 2.4, 1.5) },
    box(-64, -86, 128, 178, 22, night[6]),
    box(-56, -78, 112, 162, 15, '#E4DEFF'),
    box(-14, -74, 28, 7, 3.5, night[6]),
    box(-33, 14, 66, 36, 18, '#BFC5DC'),
    put(0, 32, { fade: Math.min(1, on) }, box(-33, -18, 66, 36, 18, green[3])),
    circle(-15 + 30 * on, 32, 14, white),
    put(
      0,
      -34,
      { scale: note },
      box(-82, -24, 164, 52, 16, night[6], 'opacity="0.16"'),
      box(-82, -27, 164, 52, 16, white),
      box(-73, -18, 34, 34, 10, violet[3]),
      put(-56, -1, {}, eyes(7)),
      box(-29, -12, 88, 8, 4, violet[2]),
      box(-29, 3, 58, 8, 4, violet[1]),
    ),
  );
}

const skyLights = scatter(34, 12);

function reminds(t: number): Drawing[] {
  const dark = ease(t, 29.7, 30.6);
  const holds = Math.max(during(t, 23.5, 27.1), during(t, 27.2, 29.9));
  const sleeps = during(t, 30.9, 32.5, 0.35);
  const wakes = ease(t, 32.3, 32.6);
  return [
    stage(t, '#4B35B5', ['#5A43CC', '#6E57E0', '#9481F5']),
    put(
      0,
      0,
      { fade: dark },
      stage(t, '#2B2F55', ['#33386A', '#3D4180', '#565AA6']),
      ...skyLights.map(({ a, b, c }, index) =>
        circle(
          a * width,
          b * 250,
          1 + 1.6 * c,
          white,
          `opacity="${(0.6 + swing(t, 2.2, 0.35, index * 0.37)).toFixed(2)}"`,
        ),
      ),
    ),
    put(86, 132 + 90 * (1 - dark), { fade: dark }, path('M12 -34A34 34 0 1 0 34 14A28 28 0 0 1 12 -34z', amber[2])),
    mascot(t, {
      y: ground + 12 + 22 * holds,
      scale: 1 - 0.14 * holds,
      arms: [24 + 138 * holds + 40 * wakes, 24 + 138 * holds + (100 + swing(t, 0.5, 16)) * wakes],
      at: [0, -0.95 * holds + 0.2 * dark],
      open: 1 - 0.9 * sleeps,
      joy: Math.max(during(t, 26.1, 26.9, 0.1), during(t, 29, 29.7, 0.1)),
      lean: 4 * sleeps * Math.sin(2.4 * t),
      up: jump(t, 28.95),
    }),
    alarm(t),
    phone(t),
    hill('#38249A', '#2D1C82'),
    put(0, 0, { fade: dark }, hill('#23273B', '#1C2031')),
  ];
}

export const picture: MovingPicture = {
  width,
  height,
  draw(t) {
    // Looks half a frame ahead, so that the frame at which a scene begins already shows it.
    const now = t + 1 / 60;
    if (now < test) return welcomes(t);
    if (now < plan) return tests(t);
    return now < reminder ? plans(t) : reminds(t);
  },
};
