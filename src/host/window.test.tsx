import { expect, onTestFinished, test, vi } from 'vitest';
import { delay } from '~/toolkit/clock';
import { lifecycle, windowMetrics } from '~/toolkit/window';
import { RecordingHost } from './host.testing';
import { HostWindow } from './window';

test('a screen of which a slow phone tells late counts all the same, but for what has changed since', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const host = RecordingHost.install();
  const state = { metrics: { height: 650 }, lifecycle: 'paused' };
  host.answers['window getState'] = () => delay(7000).then(() => state);
  const hasStarted = HostWindow.start(() => {});
  host.emit('window', { event: 'lifecycle', lifecycle: 'resumed' });
  await vi.advanceTimersByTimeAsync(7000);
  await hasStarted;
  expect(windowMetrics.value.height).toBe(650);
  expect(lifecycle.value).toBe('resumed');
});

test('what the host leaves out stays as it is', async () => {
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
