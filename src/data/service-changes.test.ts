import { expect, onTestFinished, test, vi } from 'vitest';
import { lifecycle } from '~/toolkit/window';
import { serviceChanges } from './service-changes';

test('listeners hear of a new study day just after 2 a.m., or when the learner next comes back to the client', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 1, 1, 59) });
  onTestFinished(() => void vi.useRealTimers());
  const onNewDay = vi.fn();
  onTestFinished(serviceChanges.days.subscribe(onNewDay));
  vi.advanceTimersByTime(60_000);
  expect(onNewDay).not.toHaveBeenCalled();
  vi.advanceTimersByTime(60_000);
  expect(onNewDay).toHaveBeenCalledTimes(1);
  lifecycle.value = 'paused';
  vi.advanceTimersByTime(86_400_000);
  expect(onNewDay).toHaveBeenCalledTimes(1);
  for (const state of ['resumed', 'paused', 'resumed'] as const) lifecycle.value = state;
  expect(onNewDay).toHaveBeenCalledTimes(2);
  vi.advanceTimersByTime(86_400_000);
  expect(onNewDay).toHaveBeenCalledTimes(3);
});
