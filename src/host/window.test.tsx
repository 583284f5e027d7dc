import { expect, test } from 'vitest';
import { lifecycle, windowMetrics } from '~/toolkit/window';
import { RecordingHost } from './host.testing';
import { HostWindow } from './window';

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
