import { expect, test, vi } from 'vitest';
import { rest } from '~/kit/rest.testing';
import { show } from '~/toolkit/touch.testing';
import { LearnProgress } from './learn-progress';

test.each([
  ['a part of the unit', 8, 10, 80, '2/80', '10/80'],
  ['more than the unit has', 8, 90, 80, '82/80', '90/80'],
  ['a unit without words', 3, 0, 0, '0/0', '0/0'],
])('the count of words runs up, and `change` is called once: %s', async (_, today, learned, total, before, after) => {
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
  await rest(box);
  expect(change).toHaveBeenCalledOnce();
});
