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

test('a time between two subtitles belongs to the earlier one, and a time before all subtitles to the first', () => {
  const lines = linesAt([1000, 2000], [3000, 4000], [5000, 6000]);
  const lineIndices = [500, 1000, 2000, 2500, 3000, 4500, 6000, 9000].map((at) =>
    VideoUtil.searchVideoLocation(lines, at),
  );
  expect(lineIndices).toEqual([0, 0, 0, 0, 1, 1, 2, 2]);
  expect(VideoUtil.searchVideoLocation(linesAt([0, 5000], [1000, 2000]), 1500)).toBe(0);
  expect(VideoUtil.searchVideoLocation([], 0)).toBeNull();
});

const paused = { duration: 10_000, playbackState: 'paused' };
const stopped = { duration: 10_000, playbackState: 'stopped' };

test.each<[string, Platform, object, object, string[]]>([
  [
    'if a paused clip is sent to both a position and a fraction of its length, it plays from the position',
    'android',
    paused,
    { realPosition: 0, percentValue: 0.5 },
    ['seekTo 0', 'play'],
  ],
  [
    'a playing clip that is sent to half of its length plays on from there',
    'android',
    { ...paused, playbackState: 'playing' },
    { percentValue: 0.5 },
    ['seekTo 5000'],
  ],
  [
    'a stopped clip that is sent to a position starts playing there',
    'android',
    stopped,
    { realPosition: 300 },
    ['playWithStartTime 300'],
  ],
  [
    'a clip that is sent to a fraction of its length starts at 0 if the length isn’t known yet',
    'android',
    { ...stopped, duration: null },
    { percentValue: 0.5 },
    ['playWithStartTime 0'],
  ],
  [
    'an iPhone’s own player can’t start in the middle of a clip, so it goes there first and then plays',
    'ios',
    stopped,
    { realPosition: 300 },
    ['seekTo 300', 'play'],
  ],
  [
    'a clip that is sent neither to a position nor to a fraction of its length stays as it is',
    'android',
    paused,
    {},
    [],
  ],
])('%s', (_, platform, value, target, commands) => {
  RecordingHost.install();
  setTargetPlatform(platform);
  const sentCommands: string[] = [];
  const command = (name: string) => vi.fn((position?: number) => sentCommands.push([name, position].join(' ').trim()));
  const controller = {
    value,
    isSystemPlayer: platform === 'ios',
    seekTo: command('seekTo'),
    play: command('play'),
    playWithStartTime: command('playWithStartTime'),
  } as unknown as VideoPlayerController;
  VideoUtil.seekToRelativePosition(controller, target);
  expect(sentCommands).toEqual(commands);
});
