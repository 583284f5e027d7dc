import { expect, onTestFinished, test, vi } from 'vitest';
import { frameRecorder } from '~/toolkit/frame-recorder';
import { RecordingHost } from './host.testing';
import { initMonitor } from './monitor';

const host = RecordingHost.install();
const samples = (serviceName: string) =>
  host
    .argumentsOf('monitor monitorPerformance')
    .map((args) => args as Record<string, string>)
    .filter((sample) => sample.serviceName === serviceName);

test('start-up times are reported once, and frame rates when the client closes', async () => {
  document.body.append('something to paint');
  initMonitor();
  initMonitor();
  await expect.poll(() => samples('start')).toHaveLength(1);
  const times = JSON.parse(samples('start')[0]?.extraValuesJsonStr ?? '');
  expect(times).toEqual({ vantel_fw_init_time: expect.any(Number), vantel_first_renderer_time: expect.any(Number) });

  let scene = '//main';
  frameRecorder.nameScene = () => scene;
  // In real time, a busy machine would draw too few frames.
  vi.useFakeTimers({
    toFake: ['setTimeout', 'clearTimeout', 'requestAnimationFrame', 'cancelAnimationFrame', 'performance'],
  });
  onTestFinished(() => void vi.useRealTimers());
  window.dispatchEvent(new PointerEvent('pointerdown'));
  await vi.advanceTimersByTimeAsync(900);
  window.dispatchEvent(new PointerEvent('pointerdown'));
  await vi.advanceTimersByTimeAsync(300);
  // Two pages open, and the first one closes too soon to have a frame rate.
  for (scene of ['//login', '//my_plan']) await vi.advanceTimersByTimeAsync(300);
  await vi.advanceTimersByTimeAsync(1200);
  expect(samples('fps')).toEqual([]);
  window.dispatchEvent(new Event('pagehide'));
  expect(samples('fps')).toMatchObject(
    ['//main', '//my_plan'].map((metricSwitchName) => ({
      metricSwitchName,
      extraStatusJsonStr: JSON.stringify({ scene: metricSwitchName }),
      extJsonStr: null,
    })),
  );
  for (const { extraValuesJsonStr = '' } of samples('fps')) {
    expect(JSON.parse(extraValuesJsonStr).fps).toBeCloseTo(62, 0);
  }
});
