import type { HostMap } from '~/host/port';
import { request } from '../internet';
import type { Phone } from '../phone';

/** "alog", "applog", "monitor": what the client reports. Only analytics are sent on, to `verifyUrl`, if it is set. */
export function provideLog(phone: Phone): void {
  const acceptReport = () => null;
  phone.provide('alog', {
    alog_verbose: acceptReport,
    alog_debug: acceptReport,
    alog_info: acceptReport,
    alog_error: acceptReport,
  });
  phone.provide('monitor', {
    reportZemboError: acceptReport,
    monitorStatusRate: acceptReport,
    monitorPerformance: acceptReport,
  });
  phone.provide('applog', {
    onEventV3: (args) => {
      const { verifyUrl } = phone;
      if (verifyUrl)
        request(phone, verifyUrl, { method: 'POST', body: JSON.stringify(args as HostMap) }).catch(() => {});
    },
  });
}
