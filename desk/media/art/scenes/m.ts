import { bird, dog, songbird, whale } from '../animals';
import {
  amber,
  box,
  brown,
  circle,
  coral,
  cream,
  ease,
  green,
  line,
  night,
  oval,
  path,
  put,
  type Scene,
  scatter,
  swing,
  violet,
  white,
  within,
  wood,
} from '../paint';
import { blink, halfPerson, person, skins } from '../people';
import {
  cloud,
  daySky,
  eveningSea,
  eveningSky,
  flower,
  hills,
  houses,
  morningSky,
  plains,
  sea,
  shadow,
  sky,
  tree,
} from '../places';
import { apple, pencil, snowman } from '../things';
import { bicycle, sailingBoat } from '../vehicles';

export const scenes: Record<string, Scene> = {
  magnificent: (t, [, second = 0]) => {
    const leap = Math.min(1, Math.max(0, (t - second + 0.35) / 2.7));
    const x = 210 + leap * 250;
    const y = 350 - Math.sin(leap * Math.PI) * 210;
    const splash = Math.max(0, (t - second - 2.1) / 1.2);
    return [
      morningSky(470, 120),
      cloud(150 + t * 3, 80, 0.9, white, '#FFF3D9'),
      sea(t, 236, ['#A99BFF'], 10),
      put(
        92,
        254 + swing(t, 2.4, 2.5),
        { scale: 0.95, turn: swing(t, 3, 3) },
        sailingBoat(
          white,
          coral[3],
          put(
            32,
            -12,
            { scale: 0.6 },
            halfPerson({
              coat: amber[3],
              sleeve: amber[4],
              arms:
                leap > 0
                  ? [
                      [150, 165],
                      [150, 165],
                    ]
                  : [
                      [10, 20],
                      [20, 40],
                    ],
            }),
          ),
        ),
      ),
      leap > 0 && leap < 1
        ? put(x, y, { scale: 1.2, turn: -52 + leap * 108 }, whale(violet[5], violet[1], swing(t, 1.5, 8)))
        : '',
      ...(leap > 0.05 && leap < 0.85
        ? scatter(16, 4).map(({ a, b, c }) =>
            circle(
              210 + leap * 60 + (a - 0.5) * 190,
              290 - Math.sin(Math.min(1, leap * 1.3 + b * 0.12) * Math.PI) * (30 + c * 70),
              2 + c * 4,
              white,
            ),
          )
        : []),
      ...(splash > 0 && splash < 1
        ? scatter(22, 7).map(({ a, b, c }) =>
            circle(
              460 + (a - 0.5) * (120 + splash * 200),
              310 - Math.sin(Math.min(1, splash + b * 0.1) * Math.PI) * (20 + c * 90),
              2 + c * 4.5,
              white,
            ),
          )
        : []),
      sea(t + 1, 282, ['#7659FF', '#6547EE', '#5638D6'], 14),
    ];
  },

  manufacture: () => [
    daySky(90, 66),
    cloud(420, 60, 0.9, white, '#E4DCFF'),
    cloud(500, 40, 1.1, white, '#E4DCFF'),
    box(430, 86, 34, 150, 3, coral[4]),
    box(486, 106, 34, 130, 3, coral[4]),
    path('M120 300V176L204 136V176L288 136V176L372 136V176H560V300z', violet[3]),
    ...[0, 1, 2, 3, 4, 5, 6].map((i) => box(144 + i * 58, 206, 34, 32, 4, amber[2])),
    box(120, 258, 440, 44, 0, violet[4]),
    box(0, 300, 640, 70, 0, '#CFC4FF'),
    box(40, 322, 560, 16, 8, night[5]),
    ...[110, 260, 410, 540].map((x, i) =>
      put(x, 322, { scale: 0.78 }, bicycle(0, [coral[3], green[4], amber[4], violet[3]][i])),
    ),
  ],

  measure: () => [
    plains.green(),
    put(
      320,
      214,
      { turn: -12 },
      box(-210, -34, 420, 68, 8, amber[3]),
      box(-210, 14, 420, 20, 8, amber[4]),
      line(Array.from({ length: 25 }, (_, i) => `M${-192 + i * 16} -32v${i % 4 ? 16 : 30}`).join(''), wood[4], 4),
    ),
    pencil(470, 214, -64, coral[3], 1.15),
    line('M128 108L420 46M128 108l22 -18M128 108l28 6M420 46l-22 18M420 46l-28 -6', violet[3], 6),
  ],

  melt: (t, [, second = 0]) => {
    const soft = ease(t, second - 0.4, second + 4.4);
    return [
      sky('#CDEBFF', { x: 130, y: 84, r: 32, color: amber[3], glow: '#FFF3D9' }),
      cloud(430 + t * 4, 76, 0.9),
      hills(262, 18, violet[2], 0.4),
      hills(296, 12, green[2], 0.1),
      tree(540, 318, 1.2, '#FFC2D0', '#FFA9B1', swing(t, 3, 2)),
      hills(322, 6, green[3], 0.5, 520),
      path('M160 352Q200 314 330 316T500 352z', white, `opacity="${(1 - soft * 0.55).toFixed(2)}"`),
      put(326, 338, { scale: 1.5 }, snowman(soft, t)),
      ...[
        [90, 346, coral[3]],
        [132, 354, amber[2]],
        [190, 350, white],
        [468, 352, coral[2]],
        [516, 348, violet[2]],
        [590, 354, amber[2]],
      ].map(([x, y, color], i) =>
        flower(
          Number(x),
          Number(y),
          ease(t, 0.4 + i * 0.7, 1.7 + i * 0.7) * 1.05,
          String(color),
          amber[3],
          swing(t, 3, 5, i * 0.2),
        ),
      ),
      put(552, 196, { scale: 0.95, flip: true }, songbird(violet[3], violet[2])),
    ];
  },

  memory: () => [
    plains.cream(),
    line('M-10 70Q320 130 650 66', wood[3], 4),
    ...[
      [130, 96, -6, 0],
      [320, 106, 3, 1],
      [510, 94, 7, 2],
    ].map(([x = 0, y = 0, turn = 0, kind = 0]) =>
      put(
        x,
        y,
        { turn },
        box(-72, 4, 150, 176, 5, night[6], 'opacity="0.1"'),
        box(-76, 0, 150, 176, 5, white),
        within(
          box(-64, 12, 126, 120, 0, white),
          `<g transform="translate(-108 12) scale(0.335)">${kind === 0 ? eveningSky(320, 200) + sea(0, 240, eveningSea) : kind === 1 ? daySky(480, 70) + hills(300, 20, green[3], 0.2) : morningSky(200, 90) + hills(280, 20, coral[2], 0.3)}</g>`,
          kind === 0
            ? put(-4, 124, { scale: 0.62 }, sailingBoat())
            : kind === 1
              ? put(-22, 136, { scale: 0.8 }, person({ coat: coral[3], sleeve: coral[4], cut: 'bob' })) +
                put(22, 136, { scale: 0.8, flip: true }, person({ coat: violet[3], hair: brown }))
              : put(0, 130, { scale: 1 }, dog(0, amber[3], amber[5])),
        ),
        box(-7, -16, 14, 30, 4, coral[3]),
      ),
    ),
  ],

  merchant: () => [
    daySky(560, 60),
    houses(300, ['#CFC4FF', '#DCD5FF', '#C3B6FF'], white, 23, 0.9, '#B5A5FF'),
    box(0, 296, 640, 70, 0, '#F4D9B8'),
    line('M150 110V320M490 110V320', wood[3], 10),
    put(
      320,
      316,
      { scale: 1.75 },
      person({
        coat: green[3],
        sleeve: green[4],
        hat: 'cap',
        hatColor: violet[3],
        beard: true,
        hair: brown,
        skin: skins[1],
        arms: [
          [20, 50],
          [60, 130],
        ],
      }),
    ),
    box(120, 228, 400, 24, 6, wood[2]),
    box(134, 250, 372, 82, 4, wood[3]),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      put(166 + i * 27, 216 - (i % 2) * 4, {}, i < 3 ? apple(13) : circle(0, 0, 13, amber[3])),
    ),
    ...[0, 1, 2].map((i) =>
      box(380 + i * 40, 190 - i * 6, 32, 38 + i * 6, 6, [violet[3], coral[3], green[3]][i] ?? ''),
    ),
    ...Array.from({ length: 8 }, (_, i) =>
      path(`M${120 + i * 50} 76H${170 + i * 50}V126a25 20 0 0 1 -50 0z`, i % 2 ? white : coral[3]),
    ),
    box(112, 66, 416, 16, 6, coral[4]),
  ],

  microscope: () => [
    plains.violet(),
    shadow(320, 318, 110),
    line('M296 104Q410 112 412 206Q410 274 350 300', night[4], 26),
    box(216, 296, 200, 24, 12, night[5]),
    box(216, 246, 150, 14, 6, night[5]),
    box(250, 238, 72, 9, 3, '#8FD8FF'),
    put(
      286,
      140,
      {},
      box(-22, -74, 44, 116, 10, white),
      box(5, -74, 17, 116, 8, '#DAD5F3'),
      box(-15, -100, 30, 32, 6, night[5]),
      box(-13, 40, 26, 30, 5, amber[3]),
      box(-22, -40, 44, 11, 0, violet[3]),
    ),
    circle(408, 222, 15, coral[3]),
    circle(150, 120, 40, white),
    circle(140, 112, 9, green[3]),
    circle(162, 124, 7, coral[3]),
    circle(146, 136, 6, violet[3]),
    circle(164, 102, 4, amber[3]),
  ],

  migrate: (t) => [
    eveningSky(440, 176),
    cloud(140 + t * 3, 80, 0.9, '#B9A8FF', '#A592FF'),
    cloud(560 + t * 2, 120, 0.7, '#FFB9C4', '#FFA9B1'),
    hills(258, 20, '#6C50E4', 0.1),
    hills(290, 16, '#5230C4', 0.5),
    tree(100, 320, 1.1, amber[4], amber[5], swing(t, 3, 2)),
    tree(160, 326, 0.8, coral[3], coral[4], swing(t, 3, 2, 0.4)),
    tree(570, 322, 1, amber[3], amber[4], swing(t, 3, 2, 0.2)),
    hills(326, 10, '#3A2199', 0.8, 500),
    ...[0, 1, 2, 3, 4, 5, 6].map((i) => {
      const side = i === 0 ? 0 : i % 2 ? 1 : -1;
      const back = Math.ceil(i / 2);
      return bird(250 + t * 30 - back * 46, 128 + t * 3 + side * back * 25, 0.95, t, white, i * 0.13);
    }),
    ...scatter(8, 2).map(({ a, b, c }) =>
      put(
        60 + a * 560 - t * 12,
        230 + ((b * 130 + t * 22) % 130),
        { turn: t * 70 + c * 360 },
        oval(0, 0, 5, 2.5, c > 0.5 ? amber[3] : coral[3]),
      ),
    ),
  ],

  miniature: () => [
    plains.amber(),
    box(120, 292, 400, 18, 9, wood[3]),
    path('M190 292L206 254H236L220 292zM410 292L426 254H456L440 292z', wood[2]),
    put(
      0,
      0,
      {},
      path(
        'M146 184Q146 110 220 110H404Q446 114 462 158H520V210H462Q446 254 404 258H220Q146 258 146 184z',
        '#D9F0FF',
        'opacity="0.85"',
      ),
      within(
        path('M146 184Q146 110 220 110H404Q446 114 462 158H520V210H462Q446 254 404 258H220Q146 258 146 184z', white),
        box(140, 216, 330, 50, 0, '#6C8BFF'),
      ),
      put(306, 214, { scale: 1.02 }, sailingBoat(cream, coral[3])),
      box(512, 154, 34, 60, 8, wood[2]),
      line('M176 158Q188 130 222 126H300', white, 8, 'opacity="0.85"'),
    ),
  ],

  mysterious: (t, [, second = 0, third = 0]) => {
    const show = ease(t, third - 0.2, third + 1);
    const glow = 0.6 + swing(t, 1.7, 0.2);
    const trunk = (x: number, w: number, color: string) => path(`M${x} 0H${x + w}L${x + w + 8} 340H${x - 8}z`, color);
    return [
      sky('#2B3A5E'),
      circle(390, 206, 150, green[2], `opacity="${(0.1 * glow).toFixed(2)}"`),
      circle(390, 206, 92, green[2], `opacity="${(0.2 * glow).toFixed(2)}"`),
      ...[70, 180, 260, 340, 440, 530, 600].map((x, i) => trunk(x, 16 + (i % 3) * 5, '#25324F')),
      circle(390, 206, 44, amber[1], `opacity="${((0.55 * glow + 0.2) * (1 - show)).toFixed(2)}"`),
      circle(390, 206, 20, white, `opacity="${(glow * (1 - show)).toFixed(2)}"`),
      ...scatter(30, 17).map(({ a, b, c }) => {
        const x = 390 + (a * 560 - 330) * show + swing(t, 2.5 + c, 13, b);
        const y = 206 + (b * 270 - 150) * show + swing(t, 2 + c, 10, a);
        return (
          circle(x, y, 8, amber[2], `opacity="${(0.3 * show).toFixed(2)}"`) +
          circle(x, y, 2.8, amber[1], `opacity="${Math.max(0, 0.75 + swing(t, 1.3, 0.25, c)).toFixed(2)}"`)
        );
      }),
      ...[-6, 120, 560].map((x, i) => trunk(x, 40 + i * 6, '#182238')),
      path(
        'M0 0H640V50Q600 96 550 54Q500 106 440 52Q390 92 330 46Q270 100 210 54Q150 104 100 56Q50 100 0 66z',
        '#182238',
      ),
      hills(326, 8, '#182238', 0.2),
      put(
        230,
        346,
        { scale: 1.28 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'bob',
          arms: [[10, 20], t > second ? [88, 96] : [20, 50]],
          mouth: show > 0.4 ? 'smile' : 'open',
        }),
      ),
      put(
        184,
        350,
        { scale: 1.05 },
        person({
          coat: violet[3],
          hair: brown,
          arms: [
            [40, 80],
            [60, 84],
          ],
          eyes: blink(t),
          mouth: show > 0.4 ? 'open' : 'flat',
        }),
      ),
    ];
  },
};
