import { create, toBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, test, vi } from 'vitest';
import { RespOfGetMyStudySchema } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { service } from '~/data/service';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { delay } from '~/toolkit/clock';
import { LearnData } from './learn-data';

let host: RecordingHost;
const study = (fields: object) => ({
  status_code: 200,
  headers: {},
  body: toBinary(RespOfGetMyStudySchema, create(RespOfGetMyStudySchema, fields)),
});
const signIn = (userId: bigint) => User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId });

beforeEach(async () => {
  host = RecordingHost.install();
  host.answers['preferences getAll'] = {};
  host.answers['wj_network send'] = () => study({ studyDuration: 300, todayClockIn: 1 });
  await signIn(1n);
});

test('pages that ask for study data at the same time share one load, which first empties the outbox', async () => {
  Outbox.instance.put('LogVocStudy', { vocId: 1n });
  const [first, second] = await Promise.all([
    LearnData.instance.loadingStudyData(),
    LearnData.instance.loadingStudyData(),
  ]);
  expect(first).toBe(second);
  await LearnData.instance.loadingStudyData();
  const addresses = host.argumentsOf('wj_network send').map((request) => String((request as HostMap).url));
  expect(addresses.map((address) => address.match(/\w+(?=\?)/)?.[0])).toEqual([
    'log_voc_study',
    'get_my_study',
    'get_my_study',
  ]);
});

test('no study data is asked for until the phone’s preferences can be read', async () => {
  const { answers } = host;
  host = RecordingHost.install();
  Object.assign(host.answers, answers, { 'preferences getAll': new Error('busy') });
  expect(await LearnData.instance.loadingStudyData()).toBeNull();
  expect(host.argumentsOf('wj_network send')).toEqual([]);
  host.answers['preferences getAll'] = {};
  expect(await LearnData.instance.loadingStudyData()).toMatchObject({ studyDuration: 300 });
});

test('study data loaded at the start isn’t used after a newcomer has chosen a book', async () => {
  LearnData.instance.startLoading();
  await service.UpdateMyPlan();
  host.answers['wj_network send'] = () => study({ status: 1 });
  expect(await LearnData.instance.loadingStudyData()).toMatchObject({ status: 1 });
});

test('after a failed load the last study data stays, but not for another learner', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await LearnData.instance.loadingStudyData();
  host.answers['wj_network send'] = () => study({ errNo: 5, studyDuration: 1 });
  expect(await LearnData.instance.loadingStudyData()).toBeNull();
  expect(LearnData.instance.getTodayLearnTime()).toBe(300);
  await User.instance.update({ name: 'new name' });
  expect(LearnData.instance.getTodayLearnTime()).toBe(300);

  const sent = new Promise<void>((resolve) => {
    host.answers['wj_network send'] = async () => {
      resolve();
      await delay(10);
      return study({ studyDuration: 700 });
    };
  });
  const late = LearnData.instance.loadingStudyData();
  await sent;
  await signIn(2n);
  expect(await late).toBeNull();
  expect(LearnData.instance.getTodayLearnTime()).toBe(0);
});

test.each([
  [
    'with a daily target, the learner may study more words once the day’s words are learned',
    { fields: { abParams: { useTargetStyle: 1 } }, isTarget: true, isStudyAgain: true },
  ],
  [
    'without a daily target, the learner can’t study more words before the clock-in',
    { fields: { abParams: { useTargetStyle: 2 } }, isTarget: false, isStudyAgain: false },
  ],
  ['study data without `useTargetStyle` means no daily target', { fields: {}, isTarget: false, isStudyAgain: false }],
  [
    'without a daily target, the learner may study more words after the clock-in',
    { fields: { todayClockIn: 1 }, isTarget: false, isStudyAgain: true },
  ],
])('%s', async (_, { fields, isTarget, isStudyAgain }) => {
  const userVocPack = { dailyPlanCount: 20, dailyTotalStudyCount: 20 };
  host.answers['wj_network send'] = () => study({ userVocPack, ...fields });
  await LearnData.instance.loadingStudyData();
  LearnData.instance.takeTargetStyle(!isTarget);
  expect(LearnData.instance.useTargetStyleABTest).toBe(isTarget);
  expect(LearnData.instance.isStudyAgain()).toBe(isStudyAgain);
});

test('getPackInfo() still gives the last book when the study data has none', async () => {
  const answers = [
    { vocPackage: { pack: { packageId: 3 } } },
    { finishVocPackage: { vocPackage: { packageId: 4 } } },
    {},
  ];
  const books = [];
  for (const answer of answers) {
    host.answers['wj_network send'] = () => study(answer);
    await LearnData.instance.loadingStudyData();
    books.push(LearnData.instance.getPackInfo()?.packageId);
  }
  expect(books).toEqual([3, 4, 4]);
});
