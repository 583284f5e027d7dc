import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { confirmRelearn } from './confirm-relearn';

test('whoever taps again before the question shows is asked once', async () => {
  const client = new TestClient();
  await client.show(<div />);
  const answers = Promise.all([confirmRelearn(client.navigator, '词书'), confirmRelearn(client.navigator, '词书')]);
  await client.press('确定');
  expect(await answers).toEqual([true, false]);
});
