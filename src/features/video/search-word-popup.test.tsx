import { create, type MessageInitShape, toBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, test } from 'vitest';
import { RespOfQueryTextSchema } from '~/data/messages';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import '~/kit/theme.css';
import { delay } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { Signal } from '~/toolkit/signal';
import { middle, show, tap, until } from '~/toolkit/touch.testing';
import { SearchWordPopup } from './search-word-popup';

let host: RecordingHost;
let box: HTMLElement;

const answer = (message: MessageInitShape<typeof RespOfQueryTextSchema>): HostMap => ({
  status_code: 200,
  body: toBinary(RespOfQueryTextSchema, create(RespOfQueryTextSchema, message)),
});
const foundAnswer = answer({ vocInfo: { vocMeta: { vocabulary: 'float', explains: ['v. 漂浮'] } } });
const card = () => box.querySelector('[role=dialog]');
const loggedResults = () =>
  (host.argumentsOf('applog onEventV3') as HostMap[]).map(({ extJsonStr }) => JSON.parse(extJsonStr as string).result);

function openCard(word: string, x = 100) {
  let navigator!: Navigator;
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => null })}
    />,
  );
  SearchWordPopup.showAtOriginPosition(word, navigator, { x, y: 500 }, { logParam: { vocabulary: word } });
}

beforeEach(() => {
  host = RecordingHost.install();
  host.answers['connectivity check'] = 'wifi';
});

test.each([
  ['finds the word', foundAnswer, 'v. 漂浮', '1'],
  ['finds nothing', answer({}), '暂无查询结果', '0'],
  ['refuses the look-up', answer({ errNo: 5, vocInfo: {} }), '加载失败', '2'],
  ['doesn’t answer', { status_code: 0 }, '加载失败', '2'],
])('if the service %s, the card and the analytics say so', async (_, response, text, result) => {
  host.answers['wj_network send'] = response;
  openCard('float');
  await until(() => card()?.textContent?.includes(text));
  expect(loggedResults()).toEqual([result]);
});

test('without a network, the card doesn’t ask the service, and a later try finds the word', async () => {
  host.answers['connectivity check'] = 'none';
  host.answers['wj_network send'] = foundAnswer;
  openCard('float');
  await until(() => card()?.textContent?.includes('加载失败'));
  expect(host.argumentsOf('wj_network send')).toEqual([]);
  host.answers['connectivity check'] = 'wifi';
  await tap(...middle(card()?.querySelector('[role=button]') ?? null));
  await until(() => card()?.textContent?.includes('v. 漂浮'));
  expect(loggedResults()).toEqual(['2', '1']);
});

test('the card opens at once, and shows a loading bar only after a long wait', async () => {
  const arrival = new Signal();
  host.answers['wj_network send'] = async () => {
    await arrival.reached;
    return foundAnswer;
  };
  openCard("don't");
  const isWaiting = () => card()?.querySelector('[role=status]') !== null;
  await delay(300);
  expect([card() !== null, isWaiting()]).toEqual([true, false]);
  await until(isWaiting);
  arrival.complete();
  await until(() => card()?.textContent?.includes('v. 漂浮'));
  // A contraction can't be added to the new-words book.
  expect(card()?.querySelector('[aria-label="添加至生词本"]')).toBe(null);
});

test.each([
  ['keeps off the round corner for a word at the left edge', 20, 41],
  ['keeps off the round corner for a word at the right edge', -20, -41],
  ['points at a word away from both edges', 150, 150],
])('the tip of the card %s', async (_, x, tipX) => {
  const fromLeft = (place: number) => (place < 0 ? innerWidth + place : place);
  openCard('float', fromLeft(x));
  await until(card);
  const tip = [...(card()?.querySelectorAll('*') ?? [])].find((part) => getComputedStyle(part).clipPath !== 'none');
  expect(middle(tip ?? null)[0]).toBeCloseTo(fromLeft(tipX), 0);
  expect(tip?.getBoundingClientRect().bottom).toBeCloseTo(500, 0);
});

test.each([
  ['least', 'one meaning', 1, 130],
  ['greatest', 'many meanings', 40, 263],
])('the card has its %s height for a word with %s', async (_height, _meanings, count, height) => {
  const explains = Array.from({ length: count }, (_, index) => `n. ${index}`);
  host.answers['wj_network send'] = answer({ vocInfo: { vocMeta: { vocabulary: 'float', explains } } });
  openCard('float');
  await until(() => card()?.textContent?.includes('n. 0'));
  const pointerHeight = 12;
  await until(() => Math.round(card()?.getBoundingClientRect().height ?? 0) === height + pointerHeight);
});

test('the card closes when another learner signs in', async () => {
  host.answers['wj_network send'] = foundAnswer;
  openCard('float');
  await until(card);
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: 2n });
  await until(() => !card());
});
