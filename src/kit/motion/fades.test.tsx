import { createRef } from 'react';
import { expect, test } from 'vitest';
import { delay } from '~/toolkit/clock';
import { moveAsInLife, show, until } from '~/toolkit/touch.testing';
import { FadeAnimation, FadeType } from './fade-animation';
import { TransitionFadeAnimation } from './transition-fade-animation';

test('a cross-fade builds only what can be seen, doesn’t rebuild what fades out, and can run again', async () => {
  await moveAsInLife();
  const fade = createRef<TransitionFadeAnimation>();
  const box = show(<TransitionFadeAnimation ref={fade} duration={300} outWidget={<b>out</b>} inWidget={<i>in</i>} />);
  const out = box.querySelector('b');
  const opacity = (tag: string) => Number(getComputedStyle(box.querySelector(tag)?.parentElement as Element).opacity);
  expect(box.textContent).toBe('out');
  void fade.current?.startAnimation();
  await delay(0);
  expect(opacity('i')).toBeLessThan(0.5);
  expect(box.querySelector('b')).toBe(out);
  await until(() => box.textContent === 'in');
  expect(opacity('i')).toBe(1);
  void fade.current?.startAnimation();
  await delay(0);
  expect(opacity('b')).toBeGreaterThan(0.5);
  await until(() => box.textContent === 'in');
});

test('FadeAnimation removes its content after fading out, and keeps it after fading in', async () => {
  const box = show(
    <>
      <FadeAnimation fadeType={FadeType.FADE_IN} duration={50}>
        in
      </FadeAnimation>
      <FadeAnimation fadeType={FadeType.FADE_OUT} duration={50}>
        out
      </FadeAnimation>
    </>,
  );
  expect([...box.children].map((child) => getComputedStyle(child).opacity)).toEqual(['0', '1']);
  await until(() => box.textContent === 'in');
  expect(getComputedStyle(box.firstElementChild as Element).opacity).toBe('1');
});
