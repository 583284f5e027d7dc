import { useState } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { delay } from '~/toolkit/clock';
import { LearnMastery } from './learn-mastery';

let client: TestClient;
const backToMainCalls: boolean[] = [];
const show = (packId: number) =>
  client.show(
    <LearnMastery packId={packId} shouldBackToMain={(backToMain) => void backToMainCalls.push(backToMain)} />,
  );

beforeEach(() => {
  client = new TestClient();
});

test('a tap on a level of mastery opens the words of that level', async () => {
  client.answers = { GetMyVocMastery: { total: 120, master: 3, know: 1 } };
  await show(1);
  await expect.poll(() => client.text).toContain('认识 1 ');
  expect(client.text).toContain('太简单 3 ');
  expect(client.text).toContain('已学120');
  expect(client.text).not.toContain('模糊');
  await client.press('认识 1');
  await expect.poll(() => client.opened).toHaveLength(1);
  expect(backToMainCalls).toEqual([false]);
  expect(client.opened[0]).toEqual([
    '//vocabulary_list',
    expect.objectContaining({ forget_type: 'Know', sort_type: 'NewMastery', log_enter_from: 'learn_master' }),
  ]);
});

test('a failed load offers a retry, also when the card is opened again', async () => {
  client.answers = { GetMyVocMastery: { errNo: 5 } };
  await show(2);
  await expect.poll(() => client.text).toContain('加载失败');
  await show(2);
  await expect.poll(() => client.text).toContain('加载失败');
  client.answers = { GetMyVocMastery: { total: 7, forget: 7 } };
  await client.press('点击重试');
  await expect.poll(() => client.text).toContain('不认识 7 ');
});

test('the mastery that was loaded last shows at once, but not for another book', async () => {
  client.answers = { GetMyVocMastery: { total: 7, forget: 7 } };
  await show(3);
  await expect.poll(() => client.text).toContain('已学7');
  client.answers = { GetMyVocMastery: { total: 0 } };
  await show(3);
  await delay(50);
  expect(client.text).toContain('已学7');
  await show(4);
  await expect.poll(() => client.text).toContain('开始第一次学习吧！');
});

test('going back to a loaded book doesn’t wait for the load of another one', async () => {
  client.answers = { GetMyVocMastery: { total: 7, forget: 7 } };
  await show(5);
  await expect.poll(() => client.text).toContain('已学7');
  const release = client.holdAnswers();
  let choosePack = (_packId: number) => {};
  function Card() {
    const [packId, setPackId] = useState(6);
    choosePack = setPackId;
    return <LearnMastery packId={packId} shouldBackToMain={() => {}} />;
  }
  await client.show(<Card />);
  choosePack(5);
  await expect.poll(() => client.text).toContain('已学7');
  release();
});
