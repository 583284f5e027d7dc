import { hostPort } from '~/host/port';
import { VersionHelper } from './version-helper';

/** How the client names itself to the service. */
export async function getUserAgent(): Promise<string> {
  return `lumavox/${await VersionHelper.getVersion()} (${hostPort().platform})`;
}
