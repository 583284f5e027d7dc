import { create } from '@bufbuild/protobuf';
import { expect, test, vi } from 'vitest';
import { UserVocPackagePlanSchema } from '~/data/messages';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';

async function onPhone(preferences: HostMap) {
  RecordingHost.install().answers['preferences getAll'] = preferences;
  vi.resetModules();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  return (await import('./landing-stage-data')).LandingStageData;
}

const kept = (record: unknown, others: HostMap = {}) => ({
  userLandingData: typeof record === 'string' ? record : JSON.stringify(record),
  ...others,
});
const forced = { forceLandingProcessEnabled: true };
const known = { hasClockInOnThisDeviceBefore: true };

test.each<[title: string, HostMap, string]>([
  ['a new phone shows the welcome from its beginning', {}, 'welcome 0'],
  ['a phone on which somebody has clocked in shows the home page', known, 'home -1'],
  ['a phone on which the welcome is switched off shows the home page', { loginWelcone: false }, 'home -1'],
  ['a welcome that testers force shows even if somebody has clocked in', { ...known, ...forced }, 'welcome 0'],
  [
    'a welcome that was left after the vocabulary test goes on there',
    kept({ showWelcome: true, stage: 99, plan: {} }),
    'welcome 99',
  ],
  [
    'a welcome that was left after the choice of a book goes on there',
    kept({ stage: 1, plan: { packageId: 7 } }),
    'welcome 1',
  ],
  [
    'a welcome that was left doesn’t go on once the welcome is switched off',
    kept({ stage: 1 }, { loginWelcone: false }),
    'home 1',
  ],
  ['after a finished welcome the home page shows', kept({ showWelcome: false, stage: 3, plan: {} }), 'home 3'],
  [
    'a finished welcome that testers force begins anew',
    kept({ showWelcome: false, stage: 3, plan: {} }, forced),
    'welcome 0',
  ],
  [
    'an unfinished welcome that testers force goes on where it was left',
    kept({ showWelcome: false, stage: 99 }, forced),
    'welcome 99',
  ],
  ['after a damaged record, the welcome begins anew', kept('{"stage'), 'welcome 0'],
  ['after a damaged record, the home page shows if somebody has clocked in', kept('{"stage', known), 'home -1'],
  ['a switch for the welcome that is no boolean gives no landing data', { loginWelcone: '{"' }, 'none'],
  ['a stored stage that is no number gives no landing data', kept({ stage: '1' }), 'none'],
  ['a stored plan that is no object gives no landing data', kept({ stage: 1, plan: 7 }), 'none'],
])('%s', async (_, preferences, expected) => {
  const landing = await (await onPhone(preferences)).getLandingStageData(true);
  expect(landing ? `${landing.showWelcome ? 'welcome' : 'home'} ${landing.stage}` : 'none').toBe(expected);
});

test('a return to the home page shows no welcome, even if testers force it at each start', async () => {
  const data = await onPhone(kept({ showWelcome: false, stage: 3 }, forced));
  expect(await data.getLandingStageData(false)).toMatchObject({ showWelcome: false, stage: 3 });
});

test('the stored plan of the chosen book is read back, with defaults for missing fields', async () => {
  const data = await onPhone({});
  const vocPackage = { packageId: 7, title: '高中词汇', vocCount: 3500 };
  const plan = create(UserVocPackagePlanSchema, { planCount: 15, remindTime: '07:30', needRemind: 1, vocPackage });
  await data.updateLandingStageData(new data(true, 1, plan));
  await data.updateRemindTimeAndPlayCount({ remindTime: '21:00', planCount: 40 });
  const expected = { planCount: 40, remindTime: '21:00', needRemind: 1, vocPackage };
  expect(await data.getLandingStageData(true)).toMatchObject({ stage: 1, plan: expected });

  const sparse = await onPhone(kept({ stage: 1, plan: { packageId: 7 } }));
  expect((await sparse.getLandingStageData(true))?.plan).toMatchObject({ planCount: 20, remindTime: '20:00' });
});
