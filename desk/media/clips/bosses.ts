import { type BossName, boss, heightOf, type Pose } from '../art/bosses';
import { friendBody } from '../art/friends';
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
  oval,
  path,
  put,
  spring,
  swing,
  violet,
  white,
} from '../art/paint';
import { apple, book, clock, earth, flask, pencil, sparks, telescope, trophy } from '../art/things';
import { toyBalloon } from '../art/vehicles';
import type { MovingPicture } from '../film';
import type { Speaker } from '../speech/speech';

/**
 * When a clip plays: in the machine of the challenge hall (`hall`), before the first round against this opponent
 * (`long`), before each later one (`short`), or after a round (`result`).
 */
export type ClipKind = 'hall' | 'long' | 'short' | 'result';

interface Part {
  voice: { speaker: Speaker; slowness: number; pitch: number };
  lines: Record<ClipKind, readonly string[]>;
  colors: readonly [wall: string, disc: string, floor: string];
  /** What hangs in the air around the head. */
  things: readonly Drawing[];
}

export const parts: Record<BossName, Part> = {
  elementary_student: {
    voice: { speaker: 'woman', slowness: 1.35, pitch: 1.34 },
    lines: {
      hall: ['Hi! I know five hundred words.', 'Can you beat me?'],
      long: ['Do you want to play with me?', 'I never lose! Well, almost never.'],
      short: ["Again? Yay! Let's play!"],
      result: ['That was fun!'],
    },
    colors: [amber[2], '#FFE7B5', amber[4]],
    things: [
      put(-14, 34, { turn: 24, scale: 0.66 }, pencil(0, 0, 0, violet[3])),
      apple(20),
      toyBalloon(coral[3], white),
    ],
  },
  physical_teacher: {
    voice: { speaker: 'man', slowness: 1, pitch: 1.04 },
    lines: {
      hall: ['Warm up your brain!', 'One, two! One, two!'],
      long: ['Words are like muscles. Train them every day.', 'Now show me what you have got!'],
      short: ['Back for another set? Good!'],
      result: ['Good workout!'],
    },
    colors: [coral[2], '#FFC3C9', coral[4]],
    things: [
      clock(2, 10, 26, white, night[5]),
      circle(0, 0, 24, amber[3]) + line('M-24 0H24M0 -24V24', amber[5], 3),
      put(0, 30, { scale: 0.6 }, trophy()),
    ],
  },
  course_representative: {
    voice: { speaker: 'woman', slowness: 1.05, pitch: 1.1 },
    lines: {
      hall: ["I collect everybody's homework.", 'And I know who has none.'],
      long: ['I have read the whole textbook. Twice.', 'Are you sure about this?'],
      short: ['Did you do your homework?'],
      result: ['I will write that down.'],
    },
    colors: [green[2], '#A5EED8', green[4]],
    things: [
      put(0, 0, { turn: -12, scale: 0.7 }, book(coral[3])),
      put(14, 34, { turn: -24, scale: 0.66 }, pencil(0, 0, 0, coral[3])),
      put(0, 0, { turn: 14, scale: 0.7 }, book(violet[3])),
    ],
  },
  learn_master: {
    voice: { speaker: 'man', slowness: 1.02, pitch: 1.16 },
    lines: {
      hall: ['Full marks. Every time.', 'It is a little boring.'],
      long: ['Nobody has beaten me this year.', 'Please, surprise me.'],
      short: ['Show me what you have learned.'],
      result: ['Interesting. Very interesting.'],
    },
    colors: [night[4], '#5F6690', night[5]],
    things: [
      put(0, 30, { scale: 0.62 }, trophy()),
      sparks(white, [0, 0, 16], [26, 20, 9]),
      put(0, 0, { turn: 12, scale: 0.7 }, book(green[3])),
    ],
  },
  professor: {
    voice: { speaker: 'briton', slowness: 1.1, pitch: 0.94 },
    lines: {
      hall: ['I have taught on four continents.', 'Ask me anything.'],
      long: ['Ah, a curious mind! How delightful.', 'Let us begin the oral exam.'],
      short: ['Please, take your seat.'],
      result: ['Class dismissed.'],
    },
    colors: [violet[2], '#E2DBFF', violet[4]],
    things: [
      put(0, 0, { scale: 0.62 }, earth(46)),
      put(0, 30, { scale: 0.7 }, flask(green[3], white, 0)),
      put(0, 30, { scale: 0.6 }, telescope()),
    ],
  },
  marvek: {
    voice: { speaker: 'man', slowness: 1.08, pitch: 0.88 },
    lines: {
      hall: ['Ladies and gentlemen!', 'The great Marvek!'],
      long: ['Welcome to the final show!', 'I have every word up my sleeve.'],
      short: ['The show goes on!'],
      result: ['What a show!'],
    },
    colors: ['#FFAA5C', '#FFC48A', '#C9621B'],
    things: [
      sparks(white, [0, 0, 18], [28, 18, 9]),
      toyBalloon(green[3], white),
      sparks(white, [0, 0, 12], [-22, 16, 8]),
    ],
  },
};

export interface Spoken {
  begin: number;
  end: number;
}

interface Stage {
  width: number;
  height: number;
  /** The y of the opponent's feet. */
  ground: number;
  scale: number;
  things: readonly (readonly [x: number, y: number])[];
}

const machine = (name: BossName): Stage => ({
  width: 262,
  height: 296,
  ground: 262,
  scale: 1.2 - (heightOf(name) - 138) / 220,
  things: [
    [40, 84],
    [222, 72],
    [226, 168],
  ],
});

/** The face is in the middle, since the client later shrinks the picture to a portrait that shows only that part. */
const screen = (name: BossName): Stage => ({
  width: 450,
  height: 800,
  ground: 592,
  scale: 1.95 - (heightOf(name) - 138) / 150,
  things: [
    [98, 244],
    [352, 218],
    [236, 122],
  ],
});

const talks = (t: number, spoken: readonly Spoken[]) => spoken.some(({ begin, end }) => t > begin && t < end - 0.08);

/** Seconds at the end of a clip before a round in which the opponent takes up the pose of the picture after it. */
const posingTime = 0.5;

/** An opponent's clip. `spoken` has the times at which its lines are said. */
export function bossClip(name: BossName, kind: ClipKind, spoken: readonly Spoken[], seconds: number): MovingPicture {
  const stage = kind === 'hall' ? machine(name) : screen(name);
  const { width, height, ground, scale } = stage;
  const [wall, disc, floor] = parts[name].colors;
  const isIntro = kind === 'long' || kind === 'short';
  const edge = ground - 10 * scale;
  const floorBefore = path(`M0 ${edge}Q${width / 2} ${edge - 18 * scale} ${width} ${edge}V${height}H0z`, floor);
  const draw = (t: number) => {
    const posing = isIntro ? ease(t, seconds - posingTime, seconds - 0.1) : 0;
    const life = 1 - posing;
    const rise = kind === 'long' ? spring(t, 0.15, 0.7, 0.25) : 1;
    const isTalking = talks(t, spoken);
    const wave = isTalking ? 1 : 0.25;
    const pose: Pose = {
      arms: [
        14 + life * swing(t, 1.1, 9 * wave) + posing * (kind === 'long' ? 128 : 46),
        life * (isTalking ? 112 + swing(t, 0.62, 20) : 26 + swing(t, 2.2, 8)) + posing * (kind === 'long' ? 142 : 96),
      ],
      talk: isTalking ? 0.35 + 0.65 * Math.abs(Math.sin(t * 11) * Math.cos(t * 4.3)) : 0,
      open: posing ? 1 - 0.32 * posing : t % 2.7 > 2.58 ? 0.1 : 1,
      at: [life * swing(t, 3.7, 0.4), 0.1],
      joy: kind === 'result' ? ease(t, seconds - 0.7, seconds - 0.55) : 0,
    };
    const breath = life * swing(t, 1.3, 0.012);
    const hop = kind === 'result' ? Math.max(0, swing(t, 0.7, 16)) * ease(t, 0.1, 0.3) : 0;
    return [
      box(0, 0, width, height, 0, wall),
      ...[0.62, 0.46, 0.3].map((part, index) =>
        circle(
          width / 2,
          ground - 90 * scale,
          part * width * 1.1 + life * swing(t, 3, 4, -0.12 * index),
          disc,
          `opacity="${0.45 + 0.2 * index}"`,
        ),
      ),
      ...parts[name].things.map((thing, index) => {
        const [x, y] = stage.things[index] ?? [0, 0];
        const look = { turn: life * swing(t, 3, 5, 0.3 * index), scale: scale * 0.8 };
        return put(x, y + life * swing(t, 2.6, 5 * scale, 0.3 * index), look, thing);
      }),
      ...(kind === 'long'
        ? []
        : [floorBefore, oval(width / 2, ground, 76 * scale, 8 * scale, night[6], 'opacity="0.18"')]),
      put(
        width / 2,
        ground - hop + (1 - rise) * heightOf(name) * 0.62 * scale,
        { scale: [scale * (1 - breath), scale * (1 + breath)] },
        boss(name, pose),
      ),
      ...(kind === 'long' ? [floorBefore] : []),
    ];
  };
  return { width, height, draw };
}

/** The face alone, for a small round picture. */
export const portrait = (name: BossName): MovingPicture => {
  const [wall, disc] = parts[name].colors;
  const eyeLine = heightOf(name) - 56;
  const draw = () => [
    box(0, 0, 120, 120, 0, wall),
    circle(60, 66, 52, disc, 'opacity="0.8"'),
    put(60, 68 + 0.74 * eyeLine, { scale: 0.74 }, boss(name)),
  ];
  return { width: 120, height: 120, draw };
};

const question = (x: number, y: number, scale: number, color: string): Drawing =>
  put(x, y, { scale }, line('M-12 -14a13 13 0 1 1 19 11q-7 4 -7 12', color, 7) + circle(0, 22, 4.6, color));

/** An opponent whom the client doesn't know: an outline with a question mark. */
const stranger = (width: number, height: number, scale: number): MovingPicture => ({
  width,
  height,
  draw: () => [
    box(0, 0, width, height, 0, '#4A35B8'),
    circle(width / 2, height * 0.55, width * 0.42, '#5B44CF'),
    put(width / 2, height * 0.96, { scale }, friendBody(120, 170, '#37248F')),
    question(width / 2, height * 0.96 - 112 * scale, 1.7 * scale, '#A997FF'),
  ],
});

export const strangerPortrait = stranger(120, 120, 0.6);
export const strangerInMachine = stranger(262, 296, 1.1);

/** The background that shows where an opponent's picture is missing, or hasn't loaded yet. */
export const backdrop = (width: number, height: number): MovingPicture => ({
  width,
  height,
  draw: () => [
    box(0, 0, width, height, 0, violet[3]),
    ...[0.62, 0.44, 0.27].map((part, index) =>
      circle(width / 2, height / 2, part * width, ['#8066FF', '#8D75FF', '#A08BFF'][index] ?? white),
    ),
  ],
});
