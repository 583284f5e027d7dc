import { createRef, type ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { HostError, type HostMap } from '~/host/port';
import { delay } from '~/toolkit/clock';
import { setTargetPlatform } from '~/toolkit/platform';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { lifecycle } from '~/toolkit/window';
import { HornPlay } from './horn-play';

const channel = 'vantel.io/videoPlayer';
let host: RecordingHost;
let playerCount: number;

beforeEach(() => {
  lifecycle.value = 'resumed';
  host = RecordingHost.install();
  playerCount = 0;
  host.answers = {
    'connectivity check': 'wifi',
    [`${channel} create`]: () => ({ textureId: ++playerCount, isSystemPlayer: false }),
  };
});

/** What the players were told, such as "play 1" for the first one. */
const commands = () =>
  host.calls
    .filter(([call]) => /^vantel.* (play|pause|dispose)$/.test(call))
    .map(([call, args]) => `${call.slice(channel.length + 1)} ${(args as HostMap).textureId}`);
const events = (name: string) =>
  (host.argumentsOf('applog onEventV3') as HostMap[])
    .filter(({ event }) => event === name)
    .map(({ extJsonStr }) => JSON.parse(extJsonStr as string));
const endSound = (player = playerCount) =>
  host.emit(`${channel}/videoEvents${player}`, { event: 'completed', isLoop: false });
const untilSettled = () => delay(20);

test('a horn plays by itself as often as it was told to, and taps then start and stop it', async () => {
  const onPlayComplete = vi.fn();
  const box = show(
    <HornPlay audioId="a" autoPlayCount={3} logParams={{ position: 'card' }} onPlayComplete={onPlayComplete} />,
  );
  for (let i = 0; i < 3; i++) {
    await untilSettled();
    endSound();
  }
  await untilSettled();
  const autoPlayEvent = { position: 'card', type: 'auto', button_type: 'vocabulary_play' };
  expect(events('click_button')).toEqual([autoPlayEvent, autoPlayEvent, autoPlayEvent]);
  expect(commands().filter((command) => command === 'play 1')).toHaveLength(3);
  expect(onPlayComplete).toHaveBeenCalledOnce();

  host.calls.length = 0;
  const horn = box.querySelector('[role=button]');
  await tap(...middle(horn));
  await untilSettled();
  await tap(...middle(horn));
  await untilSettled();
  expect(commands()).toEqual(['play 1', 'pause 1']);
  expect(events('click_button')).toMatchObject([{ type: 'click' }]);
});

test('a horn still moves, and can be stopped, if the end of an earlier play is reported late', async () => {
  const horn = createRef<HornPlay>();
  const onMove = vi.fn();
  show(<HornPlay ref={horn} audioId="a" onMove={onMove} />);
  const playAgain = async () => {
    horn.current?.play();
    await untilSettled();
    horn.current?.play();
    await untilSettled();
    host.calls.length = 0;
    endSound();
  };
  await playAgain();
  host.emit(`${channel}/videoEvents1`, { event: 'playbackState', state: 'playing' });
  expect(onMove).toHaveBeenLastCalledWith(true);
  await playAgain();
  lifecycle.value = 'paused';
  await untilSettled();
  expect(commands()).toEqual(['pause 1']);
});

test('a horn stops the one that played before, unless there is no network for its own sound', async () => {
  const [first, second] = [createRef<HornPlay>(), createRef<HornPlay>()];
  show(
    <>
      <HornPlay ref={first} audioId="a" />
      <HornPlay ref={second} audioId="b" />
    </>,
  );
  first.current?.play();
  await untilSettled();
  host.answers['connectivity check'] = 'none';
  second.current?.play();
  await untilSettled();
  expect(commands()).toEqual(['play 1']);
  host.answers['connectivity check'] = 'wifi';
  second.current?.play();
  await untilSettled();
  lifecycle.value = 'paused';
  await untilSettled();
  first.current?.play();
  await untilSettled();
  expect(commands()).toEqual(['play 1', 'pause 1', 'play 2', 'pause 2']);
});

test('a horn first shown while the app is in the background plays once on the return', async () => {
  lifecycle.value = 'paused';
  show(<HornPlay audioId="a" autoPlayCount={1} />);
  await untilSettled();
  expect(playerCount).toBe(0);
  lifecycle.value = 'resumed';
  await expect.poll(commands).toEqual(['play 1']);
  lifecycle.value = 'paused';
  lifecycle.value = 'resumed';
  await untilSettled();
  expect(commands()).toEqual(['play 1', 'pause 1']);
});

/** Shows a horn, and gives a function that removes it. */
function showHorn(horn: ReactNode): () => void {
  let hide!: () => void;
  class Page extends StatefulWidget {
    private _isShown = true;
    override initState() {
      hide = () =>
        this.setState(() => {
          this._isShown = false;
        });
    }
    override build() {
      return this._isShown && horn;
    }
  }
  show(<Page />);
  return hide;
}

test('on an iPhone, automatic plays that are due during a call wait for its end', async () => {
  setTargetPlatform('ios');
  lifecycle.value = 'inactive';
  show(<HornPlay audioId="a" autoPlayCount={2} />);
  await untilSettled();
  expect(playerCount).toBe(0);
  lifecycle.value = 'resumed';
  await untilSettled();
  expect(commands()).toEqual(['play 1']);
  lifecycle.value = 'inactive';
  endSound();
  await untilSettled();
  expect(commands()).toEqual(['play 1']);
  lifecycle.value = 'resumed';
  await untilSettled();
  expect(commands()).toEqual(['play 1', 'play 1']);
});

test('on an iPhone, a horn rests during a call, then goes on with its automatic plays', async () => {
  setTargetPlatform('ios');
  const onMove = vi.fn();
  show(<HornPlay audioId="a" autoPlayCount={2} onMove={onMove} />);
  await untilSettled();
  endSound();
  lifecycle.value = 'inactive';
  await untilSettled();
  expect(commands()).toEqual(['play 1', 'pause 1']);
  expect(onMove).toHaveBeenLastCalledWith(false);
  lifecycle.value = 'resumed';
  await untilSettled();
  expect(commands()).toEqual(['play 1', 'pause 1', 'play 1']);
});

test('a word without a recording is spoken by the phone, which stops when the horn is removed', async () => {
  let finish = () => {};
  host.answers['text_to_speech play'] = () =>
    new Promise((resolve) => {
      finish = () => resolve(null);
    });
  const hide = showHorn(<HornPlay audioId="" voc="float" autoPlayCount={3} />);
  await untilSettled();
  finish();
  await untilSettled();
  hide();
  await untilSettled();
  finish();
  await untilSettled();
  const speechCalls = host.calls.filter(([call]) => call.startsWith('text_to_speech'));
  expect(speechCalls.map(([call]) => call.slice(15))).toEqual(['play', 'play', 'stop']);
});

test.each([
  ['is removed', (hide: () => void) => hide()],
  ['is silenced', () => HornPlay.silence()],
])('a horn that %s while the phone looks for a network makes no sound', async (_, end) => {
  let answer = (_: string) => {};
  host.answers['connectivity check'] = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  const hide = showHorn(<HornPlay audioId="a" autoPlayCount={1} />);
  await untilSettled();
  end(hide);
  await untilSettled();
  answer('wifi');
  await untilSettled();
  expect(playerCount).toBe(0);
});

test('a sound that fails is reported, and the next play loads it anew', async () => {
  const onPlayFail = vi.fn();
  const horn = createRef<HornPlay>();
  show(<HornPlay ref={horn} audioId="a" onPlayFail={onPlayFail} />);
  horn.current?.play();
  await untilSettled();
  host.emitError(`${channel}/videoEvents1`, new HostError('player_error', ''));
  expect(onPlayFail).toHaveBeenCalledOnce();
  expect(events('client_monitor_msg')).toEqual([{ content: 'vocabulary_manualplay_fail', reson: 'onFailed' }]);
  horn.current?.play();
  await untilSettled();
  expect(commands()).toEqual(['play 1', 'dispose 1', 'play 2']);
});

test('a horn whose player can’t start comes to rest, and gets a new player with the next tap', async () => {
  host.answers[`${channel} play`] = new HostError('busy', 'Another client plays');
  const box = show(<HornPlay audioId="a" />);
  for (let i = 0; i < 2; i++) {
    await tap(...middle(box.querySelector('[role=button]')));
    await untilSettled();
  }
  expect(commands()).toEqual(['play 1', 'dispose 1', 'play 2', 'dispose 2']);
});
