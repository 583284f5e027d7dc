import { run } from '~/toolkit/run';
import { type HostError, type HostValue, hostPort } from './port';

/** Hands on the events of a host channel until the returned function is called. */
export function listenToHost(
  channel: string,
  onEvent: (event: HostValue) => void,
  onError: (error: HostError) => void,
): () => void {
  return hostPort().listen(
    channel,
    (event) => run('uncaught', () => onEvent(event)),
    (error) => run('uncaught', () => onError(error)),
  );
}
