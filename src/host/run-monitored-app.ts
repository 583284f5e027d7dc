import { guarded, reportError, setErrorHook } from '~/toolkit/errors';
import { logFilter } from './log-filter';
import { initMonitor, reportZemboError } from './monitor';

/** Browsers say so, in the way of an error, when a box changes once more while changes are being told. */
const resizeNote = 'ResizeObserver loop';

/**
 * Runs the client so that every error that nobody caught is reported to the host, once a burst. Whoever wants to judge
 * errors first replaces the toolkit's error hook afterwards, and hands on to the one it had.
 */
export function runMonitoredApp(body: () => void): void {
  setErrorHook(({ error }) => report(error));
  window.addEventListener('error', (event) => {
    event.preventDefault();
    const error = event.error ?? event.message;
    if (!String(error).startsWith(resizeNote)) reportError(error, 'uncaught');
  });
  window.addEventListener('unhandledrejection', (event) => {
    event.preventDefault();
    reportError(event.reason, 'uncaught');
  });
  guarded('uncaught', () => {
    initMonitor();
    body();
  });
}

function report(error: unknown): void {
  const text = `${error}\n${error instanceof Error ? error.stack : null}`;
  if (logFilter.filter(text)) return;
  reportZemboError(text);
  console.log(text);
  console.log('#### REPORTED ####');
}
