import { expect, test } from 'vitest';
import { isTapMeant } from '~/toolkit/gestures/gesture-binding';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { decisive } from '~/toolkit/stillness';
import { moveAsInLife, pathFrom, show } from '~/toolkit/touch.testing';
import { KivoAnimatedBottomContainer, KivoAnimatedRightContainer } from './animated-containers';

const panel = <KivoGestureDetector style={{ width: 320, height: 253 }} {...decisive} onTap={() => {}} />;

test.each([
  ['from below', { container: <KivoAnimatedBottomContainer childHeight={253}>{panel}</KivoAnimatedBottomContainer> }],
  ['from the right', { container: <KivoAnimatedRightContainer childWidth={320}>{panel}</KivoAnimatedRightContainer> }],
])(
  'a panel slides in %s, 3 px too far at first, and takes taps 250 ms after its arrival',
  async (origin, { container }) => {
    await moveAsInLife();
    const box = show(container);
    const start = await new Promise<number>((resolve) => {
      box.addEventListener('animationstart', () => resolve(performance.now()), { once: true });
    });
    const element = box.firstElementChild as HTMLElement;
    const [animation] = element.getAnimations();
    const positionAt = (time: number) => {
      if (animation) animation.currentTime = time;
      const { left, top } = element.getBoundingClientRect();
      return {
        offset: Math.round(origin === 'from below' ? top : left),
        opacity: Number(getComputedStyle(element).opacity),
      };
    };
    expect(positionAt(0)).toEqual({ offset: origin === 'from below' ? 253 : 320, opacity: 0 });
    expect(positionAt(301)).toEqual({ offset: -3, opacity: 1 });
    expect(positionAt(450)).toEqual({ offset: 0, opacity: 1 });
    let arrivalTime = 0;
    while (positionAt(arrivalTime).offset > 3) arrivalTime += 5;
    const isMeant = (time: number) => isTapMeant(pathFrom(element.querySelector('[role]')), { x: 0, y: 0 }, time);
    expect([isMeant(start + arrivalTime + 200), isMeant(start + arrivalTime + 250)]).toEqual([false, true]);
  },
);
