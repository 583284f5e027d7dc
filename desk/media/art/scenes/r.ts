import { butterfly, cat } from '../animals';
import { cottage } from '../buildings';
import {
  amber,
  box,
  brown,
  circle,
  coral,
  ease,
  green,
  line,
  night,
  oval,
  path,
  put,
  type Scene,
  swing,
  violet,
  white,
  wood,
} from '../paint';
import { blink, person, sittingLimbs, skins } from '../people';
import {
  cloud,
  curtains,
  daySky,
  flower,
  hills,
  houses,
  morningSky,
  mountain,
  pine,
  plains,
  shadow,
  sky,
  stars,
  tree,
} from '../places';
import { bunting, drum, guitar, ladder } from '../things';

export const scenes: Record<string, Scene> = {
  recycle: () => [
    plains.green(),
    shadow(320, 320, 210),
    ...[
      [170, violet[3], violet[4]],
      [320, amber[3], amber[4]],
      [470, green[3], green[4]],
    ].map(([x, color, shade], i) =>
      put(
        Number(x),
        318,
        {},
        i === 0
          ? put(0, -152, { turn: -14 }, box(-26, -34, 52, 66, 4, white), line('M-14 -18H14M-14 -4H14', night[2], 4))
          : i === 1
            ? put(4, -150, { turn: 12 }, path('M-9 -54H9V-30Q22 -20 22 0V40H-22V0Q-22 -20 -9 -30z', '#8FE0C8'))
            : put(0, -146, { turn: -10 }, box(-20, -34, 40, 60, 8, coral[3]), box(-20, -16, 40, 20, 0, white)),
        path('M-54 -130H54L44 0H-44z', String(color)),
        path('M22 -130H54L44 0H16z', String(shade)),
        box(-60, -140, 120, 20, 8, String(shade)),
        put(
          0,
          -62,
          {},
          ...[0, 120, 240].map((turn) =>
            put(0, 0, { turn }, line('M-14 -21Q0 -30 14 -20', white, 6.5), path('M10 -32L25 -14L5 -12z', white)),
          ),
        ),
      ),
    ),
  ],

  reflect: (t) => {
    const shore = [40, 92, 140, 500, 552, 606];
    const woods = shore.map((x, i) => pine(x, 226, 0.95 + ((i * 3) % 4) * 0.16, '#232A55', '#1C2248')).join('');
    return [
      sky('#2E3468', { x: 322, y: 92, r: 36, color: amber[1], glow: '#7A6FE0' }),
      stars(t, 50, 8, 190),
      mountain(180, 228, 330, 110, '#3C4280', '#343A74', '#5A61A8'),
      mountain(470, 228, 380, 130, '#3C4280', '#343A74', '#5A61A8'),
      woods,
      box(0, 224, 640, 140, 0, '#343B78'),
      put(0, 450, { fade: 0.5 }, `<g transform="scale(1 -1)">${woods}</g>`),
      oval(322, 304, 62, 46, '#7A6FE0', 'opacity="0.35"'),
      ...[0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => {
        const w = 2 * Math.sqrt(Math.max(0, 1 - ((i - 4) / 4.6) ** 2)) * (36 + i * 1.5);
        return box(
          322 - w / 2 + swing(t, 2.6, 3 + i * 0.7, i * 0.19),
          270 + i * 8,
          w,
          4.8,
          2.4,
          amber[1],
          `opacity="${(1 - i * 0.05).toFixed(2)}"`,
        );
      }),
      ...[0, 1, 2].map((i) =>
        oval(
          322,
          306,
          ((t * 26 + i * 60) % 180) + 50,
          (((t * 26 + i * 60) % 180) + 50) * 0.22,
          'none',
          `stroke="#8F86E8" stroke-width="1.6" opacity="${(0.5 * (1 - ((t * 26 + i * 60) % 180) / 180)).toFixed(2)}"`,
        ),
      ),
      path('M-10 350Q160 330 300 352T650 346V370H-10z', '#1C2248'),
      put(
        150,
        350,
        { scale: 1.05 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'bob',
          legs: sittingLimbs,
          arms: [
            [30, 60],
            [40, 70],
          ],
          tilt: -6,
          eyes: blink(t),
        }),
      ),
    ];
  },

  remote: () => [
    morningSky(150, 96),
    mountain(470, 330, 520, 250, violet[3], violet[4]),
    mountain(200, 330, 460, 190, '#9A86FF', '#8A74FA'),
    cloud(420, 200, 1.2),
    cloud(140, 236, 1),
    path('M-10 310Q200 270 400 304T650 290V370H-10z', green[3]),
    put(330, 298, { scale: 0.82 }, cottage()),
    pine(270, 302, 0.7),
    pine(400, 304, 0.9),
    pine(432, 308, 0.6),
    path('M330 300Q310 320 350 336Q390 352 340 372H372Q420 350 376 332Q344 318 346 300z', '#FFF3D9'),
  ],

  rescue: (t, [, second = 0, third = 0, fourth = 0]) => {
    const rise = ease(t, third - 0.2, third + 2.2);
    const saved = ease(t, fourth, fourth + 0.8);
    const up = rise * 118 - ease(t, fourth + 0.9, fourth + 3.6) * 70;
    const set = ease(t, second - 0.2, second + 0.8);
    return [
      daySky(90, 70),
      cloud(210 + t * 3, 80, 0.8),
      houses(306, ['#CFC4FF', '#DCD5FF', '#C3B6FF'], white, 6, 0.8, '#B5A5FF'),
      box(0, 302, 640, 70, 0, green[3]),
      line('M0 344H640', '#FFF3D9', 18),
      put(
        430,
        336,
        {},
        path('M-22 0L-13 -200H13L24 0z', wood[3]),
        path('M4 0L6 -200H13L24 0z', wood[4]),
        line('M-4 -118L-84 -150', wood[3], 12),
      ),
      put(
        450,
        130,
        { scale: 2.25, turn: swing(t, 3, 1) },
        path(
          'M-34 4a22 22 0 0 1 -2 -40a32 32 0 0 1 60 -12a25 25 0 0 1 12 47a22 22 0 0 1 -32 7a24 24 0 0 1 -38 -2z',
          green[3],
        ),
        path(
          'M-34 4a22 22 0 0 1 -14 -10q30 10 48 -6q12 14 38 -4q6 -14 -4 -34a25 25 0 0 1 2 49a22 22 0 0 1 -32 7a24 24 0 0 1 -38 -2z',
          green[4],
        ),
      ),
      set > 0 ? put(318 - (1 - set) * 60, 338, { turn: 6 + (1 - set) * -40, scale: 1.2 }, ladder(168)) : '',
      saved < 0.5 ? put(352, 190, { scale: 1 }, cat(amber[3], amber[4], swing(t, 0.9, 4), swing(t, 1.4, 8))) : '',
      put(
        296 + up * 0.1,
        334 - up,
        { scale: 1.3 },
        person({
          coat: night[5],
          sleeve: night[6],
          trousers: night[5],
          hat: 'helmet',
          hatColor: coral[3],
          skin: skins[1],
          ...(rise > 0 && rise < 1
            ? {
                legs: [
                  [50 + swing(t, 0.8, 26), -20],
                  [50 - swing(t, 0.8, 26), -20],
                ],
              }
            : {}),
          arms:
            saved > 0.5
              ? [
                  [60, 100],
                  [50, 110],
                ]
              : rise > 0
                ? [
                    [110 + swing(t, 0.8, 20), 130],
                    [110 - swing(t, 0.8, 20), 130],
                  ]
                : [
                    [10, 20],
                    [20, 40],
                  ],
        }),
        line('M-11 -48H11', amber[3], 4),
        saved >= 0.5 ? put(22, -52, { scale: 0.72 }, cat(amber[3], amber[4], swing(t, 1.6, 3))) : '',
      ),
      put(
        150,
        344,
        { scale: 1.15 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'long',
          hair: brown,
          skirt: true,
          tilt: -10,
          arms:
            saved > 0.5
              ? [
                  [150, 168],
                  [150, 168],
                ]
              : [
                  [50, 150],
                  [50, 150],
                ],
          mouth: saved > 0.5 ? 'open' : 'flat',
          eyes: blink(t),
        }),
      ),
    ];
  },

  reveal: () => [
    daySky(320, 76),
    hills(250, 14, green[2], 0.2),
    hills(286, 10, green[3], 0.6),
    tree(250, 300, 1.2),
    tree(410, 296, 1),
    ...[
      [220, coral[3]],
      [270, white],
      [330, amber[3]],
      [390, coral[2]],
      [430, violet[2]],
    ].map(([x, color], i) => flower(Number(x), 350 - (i % 2) * 8, 1.35, String(color), amber[4])),
    butterfly(330, 190, 0.8, violet[3], violet[2]),
    curtains(),
  ],

  rhythm: (t) => {
    const beat = Math.abs(swing(t, 0.96, 1));
    return [
      sky('#5B43D8'),
      circle(320, 230, 230, '#7659FF'),
      circle(320, 230, 150, '#8D74FF'),
      houses(296, ['#3F2BA8', '#4A35B8', '#38249A'], amber[2], 16, 0.9),
      bunting(20),
      box(0, 294, 640, 80, 0, '#2E1F80'),
      oval(320, 330, 250, 24, '#3F2BA8'),
      put(
        128,
        336,
        { scale: 1.35 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          skin: skins[3],
          cut: 'curly',
          arms: [
            [50, 84 + swing(t, 0.48, 26)],
            [56, 84 - swing(t, 0.48, 26)],
          ],
          mouth: 'open',
          tilt: swing(t, 0.96, 5),
        }),
        put(32, 0, { scale: 0.95 }, drum(amber[3])),
      ),
      put(
        512,
        338,
        { scale: 1.35, flip: true },
        person({
          coat: green[3],
          sleeve: green[4],
          hat: 'cap',
          hatColor: white,
          arms: [
            [46, 100],
            [26 + swing(t, 0.48, 9), 70 + swing(t, 0.48, 9)],
          ],
          tilt: swing(t, 0.96, 5),
        }),
        put(16, -46, { scale: 0.5, turn: 42 }, guitar()),
      ),
      put(
        270 + swing(t, 1.92, 14),
        344 - beat * 9,
        { scale: 1.42 },
        person({
          coat: amber[3],
          sleeve: amber[4],
          cut: 'long',
          hair: brown,
          skirt: true,
          arms: [
            [130 + swing(t, 0.96, 24), 160],
            [130 - swing(t, 0.96, 24), 160],
          ],
          legs: [
            [-10 + swing(t, 0.96, 16), -24],
            [10 + swing(t, 0.96, 14), 0],
          ],
          mouth: 'open',
        }),
      ),
      put(
        372 - swing(t, 1.92, 14),
        346 - (1 - beat) * 9,
        { scale: 1.42, flip: true },
        person({
          coat: white,
          sleeve: '#DAD5F3',
          hair: night[6],
          skin: skins[1],
          arms: [
            [130 - swing(t, 0.96, 24), 160],
            [130 + swing(t, 0.96, 24), 160],
          ],
          legs: [
            [-10 - swing(t, 0.96, 16), -24],
            [10 - swing(t, 0.96, 14), 0],
          ],
        }),
      ),
      ...[0, 1, 2, 3].map((i) => {
        const up = (t * 0.34 + i * 0.25) % 1;
        return put(
          i % 2 ? 470 + i * 10 : 160 + i * 10,
          200 - up * 120,
          { turn: swing(t, 1.4, 12, i * 0.3), fade: Math.sin(up * Math.PI), scale: 1.25 },
          oval(-5, 0, 7, 5, white),
          line('M1 -1V-26Q8 -22 12 -14', white, 3.4),
        );
      }),
    ];
  },

  route: () => [
    plains.amber(),
    ...[0, 1, 2, 3].map((i) =>
      path(
        `M${120 + i * 100} ${i % 2 ? 86 : 66}L${220 + i * 100} ${i % 2 ? 66 : 86}V${i % 2 ? 286 : 306}L${120 + i * 100} ${i % 2 ? 306 : 286}z`,
        i % 2 ? '#B4EFDB' : green[1],
      ),
    ),
    path('M120 200Q220 170 300 220T520 200V230Q420 270 300 250T120 232z', '#8FA8FF'),
    line('M170 264Q190 190 260 186T360 142T452 128', coral[3], 8, 'stroke-dasharray="1 17"'),
    circle(170, 266, 13, night[5]),
    circle(170, 266, 5, white),
    put(
      456,
      126,
      { scale: 1.5 },
      path('M0 0C-22 -28 -26 -38 -26 -48a26 26 0 0 1 52 0C26 -38 22 -28 0 0z', coral[3]),
      circle(0, -48, 10, white),
    ),
    pine(256, 140, 0.6),
    pine(284, 146, 0.5),
    tree(410, 286, 0.55),
  ],
};
