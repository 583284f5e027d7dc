import { expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { VideoLogEventHelper } from './video-log-event-helper';

const clip = { videoId: 'v1', levelId: 3, playType: 'manual' as const };
const schemaOf = (channel: string) => `kivo://video_detail?gd_ext_json=${encodeURIComponent(channel)}`;
const schema = schemaOf('{"channel_id":12,"channel_name":"旅行"}');

/** The last event as the host gets it: a JSON text, in which the order of the keys can be checked. */
const lastEvent = (host: RecordingHost) =>
  (host.argumentsOf('applog onEventV3').at(-1) as HostMap).extJsonStr as string;

test('only clips played while studying report whether the learner skips clips', async () => {
  const host = RecordingHost.install();
  host.answers['preferences getAll'] = { skipVideo: true };
  await VideoLogEventHelper.logVideoPlay({ ...clip, schema: null, source: 'study', vocabulary: 'float' });
  expect(lastEvent(host)).toBe(
    '{"video_id":"v1","book_type":"","content":"float","source":"study","channel_id":"","channel_name":"",' +
      '"play_type":"manual","level_id":3,"screen_mode":"vertical","status":"open_skip_video"}',
  );
  await VideoLogEventHelper.logVideoPlay({ ...clip, schema: null, source: 'calendar' });
  expect(lastEvent(host)).not.toContain('status');
});

test.each([
  ['a clip of a channel is reported with the channel', 'feed', schema, '"channel_id":"12","channel_name":"旅行"'],
  [
    'a clip from a search is reported without a channel, even if its address names one',
    'search',
    schema,
    '"channel_id":"","channel_name":""',
  ],
  [
    'a clip is reported without a channel if that can’t be read from its address',
    'feed',
    schemaOf('no object'),
    '"channel_id":"","channel_name":""',
  ],
  ['a clip without an address is reported without a channel', 'feed', null, '"channel_id":"","channel_name":""'],
])('%s', (_, source, address, channel) => {
  const host = RecordingHost.install();
  const { videoId, levelId } = clip;
  VideoLogEventHelper.logVideoOver({
    videoId,
    levelId,
    schema: address,
    source,
    overType: 'auto',
    percent: 0.46,
    duration: 1200,
  });
  expect(lastEvent(host)).toContain(
    `${channel},"over_type":"auto","level_id":3,"percent":0.46,"duration":1200,"screen_mode":"vertical","key_words_play":"0"`,
  );
});

test('a clip isn’t reported if the name of its channel is a number', () => {
  const host = RecordingHost.install();
  VideoLogEventHelper.logVideoReplay({ ...clip, schema: schemaOf('{"channel_name":12}'), source: 'feed' });
  expect(host.calls).toEqual([]);
});
