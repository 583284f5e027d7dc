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

test.each<[string, boolean, (keyof typeof steps)[]]>([
  ['the song plays on when the learner comes back to the client', true, ['open', 'away', 'back']],
  ['a muted song stays muted when the learner comes back to the client', false, ['open', 'mute', 'away', 'back']],
  ['the ranking keeps the song off, even after a return to the client', false, ['open', 'openRanking', 'away', 'back']],
  ['the song plays on after the ranking', true, ['open', 'openRanking', 'away', 'back', 'closeRanking']],
  ['a muted song stays muted after the ranking', false, ['open', 'mute', 'openRanking', 'closeRanking']],
  ['unmuting starts the song even if a page keeps it off', true, ['open', 'openRanking', 'unmute']],
  ['an unmuted song plays on when the learner comes back', true, ['open', 'mute', 'unmute', 'away', 'back']],
  ['a muted song plays again the next time that the challenge is opened', true, ['open', 'mute', 'close', 'open']],
])('%s', (_, isPlaying, taken) => {
  RecordingHost.install();
  for (const step of taken) steps[step]();
  expect(ThemeSongUtil.instance.isPlaying).toBe(isPlaying);
});
