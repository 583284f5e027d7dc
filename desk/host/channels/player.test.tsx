import { afterEach, expect, test } from 'vitest';
import type { HostMap } from '~/host/port';
import { startFreshDesk } from '../start';
import clip from './clip.webm?url';

const channel = 'vantel.io/videoPlayer';
const { phone } = await startFreshDesk();
let textureId = 0;
let events: string[] = [];
afterEach(() => phone.invoke(channel, 'dispose', { textureId }));

const call = (method: string, args: HostMap = {}) => phone.invoke(channel, method, { textureId, ...args });

/** Notes what a clip does. Whether it also has to wait for its data is chance, once it is initialized. */
async function create(uri: string) {
  textureId = ((await phone.invoke(channel, 'create', { type: 'network', uri })) as { textureId: number }).textureId;
  events = [];
  phone.listen(
    `${channel}/videoEvents${textureId}`,
    (event) => {
      const { event: name, state, isLoop } = event as { event: string; state?: string; isLoop?: boolean };
      if (!events.length || !name.startsWith('buffering'))
        events.push([name, state, isLoop].filter((part) => part !== undefined).join(' '));
    },
    (error) => events.push(`error ${error.message}`),
  );
}

test('a clip reports each step after the call that caused it, and stops before it says that it is complete', async () => {
  await create(clip);
  await expect.poll(() => events).toEqual(['initialized']);
  await call('play');
  await expect.poll(() => events).toEqual(['initialized', 'playbackState playing']);
  events = [];

  await call('pause');
  expect(events).toEqual([]);
  await expect.poll(() => events).toEqual(['playbackState paused']);
  expect(await call('seekTo', { location: 900 })).toBe(true);
  expect(await call('position')).toBe(900);
  await call('play');
  const end = ['playbackState paused', 'playbackState playing', 'playbackState stopped', 'completed false'];
  await expect.poll(() => events, { timeout: 3000 }).toEqual(end);
  expect(await call('position')).toBe(0);

  await call('play');
  await expect.poll(() => events.at(-1)).toBe('playbackState playing');
  expect(await call('position')).toBeLessThan(600);
});

test('a looping clip reports each round, and goes on playing', async () => {
  await create(clip);
  await call('setLooping', { looping: true });
  await call('playWithStartTime', { location: 700 });
  const rounds = ['initialized', 'playbackState playing', 'completed true', 'completed true'];
  await expect.poll(() => events, { timeout: 5000 }).toEqual(rounds);
});

test('a clip plays on without a word when its picture is taken off the page', async () => {
  await create(clip);
  document.body.append(phone.view(textureId));
  await call('play');
  await expect.poll(() => events.length).toBe(2);
  phone.view(textureId).remove();
  await expect.poll(() => events, { timeout: 3000 }).toContain('completed false');
  expect(events).not.toContain('playbackState paused');
});

test('a clip that is missing fails on its event channel', async () => {
  await create('/no-such-clip');
  await expect.poll(() => events).toEqual([expect.stringContaining('error')]);
});
