import { type Drawing, ease, line, put, white } from '../art/paint';
import { type AnimationFile, picture } from './lottie';

const swipes = 3;
const swipeTime = 1.4;
const top = 62;
const way = 58;

/** A finger that comes down, draws the page up, and lifts. */
const swipe = (t: number): Drawing[] => {
  const time = t % swipeTime;
  const shown = ease(time, 0, 0.2) * (1 - ease(time, 1, 1.25));
  const up = ease(time, 0.3, 0.95);
  const pressed = ease(time, 0.15, 0.3) * (1 - ease(time, 0.95, 1.05));
  return [
    ...[0, 1].map((index) =>
      put(
        65,
        44 - 14 * index - 10 * up,
        { fade: ease(time, 0.3 + 0.12 * index, 0.5 + 0.12 * index) * (1 - ease(time, 0.95, 1.2)) },
        line('M-9 5 0 -4 9 5', white, 4),
      ),
    ),
    put(69, top + way * (1 - up) + 18, { fade: shown, scale: 1.12 - 0.12 * pressed }, picture('finger_up', 64, 64)),
  ];
};

export default {
  width: 130,
  height: 160,
  animations: { 'finger guide': { seconds: swipes * swipeTime, motion: swipe } },
} satisfies AnimationFile;
