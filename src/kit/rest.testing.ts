import { frame, until } from '~/toolkit/touch.testing';

/** Waits until nothing in a box moves or changes any more. */
export const rest = (box: HTMLElement) =>
  until(async () => {
    const before = box.innerHTML;
    for (let i = 0; i < 4; i++) await frame();
    return before === box.innerHTML;
  });
