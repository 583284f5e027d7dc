import { bird, dog, elephant, fish, mouse, sheep, swan } from '../animals';
import { cottage, windmill } from '../buildings';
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
import { blink, person, walkingLimbs } from '../people';
import {
  cloud,
  daySky,
  grass,
  ground,
  hills,
  morningSky,
  mountain,
  pine,
  plains,
  room,
  rug,
  shadow,
  sky,
  tree,
} from '../places';
import { apple, clock, earth, flask, magnifier, pottedPlant, spark, testTubes } from '../things';
import { submarine, toyBalloon } from '../vehicles';

const volcano = (): Drawing =>
  path('M90 350Q220 300 268 150Q320 164 372 150Q420 300 550 350z', violet[4]) +
  path('M372 150Q420 300 550 350H360Q400 300 340 158z', violet[5]) +
  path(
    'M268 150Q320 172 372 150L384 190Q372 214 362 188Q352 250 338 196Q322 226 312 186Q298 232 288 194Q276 208 258 182z',
    coral[3],
  ) +
  oval(320, 151, 52, 9, amber[3]);

export const scenes: Record<string, Scene> = {
  eager: (t, [, , third = 0]) => {
    const go = ease(t, third, third + 0.7);
    const jump = Math.abs(swing(t, 0.72, 16));
    return [
      room('#D9F7EC', '#E9C4A0', white, 288),
      put(130, 96, {}, clock(5, 0, 36, white, violet[3])),
      box(430, 76, 124, 214, 8, wood[3]),
      box(440, 86, 104, 204, 5, go > 0 ? '#BDE6FF' : wood[2]),
      go > 0
        ? within(box(440, 86, 104, 204, 5, white), hills(240, 10, green[3]), cloud(490, 150, 0.5))
        : box(452, 100, 80, 70, 4, wood[3], 'opacity="0.35"') +
          box(452, 190, 80, 80, 4, wood[3], 'opacity="0.35"') +
          circle(530, 196, 6, amber[3]),
      go > 0 ? path(`M440 86L${440 - 34 * go} 78V306L440 290z`, wood[2]) : '',
      rug(300, 324, 150, violet[2], '#B5A5FF'),
      put(64, 306, {}, pottedPlant(swing(t, 4, 2))),
      shadow(318, 330, 60 - jump),
      put(318 + go * 40, 330 - jump, { scale: 1.75 }, dog(t, amber[3], amber[5])),
      line(`M380 ${262 - jump}Q402 ${300 - jump} 372 ${296 - jump}T352 ${316 - jump}`, coral[3], 4.5),
      put(
        206 + go * 16,
        336,
        { scale: 1.42 },
        person({
          coat: violet[3],
          cut: 'long',
          hair: brown,
          arms: [[10, 20], t > third ? [96, 130] : [20, 30]],
          eyes: blink(t),
          ...(go > 0 && go < 1 ? { legs: walkingLimbs(t).legs } : {}),
        }),
      ),
    ];
  },

  elegant: () => [
    morningSky(430, 110),
    mountain(120, 222, 420, 120, '#F3B5C6', '#E9A0B8', '#FFE3E5'),
    box(0, 216, 640, 150, 0, '#CFC4FF'),
    oval(310, 292, 170, 15, '#B5A5FF'),
    put(300, 292, { scale: 1.9 }, swan()),
    line('M80 262h70M470 318h90M120 334h60M540 250h50', white, 4),
    ...[0, 1, 2].map((i) =>
      put(560 + i * 22, 366, { turn: i * 4 - 4 }, line('M0 0V-90', green[4], 4), box(-5, -112, 10, 30, 5, wood[3])),
    ),
  ],

  emerge: () => [
    plains.amber(),
    path('M120 316Q320 270 520 316Q500 350 320 350Q140 350 120 316z', wood[2]),
    line('M140 318Q320 292 500 318M160 330Q320 312 480 330', wood[3], 5),
    path('M250 214C246 150 280 108 324 108C368 108 400 150 396 214C392 270 256 270 250 214z', amber[3]),
    path('M378 146C400 170 396 232 372 250C392 220 392 180 378 146z', amber[4]),
    circle(300, 164, 8, night[6]),
    circle(350, 164, 8, night[6]),
    path('M312 178H338L325 196z', coral[3]),
    line('M322 108q-10 -20 2 -30M328 108q8 -16 20 -18', amber[4], 6),
    path(
      'M216 220L244 240L270 214L298 242L326 212L354 242L382 214L404 238L430 220C434 292 392 328 322 328C252 328 212 292 216 220z',
      white,
    ),
    path('M398 234L404 238L430 220C434 292 392 328 322 328C384 312 404 280 398 234z', '#DAD5F3'),
    put(
      470,
      110,
      { turn: 18 },
      path('M-44 22L-28 6L-10 24L8 4L26 22L44 8C40 -32 20 -50 0 -50C-22 -50 -44 -22 -44 22z', white),
    ),
  ],

  energy: (t) => [
    daySky(110, 76),
    cloud(250 + t * 9, 84, 0.9),
    cloud(520 + t * 7, 62, 0.7),
    put(470, 262, { scale: 0.85 }, windmill(t, 40)),
    hills(262, 20, violet[2], 0.55),
    put(150, 286, { scale: 1.25 }, windmill(t)),
    put(570, 290, { scale: 1.1 }, windmill(t, 80)),
    hills(290, 16, green[2], 0.2, 420),
    put(350, 318, { scale: 1.8 }, windmill(t, 20)),
    hills(324, 12, green[3], 0.62, 500),
    grass(326, green[4], 12),
    sheep(222 + swing(t, 6, 4), 342, 1),
    sheep(470, 338, 0.9, true),
    sheep(530 + swing(t, 5, 3), 350, 1.08),
  ],

  enormous: () => [
    daySky(90, 70),
    hills(270, 14, green[2], 0.3),
    hills(306, 8, green[3], 0.7),
    grass(318, green[4], 10),
    put(270, 330, { scale: 2.1 }, elephant()),
    put(540, 334, { scale: 1.25, flip: true }, mouse()),
  ],

  environment: () => [
    plains.green(),
    put(320, 206, {}, earth(104)),
    tree(286, 112, 0.95),
    pine(350, 108, 0.95),
    tree(392, 128, 0.62),
    put(244, 134, { turn: -46, scale: 0.62 }, cottage()),
    put(404, 140, { turn: 52, scale: 0.78 }, windmill(0, 20)),
    cloud(150, 110, 0.7),
    bird(500, 60, 0.6, 0.1, violet[3]),
  ],

  equal: () => [
    plains.violet(),
    shadow(320, 318, 90),
    line('M320 100V300', night[5], 10),
    path('M256 318Q260 292 320 290Q380 292 384 318z', night[5]),
    line('M170 120H470', amber[4], 9),
    circle(320, 104, 14, amber[3]),
    ...[190, 450].map(
      (x, i) =>
        line(`M${x} 122L${x - 52} 220M${x} 122L${x + 52} 220`, night[3], 3) +
        path(`M${x - 66} 218H${x + 66}Q${x + 50} 258 ${x} 258Q${x - 50} 258 ${x - 66} 218z`, amber[3]) +
        (i ? put(x, 198, {}, apple(22)) : box(x - 24, 172, 48, 46, 8, green[3]) + box(x + 4, 172, 20, 46, 8, green[4])),
    ),
  ],

  erupt: () => [
    sky('#4B38B8'),
    circle(320, 120, 190, coral[3], 'opacity="0.2"'),
    circle(320, 120, 120, amber[3], 'opacity="0.22"'),
    cloud(270, 74, 1.5, '#7C62F0', '#6C50E4'),
    cloud(390, 56, 1.7, '#8D74FF', '#7C62F0'),
    path('M288 152Q280 80 236 66Q290 60 306 96Q316 30 330 26Q332 70 342 98Q366 56 412 70Q364 92 352 152z', coral[3]),
    path(
      'M302 152Q300 106 290 96Q314 104 318 120Q324 76 330 74Q332 104 336 122Q346 100 362 98Q344 116 338 152z',
      amber[3],
    ),
    ...scatter(12, 3).map(({ a, b, c }) =>
      circle(170 + a * 300, 40 + b * 120, 3 + c * 7, c > 0.5 ? amber[3] : coral[3]),
    ),
    volcano(),
    ground(344, '#2E1F80'),
  ],

  escape: (t, [, second = 0]) => {
    const up = Math.max(0, t - second + 0.1);
    const x = 318 + swing(up, 3.4, 26) + up * 9;
    const y = up > 0 ? 172 - up * up * 5 - up * 26 : 172 + swing(t, 2, 2);
    return [
      daySky(540, 74),
      cloud(150 + t * 4, 92, 1),
      cloud(430 + t * 3, 62, 0.7),
      hills(286, 16, green[2], 0.3),
      tree(70, 316, 1.15, green[3], green[4], swing(t, 3, 2)),
      tree(560, 312, 1.35, green[3], green[4], swing(t, 3, 2, 0.4)),
      hills(322, 8, green[3], 0.8, 540),
      line('M0 346H640', '#FFF3D9', 16),
      put(
        280,
        340,
        { scale: 1.35 },
        person({
          coat: amber[3],
          sleeve: amber[4],
          cut: 'bob',
          hair: brown,
          skirt: true,
          arms: [
            [10, 20],
            [140, up > 0 ? 172 : 150],
          ],
          tilt: up > 0 ? -22 : -6,
          mouth: up > 0 ? 'open' : 'smile',
        }),
      ),
      put(x, y, { scale: 1.25, turn: swing(t, 2.4, 5) }, toyBalloon(coral[3], '#FFC9CF')),
    ];
  },

  evidence: () => [
    plains.cream(),
    ...[0, 1, 2, 3, 4].map((i) =>
      put(
        116 + i * 94,
        262 - i * 34 + (i % 2) * 46,
        { turn: 66 },
        path('M-15 8C-20 -24 -14 -46 2 -46C18 -46 18 -20 13 8Q-1 16 -15 8z', wood[3]),
        path('M-13 20H12Q14 44 0 44Q-14 44 -13 20z', wood[3]),
      ),
    ),
    magnifier(392, 176, 74, -38),
  ],

  expand: () => [
    plains.coral(),
    put(150, 196, { scale: 1 }, toyBalloon(amber[3], cream, 90)),
    put(270, 194, { scale: 1.85 }, toyBalloon(violet[3], violet[2], 52)),
    put(456, 228, { scale: 3.3 }, toyBalloon(coral[3], '#FFC9CF', 36)),
    line('M92 326H540M520 312L542 326L520 340', night[5], 6),
  ],

  experiment: (t, [, , third = 0, fourth = 0]) => {
    const change = ease(t, third + 0.2, fourth + 0.8);
    // Red turns into yellow, then green. A direct mixture of red and green would be brown.
    const mix = (red: number, yellow: number, green: number) =>
      Math.round(change < 0.5 ? red + (yellow - red) * change * 2 : yellow + (green - yellow) * (change * 2 - 1));
    const liquid = `rgb(${mix(245, 255, 0)} ${mix(91, 186, 200)} ${mix(107, 59, 136)})`;
    return [
      room('#E6E9F8', '#BFC5DC', white, 300),
      box(60, 70, 190, 10, 4, wood[2]),
      put(104, 70, { scale: 0.6 }, flask(violet[3], white, t)),
      put(178, 72, { scale: 0.8 }, testTubes([coral[3], amber[3], green[3]])),
      box(430, 60, 130, 84, 8, night[5]),
      line('M448 84h50M448 100h80M448 116h34', '#BFC5DC', 4),
      circle(530, 92, 9, green[3]),
      put(
        214,
        352,
        { scale: 1.62 },
        person({
          coat: white,
          sleeve: '#DAD5F3',
          cut: 'bun',
          hair: brown,
          glasses: true,
          skirt: true,
          arms: [
            [40, 70],
            [72, 128],
          ],
          eyes: blink(t),
          mouth: change > 0.5 ? 'open' : 'smile',
          holds: put(
            4,
            -4,
            { turn: 0 },
            line('M0 -12V10', white, 4.5),
            line('M0 4V12', green[3], 2.4),
            circle(0, -14, 4, coral[3]),
          ),
        }),
      ),
      box(150, 292, 460, 16, 7, wood[2]),
      box(150, 302, 460, 66, 0, wood[3]),
      circle(352, 262, 76, liquid, `opacity="${(0.16 * change).toFixed(2)}"`),
      put(352, 294, { scale: 1.35 }, flask(liquid, white, t, 1 + change * 0.1)),
      ...[0, 1, 2].map((i) => {
        const up = (t * 0.4 + i / 3) % 1;
        return circle(
          352 + swing(t + i, 1.8, 9),
          172 - up * 78,
          5 + up * 9,
          liquid,
          `opacity="${(change * 0.55 * (1 - up)).toFixed(2)}"`,
        );
      }),
      put(500, 294, { scale: 1.15 }, testTubes([amber[3], violet[3], coral[3], green[3]])),
    ];
  },

  explore: (t, [, , third = 0, fourth = 0]) => {
    const down = ease(t, 0, third);
    const glow = ease(t, fourth - 0.3, fourth + 0.9);
    return [
      sky('#2A2E78'),
      path('M0 0H640V90Q480 130 320 96T0 110z', '#4B4FB0'),
      path('M0 0H640V44Q480 74 320 50T0 58z', '#6C6FE0'),
      path('M120 0L40 250H150L190 0zM330 0L300 230H420L390 0z', white, 'opacity="0.06"'),
      hills(312, 22, '#20235E', 0.4, 420),
      hills(338, 10, '#181A48', 0.1),
      ...[0, 1, 2, 3, 4].map((i) =>
        line(
          `M${60 + i * 22} 350Q${64 + i * 22 + swing(t, 3, 10, i * 0.13)} 310 ${58 + i * 22 + swing(t, 3, 15, i * 0.13)} ${266 - (i % 2) * 26}`,
          i % 2 ? green[4] : green[5],
          8,
        ),
      ),
      path(`M350 ${150 + down * 54}L640 ${120 + down * 70}V${250 + down * 60}z`, amber[1], 'opacity="0.2"'),
      circle(560, 292, 70, lamplight, `opacity="${(glow * 0.35).toFixed(2)}"`),
      put(
        560,
        322,
        { scale: 0.9 },
        path('M-40 0V-26Q-40 -46 -20 -46H20Q40 -46 40 -26V0z', wood[3]),
        box(-42, -26, 84, 8, 2, amber[3]),
        box(-8, -30, 16, 16, 3, amber[2]),
      ),
      ...[0, 1, 2].map((i) =>
        spark(532 + i * 28, 252 - (i % 2) * 16, glow * (8 + swing(t, 1.1, 4, i * 0.3)), amber[1]),
      ),
      ...[0, 1, 2, 3].map((i) =>
        fish(
          600 - t * (18 + i * 3) + i * 44,
          120 + i * 26 + swing(t, 2, 4, i * 0.3),
          0.62,
          i % 2 ? coral[3] : amber[3],
          i % 2 ? coral[4] : amber[4],
          true,
          swing(t, 0.4, 3, i * 0.2),
        ),
      ),
      put(240 + t * 3, 130 + down * 66 + swing(t, 3, 4), { scale: 1.4, turn: 4 }, submarine()),
      ...scatter(9, 6).map(({ a, b, c }) =>
        circle(110 + a * 40 + t * 3, 200 - ((b * 180 + t * 46) % 190), 2 + c * 5, white, 'opacity="0.4"'),
      ),
    ];
  },
};
