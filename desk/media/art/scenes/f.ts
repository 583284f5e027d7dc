import {
  amber,
  box,
  brown,
  circle,
  coral,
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
import { blink, person, skins } from '../people';
import { flower, grass, hills, morningSky, pine, plains, sky, snowfall } from '../places';
import { cup, steam } from '../things';
import { car, paperBoat } from '../vehicles';

export const scenes: Record<string, Scene> = {
  float: (t, [, second = 0]) => {
    const go = Math.max(0, t - second + 0.5);
    const x = 190 + go * 62;
    return [
      sky(green[2]),
      path('M0 0H640V96Q420 150 200 110T0 120z', green[3]),
      grass(20, green[4], 14, 5),
      flower(470, 82, 0.9, white, amber[3], swing(t, 3, 4)),
      flower(514, 96, 0.7, coral[2], amber[3], swing(t, 3, 4, 0.3)),
      path('M-10 160Q160 130 330 168T650 150V300Q500 322 330 288T-10 300z', '#6C8BFF'),
      path('M-10 190Q160 160 330 198T650 180V276Q500 298 330 264T-10 276z', '#8FA8FF'),
      ...[0, 1, 2, 3, 4, 5, 6].map((i) => {
        const wx = ((i * 104 + t * 62) % 740) - 60;
        return line(`M${wx} ${206 + (i % 3) * 26}q20 -7 40 0`, white, 3.4, 'opacity="0.65"');
      }),
      oval(x, 248 + swing(t, 1.6, 3), 62, 8, '#6C8BFF'),
      put(x, 240 + swing(t, 1.6, 3), { scale: 1.35, turn: swing(t, 2.2, 6) }, paperBoat()),
      path('M-10 296Q180 272 330 300T650 300V370H-10z', green[3]),
      grass(306, green[4], 12, 8),
      put(
        92,
        330,
        { scale: 1.35 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'bob',
          hair: brown,
          legs: [
            [112, -30],
            [118, -24],
          ],
          arms: [[50, 80], go > 0.6 ? [150 + swing(t, 0.8, 12), 170 + swing(t, 0.8, 14)] : [62, 84]],
          eyes: blink(t),
        }),
      ),
      flower(560, 356, 1.2, amber[2], coral[3], swing(t, 3, 4, 0.6)),
      flower(600, 352, 0.9, white, amber[3], swing(t, 3, 4, 0.1)),
    ];
  },

  fragile: () => [
    plains.violet(),
    box(130, 300, 380, 16, 8, wood[2]),
    ...[-20, 0, 20].map((turn, i) =>
      put(320, 150, { turn }, flower(0, 0, 2, [coral[3], amber[3], white][i] ?? white, i === 1 ? coral[4] : amber[4])),
    ),
    path('M290 136H350Q344 164 362 186C396 218 384 274 352 300H288C256 274 244 218 278 186Q296 164 290 136z', white),
    path(
      'M334 136H350Q344 164 362 186C396 218 384 274 352 300H326C366 264 366 222 340 190Q330 166 334 136z',
      '#DAD5F3',
    ),
    line('M262 226Q320 250 380 226', violet[3], 7),
    line('M262 244Q320 268 380 244', violet[3], 3.5),
    line('M306 286l10 -20l-12 -12l14 -16', night[3], 3),
  ],

  fragrant: () => [
    plains.green(),
    box(90, 292, 460, 16, 8, wood[2]),
    path('M192 210Q140 196 132 160Q152 164 166 180L206 190z', violet[4]),
    line('M366 196Q424 190 410 244Q402 262 366 262', violet[4], 13),
    path('M196 196Q198 170 286 170Q374 170 376 196C388 250 360 286 330 292H242C212 286 184 250 196 196z', violet[3]),
    path('M346 176Q374 180 376 196C388 250 360 286 330 292H300C350 272 360 220 346 176z', violet[4]),
    oval(286, 172, 62, 10, violet[2]),
    circle(286, 156, 11, amber[3]),
    put(474, 292, { scale: 1.25 }, cup(white, '#DAD5F3', amber[4])),
    steam(0, 474, 232, white),
    put(
      262,
      246,
      {},
      ...[0, 72, 144, 216, 288].map((turn) => put(0, 0, { turn }, oval(0, -13, 8, 12, white))),
      circle(0, 0, 7, amber[3]),
    ),
  ],

  freeze: (t, [, , third = 0]) => [
    sky('#DCE6FF', { x: 500, y: 84, r: 24, color: white, glow: white }),
    hills(226, 24, '#BFCDF6', 0.2),
    ...[30, 84, 560, 612, 500].map((x, i) =>
      pine(x, 256 + (i % 2) * 8, 0.95 + (i % 3) * 0.2, '#5B74B8', '#4A62A6', white),
    ),
    hills(262, 8, white, 0.5),
    oval(320, 306, 262, 44, '#A9C4F5'),
    oval(320, 303, 256, 40, '#C5DAFF'),
    line('M150 300q40 14 90 4M400 320q50 -2 90 -16M250 322q20 4 40 2', white, 3),
    put(
      190 + swing(t, 6, 62),
      312,
      { scale: 1.12, flip: Math.cos((2 * Math.PI * t) / 6) < 0, turn: 5 },
      person({
        coat: coral[3],
        sleeve: coral[4],
        hat: 'beanie',
        hatColor: violet[3],
        cut: 'bob',
        legs: [
          [-30, -48],
          [10, 8],
        ],
        arms: [
          [-60, -60],
          [60, 60],
        ],
      }),
    ),
    put(
      436 - swing(t, 7, 62, 0.1),
      322,
      { scale: 1.2, flip: Math.cos(2 * Math.PI * (t / 7 + 0.1)) > 0, turn: -4 },
      person({
        coat: amber[3],
        sleeve: amber[4],
        hat: 'beanie',
        skin: skins[2],
        legs: [
          [-14, -20],
          [14, 6],
        ],
        arms: [
          [-70, -80],
          [80, t > third ? 130 : 70],
        ],
        mouth: 'open',
      }),
    ),
    snowfall(t, 34),
    path('M-10 346Q160 326 320 348T650 342V370H-10z', white),
  ],

  fuel: () => [
    morningSky(110, 90),
    hills(270, 18, '#F3B5C6', 0.2),
    box(0, 292, 640, 80, 0, '#8E88B8'),
    path('M372 66H600V92H372z', coral[3]),
    line('M586 92V300', white, 12),
    box(420, 146, 96, 156, 12, coral[3]),
    box(484, 146, 32, 156, 12, coral[4]),
    box(436, 164, 62, 44, 6, '#DDF2FF'),
    line('M420 226Q372 220 378 262T344 272', night[5], 7),
    put(220, 328, { scale: 1.75 }, car(0, violet[3], violet[4])),
  ],
};
