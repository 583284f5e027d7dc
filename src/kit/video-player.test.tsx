import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import { hostPort } from '~/host/port';
import { VideoPlayerController } from '~/host/video-player-controller';
import { frame, show, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import clip from '~desk/host/channels/clip.webm?url';
import type { Desk } from '~desk/host/desk';
import { startFreshDesk } from '~desk/host/start';
import { VideoPlayer, type VideoPlayerProps } from './video-player';

let desk: Desk;
const controllers = new Set<VideoPlayerController>();

beforeEach(async () => {
  desk = await startFreshDesk();
});
afterEach(async () => {
  await Promise.all([...controllers].map((controller) => controller.dispose()));
  controllers.clear();
});

/** A clip of 1.2 s, 160 × 90. */
function newClip(): VideoPlayerController {
  const controller = new VideoPlayerController(clip, 'network');
  controllers.add(controller);
  return controller;
}
const videoOf = ({ textureId }: VideoPlayerController) => hostPort().view(textureId as number) as HTMLVideoElement;

async function load(controller: VideoPlayerController): Promise<void> {
  await controller.initialize();
  await until(() => controller.value.size);
  await frame();
}

async function start(controller: VideoPlayerController): Promise<void> {
  await controller.initialize();
  await controller.play();
  await until(() => controller.value.isPlaying);
}

/** Shows a clip in a box of 300 × 300 px, and gives a function that changes the props of its `VideoPlayer`. */
function showPlayer(first: VideoPlayerProps): (change: Partial<VideoPlayerProps>) => Promise<number> {
  let change!: (change: Partial<VideoPlayerProps>) => Promise<number>;
  class PlayerBox extends StatefulWidget {
    private _view = first;
    override initState() {
      change = (view) => {
        this.setState(() => {
          this._view = { ...this._view, ...view };
        });
        return frame();
      };
    }
    override build() {
      return (
        <div style={{ width: 300, height: 300 }}>
          <VideoPlayer {...this._view} />
        </div>
      );
    }
  }
  show(<PlayerBox />);
  return change;
}

/** Left, top, width and height of the picture, to the pixel. */
function videoBoundsOf(controller: VideoPlayerController): number[] {
  const { x, y, width, height } = videoOf(controller).getBoundingClientRect();
  return [x, y, width, height].map(Math.round);
}

/** A picture that covers its box is 2 px larger than it has to be: see the CSS. */
const cover = [-118, -1, 535, 302];
const contain = [0, 66, 300, 169];
const fill = [0, 0, 300, 300];

test.each([0, 1, 2, 3])('a clip rotated by %i × 90° can cover, fit into or fill its box', async (rotate) => {
  const controller = newClip();
  const change = showPlayer({ controller });
  await load(controller);
  controller.rotate = rotate;
  for (const [fit, place] of Object.entries({ cover, contain, fill })) {
    await change({ fit: fit as VideoPlayerProps['fit'] });
    expect([fit, videoBoundsOf(controller)]).toEqual([fit, place]);
  }
  expect(getComputedStyle(videoOf(controller).parentElement as Element).rotate).toBe(`${rotate * 90}deg`);
});

test('given another controller, the view shows its clip at once, or nothing if no clip is loaded yet', async () => {
  const [first, second] = [newClip(), newClip()];
  const change = showPlayer({ controller: first, aspectRatio: 1 });
  await load(first);
  expect(videoBoundsOf(first)).toEqual(cover);

  await load(second);
  await change({ controller: second, aspectRatio: undefined });
  expect(videoBoundsOf(second)).toEqual(cover);
  expect(document.querySelectorAll('video')).toHaveLength(1);

  await change({ controller: newClip() });
  expect(document.querySelectorAll('video')).toHaveLength(0);
});

test('a clip plays on when the layout changes and its view is built anew', async () => {
  const controller = newClip();
  const view = <VideoPlayer controller={controller} />;
  let switchLayout!: () => void;
  class Layouts extends StatefulWidget {
    private _isWide = false;
    override initState() {
      switchLayout = () =>
        this.setState(() => {
          this._isWide = !this._isWide;
        });
    }
    override build() {
      return this._isWide ? <main style={{ height: 90 }}>{view}</main> : <aside style={{ height: 200 }}>{view}</aside>;
    }
  }
  const box = show(<Layouts />);
  void controller.setLooping(true);
  await start(controller);
  const video = videoOf(controller);
  const onPause = vi.fn();
  video.onpause = onPause;
  for (const layout of ['main', 'aside', 'main']) {
    switchLayout();
    await until(() => box.querySelector(`${layout} video`) === video);
    const { currentTime } = video;
    await until(() => video.currentTime !== currentTime);
  }
  expect(onPause).not.toHaveBeenCalled();
});

test('clips played one after another leave nothing in memory', async () => {
  const change = showPlayer({ controller: newClip() });
  const playedObjects: WeakRef<object>[] = [];
  const playClip = async () => {
    const controller = new VideoPlayerController(clip, 'network');
    await change({ controller });
    await start(controller);
    playedObjects.push(new WeakRef(controller), new WeakRef(videoOf(controller)));
    await controller.dispose();
  };
  for (let i = 0; i < 5; i++) await playClip();
  // React keeps a widget's previous state, too. So only the second new clip frees the last one that was played.
  for (let i = 0; i < 2; i++) await change({ controller: newClip() });
  await until(async () => {
    await (cdp() as unknown as { send(method: string): Promise<void> }).send('HeapProfiler.collectGarbage');
    return playedObjects.every((remain) => !remain.deref());
  });
});

test('a clip that can’t be loaded reports a failure, and doesn’t stay buffering', async () => {
  desk.set({ connectivity: 'none' });
  const controller = newClip();
  const onFailed = vi.fn();
  controller.addStatusListener({ onFailed });
  await controller.initialize();
  await Promise.all([controller.play(), controller.seekTo(0)]);
  await until(() => onFailed.mock.calls.length);
  await frame();
  expect(controller.value).toMatchObject({ errorDescription: expect.any(String), isBuffering: false });
});
