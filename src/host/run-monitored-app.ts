import { reportError, runGuarded, setErrorHook } from '~/toolkit/errors';
import { logFilter } from './log-filter';
import { initMonitor, reportZemboError } from './monitor';

/** How the message of a harmless error begins: browsers report it if a size changes again while listeners are told. */
const resizeErrorPrefix = 'ResizeObserver loop';

/**
 * Runs the client, and reports to the host the errors that nobody caught, without harmless ones and quick repeats. To
 * keep others from being reported, set another error hook afterwards, and hand the rest on to the hook before it.
 */
export function runMonitoredApp(body: () => void): void {
  setErrorHook(({ error }) => reportUnlessRepeated(error));
  window.addEventListener('error', (event) => {
    event.preventDefault();
    const error = event.error ?? event.message;
    if (!String(error).startsWith(resizeErrorPrefix)) reportError(error, 'uncaught');
  });
  window.addEventListener('unhandledrejection', (event) => {
    event.preventDefault();
    reportError(event.reason, 'uncaught');
  });
  runGuarded('uncaught', () => {
    initMonitor();
    body();
  });
}

function reportUnlessRepeated(error: unknown): void {
  const text = `${error}\n${error instanceof Error ? error.stack : null}`;
  if (logFilter.filter(text)) return;
  reportZemboError(text);
  console.log(text);
  console.log('#### REPORTED ####');
}
