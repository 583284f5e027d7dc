import { expect, test } from 'vitest';
import { TestService } from '~/data/service.testing';
import { closeWithdrawal, settleWithdrawal } from './withdrawal';

test('coins that may still be held are asked back in their own learner’s name, until the service has answered', async () => {
  const client = new TestService();
  client.answers.TryCloseWithdraw = null;
  await client.signIn(1n);
  expect(await closeWithdrawal()).toBe(false);
  await client.signIn(2n);
  expect(await settleWithdrawal()).toBe(true);
  expect(client.countOf('TryCloseWithdraw')).toBe(1);
  client.answers.TryCloseWithdraw = {};
  await client.signIn(1n);
  expect([await settleWithdrawal(), await settleWithdrawal()]).toEqual([true, true]);
  expect(client.countOf('TryCloseWithdraw')).toBe(2);
});
