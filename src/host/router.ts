import { listenToHost } from './listen';
import type { HostError, HostValue } from './port';

/** Hears of the addresses within the client that the host wants to open, and of the device once the host knows it. */
export function listenToRouter(onEvent: (event: HostValue) => void, onError: (error: HostError) => void): void {
  listenToHost('com.lumavox.kivo/router', onEvent, onError);
}
