import { afterEach, expect, test, vi } from 'vitest';
import type { HostMap } from '~/host/port';
import { until } from '~/toolkit/touch.testing';
import { startFreshDesk } from '../start';
import clip from './clip.webm?url';

const channel = 'vantel.io/videoPlayer';
const desk = await startFreshDesk();
const { phone } = desk;
let textureId = 0;
let events: string[] = [];
afterEach(() => phone.invoke(channel, 'dispose', { textureId }));

const call = (method: string, args: HostMap = {}) => phone.invoke(channel, method, { textureId, ...args });

const expectEvents = () => expect.poll(() => events);

/**
 * Makes a player, and notes its events. Those about buffering are noted only with `withBuffering`, since on a fast
 * network they come by chance.
 */
async function create(uri: string, { withBuffering = false, type = 'network' } = {}) {
  const created = await phone.invoke(channel, 'create', { type, uri, asset: uri.slice(1) });
  textureId = (created as { textureId: number }).textureId;
  events = [];
  phone.listen(
    `${channel}/videoEvents${textureId}`,
    (event) => {
      const { event: name, state, isLoop } = event as { event: string; state?: string; isLoop?: boolean };
      if (withBuffering || !name.startsWith('buffering'))
        events.push([name, state, isLoop].filter((part) => part !== undefined).join(' '));
    },
    (error) => events.push(`error ${error.message}`),
  );
}

test('a player answers a call before it reports the new state, and reports “stopped” before “completed”', async () => {
  await create(clip);
  await expectEvents().toEqual(['initialized']);
  await call('play');
  await expectEvents().toEqual(['initialized', 'playbackState playing']);
  events = [];

  await call('pause');
  expect(events).toEqual([]);
  await expectEvents().toEqual(['playbackState paused']);
  expect(await call('seekTo', { location: 900 })).toBe(true);
  expect(await call('position')).toBe(900);
  await call('play');
  const end = ['playbackState paused', 'playbackState playing', 'playbackState stopped', 'completed false'];
  await expectEvents().toEqual(end);
  expect(await call('position')).toBe(0);

  await call('play');
  await until(() => events.at(-1) === 'playbackState playing');
  expect(await call('position')).toBeLessThan(600);
});

test('a clip keeps a speed that was set before it loaded', async () => {
  await create(clip);
  await call('setSpeed', { speed: 1.5 });
  await expectEvents().toEqual(['initialized']);
  expect(phone.view(textureId)).toMatchObject({ playbackRate: 1.5 });
});

test('a clip begins at a position that was set before it loaded', async () => {
  await create(clip);
  await call('seekTo', { location: 700 });
  await expect.poll(() => call('position')).toBe(700);
});

test('a clip that is paused in its last moment reports the pause, even if it has ended by then', async () => {
  await create(clip);
  await call('play');
  await expectEvents().toContain('playbackState playing');
  vi.spyOn(phone.view(textureId) as HTMLVideoElement, 'ended', 'get').mockReturnValue(true);
  await call('pause');
  await expectEvents().toContain('playbackState paused');
});

test('a looping clip reports its end each time, and plays on', async () => {
  await create(clip);
  await call('setLooping', { looping: true });
  await call('playWithStartTime', { location: 700 });
  const loopEvents = ['initialized', 'playbackState playing', 'completed true', 'completed true'];
  await expectEvents().toEqual(loopEvents);
});

test('a clip plays on, and reports no pause, when its picture is taken off the page', async () => {
  await create(clip);
  document.body.append(phone.view(textureId));
  await call('play');
  await until(() => events.length === 2);
  phone.view(textureId).remove();
  await expectEvents().toContain('completed false');
  expect(events).not.toContain('playbackState paused');
});

test('the end of buffering is reported, even if the browser sends no event for it', async () => {
  await create(clip, { withBuffering: true });
  await call('play');
  await expectEvents().toContain('playbackState playing');
  events = [];
  phone.view(textureId).dispatchEvent(new Event('waiting'));
  await expectEvents().toContain('bufferingEnd');
});

test('a missing clip reports an error on its event channel', async () => {
  await create('/no-such-clip');
  await expectEvents().toEqual([expect.stringContaining('error')]);
});

test('a clip that failed without a network loads again when it is played', async () => {
  desk.set({ connectivity: 'none' });
  await create(clip);
  await expectEvents().toEqual([expect.stringContaining('error')]);
  desk.set({ connectivity: 'wifi' });
  events = [];
  await call('play');
  await expectEvents().toEqual(['initialized', 'playbackState playing']);
});

test('a clip that came with the client needs no network', async () => {
  desk.set({ connectivity: 'none' });
  await create(clip, { type: 'asset' });
  await expectEvents().toEqual(['initialized']);
  desk.set({ connectivity: 'wifi' });
});

test('a clip that waits for its data reports buffering until it plays or is paused', async () => {
  desk.set({ networkDelay: 500 });
  await create(clip, { withBuffering: true });
  await call('play');
  await expectEvents().toEqual(['bufferingStart']);
  await call('pause');
  await expectEvents().toEqual(['bufferingStart', 'bufferingEnd', 'playbackState paused']);
  await call('play');
  await expectEvents().toContain('playbackState playing');
  desk.set({ networkDelay: 0 });
  expect(events.filter((event) => event === 'bufferingEnd')).toHaveLength(2);
});
