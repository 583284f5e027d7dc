import { stringifyJson } from '~/toolkit/json';
import { run } from '~/toolkit/run';
import { Alog } from './alog';
import { HostError, hostPort } from './port';

const channel = 'qv_webview';
const closeMethod = 'with_drawal_close';

/** The host's own web page for withdrawals, which lies over the whole client. */
export const QvWebview = {
  /** Opens the page. Calls `onClose` when it is closed, or if it can't be opened: then `wasOpen` is false. */
  openWithdrawalPage(
    url: string,
    userAgent: string,
    isDebugMode: boolean,
    onClose: (details: string, wasOpen: boolean) => void,
  ): void {
    let isOpen = true;
    const close = (details: string, wasOpen = true) => {
      if (isOpen) run('uncaught', () => onClose(details, wasOpen));
      isOpen = false;
    };
    hostPort().handle(channel, (method, args) => {
      if (method !== closeMethod) throw new HostError('unknown_method', `Unknown method ${method} `);
      Alog.info('test-test', 'The withdrawal page was closed');
      close(typeof args === 'string' ? args : stringifyJson(args ?? null));
      return null;
    });
    hostPort()
      .invoke(channel, 'open_web_view', { web_url: url, userAgent, isDebugMode, close_call_back: closeMethod })
      .catch((error) => close(String(error), false));
  },
};
