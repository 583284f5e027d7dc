import { listenToHost } from './listen';
import { type HostError, hostPort } from './port';

export type ConnectivityResult = 'wifi' | 'mobile' | 'none';

/** Whether, and over what, the phone reaches the network. */
export const Connectivity = {
  async check(): Promise<ConnectivityResult> {
    return (await hostPort().ask('connectivity', 'check')) as ConnectivityResult;
  },

  /** As `check`, but one that fails counts as no network. */
  checkOrNone(): Promise<ConnectivityResult> {
    return Connectivity.check().catch(() => 'none');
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
