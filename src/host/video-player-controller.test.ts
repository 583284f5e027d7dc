import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RecordingHost } from './host.testing';
import { HostError, type HostMap } from './port';
import { VideoPlayerController } from './video-player-controller';

const channel = 'vantel.io/videoPlayer';
const eventChannel = `${channel}/videoEvents7`;
const loadedEvent = { event: 'initialized', duration: 60_000, width: 1280, height: 720 };
let host: RecordingHost;

beforeEach(() => {
  vi.useFakeTimers();
  host = RecordingHost.install();
  host.answers[`${channel} create`] = { textureId: 7, isSystemPlayer: false };
  host.answers[`${channel} seekTo`] = true;
});
afterEach(() => vi.useRealTimers());

const settle = () => vi.advanceTimersByTimeAsync(0);
const emit = (event: HostMap) => host.emit(eventChannel, event);
/** The commands that the host was sent, each with its arguments except the player's id. */
const commands = () =>
  host.calls
    .filter(([call]) => !/ (init|create)$/.test(call))
    .map(([call, args]) => {
      const { textureId, ...rest } = args as HostMap;
      expect(textureId).toBe(7);
      return [call.slice(channel.length + 1), ...Object.values(rest)];
    });

async function createPlayer(): Promise<VideoPlayerController> {
  const controller = VideoPlayerController.videoId('v1');
  await controller.initialize();
  emit(loadedEvent);
  await settle();
  host.calls.length = 0;
  return controller;
}

test.each([
  ['an asset', { type: 'asset', asset: 'a.mp3', package: null }, VideoPlayerController.asset('a.mp3')],
  [
    'an asset of a package',
    { type: 'asset', asset: 'a.mp3', package: 'p' },
    VideoPlayerController.asset('a.mp3', { package: 'p' }),
  ],
  ['a clip with an id', { type: 'videoId', videoId: 'v1' }, VideoPlayerController.videoId('v1')],
  ['a web address', { type: 'network', uri: 'https://a' }, new VideoPlayerController('https://a', 'network')],
  ['a file on the phone', { type: 'file', uri: '/a' }, new VideoPlayerController('/a', 'file')],
  [
    'a clip with an id and addresses',
    { type: 'pelorin', videoId: 'v1', uri: 'u', urls: ['w'] },
    new VideoPlayerController('v1', 'pelorin', { uri: 'u', urls: ['w'] }),
  ],
])('initialize() asks the host to create a player for %s', async (_, source, controller) => {
  await controller.initialize();
  expect(host.argumentsOf(`${channel} create`)).toEqual([source]);
});

test('commands wait until the host has made the player, and seekTo() until the clip is loaded', async () => {
  const controller = VideoPlayerController.videoId('v1');
  const listener = { onPlayCallBack: vi.fn() };
  controller.addStatusListener(listener);
  host.answers[`${channel} play`] = 1.5;
  void controller.setSpeed(0.8);
  void controller.setLooping(true);
  void controller.play();
  const seeks = [controller.seekTo(90_000), controller.seekTo(-5), controller.seekTo(1234.9)];
  expect(controller.value).toMatchObject({ speed: 0.8, isLooping: true });
  await settle();
  expect(host.calls).toEqual([]);

  await controller.initialize();
  await settle();
  expect(commands()).toEqual([['setSpeed', 0.8], ['setLooping', true], ['play']]);
  expect(listener.onPlayCallBack).toHaveBeenCalledWith(1.5);

  emit(loadedEvent);
  expect(await Promise.all(seeks)).toEqual([true, true, true]);
  expect(commands().slice(3)).toEqual([
    ['setLooping', true],
    ['seekTo', 60_000],
    ['seekTo', 0],
    ['seekTo', 1234],
  ]);
  expect(controller.value).toMatchObject({ duration: 60_000, aspectRatio: 16 / 9, position: 1234.9 });
});

test('the position is asked for only while the clip plays', async () => {
  const controller = await createPlayer();
  host.answers[`${channel} position`] = 400;
  controller.setProgressUpdateInterval(200);
  controller.setProgressUpdateInterval(0);
  const callsInASecond = async () => {
    host.calls.length = 0;
    await vi.advanceTimersByTimeAsync(1000);
    return host.calls.length;
  };
  const playing = { event: 'playbackState', state: 'playing' };
  emit(playing);
  emit(playing);
  expect(await callsInASecond()).toBe(5);
  expect(controller.value).toMatchObject({ isPlaying: true, position: 400 });
  emit({ event: 'completed', isLoop: true });
  expect(await callsInASecond()).toBe(5);

  for (const end of [
    { event: 'completed', isLoop: false },
    { event: 'playbackState', state: 'error' },
    { event: 'playbackState', state: 'paused' },
    { event: 'playbackState', state: 'stopped' },
  ]) {
    emit(playing);
    emit(end);
    expect([end, await callsInASecond()]).toEqual([end, 0]);
  }
  expect(controller.value).toMatchObject({ playbackState: 'stopped', position: 0 });

  controller.addStatusListener({ onPlayingCallBack: () => void controller.dispose() });
  emit(playing);
  await settle();
  expect(await callsInASecond()).toBe(0);
});

test('after a failure, the player’s value has the error, and a waiting seekTo() ends', async () => {
  const controller = VideoPlayerController.videoId('v1');
  const listener = { onFailed: vi.fn() };
  controller.addStatusListener(listener);
  await controller.initialize();
  const seek = controller.seekTo(5);
  host.emitError(eventChannel, new HostError('player_error', 'No signal', { useCache: false }));
  expect(controller.value).toMatchObject({ errorDescription: 'No signal', useCache: false, duration: null });
  expect(listener.onFailed).toHaveBeenCalledWith('No signal');
  expect(await seek).toBe(false);
  expect(commands()).toEqual([]);
});

test('dispose() releases the player once, also if called twice, or before the player is made', async () => {
  const player = await createPlayer();
  await Promise.all([player.dispose(), player.dispose()]);
  expect(commands()).toEqual([['dispose']]);
  emit({ event: 'bufferingStart' });
  expect(player.value.isBuffering).toBe(false);

  host.calls.length = 0;
  const disposedEarly = VideoPlayerController.videoId('v1');
  const creation = disposedEarly.initialize();
  void disposedEarly.play();
  await Promise.all([creation, disposedEarly.dispose()]);
  expect(commands()).toEqual([['dispose']]);

  host.calls.length = 0;
  const neverInitialized = VideoPlayerController.videoId('v1');
  await neverInitialized.dispose();
  await neverInitialized.initialize();
  expect(host.calls).toEqual([]);
});

test('if the host can’t make a player, all commands end, and nothing is reported as started', async () => {
  host.answers[`${channel} create`] = new HostError('no_codec', 'The phone plays no clips');
  const controller = VideoPlayerController.videoId('v1');
  const listener = { onPlayCallBack: vi.fn() };
  controller.addStatusListener(listener);
  const earlyCommands = [controller.play(), controller.seekTo(5)];
  await expect(controller.initialize()).rejects.toThrow('The phone plays no clips');
  expect(await Promise.all([...earlyCommands, controller.pause(), controller.position()])).toEqual([
    undefined,
    false,
    undefined,
    null,
  ]);
  await controller.dispose();
  expect(commands()).toEqual([]);
  expect(listener.onPlayCallBack).not.toHaveBeenCalled();
});
