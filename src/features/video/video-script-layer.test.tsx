import { create } from '@bufbuild/protobuf';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ItemDetailSchema, SubtitleSchema, VideoUnitSchema } from '~/data/messages';
import { VideoPlayerController } from '~/host/video-player-controller';
import { type PlaybackState, VideoPlayerValue } from '~/host/video-player-value';
import { setTargetPlatform } from '~/toolkit/platform';
import '~/kit/theme.css';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { ValueNotifier } from '~/toolkit/notifier';
import { frame, middle, show, tap, until } from '~/toolkit/touch.testing';
import { lifecycle, updateWindow } from '~/toolkit/window';
import { startFreshDesk } from '~desk/host/start';
import { SampleClip } from '~desk/kit/clips/sample-clip';
import { ScriptLanguage } from './script-language';
import { SearchWordPopup } from './search-word-popup';
import { VideoScenarioType } from './video-scenario-type';
import { VideoScriptLayer } from './video-script-layer';

let navigator: Navigator;
let box: HTMLElement;
const uprightSize = { width: 390, height: 844 };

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

/** A word whose clip of eight seconds has a single line. */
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
  updateWindow(uprightSize);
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
    new BackGestureCustomerPageRoute({ builder: () => <SampleClip unit={unit} language={language} /> }),
  );
  await until(() => navigator.currentRoute?.animation.value === 1);
  await tap(...middle(button('播放或暂停视频') ?? null));
  await until(() => button('once', 1));
});
afterEach(() => {
  SearchWordPopup.dismiss();
  setTargetPlatform('other');
  updateWindow(uprightSize);
});

test('the word card stands above the tapped word, even if the line holds the same word twice', async () => {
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

const waysToClose: [string, () => unknown, boolean][] = [
  ['a tap beside it', () => tap(195, 800), true],
  ['the back key', () => navigator.maybePop(), true],
  ['a turn of the phone', () => updateWindow({ width: 844, height: 390 }), true],
  ['another page', () => void navigator.push(new BackGestureCustomerPageRoute({ builder: () => null })), false],
];

test.each(waysToClose)('an open word card pauses the clip, and is closed by %s', async (_, close, goesOn) => {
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

test('a word card stays open while the app is away, and the clip plays on once the card closes', async () => {
  await tap(...middle(button('once') ?? null));
  lifecycle.value = 'paused';
  await frame();
  lifecycle.value = 'resumed';
  await frame();
  expect([card() !== null, await isPlaying(), box.textContent?.includes('▶')]).toEqual([true, false, true]);
  await tap(195, 800);
  await until(isPlaying);
  expect(box.textContent).not.toContain('▶');
});

/**
 * Shows the subtitles of a clip with two lines, from 0 to 2 s and from 2 to 4 s. The sentence with the studied word
 * plays from 1 to 2 s.
 */
function showLines(language: ValueNotifier<ScriptLanguage>, controller = VideoPlayerController.videoId('float')) {
  const [floating, sinking] = [
    create(SubtitleSchema, { beginTime: 0, endTime: 2000, source: 'They float', target: '它们漂着' }),
    create(SubtitleSchema, { beginTime: 2000, endTime: 4000, source: 'They sink', target: '它们沉了' }),
  ];
  const lines = show(
    <VideoScriptLayer
      controller={controller}
      focusSentence={create(SubtitleSchema, { ...floating, beginTime: 1000 })}
      focusVocabulary="float"
      itemDetail={create(ItemDetailSchema, { subtitles: [floating, sinking] })}
      videoType={VideoScenarioType.STUDY_SCREEN_LAND}
      scriptLanguageNotifier={language}
      enFontSize={20}
      zhFontSize={14}
      enZhMargin={8}
    />,
  );
  const moveTo = (position: number, playbackState: PlaybackState = 'playing') => {
    controller.value = new VideoPlayerValue({ duration: 4000, position, playbackState });
    return frame();
  };
  return { lines, moveTo };
}

test('the studied word is marked as long as its sentence plays', async () => {
  const { lines, moveTo } = showLines(new ValueNotifier<ScriptLanguage>(ScriptLanguage.ZH_EN));
  for (const [position, ...texts] of [
    [500, 'They float它们漂着'],
    [1200, 'They float它们漂着', 'float'],
    [2000, 'They float它们漂着', 'float'],
    [2100, 'They sink它们沉了'],
  ] as const) {
    await moveTo(position);
    const marked = [...lines.querySelectorAll('span')].filter((s) => getComputedStyle(s).color === 'rgb(248, 161, 0)');
    expect([lines.textContent, ...marked.map(({ textContent }) => textContent)]).toEqual(texts);
  }
});

test('subtitles that are switched on again show the line at which the clip has paused', async () => {
  const language = new ValueNotifier<ScriptLanguage>(ScriptLanguage.EN);
  const { lines, moveTo } = showLines(language);
  await moveTo(500);
  language.value = ScriptLanguage.NONE;
  await moveTo(3000);
  await moveTo(3000, 'paused');
  expect(lines.textContent).toBe('');
  language.value = ScriptLanguage.EN;
  await frame();
  expect(lines.textContent).toBe('They sink');
});

test('subtitles that first appear while the clip is paused show the line at which it has paused', async () => {
  const controller = VideoPlayerController.videoId('float');
  controller.value = new VideoPlayerValue({ duration: 4000, position: 3000, playbackState: 'paused' });
  const { lines } = showLines(new ValueNotifier<ScriptLanguage>(ScriptLanguage.EN), controller);
  await frame();
  expect(lines.textContent).toBe('They sink');
});

test('long subtitles are shown whole, inside their box', async () => {
  const source = 'She has been working on this project for three months without taking a single day off.';
  const target = '她已经为这个项目工作了三个月，一天假都没有休过。';
  const controller = VideoPlayerController.videoId('float');
  const page = show(
    <div style={{ width: 320, height: 140 }}>
      <VideoScriptLayer
        controller={controller}
        itemDetail={create(ItemDetailSchema, { subtitles: [{ beginTime: 0, endTime: 2000, source, target }] })}
        videoType={VideoScenarioType.STUDY_SCREEN_PORTRAIT}
        enFontSize={20}
        zhFontSize={16}
        enZhMargin={12}
      />
    </div>,
  );
  controller.value = new VideoPlayerValue({ duration: 4000, position: 500, playbackState: 'playing' });
  const lineOf = (text: string) => [...page.querySelectorAll('div')].findLast((line) => line.textContent === text);
  await until(() => (lineOf(target)?.getBoundingClientRect().bottom ?? 1000) <= 140);
  const lines = [source, target].map(lineOf);
  expect(lines.map((line) => line && line.scrollHeight > line.clientHeight)).toEqual([false, false]);
});

test('closing a page closes its word card', async () => {
  await tap(...middle(button('once') ?? null));
  navigator.currentRoute?.close();
  await until(() => !card());
  expect(SearchWordPopup.willShowSearchWordPopUp).toBe(false);
});

test('a clip that ends under a word card counts as ended only once the card is closed', async () => {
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
