import { expect, test } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { TestService } from '~/data/service.testing';
import { SpKeys } from '~/data/sp-keys';
import { StringUtil } from '~/data/string-util';
import { SearchHistory } from './search-history';

test('each learner has searches of their own, and a guest’s go to whoever signs in', async () => {
  const phone = new TestService();
  await phone.signIn(1n);
  await SearchHistory.add('sea', '海');
  await SearchHistory.add('melt', '融化');
  // Stores searches as those of a guest.
  await (await SpUtil.getInstance()).putStringList(SpKeys.searchHistory, ['apple???苹果', 'sea???大海']);
  await SearchHistory.takeOverGuestSearches();
  expect(await SearchHistory.entries.read()).toEqual(['melt???融化', 'apple???苹果', 'sea???大海']);
  await phone.signIn(2n);
  expect(await SearchHistory.entries.read()).toEqual([]);
  await phone.signOut();
  await SearchHistory.add('pear', '梨');
  await phone.signIn(3n);
  await SearchHistory.takeOverGuestSearches();
  expect(await SearchHistory.entries.read()).toEqual(['pear???梨']);
  await phone.signOut();
  expect(await SearchHistory.entries.read()).toEqual([]);
});

test.each(['Who is there?', 'What??', 'What????', '???'])(
  'the history keeps the search “%s” apart from its meaning',
  async (text) => {
    await new TestService().signIn(1n);
    await SearchHistory.add(text, '?');
    const [entry = ''] = await SearchHistory.entries.read();
    const [question = '', meaning] = StringUtil.getAnalysisStringList(entry) ?? [];
    expect([question.trim().replaceAll('？', '?'), meaning]).toEqual([text, '?']);
  },
);
