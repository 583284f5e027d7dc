import { createRef, type ReactNode } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { Position, SortType, type VocListInfo } from '~/data/messages';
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
import { NewWordDataCenter } from './new-word-data-center';
import { VocabularyListPageType } from './vocabulary-list-defines';
import { VocabularyListDetail } from './vocabulary-list-detail';
import { vocIdOf } from './vocabulary-list-logic';
import { VocabularyListPage } from './vocabulary-list-page';
import { VocabularyListVideoNotifier } from './vocabulary-list-video-notifier';
import { WordListFrame } from './word-list-frame';

const { new_words_book } = VocabularyListPageType;

let desk: Desk;
let box: HTMLElement;
let opened: string[];
let learner = 700n;
const navigator = createRef<Navigator>();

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

function open(page: ReactNode) {
  box = show(
    <OKToast>
      <Navigator ref={navigator} initialRoute={() => pageRoute(page)} />
    </OKToast>,
  );
}

const openList = (tab: number) => open(<VocabularyListPage bundle={new SmartBundle({ tab_index: tab })} />);

/** The words in sight, from the top. */
function shown(): string[] {
  const words = [...box.querySelectorAll('[class*=word]')].filter((word) => {
    const [x, y] = middle(word);
    return word.contains(document.elementFromPoint(x, y));
  });
  return words.map(({ textContent }) => textContent);
}

async function sortBy(order: string) {
  await press(() => box.querySelector('[aria-expanded=false]'));
  const options = () => [...box.querySelectorAll('[role=option]')];
  await press(() => options().find(({ textContent }) => textContent.startsWith(order)) ?? null);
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
  openList(0);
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
  openList(1);
  const first = (await until(() => box.querySelector('[class*=word]'))) as Element;
  await Promise.all([press(() => first), press(() => first)]);
  await see('//word_clips');
  expect(opened).toEqual(['//word_clips']);
});

test('ticked words leave together, and stay ticked when the service refuses', async () => {
  open(
    <WordListFrame title="">
      {(notifiers) => (
        <VocabularyListDetail
          {...notifiers}
          config={{ type: new_words_book, sortType: SortType.TimeDesc, forgetType: Position.Nothing }}
          supportEditMode
        />
      )}
    </WordListFrame>,
  );
  await see('共64词');
  const words = shown().slice(0, 3);
  await press(() => find('编辑'));
  for (const word of words) await press(() => find(word));
  await desk.scenario('RemoveUnknownVocs', [{ errNo: 7, errTips: '现在不行' }]);
  await press(() => find('删除'));
  await see('现在不行');
  expect(box.querySelectorAll('[alt=已选]')).toHaveLength(3);

  await press(() => find('删除'));
  await see('共61词');
  await see('编辑');
  expect(words.filter(find)).toEqual([]);
});

test('of several orders asked for the last one counts, and a refused one never shows the rows of another', async () => {
  openList(1);
  await until(() => shown().length);
  const byTime = shown();
  await desk.scenario('GetVocList', [{ $delay: 500 }, { $sample: true }, { errNo: 5, errTips: '服务繁忙' }]);
  await sortBy('掌握度差');
  await sortBy('字母顺序');
  await until(() => shown()[0] === 'abandon');
  const byLetter = shown();
  expect(byLetter).toEqual([...byLetter].sort());
  await until(() => desk.calls.every((call) => 'answer' in call || call.error));
  expect(shown()).toEqual(byLetter);

  await sortBy('错次较多');
  await see('服务繁忙');
  expect(shown()).toEqual([]);
  await sortBy('最近学的');
  await until(() => String(shown()) === String(byTime));
});

test('without a network the new-words book is there by the alphabet, and the other orders come back with it', async () => {
  await NewWordDataCenter.deleteDB();
  await NewWordDataCenter.loadDataToDB();
  desk.set({ connectivity: 'none' });
  openList(0);
  await see('共64词');
  const stored = shown();
  expect(stored.length).toBeGreaterThan(3);
  expect(stored).toEqual([...stored].sort());
  expect(find('字母顺序')).not.toBeNull();

  desk.set({ connectivity: 'wifi' });
  await sortBy('最近添加');
  await see('立即复习');
  expect(shown()).not.toEqual(stored);
});

test('who steps on through the clips, past what the list had loaded, comes back to the word seen last', async () => {
  openList(1);
  await press(() => box.querySelector('[class*=word]'));
  await see('//word_clips');
  const clips = VocabularyListVideoNotifier.sharedInstance;
  const { dataList } = clips.bizLogic as VocabularyListDetail;
  let vocId = vocIdOf(dataList.at(-1)) ?? 0n;
  for (let i = 0; i < 5; i++) vocId = await clips.getNextVocId(vocId);
  clips.currentVocId = vocId;
  navigator.current?.pop();
  const word = (clips.bizLogic as VocabularyListDetail).dataList.find((entry) => vocIdOf(entry) === vocId);
  await until(() => shown().at(-1) === (word as VocListInfo).vocMeta?.vocabulary);
});
