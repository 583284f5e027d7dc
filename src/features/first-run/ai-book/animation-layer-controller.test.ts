import { expect, test } from 'vitest';
import { AnimationLayerController, BlinkStage } from './animation-layer-controller';

const play = (mascot: AnimationLayerController, count: number) =>
  Array.from({ length: count }, () => {
    const step = `${mascot.animationName} ${mascot.animationTime}`;
    mascot.next();
    return step;
  });

test('the mascot’s eyes appear, then repeat their animations for ever', () => {
  expect(play(new AnimationLayerController(), 6)).toEqual([
    'blink-appear 250',
    'blink-01 483',
    'blink-03 1833',
    'blink-02 566',
    'blink-04 2033',
    'blink-01 483',
  ]);
});

test('the mascot’s eyes come back after hearts or stars, and asking for hearts twice shows them once', () => {
  const mascot = new AnimationLayerController();
  play(mascot, 3);
  expect(mascot.changeStage(BlinkStage.heart)).toBe(true);
  expect(mascot.previous?.disappear).toBe('blink-disappear');
  expect(play(mascot, 3)).toEqual(['heart-appear 250', 'heart-02 400', 'blink-appear 250']);
  expect(mascot.previous?.disappear).toBe('heart-disappear');
  expect(mascot.changeStage(BlinkStage.heart)).toBe(false);
  expect(mascot.changeStage(BlinkStage.star)).toBe(true);
  expect(play(mascot, 3)).toEqual(['star-appear 250', 'star-02 1150', 'blink-appear 250']);
});
