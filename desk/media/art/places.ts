import {
  amber,
  box,
  circle,
  coral,
  cream,
  type Drawing,
  green,
  height,
  line,
  night,
  oval,
  path,
  put,
  scatter,
  swing,
  violet,
  white,
  width,
  wood,
} from './paint';

/** A flat sky in which rings of light surround the sun or moon. */
export function sky(color: string, light?: { x: number; y: number; r: number; color: string; glow: string }): Drawing {
  const base = box(0, 0, width, height, 0, color);
  if (!light) return base;
  const { x, y, r, glow } = light;
  return (
    base +
    circle(x, y, r * 4.6, glow, 'opacity="0.22"') +
    circle(x, y, r * 3, glow, 'opacity="0.32"') +
    circle(x, y, r * 1.8, glow, 'opacity="0.5"') +
    circle(x, y, r, light.color)
  );
}

export const daySky = (x = 500, y = 80): Drawing => sky('#DCD5FF', { x, y, r: 26, color: amber[3], glow: '#FFF3D9' });
export const eveningSky = (x = 430, y = 190): Drawing =>
  sky('#8D74FF', { x, y, r: 40, color: amber[2], glow: '#FFA9B1' });
export const morningSky = (x = 200, y = 170): Drawing =>
  sky('#FFE0DC', { x, y, r: 34, color: amber[3], glow: '#FFF3D9' });
export const nightSky = (t: number, x = 520, y = 76, seed = 3): Drawing =>
  sky('#2B2F55', { x, y, r: 24, color: amber[1], glow: '#6A5FD0' }) + stars(t, 46, seed);
export const greySky = (): Drawing => sky('#A9AFCB');

export const stars = (t: number, count: number, seed = 1, depth = 220): Drawing =>
  scatter(count, seed)
    .map(({ a, b, c }, index) =>
      circle(
        a * width,
        b * depth,
        0.9 + c * 1.5,
        white,
        `opacity="${(0.65 + (index % 5 === 0 ? swing(t, 2.4, 0.35, c) : 0)).toFixed(2)}"`,
      ),
    )
    .join('');

export const cloud = (x: number, y: number, scale = 1, color: string = white, shade = '#ECE8FF'): Drawing =>
  put(
    x,
    y,
    { scale },
    path('M-52 0a17 17 0 0 1 3 -33.5a27 27 0 0 1 50 -11a21 21 0 0 1 33 17a14 14 0 0 1 14 27.5z', color),
    path('M-52 0a17 17 0 0 1 -15 -9.5q40 5 62 -3q20 8 54 -4a14 14 0 0 1 -1 16.5z', shade),
  );

/** A range of soft hills across the picture; `top` is its middle height, `rise` how high its waves are. */
export function hills(top: number, rise: number, color: string, shift = 0, length = 320): Drawing {
  const points = Array.from({ length: 33 }, (_, i) => {
    const x = i * 20;
    const wave = Math.sin((x / length + shift) * 2 * Math.PI) + 0.45 * Math.sin((x / length) * 3.1 + shift * 9);
    return `${x} ${(top - rise * wave).toFixed(1)}`;
  });
  return path(`M0 ${height}L${points.join('L')}L${width} ${height}z`, color);
}

export const ground = (top: number, color: string): Drawing => box(0, top, width, height - top, 0, color);

export const mountain = (
  x: number,
  y: number,
  w: number,
  h: number,
  color: string,
  shade: string,
  snow: string = white,
): Drawing => {
  const side = w / 2;
  return put(
    x,
    y,
    {},
    path(`M${-side} 0L-10 ${-h + 8}Q0 ${-h - 6} 10 ${-h + 8}L${side} 0z`, color),
    path(`M0 ${-h + 1}Q6 ${-h + 2} 10 ${-h + 8}L${side} 0H${side * 0.22}L${side * 0.06} ${-h * 0.45}z`, shade),
    path(
      `M-10 ${-h + 8}Q0 ${-h - 6} 10 ${-h + 8}L${side * 0.34} ${-h * 0.7}L${side * 0.18} ${-h * 0.62}L${side * 0.04} ${-h * 0.72}L${-side * 0.12} ${-h * 0.6}L${-side * 0.34} ${-h * 0.69}z`,
      snow,
    ),
  );
};

/** Water from `top` down, in bands whose crests move. */
export function sea(t: number, top: number, colors: readonly string[], speed = 8): Drawing {
  const band = (height - top) / colors.length;
  return colors
    .map((color, i) => {
      const y = top + i * band;
      const long = 64 + i * 22;
      const high = 1.6 + i * 1.7;
      const from = -long * 2 + ((t * speed * (i % 2 ? -1 : 1) * (0.6 + i * 0.25)) % long);
      const crests = Array.from(
        { length: Math.ceil(width / long) + 4 },
        () => `q${long / 4} ${-high} ${long / 2} 0t${long / 2} 0`,
      ).join('');
      return path(`M${from.toFixed(2)} ${y.toFixed(1)}${crests}V${height}H${from.toFixed(2)}z`, color);
    })
    .join('');
}

export const daySea = ['#8F7BFF', '#7659FF', '#6547EE', '#5638D6'] as const;
export const nightSea = ['#4A4A8A', '#3D3C78', '#323166', '#292855'] as const;
export const eveningSea = ['#7F5BE8', '#6B48D8', '#5A3AC6', '#4A2EB0'] as const;
export const greySea = ['#6F769B', '#5F6689', '#505777', '#434A68'] as const;

/** Bright strokes on water below a light. */
export const glitter = (t: number, x: number, top: number, color: string, rows = 7): Drawing =>
  Array.from({ length: rows }, (_, i) => {
    const w = 14 + i * 9 + swing(t, 2.2, 6, i * 0.37);
    return box(x - w / 2 + swing(t, 3, 3, i * 0.21), top + i * (9 + i), w, 3.4 + i * 0.3, 2, color, 'opacity="0.75"');
  }).join('');

export const rain = (t: number, color = '#DDE1F5', count = 48): Drawing =>
  scatter(count, 5)
    .map(({ a, b, c }) => {
      const y = ((b + t * (0.9 + c * 0.35)) % 1) * (height + 40) - 20;
      const x = a * (width + 60) - y * 0.16;
      return line(`M${x.toFixed(1)} ${y.toFixed(1)}l-2.6 15`, color, 2, 'opacity="0.7"');
    })
    .join('');

export const snowfall = (t: number, count = 50, color: string = white): Drawing =>
  scatter(count, 11)
    .map(({ a, b, c }) => {
      const y = ((b + t * (0.045 + c * 0.05)) % 1) * (height + 20) - 10;
      return circle(a * width + swing(t, 4, 9, c), y, 1.6 + c * 2.4, color);
    })
    .join('');

export const tree = (
  x: number,
  y: number,
  scale: number,
  leaf: string = green[3],
  shade: string = green[4],
  sway = 0,
): Drawing =>
  put(
    x,
    y,
    { scale },
    path('M-5 0L-3 -46H3L5 0z', wood[3]),
    line('M0 -30L13 -46', wood[3], 3.5),
    put(
      0,
      -44,
      { turn: sway },
      path(
        'M-34 4a22 22 0 0 1 -2 -40a32 32 0 0 1 60 -12a25 25 0 0 1 12 47a22 22 0 0 1 -32 7a24 24 0 0 1 -38 -2z',
        leaf,
      ),
      path(
        'M-34 4a22 22 0 0 1 -14 -10q30 10 48 -6q12 14 38 -4q6 -14 -4 -34a25 25 0 0 1 2 49a22 22 0 0 1 -32 7a24 24 0 0 1 -38 -2z',
        shade,
      ),
    ),
  );

export const pine = (
  x: number,
  y: number,
  scale: number,
  leaf: string = green[4],
  shade: string = green[5],
  snow = '',
): Drawing =>
  put(
    x,
    y,
    { scale },
    box(-4, -14, 8, 15, 2, wood[4]),
    ...[0, 1, 2].map((i) =>
      put(
        0,
        -12 - i * 21,
        { scale: 1 - i * 0.2 },
        path('M-29 0Q-32 -3 -28 -7L-4 -37Q0 -41 4 -37L28 -7Q32 -3 29 0Q0 7 -29 0z', leaf),
        path('M0 -39Q2 -40 4 -37L28 -7Q32 -3 29 0Q18 3 6 3.5Q10 -16 0 -39z', shade),
        snow ? path('M-12 -27L-4 -37Q0 -41 4 -37L12 -27Q6 -30 2 -25Q-4 -30 -12 -27z', snow) : '',
      ),
    ),
  );

export const grass = (y: number, color: string, count = 16, seed = 2): Drawing =>
  scatter(count, seed)
    .map(({ a, b }) => {
      const gx = (a * width).toFixed(1);
      const gy = (y + b * (height - y - 14) + 10).toFixed(1);
      return line(`M${gx} ${gy}l-4 -7m4 7v-10m0 10l4 -7`, color, 2);
    })
    .join('');

export const flower = (
  x: number,
  y: number,
  scale: number,
  petal: string,
  heart: string = amber[3],
  sway = 0,
): Drawing =>
  put(
    x,
    y,
    { scale, turn: sway },
    line('M0 0Q2 -14 0 -28', green[4], 2.6),
    path('M0 -8q9 -9 12 0q-6 5 -12 0z', green[3]),
    ...[0, 72, 144, 216, 288].map((turn) => put(0, -30, { turn }, oval(0, -6.5, 4.6, 6.6, petal))),
    circle(0, -30, 4, heart),
  );

/** A row of town houses standing on `y`. */
export function houses(y: number, walls: readonly string[], windows: string, seed = 4, scale = 1, roof = ''): Drawing {
  const parts = scatter(9, seed);
  let x = -14;
  return parts
    .map(({ a, b, c }, i) => {
      const w = (66 + a * 30) * scale;
      const h = (84 + b * 74) * scale;
      const wall = walls[i % walls.length] ?? white;
      const panes: Drawing[] = [];
      const across = w > 82 * scale ? 3 : 2;
      for (let row = 0; row * 30 * scale < h - 44 * scale; row++) {
        for (let col = 0; col < across; col++) {
          if ((row + col + i) % 7 === 5) continue;
          const px = (w / (across + 0.35)) * (col + 0.32);
          panes.push(box(px, -h + (18 + row * 30) * scale, 12 * scale, 17 * scale, 3 * scale, windows));
        }
      }
      const top =
        c > 0.5
          ? path(`M-3 ${-h}L${w / 2} ${-h - 26 * scale}L${w + 3} ${-h}z`, roof || wall)
          : box(-2, -h - 5 * scale, w + 4, 8 * scale, 3, roof || wall);
      const house = put(x, y, {}, top, box(0, -h, w, h, 3, wall), ...panes);
      x += w + 1;
      return house;
    })
    .join('');
}

/** Towers far off, as one shape. */
export const skyline = (y: number, color: string, seed = 1, high = 120): Drawing =>
  scatter(17, seed)
    .map(({ a, b }, i) => box(i * 39 - 8, y - 30 - a * high, 30 + b * 14, 40 + a * high, 4, color))
    .join('');

/** A wall with its skirting board above a floor. */
export const room = (wall: string, floor: string, edge: string, top = 272): Drawing =>
  box(0, 0, width, height, 0, wall) + ground(top, floor) + box(0, top - 7, width, 7, 0, edge);

export const pane = (x: number, y: number, w: number, h: number, view: Drawing, frame: string = white): Drawing =>
  box(x - 7, y - 7, w + 14, h + 14, 10, frame) +
  view +
  line(`M${x + w / 2} ${y}V${y + h}M${x} ${y + h / 2}H${x + w}`, frame, 5) +
  box(x - 14, y + h + 6, w + 28, 9, 4, frame);

export const rug = (x: number, y: number, rx: number, color: string, edge: string): Drawing =>
  oval(x, y, rx, rx * 0.17, edge) + oval(x, y, rx * 0.88, rx * 0.135, color);

export const shadow = (x: number, y: number, rx: number, strength = 0.14): Drawing =>
  oval(x, y, rx, Math.max(2.5, rx * 0.13), night[6], `opacity="${strength}"`);

/** A calm backdrop for a single thing: a soft disc on a plain colour. */
export const plain = (back: string, disc: string, y = 180, r = 132): Drawing =>
  box(0, 0, width, height, 0, back) + circle(width / 2, y, r, disc);

export const plains = {
  violet: () => plain(violet[1], violet[2]),
  night: () => plain('#DDE1F0', '#C3C9E0'),
  green: () => plain(green[1], '#B4EFDB'),
  coral: () => plain('#FFE9EB', '#FFCDD2'),
  amber: () => plain(amber[1], '#FFE6B3'),
  dark: () => plain('#32374E', '#434A6B'),
  cream: () => plain(cream, '#FBE8CF'),
};

export const curtains = (): Drawing =>
  [false, true]
    .map((flip) =>
      put(
        flip ? 640 : 0,
        0,
        { flip },
        path('M0 0H170Q150 190 40 300Q30 340 36 370H0z', coral[3]),
        path('M0 0H60Q60 200 0 330zM110 0H150Q130 170 30 300Q90 170 110 0z', coral[4]),
      ),
    )
    .join('') +
  path(
    'M0 0H640V24a40 22 0 0 1 -80 0a40 22 0 0 1 -80 0a40 22 0 0 1 -80 0a40 22 0 0 1 -80 0a40 22 0 0 1 -80 0a40 22 0 0 1 -80 0a40 22 0 0 1 -80 0a40 22 0 0 1 -80 0z',
    coral[4],
  );

/** A tree large enough to sit or hide under, its trunk at the origin. */
export const greatTree = (leaf: string = green[3], shade: string = green[4], sway = 0): Drawing =>
  path('M-44 0L-25 -180H25L50 0z', wood[3]) +
  path('M3 0L5 -180H25L50 0z', wood[4]) +
  put(
    0,
    -200,
    { turn: sway },
    path(
      'M-150 40a52 52 0 0 1 -8 -88a72 72 0 0 1 118 -54a70 70 0 0 1 114 22a56 56 0 0 1 30 104a46 46 0 0 1 -74 18a60 60 0 0 1 -92 6a50 50 0 0 1 -88 -8z',
      leaf,
    ),
    path(
      'M-150 40a52 52 0 0 1 -40 -40q50 24 92 -6q40 38 98 4q40 16 104 -64a56 56 0 0 1 0 90a46 46 0 0 1 -74 18a60 60 0 0 1 -92 6a50 50 0 0 1 -88 -8z',
      shade,
    ),
  );
