import { cat, duck, fish, songbird } from '../animals';
import { cottage } from '../buildings';
import {
  amber,
  box,
  brown,
  circle,
  coral,
  cream,
  type Drawing,
  ease,
  green,
  grey,
  lamplight,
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
import { blink, person, skins, walkingLimbs } from '../people';
import {
  cloud,
  daySea,
  daySky,
  eveningSea,
  eveningSky,
  glitter,
  ground,
  hills,
  morningSky,
  mountain,
  nightSky,
  pane,
  plains,
  room,
  rug,
  sea,
  shadow,
  sky,
  skyline,
  tree,
} from '../places';
import { bunting, cactus, cake, pottedPlant, puzzlePiece, sparks } from '../things';
import { toyBalloon } from '../vehicles';

const confetti = (t: number, from: number): Drawing =>
  t < from
    ? ''
    : scatter(46, 8)
        .map(({ a, b, c }, i) => {
          const y = -20 - b * 150 + (t - from) * (95 + c * 60);
          const color = [coral[3], amber[3], green[3], violet[3], white][i % 5] ?? white;
          return put(
            a * 640 + swing(t, 1.6, 12, c),
            y,
            { turn: t * 160 * (c - 0.5) + c * 360 },
            box(-4, -2.5, 8, 5, 1.5, color),
          );
        })
        .join('');

function toyPair(t: number): Drawing {
  return [
    [70, 150, coral[3], '#FFC9CF'],
    [112, 128, amber[3], cream],
    [560, 138, green[3], green[1]],
    [596, 166, violet[3], violet[2]],
  ]
    .map(([x, y, color, shine], i) =>
      put(
        Number(x),
        Number(y) + swing(t, 3, 4, i * 0.3),
        { scale: 0.95, turn: swing(t, 3.4, 4, i * 0.2) },
        toyBalloon(String(color), String(shine), 130),
      ),
    )
    .join('');
}

const gear = (x: number, y: number, r: number, color: string, hole: string, turn = 0): Drawing =>
  put(
    x,
    y,
    { turn },
    ...Array.from({ length: 8 }, (_, i) =>
      put(0, 0, { turn: i * 45 }, box(-r * 0.17, -r * 1.22, r * 0.34, r * 0.5, r * 0.08, color)),
    ),
    circle(0, 0, r, color),
    circle(0, 0, r * 0.42, hole),
  );

const bubble = (x: number, y: number, w: number, h: number, color: string, flip = false): Drawing =>
  put(
    x,
    y,
    { flip },
    box(-w / 2, -h / 2, w, h, 22, color),
    path(`M${-w / 2 + 20} ${h / 2 - 6}L${-w / 2 + 4} ${h / 2 + 24}L${-w / 2 + 52} ${h / 2 - 4}z`, color),
  );

export const scenes: Record<string, Scene> = {
  calm: (t) => [
    morningSky(320, 150),
    mountain(120, 232, 420, 140, '#F3B5C6', '#E9A0B8', '#FFE3E5'),
    mountain(520, 232, 460, 170, '#D9A4D8', '#C98FCD', '#FFE3E5'),
    box(0, 230, 640, 130, 0, '#F7C6CC'),
    put(
      0,
      462,
      {},
      `<g transform="scale(1 -1)" opacity="0.45">${mountain(120, 232, 420, 110, '#F3B5C6', '#E9A0B8', '#FFE3E5')}${mountain(520, 232, 460, 140, '#D9A4D8', '#C98FCD', '#FFE3E5')}</g>`,
    ),
    glitter(t, 320, 238, amber[2], 6),
    line(`M${60 + t * 9} 318h64M${190 + t * 9} 298h58M${96 + t * 9} 326h30`, white, 2.4, 'opacity="0.7"'),
    duck(210 + t * 9, 288, 0.95),
    duck(150 + t * 9, 306, 0.62, amber[2], amber[3]),
    duck(112 + t * 9, 310, 0.62, amber[2], amber[3]),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      put(
        520 + i * 17,
        366,
        { turn: swing(t, 4, 2, i * 0.1) + (i - 3) * 2 },
        line(`M0 0V${-74 - (i % 3) * 16}`, green[5], 3.4),
        box(-4, -92 - (i % 3) * 16, 8, 26, 4, wood[3]),
      ),
    ),
    path('M470 360Q560 336 650 348V360z', green[5]),
  ],

  capture: (t, [, second = 0, third = 0]) => {
    const flash = Math.max(0, 1 - Math.abs(t - third + 0.25) / 0.18);
    return [
      eveningSky(300, 186),
      sea(t, 222, eveningSea),
      glitter(t, 300, 228, amber[2], 5),
      path('M-10 300Q220 262 650 304V370H-10z', '#FFDC93'),
      path('M-10 326Q260 296 650 330V370H-10z', '#FFCB6B'),
      shadow(170, 334, 34),
      shadow(452, 336, 40),
      put(
        170,
        334,
        { scale: 1.35 },
        person({
          coat: night[5],
          sleeve: night[6],
          trousers: violet[4],
          skin: skins[1],
          arms: [
            [70, 132],
            [62, 128],
          ],
          tilt: 2,
          holds: box(-4, -9, 19, 13, 3, night[6]) + circle(15, -2.5, 5, night[4]) + circle(15.5, -2.5, 2.6, '#8FD8FF'),
        }),
      ),
      put(
        428,
        336,
        { scale: 1.3, flip: true },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'long',
          hair: brown,
          skirt: true,
          arms: [
            [20, 30],
            [second < t ? 150 : 20, second < t ? 168 : 60],
          ],
          eyes: blink(t),
        }),
      ),
      put(
        482,
        338,
        { scale: 1.05, flip: true },
        person({
          coat: green[3],
          sleeve: green[4],
          hair: night[6],
          hat: 'cap',
          hatColor: amber[3],
          arms: [
            [10, 30],
            [20, 90],
          ],
          eyes: blink(t + 1.3),
        }),
      ),
      flash > 0 ? box(0, 0, 640, 360, 0, white, `opacity="${(flash * 0.75).toFixed(2)}"`) : '',
    ];
  },

  celebrate: (t, [, , third = 0]) => {
    const lit = ease(t, third, third + 0.5);
    return [
      room('#3F3578', '#2E2760', '#574B9A', 292),
      box(0, 0, 640, 360, 0, violet[3], `opacity="${(lit * 0.55).toFixed(2)}"`),
      bunting(22),
      toyPair(t),
      circle(320, 190, 190, lamplight, 'opacity="0.14"'),
      circle(320, 190, 130, lamplight, 'opacity="0.18"'),
      put(
        180,
        322,
        { scale: 1.3 },
        person({
          coat: green[3],
          sleeve: green[4],
          hair: brown,
          hat: 'party',
          hatColor: amber[3],
          arms: [
            [70, 120 + swing(t, 0.5, 14) * lit],
            [80, 130 + swing(t, 0.5, 14) * lit],
          ],
          eyes: blink(t),
        }),
      ),
      put(
        322,
        330,
        { scale: 1.55 },
        person({
          coat: amber[3],
          sleeve: amber[4],
          cut: 'bun',
          hair: grey,
          glasses: true,
          skirt: true,
          arms: [
            [20, 60],
            [30, 70],
          ],
          mouth: t > third ? 'open' : 'smile',
        }),
      ),
      put(
        462,
        324,
        { scale: 1.15, flip: true },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'curly',
          skin: skins[2],
          hat: 'party',
          hatColor: violet[3],
          arms: [
            [70, 120 + swing(t, 0.5, 14, 0.5) * lit],
            [80, 130 + swing(t, 0.5, 14, 0.5) * lit],
          ],
          eyes: blink(t + 0.7),
        }),
      ),
      path('M60 306H580L600 370H40z', '#8F7BE8'),
      path('M60 306H580L584 318H56z', '#A592FF'),
      put(320, 346, { scale: 0.92 }, cake(t, 3)),
      confetti(t, third),
    ];
  },

  climate: () => [
    sky('#BDE6FF', { x: 150, y: 90, r: 34, color: amber[3], glow: '#FFF3D9' }),
    cloud(480, 100, 1.4, white, '#DDE7FF'),
    ...[430, 470, 510, 550].map((x, i) => line(`M${x} ${126 + (i % 2) * 12}l-6 24`, violet[3], 5)),
    sea(0, 268, daySea),
    path('M130 290Q320 196 520 290Q320 322 130 290z', '#FFE0A3'),
    line('M300 250Q312 180 356 136', wood[3], 13),
    ...[-150, -105, -60, -10, 35].map((turn) =>
      put(356, 134, { turn }, path('M0 0Q34 -28 82 -6Q40 -4 0 10z', turn > -100 ? green[4] : green[3])),
    ),
    circle(350, 146, 8, wood[4]),
    circle(364, 150, 8, wood[4]),
    put(420, 268, { scale: 0.75 }, cottage()),
  ],

  collapse: (t, [, second = 0]) => {
    const fall = Math.max(0, t - second - 1.1);
    const colors = [violet[3], amber[3], green[3], coral[3], violet[3], amber[3], coral[3]];
    const lean = t < second + 1.1 ? ease(t, second - 0.5, second + 1.1) * 4 + swing(t, 0.9, 1) : 4;
    return [
      room('#E6DFFF', '#F4D9B8', white, 282),
      pane(
        70,
        60,
        110,
        110,
        box(70, 60, 110, 110, 0, '#BDE6FF') + within(box(70, 60, 110, 110, 0, white), cloud(120 + t * 3, 130, 0.6)),
      ),
      rug(360, 326, 190, '#B5A5FF', '#A08DFF'),
      put(
        190,
        332,
        { scale: 1.35 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'bob',
          hair: brown,
          legs: [
            [86, -60],
            [92, -52],
          ],
          arms: [[60, 96], fall > 0 ? [150, 170] : [70, 104]],
          mouth: fall > 0 ? 'open' : 'smile',
          eyes: blink(t),
        }),
      ),
      ...colors.map((color, i) => {
        const size = 34;
        const rest = Math.min(1, fall * 1.7 - (6 - i) * 0.07);
        const drop = rest > 0 ? rest * rest : 0;
        const away = (i % 2 ? 1 : -0.55) * (i + 1) * 13 * Math.sqrt(Math.max(0, rest));
        const tall = 324 - size / 2 - i * size;
        const land = 324 - size / 2 - (i === 3 || i === 5 ? size * 0.9 : 0) + (i % 3) * 5;
        const slide = Math.sin((lean * Math.PI) / 180) * (324 - tall);
        return put(
          390 + slide + away,
          i === 0 ? tall : tall + (land - tall) * drop,
          { turn: lean * 0.8 * (1 - drop) + drop * i * (i % 2 ? 33 : -41) * (i === 0 ? 0 : 1) },
          box(-size / 2, -size / 2, size, size, 6, color),
          box(-size / 2 + 8, -size / 2 + 8, size - 16, size - 16, 4, white, 'opacity="0.28"'),
        );
      }),
    ];
  },

  combine: () => [
    plains.violet(),
    put(232, 196, { scale: 1.15, turn: -5 }, puzzlePiece(violet[3])),
    put(428, 176, { scale: 1.15, turn: 12 }, puzzlePiece(amber[3])),
    line('M320 92v-26M352 100l12 -22M288 100l-12 -22', coral[3], 7),
  ],

  communicate: () => [
    plains.violet(),
    put(
      160,
      340,
      { scale: 2.1 },
      person({
        coat: coral[3],
        sleeve: coral[4],
        cut: 'curly',
        hair: brown,
        mouth: 'open',
        arms: [
          [10, 20],
          [70, 120],
        ],
      }),
    ),
    put(
      482,
      340,
      { scale: 2.1, flip: true },
      person({
        coat: green[3],
        sleeve: green[4],
        cut: 'bob',
        skin: skins[1],
        arms: [
          [10, 20],
          [60, 110],
        ],
      }),
    ),
    bubble(258, 82, 130, 72, white),
    bubble(400, 130, 118, 64, violet[3], true),
    circle(228, 82, 8, coral[3]),
    circle(258, 82, 8, coral[3]),
    circle(288, 82, 8, coral[3]),
    line('M366 122q16 -13 32 0t32 0M376 140q12 -9 24 0t24 0', white, 5),
  ],

  compass: () => [
    plains.amber(),
    circle(320, 66, 15, 'none', `stroke="${amber[4]}" stroke-width="8"`),
    circle(320, 194, 118, amber[4]),
    circle(320, 194, 100, cream),
    ...Array.from({ length: 12 }, (_, i) =>
      put(320, 194, { turn: i * 30 }, line(`M0 -88V${i % 3 ? -80 : -72}`, i % 3 ? night[2] : night[5], 5)),
    ),
    put(
      320,
      194,
      { turn: 28 },
      path('M0 -66L17 0H-17z', coral[3]),
      path('M0 66L17 0H-17z', night[5]),
      path('M0 -66L17 0H0zM0 66L17 0H0z', night[6], 'opacity="0.2"'),
    ),
    circle(320, 194, 8, white),
  ],

  compete: () => [
    daySky(90, 66),
    skyline(206, violet[2], 9, 40),
    box(0, 200, 640, 170, 0, coral[3]),
    line('M-10 236H650M-10 284H650M-10 340H650', white, 4),
    ...[
      [170, 280, coral[4], violet[3], 0],
      [320, 326, amber[4], amber[3], 2],
      [474, 272, green[4], green[3], 3],
    ].map(([x, y, sleeve, coat, skin], i) =>
      put(
        Number(x),
        Number(y),
        { scale: 1.35 + (i === 1 ? 0.2 : 0), turn: 7 },
        person({
          coat: String(coat),
          sleeve: String(sleeve),
          skin: skins[Number(skin)] ?? skins[0],
          cut: i === 1 ? 'bun' : 'short',
          ...walkingLimbs(0.22 + i * 0.5, 46),
          mouth: i ? 'smile' : 'open',
        }),
      ),
    ),
  ],

  complex: () => [
    plains.night(),
    gear(250, 206, 70, violet[3], '#C3C9E0', 10),
    gear(388, 146, 50, amber[3], '#C3C9E0', 28),
    gear(396, 262, 40, coral[3], '#DDE1F0', 8),
    gear(480, 206, 32, green[3], '#DDE1F0', 20),
    gear(160, 110, 34, night[4], '#DDE1F0', 4),
  ],

  compose: () => [
    plains.violet(),
    line(
      'M90 96Q320 56 550 96M90 118Q320 78 550 118M90 140Q320 100 550 140M90 162Q320 122 550 162',
      violet[3],
      3.4,
      'opacity="0.6"',
    ),
    ...[
      [180, 128, coral[3]],
      [268, 96, night[5]],
      [360, 116, night[5]],
      [452, 84, amber[4]],
    ].map(([x, y, color]) =>
      put(
        Number(x),
        Number(y),
        {},
        line('M14 0V-54Q34 -48 36 -26', String(color), 6.5),
        put(2, 2, { turn: -18 }, oval(0, 0, 15, 11, String(color))),
      ),
    ),
    box(110, 216, 420, 150, 12, night[6]),
    ...Array.from({ length: 10 }, (_, i) => box(122 + i * 39.8, 232, 37, 138, 5, i === 3 ? amber[2] : white)),
    ...[0, 1, 3, 4, 5, 7, 8].map((i) => box(148 + i * 39.8, 232, 24, 76, 4, night[5])),
  ],

  connect: (t, [, second = 0]) => {
    const built = ease(t, second - 0.6, second + 1.2);
    const walk = Math.max(0, t - second - 0.8);
    const reach = 128 * built;
    const arch = 'M178 262Q320 150 462 262V280Q320 190 178 280z';
    return [
      daySky(330, 70),
      cloud(90 + t * 4, 74, 0.8),
      cloud(560 - t * 3, 100, 0.9),
      hills(246, 22, violet[2], 0.2),
      sea(t, 284, ['#8F7BFF', '#7659FF', '#6547EE'], 12),
      path('M-10 236Q120 222 196 262Q210 300 190 370H-10z', green[3]),
      path('M650 236Q520 222 444 262Q430 300 450 370H650z', green[3]),
      path('M-10 300Q100 290 196 330L190 370H-10zM650 300Q540 290 444 330L450 370H650z', green[4]),
      put(52, 246, { scale: 0.8 }, cottage()),
      put(122, 246, { scale: 0.66 }, cottage(cream, amber[3])),
      put(586, 246, { scale: 0.8 }, cottage(cream, violet[3])),
      put(518, 248, { scale: 0.66 }, cottage(cream, coral[3])),
      within(
        box(178, 100, 14 + reach, 200, 0, white) + box(448 - reach, 100, 14 + reach, 200, 0, white),
        path(arch, wood[2]),
        path('M178 272Q320 182 462 272V280Q320 190 178 280z', wood[3]),
        line('M178 244Q320 130 462 244', wood[3], 4.5),
        ...[200, 230, 260, 290, 320, 350, 380, 410, 440].map((x) => {
          const y = 262 - 56 * (1 - ((x - 320) / 142) ** 2);
          return line(`M${x} ${y}v-20`, wood[3], 4);
        }),
      ),
      ...[0, 1].map((i) => {
        const x = i ? 470 - walk * 30 : 170 + walk * 30;
        const y = 264 - Math.max(0, 56 * (1 - ((x - 320) / 142) ** 2));
        return put(
          x,
          y,
          { scale: 0.62, flip: i === 1 },
          person(
            i
              ? {
                  coat: amber[3],
                  sleeve: amber[4],
                  cut: 'bun',
                  hair: grey,
                  skirt: true,
                  ...(walk > 0 ? walkingLimbs(t, 18) : {}),
                }
              : {
                  coat: coral[3],
                  sleeve: coral[4],
                  hat: 'straw',
                  hatColor: amber[2],
                  ...(walk > 0 ? walkingLimbs(t, 18) : {}),
                },
          ),
        );
      }),
    ];
  },

  conserve: () => [
    plains.green(),
    box(60, 104, 90, 46, 8, night[3]),
    box(136, 90, 22, 74, 8, night[4]),
    path('M150 108H330Q400 108 400 178V196H346V184Q346 156 318 156H150z', '#9AA1C4'),
    path('M150 140H318Q346 146 346 184V196H362Q364 146 330 134H150z', night[3]),
    box(338, 192, 70, 16, 7, night[4]),
    box(240, 70, 20, 42, 4, night[4]),
    box(198, 54, 104, 22, 11, coral[3]),
    path('M374 230Q406 272 406 292a32 32 0 0 1 -64 0Q342 272 374 230z', violet[3]),
    line('M358 292q2 14 14 17', white, 6),
  ],

  construct: () => [
    daySky(90, 70),
    skyline(330, violet[2], 12, 90),
    line('M470 340V60M494 340V60M470 320L494 290L470 260L494 230L470 200L494 170L470 140L494 110L470 80', amber[4], 5),
    line('M260 74H560M482 30L300 72M482 30L552 72M482 30V74', amber[4], 6),
    box(530, 74, 34, 28, 4, night[4]),
    line('M318 76V140', night[5], 3),
    box(282, 138, 72, 18, 3, coral[3]),
    ...[0, 1, 2, 3].map(
      (i) =>
        box(200, 296 - i * 38, 190, 10, 2, night[4]) +
        [212, 262, 316, 372].map((x) => box(x, 268 - i * 38, 8, 30, 0, night[3])).join('') +
        (i < 2 ? box(222, 306 - i * 38, 148, 28, 0, cream) : ''),
    ),
    ground(334, '#B5A5FF'),
    put(
      120,
      350,
      { scale: 1.15 },
      person({
        coat: amber[3],
        sleeve: amber[4],
        hat: 'helmet',
        hatColor: coral[3],
        skin: skins[1],
        tilt: -8,
        arms: [
          [10, 30],
          [120, 140],
        ],
      }),
    ),
  ],

  contrast: () => [
    within(
      box(0, 0, 320, 360, 0, white),
      sky('#FFE3B0', { x: 160, y: 96, r: 36, color: amber[3], glow: white }),
      hills(270, 18, '#F5A06B', 0.2),
      hills(314, 10, '#EE8A52', 0.6),
    ),
    within(
      box(320, 0, 320, 360, 0, white),
      nightSky(0, 486, 92),
      hills(270, 18, '#4A4C92', 0.2),
      hills(314, 10, '#363873', 0.6),
    ),
    put(320, 336, {}, cactus(1.8)),
  ],

  cooperate: () => [
    plains.amber(),
    shadow(320, 318, 190),
    put(
      150,
      316,
      { scale: 1.8 },
      person({
        coat: violet[3],
        ...walkingLimbs(0.2, 18),
        arms: [
          [70, 88],
          [74, 90],
        ],
      }),
    ),
    put(
      492,
      316,
      { scale: 1.8, flip: true },
      person({
        coat: green[3],
        sleeve: green[4],
        cut: 'bun',
        hair: brown,
        skin: skins[1],
        ...walkingLimbs(0.7, 18),
        arms: [
          [70, 88],
          [74, 90],
        ],
      }),
    ),
    put(
      322,
      248,
      { scale: 1.05 },
      box(-118, -74, 236, 62, 24, coral[3]),
      box(-126, -40, 252, 40, 16, coral[4]),
      box(-136, -54, 34, 54, 15, coral[3]),
      box(102, -54, 34, 54, 15, coral[3]),
      line('M-110 0v12M110 0v12', wood[4], 9),
    ),
  ],

  courage: (t, [, , third = 0]) => {
    const fly = Math.max(0, t - third + 0.2);
    const hop = fly > 0 ? 0 : Math.abs(swing(t, 1.1, 4)) * (t % 2.2 < 1.1 ? 1 : 0);
    return [
      daySky(120, 76),
      cloud(300 + t * 5, 92, 0.9),
      cloud(560 + t * 3, 60, 0.7),
      hills(320, 18, green[2], 0.1, 500),
      hills(346, 8, green[3], 0.6),
      tree(90, 346, 0.36),
      tree(130, 350, 0.28),
      path('M660 120C560 160 470 196 300 214Q290 220 302 226C470 222 570 214 660 220z', wood[3]),
      path('M660 190C570 200 470 214 302 226C470 222 570 214 660 220z', wood[4]),
      line('M430 200Q400 170 392 150', wood[3], 8),
      ...[
        [392, 146, 0],
        [404, 168, 50],
        [470, 186, -30],
        [340, 214, -60],
        [530, 162, 20],
      ].map(([x = 0, y = 0, turn = 0]) =>
        put(
          x,
          y,
          { turn: turn + swing(t, 2.4, 6, x / 90) },
          path('M0 4C-16 -4 -14 -24 0 -34C14 -24 16 -4 0 4z', green[3]),
          path('M0 4C16 -4 14 -24 0 -34z', green[4]),
        ),
      ),
      put(
        540,
        186,
        { scale: 1.15 },
        path('M-54 -16H54Q44 22 0 22Q-44 22 -54 -16z', wood[2]),
        line('M-48 -6Q0 8 48 -6M-40 6Q0 18 40 6', wood[3], 3),
      ),
      put(540, 172, { scale: 1.35, flip: true }, songbird(violet[3], violet[2])),
      fly > 0
        ? put(
            330 - fly * 62,
            206 + Math.sin(Math.min(1, fly / 1.1) * Math.PI) * 38 - Math.max(0, fly - 0.9) * 56,
            { scale: 1.15, flip: true, turn: 10 },
            songbird(coral[3], amber[2], 1.1 + swing(t, 0.22, 0.7)),
          )
        : put(
            336,
            212 - hop,
            { scale: 1.15, flip: true, turn: swing(t, 1.4, 4) },
            songbird(coral[3], amber[2], hop > 2 ? 0.5 : 0),
          ),
    ];
  },

  crystal: () => [
    plains.dark(),
    ...[0, 60, 120, 180, 240, 300].map((turn) =>
      put(
        320,
        180,
        { turn },
        line('M0 0V-112M0 -44L-24 -66M0 -44L24 -66M0 -74L-20 -94M0 -74L20 -94', '#DDEBFF', 8),
        circle(0, -116, 7, violet[2]),
      ),
    ),
    path('M320 152L344 166V194L320 208L296 194V166z', violet[2]),
    sparks(white, [130, 90, 11], [520, 110, 14], [500, 290, 9], [140, 276, 12]),
  ],

  cultivate: () => [
    plains.green(),
    box(70, 306, 500, 16, 8, wood[2]),
    ...[0, 1, 2].map((i) =>
      put(
        150 + i * 96,
        306,
        {},
        line(`M0 -44V${-84 - i * 22}`, green[4], 6),
        path(`M0 ${-64 - i * 8}q-28 -18 -34 8q20 12 34 -8zM0 ${-70 - i * 10}q28 -20 34 6q-20 12 -34 -6z`, green[3]),
        i
          ? circle(0, -92 - i * 22, 11 + i * 5, coral[3]) +
              path(`M${-5 - i * 2} ${-92 - i * 22}q6 -12 12 0t-8 6`, 'none', `stroke="${coral[4]}" stroke-width="3.5"`)
          : '',
        path('M-30 -46H30L22 0H-22z', i % 2 ? violet[3] : amber[3]),
      ),
    ),
    put(
      480,
      176,
      { turn: -18 },
      line('M44 -20Q96 -20 78 34', violet[4], 11),
      path('M-46 -30H50V44Q50 52 42 52H-38Q-46 52 -46 44z', violet[3]),
      path('M-40 28L-104 -18L-96 -28L-40 4z', violet[4]),
      put(-102, -24, { turn: -52 }, box(-20, -8, 40, 12, 5, violet[4])),
    ),
    ...[0, 1, 2, 3].map((i) => line(`M${372 - i * 9} ${196 + i * 9}l-8 22`, '#6C8BFF', 5)),
  ],

  curious: (t, [, , third = 0]) => {
    const x =
      400 +
      (t < third
        ? swing(t, 3.6, 24)
        : swing(third, 3.6, 24) * (1 - ease(t, third, third + 0.7)) - 22 * ease(t, third, third + 0.7));
    const left = t > third || Math.cos((2 * Math.PI * t) / 3.6) < 0;
    return [
      room('#FFE9D6', '#E9C4A0', white, 292),
      pane(
        250,
        44,
        130,
        120,
        box(250, 44, 130, 120, 0, '#BDE6FF') +
          within(box(250, 44, 130, 120, 0, white), cloud(300 + t * 4, 120, 0.7), hills(150, 8, green[2])),
      ),
      put(560, 262, { scale: 1.2 }, pottedPlant(swing(t, 4, 2), violet[3])),
      box(60, 256, 520, 18, 8, wood[2]),
      box(60, 266, 520, 8, 4, wood[3]),
      line('M110 276V370M530 276V370', wood[3], 14),
      put(216, 258, { scale: 2.1 }, cat(night[5], night[6], swing(t, 1.8, 4), 8 + swing(t, 2.8, 5))),
      circle(400, 190, 70, white, 'opacity="0.5"'),
      within(
        circle(400, 190, 66, white),
        box(320, 166 + swing(t, 2, 1), 160, 110, 0, '#8FD8FF', 'opacity="0.85"'),
        box(320, 238, 160, 30, 0, amber[2]),
        line(
          `M430 242Q${436 + swing(t, 2, 4)} 220 430 202M440 242Q${446 + swing(t, 2, 4, 0.2)} 226 444 214`,
          green[3],
          5,
        ),
        fish(x, 202 + swing(t, 2.3, 6), 1.05, coral[3], coral[4], left, swing(t, 0.5, 3)),
        ...[0, 1, 2].map((i) => circle(x + (left ? -22 : 22), 190 - ((t * 26 + i * 14) % 40), 2.5, white)),
      ),
      oval(400, 126, 40, 7, white, 'opacity="0.85"'),
      line('M350 172Q354 154 366 144', white, 6, 'opacity="0.9"'),
      box(368, 250, 64, 8, 4, '#DAD5F3'),
    ];
  },
};
