import { type HostMap, hostPort, isHostMap } from './port';

async function getInfo(): Promise<HostMap> {
  const info = await hostPort().ask('device', 'getInfo');
  return isHostMap(info) ? info : {};
}

/** The number of the app's process, which outlives a reload of the client and ends with the app. */
export async function processId(): Promise<number> {
  const { processId } = await getInfo();
  return typeof processId === 'number' ? processId : 0;
}

export interface AndroidDevice {
  manufacturer: string;
  /** The version of the system. */
  sdkLevel: number;
}

export async function androidDevice(): Promise<AndroidDevice> {
  const { manufacturer, sdkLevel } = await getInfo();
  return { manufacturer: String(manufacturer), sdkLevel: Number(sdkLevel) };
}
