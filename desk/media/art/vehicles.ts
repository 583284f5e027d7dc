import {
  amber,
  box,
  circle,
  coral,
  cream,
  type Drawing,
  green,
  line,
  night,
  path,
  put,
  swing,
  violet,
  white,
  wood,
} from './paint';

export const sailingBoat = (sail: string = white, hull: string = coral[3], crew = ''): Drawing =>
  line('M0 -8V-96', wood[3], 4) +
  path('M5 -92C34 -70 44 -44 46 -20H5z', sail) +
  path('M5 -92C34 -70 44 -44 46 -20H30C30 -46 20 -72 5 -92z', night[6], 'opacity="0.08"') +
  path('M-5 -82C-24 -62 -32 -42 -34 -20H-5z', sail) +
  crew +
  path('M-52 -12H56C52 6 44 14 34 16H-30C-42 14 -50 4 -52 -12z', hull) +
  path('M-52 -12H56L54 -5H-50z', white);

export const paperBoat = (): Drawing =>
  path('M-40 -16L0 -44L40 -16z', white) +
  path('M0 -44L40 -16H6z', '#DAD5F3') +
  path('M-46 -18L0 -12L46 -18L28 8H-28z', white) +
  path('M0 -12L46 -18L28 8H0z', '#E7E3FB');

export const submarine = (): Drawing =>
  line('M6 -46V-66H18', night[4], 5) +
  path('M-18 -30C-18 -48 -10 -50 4 -50C18 -50 24 -46 24 -30z', amber[4]) +
  path('M-76 0C-76 -26 -50 -34 0 -34C54 -34 82 -22 82 0C82 22 54 34 0 34C-50 34 -76 26 -76 0z', amber[3]) +
  path('M82 2C81 23 54 34 0 34C-50 34 -75 26 -76 2C-40 20 46 20 82 2z', amber[4]) +
  box(-92, -22, 12, 44, 6, night[4]) +
  box(-84, -5, 14, 10, 2, night[4]) +
  [-34, 2, 38]
    .map(
      (x) =>
        circle(x, -4, 13, cream) +
        circle(x, -4, 9, '#8FD8FF') +
        path(`M${x - 6} -7q5 -6 10 -2`, 'none', `stroke="${white}" stroke-width="2"`),
    )
    .join('');

export const rocket = (t: number, fire = 1): Drawing =>
  (fire > 0
    ? put(
        0,
        8,
        { scale: fire },
        path(`M-13 0Q-15 24 0 ${50 + swing(t, 0.16, 9)}Q15 24 13 0z`, coral[3]),
        path(`M-7.5 0Q-8 14 0 ${28 + swing(t, 0.13, 5)}Q8 14 7.5 0z`, amber[2]),
      )
    : '') +
  path('M-18 -22C-34 -14 -36 2 -34 14L-14 4zM18 -22C34 -14 36 2 34 14L14 4z', violet[4]) +
  path('M-19 6C-28 -36 -18 -78 0 -98C18 -78 28 -36 19 6Q0 12 -19 6z', white) +
  path('M4 -94C19 -74 28 -36 19 6Q10 10 2 9Q22 -40 4 -94z', '#DAD5F3') +
  path('M-14 -74C-10 -84 -5 -92 0 -98C5 -92 10 -84 14 -74Q0 -68 -14 -74z', coral[3]) +
  circle(0, -46, 11, violet[3]) +
  circle(0, -46, 7, '#BDEBFF') +
  box(-12, 5, 24, 6, 3, night[5]);

export const hotAirBalloon = (main: string = coral[3], stripe: string = amber[3]): Drawing =>
  line('M-16 -34L-9 -12M16 -34L9 -12', night[4], 1.8) +
  path(
    'M0 -130C38 -130 54 -104 52 -80C50 -58 28 -44 16 -32H-16C-28 -44 -50 -58 -52 -80C-54 -104 -38 -130 0 -130z',
    main,
  ) +
  path(
    'M0 -130C22 -130 26 -100 24 -80C22 -58 12 -44 7 -32H-7C-12 -44 -22 -58 -24 -80C-26 -100 -22 -130 0 -130z',
    stripe,
  ) +
  path('M0 -130C7 -120 8 -100 7 -80C7 -58 4 -44 2 -32H-2C-4 -44 -7 -58 -7 -80C-8 -100 -7 -120 0 -130z', cream) +
  path('M52 -80C50 -58 28 -44 16 -32H4C26 -48 44 -66 42 -112C50 -102 53 -92 52 -80z', night[6], 'opacity="0.12"') +
  box(-13, -14, 26, 19, 5, wood[2]) +
  box(-15, -16, 30, 6, 3, wood[3]);

export const toyBalloon = (color: string, shine: string, string = 54): Drawing =>
  line(`M0 6Q8 ${string * 0.4} 0 ${string * 0.7}T0 ${string}`, night[4], 1.6) +
  path('M0 2C-20 -8 -26 -24 -24 -36C-21 -52 21 -52 24 -36C26 -24 20 -8 0 2z', color) +
  path('M-4 7L0 0L4 7z', color) +
  line('M-14 -34Q-12 -41 -5 -43', shine, 4.5);

export const kite = (t: number): Drawing =>
  line(`M0 38Q${10 + swing(t, 1.6, 6)} 54 0 70T${6 + swing(t, 1.6, 8, 0.2)} 104`, coral[3], 2.6) +
  path('M0 -46L32 -6L0 40L-32 -6z', amber[3]) +
  path('M0 -46L32 -6H0z', coral[3]) +
  path('M0 40L-32 -6H0z', violet[3]) +
  line('M0 -46V40M-32 -6H32', white, 2);

export const plane = (): Drawing =>
  path('M-88 -38L-70 -40L-48 -10H-78z', violet[4]) +
  path('M-92 -8C-70 -22 40 -24 74 -12C92 -6 96 2 86 8C60 18 -60 14 -82 4z', white) +
  path('M90 3C88 6 88 8 86 8C60 18 -60 14 -82 4L-88 -2C-40 8 50 8 90 3z', '#DAD5F3') +
  path('M66 -14Q82 -10 88 -3H70z', night[5]) +
  [-44, -26, -8, 10, 28, 46].map((x) => box(x, -9, 8, 9, 4, violet[3])).join('') +
  path('M18 4L-22 44H-40L-16 3z', violet[3]) +
  path('M-62 0L-84 16H-94L-82 -1z', violet[3]);

export const satellite = (): Drawing =>
  line('M-56 0H56', night[3], 4) +
  [-1, 1]
    .map((side) =>
      put(side * 44, 0, {}, box(-24, -15, 48, 30, 3, violet[3]), line('M-8 -15V15M8 -15V15M-24 0H24', '#B5A5FF', 1.6)),
    )
    .join('') +
  box(-15, -19, 30, 38, 6, amber[2]) +
  box(2, -19, 13, 38, 6, amber[3]) +
  path('M-13 24Q0 38 13 24z', white) +
  line('M0 19v8M0 33v6', night[3], 3);

export const wheel = (x: number, y: number, r: number, turn = 0): Drawing =>
  circle(x, y, r, night[6]) +
  circle(x, y, r * 0.55, night[2]) +
  put(x, y, { turn }, line(`M${-r * 0.4} 0H${r * 0.4}M0 ${-r * 0.4}V${r * 0.4}`, night[4], r * 0.13));

export const car = (t: number, body: string = coral[3], shade: string = coral[4]): Drawing =>
  path('M-46 -34C-40 -58 -30 -62 -4 -62C22 -62 30 -56 42 -34z', body) +
  path('M-36 -36C-31 -52 -26 -55 -9 -55V-36zM-2 -36V-55C16 -55 22 -52 32 -36z', '#CDEBFF') +
  path('M-70 -14C-70 -34 -62 -38 -46 -38H44C64 -36 72 -30 72 -14Q72 -8 66 -8H-64Q-70 -8 -70 -14z', body) +
  path('M-70 -18H72V-14Q72 -8 66 -8H-64Q-70 -8 -70 -14z', shade) +
  box(62, -30, 10, 8, 4, amber[2]) +
  wheel(-38, -8, 14, t * 260) +
  wheel(40, -8, 14, t * 260);

export const bus = (t: number, body: string = violet[3], shade: string = violet[4]): Drawing =>
  box(-88, -86, 176, 78, 14, body) +
  box(-88, -30, 176, 22, 8, shade) +
  [-76, -42, -8].map((x) => box(x, -74, 28, 26, 5, '#DDF2FF')).join('') +
  box(28, -74, 22, 58, 5, '#DDF2FF') +
  path('M56 -74H76Q84 -74 84 -64V-44H56z', '#DDF2FF') +
  box(80, -26, 10, 8, 4, amber[2]) +
  wheel(-52, -8, 15, t * 200) +
  wheel(54, -8, 15, t * 200);

export const truck = (t: number): Drawing =>
  box(-92, -84, 118, 70, 7, white) +
  box(-92, -32, 118, 18, 4, '#DAD5F3') +
  path('M30 -62H56C70 -60 78 -44 82 -34V-14H30z', coral[3]) +
  path('M40 -54H55C62 -52 68 -44 70 -36H40z', '#DDF2FF') +
  box(-92, -18, 176, 9, 4, night[5]) +
  circle(-34, -52, 14, violet[3]) +
  path('M-40 -56L-34 -44L-28 -56z', white) +
  wheel(-62, -8, 14, t * 220) +
  wheel(-30, -8, 14, t * 220) +
  wheel(56, -8, 14, t * 220);

/** An engine and its coaches, the nose at the origin and looking to the right. */
export const train = (
  t: number,
  coaches = 3,
  body: string = violet[3],
  shade: string = violet[4],
  glass = '#FFE9BC',
): Drawing => {
  const bob = swing(t, 0.5, 0.7);
  const coach = (x: number) =>
    put(
      x,
      bob,
      {},
      box(-100, -60, 98, 50, 8, body),
      box(-100, -26, 98, 16, 4, shade),
      [-90, -67, -44, -21].map((wx) => box(wx, -50, 15, 17, 4, glass)).join(''),
    );
  return (
    Array.from({ length: coaches }, (_, i) => coach(-74 - i * 102)).join('') +
    put(
      0,
      bob,
      {},
      path('M-72 -60H-36C-14 -60 0 -38 4 -20Q5 -10 -4 -10H-72z', body),
      path('M-72 -26H2L4 -20Q5 -10 -4 -10H-72z', shade),
      path('M-34 -52C-20 -50 -12 -42 -7 -31H-34z', glass),
      box(-62, -50, 17, 17, 4, glass),
      circle(-3, -20, 3.4, white),
    ) +
    Array.from({ length: coaches + 1 }, (_, i) =>
      i === 0
        ? wheel(-20, -7, 7) + wheel(-56, -7, 7)
        : wheel(-92 - (i - 1) * 102, -7, 7) + wheel(-156 - (i - 1) * 102, -7, 7),
    ).join('')
  );
};

export const bicycle = (t: number, color: string = green[4]): Drawing => {
  const tyre = (x: number) =>
    circle(x, -19, 17.5, 'none', `stroke="${night[5]}" stroke-width="3.6"`) +
    put(x, -19, { turn: t * 220 }, line('M-16 0H16M0 -16V16M-11 -11L11 11M-11 11L11 -11', night[3], 0.9));
  return (
    tyre(-30) +
    tyre(32) +
    line('M-30 -19L-12 -46H20L0 -19zM-16 -52L0 -19M20 -46L32 -19', color, 4) +
    line('M20 -46L17 -60H26', night[5], 3.6) +
    line('M-23 -53H-9', night[5], 5.5) +
    circle(0, -19, 4.6, night[5])
  );
};
