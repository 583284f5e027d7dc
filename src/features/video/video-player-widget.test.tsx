import { beforeEach, expect, test } from 'vitest';
import { VideoPlayerController } from '~/host/video-player-controller';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { delay } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { ValueNotifier } from '~/toolkit/notifier';
import { show, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { lifecycle } from '~/toolkit/window';
import clip from '~desk/host/channels/clip.webm?url';
import type { Desk } from '~desk/host/desk';
import { startFreshDesk } from '~desk/host/start';
import { ClipScope } from './clip-scope';
import { ScriptLanguage } from './script-language';
import { VideoPlayerWidget, type VideoPlayerWidgetProps } from './video-player-widget';
import { VideoScenarioType } from './video-scenario-type';

let desk: Desk;
let navigator: Navigator;
let notes: string[];

/** A page that notes what its clip tells it. */
class Page extends ClipScope<VideoPlayerWidgetProps> {
  readonly controller = null;
  readonly focusSentence = null;
  readonly duration = null;
  readonly videoSpeedNotifier = null;
  readonly scriptNotifier = new ValueNotifier(ScriptLanguage.ZH_EN);
  readonly clip = { schema: null, source: '', videoId: '', levelId: 0 };
  updateImageCover = () => this._note('playing');
  onClipPaused = () => this._note('paused');
  onClipTap() {}
  onLookUp() {}
  onClipCompleted() {}
  onClipFailed() {}
  onClipSought() {}
  replay() {}

  private _note(note: string) {
    if (notes.at(-1) !== note) notes.push(note);
  }

  override build() {
    return (
      <VideoPlayerWidget
        autoPlay
        videoRouteObserver={routeObserver}
        videoScenarioType={VideoScenarioType.STUDY_SCREEN_PORTRAIT}
        {...this.props}
      />
    );
  }
}

const openPage = (page: React.ReactNode) => {
  const route = new BackGestureCustomerPageRoute({ builder: () => page });
  void navigator.push(route);
  return route;
};

beforeEach(async () => {
  desk = await startFreshDesk();
  lifecycle.value = 'resumed';
  notes = [];
  show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => null })}
    />,
  );
});

test.each([
  [
    'its page is covered',
    async () => {
      const cover = openPage(null);
      await until(() => cover.animation.status === 'completed');
      cover.close();
    },
  ],
  [
    'the client goes to the background',
    async () => {
      lifecycle.value = 'paused';
      await delay(100);
      lifecycle.value = 'resumed';
    },
  ],
])('a clip pauses when %s, and waits for the learner afterwards', async (_, interrupt) => {
  const controller = new VideoPlayerController(clip, 'network');
  const page = openPage(<Page controller={controller} />);
  await until(() => notes.includes('playing'));
  expect(desk.screen.isAwake.value).toBe(true);
  await interrupt();
  await until(() => controller.value.playbackState === 'paused');
  await delay(400);
  // A late report of the host must not have undone the pause.
  expect([controller.value.playbackState, notes.includes('paused')]).toEqual(['paused', true]);
  expect(desk.screen.isAwake.value).toBe(false);
  page.close();
  await until(() => controller.isDisposed);
});

test('a clip whose page opens while the client is away begins when the learner returns', async () => {
  const controller = new VideoPlayerController(clip, 'network');
  lifecycle.value = 'paused';
  openPage(<Page controller={controller} />);
  await until(() => controller.value.duration);
  expect(desk.calls.some(({ method }) => method === 'play')).toBe(false);
  lifecycle.value = 'resumed';
  await until(() => notes.includes('playing'));
});

test('a clip that is removed while it plays lets the screen turn off', async () => {
  const controller = new VideoPlayerController(clip, 'network');
  const page = openPage(<Page controller={controller} />);
  await until(() => desk.screen.isAwake.value);
  void navigator.replace(page, new BackGestureCustomerPageRoute({ builder: () => null }));
  await until(() => controller.isDisposed);
  expect(desk.screen.isAwake.value).toBe(false);
});

test('a clip with delayInit never loads if it is removed before the delay ends', async () => {
  const controller = new VideoPlayerController(clip, 'network');
  const page = openPage(<Page controller={controller} delayInit />);
  await delay(400);
  page.close();
  await delay(1000);
  expect(desk.calls.filter(({ method }) => method === 'create')).toEqual([]);
});

test('replacing a clip that waits for data hides the loading bar', async () => {
  const [first, second] = [0, 1].map(() => new VideoPlayerController(clip, 'network'));
  let change!: () => void;
  class Video extends StatefulWidget {
    private _controller = first;
    override initState() {
      change = () =>
        this.setState(() => {
          this._controller = second;
        });
    }
    override build() {
      return (
        <LoadingBar>
          <VideoPlayerWidget controller={this._controller} />
        </LoadingBar>
      );
    }
  }
  const box = show(<Video />);
  await until(() => first?.value.duration);
  desk.phone.emit(`vantel.io/videoPlayer/videoEvents${first?.textureId}`, { event: 'bufferingStart' });
  await until(() => box.querySelector('[role=status]'));
  change();
  await until(() => !box.querySelector('[role=status]'));
});
