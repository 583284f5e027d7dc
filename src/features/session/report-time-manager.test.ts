import { create, fromBinary, toBinary } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { ReqOfReportStudyDurationSchema, RespOfReportStudyDurationSchema } from '~/data/messages';
import { TestService } from '~/data/service.testing';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { clock, delay } from '~/toolkit/clock';
import { LearnData } from './learn-data';
import { ReportTimeManager } from './report-time-manager';

test('reports go one after the other, and a load waits for the last of them', async () => {
  const host = RecordingHost.install();
  const log: string[] = [];
  host.answers['preferences getAll'] = {};
  host.answers['connectivity check'] = 'wifi';
  host.answers['wj_network send'] = async (request) => {
    const operation = String((request as HostMap).url).match(/\w+(?=\?)/)?.[0];
    log.push(`${operation} begins`);
    await delay(10);
    log.push(`${operation} ends`);
    return { status_code: 200, headers: {}, body: new Uint8Array() };
  };
  void ReportTimeManager.instance.reportDuration(1, 2, 1);
  void ReportTimeManager.instance.reportDuration(2, 3, 1);
  await LearnData.instance.loadingStudyData();
  const report = ['report_study_duration begins', 'report_study_duration ends'];
  expect(log).toEqual([...report, ...report, 'get_my_study begins', 'get_my_study ends']);
});

test.each<[string, Parameters<ReportTimeManager['reportDuration']>, object | null]>([
  ['counts for ten minutes at most', [100, 1000, 7], { startTime: 100n, endTime: 700n, packId: 7, source: 0 }],
  ['counts for more with clips', [100, 800, 7, { videoNum: 2, exerciseNum: 1 }], { endTime: 800n }],
  ['counts for less with a question', [100, 800, 7, { exerciseNum: 1, isReview: true }], { endTime: 220n, source: 1 }],
  ['is left out when it is empty', [100, 100, 7], null],
  ['is sent all the same when it must be', [100, 100, 7, { forceReport: true }], { endTime: 100n }],
])('a stretch of study %s', async (_, stretch, sent) => {
  const host = RecordingHost.install();
  Object.assign(host.answers, {
    'preferences getAll': {},
    'connectivity check': 'wifi',
    'wj_network send': { status_code: 200, headers: {}, body: new Uint8Array() },
  });
  await ReportTimeManager.instance.reportDuration(...stretch);
  const requests = host
    .argumentsOf('wj_network send')
    .map((request) => fromBinary(ReqOfReportStudyDurationSchema, (request as HostMap).body as Uint8Array));
  expect(requests).toEqual(sent ? [expect.objectContaining(sent)] : []);
});

test.each([
  ['clocks the learner in', 1n, 1],
  ['clocks no other learner in', 2n, 0],
])('a report of enough study %s', async (_, userId, clockIns) => {
  const host = RecordingHost.install();
  const signIn = (userId: bigint) => User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId });
  const body = toBinary(
    RespOfReportStudyDurationSchema,
    create(RespOfReportStudyDurationSchema, { totalDuration: 300 }),
  );
  host.answers['preferences getAll'] = {};
  host.answers['wj_network send'] = async () => {
    await signIn(userId);
    return { status_code: 200, headers: {}, body };
  };
  await signIn(1n);
  LearnData.instance.useTargetStyleABTest = true;
  await ReportTimeManager.instance.reportDuration(1, 301, 1);
  const addresses = host.argumentsOf('wj_network send').map((request) => String((request as HostMap).url));
  expect(addresses.filter((address) => address.includes('clock_in'))).toHaveLength(clockIns);
});

test('study time that was not taken is not sent again for the next learner', async () => {
  const service = new TestService();
  await service.signIn(1n);
  service.answers.ReportStudyDuration = () => {
    void service.signIn(2n);
    return null;
  };
  const first = ReportTimeManager.instance.reportDuration(100, 200, 7);
  const waiting = ReportTimeManager.instance.reportDuration(200, 300, 7);
  expect(await Promise.all([first, waiting])).toEqual([null, null]);
  expect(service.countOf('ReportStudyDuration')).toBe(1);
});

test('a stretch that was not taken is counted, and sent again before the next one', async () => {
  const service = new TestService();
  await service.signIn(3n);
  const now = Math.trunc(clock.now() / 1000);
  const manager = ReportTimeManager.instance;
  service.host.answers['connectivity check'] = 'none';
  await manager.reportDuration(now - 300, now - 200, 7);
  service.host.answers['connectivity check'] = 'wifi';
  service.answers.ReportStudyDuration = { errNo: 5 };
  await manager.reportDuration(now - 200, now - 150, 7);
  expect(await manager.getUnreportedSeconds()).toBe(150);

  const before = service.countOf('ReportStudyDuration');
  service.answers.ReportStudyDuration = { totalDuration: 300, todayClockIn: 1 };
  const report = await manager.reportDuration(now, now, 7, { forceReport: true });
  expect(report?.totalDuration).toBe(300);
  const sent = service.requests('ReportStudyDuration').slice(before);
  expect(sent.map(({ startTime, endTime }) => Number(endTime - startTime))).toEqual([100, 50, 0]);
  expect(await manager.getUnreportedSeconds()).toBe(0);
});
