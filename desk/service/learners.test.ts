import { expect, test } from 'vitest';
import { TestPhone } from './service.testing';

test('each account has the gift for newcomers once, also those that follow each other on one phone', async () => {
  const phone = new TestPhone();
  phone.headers['x-desk-newcomer'] = 'yes';
  const incomes = async () => {
    const { coinRecords } = await phone.ask('GetRevenueList', { count: 100, revenueType: 1 });
    return coinRecords.map(({ description, coins }) => `${description} ${coins}`);
  };
  expect(await incomes()).toEqual([]);
  for (const account of ['11', '12', '11']) {
    phone.headers['x-desk-user'] = account;
    expect(await incomes()).toEqual(['新人礼包 2000']);
    delete phone.headers['x-desk-user'];
    expect(await incomes()).toEqual([]);
  }
});
