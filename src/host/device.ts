import { hostPort, isHostMap } from './port';

/** The number of the app's process, which outlives a reload of the client and ends with the app. */
export async function processId(): Promise<number> {
  const info = await hostPort().invoke('device', 'getInfo');
  return isHostMap(info) && typeof info.processId === 'number' ? info.processId : 0;
}
