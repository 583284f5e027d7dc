import { frame, until } from '~/toolkit/touch.testing';

/** Waits until nothing in a box moves or changes any more. Animations that are endless or yet to begin don't count. */
export const untilStill = (box: HTMLElement) =>
  until(async () => {
    const before = box.innerHTML;
    for (let i = 0; i < 4; i++) await frame();
    return before === box.innerHTML && !box.getAnimations({ subtree: true }).some(isMoving);
  });

function isMoving({ playState, effect }: Animation): boolean {
  const { localTime, delay = 0, endTime = 0 } = effect?.getComputedTiming() ?? {};
  const isBegun = Number(localTime) >= delay;
  return playState === 'running' && isBegun && endTime !== Number.POSITIVE_INFINITY;
}
