import {
  amber,
  box,
  circle,
  coral,
  type Drawing,
  line,
  night,
  oval,
  path,
  put,
  swing,
  violet,
  white,
  within,
} from './paint';

export const skins = ['#FFD6BA', '#F0B48E', '#C68863', '#8D5B43'] as const;

/** Two angles, upper and lower part: 0 hangs down, 90 points ahead, 180 up. */
type Limb = [number, number];

export interface Figure {
  coat?: string;
  sleeve?: string;
  trousers?: string;
  shoes?: string;
  skin?: string;
  hair?: string;
  cut?: 'short' | 'bob' | 'long' | 'bun' | 'curly' | 'thin';
  hat?: 'cap' | 'beanie' | 'helmet' | 'top' | 'straw' | 'party';
  hatColor?: string;
  skirt?: boolean;
  glasses?: boolean;
  beard?: boolean;
  /** The arm and leg behind the body, then those in front of it. */
  arms?: [Limb, Limb];
  legs?: [Limb, Limb];
  tilt?: number;
  eyes?: 'open' | 'shut';
  mouth?: 'smile' | 'open' | 'flat';
  /** What the front hand holds, drawn around the hand. */
  holds?: Drawing;
  /** The same in the hand behind the body. */
  holdsBehind?: Drawing;
}

function reach(x: number, y: number, [upper, lower]: Limb, length: number) {
  const step = (angle: number) => [
    length * Math.sin((angle * Math.PI) / 180),
    length * Math.cos((angle * Math.PI) / 180),
  ];
  const [ux = 0, uy = 0] = step(upper);
  const [lx = 0, ly = 0] = step(lower);
  const end = { x: x + ux + lx, y: y + uy + ly };
  return { end, d: `M${x} ${y}L${(x + ux).toFixed(2)} ${(y + uy).toFixed(2)}L${end.x.toFixed(2)} ${end.y.toFixed(2)}` };
}

function arm(x: number, limb: Limb, color: string, skin: string, holds = ''): Drawing {
  const { d, end } = reach(x, -67, limb, 14.5);
  return put(end.x, end.y, {}, holds) + line(d, color, 7.5) + circle(end.x, end.y, 3.9, skin);
}

function leg(x: number, limb: Limb, color: string, shoe: string): Drawing {
  const { d, end } = reach(x, -39, limb, 17.5);
  const foot = path('M-4.5 -3.5q4 -2 6 0.5q6 0.5 6.5 4.5v1.5h-12.5z', shoe);
  return line(d, color, 9) + put(end.x, end.y + 1.5, { turn: limb[1] > 40 ? -20 : 0 }, foot);
}

const cuts: Record<NonNullable<Figure['cut']>, [behind: string, before: string]> = {
  short: ['', 'M-12.5 3C-15.5 -13 3 -19 11.5 -8.5C6 -6.5 0 -9 -4 -4.5C-5 -1 -6 2 -7.5 4.5C-9.5 6 -12 6 -12.5 3z'],
  bob: [
    'M-13 9C-18 -6 -11 -16 1 -15C10 -14 12 -4 8 10z',
    'M-13.5 7C-16 -12 2 -19 11.5 -7.5C5 -5.5 -1 -9 -4 -3C-5 3 -5 7 -6 11C-10 13 -13 11 -13.5 7z',
  ],
  long: [
    'M-14 24C-18 0 -13 -16 1 -15C9 -14 11 -4 6 16C0 26 -8 28 -14 24z',
    'M-14 10C-16 -12 2 -19 11.5 -7.5C5 -5.5 -1 -9 -4 -3C-5 5 -5 14 -8 22C-13 22 -14 16 -14 10z',
  ],
  bun: [
    'M-12 -9a6.5 6.5 0 1 1 -0.1 -0.1z',
    'M-12.5 3C-15.5 -13 3 -19 11.5 -8.5C6 -6.5 0 -9 -4 -4.5C-5 -1 -6 2 -7.5 4.5C-9.5 6 -12 6 -12.5 3z',
  ],
  curly: [
    'M-15 4a6 6 0 0 1 -1 -9a6 6 0 0 1 6 -9a6.5 6.5 0 0 1 11 -3a6 6 0 0 1 9 5a6 6 0 0 1 3 6z',
    'M-13 5a5 5 0 0 1 0 -10a7 7 0 0 1 7 -8a8 8 0 0 1 13 0a5 5 0 0 1 5 6c-5 3 -9 -1 -13 2c-4 2 -4 8 -7 11z',
  ],
  thin: ['', 'M-12.5 4C-13.5 -2 -12 -6 -9 -8C-7 -4 -6 0 -7.5 4.5C-9.5 6 -12 6 -12.5 4z'],
};

function headgear(kind: NonNullable<Figure['hat']>, color: string): Drawing {
  switch (kind) {
    case 'cap':
      return path('M-13 -3C-14 -19 10 -20 12 -5z', color) + line('M6 -5H18', color, 3.5);
    case 'beanie':
      return (
        path('M-13 -5C-14 -22 11 -22 12.5 -6z', color) + box(-14, -9, 27, 5.5, 2.7, white) + circle(-1, -20, 4, white)
      );
    case 'helmet':
      return path('M-14.5 1C-16 -20 12 -21 13.5 -4L17 -3Q16 0 12 -1z', color) + line('M-1 -16.5V-6', amber[3], 3);
    case 'top':
      return box(-9, -32, 19, 24, 3, color) + box(-9, -15, 19, 4.5, 0, coral[3]) + box(-16, -11, 33, 4.5, 2.2, color);
    case 'straw':
      return (
        path('M-10 -8C-9 -20 8 -20 9.5 -8z', color) +
        box(-19, -10, 38, 4.5, 2.2, color) +
        box(-10, -12, 20, 3, 0, coral[3])
      );
    case 'party':
      return path('M-8 -9L2 -30L9 -9z', color) + circle(2, -30, 3, white);
  }
}

/** Someone who looks to the right, standing on the origin, about 105 high. */
export function person(figure: Figure = {}): Drawing {
  const {
    coat = violet[3],
    sleeve = violet[4],
    trousers = night[5],
    shoes = night[6],
    skin = skins[0],
    hair = night[6],
    cut = 'short',
    hat,
    hatColor = coral[3],
    skirt = false,
    glasses = false,
    beard = false,
    arms = [
      [-8, 4],
      [10, 18],
    ],
    legs = [
      [-3, -3],
      [3, 3],
    ],
    tilt = 0,
    eyes = 'open',
    mouth = 'smile',
    holds = '',
    holdsBehind = '',
  } = figure;
  const [hairBehind, hairBefore] = cuts[cut];
  const eye = (x: number) =>
    eyes === 'open' ? oval(x, 0, 1.35, 1.8, night[6]) : line(`M${x - 1.8} 0.5q1.8 1.6 3.6 0`, night[6], 1.2);
  const mouths = {
    smile: line('M3.2 5.2q2.8 2.8 5.6 0', night[6], 1.2),
    open: path('M3 4.6h6q0 4.8 -3 4.8t-3 -4.8z', coral[5]),
    flat: line('M4 6h4', night[6], 1.2),
  };
  const head = put(
    1,
    -87,
    { turn: tilt, scale: 1.12 },
    path(hairBehind, hair),
    circle(0, 0, 12.3, skin),
    eye(3),
    eye(8.7),
    circle(0.3, 4.6, 2.3, coral[3], 'opacity="0.28"'),
    beard ? path('M-7 3C-6 17 10 18 11.5 4C8 3 6 3 4 4C0 6 -3 4 -7 3z', hair) : mouths[mouth],
    circle(-5.5, 1.2, 2.6, skin),
    path(hairBefore, hair),
    glasses
      ? circle(3, 0, 3.6, 'none', `stroke="${night[5]}" stroke-width="1.1"`) +
          circle(10, 0, 3.2, 'none', `stroke="${night[5]}" stroke-width="1.1"`)
      : '',
    hat ? headgear(hat, hatColor) : '',
  );
  const body = skirt
    ? path('M-9.5 -70Q0 -77 9.5 -70L16 -27Q0 -21 -16 -27z', coat)
    : path('M-10.5 -69Q0 -77 10.5 -69L11 -37Q0 -32 -11 -37z', coat);
  return (
    arm(-5, arms[0], sleeve, skin, holdsBehind) +
    leg(-3.5, legs[0], trousers, shoes) +
    leg(3.5, legs[1], trousers, shoes) +
    body +
    box(-3.5, -78, 7, 9, 3, skin) +
    head +
    arm(5, arms[1], sleeve, skin, holds)
  );
}

/** A `person` from the waist up, the waist at the origin: for boats, baskets and tables. */
export const halfPerson = (figure: Figure): Drawing =>
  put(0, 40, {}, within(box(-70, -180, 140, 140, 0, white), person(figure)));

/** Arms and legs of someone who walks, or runs with a wide step. */
export function walkingLimbs(t: number, step = 24, period = 1): Pick<Figure, 'arms' | 'legs'> {
  const a = swing(t, period, step);
  const lift = (angle: number, shift: number) => angle - Math.max(0, swing(t, period, step * 1.3, shift));
  return {
    legs: [
      [a, lift(a, 0.25)],
      [-a, lift(-a, 0.75)],
    ],
    arms: [
      [-a * 0.9, -a * 0.9 + step * 0.8],
      [a * 0.9, a * 0.9 + step * 0.8],
    ],
  };
}

export const sittingLimbs: Limb[] & [Limb, Limb] = [
  [84, 4],
  [88, 8],
];

/** Eyes that shut for a moment now and then. */
export const blink = (t: number): 'open' | 'shut' => (t % 2.9 > 2.75 ? 'shut' : 'open');
