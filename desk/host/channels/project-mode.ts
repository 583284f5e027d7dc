import type { Phone } from '../phone';
import { readBoolean, readText } from '../values';

/** "project_mode": what a build for testers can do. */
export function provideProjectMode(phone: Phone): void {
  const { identity, settings } = phone;
  const storage = phone.storage.part('project_mode');
  phone.provide('project_mode', {
    isProjectMode: () => settings.value.projectMode,
    getServerHost: () => storage.get('server_host'),
    switchServer: (host) => storage.set('server_host', String(host)),
    isNewUserMode: () => identity.isNewUserMode,
    switchNewUserMode: (enable) => {
      identity.isNewUserMode = enable === true;
    },
    setApplogVerify: (args) => {
      phone.verifyUrl = readBoolean(args, 'enable') ? readText(args, 'verifyUrl') : null;
    },
    getBuildInfo: () => ({
      device_id: identity.deviceId,
      install_id: identity.installId,
      channel: 'desk',
      version: settings.value.appVersion,
      process_id: String(phone.process.id),
    }),
  });
}
