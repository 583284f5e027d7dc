import { listenToHost } from './listen';
import type { HostError, HostValue } from './port';

/** Hands on the addresses of pages that the host wants to open, and `{ deviceId }` once the host knows that id. */
export function listenToRouter(onEvent: (event: HostValue) => void, onError: (error: HostError) => void): void {
  listenToHost('com.lumavox.kivo/router', onEvent, onError);
}
