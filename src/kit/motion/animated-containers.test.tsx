import { expect, test } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { KivoAnimatedBottomContainer, KivoAnimatedRightContainer } from './animated-containers';

const panel = <div style={{ width: 320, height: 253 }} />;

test.each([
  {
    name: 'from below',
    container: <KivoAnimatedBottomContainer childHeight={253}>{panel}</KivoAnimatedBottomContainer>,
  },
  {
    name: 'from the right',
    container: <KivoAnimatedRightContainer childWidth={320}>{panel}</KivoAnimatedRightContainer>,
  },
])('a panel comes in $name, goes 3 too far and settles', ({ name, container }) => {
  const box = show(container);
  const element = box.firstElementChild as HTMLElement;
  const [animation] = element.getAnimations();
  const at = (time: number) => {
    if (animation) animation.currentTime = time;
    const { left, top } = element.getBoundingClientRect();
    return { way: Math.round(name === 'from below' ? top : left), opacity: Number(getComputedStyle(element).opacity) };
  };
  expect(at(0)).toEqual({ way: name === 'from below' ? 253 : 320, opacity: 0 });
  expect(at(301)).toEqual({ way: -3, opacity: 1 });
  expect(at(450)).toEqual({ way: 0, opacity: 1 });
});
