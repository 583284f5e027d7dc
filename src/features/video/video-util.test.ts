import { create } from '@bufbuild/protobuf';
import { afterEach, expect, test, vi } from 'vitest';
import { SubtitleSchema } from '~/data/messages';
import { RecordingHost } from '~/host/host.testing';
import type { VideoPlayerController } from '~/host/video-player-controller';
import { type Platform, setTargetPlatform } from '~/toolkit/platform';
import { VideoUtil } from './video-util';

const linesAt = (...times: [number, number][]) =>
  times.map(([beginTime, endTime]) => create(SubtitleSchema, { beginTime, endTime }));

afterEach(() => setTargetPlatform('other'));

test('a position belongs to the line that plays, else to the line before it', () => {
  const lines = linesAt([1000, 2000], [3000, 4000], [5000, 6000]);
  const found = [500, 1000, 2000, 2500, 3000, 4500, 6000, 9000].map((at) => VideoUtil.searchVideoLocation(lines, at));
  expect(found).toEqual([0, 0, 0, 0, 1, 1, 2, 2]);
  expect(VideoUtil.searchVideoLocation(linesAt([0, 5000], [1000, 2000]), 1500)).toBe(0);
  expect(VideoUtil.searchVideoLocation([], 0)).toBeNull();
});

const paused = { duration: 10_000, playbackState: 'paused' };
const stopped = { duration: 10_000, playbackState: 'stopped' };

test.each<[Platform, object, object, string[]]>([
  ['android', paused, { realPosition: 0, percentValue: 0.5 }, ['seekTo 0', 'play']],
  ['android', { ...paused, playbackState: 'playing' }, { percentValue: 0.5 }, ['seekTo 5000']],
  ['android', stopped, { realPosition: 300 }, ['playWithStartTime 300']],
  ['android', { ...stopped, duration: null }, { percentValue: 0.5 }, ['playWithStartTime 0']],
  // The system's own player can't start in the middle.
  ['ios', stopped, { realPosition: 300 }, ['seekTo 300', 'play']],
  ['android', paused, {}, []],
])('on %s, seeking a clip with %j to %j sends %j', (platform, value, target, commands) => {
  RecordingHost.install();
  setTargetPlatform(platform);
  const sent: string[] = [];
  const command = (name: string) => vi.fn((position?: number) => sent.push([name, position].join(' ').trim()));
  const controller = {
    value,
    isSystemPlayer: platform === 'ios',
    seekTo: command('seekTo'),
    play: command('play'),
    playWithStartTime: command('playWithStartTime'),
  } as unknown as VideoPlayerController;
  VideoUtil.seekToRelativePosition(controller, target);
  expect(sent).toEqual(commands);
});
