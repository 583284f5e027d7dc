import { type HostMap, type HostValue, hostPort, isHostMap } from './port';

const mapOf = (info: HostValue): HostMap => (isHostMap(info) ? info : {});

/** The number of the app's process. It stays the same when the client is reloaded. The host may be slow to tell it. */
export async function processId(): Promise<number> {
  const { processId } = mapOf(await hostPort().invoke('device', 'getInfo'));
  return typeof processId === 'number' ? processId : 0;
}

export interface AndroidDevice {
  manufacturer: string;
  /** Android's API level, such as 30. */
  sdkLevel: number;
}

export async function androidDevice(): Promise<AndroidDevice> {
  const { manufacturer, sdkLevel } = mapOf(await hostPort().ask('device', 'getInfo'));
  return { manufacturer: String(manufacturer), sdkLevel: Number(sdkLevel) };
}
