import { create } from '@bufbuild/protobuf';
import { expect, test, vi } from 'vitest';
import { UserVocPackagePlanSchema } from '~/data/messages';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';

async function landingDataOnPhone(preferences: HostMap) {
  RecordingHost.install().answers['preferences getAll'] = preferences;
  vi.resetModules();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  return (await import('./landing-stage-data')).LandingStageData;
}

const withLanding = (record: unknown, others: HostMap = {}) => ({
  userLandingData: typeof record === 'string' ? record : JSON.stringify(record),
  ...others,
});
const forcedWelcome = { forceLandingProcessEnabled: true };
const clockedIn = { hasClockInOnThisDeviceBefore: true };

test.each<[title: string, HostMap, string]>([
  ['a new phone shows the welcome from its beginning', {}, 'welcome 0'],
  ['a phone on which somebody has clocked in shows the home page', clockedIn, 'home -1'],
  ['a phone on which the welcome is switched off shows the home page', { loginWelcone: false }, 'home -1'],
  [
    'a welcome that testers force shows even if somebody has clocked in',
    { ...clockedIn, ...forcedWelcome },
    'welcome 0',
  ],
  [
    'a welcome that was left after the vocabulary test goes on there',
    withLanding({ showWelcome: true, stage: 99, plan: {} }),
    'welcome 99',
  ],
  [
    'a welcome that was left after the choice of a book goes on there',
    withLanding({ stage: 1, plan: { packageId: 7 } }),
    'welcome 1',
  ],
  [
    'a welcome that was left doesn’t go on once the welcome is switched off',
    withLanding({ stage: 1 }, { loginWelcone: false }),
    'home 1',
  ],
  ['after a finished welcome the home page shows', withLanding({ showWelcome: false, stage: 3, plan: {} }), 'home 3'],
  [
    'a finished welcome that testers force begins anew',
    withLanding({ showWelcome: false, stage: 3, plan: {} }, forcedWelcome),
    'welcome 0',
  ],
  [
    'an unfinished welcome that testers force goes on where it was left',
    withLanding({ showWelcome: false, stage: 99 }, forcedWelcome),
    'welcome 99',
  ],
  ['if the stored landing data is damaged, the welcome begins anew', withLanding('{"stage'), 'welcome 0'],
  [
    'if the stored landing data is damaged, but somebody has clocked in, the home page shows',
    withLanding('{"stage', clockedIn),
    'home -1',
  ],
  ['if the switch for the welcome is stored as a text, the landing data can’t be read', { loginWelcone: '{"' }, 'none'],
  ['if the stage is stored as a text, the landing data can’t be read', withLanding({ stage: '1' }), 'none'],
  ['if the plan is stored as a number, the landing data can’t be read', withLanding({ stage: 1, plan: 7 }), 'none'],
])('%s', async (_, preferences, expected) => {
  const landing = await (await landingDataOnPhone(preferences)).getLandingStageData(true);
  expect(landing ? `${landing.showWelcome ? 'welcome' : 'home'} ${landing.stage}` : 'none').toBe(expected);
});

test('a return to the home page shows no welcome, even if testers force it at each start', async () => {
  const LandingStageData = await landingDataOnPhone(withLanding({ showWelcome: false, stage: 3 }, forcedWelcome));
  expect(await LandingStageData.getLandingStageData(false)).toMatchObject({ showWelcome: false, stage: 3 });
});

test('the stored plan of the chosen book is read back, with defaults for missing fields', async () => {
  const LandingStageData = await landingDataOnPhone({});
  const vocPackage = { packageId: 7, title: '高中词汇', vocCount: 3500 };
  const plan = create(UserVocPackagePlanSchema, { planCount: 15, remindTime: '07:30', needRemind: 1, vocPackage });
  await LandingStageData.updateLandingStageData(new LandingStageData(true, 1, plan));
  await LandingStageData.updateRemindTimeAndPlayCount({ remindTime: '21:00', planCount: 40 });
  const expected = { planCount: 40, remindTime: '21:00', needRemind: 1, vocPackage };
  expect(await LandingStageData.getLandingStageData(true)).toMatchObject({ stage: 1, plan: expected });

  const sparseData = await landingDataOnPhone(withLanding({ stage: 1, plan: { packageId: 7 } }));
  expect((await sparseData.getLandingStageData(true))?.plan).toMatchObject({ planCount: 20, remindTime: '20:00' });
});
