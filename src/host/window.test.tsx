import { expect, onTestFinished, test, vi } from 'vitest';
import { delay } from '~/toolkit/clock';
import { lifecycle, windowMetrics } from '~/toolkit/window';
import { RecordingHost } from './host.testing';
import { HostWindow } from './window';

test('a late answer about the screen is used, except where events have brought newer values', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const host = RecordingHost.install();
  const state = { metrics: { width: 360, height: 650 }, lifecycle: 'paused' };
  host.answers['window getState'] = () => delay(7000).then(() => state);
  const hasStarted = HostWindow.start(() => {});
  host.emit('window', { event: 'lifecycle', lifecycle: 'resumed' });
  host.emit('window', { event: 'metrics', metrics: { width: 412 } });
  host.emit('window', { event: 'metrics', metrics: { devicePixelRatio: 3 } });
  await vi.advanceTimersByTimeAsync(7000);
  await hasStarted;
  expect(windowMetrics.value).toMatchObject({ width: 412, height: 650, devicePixelRatio: 3 });
  expect(lifecycle.value).toBe('resumed');
});

test('a value of the window that the host leaves out stays as it is', async () => {
  const host = RecordingHost.install();
  const { width } = windowMetrics.value;
  host.answers['window getState'] = { metrics: { height: 700 } };
  await HostWindow.start(() => {});
  expect(windowMetrics.value).toMatchObject({ width, height: 700 });
  expect(lifecycle.value).toBe('resumed');
  host.emit('window', { event: 'lifecycle', lifecycle: 'paused' });
  expect(windowMetrics.value.height).toBe(700);
  expect(lifecycle.value).toBe('paused');
});

test('if the phone reports the same window values again, in any order, listeners aren’t called', async () => {
  const host = RecordingHost.install();
  await HostWindow.start(() => {});
  const listener = vi.fn();
  onTestFinished(windowMetrics.subscribe(listener));
  const metrics = Object.fromEntries(Object.entries(structuredClone(windowMetrics.value)).reverse());
  host.emit('window', { event: 'metrics', metrics });
  expect(listener).not.toHaveBeenCalled();
  host.emit('window', { event: 'metrics', metrics: { viewInsets: { top: 0, right: 0, bottom: 300, left: 0 } } });
  expect(listener).toHaveBeenCalledOnce();
});
