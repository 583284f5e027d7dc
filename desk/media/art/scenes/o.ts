import { cat, songbird } from '../animals';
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
  path,
  put,
  type Scene,
  swing,
  violet,
  white,
  wood,
} from '../paint';
import { blink, person, skins } from '../people';
import { cloud, daySky, hills, houses, nightSky, sky, skyline, stars } from '../places';
import { earth, planet, pottedPlant, spark, telescope } from '../things';
import { satellite } from '../vehicles';

export const scenes: Record<string, Scene> = {
  observe: (t, [, , third = 0]) => {
    const near = ease(t, third - 0.3, third + 0.7);
    return [
      nightSky(t, 90, 76, 14),
      skyline(330, '#33376A', 3, 90),
      put(
        430,
        118,
        { scale: 0.55 + near * 0.85, turn: -12 },
        circle(0, 0, 70, violet[3], 'opacity="0.25"'),
        planet(40, amber[3], amber[4], '#FFC9CF'),
      ),
      spark(560, 70, 8 + swing(t, 1.6, 2), white),
      spark(330, 60, 6 + swing(t, 1.6, 2, 0.4), white),
      houses(420, ['#454B7D', '#3D4272', '#50568C'], amber[2], 3, 0.9),
      path('M-10 300H360L390 320V370H-10z', coral[4]),
      path('M-10 292H366V306H-10z', coral[3]),
      box(40, 232, 34, 62, 3, '#97293A'),
      box(34, 226, 46, 10, 3, coral[3]),
      put(250, 292, { scale: 1.22 }, telescope(-32)),
      put(
        166,
        294,
        { scale: 1.3 },
        person({
          coat: amber[3],
          sleeve: amber[4],
          cut: 'long',
          hair: brown,
          skirt: true,
          tilt: 4,
          arms: [
            [50, 90],
            [58, 100],
          ],
          eyes: blink(t),
          mouth: near > 0.5 ? 'open' : 'smile',
        }),
      ),
      put(106, 292, { scale: 0.9 }, cat(night[5], night[6], swing(t, 2, 4))),
    ];
  },

  obstacle: () => [
    daySky(100, 70),
    cloud(430, 80),
    hills(250, 12, green[2], 0.2),
    box(0, 262, 640, 110, 0, coral[3]),
    line('M-10 300H650M-10 346H650', white, 4),
    ...[190, 470].map(
      (x) =>
        line(`M${x} 330V246M${x + 74} 330V246`, white, 7) +
        box(x - 14, 232, 102, 22, 5, white) +
        path(`M${x} 232h24v22h-24zM${x + 50} 232h24v22h-24z`, violet[3]),
    ),
    put(
      240,
      252,
      { scale: 1.55, turn: 12 },
      person({
        coat: amber[3],
        sleeve: amber[4],
        cut: 'bun',
        skin: skins[2],
        legs: [
          [-64, -104],
          [84, 66],
        ],
        arms: [
          [-50, 10],
          [70, 120],
        ],
        mouth: 'open',
      }),
    ),
  ],

  optimistic: () => [
    sky('#FFF3D9', { x: 320, y: 150, r: 62, color: amber[3], glow: '#FFDC93' }),
    box(0, 296, 640, 70, 0, wood[2]),
    box(0, 290, 640, 14, 0, wood[1]),
    path('M250 96H390L376 292Q374 304 362 304H278Q266 304 264 292z', white, 'opacity="0.55"'),
    path('M257 196Q290 184 320 196T383 196L376 290Q374 298 364 298H276Q266 298 264 290z', '#6C8BFF', 'opacity="0.85"'),
    line('M274 118L284 250', white, 7, 'opacity="0.8"'),
    put(510, 292, { scale: 1.05 }, pottedPlant()),
    put(130, 288, { scale: 1.5 }, songbird(coral[3], amber[2])),
  ],

  orbit: () => [
    sky('#23264A'),
    stars(0, 70, 6, 360),
    `<ellipse cx="320" cy="184" rx="236" ry="84" fill="none" stroke="${violet[3]}" stroke-width="3" stroke-dasharray="2 12" stroke-linecap="round" transform="rotate(-14 320 184)"/>`,
    put(320, 184, {}, earth(76)),
    put(520, 96, {}, circle(0, 0, 26, '#DAD5F3'), circle(-8, -6, 5, '#BFC5DC'), circle(8, 8, 7, '#BFC5DC')),
    put(130, 264, { turn: -24, scale: 0.85 }, satellite()),
  ],
};
