import { beforeEach, expect, test } from 'vitest';
import { Outbox } from '~/data/outbox';
import { TestClient } from '~/kit/client.testing';
import { untilStill } from '~/kit/rest.testing';
import '~/kit/theme.css';
import { Signal } from '~/toolkit/signal';
import { middle, swipe, tap, until } from '~/toolkit/touch.testing';
import { MineStudyDataPage } from './mine-study-data-page';

let client: TestClient;
beforeEach(() => {
  client = new TestClient();
});

const day = (index: number) => String(20260930 - index);
const records = (count: number) => ({
  daysSinceDeviceRegister: 40,
  totalVocCount: 12345,
  vocRecords: Array.from({ length: count }, (_, index) => ({ date: day(index), vocCount: 5 + index, reviewCount: 2 })),
  durationRecords: Array.from({ length: count }, (_, index) => ({ date: day(index), duration: 60 * (index + 10) })),
});

async function open(count: number) {
  client.answers.GetMyStudyRecords = records(count);
  await client.show(<MineStudyDataPage enterFrom="" />);
  await client.see('单词学习量');
}

function labelOfMiddleColumn(): string {
  const columns = [...client.box.querySelectorAll('[aria-label*=复习：]')];
  return columns.find((column) => Math.abs(middle(column)[0] - 195) < 30)?.getAttribute('aria-label') ?? '';
}

test('a tap on a column shows its numbers, and scrolling to earlier days hides them', async () => {
  await open(20);
  await client.see('学习：5');
  await client.press('2026/09/27 学习：8 复习：2');
  await client.see('学习：8');
  const [x, y] = middle(client.find('2026/09/27 学习：8 复习：2'));
  await swipe([x - 100, y], [x + 150, y]);
  await until(() => !client.find('学习：8'));
  await untilStill(client.box);
  const label = labelOfMiddleColumn();
  expect(label && label < '2026/09/23').toBe(true);
  await client.press(label);
  await client.see(label.slice(0, 10));
  await client.press('单词学习量');
  await until(() => !client.find(label.slice(0, 10)));
});

test('a tap on a column’s tooltip closes it, and a drag that begins there moves the chart', async () => {
  await open(20);
  const labelBefore = labelOfMiddleColumn();
  const tip = middle(await client.see('学习：5'));
  await tap(...tip);
  await until(() => !client.find('学习：5'));
  await client.press('2026/09/30 学习：5 复习：2');
  await client.see('学习：5');
  await swipe(tip, [380, tip[1]]);
  await until(() => !client.find('学习：5'));
  await untilStill(client.box);
  expect(labelOfMiddleColumn() < labelBefore).toBe(true);
});

test('a tap on a point shows its minutes; a second tap, or one beside the points, hides them', async () => {
  await open(20);
  await client.see('学习10分钟');
  await swipe([195, 600], [195, 480], 12);
  await untilStill(client.box);
  const pointOf = (label: string) => middle((client.find(label) as Element).querySelector('i'));
  const [x, y] = pointOf('2026/09/28 学习12分钟');
  await tap(x + 8, y - 8);
  await client.see('学习12分钟');
  expect(client.find('学习10分钟')).toBeNull();
  await tap(x, y);
  await until(() => !client.find('学习12分钟'));
  await tap(x, y);
  await client.see('学习12分钟');
  await tap(x, y + 40);
  await until(() => !client.find('学习12分钟'));
});

test('a refused request shows why, and not a total of 0 words', async () => {
  client.answers.GetMyStudyRecords = { errNo: 5, errTips: '服务繁忙' };
  await client.show(<MineStudyDataPage enterFrom="" />);
  await client.see('服务繁忙');
  client.answers.GetMyStudyRecords = records(1);
  await client.press('点击重试');
  await client.see('共学习 12345 词');
});

test('a new learner sees the standard forgetting curve, but neither study time nor a curve of their own', async () => {
  await open(0);
  await client.see('遗忘曲线');
  expect(client.find('学习时长')).toBeNull();
  expect(client.find('我的遗忘曲线')).toBeNull();
});

test('once the report of a learned word reaches the service, the total counts that word', async () => {
  const { reached, complete } = new Signal();
  let totalVocCount = 0;
  client.answers.LogVocStudy = async () => {
    await reached;
    totalVocCount++;
    return {};
  };
  client.answers.GetMyStudyRecords = () => ({ totalVocCount });
  await client.signIn();
  Outbox.instance.put('LogVocStudy', { vocId: 1n });
  await client.show(<MineStudyDataPage enterFrom="" />);
  await client.see('共学习 0 词');
  complete();
  await client.see('共学习 1 词');
});
