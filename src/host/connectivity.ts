import { clock } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';
import { listenToHost } from './listen';
import { type ClientPort, hostPort } from './port';

export type ConnectivityResult = 'wifi' | 'mobile' | 'none';

/** For so long after a phone has told of a change, it may still answer as before. */
const lag = 3000;

/** What a phone tells of its network without being asked. Many a one repeats itself, and its listeners hear that too. */
class NetworkNews extends ChangeNotifier {
  /** Null before the first. */
  network: ConnectivityResult | null = null;
  changeTime = Number.NEGATIVE_INFINITY;

  take(network: ConnectivityResult): void {
    if (network !== this.network) this.changeTime = clock.steady();
    this.network = network;
    this.notifyListeners();
  }
}

const newsOfPhones = new WeakMap<ClientPort, NetworkNews>();

/** A phone is listened to once: it may tell its network to whoever begins to listen. */
function networkNews(): NetworkNews {
  const port = hostPort();
  const known = newsOfPhones.get(port);
  if (known) return known;
  const news = new NetworkNews();
  newsOfPhones.set(port, news);
  listenToHost('connectivity', (event) => news.take(event as ConnectivityResult), console.error);
  return news;
}

/** Whether, and over what, the phone reaches the network. */
export const Connectivity = {
  /** What the phone has told last. One that hasn't told anything may well have a network. */
  get told(): ConnectivityResult {
    return networkNews().network ?? 'wifi';
  },

  /** Silence isn't “no network”: whoever waits goes on with what the phone has told before. */
  async check({ isAwaited = true } = {}): Promise<ConnectivityResult> {
    const port = hostPort();
    const news = networkNews();
    const askTime = clock.steady();
    const question = isAwaited ? port.ask('connectivity', 'check') : port.invoke('connectivity', 'check');
    const answer = await question.catch((error) => {
      if (error.code !== 'no_answer') throw error;
      return null;
    });
    const mayBeOld = news.changeTime >= askTime - lag;
    return !answer || mayBeOld ? Connectivity.told : (answer as ConnectivityResult);
  },

  /** As `check`, but one that fails counts as no network. */
  checkOrNone(): Promise<ConnectivityResult> {
    return Connectivity.check().catch(() => 'none');
  },

  /** Whether the phone has told of a new network since then. What was under way may have failed with the last one. */
  hasComeSince: (time: number): boolean => Connectivity.told !== 'none' && networkNews().changeTime > time,

  /** Hands on what the phone tells, until the function that it gives back is called. */
  listen(onEvent: (network: ConnectivityResult) => void): () => void {
    return networkNews().subscribe(() => onEvent(Connectivity.told));
  },

  /** Calls back once the phone reaches the network again, unless the function that it gives back is called before. */
  onceBack(callback: () => void): () => void {
    const stop = Connectivity.listen((network) => {
      if (network === 'none') return;
      stop();
      callback();
    });
    return stop;
  },
};
