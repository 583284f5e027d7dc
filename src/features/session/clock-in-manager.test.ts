import { create, toBinary } from '@bufbuild/protobuf';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { AwardType, RespOfClockInSchema, RespOfGetMyStudySchema } from '~/data/messages';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { clock } from '~/toolkit/clock';
import { Signal } from '~/toolkit/signal';
import { ClockInManager } from './clock-in-manager';
import { LearnData } from './learn-data';

let host: RecordingHost;
const manager = ClockInManager.instance;
const answer = (fields: object) => ({
  status_code: 200,
  headers: {},
  body: toBinary(RespOfClockInSchema, create(RespOfClockInSchema, fields)),
});
const signIn = (userId: bigint) => User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId });
const events = () => host.argumentsOf('applog onEventV3').map((event) => (event as { event: string }).event);

beforeEach(async () => {
  host = RecordingHost.install();
  host.answers['preferences getAll'] = {};
  host.answers['wj_network send'] = () => answer({ coins: 20, conseClockInDays: 3 });
  LearnData.instance.useTargetStyleABTest = true;
  manager.clearData();
  await signIn(1n);
});
/** Waits until a clock-in is logged. Logging it loads the study data, which mustn't happen in the next test. */
const untilLogged = () => expect.poll(events).toContain('clock_in_success');
afterEach(() => clock.set(null));

test('the card of a clock-in is kept until it has been shown, or until the study day ends at 2 a.m.', async () => {
  const at = (hours: number, minutes: number, day = 10) => clock.set(new Date(2026, 4, day, hours, minutes).getTime());
  host.answers['wj_network send'] = () => answer({ coins: 20, conseClockInDays: 3, clockInPath: [{ pointDays: 4 }] });
  at(1, 30);
  expect(await manager.clockInTime(false, 300)).toMatchObject({ coins: 20 });
  expect(events()).toContain('notice_popup_show');
  at(1, 59);
  const coinsAhead = { pointDays: 4, pointType: AwardType.Coin };
  expect(manager.getClockInfo()).toMatchObject({ conseClockInDays: 3, clockInPath: [coinsAhead] });
  at(2, 0);
  expect(manager.getClockInfo()).toBeNull();

  await manager.clockInTime(false, 300);
  at(1, 59, 11);
  expect(manager.getClockInfo()).not.toBeNull();
  manager.clearData();
  expect(manager.getClockInfo()).toBeNull();
  await expect.poll(() => events().filter((event) => event === 'clock_in_success')).toHaveLength(2);
});

test.each([
  ['the first answer to it is lost', 1, false],
  ['all answers to it are lost', 3, true],
])('a clock-in brings its card and coins even if %s', async (_, lostCount, areAllLost) => {
  const today = { statDate: '2026-05-10', isToday: true, clockIn: true, coins: 30 };
  const study = create(RespOfGetMyStudySchema, {
    abParams: { useTargetStyle: 1 },
    todayClockIn: 1,
    weekClockIn: { records: [{ clockIn: true, coins: 20 }, today] },
  });
  let requestCount = 0;
  host.answers['wj_network send'] = (request) => {
    if (!String((request as HostMap).url).includes('clock_in')) {
      return { status_code: 200, headers: {}, body: toBinary(RespOfGetMyStudySchema, study) };
    }
    // The service pays the first clock-in, and names the coins in the answer to that one alone.
    return requestCount++ < lostCount ? { status_code: 500 } : answer({ coins: 0, conseClockInDays: 3 });
  };
  if (areAllLost) expect(await manager.clockInTime(false, 300)).toBeNull();
  expect(await manager.clockInTime(areAllLost, 300)).toMatchObject({ coins: 30 });
  expect(manager.getClockInfo()).toMatchObject({ coins: 30, conseClockInDays: 3 });
  expect(await manager.clockInTime(true, 300)).toBeNull();
  expect(requestCount).toBe(lostCount + 1);
  await untilLogged();
});

test.each<[string, { isClockIn?: boolean; seconds?: number; response?: object; before?(): unknown }]>([
  ['before the day’s study is enough', { seconds: 299 }],
  ['on a day that is clocked in already', { isClockIn: true }],
  ['offline', { before: () => Object.assign(host.answers, { 'connectivity check': 'none' }) }],
  ['while signed out', { before: () => User.instance.update({ isLoggedIn: false }) }],
  ['without a daily target', { before: () => Object.assign(LearnData.instance, { useTargetStyleABTest: false }) }],
  ['if the service refuses', { response: { errNo: 5, coins: 20 } }],
  ['if the clock-in brings no coins', { response: { coins: 0 } }],
])('no clock-in card comes %s', async (_, { isClockIn = false, seconds = 300, response, before }) => {
  if (response) host.answers['wj_network send'] = () => answer(response);
  await before?.();
  expect(await manager.clockInTime(isClockIn, seconds)).toBeNull();
  expect(manager.getClockInfo()).toBeNull();
  expect(events()).toEqual([]);
});

test('two clockInTime() calls at the same time clock the day in only once', async () => {
  const responses = await Promise.all([manager.clockInTime(false, 300), manager.clockInTime(false, 300)]);
  expect(responses).toEqual([expect.objectContaining({ coins: 20 }), null]);
  expect(host.argumentsOf('wj_network send')).toHaveLength(1);
  await untilLogged();
});

test('a slow clock-in isn’t sent if another one has clocked the day in meanwhile', async () => {
  const hostAnswer = new Signal();
  host.answers['common getAppSettingItemByKey'] = () => hostAnswer.reached.then(() => null);
  const slowClockIn = manager.clockInTime(false, 300);
  await expect.poll(() => host.argumentsOf('common getAppSettingItemByKey')).toHaveLength(1);
  host.answers['common getAppSettingItemByKey'] = null;
  expect(await manager.clockInTime(false, 300)).toMatchObject({ coins: 20 });
  hostAnswer.complete();
  expect(await slowClockIn).toBeNull();
  expect(host.argumentsOf('wj_network send')).toHaveLength(1);
  await untilLogged();
});

test('if the host’s minimum study time for a clock-in is a text, the default of five minutes applies', async () => {
  host.answers['common getAppSettingItemByKey'] = '{"learn_check_times":"5"}';
  expect(await manager.clockInTime(false, 299)).toBeNull();
  expect(await manager.clockInTime(false, 300)).toMatchObject({ coins: 20 });
  await untilLogged();
});

test('a learner who signs in during a clock-in isn’t clocked in for the previous learner’s study time', async () => {
  host.answers['common getAppSettingItemByKey'] = async () => {
    await signIn(2n);
    return '{"learn_check_times":5}';
  };
  expect(await manager.clockInTime(false, 300)).toBeNull();
  expect(host.argumentsOf('wj_network send')).toEqual([]);
});

test('nobody gets the clock-in card of another learner', async () => {
  await manager.clockInTime(false, 300);
  await signIn(2n);
  expect(manager.getClockInfo()).toBeNull();

  let respond = () => {};
  const requestSent = new Promise<void>((resolve) => {
    host.answers['wj_network send'] = (request) => {
      if (!String((request as HostMap).url).includes('clock_in')) return answer({});
      resolve();
      return new Promise((take) => {
        respond = () => take(answer({ coins: 20 }));
      });
    };
  });
  const lateClockIn = manager.clockInTime(false, 300);
  await requestSent;
  await signIn(3n);
  respond();
  expect(await lateClockIn).toBeNull();
  expect(manager.getClockInfo()).toBeNull();
});
