import { amber, box, circle, coral, type Drawing, line, night, oval, path, put, swing, violet, white } from './paint';

const eye = (x: number, y: number, r = 1.8): Drawing => circle(x, y, r, night[6]);

export const bird = (x: number, y: number, scale: number, t: number, color: string = white, shift = 0): Drawing => {
  const lift = swing(t, 0.7, 11, shift);
  return put(
    x,
    y,
    { scale },
    path(`M-2 0Q-14 ${-6 - lift} -27 ${-2 - lift * 1.5}Q-16 ${2 - lift * 0.4} -5 5z`, color),
    path(`M2 0Q14 ${-6 - lift} 27 ${-2 - lift * 1.5}Q16 ${2 - lift * 0.4} 5 5z`, color),
    path('M-10 2Q0 -6 10 1L16 2L10 4Q0 9 -10 2z', color),
  );
};

/** A small round bird that looks to the right; `open` spreads its wing. */
export const songbird = (color: string, belly: string, open = 0): Drawing =>
  line('M-3 -3v3M4 -3v3', amber[4], 1.8) +
  path('M-15 -14L-29 -20L-26 -10z', color) +
  path('M-18 -12C-18 -30 0 -37 9 -29C19 -22 14 -3 -2 -2.5C-11 -2.5 -17 -6 -18 -12z', color) +
  path('M14 -17C14 -7 7 -3 -2 -2.5C-6 -2.5 -9 -4 -11 -6C0 -4 6 -12 14 -17z', belly) +
  path('M13 -25L22 -21L13 -18.5z', amber[3]) +
  eye(7.5, -24) +
  put(-4, -18, { turn: -open * 75 }, path('M0 -4C-10 -4 -18 0 -22 8C-12 10 -2 7 3 0z', night[5], 'opacity="0.35"'));

export const duck = (x: number, y: number, scale: number, body: string = white, wing = '#DAD5F3'): Drawing =>
  put(
    x,
    y,
    { scale },
    path(
      'M-24 -6C-30 -16 -20 -14 -12 -13C-2 -12 2 -14 4 -22C5 -33 20 -33 21 -23C21 -17 18 -15 19 -9C19 1 10 4 -4 4C-14 4 -21 1 -24 -6z',
      body,
    ),
    path('M-14 -9C-6 -12 4 -9 7 -4C0 1 -10 0 -14 -9z', wing),
    path('M20 -25q10 1 10 4q-4 3 -10 1z', amber[3]),
    eye(14, -25, 1.7),
  );

/** A cat that sits and looks to the right; `tail` turns its tip. */
export const cat = (color: string, shade: string, tail = 0, look = 0): Drawing =>
  line(`M-16 -6C-34 -4 -36 -18 ${-31 - tail} ${-27 - tail}`, color, 6.5) +
  path('M-19 0C-22 -24 -10 -42 4 -42C16 -40 17 -18 16 0z', color) +
  path('M-19 0C-20 -12 -15 -18 -8 -18C0 -17 2 -8 1 0z', shade) +
  box(4, -4, 16, 5, 2.5, color) +
  put(
    6,
    -48,
    { turn: look },
    path('M-14 -2L-13 -19L-3 -12H6L15 -19L16 -2C16 9 8 13 1 13C-7 13 -14 9 -14 -2z', color),
    path('M-11 -9L-11 -15L-5.5 -11.5zM13 -9L13 -15L8 -11.5z', coral[2]),
    eye(-3.5, -1, 2),
    eye(7.5, -1, 2),
    path('M0.5 3h3.6l-1.8 2.2z', coral[3]),
    line('M2.3 5.2q-2 3 -4 1.5M2.3 5.2q2 3 4 1.5', night[6], 1),
  );

/** The same cat, walking. */
export const walkingCat = (t: number, color: string, shade: string): Drawing => {
  const a = swing(t, 0.9, 8);
  return (
    line(`M-25 -24C-38 -26 -40 -40 ${-36 + a * 0.4} -50`, color, 5.5) +
    line(`M-20 -17L${-20 - a} 0M17 -17L${17 + a} 0`, shade, 6.5) +
    path('M-28 -20C-28 -33 -14 -31 0 -31C14 -31 26 -33 25 -19C24 -11 12 -12 0 -12C-14 -11 -27 -10 -28 -20z', color) +
    line(`M-22 -17L${-22 + a} 0M20 -17L${20 - a} 0`, color, 6.5) +
    put(
      29,
      -36,
      { scale: 0.82 },
      path('M-14 -2L-13 -19L-3 -12H6L15 -19L16 -2C16 9 8 13 1 13C-7 13 -14 9 -14 -2z', color),
      eye(-1.5, -1, 2.2),
      eye(9, -1, 2.2),
      path('M2.5 3h3.6l-1.8 2.2z', coral[3]),
    )
  );
};

export const dog = (t: number, color: string, ear: string, collar: string = coral[3]): Drawing => {
  const wag = swing(t, 0.35, 16);
  return (
    put(-22, -34, { turn: wag }, line('M0 0Q-12 -6 -14 -19', color, 6)) +
    line('M-17 -18V0M17 -18V0', ear, 8) +
    path('M-27 -27C-27 -41 -12 -38 2 -38C14 -38 24 -40 24 -25C24 -14 12 -14 0 -14C-14 -14 -26 -14 -27 -27z', color) +
    line('M-21 -18V0M21 -18V0', color, 8) +
    put(
      25,
      -48,
      { turn: swing(t, 0.7, 3) },
      path('M-14 -10C-12 -19 8 -20 12 -10C14 -5 24 -5 24 2C24 9 12 10 4 10C-8 11 -16 2 -14 -10z', color),
      path('M-9 -14C-20 -14 -21 4 -14 8C-7 8 -5 -6 -9 -14z', ear),
      oval(22.5, -2, 3.6, 3, night[6]),
      eye(6, -6, 2),
      path('M10 8q5 1 8 -1q1 9 -4 9t-4 -8z', coral[3]),
      line('M-8 12Q0 16 7 12', collar, 4),
    )
  );
};

export const sheep = (x: number, y: number, scale: number, flip = false): Drawing =>
  put(
    x,
    y,
    { scale, flip },
    line('M-9 -10V0M8 -10V0', night[5], 4.5),
    path(
      'M-18 -8a9 9 0 0 1 -3 -15a10 10 0 0 1 14 -11a11 11 0 0 1 18 1a10 10 0 0 1 9 14a8 8 0 0 1 -7 12a11 11 0 0 1 -15 2a11 11 0 0 1 -16 -3z',
      white,
    ),
    path(
      'M-18 -8a9 9 0 0 1 -5 -8q14 8 26 3q10 5 19 -6a8 8 0 0 1 -9 12a11 11 0 0 1 -15 2a11 11 0 0 1 -16 -3z',
      '#DFDBF5',
    ),
    path('M13 -30C22 -34 29 -27 28 -19C26 -12 16 -13 14 -20z', night[5]),
    circle(22, -24, 1.5, white),
    path('M13 -29q-8 -1 -8 5q5 3 9 -1z', night[4]),
  );

export const fish = (x: number, y: number, scale: number, color: string, fin: string, flip = false, wag = 0): Drawing =>
  put(
    x,
    y,
    { scale, flip },
    path(`M-13 0L-28 ${-10 + wag}Q-24 ${wag} -28 ${10 + wag}z`, fin),
    path('M-2 -10Q-8 -20 6 -17L8 -8z', fin),
    path('M-18 0C-10 -16 14 -17 22 -1C14 15 -10 16 -18 0z', color),
    path('M0 3q-8 4 -8 10q8 0 12 -8z', fin),
    circle(12, -3.5, 3, white),
    eye(12.8, -3.5, 1.7),
  );

/** A whale that looks to the right. */
export const whale = (color: string, belly: string, tail = 0): Drawing =>
  put(
    -74,
    -16,
    { turn: tail },
    path(
      'M12 12C-4 4 -10 -8 -12 -20C-20 -34 -40 -34 -46 -26C-36 -25 -28 -18 -27 -10C-36 -14 -48 -8 -50 2C-36 -4 -24 0 -14 10C-6 20 4 26 14 28z',
      color,
    ),
  ) +
  path('M-78 -16C-50 12 -44 -44 16 -46C68 -48 98 -22 98 4C98 26 70 38 24 38C-26 38 -62 18 -78 -16z', color) +
  path('M97 8C92 28 66 38 24 38C-8 38 -34 30 -52 14C-10 30 40 22 97 8z', belly) +
  line('M2 33Q12 30 20 26M20 36Q32 32 40 26M40 36Q52 31 60 24M58 34Q68 29 75 21', color, 1.8, 'opacity="0.45"') +
  path('M14 24C4 32 -2 46 4 54C16 52 30 40 34 26z', color) +
  eye(70, -2, 3.6) +
  circle(71.2, -3.2, 1.2, white) +
  line('M97 6Q84 14 74 10', night[6], 2, 'opacity="0.5"');

export const penguin = (scale: number, young = false, tilt = 0): Drawing =>
  put(
    0,
    0,
    { scale, turn: tilt },
    oval(-7, 0, 8, 3.5, amber[3]),
    oval(8, 0, 8, 3.5, amber[3]),
    path('M-23 -20C-24 -50 -16 -86 2 -86C20 -86 25 -50 23 -20C21 -2 -20 -2 -23 -20z', young ? night[3] : night[5]),
    path('M-11 -20C-13 -44 -4 -58 6 -58C18 -58 21 -40 19 -20C17 -3 -9 -3 -11 -20z', white),
    young ? oval(7, -68, 11, 10, white) : path('M-2 -70a9 9 0 0 1 16 -6a7 7 0 0 1 6 12q-12 8 -22 -6z', white),
    path('M17 -70L29 -66L17 -62z', amber[3]),
    eye(11, -70, 2.2),
    path('M-20 -52C-32 -40 -32 -26 -26 -20C-20 -26 -16 -40 -20 -52z', young ? night[4] : night[6]),
  );

export const rabbit = (color: string = white, shade = '#DCD7F5', ears = 0): Drawing =>
  put(
    -6,
    -34,
    { turn: -10 - ears },
    path('M-4 0C-12 -16 -8 -34 -2 -34C5 -34 6 -14 4 0z', color),
    path('M-2 -4C-6 -16 -4 -28 -2 -28C2 -28 2 -14 1 -4z', coral[2]),
  ) +
  put(
    6,
    -34,
    { turn: 12 + ears },
    path('M-4 0C-12 -16 -8 -34 -2 -34C5 -34 6 -14 4 0z', color),
    path('M-2 -4C-6 -16 -4 -28 -2 -28C2 -28 2 -14 1 -4z', coral[2]),
  ) +
  path('M-16 0C-20 -16 -16 -40 0 -40C16 -40 20 -16 16 0z', color) +
  path('M-16 0Q-18 -8 -16 -16Q0 -4 16 -16Q18 -8 16 0z', shade) +
  eye(-6, -25, 2.2) +
  eye(6, -25, 2.2) +
  path('M-2 -20h4l-2 2.6z', coral[3]);

export const elephant = (t = 0): Drawing =>
  line('M-62 -62Q-76 -50 -72 -34', night[3], 4) +
  line('M-34 -30V-4M26 -30V-4', night[3], 23) +
  path(
    'M-64 -58C-64 -96 -32 -104 0 -102C36 -100 50 -84 48 -54C46 -26 26 -28 -4 -28C-36 -28 -62 -28 -64 -58z',
    '#9AA1C4',
  ) +
  line('M-48 -34V-5M12 -34V-5', '#9AA1C4', 24) +
  line('M-57 -2h18M3 -2h18', white, 4, 'opacity="0.7"') +
  line(`M78 -72C94 -64 90 -40 ${92 + swing(t, 3, 4)} -26Q96 -14 106 -20`, '#9AA1C4', 13) +
  path('M34 -84C38 -112 86 -112 90 -82C92 -58 70 -50 58 -54C42 -56 32 -66 34 -84z', '#9AA1C4') +
  path('M52 -102C30 -116 12 -98 16 -74C20 -54 38 -52 46 -66C52 -76 56 -90 52 -102z', night[3]) +
  line('M72 -58Q82 -48 92 -54', white, 5) +
  eye(70, -84, 2.8);

export const mouse = (color: string = night[3]): Drawing =>
  line('M-14 -4Q-28 -4 -30 -16', coral[2], 2.4) +
  path('M-16 0C-18 -16 -4 -20 6 -16L20 -6Q22 0 14 0z', color) +
  circle(3, -17, 6, color) +
  circle(3, -17, 3.4, coral[2]) +
  circle(20.5, -5, 2.2, coral[3]) +
  eye(12, -9, 1.6);

export const donkey = (t: number, load = ''): Drawing => {
  const a = swing(t, 1.4, 5);
  return (
    line('M-38 -44Q-48 -38 -46 -24', night[4], 4) +
    line(`M-24 -28L${-24 - a} 0M22 -28L${22 + a} 0`, night[3], 8) +
    path(
      'M-40 -44C-40 -58 -20 -56 0 -55C20 -55 34 -60 35 -42C35 -26 20 -28 0 -27C-20 -27 -40 -26 -40 -44z',
      '#9AA1C4',
    ) +
    line(`M-32 -32L${-32 + a} 0M30 -32L${30 - a} 0`, '#9AA1C4', 8) +
    path('M22 -46L38 -78C42 -88 54 -86 56 -78L70 -66C72 -56 62 -54 56 -58L46 -62L36 -38z', '#9AA1C4') +
    path('M66 -70Q74 -66 71 -60Q66 -54 59 -57z', white) +
    path(
      'M42 -82C36 -100 38 -106 42 -106C48 -104 50 -92 49 -82zM50 -81C50 -98 54 -104 58 -103C62 -98 58 -88 55 -79z',
      night[3],
    ) +
    eye(54, -73, 2) +
    load
  );
};

export const swan = (): Drawing =>
  path(
    'M-58 -18C-50 -46 -16 -50 4 -34C18 -26 34 -30 34 -46C34 -60 12 -66 16 -86C20 -104 42 -104 47 -90L60 -85Q54 -80 46 -82C40 -90 30 -90 30 -82C30 -70 50 -62 50 -40C50 -10 30 2 0 2C-26 2 -50 -2 -58 -18z',
    white,
  ) +
  path('M-50 -20C-36 -44 -6 -42 10 -22C-6 -6 -36 -6 -50 -20z', '#DCD7F5') +
  path('M46 -90L63 -85L46 -82Q43 -86 46 -90z', amber[3]) +
  circle(41, -91, 2, night[6]);

export const owl = (t = 0): Drawing => {
  const shut = t % 3.2 > 3;
  return (
    path('M-30 -6C-36 -40 -34 -70 -30 -86Q-14 -78 0 -78Q14 -78 30 -86C34 -70 36 -40 30 -6Q0 8 -30 -6z', violet[4]) +
    path('M-18 -6C-22 -30 -16 -44 0 -44C16 -44 22 -30 18 -6Q0 2 -18 -6z', violet[2]) +
    line('M-8 -32l4 4l4 -4l4 4l4 -4M-10 -20l5 4l5 -4l5 4l5 -4', violet[4], 2) +
    [-12, 12]
      .map(
        (x) =>
          circle(x, -60, 13, white) +
          (shut
            ? line(`M${x - 7} -59q7 5 14 0`, night[6], 2.6)
            : circle(x, -60, 6.5, night[6]) + circle(x + 2, -62.5, 2, white)),
      )
      .join('') +
    path('M-5 -54H5L0 -44z', amber[3]) +
    line('M-10 0v-3M-5 0v-3M5 0v-3M10 0v-3', amber[4], 4)
  );
};

export const butterfly = (x: number, y: number, scale: number, color: string, spot: string, t = 0): Drawing => {
  const open = 0.72 + swing(t, 0.9, 0.26);
  const wing =
    path('M2 -2C10 -34 44 -36 42 -14C40 2 20 4 4 2z', color) +
    path('M3 3C22 2 34 10 28 22C20 32 6 18 2 6z', spot) +
    circle(29, -17, 5.5, spot);
  return put(
    x,
    y,
    { scale, turn: 12 },
    `<g transform="scale(${open.toFixed(3)} 1)">${wing}</g><g transform="scale(${(-open).toFixed(3)} 1)">${wing}</g>`,
    box(-2.5, -14, 5, 30, 2.5, night[5]),
    line('M0 -12Q-2 -22 -9 -25M0 -12Q2 -22 9 -25', night[5], 1.6),
  );
};
