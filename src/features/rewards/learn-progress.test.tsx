import { expect, test, vi } from 'vitest';
import { untilStill } from '~/kit/rest.testing';
import { show } from '~/toolkit/touch.testing';
import { LearnProgress } from './learn-progress';

test.each([
  ['a part of the unit learned', '10/80', 8, 10, 80, '2/80'],
  ['more words learned than the unit has', '90/80', 8, 90, 80, '82/80'],
  ['no words in the unit', '0/0', 3, 0, 0, '0/0'],
])('with %s, the count ends at %s, which is reported once', async (_, after, today, learned, total, before) => {
  const change = vi.fn();
  const box = show(
    <LearnProgress
      radius={87}
      unitId={null}
      toadyTotalLearnWord={today}
      currentUnitAlreadyLearnedWord={learned}
      currentUnitTotalWord={total}
      change={change}
    />,
  );
  expect(box.textContent).toContain(before);
  await expect.poll(() => change.mock.calls.length).toBe(1);
  expect(box.textContent).toContain(after);
  await untilStill(box);
  expect(change).toHaveBeenCalledOnce();
});
