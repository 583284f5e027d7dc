import { afterEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { ThemeSongUtil } from './theme-song';

const steps = {
  open: () => ThemeSongUtil.instance.play(),
  away: () => ThemeSongUtil.instance.pause(),
  back: () => ThemeSongUtil.instance.play(),
  mute: () => ThemeSongUtil.instance.pauseMute(),
  unmute: () => ThemeSongUtil.instance.play({ forceDisableMute: true }),
  openRanking: () => ThemeSongUtil.instance.pause({ disablePlaying: true }),
  closeRanking: () => ThemeSongUtil.instance.play({ forceEnablePlaying: true }),
  close: () => ThemeSongUtil.instance.dispose(),
};

afterEach(() => ThemeSongUtil.instance.dispose());

test.each<[boolean, (keyof typeof steps)[]]>([
  [true, ['open', 'away', 'back']],
  [false, ['open', 'mute', 'away', 'back']],
  [false, ['open', 'openRanking', 'away', 'back']],
  [true, ['open', 'openRanking', 'away', 'back', 'closeRanking']],
  [false, ['open', 'mute', 'openRanking', 'closeRanking']],
  [true, ['open', 'openRanking', 'unmute']],
  [true, ['open', 'mute', 'unmute', 'away', 'back']],
  [true, ['open', 'mute', 'close', 'open']],
])('theme song playing: %s, after the steps %j', (isPlaying, taken) => {
  RecordingHost.install();
  for (const step of taken) steps[step]();
  expect(ThemeSongUtil.instance.isPlaying).toBe(isPlaying);
});
