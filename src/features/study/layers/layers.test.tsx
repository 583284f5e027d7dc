import { beforeEach, expect, test, vi } from 'vitest';
import { service } from '~/data/service';
import { User, UserLoginType } from '~/data/user';
import { KivoRouter } from '~/kit/router/kivo-router';
import { pageRoute } from '~/kit/router/route-builders';
import '~/kit/theme.css';
import { OKToast } from '~/kit/toasts/ok-toast';
import { Navigator } from '~/toolkit/navigation/navigator';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { Finger, middle, press, show, until } from '~/toolkit/touch.testing';
import type { Desk } from '~desk/host/desk';
import { startFreshDesk } from '~desk/host/start';
import { VocabularyListVideoNotifier } from '../../words/vocabulary-list-video-notifier';
import { studyPager, wordPager } from '../opened-pager';

let desk: Desk;
let box: HTMLElement;
let learner = 900n;

const find = (name: string) =>
  [...box.querySelectorAll('*')].findLast(
    (element) => element.textContent === name || element.getAttribute('aria-label') === name,
  ) ?? null;
const see = (text: string) => until(() => find(text));
const pressText = (text: string) => press(() => find(text));
const position = () => box.querySelector('video')?.currentTime ?? 0;

/** Opens a page over a home page. */
function open(page: React.ReactNode) {
  let navigator: Navigator | null = null;
  box = show(
    <OKToast>
      <Navigator
        ref={(widget) => {
          navigator = widget ?? navigator;
        }}
        initialRoute={() => pageRoute(<p>home</p>)}
      />
    </OKToast>,
  );
  void (navigator as unknown as Navigator).push(pageRoute(page));
}

/** Today's first two words. */
async function wordIds(): Promise<[bigint, bigint]> {
  const unit = await service.NextStudyUnit({ reqNext: 1 });
  return [unit?.videoUnit?.vocMeta?.vocId ?? 0n, unit?.nextVocMeta?.vocId ?? 0n];
}

async function openClip() {
  open(studyPager(new SmartBundle({ isNewUserLanding: false })));
  await pressText('不认识');
  await until(() => position() > 0);
}

async function showTools() {
  const [x, y] = middle(find('播放或暂停视频'));
  const finger = await Finger.down(x - 100, y);
  await finger.up();
  await see('播放');
}

async function dragThumb(toShare: number) {
  const bar = (find('播放进度') as Element).getBoundingClientRect();
  const [x, y] = middle(find('播放进度'));
  const finger = await Finger.down(x, y);
  await finger.glide(bar.left + 8 + (bar.width - 16) * toShare, y);
  await finger.up();
}

beforeEach(async () => {
  desk = await startFreshDesk();
  KivoRouter.init({
    pages: { findTarget: (route) => <p>{route}</p> },
    homePage: () => <p>home</p>,
    notFoundAddress: async () => '',
    bindInvite: async () => {},
  });
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: ++learner });
  await desk.scenario('nothing learnt today');
});

test('the button under a clip names the next word and leads to it', async () => {
  await openClip();
  await pressText('adventure');
  await see('点击查看释义');
  await see('本组单词 2/10');
});

test('the last word of a list has a button that ends it', async () => {
  const [firstWord, secondWord] = await wordIds();
  VocabularyListVideoNotifier.sharedInstance.bizLogic = {
    getNextVocId: async (vocId) => (vocId === firstWord ? secondWord : null),
  };
  open(wordPager(new SmartBundle({ vocId: firstWord, enterFrom: 'vocabulary_list' })));
  await pressText('重播');
  await pressText('下个单词');
  await pressText('重播');
  await pressText('完成学习');
  await until(() => !find('单词释义'));
});

test('under a clip of an answer sheet it goes back and on with the exercise, and a search has no next word', async () => {
  const [firstWord] = await wordIds();
  const continueLearn = vi.fn();
  open(wordPager(new SmartBundle({ vocId: firstWord, enterFrom: 'words_detail_dialog', continueLearn })));
  await pressText('重播');
  await pressText('下个单词');
  await until(() => !find('下个单词'));
  expect(continueLearn).toHaveBeenCalledOnce();

  open(wordPager(new SmartBundle({ vocId: firstWord, enterFrom: 'words_detail_search' })));
  await pressText('重播');
  await see('中英字幕');
  expect(find('下个单词')).toBeNull();
});

test('speed and subtitles are as they were chosen the last time', async () => {
  await openClip();
  await pressText('播放速度 1.0x');
  await until(() => box.querySelector('video')?.playbackRate === 0.8);
  await pressText('播放速度 0.8x');
  await pressText('中英字幕');
  await pressText('英文字幕');
  await see('无字幕');
  const [vocId] = await wordIds();
  open(wordPager(new SmartBundle({ vocId, enterFrom: 'words_detail_search' })));
  await pressText('重播');
  await see('播放速度 0.6x');
  await see('无字幕');
});

test('the tools pause the clip, and go when it plays on from where the thumb is let go', async () => {
  await openClip();
  await showTools();
  expect(box.querySelector('video')?.paused).toBe(true);
  await dragThumb(0.75);
  await until(() => !find('播放进度'));
  const duration = box.querySelector('video')?.duration ?? 0;
  await until(() => position() > 0.7 * duration);
});

test.each([
  ['letting the thumb go at the end', () => dragThumb(0.99)],
  ['the button that skips the clip', () => pressText('跳过视频')],
])('%s brings the word card', async (_, finish) => {
  await openClip();
  await showTools();
  await finish();
  await see('记住了，学下一个');
  expect(box.querySelector('video')?.paused).toBe(true);
});
