import { createRef } from 'react';
import { expect, test } from 'vitest';
import { delay } from '~/toolkit/clock';
import { show } from '~/toolkit/touch.testing';
import { TwoFrameSwitch } from './two-frame-switch';

test('forward() lets two frames take turns until reset(); called again, it begins with the last one seen', async () => {
  const frames = createRef<TwoFrameSwitch>();
  const box = show(
    <TwoFrameSwitch
      ref={frames}
      normalAsset="audio_1"
      firstFrameAsset="audio_2"
      secondFrameAsset="audio_3"
      interval={100}
    />,
  );
  const shownFrame = () => {
    const visible = [...box.querySelectorAll('img')].filter((picture) =>
      picture.checkVisibility({ visibilityProperty: true }),
    );
    return visible.map(({ src }) => src.match(/audio_\d/)?.[0]).join();
  };
  expect(shownFrame()).toBe('audio_1');
  frames.current?.forward();
  await delay(0);
  expect(shownFrame()).toBe('audio_2');
  await expect.poll(() => shownFrame(), { interval: 5 }).toBe('audio_3');
  frames.current?.reset();
  await delay(150);
  expect(shownFrame()).toBe('audio_1');
  frames.current?.forward();
  await delay(0);
  expect(shownFrame()).toBe('audio_3');
});
