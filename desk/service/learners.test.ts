import { expect, test } from 'vitest';
import { TestPhone } from './service.testing';

test.each([
  ['a newcomer', { 'x-desk-newcomer': 'yes' }],
  ['somebody who has learned for months', {}],
])('%s gets the gift for newcomers at the sign-in, once for each account', async (_, headers) => {
  const phone = new TestPhone();
  delete phone.headers['x-desk-user'];
  Object.assign(phone.headers, headers);
  const incomes = async () => {
    const { coinRecords } = await phone.ask('GetRevenueList', { count: 100, revenueType: 1 });
    return coinRecords.map(({ description, coins }) => `${description} ${coins}`);
  };
  const before = await incomes();
  for (const account of ['11', '12', '11']) {
    phone.headers['x-desk-user'] = account;
    expect(await incomes()).toEqual(['新人礼包 2000', ...before]);
    delete phone.headers['x-desk-user'];
    expect(await incomes()).toEqual(before);
  }
});
