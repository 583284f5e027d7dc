import { cat, whale } from '../animals';
import { cottage } from '../buildings';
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
import { person, sittingLimbs } from '../people';
import { cloud, daySky, flower, hills, pine, plains, rug, sky, snowfall } from '../places';
import { coins, drum, guitar, magnifier, spark, sparks } from '../things';

export const scenes: Record<string, Scene> = {
  illustrate: () => [
    plains.amber(),
    line('M232 330L300 60M404 330L336 60M318 60V40', wood[3], 10),
    box(196, 72, 244, 178, 5, white),
    within(
      box(208, 84, 220, 154, 0, white),
      `<g transform="translate(208 84) scale(0.345 0.43)">${daySky(480, 90)}${hills(250, 30, green[2], 0.2)}${hills(300, 16, green[3], 0.6)}</g>`,
      put(300, 226, { scale: 1.3 }, cat(coral[3], coral[4])),
    ),
    box(184, 250, 270, 14, 5, wood[3]),
    put(
      510,
      262,
      { turn: 12 },
      path(
        'M-62 0C-62 -42 -26 -62 14 -58C56 -54 70 -20 56 0C44 16 24 0 14 14C6 30 28 38 4 46C-32 52 -62 36 -62 0z',
        wood[2],
      ),
      circle(-36, -6, 10, coral[3]),
      circle(-18, -34, 10, amber[3]),
      circle(16, -38, 10, green[3]),
      circle(42, -16, 10, violet[3]),
    ),
    put(
      110,
      262,
      { turn: -28 },
      line('M0 60V-30', wood[3], 9),
      box(-7, -46, 14, 20, 2, night[2]),
      path('M-8 -46Q-10 -70 0 -84Q10 -70 8 -46z', coral[3]),
    ),
  ],

  imagine: (t, [, second = 0]) => {
    const come = ease(t, second - 0.5, second + 1.6);
    return [
      sky('#BDB0FF', { x: 110, y: 84, r: 28, color: amber[2], glow: '#FFF3D9' }),
      ...scatter(14, 9).map(({ a, b, c }) => spark(a * 640, b * 200, come * (3 + c * 5 + swing(t, 2, 1.5, c)), white)),
      cloud(120 - t * 4, 180, 1),
      put(
        200 + come * 130 + t * 8,
        150 + swing(t, 4, 12),
        { scale: 1.35, turn: swing(t, 4, 3, 0.25) - 5, fade: come },
        whale(violet[4], violet[1], swing(t, 2.4, 9)),
      ),
      cloud(560 - t * 7, 276, 1.3),
      cloud(330 - t * 6, 292, 0.95),
      hills(318, 14, green[3], 0.3, 560),
      hills(344, 6, green[4], 0.7),
      flower(60, 350, 0.9, white, amber[3], swing(t, 3, 4)),
      flower(560, 352, 1, coral[2], amber[3], swing(t, 3, 4, 0.4)),
      put(
        130,
        344,
        { scale: 1.35 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'curly',
          hair: brown,
          legs: sittingLimbs,
          arms: [
            [-30, -20],
            [30, 70],
          ],
          tilt: -16,
          eyes: 'shut',
        }),
      ),
    ];
  },

  inspect: () => [
    plains.green(),
    path('M130 300C90 160 240 60 470 70C500 240 360 340 196 300z', green[3]),
    path('M470 70C500 240 360 340 196 300C300 250 400 170 470 70z', green[4]),
    line('M110 326Q260 220 440 96M220 250L210 170M290 206L286 130M250 236L340 262M330 180L416 200', green[5], 5),
    put(
      330,
      176,
      { turn: 34, scale: 1.5 },
      oval(0, 0, 17, 21, coral[3]),
      circle(0, -21, 10, night[6]),
      line('M0 -18V20', night[6], 3),
      circle(-8, -4, 3.5, night[6]),
      circle(8, -4, 3.5, night[6]),
      circle(-7, 9, 3.5, night[6]),
      circle(7, 9, 3.5, night[6]),
    ),
    magnifier(330, 176, 74, -36),
  ],

  instrument: () => [
    plains.violet(),
    rug(320, 318, 220, violet[3], violet[4]),
    put(250, 252, { scale: 1.45 }, guitar()),
    put(446, 314, { scale: 1.75 }, drum()),
    line('M392 232L470 206M504 232L428 204', wood[2], 5),
    put(150, 110, { scale: 1.6 }, oval(-5, 0, 7, 5, coral[3]), line('M1 -1V-26Q8 -22 12 -14', coral[3], 3.4)),
    put(520, 110, { scale: 1.4 }, oval(-5, 0, 7, 5, amber[4]), line('M1 -1V-26Q8 -22 12 -14', amber[4], 3.4)),
  ],

  invest: () => [
    plains.green(),
    ...[0, 1, 2].map(
      (i) =>
        coins(186 + i * 134, 314, 2 + i * 3, 44) +
        put(
          186 + i * 134,
          314 - (2 + i * 3) * 11,
          { scale: 0.8 + i * 0.28 },
          line('M0 0V-46', green[4], 6),
          path(
            'M0 -24C-30 -30 -36 -50 -34 -60C-14 -58 0 -44 0 -24zM0 -34C30 -40 36 -60 34 -70C14 -68 0 -54 0 -34z',
            green[3],
          ),
        ),
    ),
    sparks(amber[3], [110, 130, 12], [330, 80, 9]),
  ],

  isolate: () => [
    sky('#8E9BD6'),
    hills(220, 30, '#A9B6EA', 0.2),
    hills(264, 22, '#C9D3F8', 0.55),
    put(330, 288, { scale: 1.15 }, cottage(cream, coral[3])),
    path(
      'M278 236L326 202Q330 199 334 202L384 238Q366 242 358 232Q344 240 330 230Q312 242 302 232Q290 242 278 236z',
      white,
    ),
    pine(240, 290, 0.9, '#5B74B8', '#4A62A6', white),
    pine(440, 296, 1.15, '#5B74B8', '#4A62A6', white),
    hills(300, 10, white, 0.3, 500),
    path('M-10 330Q200 290 420 330T650 320V370H-10z', '#E4EAFF'),
    snowfall(0, 70),
  ],
};
