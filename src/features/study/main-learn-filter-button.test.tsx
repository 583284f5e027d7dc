import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { tap, until } from '~/toolkit/touch.testing';
import { MainLearnFilterButton } from './main-learn-filter-button';

test('a tap in a gap between the three buttons counts for the middle one', async () => {
  const verdicts: string[] = [];
  const client = new TestClient();
  await client.show(
    <MainLearnFilterButton
      knownCallback={() => verdicts.push('known')}
      fuzzyCallback={() => verdicts.push('uncertain')}
      unknownCallback={() => verdicts.push('unknown')}
    />,
  );
  const { right, top } = (await client.see('认识')).getBoundingClientRect();
  const { left } = (await client.see('不认识')).getBoundingClientRect();
  await tap(right + 3, top + 50);
  await until(() => verdicts.length === 1);
  await tap(left - 3, top + 50);
  await until(() => verdicts.length === 2);
  expect(verdicts).toEqual(['uncertain', 'uncertain']);
});
