import { type Drawing, ease, put, spring, white } from '../art/paint';
import { spark } from '../art/things';
import { type AnimationFile, picture } from './lottie';

const size = 430;
const middle = size / 2;
const seconds = 4;
const rays = 14;

/** Stars that fly out of the light. */
const stars = (t: number): Drawing[] =>
  Array.from({ length: 8 }, (_, index) => {
    const angle = (2 * Math.PI * (index + 0.4)) / 8;
    const distance = 70 + (index % 2 ? 128 : 96) * (1 - (1 - ease(t, 0, 1)) ** 3);
    const scale = ease(t, 0, 0.2) * (1 - ease(t, 0.6 + 0.06 * index, 1.1 + 0.06 * index));
    const [x, y] = [middle + distance * Math.cos(angle), middle + distance * Math.sin(angle)];
    return put(x, y, { scale, turn: 60 * t }, spark(0, 0, index % 2 ? 11 : 15, white));
  });

/** Rays that flash up, then turn. They end as they began. */
const light = (t: number): Drawing[] => [
  put(
    middle,
    middle,
    { turn: (360 / rays) * 2 * (t / seconds), scale: 1 + 0.16 * (ease(t, 0, 0.14) - spring(t, 0.14, 0.7, 0.25)) },
    picture('exercises/complete_light', size, size),
  ),
  ...stars(t),
];

export default { width: size, height: size, animations: { light: { seconds, motion: light } } } satisfies AnimationFile;
