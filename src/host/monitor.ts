import { PeriodicTimer } from '~/toolkit/clock';
import { averageFrameRates, frameRecorder } from '~/toolkit/frame-recorder';
import { stringifyJson } from '~/toolkit/json';
import { type HostMap, hostPort } from './port';

type Sample = Record<string, unknown> | null;

const frameRateInterval = 120_000;

let isStarted = false;
const frameRateTimer = new PeriodicTimer(frameRateInterval, reportFrameRates);

/** Starts the monitor, which reports the start-up times once and the frame rates every two minutes and at the end. */
export function initMonitor(): void {
  if (isStarted) return;
  isStarted = true;
  reportStartTimes(performance.now());
  frameRateTimer.start();
  frameRecorder.start();
  window.addEventListener('pagehide', () => {
    frameRateTimer.cancel();
    reportFrameRates();
  });
}

export function reportZemboError(error: string): void {
  send('reportZemboError', { error });
}

export function monitorStatusRate(serviceName: string, status: number, extMap: Sample = null): void {
  initMonitor();
  send('monitorStatusRate', { serviceName, status, extJsonStr: encode(extMap) });
}

export function monitorPerformance(
  serviceName: string,
  metricSwitchName: string | null,
  extraValuesMap: Sample,
  extraStatusMap: Sample,
  extMap: Sample = null,
): void {
  initMonitor();
  send('monitorPerformance', {
    serviceName,
    metricSwitchName,
    extraValuesJsonStr: encode(extraValuesMap),
    extraStatusJsonStr: encode(extraStatusMap),
    extJsonStr: encode(extMap),
  });
}

const encode = (sample: Sample) => sample && stringifyJson(sample);

/** Sends a report to the host's monitor without waiting. If that fails, the failure isn't reported in turn. */
function send(method: string, args: HostMap): void {
  hostPort()
    .invoke('monitor', method, args)
    .catch(() => {});
}

function reportStartTimes(clientStart: number): void {
  const observer = new PerformanceObserver((paints) => {
    observer.disconnect();
    monitorPerformance(
      'start',
      null,
      { vantel_fw_init_time: clientStart, vantel_first_renderer_time: paints.getEntries()[0]?.startTime },
      null,
    );
  });
  observer.observe({ type: 'paint', buffered: true });
}

function reportFrameRates(): void {
  const records = frameRecorder.takeRecords();
  for (const { scene, framesPerSecond } of records) {
    if (framesPerSecond > 0) continue;
    monitorStatusRate('fps_error', Math.floor(framesPerSecond + 0.1), { sceneName: scene });
  }
  for (const { scene, framesPerSecond, workPerFrame } of averageFrameRates(records)) {
    // `gpu_avg_t` is always 0, since a page can't measure the graphics processor's time.
    const values = { fps: framesPerSecond, avg_t: workPerFrame, gpu_avg_t: 0 };
    monitorPerformance('fps', scene, values, { scene });
  }
}
