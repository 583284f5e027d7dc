import { cottage } from '../buildings';
import {
  amber,
  box,
  brown,
  circle,
  coral,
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
} from '../paint';
import { person, skins } from '../people';
import { cloud, daySky, flower, hills, mountain, nightSky, pine, plains, shadow, sky, stars, tree } from '../places';
import { cup, earth, suitcase } from '../things';
import { rocket } from '../vehicles';

export const scenes: Record<string, Scene> = {
  landscape: () => [
    daySky(470, 74),
    cloud(140, 86),
    mountain(170, 240, 380, 140, '#B5A5FF', '#A592FF'),
    mountain(420, 240, 320, 110, '#C3B6FF', '#B5A5FF'),
    hills(238, 14, green[2], 0.1),
    hills(276, 16, green[3], 0.55),
    path(
      'M330 240Q300 262 350 280Q410 300 330 326Q270 346 290 370H440Q420 342 470 322Q520 296 430 276Q370 262 356 240z',
      '#8FA8FF',
    ),
    tree(120, 306, 1.1),
    tree(190, 322, 0.8),
    pine(540, 300, 1.1),
    put(250, 274, { scale: 0.45 }, cottage()),
    flower(90, 352, 0.9, coral[2]),
    flower(560, 350, 0.9, white),
  ],

  launch: (t, [, second = 0]) => {
    const go = Math.max(0, t - second - 0.1);
    const y = 288 - go * go * 13;
    const smoke = ease(t, second - 1, second + 1);
    return [
      nightSky(t, 540, 74, 12),
      hills(300, 14, '#2B2E5E', 0.2),
      put(
        214,
        300,
        {},
        line('M0 0V-170M30 0V-170', coral[4], 5),
        line(Array.from({ length: 8 }, (_, i) => `M0 ${-i * 21}L30 ${-21 - i * 21}`).join(''), coral[4], 3.4),
        go > 0 ? '' : line('M30 -120H72', coral[4], 6),
      ),
      box(0, 300, 640, 70, 0, '#1F2245'),
      box(230, 292, 180, 12, 5, night[4]),
      circle(320, y + 26, 70 + swing(t, 0.2, 4), lamplight, `opacity="${(smoke * 0.3).toFixed(2)}"`),
      put(320 + (go < 1.4 ? swing(t, 0.09, smoke * 0.9) : 0), y, { scale: 1.35 }, rocket(t, smoke * 1.25)),
      ...scatter(22, 15).map(({ a, b, c }) => {
        const grow = smoke * (14 + c * 24) * (1 + Math.min(1, go * 0.3));
        const wide = (a - 0.5) * 2;
        return circle(
          320 + wide * (50 + smoke * 120 + go * 24),
          308 + b * 18 - Math.abs(wide) * 6,
          grow,
          c > 0.5 ? '#CFC9EE' : white,
        );
      }),
      box(0, 330, 640, 40, 0, '#1F2245'),
      put(
        84,
        350,
        { scale: 0.95 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'bob',
          tilt: -14,
          arms: [[10, 20], go > 0 ? [150, 168] : [30, 60]],
          mouth: go > 0 ? 'open' : 'smile',
        }),
      ),
      put(
        126,
        352,
        { scale: 0.8 },
        person({
          coat: amber[3],
          sleeve: amber[4],
          hair: brown,
          tilt: -16,
          arms: [
            [140, 160],
            [150, 165],
          ],
          mouth: 'open',
        }),
      ),
    ];
  },

  leisure: () => [
    daySky(320, 66),
    hills(270, 14, green[2], 0.2),
    hills(310, 8, green[3], 0.6),
    tree(110, 322, 2.4),
    tree(540, 322, 2.4),
    put(
      0,
      0,
      {},
      line('M118 206Q320 330 532 206', white, 4),
      put(
        262,
        256,
        { turn: 0 },
        circle(0, -6, 20, skins[1]),
        path('M-20 -2C-26 -32 10 -34 18 -18C6 -14 -6 -12 -8 6z', brown),
        line('M4 0q4 3 8 0', night[6], 2.4),
        line('M6 8q5 3 8 -1', night[6], 2.2),
      ),
      path('M282 252Q330 244 420 262L432 250L444 272Q360 300 282 278z', coral[3]),
      path('M160 232Q320 346 490 232Q470 316 320 318Q180 316 160 232z', amber[3]),
      path('M490 232Q470 316 320 318Q430 300 490 232z', amber[4]),
    ),
    put(420, 340, { scale: 0.62 }, cup(white, '#DAD5F3', coral[3])),
  ],

  luggage: () => [
    plains.amber(),
    shadow(310, 312, 190),
    put(220, 306, { scale: 2.05 }, suitcase()),
    put(372, 306, { scale: 1.5 }, suitcase(coral[3], coral[4])),
    put(
      482,
      306,
      {},
      line('M-26 -74Q0 -112 26 -74', night[5], 8),
      box(-54, -78, 108, 78, 18, green[3]),
      box(14, -78, 40, 78, 18, green[4]),
      box(-54, -48, 108, 10, 0, white, 'opacity="0.5"'),
    ),
    put(250, 166, { turn: 18 }, line('M0 -16V0', night[5], 3), box(-13, 0, 26, 36, 6, amber[3])),
  ],

  lunar: () => [
    sky('#1E2145'),
    stars(0, 70, 9, 260),
    put(500, 90, {}, earth(46)),
    path('M-10 276Q160 236 330 262T650 250V370H-10z', '#C9CCE2'),
    path('M-10 320Q200 290 420 322T650 312V370H-10z', '#AEB3D0'),
    oval(130, 292, 50, 9, '#AEB3D0'),
    oval(450, 286, 36, 7, '#AEB3D0'),
    oval(540, 340, 56, 9, '#989EC0'),
    put(
      330,
      284,
      { scale: 1.5 },
      line('M-30 -30L-52 0M30 -30L52 0M0 -30V0', amber[4], 5),
      line('M-60 0H-44M44 0H60', amber[4], 6),
      path('M-36 -32L-26 -58H26L36 -32z', amber[3]),
      path('M-24 -58Q-26 -92 0 -94Q26 -92 24 -58z', white),
      path('M8 -93Q26 -90 24 -58H6z', '#DAD5F3'),
      circle(0, -74, 9, violet[3]),
      line('M16 -90L28 -108', night[2], 3),
    ),
    put(176, 312, { scale: 1 }, line('M0 0V-74', white, 3.4), path('M1 -74H48V-46H1z', coral[3])),
  ],
};
