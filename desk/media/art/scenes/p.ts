import { bird, cat, penguin } from '../animals';
import { tent } from '../buildings';
import {
  amber,
  box,
  brown,
  circle,
  coral,
  cream,
  ease,
  green,
  grey,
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
import { blink, person, sittingLimbs, walkingLimbs } from '../people';
import {
  cloud,
  eveningSea,
  eveningSky,
  glitter,
  hills,
  houses,
  morningSky,
  mountain,
  nightSky,
  pine,
  plains,
  rain,
  sea,
  sky,
  tree,
} from '../places';
import { heart, puzzlePiece, sparks, suitcase } from '../things';
import { bus } from '../vehicles';

export const scenes: Record<string, Scene> = {
  passenger: () => [
    morningSky(560, 76),
    houses(286, ['#F7C6CC', '#FFD9DD', '#F3B5C6'], white, 26, 1, '#E9A0B8'),
    box(0, 284, 640, 90, 0, '#8E88B8'),
    box(0, 284, 640, 12, 0, '#C9C4E4'),
    put(250, 326, { scale: 2.1 }, bus(0)),
    put(
      500,
      340,
      { scale: 1.5 },
      person({ coat: coral[3], sleeve: coral[4], cut: 'bob', hair: brown, skirt: true, ...walkingLimbs(0.2, 20) }),
    ),
    put(544, 342, { scale: 0.5 }, suitcase(amber[3], amber[4])),
  ],

  patient: (t, [, , third = 0]) => {
    const bite = t > third - 0.3 ? Math.abs(swing(t, 0.5, 12)) : swing(t, 2.4, 2);
    const x = 438;
    return [
      eveningSky(480, 170),
      hills(232, 14, '#6C50E4', 0.3),
      sea(t, 236, eveningSea, 6),
      glitter(t, 480, 244, amber[2], 6),
      line('M60 250V370M170 262V370M250 268V370', wood[4], 11),
      path('M-10 248H286V264H-10z', wood[2]),
      path('M-10 258H286V264H-10z', wood[3]),
      put(
        206,
        258,
        { scale: 1.42 },
        person({
          coat: green[4],
          sleeve: green[5],
          hat: 'straw',
          hatColor: amber[2],
          beard: true,
          hair: grey,
          legs: sittingLimbs,
          arms: [
            [40, 82],
            [46, 86],
          ],
          tilt: t < third - 0.3 ? 5 : -3,
          eyes: t < third - 0.6 && t > 1.5 ? 'shut' : 'open',
          mouth: 'smile',
        }),
      ),
      line(`M246 196Q330 130 ${x - 24} ${130 + bite * 0.8}`, wood[4], 4),
      line(`M${x - 24} ${130 + bite * 0.8}Q${x + 2} 190 ${x} ${268 + bite}`, white, 1.5),
      oval(x, 282, 22 + bite * 0.8, 4, white, 'opacity="0.4"'),
      circle(x, 274 + bite, 8, white),
      path(`M${x - 8} ${274 + bite}a8 8 0 0 1 16 0z`, coral[3]),
      put(
        64,
        248,
        { scale: 0.72 },
        line('M-24 -40Q0 -74 24 -40', night[6], 3),
        path('M-24 -40H24L19 0H-19z', coral[3]),
      ),
      put(128, 250, { scale: 1.05 }, cat(amber[3], amber[4], swing(t, 2, 4))),
    ];
  },

  portable: () => [
    nightSky(0, 110, 76),
    ...[30, 560, 612].map((x, i) => pine(x, 300, 1.4 + i * 0.2, '#262A52', '#1F2245')),
    hills(300, 6, '#3A3F73', 0.2),
    put(470, 314, { scale: 1.1 }, tent()),
    put(
      270,
      306,
      {},
      line('M-76 -118V-150H76V-118', night[3], 8),
      line('M80 -112L116 -176', night[2], 4),
      box(-110, -120, 220, 124, 18, coral[3]),
      box(-110, -24, 220, 28, 12, coral[4]),
      circle(-56, -58, 40, cream),
      circle(-56, -58, 28, night[5]),
      circle(-56, -58, 10, amber[3]),
      box(6, -96, 86, 30, 6, cream),
      line('M40 -94V-68', coral[3], 4),
      circle(26, -40, 12, amber[3]),
      circle(68, -40, 12, white),
    ),
    line('M110 120q-14 18 0 36M88 108q-24 30 0 60', amber[2], 5),
  ],

  precious: () => [
    plains.violet(),
    circle(320, 236, 74, 'none', `stroke="${amber[3]}" stroke-width="19"`),
    path('M389 208A74 74 0 0 1 268 289', 'none', `stroke="${amber[4]}" stroke-width="19"`),
    path('M268 84H372L404 122L320 184L236 122z', '#BDEBFF'),
    path('M236 122H404L320 184z', '#8FD8FF'),
    path('M290 122L320 84L350 122L320 184z', white, 'opacity="0.7"'),
    path('M372 84L404 122L320 184L350 122z', '#5CB8EE'),
    sparks(white, [214, 70, 16], [436, 76, 13], [470, 160, 9]),
    sparks(amber[3], [160, 160, 11]),
  ],

  predict: (t, [, second = 0, third = 0]) => {
    const dark = ease(t, second, third + 0.4);
    return [
      sky('#CFC4FF'),
      box(0, 0, 640, 360, 0, '#7A80A6', `opacity="${(dark * 0.6).toFixed(2)}"`),
      cloud(660 - dark * 220, 84, 2.1, '#8A91B3', '#757CA1'),
      cloud(520 - dark * 320, 66, 1.7, '#9BA2C2', '#868DB0'),
      hills(262, 18, green[2], 0.2),
      hills(300, 12, green[3], 0.6),
      tree(590, 318, 1.1, green[3], green[4], swing(t, 1.6, 3 + dark * 3)),
      ...[0, 1, 2].map((i) =>
        bird(590 - ((t * 84 + i * 70) % 620), 252 + i * 15 + swing(t, 1.6, 9, i * 0.3), 0.55, t, night[5], i * 0.3),
      ),
      box(-10, 318, 350, 60, 0, wood[2]),
      box(-10, 318, 350, 9, 0, wood[1]),
      line('M306 318V70', white, 11),
      path('M-10 40L350 62V86L-10 70z', coral[3]),
      path('M-10 60L350 78V86L-10 70z', coral[4]),
      put(
        120,
        330,
        { scale: 1.4 },
        line('M-26 -54L-34 -104M-30 -46H26M-24 -46L-32 -2M22 -46L30 -2', wood[3], 7),
        person({
          coat: violet[3],
          cut: 'thin',
          hair: grey,
          glasses: true,
          beard: true,
          legs: sittingLimbs,
          arms: [[40, 80], t > second ? [96, 128] : [40, 76]],
          eyes: blink(t),
        }),
      ),
      put(
        234,
        332,
        { scale: 1.05 },
        person({
          coat: amber[3],
          sleeve: amber[4],
          cut: 'bob',
          hair: brown,
          skirt: true,
          tilt: -6,
          arms: [
            [10, 16],
            [t > third ? 92 : 14, t > third ? 100 : 24],
          ],
          mouth: t > third ? 'open' : 'smile',
          eyes: blink(t + 1),
        }),
      ),
      t > third - 0.3 ? within(path('M350 78H640V370H340V86z', white), rain(t, white)) : '',
    ];
  },

  preserve: () => [
    plains.cream(),
    box(80, 292, 480, 18, 9, wood[2]),
    ...[
      [180, coral[3], coral[4]],
      [320, amber[3], amber[4]],
      [460, violet[3], violet[4]],
    ].map(([x, color, shade], i) =>
      put(
        Number(x),
        292,
        {},
        box(-54, -138, 108, 138, 22, white, 'opacity="0.75"'),
        box(-46, -104, 92, 96, 16, String(color)),
        ...[
          [-22, -34],
          [6, -24],
          [24, -50],
          [-8, -66],
          [-28, -78],
          [16, -82],
        ].map(([dx = 0, dy = 0]) => circle(dx, dy, 13, String(shade))),
        box(-48, -160, 96, 28, 8, i === 1 ? coral[3] : green[3]),
        line('M-40 -116V-40', white, 6, 'opacity="0.7"'),
        box(-26, -70, 52, 34, 5, cream),
        heart(0, -52, 0.55, String(shade)),
      ),
    ),
  ],

  protect: (t) => [
    sky('#C9D6FF'),
    hills(232, 26, '#A9BCF2', 0.3),
    mountain(520, 290, 300, 130, '#DDE7FF', '#BFCDF6'),
    mountain(80, 290, 260, 90, '#DDE7FF', '#BFCDF6'),
    hills(290, 10, white, 0.1, 520),
    oval(322, 336, 170, 13, '#BFCDF6'),
    put(262, 336, { turn: swing(t, 1.8, 1.6) + 3 }, penguin(1.9)),
    put(382, 336, { flip: true, turn: -swing(t, 1.8, 1.6, 0.3) - 3 }, penguin(1.9)),
    put(324, 340 - Math.abs(swing(t, 0.8, 3)), { turn: swing(t, 0.8, 3) }, penguin(0.86, true)),
    put(520, 322, {}, penguin(1)),
    put(566, 328, { flip: true }, penguin(0.9)),
    ...scatter(60, 19).map(({ a, b, c }) => {
      const x = ((a * 760 + t * (150 + c * 120)) % 760) - 60;
      return circle(x, b * 360 + swing(t, 2, 9, c), 1.5 + c * 2.6, white);
    }),
  ],

  puzzle: () => [
    plains.night(),
    ...[0, 1, 2].flatMap((col) =>
      [0, 1].map((row) =>
        col === 2 && row === 1
          ? ''
          : box(
              170 + col * 92,
              96 + row * 92,
              90,
              90,
              8,
              [violet[3], coral[3], amber[3], green[3], violet[4]][(col * 2 + row) % 5] ?? '',
            ),
      ),
    ),
    ...[
      [262, 141, violet[3]],
      [354, 141, amber[3]],
      [262, 233, coral[3]],
    ].map(([x, y, color]) => circle(Number(x), Number(y), 17, String(color))),
    ...[
      [215, 188, violet[3]],
      [307, 188, amber[3]],
    ].map(([x, y, color]) => circle(Number(x), Number(y), 17, String(color))),
    put(470, 262, { turn: 18, scale: 0.86 }, puzzlePiece(violet[4])),
  ],
};
