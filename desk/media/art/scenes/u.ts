import { fish } from '../animals';
import { amber, box, coral, line, path, put, type Scene, violet } from '../paint';
import { eveningSky, hills, sky, skyline } from '../places';
import { bus, car } from '../vehicles';

export const scenes: Record<string, Scene> = {
  unique: () => [
    sky('#4F80EE'),
    path('M0 0H640V50Q480 80 320 56T0 64z', '#6C9BFF'),
    ...[
      [120, 100],
      [240, 100],
      [360, 100],
      [480, 100],
      [150, 180],
      [270, 180],
      [510, 180],
      [120, 260],
      [240, 260],
      [360, 260],
      [480, 260],
    ].map(([x = 0, y = 0]) => fish(x + 20, y, 1.35, '#A9C4F5', '#86A8EC')),
    fish(396, 180, 1.7, coral[3], amber[3], true),
    hills(336, 8, '#3158C0', 0.3),
  ],

  urban: () => [
    eveningSky(150, 130),
    skyline(340, '#7C62F0', 14, 190),
    ...[
      [40, 190, 74, '#5230C4'],
      [130, 130, 82, violet[5]],
      [228, 210, 66, '#5230C4'],
      [310, 76, 92, violet[5]],
      [418, 160, 76, '#5230C4'],
      [510, 110, 88, violet[5]],
    ].map(
      ([x, y, w, color], i) =>
        box(Number(x), Number(y), Number(w), 250, 6, String(color)) +
        Array.from({ length: 7 }, (_, row) =>
          [0, 1, 2]
            .map((col) =>
              (row * 3 + col + i) % 4
                ? box(Number(x) + 12 + (col * (Number(w) - 24)) / 3, Number(y) + 20 + row * 28, 12, 15, 3, amber[2])
                : '',
            )
            .join(''),
        ).join(''),
    ),
    line('M356 76V40', violet[5], 5),
    box(0, 332, 640, 40, 0, '#23185F'),
    put(250, 350, { scale: 0.72 }, car(0, coral[3], coral[4])),
    put(450, 350, { scale: 0.62 }, bus(0, amber[3], amber[4])),
  ],
};
