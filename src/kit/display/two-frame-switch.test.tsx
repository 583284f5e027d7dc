import { createRef } from 'react';
import { expect, test } from 'vitest';
import { delay } from '~/toolkit/clock';
import { show } from '~/toolkit/touch.testing';
import { TwoFrameSwitch } from './two-frame-switch';

test('the two frames take turns until reset, and forward goes on with the frame that showed last', async () => {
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
  const shown = () => {
    const visible = [...box.querySelectorAll('img')].filter((picture) =>
      picture.checkVisibility({ visibilityProperty: true }),
    );
    return visible.map(({ src }) => src.match(/audio_\d/)?.[0]).join();
  };
  expect(shown()).toBe('audio_1');
  frames.current?.forward();
  await delay(0);
  expect(shown()).toBe('audio_2');
  await expect.poll(() => shown(), { interval: 5 }).toBe('audio_3');
  frames.current?.reset();
  await delay(150);
  expect(shown()).toBe('audio_1');
  frames.current?.forward();
  await delay(0);
  expect(shown()).toBe('audio_3');
});
