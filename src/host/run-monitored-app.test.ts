import { expect, test, vi } from 'vitest';
import { clock } from '~/toolkit/clock';
import { reportError, setErrorHook } from '~/toolkit/errors';
import { RecordingHost } from './host.testing';
import { runMonitoredApp } from './run-monitored-app';

const host = RecordingHost.install();
const reports = () => host.argumentsOf('monitor reportZemboError').map((args) => (args as { error: string }).error);

/** Sends the event by which a browser tells of an error that nobody caught. */
function dispatchUncaught(type: 'error' | 'unhandledrejection', error: unknown): void {
  window.dispatchEvent(Object.assign(new Event(type), { error, reason: error }));
}

test('each uncaught error is reported, but its repeats only after a second without errors', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.stubGlobal(
    'PerformanceObserver',
    class {
      observe() {}
    },
  );
  clock.set(0);
  const bodyError = new Error('body');
  runMonitoredApp(() => {
    throw bodyError;
  });
  expect(reports()).toEqual([`Error: body\n${bodyError.stack}`]);

  const lateError = new Error('late');
  for (let half = 1; half <= 5; half++) {
    clock.set(half * 500);
    dispatchUncaught('unhandledrejection', lateError);
  }
  reportError(new Error('build'), 'build');
  dispatchUncaught('error', 'a text');
  dispatchUncaught('error', 'ResizeObserver loop completed with undelivered notifications.');
  expect(
    reports()
      .slice(1)
      .map((report) => report.split('\n')[0]),
  ).toEqual(['Error: late', 'Error: build', 'a text']);
  expect(reports().at(-1)).toBe('a text\nnull');

  clock.set(4000);
  dispatchUncaught('error', lateError);
  expect(reports()).toHaveLength(5);
});

test('an error hook that is set later decides which errors are reported', () => {
  const count = reports().length;
  const previousErrorHook = setErrorHook((failure) => {
    if (failure.kind !== 'pointer') previousErrorHook(failure);
  });
  reportError(new Error('touch'), 'pointer');
  dispatchUncaught('error', new Error('other'));
  expect(reports().slice(count)).toEqual([expect.stringContaining('other')]);
});
