import {
  amber,
  box,
  circle,
  coral,
  cream,
  type Drawing,
  green,
  lamplight,
  line,
  night,
  oval,
  path,
  put,
  swing,
  violet,
  white,
  within,
  wood,
} from './paint';

export const pottedPlant = (sway = 0, pot: string = coral[3]): Drawing =>
  put(
    0,
    -26,
    { turn: sway },
    path('M0 0C-34 -8 -40 -34 -36 -48C-16 -44 -2 -24 0 0z', green[4]),
    path('M0 0C34 -10 40 -36 34 -54C14 -46 2 -26 0 0z', green[3]),
    path('M0 0C-14 -26 -10 -56 0 -70C12 -54 14 -26 0 0z', green[3]),
    path('M0 0C6 -26 6 -50 0 -70C12 -54 14 -26 0 0z', green[4]),
  ) +
  path('M-20 -30H20L15 0H-15z', pot) +
  box(-23, -34, 46, 9, 4, pot) +
  path('M6 -25H19L15 0H4z', night[6], 'opacity="0.12"');

export const floorLamp = (lit = true): Drawing =>
  (lit ? circle(0, -140, 70, amber[2], 'opacity="0.18"') : '') +
  line('M0 0V-126', night[5], 4.5) +
  box(-18, -5, 36, 6, 3, night[5]) +
  path('M-30 -118L-18 -158H18L30 -118z', amber[3]) +
  path('M10 -118L6 -158H18L30 -118z', amber[4]);

export const chair = (color: string = coral[3], shade: string = coral[4]): Drawing =>
  line('M-30 -22L-38 0M30 -22L38 0', wood[3], 7) +
  path('M-36 -46C-42 -100 -30 -118 0 -118C30 -118 42 -100 36 -46z', color) +
  path('M8 -118C32 -116 42 -100 36 -46H16C26 -80 24 -106 8 -118z', shade) +
  box(-50, -66, 20, 50, 10, color) +
  box(30, -66, 20, 50, 10, shade) +
  box(-36, -52, 72, 22, 9, coral[2]) +
  box(-42, -32, 84, 16, 8, color);

export const cake = (t: number, candles = 3, lit = true): Drawing => {
  const flame = (x: number) =>
    line(`M${x} -66V-84`, white, 5) +
    line(`M${x - 2} -72l4 -3M${x - 2} -79l4 -3`, coral[3], 1.8) +
    (lit
      ? circle(x, -92, 12, amber[2], 'opacity="0.3"') +
        path(
          `M${x - 4} -90Q${x - 3 + swing(t, 0.5, 1.5, x)} -98 ${x + swing(t, 0.4, 1.6, x)} -102Q${x + 5} -95 ${x + 4} -90a4 4 0 0 1 -8 0z`,
          amber[3],
        )
      : '');
  return (
    oval(0, 0, 86, 9, '#DAD5F3') +
    box(-68, -38, 136, 38, 8, violet[2]) +
    box(-48, -68, 96, 34, 8, cream) +
    path(
      'M-68 -32a8 8 0 0 1 8 -8H60a8 8 0 0 1 8 8v6a8.5 8.5 0 0 1 -17 0a8.5 8.5 0 0 1 -17 0a8.5 8.5 0 0 1 -17 0a8.5 8.5 0 0 1 -17 0a8.5 8.5 0 0 1 -17 0a8.5 8.5 0 0 1 -17 0a8.5 8.5 0 0 1 -17 0a8.5 8.5 0 0 1 -17 0z',
      white,
    ) +
    path(
      'M-48 -62a7 7 0 0 1 7 -7H41a7 7 0 0 1 7 7v5a8 8 0 0 1 -16 0a8 8 0 0 1 -16 0a8 8 0 0 1 -16 0a8 8 0 0 1 -16 0a8 8 0 0 1 -16 0a8 8 0 0 1 -16 0z',
      coral[3],
    ) +
    Array.from({ length: candles }, (_, i) => flame((i - (candles - 1) / 2) * 24)).join('')
  );
};

export const cup = (color: string = white, shade = '#DAD5F3', drink: string = wood[3]): Drawing =>
  line('M22 -28C40 -32 40 -8 20 -10', color, 6) +
  path('M-26 -36H26C26 -12 18 0 8 0H-8C-18 0 -26 -12 -26 -36z', color) +
  path('M10 -36H26C26 -12 18 0 8 0H2C12 -8 12 -24 10 -36z', shade) +
  oval(0, -36, 26, 5.5, shade) +
  oval(0, -35.5, 21, 3.8, drink);

export const steam = (t: number, x: number, y: number, color: string = white): Drawing =>
  [-9, 3, 14]
    .map((dx, i) => {
      const a = swing(t, 2, 4, i * 0.3);
      return line(
        `M${x + dx} ${y}Q${x + dx + 7 + a} ${y - 9} ${x + dx} ${y - 17}T${x + dx} ${y - 33}`,
        color,
        3.4,
        'opacity="0.75"',
      );
    })
    .join('');

export const apple = (r = 20): Drawing =>
  put(
    0,
    0,
    { scale: r / 20 },
    line('M0 -14Q1 -24 5 -27', wood[4], 3.2),
    path('M3 -22Q12 -32 20 -26Q14 -16 3 -22z', green[3]),
    path('M0 -14C-10 -21 -22 -14 -21 1C-20 14 -10 22 0 18C10 22 20 14 21 1C22 -14 10 -21 0 -14z', coral[3]),
    path('M13 -16C20 -13 22 -6 21 1C20 14 10 22 0 18C14 14 19 0 13 -16z', coral[4]),
    line('M-13 -3Q-12 -8 -8 -10', white, 3.4, 'opacity="0.7"'),
  );

export const basket = (color: string = wood[2], weave: string = wood[3]): Drawing =>
  path('M-36 -26H36L29 0H-29z', color) + line('M-33 -17H33M-31 -9H31', weave, 2.6) + box(-40, -31, 80, 9, 4.5, weave);

export const book = (color: string, pages: string = white): Drawing =>
  path('M0 -4C-20 -16 -50 -14 -66 -8V-62C-50 -68 -20 -70 0 -58C20 -70 50 -68 66 -62V-8C50 -14 20 -16 0 -4z', color) +
  path('M0 -10C-18 -21 -44 -20 -60 -15V-66C-44 -72 -18 -74 0 -62z', pages) +
  path('M0 -10C18 -21 44 -20 60 -15V-66C44 -72 18 -74 0 -62z', '#EDE9FF') +
  line(
    'M-48 -56Q-28 -60 -12 -52M-48 -44Q-28 -48 -12 -40M-48 -32Q-28 -36 -12 -28M48 -56Q28 -60 12 -52M48 -44Q28 -48 12 -40M48 -32Q36 -35 26 -33',
    night[2],
    2.8,
  );

export const clock = (hour: number, minute: number, r = 40, face: string = white, rim: string = coral[3]): Drawing =>
  circle(0, 0, r, rim) +
  circle(0, 0, r * 0.82, face) +
  [0, 90, 180, 270]
    .map((turn) => put(0, 0, { turn }, line(`M0 ${-r * 0.7}V${-r * 0.6}`, night[2], r * 0.07)))
    .join('') +
  put(0, 0, { turn: hour * 30 + minute / 2 }, line(`M0 0V${-r * 0.38}`, night[5], r * 0.11)) +
  put(0, 0, { turn: minute * 6 }, line(`M0 0V${-r * 0.58}`, night[5], r * 0.08)) +
  circle(0, 0, r * 0.08, coral[3]);

export const umbrella = (color: string = coral[3], shade: string = coral[4]): Drawing =>
  line('M0 0V-70', night[5], 3.6) +
  path(
    'M-66 -62C-64 -100 -30 -116 0 -116C30 -116 64 -100 66 -62Q55 -72 44 -62Q33 -72 22 -62Q11 -72 0 -62Q-11 -72 -22 -62Q-33 -72 -44 -62Q-55 -72 -66 -62z',
    color,
  ) +
  path(
    'M0 -116C30 -116 64 -100 66 -62Q55 -72 44 -62Q44 -96 0 -116zM0 -116C-16 -100 -22 -82 -22 -62Q-11 -72 0 -62z',
    shade,
  ) +
  line('M0 -116v-7', night[5], 3.6);

export const suitcase = (color: string = violet[3], shade: string = violet[4]): Drawing =>
  line('M-15 -86V-104H15V-86', night[5], 5) +
  box(-42, -88, 84, 82, 12, color) +
  box(16, -88, 26, 82, 12, shade) +
  line('M-22 -74V-20M0 -74V-20M22 -74V-20', violet[5], 3, 'opacity="0.35"') +
  circle(-26, -3, 5, night[5]) +
  circle(26, -3, 5, night[5]);

export const fire = (t: number): Drawing =>
  circle(0, -18, 74, lamplight, 'opacity="0.18"') +
  circle(0, -18, 48, lamplight, 'opacity="0.24"') +
  line('M-26 0L22 -9M26 0L-22 -9', wood[3], 9) +
  path(
    `M-22 -8C-28 -30 -12 -38 ${-8 + swing(t, 0.6, 3)} -60C4 -48 8 -44 ${10 + swing(t, 0.5, 2)} -54C24 -38 28 -22 20 -8Q0 2 -22 -8z`,
    coral[3],
  ) +
  path(`M-12 -7C-16 -22 -4 -26 ${swing(t, 0.45, 2.5)} -42C12 -30 16 -18 11 -7Q0 0 -12 -7z`, amber[3]) +
  path('M-5 -6C-6 -14 0 -16 1 -23C7 -16 8 -10 5 -6Q0 -3 -5 -6z', amber[1]);

export const telescope = (tilt = -36): Drawing =>
  line('M0 -52L-20 0M0 -52L20 0M0 -52V0', night[5], 4.5) +
  put(
    0,
    -56,
    { turn: tilt },
    box(-38, -9, 52, 18, 5, violet[3]),
    box(12, -12, 44, 24, 6, violet[4]),
    box(52, -14, 8, 28, 4, amber[3]),
    box(-48, -6, 12, 12, 3, night[5]),
  );

export const flask = (liquid: string, bubble: string, t: number, level = 1): Drawing => {
  const glass = 'M-10 -84V-54L-40 -10Q-44 0 -34 0H34Q44 0 40 -10L10 -54V-84z';
  return (
    path(glass, white, 'opacity="0.85"') +
    within(
      path(glass, white),
      box(-50, -38 * level - 2, 100, 60, 0, liquid),
      [0, 1, 2, 3]
        .map((i) => {
          const up = (t * 0.5 + i * 0.27) % 1;
          return circle(
            -18 + i * 12,
            -3 - up * 34 * level,
            2.5 + (i % 2) * 1.5,
            bubble,
            `opacity="${(1 - up).toFixed(2)}"`,
          );
        })
        .join(''),
    ) +
    line('M-24 -14L-12 -33', white, 4, 'opacity="0.8"') +
    box(-14, -88, 28, 7, 3.5, '#DAD5F3')
  );
};

export const testTubes = (colors: readonly string[]): Drawing =>
  colors
    .map((color, i) => {
      const x = (i - (colors.length - 1) / 2) * 24;
      return box(x - 7, -58, 14, 52, 7, white) + path(`M${x - 7} -34H${x + 7}V-13a7 7 0 0 1 -14 0z`, color);
    })
    .join('') +
  box(-colors.length * 13, -42, colors.length * 26, 7, 3, wood[2]) +
  box(-colors.length * 13, -5, colors.length * 26, 7, 3, wood[3]);

export const ladder = (length: number, color: string = amber[4]): Drawing =>
  line(`M-10 0V${-length}M10 0V${-length}`, color, 4.5) +
  Array.from({ length: Math.floor(length / 16) }, (_, i) => line(`M-10 ${-10 - i * 16}H10`, color, 3.6)).join('');

export const trophy = (): Drawing =>
  line('M-32 -98C-62 -98 -54 -56 -24 -58M32 -98C62 -98 54 -56 24 -58', amber[4], 8) +
  path('M-36 -108H36C36 -70 26 -46 0 -44C-26 -46 -36 -70 -36 -108z', amber[3]) +
  path('M12 -108H36C36 -70 26 -46 0 -44C16 -54 18 -84 12 -108z', amber[4]) +
  box(-7, -46, 14, 22, 2, amber[4]) +
  box(-28, -26, 56, 11, 5, amber[3]) +
  box(-34, -17, 68, 18, 5, night[5]) +
  path('M0 -94l5 10l11 1.5l-8 7.5l2 11l-10 -5l-10 5l2 -11l-8 -7.5l11 -1.5z', white);

export const flag = (t: number, color: string = coral[3], high = 60): Drawing => {
  const a = swing(t, 1.1, 4);
  return (
    line(`M0 0V${-high}`, night[5], 3.4) +
    path(
      `M1 ${-high}Q14 ${-high - 5 - a} 24 ${-high + 2}T46 ${-high + a}V${-high + 24 + a}Q34 ${-high + 24} 24 ${-high + 25}T1 ${-high + 25}z`,
      color,
    )
  );
};

export const drum = (color: string = coral[3]): Drawing =>
  path('M-26 -40H26V-4Q0 8 -26 -4z', color) +
  line('M-26 -34L-13 0L0 -34L13 0L26 -34', white, 2.6) +
  oval(0, -40, 27, 8, wood[3]) +
  oval(0, -41, 24, 6.5, cream);

export const guitar = (): Drawing =>
  put(
    0,
    0,
    { turn: 32 },
    box(-5, -128, 10, 84, 3, wood[4]),
    box(-9, -146, 18, 24, 5, wood[3]),
    path(
      'M0 -62C20 -62 24 -46 19 -34C17 -26 34 -18 34 4C34 28 18 36 0 36C-18 36 -34 28 -34 4C-34 -18 -17 -26 -19 -34C-24 -46 -20 -62 0 -62z',
      amber[4],
    ),
    path(
      'M8 -61C22 -58 23 -45 19 -34C17 -26 34 -18 34 4C34 28 18 36 0 36C20 28 26 6 12 -16C6 -30 14 -46 8 -61z',
      amber[5],
    ),
    circle(0, -12, 11, wood[4]),
    box(-12, 10, 24, 6, 3, wood[4]),
    line('M-2.5 -136V12M2.5 -136V12', cream, 1),
  );

export const gift = (color: string = violet[3], ribbon: string = amber[3]): Drawing =>
  box(-36, -46, 72, 46, 5, color) +
  box(12, -46, 24, 46, 5, night[6], 'opacity="0.12"') +
  box(-42, -60, 84, 18, 5, color) +
  box(-6, -60, 12, 60, 0, ribbon) +
  path('M0 -60C-30 -62 -30 -88 -14 -84C-4 -80 0 -70 0 -60C0 -70 4 -80 14 -84C30 -88 30 -62 0 -60z', ribbon);

export const wheat = (x: number, y: number, scale: number, lean = 0): Drawing =>
  put(
    x,
    y,
    { scale, turn: lean },
    line('M0 0V-40', amber[4], 2.4),
    ...[0, 1, 2, 3].map((i) =>
      path(`M0 ${-34 - i * 8}q-9 -3 -7 -11q8 2 7 11q-1 -9 7 -11q2 8 -7 11z`, i % 2 ? amber[3] : amber[2]),
    ),
    path('M0 -64q-5 -6 0 -13q5 7 0 13z', amber[2]),
  );

export const cactus = (scale = 1, bloom = 0): Drawing =>
  put(
    0,
    0,
    { scale },
    line('M-2 -34H-26V-58M2 -24H24V-46', green[4], 13),
    path('M-13 0V-74a13 13 0 0 1 26 0V0z', green[3]),
    path('M4 0V-84a13 13 0 0 1 9 10V0z', green[4]),
    line('M-6 -70v4M-5 -50v4M-6 -28v4M1 -60v4M0 -38v4M1 -16v4', white, 1.8, 'opacity="0.7"'),
    bloom > 0
      ? put(
          0,
          -88,
          { scale: bloom },
          ...[-60, -30, 0, 30, 60].map((turn) => put(0, 2, { turn }, oval(0, -9, 5, 10, coral[3]))),
          circle(0, -1, 4.5, amber[3]),
        )
      : '',
  );

export const snowman = (melt = 0, t = 0): Drawing => {
  const low = 1 - melt * 0.42;
  return (
    (melt > 0 ? oval(0, 0, 40 + melt * 38, 5 + melt * 5, '#BFE4FF') : '') +
    `<g transform="scale(${(1 + melt * 0.12).toFixed(3)} ${low.toFixed(3)})">` +
    circle(0, -34, 36, white) +
    path('M28 -56A36 36 0 0 1 -12 0.2A40 40 0 0 0 28 -56z', '#DDE3FA') +
    line('M-26 -84L-50 -100M26 -84L48 -104M-42 -95l-9 0M41 -98l9 2', wood[3], 3.6) +
    circle(0, -84, 25, white) +
    path('M19 -100A25 25 0 0 1 -8 -60A28 28 0 0 0 19 -100z', '#DDE3FA') +
    circle(0, -44, 2.8, night[5]) +
    circle(0, -30, 2.8, night[5]) +
    '</g>' +
    put(
      swing(t, 3, 1.5) * melt,
      -(122 * low),
      { turn: melt * 9 },
      circle(0, 0, 19, white),
      circle(-5, -3, 2.2, night[6]),
      circle(8, -3, 2.2, night[6]),
      path('M2 1L22 5L2 7.5z', amber[4]),
      line('M-5 9q5 3.5 9 1', night[6], 1.6),
      line('M-16 16Q0 24 16 16M12 18L16 38', coral[3], 7.5),
      box(-14, -38, 28, 24, 3, night[5]),
      box(-14, -21, 28, 5, 0, coral[3]),
      box(-22, -17, 44, 6, 3, night[5]),
    )
  );
};

export const spark = (x: number, y: number, r: number, color: string): Drawing =>
  path(
    `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}z`,
    color,
  );

export const planet = (r: number, color: string, shade: string, ring = ''): Drawing =>
  (ring
    ? path(
        `M${-r * 1.9} ${r * 0.5}A${r * 2} ${r * 0.5} -14 0 1 ${r * 1.9} ${-r * 0.5}`,
        'none',
        `stroke="${ring}" stroke-width="${r * 0.2}"`,
      )
    : '') +
  circle(0, 0, r, color) +
  path(
    `M${r * 0.5} ${-r * 0.866}A${r} ${r} 0 0 1 ${-r * 0.7} ${r * 0.714}A${r * 1.15} ${r * 1.15} 0 0 0 ${r * 0.5} ${-r * 0.866}z`,
    shade,
  ) +
  (ring
    ? path(
        `M${-r * 1.9} ${r * 0.5}A${r * 2} ${r * 0.5} -14 0 0 ${r * 1.9} ${-r * 0.5}`,
        'none',
        `stroke="${ring}" stroke-width="${r * 0.2}" stroke-linecap="round"`,
      )
    : '');

export const earth = (r: number): Drawing =>
  within(
    circle(0, 0, r, white),
    circle(0, 0, r, '#5C8DFF'),
    put(
      0,
      0,
      { scale: r / 60 },
      path(
        'M-52 -34C-30 -54 -6 -46 -10 -28C-14 -14 -30 -18 -32 -4C-34 8 -18 10 -16 24C-14 40 -28 48 -34 40C-46 30 -62 -10 -52 -34z',
        green[3],
      ),
      path('M14 -52C34 -52 58 -34 60 -10C48 -2 44 -14 32 -10C18 -6 18 -22 10 -28C2 -36 4 -50 14 -52z', green[3]),
      path('M18 6C34 0 50 12 44 28C38 42 24 46 20 34C16 24 8 12 18 6z', green[3]),
    ),
    path(
      `M${r * 0.5} ${-r * 0.866}A${r} ${r} 0 0 1 ${-r * 0.7} ${r * 0.714}A${r * 1.15} ${r * 1.15} 0 0 0 ${r * 0.5} ${-r * 0.866}z`,
      night[6],
      'opacity="0.16"',
    ),
  );

export const sparks = (color: string, ...places: [x: number, y: number, r: number][]): Drawing =>
  places.map(([x, y, r]) => spark(x, y, r, color)).join('');

export const heart = (x: number, y: number, scale: number, color: string): Drawing =>
  put(
    x,
    y,
    { scale },
    path('M0 14C-26 -4 -20 -24 -8 -23C-3 -22.5 0 -18 0 -15C0 -18 3 -22.5 8 -23C20 -24 26 -4 0 14z', color),
  );

export const coins = (x: number, y: number, count: number, w = 26): Drawing =>
  Array.from({ length: count }, (_, i) => box(x - w, y - 11 - i * 11, w * 2, 11, 5, i % 2 ? amber[4] : amber[3])).join(
    '',
  ) + oval(x, y - 11 * count, w, 5.5, amber[2]);

export const magnifier = (x: number, y: number, r: number, turn = 0): Drawing =>
  put(
    x,
    y,
    { turn },
    line(`M0 ${r + 4}V${r * 2.1}`, night[5], r * 0.26),
    circle(0, 0, r, '#BDE6FF', 'opacity="0.45"'),
    circle(0, 0, r, 'none', `stroke="${violet[3]}" stroke-width="${r * 0.17}"`),
    line(`M${-r * 0.55} ${-r * 0.2}Q${-r * 0.45} ${-r * 0.55} ${-r * 0.1} ${-r * 0.62}`, white, r * 0.1),
  );

export const pencil = (x: number, y: number, turn: number, color: string = amber[3], scale = 1): Drawing =>
  put(
    x,
    y,
    { turn, scale },
    box(-8, -112, 16, 92, 3, color),
    box(0, -112, 8, 92, 2, night[6], 'opacity="0.14"'),
    box(-8, -126, 16, 16, 5, coral[3]),
    path('M-8 -20H8L0 0z', cream),
    path('M-3 -8H3L0 0z', night[6]),
  );

export const puzzlePiece = (color: string): Drawing =>
  path(
    'M-50 -50H-14C-22 -64 -14 -76 0 -76C14 -76 22 -64 14 -50H50V-14C64 -22 76 -14 76 0C76 14 64 22 50 14V50H14C20 34 12 26 0 26C-12 26 -20 34 -14 50H-50V14C-34 20 -26 12 -26 0C-26 -12 -34 -20 -50 -14z',
    color,
  );

export const bunting = (y: number, colors: readonly string[] = [coral[3], amber[3], green[3], white]): Drawing =>
  line(`M-10 ${y}Q160 ${y + 42} 320 ${y + 8}T650 ${y}`, white, 2) +
  Array.from({ length: 16 }, (_, i) => {
    const x = 14 + i * 41;
    const sag = y + 9 + 15 * Math.sin((x / 320) * Math.PI) * (x < 320 ? 1.2 : -0.25) + (x < 320 ? 3 : 2);
    return path(`M${x - 10} ${sag - 4}h20l-10 20z`, colors[i % colors.length] ?? white);
  }).join('');
