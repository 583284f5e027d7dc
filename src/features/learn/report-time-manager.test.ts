import { expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { delay } from '~/toolkit/clock';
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
