import { butterfly, donkey } from '../animals';
import {
  amber,
  box,
  brown,
  circle,
  coral,
  cream,
  green,
  line,
  night,
  path,
  put,
  type Scene,
  scatter,
  swing,
  violet,
  white,
} from '../paint';
import { blink, person, walkingLimbs } from '../people';
import { cloud, daySky, flower, hills, morningSky, mountain, pine, plains, sky, stars } from '../places';
import { bunting, coins, heart, spark, sparks, umbrella } from '../things';
import { car, kite } from '../vehicles';

export const scenes: Record<string, Scene> = {
  balance: (t) => {
    const x = 235 + t * 17;
    const sag = 206 + 18 * Math.sin(((x - 70) / 500) * Math.PI);
    return [
      sky('#4B38B8'),
      path('M320 -40L60 380H580z', '#7659FF', 'opacity="0.55"'),
      path('M320 -40L170 380H470z', '#A592FF', 'opacity="0.4"'),
      bunting(16),
      line('M70 380V190M570 380V190', amber[3], 9),
      box(46, 184, 48, 10, 4, coral[3]),
      box(546, 184, 48, 10, 4, coral[3]),
      line(`M70 196Q320 ${234} 570 196`, cream, 3.6),
      put(
        x,
        sag + 8,
        { scale: 1.18, turn: swing(t, 2.3, 5) },
        person({
          coat: coral[3],
          sleeve: coral[4],
          trousers: white,
          shoes: amber[3],
          cut: 'bun',
          hair: brown,
          skirt: true,
          ...walkingLimbs(t, 11, 1.7),
          arms: [
            [-82, -86],
            [86 + swing(t, 1.9, 9), 92 + swing(t, 1.9, 9)],
          ],
          holds: put(0, 4, { scale: 0.55 }, umbrella(amber[3], amber[4])),
        }),
      ),
      ...Array.from({ length: 15 }, (_, i) =>
        put(
          12 + i * 44,
          366 + (i % 2) * 8,
          {},
          circle(0, -12 + swing(t, 2, 1.5, i * 0.3), 19, i % 3 ? '#2B2070' : '#33267F'),
          box(-24, 2, 48, 40, 16, i % 3 ? '#2B2070' : '#33267F'),
        ),
      ),
    ];
  },

  bargain: () => [
    plains.amber(),
    ...[0, 1].map((i) =>
      put(
        286 + i * 60,
        246 + i * 34,
        {},
        path(
          'M-100 10C-104 -30 -96 -66 -78 -66Q-52 -52 -28 -62C-8 -32 30 -22 62 -16C84 -10 92 2 90 14z',
          i ? violet[3] : violet[4],
        ),
        path('M-100 8H92Q92 30 78 30H-88Q-100 30 -100 8z', white),
        line('M-22 -52l-10 14M-4 -38l-10 14M16 -28l-9 13', white, 5),
        path('M-78 -66Q-52 -52 -28 -62L-40 -44Q-62 -40 -80 -50z', amber[3]),
      ),
    ),
    line('M214 184Q250 120 330 104', night[4], 3),
    put(
      380,
      92,
      { turn: 16 },
      path('M-56 0L-26 -34H74Q82 -34 82 -26V26Q82 34 74 34H-26z', coral[3]),
      circle(-28, 0, 8, white),
      heart(28, 4, 1.1, white),
    ),
  ],

  barrier: () => [
    daySky(520, 70),
    hills(250, 14, green[2], 0.2),
    box(0, 262, 640, 110, 0, '#8E88B8'),
    box(0, 262, 640, 8, 0, white),
    put(180, 322, { scale: 1.5 }, car(0, amber[3], amber[4])),
    box(500, 200, 44, 122, 8, night[5]),
    box(494, 314, 56, 12, 5, night[6]),
    box(280, 214, 262, 20, 10, white),
    ...[0, 1, 2, 3, 4].map((i) => path(`M${300 + i * 46} 234l14 -20h20l-14 20z`, coral[3])),
    circle(522, 224, 16, amber[3]),
  ],

  bloom: () => [
    plains.coral(),
    flower(170, 366, 4.2, amber[2], amber[4], -8),
    flower(478, 372, 4.4, white, amber[3], 8),
    flower(322, 368, 6.4, coral[3], amber[3]),
    butterfly(500, 84, 0.9, violet[3], violet[2]),
  ],

  breeze: () => [
    daySky(96, 74),
    cloud(250, 86, 0.8),
    cloud(560, 210, 1),
    hills(290, 16, green[2], 0.3),
    hills(326, 8, green[3], 0.7),
    line('M432 156Q330 240 236 236', white, 2),
    put(440, 118, { scale: 1.4, turn: 20 }, kite(0)),
    put(
      186,
      346,
      { scale: 1.5 },
      person({
        coat: coral[3],
        sleeve: coral[4],
        hair: brown,
        ...walkingLimbs(0.2, 30),
        arms: [
          [30, 60],
          [122, 132],
        ],
        tilt: -12,
        mouth: 'open',
      }),
    ),
    line('M300 150q22 -9 44 0t44 0M60 190q20 -8 40 0t40 0', white, 5, 'opacity="0.8"'),
  ],

  brilliant: (t, [, second = 0]) => {
    const shoot = (t - second - 0.7) / 0.9;
    return [
      sky('#23264A'),
      path('M-40 250C140 190 300 120 480 -30H660V20C480 130 300 210 -40 330z', '#3A3B78', 'opacity="0.8"'),
      path('M-40 284C160 214 330 140 520 -30H600C430 120 240 220 -40 306z', '#504F9C', 'opacity="0.6"'),
      stars(t, 110, 7, 290),
      ...scatter(10, 21).map(({ a, b, c }) =>
        spark(30 + a * 580, 20 + b * 170, 6 + c * 5 + swing(t, 1.8, 2.4, c), amber[1]),
      ),
      shoot > 0 && shoot < 1
        ? put(
            180 + shoot * 260,
            40 + shoot * 90,
            { turn: 19, fade: Math.sin(shoot * Math.PI) },
            path('M-110 0L0 -3.5a3.5 3.5 0 0 1 0 7z', white),
          )
        : '',
      hills(306, 16, '#2E2A66', 0.2, 560),
      pine(70, 330, 1.15, '#221F50', '#1B1942'),
      pine(120, 338, 0.8, '#221F50', '#1B1942'),
      pine(590, 336, 1.2, '#221F50', '#1B1942'),
      hills(338, 8, '#1B1942', 0.6, 500),
      put(
        300,
        350,
        { scale: 1.15 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'bob',
          hair: brown,
          legs: [
            [82, 10],
            [88, 14],
          ],
          tilt: -24,
          arms: [
            [-35, -30],
            [-30, -22],
          ],
          eyes: blink(t),
        }),
      ),
      put(
        366,
        352,
        { scale: 0.98 },
        person({
          coat: amber[3],
          sleeve: amber[4],
          hair: brown,
          legs: [
            [82, 10],
            [88, 14],
          ],
          tilt: -26,
          arms: [
            [-35, -30],
            [t > 0.5 ? 132 : 30, t > 0.5 ? 138 : 50],
          ],
          mouth: 'open',
          eyes: blink(t + 1),
        }),
      ),
    ];
  },

  budget: () => [
    plains.green(),
    coins(150, 306, 5),
    coins(210, 306, 3),
    line('M286 280V306M406 280V306', coral[4], 24),
    path(
      'M242 214C242 150 300 132 350 132C412 132 450 166 452 200L478 208Q484 210 484 218V238Q484 246 476 246L450 250C436 282 400 296 350 296C290 296 242 274 242 214z',
      coral[2],
    ),
    path(
      'M242 214C242 226 244 236 248 244C290 276 390 280 450 250C436 282 400 296 350 296C290 296 242 274 242 214z',
      coral[3],
    ),
    path('M390 148L432 122L430 172z', coral[3]),
    circle(426, 200, 7, night[6]),
    line('M244 196Q222 190 224 172Q236 170 230 186', coral[3], 7),
    box(316, 138, 60, 9, 4, coral[4]),
    circle(346, 92, 26, amber[3]),
    circle(346, 92, 17, amber[4]),
    sparks(amber[3], [500, 130, 12], [246, 96, 9]),
  ],

  burden: () => [
    morningSky(500, 90),
    mountain(520, 330, 400, 160, '#F3B5C6', '#E9A0B8'),
    path('M-10 342L650 262V370H-10z', green[3]),
    path('M-10 356L650 300V370H-10z', green[4]),
    put(
      290,
      314,
      { scale: 1.65, turn: -7 },
      donkey(
        0,
        box(-34, -92, 28, 40, 8, amber[4]) +
          box(-4, -88, 30, 36, 8, coral[3]) +
          box(-22, -122, 40, 32, 8, violet[3]) +
          line('M-36 -60H28M-2 -124V-56', cream, 3.5),
      ),
    ),
  ],
};
