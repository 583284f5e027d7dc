import { expect, test } from 'vitest';
import { delay } from '../clock';
import { Finger, frame, show, swipe, tapHastily } from '../touch.testing';
import { DragScaleContainer } from './touchable-container';

const pulls: string[] = [];

function showPicture(doubleTapStillScale = false) {
  pulls.length = 0;
  const box = show(
    <DragScaleContainer
      doubleTapStillScale={doubleTapStillScale}
      scaleCallBack={(distance, isEnded) => pulls.push(`${Math.round(distance)} ${isEnded}`)}
    >
      <i style={{ display: 'block', height: '100%' }} />
    </DragScaleContainer>,
  );
  return () => box.querySelector('i')?.getBoundingClientRect() as DOMRect;
}

/** Taps twice without a wait in between, or on a slow machine the second tap would come too late for a double tap. */
async function doubleTap(x: number, y: number) {
  await Promise.all([Finger.tap([[x, y]]), tapHastily(x, y)]);
  await frame();
}

test('a double tap zooms in on the tapped point, and the next one zooms out', async () => {
  const rect = showPicture();
  await doubleTap(100, 200);
  expect(rect()).toMatchObject({ left: -100, top: -200, width: innerWidth * 2 });
  await swipe([200, 300], [390, 800]);
  expect(rect()).toMatchObject({ left: 0, top: 0 });
  expect(pulls).toEqual([]);
  await delay(350);
  await doubleTap(100, 200);
  expect(rect()).toMatchObject({ left: 0, top: 0, width: innerWidth });
});

test('two fingers zoom a picture in, but never make it smaller than its box', async () => {
  const rect = showPicture();
  const firstFinger = await Finger.down(150, 400);
  const secondFinger = await Finger.down(250, 400);
  await Promise.all([firstFinger.glide(100, 400), secondFinger.glide(300, 400)]);
  const width = rect().width;
  expect(width).toBeGreaterThan(innerWidth * 1.3);
  await Promise.all([firstFinger.glide(195, 400), secondFinger.glide(205, 400)]);
  await firstFinger.up();
  await secondFinger.up();
  expect(rect()).toMatchObject({ left: 0, top: 0, width: innerWidth });
});

test('a pull down on a picture that isn’t zoomed is reported with its distance and its end', async () => {
  const rect = showPicture();
  await swipe([200, 200], [200, 400], 10);
  expect(rect().top).toBe(0);
  expect(pulls.at(-1)).toMatch(/^1[6-9]\d true$/);
});
