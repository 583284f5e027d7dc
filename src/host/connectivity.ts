import { clock } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';
import { listenToHost } from './listen';
import { type ClientPort, hostPort } from './port';

export type ConnectivityResult = 'wifi' | 'mobile' | 'none';

/** For so long after a phone has told of a change, it may still answer as before. */
const lag = 3000;

/** What a phone tells of its network without being asked. Many a one repeats itself, and its listeners hear that too. */
class Network extends ChangeNotifier {
  /** Null where it has told nothing that still holds. */
  state: ConnectivityResult | null = null;
  /** Whether what it has told last was something new; how often that was so, and when the last time. */
  isNew = false;
  newsCount = 0;
  newsTime = Number.NEGATIVE_INFINITY;

  take(state: ConnectivityResult): void {
    this.isNew = state !== this.state;
    if (this.isNew) {
      this.newsCount++;
      this.newsTime = clock.steady();
    }
    this.state = state;
    this.notifyListeners();
  }
}

const networks = new WeakMap<ClientPort, Network>();

/** A phone is listened to once: it may tell its network to whoever begins to listen. */
function networkOf(port: ClientPort): Network {
  const known = networks.get(port);
  if (known) return known;
  const network = new Network();
  networks.set(port, network);
  listenToHost('connectivity', (event) => network.take(event as ConnectivityResult), console.error);
  return network;
}

/** Whether, and over what, the phone reaches the network. */
export const Connectivity = {
  /** What the phone has told last. One that has told nothing may well have a network. */
  get told(): ConnectivityResult {
    return networkOf(hostPort()).state ?? 'wifi';
  },

  /** Silence isn't “no network”: whoever waits goes on with what the phone has told before. */
  async check({ isAwaited = true } = {}): Promise<ConnectivityResult> {
    const port = hostPort();
    const network = networkOf(port);
    const askTime = clock.steady();
    const question = isAwaited ? port.ask('connectivity', 'check') : port.invoke('connectivity', 'check');
    const answer = await question.catch((error) => {
      if (error.code !== 'no_answer') throw error;
      return null;
    });
    const mayBeOld = network.newsTime >= askTime - lag;
    if (!answer || mayBeOld) return Connectivity.told;
    // Some phones tell only of the next network, which is news though it may be the same one.
    if (answer === 'none' && Connectivity.told !== 'none') network.state = null;
    return answer as ConnectivityResult;
  },

  /** As `check`, but one that fails counts as no network. */
  checkOrNone(): Promise<ConnectivityResult> {
    return Connectivity.check().catch(() => 'none');
  },

  /**
   * Whether to try what somebody waits for. Some phones tell of none for a moment though they have one, and say so when they
   * are asked. `check` doesn't believe that, for others still answer as before when it has gone.
   */
  async isWorthATry(): Promise<boolean> {
    if ((await Connectivity.checkOrNone()) !== 'none') return true;
    const answer = await hostPort()
      .ask('connectivity', 'check')
      .catch(() => null);
    return (answer ?? 'none') !== 'none';
  },

  /** Gives what tells whether a new network has come since then. What was under way may have failed with the last one. */
  watch(): () => boolean {
    const network = networkOf(hostPort());
    const { newsCount } = network;
    return () => Connectivity.told !== 'none' && network.newsCount !== newsCount;
  },

  /** Hands on what the phone tells, until the function that it gives back is called. */
  listen(onEvent: (state: ConnectivityResult) => void): () => void {
    return networkOf(hostPort()).subscribe(() => onEvent(Connectivity.told));
  },

  /** Calls back whenever the phone tells of a new network, until the function that it gives back is called. */
  onNew(callback: () => void): () => void {
    const network = networkOf(hostPort());
    return network.subscribe(() => {
      if (network.isNew && network.state !== 'none') callback();
    });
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
