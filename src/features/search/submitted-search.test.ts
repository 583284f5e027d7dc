import { expect, test } from 'vitest';
import { TestService } from '~/data/service.testing';
import { delay } from '~/toolkit/clock';
import { SubmittedSearch } from './submitted-search';

test('a retried search shows that it is loading, even if it fails at once', async () => {
  const service = new TestService();
  service.answers.search = null;
  const search = new SubmittedSearch();
  await search.search('tree');
  expect(search.state).toBe('failed');
  search.retry();
  await delay(100);
  expect([service.countRequests('search'), search.state]).toEqual([2, 'loading']);
});
