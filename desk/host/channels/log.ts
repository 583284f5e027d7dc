import type { HostMap } from '~/host/port';
import { request } from '../internet';
import type { Phone } from '../phone';

/** "alog", "applog", "monitor": what the client reports. Only analytics are sent on, to `verifyUrl`, if it is set. */
export function provideLog(phone: Phone): void {
  const take = () => null;
  phone.provide('alog', { alog_verbose: take, alog_debug: take, alog_info: take, alog_error: take });
  phone.provide('monitor', { reportZemboError: take, monitorStatusRate: take, monitorPerformance: take });
  phone.provide('applog', {
    onEventV3: (args) => {
      const { verifyUrl } = phone;
      if (verifyUrl)
        request(phone, verifyUrl, { method: 'POST', body: JSON.stringify(args as HostMap) }).catch(() => {});
    },
  });
}
