import { cat, owl, walkingCat } from '../animals';
import { streetLamp } from '../buildings';
import {
  amber,
  box,
  brown,
  circle,
  coral,
  cream,
  ease,
  green,
  lamplight,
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
import { blink, person, sittingLimbs, skins } from '../people';
import { cloud, eveningSky, hills, houses, nightSky, plains, shadow, sky, tree } from '../places';
import { spark, sparks } from '../things';

export const scenes: Record<string, Scene> = {
  wander: (t) => [
    nightSky(t, 110, 70, 2),
    houses(300, ['#4A4F8C', '#555AA0', '#41467E', '#5F65AA'], '#3A3F73', 30, 1.22, '#33376A'),
    ...[
      [132, 190],
      [412, 214],
      [520, 176],
    ].map(([x = 0, y = 0]) => circle(x + 7, y + 9, 24, lamplight, 'opacity="0.24"') + box(x, y, 15, 20, 3, amber[2])),
    box(0, 298, 640, 70, 0, '#2B2E5E'),
    box(0, 298, 640, 8, 0, '#3F4380'),
    put(190, 306, { scale: 1.25 }, streetLamp()),
    put(520, 306, { scale: 1.25 }, streetLamp()),
    oval(190, 326, 100, 11, lamplight, 'opacity="0.2"'),
    oval(520, 326, 100, 11, lamplight, 'opacity="0.2"'),
    shadow(120 + t * 46, 344, 46, 0.3),
    put(120 + t * 46, 344, { scale: 1.5 }, walkingCat(t, coral[3], coral[4])),
  ],

  weave: () => [
    plains.dark(),
    ...Array.from({ length: 10 }, (_, i) =>
      put(320, 168, { turn: i * 36 }, line('M0 0V-330', white, 2, 'opacity="0.7"')),
    ),
    ...[34, 64, 96, 130, 166].map((r) =>
      line(
        `M${Array.from({ length: 11 }, (_, i) => `${i ? 'Q' : ''}${i ? `${(320 + Math.sin(((i - 0.5) * Math.PI) / 5) * r * 0.84).toFixed(1)} ${(168 - Math.cos(((i - 0.5) * Math.PI) / 5) * r * 0.84).toFixed(1)} ` : ''}${(320 + Math.sin((i * Math.PI) / 5) * r).toFixed(1)} ${(168 - Math.cos((i * Math.PI) / 5) * r).toFixed(1)}`).join('')}`,
        white,
        2.4,
        'opacity="0.8"',
      ),
    ),
    line(
      'M396 226l-34 -22l-12 8M396 236l-40 0l-10 14M400 246l-30 20l-2 16M428 222l26 -28l16 4M432 234l36 -8l14 10M428 246l32 12l6 16',
      coral[4],
      5,
    ),
    oval(416, 240, 26, 22, coral[3]),
    circle(396, 226, 14, coral[4]),
    circle(391, 222, 3.5, white),
    circle(401, 219, 3.5, white),
  ],

  whisper: (t, [, second = 0, third = 0]) => {
    const near = ease(t, second - 0.7, second);
    const after = t > third;
    return [
      eveningSky(110, 120),
      cloud(480 + t * 3, 80, 0.9, '#B9A8FF', '#A592FF'),
      hills(262, 18, '#6C50E4', 0.2),
      tree(560, 312, 1.5, coral[3], coral[4], swing(t, 3, 2)),
      hills(306, 8, '#4B2FBE', 0.6, 520),
      line('M196 344V292M446 344V292', night[6], 9),
      box(170, 234, 302, 12, 6, wood[2]),
      box(170, 256, 302, 12, 6, wood[2]),
      box(170, 288, 302, 13, 6, wood[1]),
      put(
        268 + near * 16,
        350,
        { scale: 1.6, turn: near * 5 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          cut: 'long',
          hair: brown,
          legs: sittingLimbs,
          arms: [[20, 40], near > 0.5 ? [70, 150] : [30, 70]],
          eyes: after ? 'open' : near > 0.5 ? 'shut' : blink(t),
          mouth: 'smile',
        }),
      ),
      put(
        352,
        350,
        { scale: 1.6, turn: near * 1.5 },
        person({
          coat: green[3],
          sleeve: green[4],
          cut: 'bun',
          skin: skins[1],
          legs: sittingLimbs,
          arms: [[20, 50], after ? [60, 158] : [30, 60]],
          eyes: blink(t + 0.6),
          mouth: t > second + 1 && !after ? 'open' : 'smile',
        }),
      ),
      ...(near > 0.8
        ? [0, 1, 2].map((i) => {
            const up = (t * 0.45 + i / 3) % 1;
            return put(
              350 + swing(t, 2, 10, i / 3),
              178 - up * 80,
              { scale: 0.7 + up * 0.5, fade: Math.sin(up * Math.PI) },
              spark(0, 0, 9, i % 2 ? white : amber[2]),
            );
          })
        : []),
    ];
  },

  wisdom: () => [
    plains.violet(),
    ...[
      [violet[3], 190, 0],
      [amber[3], 170, 10],
      [coral[3], 196, -6],
    ].map(
      ([color, w, dx], i) =>
        box(320 - Number(w) / 2 + Number(dx), 300 - i * 30, Number(w), 28, 6, String(color)) +
        box(330 - Number(w) / 2 + Number(dx), 305 - i * 30, Number(w) - 16, 18, 3, cream) +
        box(320 - Number(w) / 2 + Number(dx), 300 - i * 30, 34, 28, 6, String(color)),
    ),
    put(318, 242, { scale: 1.95 }, owl()),
    sparks(amber[3], [170, 110, 13], [480, 96, 15], [500, 220, 9]),
  ],

  witness: () => [
    sky('#2B2F55'),
    box(0, 0, 640, 360, 0, '#454B7D'),
    ...Array.from({ length: 9 }, (_, row) =>
      [0, 1, 2, 3, 4, 5]
        .map((col) =>
          (row * 5 + col * 3) % 7 === 0 ? box(col * 116 - (row % 2) * 50, 14 + row * 42, 84, 22, 4, '#50568C') : '',
        )
        .join(''),
    ),
    circle(320, 170, 190, lamplight, 'opacity="0.18"'),
    box(196, 46, 248, 226, 16, white),
    box(210, 60, 220, 200, 6, amber[2]),
    put(322, 262, { scale: 2.9 }, cat(night[5], night[6])),
    path('M210 60H262Q256 190 210 226zM430 60H378Q384 190 430 226z', coral[3]),
    box(176, 260, 288, 20, 8, white),
  ],
};
