import { create, type MessageInitShape } from '@bufbuild/protobuf';
import { beforeEach, expect, test, vi } from 'vitest';
import { ReviewUnitSchema } from '~/data/messages';
import { User } from '~/data/user';
import { TestClient } from '~/kit/client.testing';
import { ReviewEntryCard } from './review-entry-card';

let client: TestClient;
const show = (unit: MessageInitShape<typeof ReviewUnitSchema> | null) =>
  client.show(<ReviewEntryCard reviewUnit={unit && create(ReviewUnitSchema, unit)} />);

beforeEach(() => {
  client = new TestClient();
});

test.each([
  ['with words due', 'to_review', 1],
  ['with the day’s review done', 'finish_review', 2],
])('%s, a tap opens the review, and is logged as “%s”', async (_, status, reviewMode) => {
  await show({ reviewMode, tips: '有单词快要忘记了' });
  await client.press('进阶复习');
  await expect.poll(() => client.opened.map(([route]) => route)).toEqual(['//exercise_review']);
  expect(client.loggedEvents('click_button')).toEqual([{ content: 'study', button_type: 'strengthen_review', status }]);
});

test('on the narrowest phones, the card shows in full how many words are due', async () => {
  const reviewUnit = create(ReviewUnitSchema, {
    reviewMode: 1,
    tips: '26个单词待复习',
    vocList: [{ vocabulary: 'calm' }],
  });
  await client.show(
    <div style={{ width: 128, height: 168 }}>
      <ReviewEntryCard reviewUnit={reviewUnit} />
    </div>,
  );
  const tip = await client.see('26个单词待复习');
  expect(tip.scrollWidth).toBeLessThanOrEqual(tip.clientWidth);
});

test('with nothing due, a tap offers to study instead', async () => {
  await show(null);
  await client.press('进阶复习');
  await client.press('去学习');
  await expect.poll(() => client.opened.map(([route]) => route)).toEqual(['//video_study']);
  expect(client.opened[0]?.[1]).toMatchObject({ log_enter_from: 'nothing_review_to_learn' });
});

test('a tap by a guest opens the login page, and not the review', async () => {
  await show({ reviewMode: 1 });
  await User.instance.update({ isLoggedIn: false });
  await client.press('进阶复习');
  await expect.poll(() => client.opened.map(([route]) => route)).toEqual(['//login']);
  expect(client.loggedEvents('click_button')).toEqual([]);
});

test('a guest who taps the card and signs in gets to their own review', async () => {
  await show(null);
  await User.instance.update({ isLoggedIn: false });
  client.answers.GetMyStudy = { reviewUnit: { reviewMode: 1 } };
  await client.press('进阶复习');
  await client.see('//login');
  await client.signIn(2n);
  client.navigator?.pop(true);
  await client.see('//exercise_review');
});

test('the card shows its first ten words in turn, over and over', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const words = (prefix: string, count: number) =>
    Array.from({ length: count }, (_, index) => ({ vocabulary: `${prefix}${index}`, vocId: BigInt(index) }));
  await show({ vocList: words('a', 12) });
  await expect.poll(() => client.text).toContain('a0');
  const seenWords = [];
  for (let turn = 0; turn < 11; turn++) {
    vi.advanceTimersByTime(3000);
    seenWords.push(client.text.match(/a\d+$/)?.[0]);
  }
  vi.useRealTimers();
  expect(seenWords).toEqual(['a1', 'a2', 'a3', 'a4', 'a5', 'a6', 'a7', 'a8', 'a9', 'a0', 'a1']);
});
