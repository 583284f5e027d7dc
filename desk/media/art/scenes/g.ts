import { tent } from '../buildings';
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
  scatter,
  swing,
  violet,
  white,
  wood,
} from '../paint';
import { blink, person, sittingLimbs, skins, walkingLimbs } from '../people';
import {
  cloud,
  daySky,
  greatTree,
  greySky,
  hills,
  houses,
  mountain,
  nightSky,
  pine,
  plains,
  rain,
  sea,
  shadow,
  sky,
  stars,
} from '../places';
import { apple, book, earth, fire, guitar, sparks, umbrella } from '../things';
import { sailingBoat } from '../vehicles';

export const scenes: Record<string, Scene> = {
  galaxy: () => [
    sky('#1E2145'),
    stars(0, 110, 8, 360),
    put(
      320,
      180,
      { turn: -22 },
      `<g transform="scale(1 0.46)">${[0, 180]
        .map((turn) =>
          put(
            0,
            0,
            { turn },
            ...scatter(170, turn + 3).map(({ a, b, c }) => {
              const angle = a * 6.6;
              const r = 30 + a * 220;
              return circle(
                Math.cos(angle) * r + (b - 0.5) * (24 + a * 60),
                Math.sin(angle) * r + (c - 0.5) * (24 + a * 60),
                2 + c * 7 * (1.2 - a),
                [violet[3], '#B5A5FF', coral[2], white][Math.floor(b * 4)] ?? white,
                'opacity="0.85"',
              );
            }),
          ),
        )
        .join(
          '',
        )}${circle(0, 0, 66, '#B5A5FF', 'opacity="0.4"')}${circle(0, 0, 42, amber[2])}${circle(0, 0, 24, white)}</g>`,
    ),
  ],

  gather: (t) => [
    nightSky(t, 540, 70, 5),
    ...[20, 74, 120, 520, 570, 624].map((x, i) =>
      pine(x, 286 + (i % 2) * 10, 1.1 + (i % 3) * 0.26, '#262A52', '#1F2245'),
    ),
    hills(290, 8, '#33346B', 0.3),
    put(132, 306, { scale: 0.92 }, tent(amber[4], amber[5])),
    oval(322, 330, 250, 26, '#4A3F86'),
    oval(322, 330, 150, 16, '#6A5398'),
    put(
      176,
      340,
      { scale: 1.15 },
      person({
        coat: coral[3],
        sleeve: coral[4],
        cut: 'bob',
        hair: brown,
        legs: sittingLimbs,
        arms: [
          [40, 80],
          [50, 86],
        ],
        eyes: blink(t),
      }),
    ),
    put(
      240,
      322,
      { scale: 1.05 },
      person({
        coat: green[3],
        sleeve: green[4],
        skin: skins[3],
        cut: 'curly',
        legs: sittingLimbs,
        arms: [
          [30, 60],
          [60, 120],
        ],
        mouth: t > 4 ? 'open' : 'smile',
      }),
    ),
    put(322, 326, { scale: 1.05 }, fire(t)),
    put(
      414,
      322,
      { scale: 1.05, flip: true },
      person({
        coat: violet[3],
        cut: 'long',
        hair: '#C7742F',
        legs: sittingLimbs,
        arms: [
          [40, 70],
          [50, 80],
        ],
        eyes: blink(t + 1),
      }),
    ),
    put(
      482,
      342,
      { scale: 1.15, flip: true },
      person({
        coat: amber[3],
        sleeve: amber[4],
        hat: 'beanie',
        legs: sittingLimbs,
        arms: [
          [40, 96],
          [22 + swing(t, 0.5, 8), 74 + swing(t, 0.5, 8)],
        ],
      }),
      put(18, -48, { scale: 0.46, turn: 40 }, guitar()),
    ),
    ...scatter(9, 3).map(({ a, b, c }) =>
      circle(300 + a * 50 + swing(t, 2, 8, c), 300 - ((b * 150 + t * 34) % 160), 1.8, amber[3], 'opacity="0.8"'),
    ),
  ],

  generous: (t, [, second = 0]) => {
    const near = ease(t, second - 0.9, second + 0.7);
    return [
      greySky(),
      cloud(140 + t * 4, 70, 1.5, '#8A91B3', '#7C83A6'),
      cloud(480 + t * 5, 54, 1.7, '#8A91B3', '#7C83A6'),
      houses(292, ['#7B7FB0', '#8B8FC0', '#6D71A2', '#9599C8'], amber[2], 12, 1, '#5F6394'),
      box(0, 290, 640, 80, 0, '#5A5E88'),
      box(0, 290, 640, 9, 0, '#7C80AC'),
      oval(170, 336, 66, 6, '#7C80AC'),
      oval(500, 322, 50, 5, '#7C80AC'),
      rain(t),
      put(
        348,
        338,
        { scale: 1.45, flip: near < 0.9 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'long',
          hair: brown,
          skirt: true,
          arms:
            near > 0.8
              ? [
                  [10, 20],
                  [14, 40],
                ]
              : [
                  [140, 170],
                  [140, 190],
                ],
          mouth: near > 0.8 ? 'smile' : 'flat',
          eyes: blink(t),
        }),
      ),
      put(
        120 + near * 176,
        340,
        { scale: 1.5 },
        person({
          coat: violet[3],
          skin: skins[1],
          glasses: true,
          ...(near > 0 && near < 1 ? walkingLimbs(t, 20) : {}),
          arms: [
            [8, 10],
            [62, 150],
          ],
          holds: put(near * 12, 22, { scale: 0.98 }, umbrella(amber[3], amber[4])),
        }),
      ),
    ];
  },

  glacier: () => [
    sky('#CFE3FF', { x: 110, y: 76, r: 26, color: white, glow: white }),
    mountain(420, 250, 520, 190, '#A9BCF2', '#8FA5E6'),
    path('M190 262L206 176L262 148L330 160L392 126L470 148L540 120L650 140V290H190z', white),
    path(
      'M190 262L206 176L232 214L262 148L292 220L330 160L352 224L392 126L430 216L470 148L500 220L540 120L580 214L650 140V290H190z',
      '#BDD6FF',
    ),
    sea(0, 262, ['#6C9BFF', '#4F80EE', '#3D6ADB', '#3158C0']),
    path('M70 286L96 250L130 262L150 286z', white),
    path('M110 256L130 262L150 286H120z', '#BDD6FF'),
    put(512, 330, { scale: 0.62 }, sailingBoat()),
  ],

  global: () => [
    plains.violet(),
    shadow(320, 326, 80),
    path('M262 326Q266 306 320 304Q374 306 378 326z', wood[3]),
    line('M320 304V288', wood[3], 11),
    `<path d="M250 84A124 124 0 1 0 434 232" fill="none" stroke="${amber[4]}" stroke-width="11" stroke-linecap="round"/>`,
    put(326, 172, { turn: 20 }, earth(98)),
    sparks(amber[3], [150, 110, 12], [500, 90, 10]),
  ],

  gravity: (t, [, second = 0, third = 0]) => {
    const fall = Math.min(1, Math.max(0, t - second - 0.25) / 0.55);
    const bounce =
      t > second + 0.8 ? Math.abs(Math.sin((t - second - 0.8) * 7)) * 14 * Math.exp(-(t - second - 0.8) * 3) : 0;
    const idea = ease(t, third, third + 0.35);
    return [
      daySky(540, 70),
      cloud(430 + t * 3, 92, 0.9),
      hills(270, 18, violet[2], 0.1),
      hills(304, 12, green[2], 0.5),
      put(256, 330, {}, greatTree(green[3], green[4], swing(t, 4, 1))),
      ...[
        [160, 96],
        [216, 60],
        [290, 92],
        [330, 136],
        [184, 146],
        [252, 130],
      ].map(([x = 0, y = 0]) => put(x, y, {}, apple(10))),
      hills(332, 6, green[3], 0.2, 500),
      put(
        fall >= 1 ? 370 + Math.min(22, (t - second - 0.8) * 28) : 370,
        148 + fall * fall * 184 - bounce,
        { turn: fall * 90 },
        apple(13),
      ),
      put(
        308,
        340,
        { scale: 1.42 },
        person({
          coat: violet[3],
          cut: 'curly',
          hair: brown,
          legs: sittingLimbs,
          arms: [
            [50, 92],
            [44, 92],
          ],
          tilt: fall > 0.5 && idea < 1 ? 10 : 0,
          mouth: idea > 0.5 ? 'open' : 'smile',
          eyes: blink(t),
          holds: put(3, 3, { scale: 0.3, turn: -10 }, book(coral[3])),
        }),
      ),
      idea > 0
        ? put(
            372,
            178,
            { scale: idea * 1.3 },
            circle(0, -8, 30, amber[2], 'opacity="0.4"'),
            path('M-8 6C-8 0 -15 -4 -15 -13a15 15 0 0 1 30 0C15 -4 8 0 8 6z', amber[3]),
            box(-7, 8, 14, 8, 3, night[4]),
          )
        : '',
    ];
  },
};
