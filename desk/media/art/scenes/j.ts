import { bird } from '../animals';
import { box, coral, ease, green, line, night, path, put, type Scene, white } from '../paint';
import { cloud, daySea, daySky, hills, mountain, sea } from '../places';
import { sailingBoat, train } from '../vehicles';

export const scenes: Record<string, Scene> = {
  journey: (t, lines) => {
    const coast = ease(t, (lines[4] ?? 0) - 0.5, (lines[5] ?? 0) + 1.4);
    const far = -t * 9;
    const near = -t * 46;
    return [
      daySky(500, 74),
      cloud(180 + far * 0.7, 70, 0.9),
      cloud(480 + far * 0.7, 110, 0.7),
      cloud(700 + far * 0.7, 80, 1),
      put(
        0,
        coast * 120,
        {},
        mountain(150 + far * 1.5, 270, 380, 170, '#B5A5FF', '#A592FF'),
        mountain(430 + far * 1.5, 270, 300, 120, '#C3B6FF', '#B5A5FF'),
        mountain(720 + far * 1.5, 270, 360, 150, '#B5A5FF', '#A592FF'),
      ),
      put(0, (1 - coast) * 170, {}, sea(t, 192, daySea, 10), put(566 - t, 208, { scale: 0.5 }, sailingBoat())),
      put(0, coast * 150, {}, hills(262, 16, green[2], t * 0.03), hills(300, 12, green[3], 0.4 + t * 0.06, 480)),
      box(0, 250, 640, 12, 0, '#6A5398'),
      line('M0 250H640', night[5], 3),
      ...Array.from({ length: 9 }, (_, i) => {
        const x = ((i * 96 + near) % 864) + ((i * 96 + near) % 864 < -100 ? 864 : 0) - 20;
        return path(`M${x} 258H${x + 100}V370H${x + 82}V306a32 32 0 0 0 -64 0V370H${x}z`, '#7F6BB5');
      }),
      put(446, 250, { scale: 1.42 }, train(t, 4, coral[3], coral[4])),
      bird(110 + t * 9, 120, 0.42, t),
      bird(140 + t * 9, 132, 0.36, t, white, 0.4),
    ];
  },
};
