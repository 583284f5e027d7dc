import { bird } from '../animals';
import { cottage } from '../buildings';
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
  oval,
  path,
  put,
  type Scene,
  swing,
  violet,
  white,
} from '../paint';
import { blink, person, skins } from '../people';
import { cloud, eveningSea, eveningSky, glitter, hills, sea, sky, tree } from '../places';
import { basket, wheat } from '../things';
import { sailingBoat } from '../vehicles';

export const scenes: Record<string, Scene> = {
  harvest: (t) => [
    sky('#FFE3B0', { x: 480, y: 110, r: 36, color: white, glow: white }),
    cloud(120 + t * 4, 70, 0.8, white, '#FFF3D9'),
    hills(232, 18, '#F7B7A0', 0.2),
    put(96, 236, { scale: 0.85 }, cottage(cream, coral[3])),
    tree(160, 240, 0.7, green[3], green[4]),
    hills(246, 8, amber[3], 0.6, 500),
    ...Array.from({ length: 26 }, (_, i) => wheat(i * 26 - 4, 286 + (i % 3) * 4, 0.95, swing(t, 2.8, 6, i * 0.045))),
    put(
      250 + swing(t, 5, 6),
      342,
      { scale: 1.42 },
      person({
        coat: violet[3],
        hat: 'straw',
        hatColor: amber[2],
        cut: 'bob',
        hair: brown,
        arms: [
          [20, 60],
          [40 + swing(t, 1.6, 22), 74 + swing(t, 1.6, 24)],
        ],
        eyes: blink(t),
        holds: path('M-3 4Q22 0 22 -24Q10 -8 -4 -4z', night[2]),
      }),
    ),
    put(
      420,
      346,
      { scale: 1.35, flip: true },
      person({
        coat: coral[3],
        sleeve: coral[4],
        hat: 'straw',
        hatColor: amber[2],
        skin: skins[1],
        arms: [
          [60, 82],
          [58, 82],
        ],
        eyes: blink(t + 1),
      }),
      put(30, -34, { scale: 0.72 }, ...[-20, -8, 4, 16].map((x, i) => wheat(x, -16, 0.72, (i - 1.5) * 10)), basket()),
    ),
    ...Array.from({ length: 20 }, (_, i) =>
      wheat(i * 35 - 8, 376 + (i % 2) * 6, 1.3, swing(t, 2.6, 7, i * 0.06 + 0.3)),
    ),
  ],

  hesitate: (t, [, , third = 0]) => {
    const jump = Math.max(0, t - third - 1.5);
    const y = 150 - Math.sin(Math.min(1, jump / 0.45) * Math.PI) * 32 + Math.max(0, jump - 0.3) ** 2 * 560;
    const wet = y > 320;
    const splash = wet ? Math.min(1, (jump - 0.86) * 2) : 0;
    return [
      sky('#FFF3D9', { x: 540, y: 76, r: 30, color: amber[3], glow: '#FFDC93' }),
      cloud(370 + t * 3, 74, 0.8),
      hills(268, 12, green[2], 0.2),
      tree(604, 280, 0.8),
      box(0, 268, 640, 20, 0, white),
      sea(t, 286, ['#6FC9F5', '#52B4EA', '#3C9FDD'], 10),
      line('M60 280V60M96 280V60', night[3], 7),
      line('M60 250H96M60 220H96M60 190H96M60 160H96M60 130H96', night[3], 5),
      box(40, 148, 230, 12, 6, coral[3]),
      box(40, 154, 230, 6, 3, coral[4]),
      wet
        ? ''
        : put(
            236 + jump * 70,
            y,
            { scale: 1.15, turn: jump * 60 },
            person({
              coat: skins[1],
              sleeve: skins[1],
              trousers: skins[1],
              shoes: skins[1],
              skin: skins[1],
              hair: night[6],
              arms:
                jump > 0
                  ? [
                      [170, 176],
                      [165, 172],
                    ]
                  : [
                      [14 + swing(t, 0.5, 4), 110],
                      [18 + swing(t, 0.5, 4), 120],
                    ],
              legs:
                jump > 0
                  ? [
                      [40, -40],
                      [50, -30],
                    ]
                  : [
                      [-2, 2],
                      [6 + swing(t, 0.4, 2), 2],
                    ],
              mouth: jump > 0 ? 'open' : 'flat',
              eyes: blink(t),
            }),
            jump > 0 ? '' : path('M-11.5 -44H11.5L13 -22H1L0 -30L-1 -22H-13z', violet[3]),
          ),
      ...(splash > 0
        ? [-3, -2, -1, 0, 1, 2, 3].map((i) =>
            circle(
              320 + i * 15 * (0.6 + splash),
              300 - Math.sin(splash * Math.PI) * (70 - Math.abs(i) * 14),
              9 - Math.abs(i),
              white,
              `opacity="${(1.1 - splash).toFixed(2)}"`,
            ),
          )
        : []),
      splash > 0
        ? oval(320, 306, 40 + splash * 60, 6 + splash * 4, white, `opacity="${(0.8 - splash * 0.5).toFixed(2)}"`)
        : '',
      ...[0, 1].map((i) =>
        put(
          430 + i * 64,
          304 + i * 14 + swing(t, 2, 2, i * 0.4),
          { scale: 1.15, flip: true },
          circle(0, -10, 13, skins[i * 2] ?? skins[0]),
          path('M-13 -8C-15 -28 9 -29 12 -15z', i ? amber[3] : coral[3]),
          circle(3, -8, 1.6, night[6]),
          circle(9, -8, 1.6, night[6]),
          oval(0, 3, 24, 6, white, 'opacity="0.55"'),
        ),
      ),
    ];
  },

  horizon: () => [
    eveningSky(320, 196),
    cloud(130, 96, 1, '#FFB9C4', '#FFA9B1'),
    cloud(520, 70, 0.8, '#FFB9C4', '#FFA9B1'),
    sea(0, 206, eveningSea),
    glitter(0, 320, 214, amber[2], 9),
    put(486, 226, { scale: 0.42 }, sailingBoat('#CFC4FF', violet[5])),
    bird(200, 120, 0.6, 0.1, violet[5]),
    bird(236, 136, 0.45, 0.3, violet[5]),
  ],
};
