import { amber, brown, circle, coral, ease, grey, line, put, type Scene, swing, violet, white } from '../paint';
import { halfPerson } from '../people';
import { sea, sky, stars } from '../places';
import { spark } from '../things';
import { sailingBoat } from '../vehicles';

export const scenes: Record<string, Scene> = {
  navigate: (t, [, , third = 0, fourth = 0]) => {
    const dipper = [
      [250, 116],
      [292, 92],
      [336, 96],
      [374, 112],
      [384, 148],
      [436, 150],
      [442, 108],
    ] as const;
    const drawn = ease(t, third, third + 1.6) * 7;
    const north = ease(t, fourth, fourth + 0.7);
    return [
      sky('#23264F'),
      stars(t, 80, 4, 230),
      ...dipper.map(([x, y], i) => {
        const next = dipper[i + 1];
        const part = Math.min(1, Math.max(0, drawn - i));
        return next && part > 0
          ? line(`M${x} ${y}L${x + (next[0] - x) * part} ${y + (next[1] - y) * part}`, '#B5A5FF', 2.4)
          : '';
      }),
      drawn > 3
        ? line('M436 150L384 148', '#B5A5FF', 2.4) +
          line('M442 108L374 112', '#B5A5FF', 2.4, `opacity="${Math.min(1, Math.max(drawn - 5, 0))}"`)
        : '',
      ...dipper.map(([x, y], i) => circle(x, y, 4.2 + swing(t, 2, 0.8, i * 0.2), white)),
      circle(462, 40, 26 * north, amber[2], 'opacity="0.25"'),
      spark(462, 40, 7 + north * 11 + swing(t, 1.4, 2), amber[1]),
      north > 0 ? line(`M442 98L${442 + 16 * north} ${98 - 42 * north}`, amber[2], 2.4, 'stroke-dasharray="1 7"') : '',
      sea(t, 250, ['#4A4A8A'], 10),
      put(
        220 + t * 4,
        304 + swing(t, 2.8, 4),
        { scale: 1.35, turn: swing(t, 3.2, 4) },
        sailingBoat(
          '#CFC4FF',
          violet[3],
          put(
            -30,
            -12,
            { scale: 0.52 },
            halfPerson({ coat: amber[3], sleeve: amber[4], cut: 'bob', hair: brown, tilt: -14 }),
          ) +
            put(
              28,
              -12,
              { scale: 0.66 },
              halfPerson({
                coat: coral[3],
                sleeve: coral[4],
                hat: 'cap',
                hatColor: white,
                beard: true,
                hair: grey,
                tilt: -12,
                arms: [[20, 60], t > third ? [128, 134] : [40, 70]],
              }),
            ),
        ),
      ),
      sea(t + 2, 306, ['#3D3C78', '#323166', '#292855'], 14),
    ];
  },
};
