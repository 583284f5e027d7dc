import { create } from '@bufbuild/protobuf';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { VideoUnitSchema } from '~/data/messages';
import { setTargetPlatform } from '~/toolkit/platform';
import '~/kit/theme.css';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { ValueNotifier } from '~/toolkit/notifier';
import { frame, middle, show, tap, until } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import { startFreshDesk } from '~desk/host/start';
import { StudyVideo } from '~desk/kit/clips/study-video';
import { ScriptLanguage } from './script-language';
import { SearchWordPopup } from './search-word-popup';

let navigator: Navigator;
let box: HTMLElement;
const upright = { width: 390, height: 844 };

const button = (label: string, index = 0) =>
  box.querySelectorAll<HTMLElement>(`[aria-label="${label}"]`)[index] ??
  [...box.querySelectorAll<HTMLElement>('[role=button]')].filter(({ textContent }) => textContent === label)[index];
const card = () => box.querySelector('[role=dialog]');
const video = () => box.querySelector('video') as HTMLVideoElement;

/** Whether the clip moves on. */
async function isPlaying(): Promise<boolean> {
  const { currentTime } = video();
  await vi.waitUntil(() => video().currentTime !== currentTime, { timeout: 400 }).catch(() => {});
  return video().currentTime !== currentTime;
}

/** A study page whose clip of 8 s has one line. */
const unit = create(VideoUnitSchema, {
  vocMeta: { vocabulary: 'float' },
  itemDetail: {
    itemMeta: { vid: 'float.webm', playOnce: 1 },
    subtitles: [{ beginTime: 0, endTime: 8000, source: 'Fold it once, and once again.', target: '折一下，再折一下。' }],
  },
});

beforeEach(async () => {
  await startFreshDesk();
  setTargetPlatform('android');
  updateWindow(upright);
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => null })}
    />,
  );
  const language = new ValueNotifier(ScriptLanguage.ZH_EN);
  void navigator.push(
    new BackGestureCustomerPageRoute({ builder: () => <StudyVideo unit={unit} language={language} /> }),
  );
  await until(() => navigator.currentRoute?.animation.value === 1);
  await tap(...middle(button('播放或暂停视频') ?? null));
  await until(() => button('once', 1));
});
afterEach(() => {
  SearchWordPopup.dismiss();
  setTargetPlatform('other');
  updateWindow(upright);
});

test('the card stands above the very word that was tapped, also the second of two', async () => {
  for (const index of [1, 0]) {
    const word = button('once', index)?.parentElement as HTMLElement;
    await tap(...middle(word));
    await frame();
    const tip = [...(card()?.querySelectorAll('*') ?? [])].find((part) => getComputedStyle(part).clipPath !== 'none');
    const [tipBox, wordBox] = [tip?.getBoundingClientRect() as DOMRect, word.getBoundingClientRect()];
    expect(tipBox.bottom).toBeCloseTo(wordBox.top, 0);
    expect(tipBox.left + tipBox.width / 2).toBeCloseTo(wordBox.left + wordBox.width / 2, 0);
    expect(getComputedStyle(word).backgroundColor).toBe('rgb(94, 62, 244)');
    await tap(195, 800);
    await until(() => !card());
  }
});

const ways: [string, () => unknown, boolean][] = [
  ['a tap beside it', () => tap(195, 800), true],
  ['the back key', () => navigator.maybePop(), true],
  ['a turn of the phone', () => updateWindow({ width: 844, height: 390 }), true],
  ['another page', () => void navigator.push(new BackGestureCustomerPageRoute({ builder: () => null })), false],
];

test.each(ways)('the clip waits for the card, and after %s nothing holds it back', async (_, close, goesOn) => {
  await tap(...middle(button('once') ?? null));
  await until(() => video().paused);
  expect([card() !== null, await isPlaying()]).toEqual([true, false]);
  await close();
  await until(() => !card());
  expect(SearchWordPopup.willShowSearchWordPopUp).toBe(false);
  expect(await isPlaying()).toBe(goesOn);
  if (!goesOn) return;
  await tap(...middle(button('once') ?? null));
  expect(card()).not.toBe(null);
});

test('a page that goes takes its card with it', async () => {
  await tap(...middle(button('once') ?? null));
  navigator.currentRoute?.close();
  await until(() => !card());
  expect(SearchWordPopup.willShowSearchWordPopUp).toBe(false);
});

test('a clip that ends under the card is complete only once the card has gone', async () => {
  await tap(...middle(button('once') ?? null));
  await until(() => video().paused);
  video().currentTime = video().duration - 0.1;
  void video().play();
  await until(() => video().ended);
  await frame();
  expect(button('Replay')).toBe(undefined);
  await tap(195, 800);
  await until(() => button('Replay'));
});
