import { Connectivity, type ConnectivityResult } from '~/host/connectivity';
import { reportError } from '~/toolkit/errors';

/** What a loader found, so that its page can tell a missing network from missing data. */
export interface DataWrapper<T> {
  data: T | null;
  /** Set only where there was no network. */
  connectivityResult?: ConnectivityResult;
}

/** Loads unless there is no network. Whatever happens, it gives a wrapper. */
export async function loadWrapped<T>(load: () => Promise<T | null>): Promise<DataWrapper<T>> {
  const connectivityResult = await Connectivity.checkOrNone();
  if (connectivityResult === 'none') return { data: null, connectivityResult };
  try {
    return { data: await load() };
  } catch (error) {
    reportError(error, 'uncaught');
    return { data: null };
  }
}
