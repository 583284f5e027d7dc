import { rabbit } from '../animals';
import {
  amber,
  box,
  brown,
  circle,
  coral,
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
  within,
  wood,
} from '../paint';
import { blink, person, skins } from '../people';
import { cloud, curtains, daySky, ground, hills, pane, plains, room, rug, sky } from '../places';
import { chair, floorLamp, pottedPlant, spark, trophy } from '../things';
import { car } from '../vehicles';

export const scenes: Record<string, Scene> = {
  vacant: () => [
    room('#E6DFFF', '#E9C4A0', white, 284),
    pane(90, 54, 130, 120, within(box(90, 54, 130, 120, 0, white), daySky(180, 90), hills(160, 8, green[2]))),
    rug(330, 322, 200, '#B5A5FF', '#A08DFF'),
    put(470, 310, { scale: 1.35 }, floorLamp()),
    put(320, 322, { scale: 1.7 }, chair()),
    put(140, 316, { scale: 1.1 }, pottedPlant(0, amber[3])),
  ],

  vanish: (t, [, second = 0]) => {
    const gone = t > second + 2;
    const puff = Math.max(0, (t - second - 1.9) / 0.9);
    return [
      sky('#3A2C8C'),
      path('M320 -60L90 340H550z', '#5B43D8', 'opacity="0.7"'),
      path('M320 -60L190 340H450z', '#8D74FF', 'opacity="0.4"'),
      ground(312, wood[3]),
      box(0, 312, 640, 8, 0, wood[2]),
      curtains(),
      put(
        246,
        338,
        { scale: 1.55 },
        person({
          coat: night[6],
          sleeve: night[5],
          trousers: night[6],
          hat: 'top',
          hatColor: night[6],
          arms: [
            [20, 50],
            [74, t > second ? 122 + swing(t, 0.7, 10) : 100],
          ],
          eyes: blink(t),
          mouth: gone ? 'open' : 'smile',
          holds: line('M0 0L20 -16', white, 3.6),
        }),
        path('M-3 -70l7 3l7 -3v7l-7 -3l-7 3z', coral[3]),
      ),
      put(
        398,
        340,
        {},
        box(-58, -68, 116, 12, 5, coral[3]),
        path('M-52 -58H52L46 0H-46z', coral[4]),
        line('M-52 -58l13 8l13 -8l13 8l13 -8l13 8l13 -8l13 8l13 -8', amber[3], 3.4),
      ),
      gone ? '' : put(398, 234 + swing(t, 1.4, 3), { scale: 1.12 }, rabbit(white, '#DCD7F5', swing(t, 0.9, 5))),
      put(
        398,
        274,
        { scale: 1.12 },
        path('M-34 -42H34L29 0H-29z', night[6]),
        path('M-32 -30H32L31 -20H-31z', coral[3]),
        box(-46, -48, 92, 9, 4.5, night[6]),
      ),
      ...(puff > 0 && puff < 1
        ? scatter(12, 5).map(({ a, b, c }) =>
            circle(
              398 + (a - 0.5) * 130 * puff,
              196 + (b - 0.5) * 100 * puff,
              (12 + c * 20) * (0.6 + puff * 0.7),
              c > 0.5 ? white : '#CFC4FF',
              `opacity="${(1 - puff).toFixed(2)}"`,
            ),
          )
        : []),
      ...(gone
        ? [0, 1, 2, 3, 4].map((i) => spark(340 + i * 30, 190 - (i % 2) * 36, 7 + swing(t, 0.9, 4, i * 0.2), amber[2]))
        : []),
    ];
  },

  vehicle: () => [
    daySky(90, 72),
    cloud(470, 90),
    hills(270, 16, green[2], 0.3),
    box(0, 288, 640, 80, 0, '#8E88B8'),
    put(280, 326, { scale: 2.3 }, car(0, green[3], green[4])),
    box(520, 176, 52, 132, 14, white),
    box(532, 192, 28, 26, 5, night[5]),
    path('M550 234L532 262H544L540 284L560 254H548z', amber[3]),
    line('M522 250Q470 256 486 290Q478 310 444 282', night[5], 6),
  ],

  victory: () => [
    plains.amber(),
    box(250, 214, 140, 140, 6, violet[3]),
    box(120, 254, 132, 110, 6, '#9A86FF'),
    box(388, 274, 132, 90, 6, '#9A86FF'),
    put(
      320,
      214,
      { scale: 1.25 },
      person({
        coat: coral[3],
        sleeve: coral[4],
        cut: 'bun',
        hair: brown,
        arms: [
          [160, 172],
          [150, 170],
        ],
        mouth: 'open',
        holds: put(-7, 4, { scale: 0.34 }, trophy()),
      }),
    ),
    put(
      186,
      254,
      { scale: 1.15 },
      person({
        coat: green[3],
        sleeve: green[4],
        skin: skins[2],
        arms: [
          [10, 20],
          [140, 165],
        ],
      }),
    ),
    put(
      454,
      274,
      { scale: 1.15, flip: true },
      person({
        coat: amber[3],
        sleeve: amber[4],
        cut: 'bob',
        arms: [
          [10, 20],
          [140, 165],
        ],
      }),
    ),
    ...scatter(34, 4).map(({ a, b, c }, i) =>
      put(
        40 + a * 560,
        14 + b * 170,
        { turn: c * 360 },
        box(-5, -3, 10, 6, 2, [coral[3], green[3], violet[3], white][i % 4] ?? white),
      ),
    ),
  ],
};
