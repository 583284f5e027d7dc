import { create, toBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, test, vi } from 'vitest';
import { RespOfUserLaunchSchema } from '~/data/messages';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';

let host: RecordingHost;
let launchReport: typeof import('./report-app-active');

const countReports = () => host.argumentsOf('wj_network send').length;
const storedPreferences = () =>
  Object.fromEntries(
    host.argumentsOf('preferences set').map((args) => [(args as HostMap).key, (args as HostMap).value]),
  );

function answerWith(response: object) {
  const body = toBinary(RespOfUserLaunchSchema, create(RespOfUserLaunchSchema, response));
  host.answers['wj_network send'] = { status_code: 200, body };
}

beforeEach(async () => {
  host = RecordingHost.install();
  host.answers['preferences getAll'] = {};
  host.answers['device getInfo'] = { processId: 7 };
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.resetModules();
  launchReport = await import('./report-app-active');
});

test('the launch is reported once for each process of the app, and again if forceReport is set', async () => {
  answerWith({ skipLanding: 1, userClockIn: 2, abParams: { useTargetStyle: 1 } });
  await launchReport.reportAppActive();
  await launchReport.reportAppActive();
  expect(countReports()).toBe(1);
  expect(launchReport.reportAppActiveTimeStamp).toBeGreaterThan(0);
  expect(storedPreferences()).toEqual({
    vantelAppProcessId: 7,
    isAppInstalledBeforeOnDevice: true,
    hasClockInOnThisDeviceBefore: true,
  });
  answerWith({ userClockIn: 0 });
  await launchReport.reportAppActive({ forceReport: true });
  expect(countReports()).toBe(2);
  expect(storedPreferences()).toMatchObject({
    isAppInstalledBeforeOnDevice: false,
    hasClockInOnThisDeviceBefore: true,
  });
});

test('a client that is loaded anew within the same process doesn’t report the launch again', async () => {
  host.answers['preferences getAll'] = { vantelAppProcessId: 7 };
  await launchReport.reportAppActive();
  expect(countReports()).toBe(0);
});

test('a refused launch report is sent three times in all, half a second apart, and then given up', async () => {
  vi.useFakeTimers();
  answerWith({ errNo: 5 });
  await launchReport.reportAppActive();
  const reportCounts = [countReports()];
  for (const milliseconds of [499, 1, 500, 5000]) {
    await vi.advanceTimersByTimeAsync(milliseconds);
    reportCounts.push(countReports());
  }
  vi.useRealTimers();
  expect(reportCounts).toEqual([1, 1, 2, 3, 3]);
  expect(storedPreferences()).toEqual({ vantelAppProcessId: 7 });
});

test('if testers force the welcome, the phone counts as new after the launch report', async () => {
  host.answers['preferences getAll'] = { forceLandingProcessEnabled: true, hasClockInOnThisDeviceBefore: true };
  answerWith({ skipLanding: 1, userClockIn: 2 });
  await launchReport.reportAppActive();
  expect(storedPreferences()).toMatchObject({
    isAppInstalledBeforeOnDevice: false,
    hasClockInOnThisDeviceBefore: false,
  });
});
