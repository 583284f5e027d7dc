import { bird, dog } from '../animals';
import { streetLamp } from '../buildings';
import {
  amber,
  box,
  brown,
  circle,
  coral,
  cream,
  ease,
  green,
  lamplight,
  line,
  night,
  oval,
  path,
  put,
  type Scene,
  swing,
  violet,
  white,
  within,
  wood,
} from '../paint';
import { blink, person, walkingLimbs } from '../people';
import {
  cloud,
  daySky,
  greatTree,
  greySky,
  hills,
  houses,
  morningSky,
  mountain,
  pane,
  plains,
  rain,
  room,
  rug,
  sea,
  shadow,
  sky,
  skyline,
  snowfall,
  tree,
} from '../places';
import { cactus, clock, flag, snowman, sparks } from '../things';

export const scenes: Record<string, Scene> = {
  schedule: () => [
    plains.violet(),
    box(156, 76, 270, 232, 18, night[6], 'opacity="0.12"'),
    box(148, 68, 270, 232, 18, white),
    path('M148 122V86Q148 68 166 68H400Q418 68 418 86V122z', coral[3]),
    line('M210 84V52M356 84V52', night[5], 11),
    ...[0, 1, 2, 3].flatMap((row) =>
      [0, 1, 2, 3, 4].map((col) =>
        box(
          170 + col * 46,
          142 + row * 38,
          34,
          26,
          7,
          row === 1 && col === 3 ? amber[3] : row === 2 && col === 1 ? green[3] : violet[1],
        ),
      ),
    ),
    put(448, 258, {}, clock(3, 0, 66, white, violet[3])),
  ],

  secure: () => [
    plains.night(),
    `<path d="M258 176V132a62 62 0 0 1 124 0V176" fill="none" stroke="${night[3]}" stroke-width="24"/>`,
    box(216, 164, 208, 152, 26, amber[3]),
    path('M356 164H398Q424 164 424 190V290Q424 316 398 316H340Q372 250 356 164z', amber[4]),
    circle(320, 226, 20, night[5]),
    path('M312 232H328L334 276H306z', night[5]),
    sparks(white, [180, 110, 13], [470, 130, 10], [480, 270, 13]),
  ],

  shelter: (t, [, second = 0]) => {
    const run = ease(t, 0, second + 0.2);
    return [
      greySky(),
      cloud(100 + t * 5, 64, 1.7, '#8A91B3', '#7C83A6'),
      cloud(540 + t * 4, 50, 1.9, '#8A91B3', '#7C83A6'),
      hills(276, 14, '#8FBFB4', 0.3),
      rain(t, '#E6E9F8'),
      hills(312, 8, green[4], 0.6, 520),
      put(368, 338, { scale: 1.15 }, greatTree(green[4], green[5], swing(t, 2.2, 1.5))),
      put(
        70 + run * 212,
        342,
        { scale: 1.35 },
        person({
          coat: amber[3],
          sleeve: amber[4],
          cut: 'bob',
          hair: brown,
          ...(run < 1
            ? {
                ...walkingLimbs(t, 38, 0.62),
                arms: [
                  [150, 190],
                  [150, 190],
                ],
              }
            : {
                arms: [
                  [10, 16],
                  [14, 26],
                ],
              }),
          mouth: run < 1 ? 'open' : 'smile',
          eyes: blink(t),
        }),
      ),
      put(
        4 + run * 212,
        346,
        { scale: 1.12 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          hair: night[6],
          ...(run < 1 ? walkingLimbs(t + 0.2, 38, 0.6) : {}),
          mouth: run < 1 ? 'open' : 'smile',
          eyes: blink(t + 1),
        }),
      ),
      put(470, 346, { scale: 1.2, flip: true }, dog(t, cream, wood[2], violet[3])),
    ];
  },

  signal: () => [
    daySky(100, 70),
    skyline(320, violet[2], 10, 110),
    box(0, 310, 640, 60, 0, '#8E88B8'),
    ...[0, 1, 2, 3, 4].map((i) => box(190 + i * 62, 322, 36, 48, 3, white)),
    line('M480 320V90', night[5], 13),
    box(430, 30, 100, 214, 24, night[6]),
    circle(480, 74, 25, '#4A3040'),
    circle(480, 137, 25, '#4A4230'),
    circle(480, 200, 40, green[3], 'opacity="0.3"'),
    circle(480, 200, 25, green[3]),
    put(
      250,
      344,
      { scale: 1.6 },
      person({ coat: coral[3], sleeve: coral[4], cut: 'bob', hair: brown, ...walkingLimbs(0.2, 22) }),
    ),
    put(186, 346, { scale: 1.2 }, person({ coat: amber[3], sleeve: amber[4], ...walkingLimbs(0.7, 22) })),
  ],

  silent: (t, [, second = 0]) => [
    sky('#3B3F78', { x: 520, y: 74, r: 24, color: amber[1], glow: '#7A6FE0' }),
    skyline(300, '#4A4F8C', 5, 110),
    houses(330, ['#5A609E', '#666CAC', '#50568F', '#7076B4'], '#474C84', 21, 1.15, white),
    circle(309, 222, 36, lamplight, `opacity="${(0.4 * ease(t, second - 0.5, second + 0.5)).toFixed(2)}"`),
    box(298, 208, 22, 28, 4, amber[2], `opacity="${ease(t, second - 0.5, second + 0.5).toFixed(2)}"`),
    line('M309 208V236M298 222H320', '#666CAC', 2.4),
    path('M-10 322Q160 306 330 322T650 316V370H-10z', white),
    path('M-10 344Q200 328 380 344T650 338V370H-10z', '#DDE3FA'),
    put(112, 338, { scale: 1.2 }, streetLamp()),
    put(560, 344, { scale: 0.95 }, snowman()),
    put(
      420,
      342,
      { scale: 1.1 },
      path('M-60 -12C-60 -32 -44 -34 -34 -36C-26 -52 18 -52 28 -36C46 -34 58 -30 58 -12z', white),
      path('M-60 -12H58V-4Q58 0 54 0H-56Q-60 0 -60 -4z', '#8F95CC'),
    ),
    snowfall(t, 80),
  ],

  solar: () => [
    daySky(500, 76),
    cloud(120, 90, 0.8),
    hills(276, 14, green[2], 0.2),
    hills(314, 8, green[3], 0.6),
    box(190, 194, 260, 130, 5, cream),
    box(380, 194, 70, 130, 5, night[6], 'opacity="0.07"'),
    path('M156 200L218 96H422L484 200z', coral[3]),
    path('M204 186L244 112H396L436 186z', violet[4]),
    line('M224 150H416M320 112V186M282 112L262 186M358 112L378 186', '#B5A5FF', 4),
    box(222, 236, 46, 88, 5, wood[3]),
    box(300, 232, 54, 44, 5, amber[2]),
    line('M327 232V276', white, 4),
    box(380, 232, 44, 44, 5, amber[2]),
    tree(100, 326, 1.1),
    line('M462 110L426 128M470 128L440 144', amber[3], 5),
  ],

  spectrum: () => [
    plains.dark(),
    line('M-10 226L262 170', white, 9),
    ...[coral[3], '#FF8A4C', amber[3], green[3], '#5C8DFF', violet[3]].map((color, i) =>
      path(`M352 ${154 + i * 5}L650 ${120 + i * 32}V${152 + i * 32}L352 ${159 + i * 5}z`, color),
    ),
    path('M308 70L414 256H202z', white, 'opacity="0.28"'),
    line('M308 70L414 256H202z', white, 7),
  ],

  stable: () => [
    morningSky(470, 110),
    sea(0, 250, ['#F7C6CC', '#F3B5C6', '#E9A0B8']),
    path('M-10 330Q320 290 650 330V370H-10z', '#FFE0A3'),
    oval(320, 306, 96, 27, night[4]),
    path('M320 333a96 27 0 0 0 96 -27q-40 16 -130 14q14 12 34 13z', night[5]),
    oval(326, 258, 74, 25, violet[3]),
    oval(314, 214, 56, 22, '#9AA1C4'),
    oval(324, 176, 40, 18, coral[3]),
    oval(318, 145, 26, 14, amber[3]),
    oval(321, 121, 15, 10, white),
    sparks(white, [210, 120, 10], [440, 216, 9]),
  ],

  strategy: () => [
    plains.violet(),
    ...Array.from({ length: 8 }, (_, i) =>
      path(
        `M${100 + i * 55} 288H${155 + i * 55}L${(90 + i * 57.5 + 57.5 - 320) * 1.08 + 320} 324H${(90 + i * 57.5 - 320) * 1.08 + 320}z`,
        i % 2 ? night[5] : cream,
      ),
    ),
    put(
      220,
      300,
      { scale: 1.5 },
      path('M-30 0Q-28 -14 -18 -20L-12 -74H12L18 -20Q28 -14 30 0z', white),
      path('M-22 -74H22L16 -84H-16z', white),
      path('M-20 -84L-24 -112L-10 -100L0 -118L10 -100L24 -112L20 -84z', white),
      path('M4 -74H12L18 -20Q28 -14 30 0H10z', '#DAD5F3'),
    ),
    put(
      340,
      302,
      { scale: 1.3 },
      path(
        'M-28 0Q-26 -14 -16 -18C-18 -44 -8 -52 -2 -60L-24 -52Q-34 -60 -28 -70L-4 -98L2 -112L12 -98C34 -84 34 -44 18 -18Q26 -14 28 0z',
        night[5],
      ),
      circle(-4, -80, 3.5, white),
    ),
    put(
      440,
      302,
      { scale: 1.25 },
      path('M-24 0Q-22 -12 -12 -18L-7 -46H7L12 -18Q22 -12 24 0z', coral[3]),
      circle(0, -58, 17, coral[3]),
      box(-14, -46, 28, 7, 3, coral[4]),
    ),
  ],

  stretch: () => [
    room('#FFE9D6', '#E9C4A0', white, 280),
    pane(420, 50, 130, 120, within(box(420, 50, 130, 120, 0, white), daySky(510, 80), cloud(460, 130, 0.5))),
    rug(300, 318, 220, coral[2], coral[3]),
    line('M430 226Q490 190 470 130', amber[3], 17),
    line('M400 240V310M424 240V310', amber[4], 19),
    path(
      'M200 304C190 290 220 262 270 262C330 258 356 196 410 190C452 190 450 256 420 262C380 270 350 306 296 312z',
      amber[3],
    ),
    line('M230 300H136M250 310H160', amber[3], 18),
    put(
      214,
      262,
      { scale: 2, turn: -12 },
      path('M-14 -2L-13 -19L-3 -12H6L15 -19L16 -2C16 9 8 13 1 13C-7 13 -14 9 -14 -2z', amber[3]),
      path('M-11 -9L-11 -15L-5.5 -11.5zM13 -9L13 -15L8 -11.5z', coral[2]),
      line('M-6 -1q2.5 2.5 5 0M5 -1q2.5 2.5 5 0', night[6], 1.5),
      oval(2.5, 6, 3, 3.5, coral[4]),
    ),
  ],

  summit: (t, [, second = 0, third = 0]) => {
    const up = ease(t, 0, third - 0.1);
    const there = ease(t, third - 0.1, third + 0.4);
    const x = 128 + up * 194;
    const y = 322 - up * 187;
    return [
      morningSky(520, 130),
      cloud(110 + t * 4, 90, 0.9, white, '#FFF3D9'),
      mountain(560, 360, 420, 170, '#CDBFFF', '#BFAEFF'),
      mountain(60, 360, 300, 120, '#CDBFFF', '#BFAEFF'),
      mountain(330, 372, 620, 240, violet[3], violet[4]),
      cloud(520 - t * 6, 268, 1.3),
      cloud(110 + t * 5, 330, 1.5),
      put(
        x,
        y,
        { scale: 0.98, turn: there > 0 ? 0 : 6 },
        put(-13, -54, {}, box(-9, -14, 15, 28, 6, green[4])),
        person({
          coat: coral[3],
          sleeve: coral[4],
          hat: 'beanie',
          hatColor: amber[3],
          ...(there > 0
            ? {
                arms: [
                  [10, 20],
                  [150, 165],
                ],
              }
            : {
                ...walkingLimbs(t, 22, 1.1),
                arms: [
                  [20, 60],
                  [50, 84],
                ],
                holds: line('M2 -8L8 34', night[5], 2.4),
              }),
          mouth: there > 0 ? 'open' : 'smile',
        }),
      ),
      there > 0 ? put(347, 139, { scale: 1.15 * there }, flag(t, amber[3], 66)) : '',
      t > second
        ? bird(420 + (t - second) * 16, 84, 0.6, t) + bird(454 + (t - second) * 16, 100, 0.45, t, white, 0.4)
        : '',
    ];
  },

  survive: (t, [, , third = 0]) => [
    sky('#FFD9A8', { x: 470, y: 100, r: 42, color: white, glow: '#FFF3D9' }),
    hills(236, 18, '#F9B68C', 0.3, 460),
    hills(272, 16, '#F5A06B', 0.05, 400),
    hills(310, 14, '#EE8A52', 0.6, 560),
    line('M60 330l22 8l18 -6l26 12M470 336l24 -6l14 10l30 -4M210 350l20 -6l18 6', '#C9693A', 3),
    shadow(318, 334, 66, 0.18),
    put(310, 334, {}, cactus(1.75, ease(t, third - 0.2, third + 0.8))),
    put(
      560,
      326,
      { scale: 0.8 },
      path('M-40 0C-36 -26 -14 -36 6 -30C28 -30 40 -14 42 0z', '#C9693A'),
      path('M6 -30C28 -30 40 -14 42 0H14C22 -12 18 -24 6 -30z', '#A9532B'),
    ),
    put(120, 330, { scale: 0.6 }, path('M-40 0C-36 -26 -14 -36 6 -30C28 -30 40 -14 42 0z', '#C9693A')),
    t > third
      ? put(
          400 - Math.min(1, (t - third) / 1.4) * 40,
          146 + swing(t, 0.9, 6),
          { scale: 0.6 },
          path('M-2 0C-18 -20 -26 -8 -12 2zM2 0C18 -20 26 -8 12 2z', violet[3]),
          path('M0 2C-14 6 -14 16 -2 8zM0 2C14 6 14 16 2 8z', violet[2]),
          box(-1.8, -6, 3.6, 18, 1.8, night[5]),
        )
      : '',
    ...[0, 1, 2].map((i) =>
      line(`M${40 + i * 220 + swing(t, 4, 8, i * 0.3)} ${226 + i * 6}q18 -6 36 0t36 0`, white, 2.4, 'opacity="0.5"'),
    ),
  ],

  symbol: () => [
    sky('#BDE6FF', { x: 500, y: 80, r: 28, color: amber[3], glow: '#FFF3D9' }),
    cloud(120, 300, 1.3),
    cloud(540, 290, 1.1),
    put(
      310,
      196,
      { scale: 1.5 },
      path(
        'M10 16C20 -34 58 -70 104 -82C104 -66 98 -56 90 -50C94 -46 92 -38 84 -34C86 -26 78 -18 70 -16C66 0 50 18 34 22z',
        '#DAD5F3',
      ),
      path('M-44 36L-112 26L-100 44L-118 56L-98 62L-104 78L-36 58z', '#DAD5F3'),
      path('M-56 44C-40 14 4 6 40 4C44 -18 74 -20 80 -2L96 4L80 10C74 46 20 74 -26 62Q-48 58 -56 44z', white),
      path(
        'M24 24C10 -26 -24 -62 -72 -78C-72 -62 -66 -52 -58 -46C-62 -42 -60 -34 -52 -30C-54 -22 -46 -14 -38 -12C-34 6 -14 34 8 38z',
        white,
      ),
      path('M24 24Q10 42 -10 30Q10 30 16 4z', '#DAD5F3'),
      circle(68, -3, 3.5, night[6]),
      line('M94 6Q112 12 120 32', green[4], 4),
      path(
        'M104 10q14 -10 20 2q-10 8 -20 -2zM112 22q-12 4 -12 16q12 0 12 -16zM120 28q12 0 14 12q-12 2 -14 -12z',
        green[3],
      ),
    ),
  ],
};
