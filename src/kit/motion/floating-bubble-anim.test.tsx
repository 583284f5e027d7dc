import { expect, test } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { FloatingBubbleAnim } from './floating-bubble-anim';

test('a bubble grows from nothing, swings past upright, and settles', () => {
  const box = show(
    <FloatingBubbleAnim>
      <div style={{ width: 100, height: 40 }} />
    </FloatingBubbleAnim>,
  );
  const [growing, swinging] = box.querySelectorAll('div') as unknown as [HTMLElement, HTMLElement];
  const at = (time: number) => {
    for (const animation of box.getAnimations({ subtree: true })) animation.currentTime = time;
    const { scale, opacity } = getComputedStyle(growing);
    return { scale, opacity, rotate: getComputedStyle(swinging).rotate };
  };
  expect(at(0)).toEqual({ scale: '0', opacity: '0', rotate: '-10deg' });
  expect(at(250)).toEqual({ scale: '1', opacity: '1', rotate: '4deg' });
  expect(at(400)).toEqual({ scale: '1', opacity: '1', rotate: 'none' });
});
