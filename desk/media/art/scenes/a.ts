import { bird } from '../animals';
import { cottage, pagoda } from '../buildings';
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
import { blink, halfPerson, person, sittingLimbs, skins, walkingLimbs } from '../people';
import {
  cloud,
  curtains,
  daySky,
  eveningSea,
  eveningSky,
  flower,
  greySea,
  greySky,
  ground,
  hills,
  morningSky,
  mountain,
  nightSky,
  pane,
  plains,
  rain,
  room,
  sea,
  shadow,
  sky,
  skyline,
  stars,
  tree,
} from '../places';
import { apple, book, clock, cup, earth, heart, pencil, sparks, steam, trophy } from '../things';
import { hotAirBalloon, plane, sailingBoat, train } from '../vehicles';

const heads = (colors: readonly string[]): Drawing =>
  Array.from(
    { length: 13 },
    (_, i) =>
      circle(20 + i * 50, 334 + (i % 2) * 12, 21, colors[i % colors.length] ?? '') +
      box(-8 + i * 50, 352 + (i % 2) * 12, 56, 40, 20, colors[i % colors.length] ?? ''),
  ).join('');

export const scenes: Record<string, Scene> = {
  abandon: (t, [, second = 0, third = 0]) => {
    const sink = ease(t, second, third + 2.4);
    const swim = ease(t, third - 0.2, third + 3);
    return [
      greySky(),
      cloud(120 + t * 5, 84, 2, '#7F86A9', '#6F769B'),
      cloud(400 + t * 7, 66, 2.4, '#8A91B3', '#757CA1'),
      cloud(610 + t * 6, 96, 1.7, '#7F86A9', '#6F769B'),
      path('M-10 262Q60 206 172 262z', '#E9D3A2'),
      tree(70, 236, 0.95, green[4], green[5], swing(t, 1.2, 5)),
      sea(t, 250, [greySea[0]], 26),
      put(
        410 + swing(t, 2.6, 5),
        284 + sink * 26 + swing(t, 1.9, 5),
        { scale: 1.15, turn: -7 - sink * 15 + swing(t, 2.1, 5) },
        sailingBoat(
          white,
          coral[3],
          t > third - 0.2
            ? ''
            : put(
                -32,
                -12,
                { scale: 0.72, flip: true },
                halfPerson({
                  coat: amber[3],
                  sleeve: amber[4],
                  hair: brown,
                  mouth: 'open',
                  arms: [
                    [150, 165],
                    [130 + swing(t, 0.6, 16), 150 + swing(t, 0.6, 20)],
                  ],
                }),
              ),
        ),
      ),
      t > third - 0.2
        ? put(
            350 - swim * 175,
            296 + swing(t, 0.8, 3),
            { scale: 1.05, flip: true },
            line(`M2 -2L${20 + swing(t, 0.8, 8)} ${-12 + swing(t, 0.8, 10, 0.25)}`, amber[4], 7),
            circle(0, -8, 12, skins[0]),
            path('M-12.5 -6C-14 -24 8 -26 11 -14C4 -14 -4 -14 -6 -4z', brown),
            circle(8, -8, 1.7, night[6]),
            oval(0, 4, 22, 5, white, 'opacity="0.6"'),
          )
        : '',
      sea(t, 290, greySea.slice(1), 30),
      rain(t),
    ];
  },

  accurate: () => [
    plains.green(),
    line('M250 300L230 340M390 300L410 340', wood[3], 10),
    ...[
      [110, coral[3]],
      [86, white],
      [62, coral[3]],
      [38, white],
      [17, coral[4]],
    ].map(([r, color]) => circle(320, 190, Number(r), String(color))),
    line('M322 188L470 96', wood[4], 6),
    path('M452 108L476 66L490 84L512 84L470 112z', violet[3]),
    sparks(amber[3], [208, 96, 12], [440, 258, 9]),
  ],

  achieve: () => [
    sky('#DCD5FF', { x: 492, y: 92, r: 30, color: amber[3], glow: '#FFF3D9' }),
    cloud(140, 100),
    ...[0, 1, 2, 3, 4].map((i) =>
      box(
        90 + i * 92,
        300 - i * 42,
        470 - i * 92,
        80 + i * 42,
        6,
        [violet[2], '#B5A5FF', '#9A86FF', violet[3], violet[4]][i] ?? '',
      ),
    ),
    put(512, 132, { scale: 1 }, trophy()),
    put(
      390,
      174,
      { scale: 1.1 },
      person({
        coat: coral[3],
        sleeve: coral[4],
        cut: 'bob',
        hair: brown,
        ...walkingLimbs(0.2, 26),
        arms: [
          [20, 40],
          [100, 130],
        ],
      }),
    ),
  ],

  adapt: () => [
    sky('#1E2350'),
    circle(420, 120, 130, lamplight, 'opacity="0.12"'),
    circle(420, 120, 70, lamplight, 'opacity="0.24"'),
    hills(330, 16, '#151838', 0.3),
    path('M176 200L110 150Q126 206 106 262z', violet[4]),
    path('M160 206C190 110 350 96 414 186C426 210 410 222 396 222L372 236L398 250C350 322 200 310 160 206z', violet[3]),
    path('M180 240C240 292 330 290 398 250C350 322 214 312 180 240z', violet[4]),
    path('M396 222l-10 12l-12 -10l-8 12l-10 -10M398 250l-12 -10l-8 8', white),
    line('M320 124Q350 50 416 112', violet[2], 6),
    circle(420, 120, 15, amber[2]),
    circle(350, 178, 19, white),
    circle(356, 178, 10, night[6]),
    put(250, 220, { turn: 20 }, path('M0 0Q-46 -8 -52 28Q-16 40 0 0z', violet[2])),
    ...scatter(12, 4).map(({ a, b, c }) => circle(60 + a * 540, 40 + b * 260, 2 + c * 3, '#8F86E8', 'opacity="0.6"')),
  ],

  admire: () => [
    room('#EDEFF8', wood[1], white, 290),
    box(184, 46, 272, 176, 6, amber[4]),
    box(196, 58, 248, 152, 3, white),
    within(
      box(196, 58, 248, 152, 0, white),
      `<g transform="translate(196 58) scale(0.39 0.422)">${eveningSky(300, 170)}${hills(250, 30, violet[5], 0.3)}${sea(0, 280, eveningSea)}</g>`,
    ),
    put(
      150,
      344,
      { scale: 1.45 },
      person({
        coat: coral[3],
        sleeve: coral[4],
        cut: 'long',
        hair: brown,
        skirt: true,
        tilt: -6,
        arms: [
          [10, 20],
          [40, 150],
        ],
      }),
    ),
    put(
      506,
      346,
      { scale: 1.45, flip: true },
      person({
        coat: violet[3],
        skin: skins[2],
        tilt: -6,
        arms: [
          [-20, 20],
          [96, 120],
        ],
      }),
    ),
  ],

  adventure: (t, [, second = 0]) => {
    const up = ease(t, second - 0.6, second + 6);
    const y = 318 - up * 110 + swing(t, 3, 3);
    return [
      morningSky(490, 120),
      cloud(110 + t * 4, 90, 0.9),
      cloud(560 - t * 3, 60, 0.7),
      hills(262, 26, violet[2], 0.1),
      hills(292, 18, green[2], 0.45),
      put(110, 300, { scale: 0.55 }, cottage()),
      put(165, 306, { scale: 0.45 }, cottage(cream, violet[3])),
      tree(70, 308, 0.5),
      tree(540, 316, 0.7),
      hills(330, 8, green[3], 0.7),
      put(
        322 + up * 20,
        y,
        { scale: 1.35 },
        put(
          -7,
          -12,
          { scale: 0.32 },
          halfPerson({
            cut: 'short',
            hair: brown,
            coat: violet[3],
            arms: [
              [20, 40],
              [140, 165],
            ],
          }),
        ),
        put(
          6,
          -12,
          { scale: 0.32, flip: true },
          halfPerson({
            cut: 'long',
            coat: green[3],
            sleeve: green[4],
            hair: night[6],
            skin: skins[1],
            arms: [
              [20, 40],
              [130 + swing(t, 0.8, 14), 160 + swing(t, 0.8, 20)],
            ],
          }),
        ),
        hotAirBalloon(),
      ),
      bird(180 + t * 12, 130, 0.5, t),
      bird(214 + t * 12, 146, 0.4, t, white, 0.3),
    ];
  },

  aircraft: () => [
    daySky(100, 80),
    cloud(470, 90, 1.1),
    put(326, 180, { scale: 1.75, turn: -9 }, plane()),
    cloud(150, 270, 1.7),
    cloud(490, 316, 2.1),
    cloud(300, 360, 1.6),
  ],

  alarm: () => [
    plains.amber(),
    path('M70 286H570V370H70z', wood[2]),
    box(50, 276, 540, 18, 9, wood[1]),
    line('M278 262L262 280M362 262L378 280', night[5], 11),
    put(262, 94, { turn: -32 }, path('M-36 12a36 30 0 0 1 72 0z', coral[4])),
    put(378, 94, { turn: 32 }, path('M-36 12a36 30 0 0 1 72 0z', coral[4])),
    line('M320 96V76', night[5], 8),
    put(320, 186, {}, clock(6, 30, 88)),
    line(
      'M196 130Q180 146 178 168M168 116Q146 138 144 170M444 130Q460 146 462 168M472 116Q494 138 496 170',
      amber[4],
      6.5,
    ),
  ],

  ancient: (t) => [
    eveningSky(210, 178),
    cloud(590 - t * 4, 110, 0.9, '#B9A8FF', '#A592FF'),
    mountain(90, 330, 360, 150, '#7C62F0', '#6C50E4', '#A592FF'),
    mountain(330, 340, 420, 120, '#6C50E4', '#5C40D6', '#8D74FF'),
    hills(306, 20, violet[5], 0.15, 500),
    put(440, 300, { scale: 1.22 }, pagoda()),
    tree(336, 312, 0.8, coral[3], coral[4], swing(t, 3, 2)),
    tree(548, 316, 1, coral[3], coral[4], swing(t, 3, 2, 0.3)),
    hills(344, 10, '#23185F', 0.5),
    ...[0, 1, 2, 3].map((i) => bird(70 + i * 34 + t * 17, 88 + (i % 2) * 16 + i * 6, 0.45, t, violet[5], i * 0.2)),
    ...scatter(9, 4).map(({ a, b, c }) =>
      put(
        330 + a * 240 - t * (14 + c * 10),
        230 + ((b * 120 + t * 18) % 120),
        { turn: t * 60 + c * 360 },
        oval(0, 0, 4, 2, coral[2]),
      ),
    ),
  ],

  announce: () => [
    plains.coral(),
    put(
      290,
      190,
      { turn: -14 },
      path('M-12 40L-2 96Q4 106 18 102L28 98L16 34z', night[5]),
      path('M-80 -34Q-96 -34 -96 -18V18Q-96 34 -80 34H-20V-34z', white),
      path('M-20 -34L96 -84V84L-20 34z', coral[3]),
      path('M-20 6L96 30V84L-20 34z', coral[4]),
      box(90, -92, 18, 184, 9, night[5]),
    ),
    line('M446 118Q470 150 464 192M482 94Q518 146 506 212M520 72Q566 140 548 232', amber[3], 10),
  ],

  appetite: () => [
    plains.amber(),
    box(60, 288, 520, 16, 8, wood[2]),
    steam(0, 290, 104, white),
    steam(0.6, 350, 98, white),
    path('M200 166Q320 122 440 166z', '#FFE6B3'),
    ...Array.from({ length: 9 }, (_, i) =>
      line(`M${218 + i * 22} 168q14 -26 34 -8t30 8`, i % 2 ? amber[3] : amber[2], 8),
    ),
    circle(262, 150, 21, white),
    circle(262, 150, 10, amber[3]),
    path('M340 158q14 -26 40 -18q16 8 14 22z', green[3]),
    circle(318, 146, 10, coral[3]),
    path('M184 166H456C452 236 410 276 370 282H270C230 276 188 236 184 166z', coral[3]),
    path('M400 166H456C452 236 410 276 370 282H330C380 262 402 216 400 166z', coral[4]),
    line('M196 190q16 12 32 0t32 0t32 0t32 0t32 0t32 0t32 0', white, 4.5),
    line('M372 150L520 60M388 160L536 80', wood[4], 7),
  ],

  apple: () => [
    plains.green(),
    shadow(320, 284, 92),
    put(320, 196, {}, apple(92)),
    flower(110, 330, 1.3, white),
    flower(530, 336, 1.1, coral[2]),
  ],

  appreciate: () => [
    plains.coral(),
    shadow(240, 326, 44),
    shadow(410, 326, 44),
    put(
      236,
      326,
      { scale: 1.95 },
      person({
        coat: violet[3],
        arms: [
          [50, 84],
          [56, 88],
        ],
        holds: put(
          4,
          4,
          { scale: 0.62 },
          ...[-22, -8, 8, 22].map((turn, i) =>
            flower(0, 0, 0.95, [coral[3], white, amber[3], coral[2]][i] ?? white, amber[4], turn),
          ),
          path('M-9 6L-16 -14H16L9 6Q0 10 -9 6z', green[2]),
        ),
      }),
    ),
    put(
      420,
      326,
      { scale: 1.95, flip: true },
      person({
        coat: amber[3],
        sleeve: amber[4],
        cut: 'bun',
        hair: grey,
        glasses: true,
        skirt: true,
        arms: [
          [40, 100],
          [50, 130],
        ],
        eyes: 'shut',
      }),
    ),
    heart(326, 76, 1.1, coral[3]),
  ],

  approach: (t, [, second = 0]) => {
    const come = 1 - (1 - Math.min(1, Math.max(0, (t - second + 0.8) / 4))) ** 2.2;
    return [
      eveningSky(470, 150),
      skyline(262, '#7C62F0', 6, 90),
      box(0, 250, 640, 120, 0, '#3B2C86'),
      line('M0 268H640', '#8F83C8', 4),
      put(-90 + come * 630, 268, { scale: 1.42 }, train(t, 4, coral[3], coral[4])),
      box(0, 282, 640, 80, 0, '#CFC4FF'),
      box(0, 282, 640, 10, 0, amber[3]),
      put(80, 316, { scale: 1.25 }, line('M0 0V-150', night[5], 6), circle(0, -156, 24, night[5])),
      put(80, 121, { scale: 0.62 }, clock(6, 12 + t / 2, 34, white, night[5])),
      put(
        430,
        340,
        { scale: 1.2, flip: true },
        person({
          coat: night[5],
          sleeve: night[6],
          trousers: violet[4],
          cut: 'bob',
          hair: brown,
          skirt: true,
          eyes: blink(t),
        }),
      ),
      put(
        506,
        344,
        { scale: 1.2, flip: true },
        person({
          coat: green[3],
          sleeve: green[4],
          hair: night[6],
          skin: skins[2],
          tilt: -3 + swing(t, 3, 2),
          eyes: blink(t + 1),
        }),
      ),
      put(552, 346, { scale: 0.6 }, box(-42, -88, 84, 82, 12, amber[3]), line('M-15 -86V-104H15V-86', night[5], 5)),
    ];
  },

  architect: () => [
    plains.night(),
    put(
      316,
      196,
      { turn: -5 },
      box(-170, -106, 346, 222, 8, night[6], 'opacity="0.14"'),
      box(-176, -114, 346, 222, 8, violet[3]),
      line(
        'M-150 -80H146M-150 -40H146M-150 0H146M-150 40H146M-150 80H146M-120 -104V98M-70 -104V98M-20 -104V98M30 -104V98M80 -104V98M130 -104V98',
        white,
        1,
        'opacity="0.25"',
      ),
      line('M-90 66V-14L0 -74L90 -14V66zM-104 -6L0 -76L104 -6M-26 66V18H14V66M38 -2H70V30H38z', white, 5),
    ),
    pencil(468, 292, 38, amber[3], 1.2),
    put(
      150,
      296,
      { turn: 24 },
      box(-70, -13, 150, 26, 4, amber[2]),
      line('M-56 -11v9M-40 -11v14M-24 -11v9M-8 -11v14M8 -11v9M24 -11v14M40 -11v9M56 -11v14', amber[5], 2.4),
    ),
  ],

  artificial: () => [
    plains.violet(),
    shadow(320, 320, 96),
    line('M320 66V40', night[4], 6),
    circle(320, 36, 10, coral[3]),
    line('M240 222Q196 240 190 284M400 222Q452 206 448 150', night[3], 20),
    circle(189, 288, 15, amber[3]),
    circle(448, 142, 15, amber[3]),
    box(282, 290, 24, 34, 8, night[4]),
    box(334, 290, 24, 34, 8, night[4]),
    box(236, 190, 168, 110, 28, white),
    box(330, 190, 74, 110, 28, '#DAD5F3'),
    box(270, 214, 100, 52, 12, violet[3]),
    line('M284 242h16l8 -14l12 26l10 -18l6 6h18', white, 4),
    box(240, 66, 160, 112, 38, white),
    box(256, 86, 128, 68, 26, night[5]),
    circle(294, 118, 12, green[2]),
    circle(346, 118, 12, green[2]),
    line('M308 136q12 9 24 0', green[2], 4),
  ],

  atmosphere: () => [
    sky('#23264A'),
    stars(0, 60, 5, 350),
    circle(320, 190, 150, '#6C8BFF', 'opacity="0.16"'),
    circle(320, 190, 132, '#8FB4FF', 'opacity="0.28"'),
    circle(320, 190, 115, '#BDE0FF', 'opacity="0.5"'),
    put(320, 190, {}, earth(100)),
    cloud(282, 168, 0.62),
    cloud(366, 236, 0.52),
  ],

  attract: () => [
    plains.coral(),
    put(
      250,
      186,
      { turn: 90 },
      path('M-82 60V-14a82 82 0 0 1 164 0V60H36V-14a36 36 0 0 0 -72 0V60z', coral[3]),
      box(-82, 52, 46, 38, 4, white),
      box(36, 52, 46, 38, 4, white),
      path('M82 60V-14A82 82 0 0 0 20 -93Q56 -70 58 -14V60z', coral[4]),
    ),
    ...[
      [430, 116, 20],
      [470, 168, -8],
      [434, 216, -30],
      [486, 256, 12],
      [520, 120, -24],
    ].map(([x = 0, y = 0, turn = 0]) =>
      put(x, y, { turn }, line('M-22 0H20', night[4], 7), line('M-24 -9V9', night[4], 6)),
    ),
    line('M376 96h16M380 186h22M376 272h16', amber[3], 6),
  ],

  audience: () => [
    sky('#3A2C8C'),
    path('M320 -60L130 330H510z', '#6B52E8'),
    path('M320 -60L220 330H420z', '#A592FF', 'opacity="0.5"'),
    ground(292, wood[3]),
    put(
      320,
      306,
      { scale: 1.7 },
      person({
        coat: coral[3],
        sleeve: coral[4],
        cut: 'long',
        hair: brown,
        skirt: true,
        mouth: 'open',
        arms: [
          [-70, -80],
          [60, 150],
        ],
        holds: line('M0 0L3 -9', night[6], 4) + circle(4, -12, 4, night[4]),
      }),
    ),
    curtains(),
    heads(['#241A63', '#2B2070']),
  ],

  author: () => [
    room('#3F3578', '#2E2760', '#574B9A', 300),
    pane(90, 56, 120, 120, within(box(90, 56, 120, 120, 0, white), nightSky(0, 170, 90)), '#574B9A'),
    circle(430, 170, 130, lamplight, 'opacity="0.2"'),
    put(
      300,
      350,
      { scale: 1.75 },
      person({
        coat: amber[3],
        sleeve: amber[4],
        cut: 'bun',
        hair: brown,
        glasses: true,
        tilt: 12,
        legs: sittingLimbs,
        arms: [
          [40, 82],
          [46, 84],
        ],
      }),
    ),
    box(290, 262, 290, 16, 7, wood[2]),
    line('M560 276V370', wood[3], 14),
    put(412, 268, { scale: 0.82 }, book(coral[3])),
    pencil(384, 238, 26, green[3], 0.5),
    line('M520 260V200L480 166', night[3], 6),
    path('M452 176L490 144L500 186z', coral[3]),
    put(548, 262, { scale: 0.7 }, cup()),
  ],
};
