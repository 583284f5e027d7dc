import { beforeEach, expect, test } from 'vitest';
import { User, UserLoginType } from '~/data/user';
import { KivoRouter } from '~/kit/router/kivo-router';
import { pageRoute } from '~/kit/router/route-builders';
import '~/kit/theme.css';
import { OKToast } from '~/kit/toasts/ok-toast';
import { Navigator } from '~/toolkit/navigation/navigator';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { middle, press, show, swipe, until } from '~/toolkit/touch.testing';
import type { Desk } from '~desk/host/desk';
import { startFreshDesk } from '~desk/host/start';
import { VocabularyListPage } from './vocabulary-list-page';

let desk: Desk;
let box: HTMLElement;
let opened: string[];
let learner = 700n;

const find = (name: string) =>
  [...box.querySelectorAll('*')].findLast(
    (element) => element.textContent === name || element.getAttribute('aria-label') === name,
  ) ?? null;
const see = (name: string) => until(() => find(name));

/** The button of the row that has been slid aside. */
const uncovered = () =>
  [...box.querySelectorAll('*')].findLast(
    (element) => element.textContent === '删除' && element.checkVisibility({ visibilityProperty: true }),
  ) ?? null;

async function openList(tab: number) {
  box = show(
    <OKToast>
      <Navigator initialRoute={() => pageRoute(<VocabularyListPage bundle={new SmartBundle({ tab_index: tab })} />)} />
    </OKToast>,
  );
}

beforeEach(async () => {
  desk = await startFreshDesk();
  opened = [];
  KivoRouter.init({
    pages: {
      findTarget: (route) => {
        opened.push(route);
        return <p>{route}</p>;
      },
    },
    homePage: () => <p>home</p>,
    notFoundAddress: async () => '',
    bindInvite: async () => {},
  });
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: ++learner });
});

test('a word leaves the new-words book by a swipe, but not when the service refuses', async () => {
  await openList(0);
  const first = (await until(() => box.querySelector('[class*=word]'))) as Element;
  const word = first.textContent ?? '';
  const uncover = async () => {
    const [, y] = middle(find(word));
    await swipe([300, y], [120, y]);
  };
  await desk.scenario('RemoveUnknownVocs', { errNo: 7, errTips: '现在不行' });
  await uncover();
  await press(uncovered);
  await see('现在不行');
  expect(find(word)).not.toBeNull();

  await desk.scenario('RemoveUnknownVocs');
  await press(uncovered);
  await until(() => !find(word));
});

test('a word opens its clip, once', async () => {
  await openList(1);
  const first = (await until(() => box.querySelector('[class*=word]'))) as Element;
  await Promise.all([press(() => first), press(() => first)]);
  await see('//word_clips');
  expect(opened).toEqual(['//word_clips']);
});
