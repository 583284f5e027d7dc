import { listenToHost } from './listen';
import { type HostError, type HostValue, hostPort } from './port';

export type ConnectivityResult = 'wifi' | 'mobile' | 'none';

/** What the phone has told last without being asked. */
let told: ConnectivityResult = 'wifi';

/** Whether, and over what, the phone reaches the network. */
export const Connectivity = {
  /** Silence isn't “no network”: whoever waits goes on with what the phone has told before. */
  async check({ isAwaited = true } = {}): Promise<ConnectivityResult> {
    const port = hostPort();
    const answer = isAwaited ? port.ask('connectivity', 'check') : port.invoke('connectivity', 'check');
    return answer.catch((error) => {
      if (error.code !== 'no_answer') throw error;
      return told;
    }) as Promise<ConnectivityResult>;
  },

  /** As `check`, but one that fails counts as no network. */
  checkOrNone(options?: { isAwaited: boolean }): Promise<ConnectivityResult> {
    return Connectivity.check(options).catch(() => 'none');
  },

  /** Tells of each change, until the function that it gives back is called. */
  listen(onChange: (result: ConnectivityResult) => void, onError: (error: HostError) => void): () => void {
    const take = (event: HostValue) => {
      told = event as ConnectivityResult;
      onChange(told);
    };
    return listenToHost('connectivity', take, onError);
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
