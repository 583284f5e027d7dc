import { listenToHost } from './listen';
import { type HostError, hostPort } from './port';

export type ConnectivityResult = 'wifi' | 'mobile' | 'none';

/** Whether, and over what, the phone reaches the network. */
export const Connectivity = {
  /** Silence says nothing of the network: a learner who waits goes on, and finds out by trying. */
  async check({ isAwaited = true } = {}): Promise<ConnectivityResult> {
    const port = hostPort();
    const answer = isAwaited ? port.ask('connectivity', 'check') : port.invoke('connectivity', 'check');
    return answer.catch((error) => {
      if (error.code !== 'no_answer') throw error;
      return 'wifi';
    }) as Promise<ConnectivityResult>;
  },

  /** As `check`, but one that fails counts as no network. */
  checkOrNone(options?: { isAwaited: boolean }): Promise<ConnectivityResult> {
    return Connectivity.check(options).catch(() => 'none');
  },

  /** Tells of each change, until the function that it gives back is called. */
  listen(onChange: (result: ConnectivityResult) => void, onError: (error: HostError) => void): () => void {
    return listenToHost('connectivity', (event) => onChange(event as ConnectivityResult), onError);
  },

  /** Calls back once the phone reaches the network again, unless the function that it gives back is called before. */
  onceBack(callback: () => void): () => void {
    const stop = Connectivity.listen(
      (result) => {
        if (result === 'none') return;
        stop();
        callback();
      },
      () => {},
    );
    return stop;
  },
};
