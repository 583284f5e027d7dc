import { clock } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';
import { listenToHost } from './listen';
import { type ClientPort, hostPort } from './port';

export type ConnectivityResult = 'wifi' | 'mobile' | 'none';

/**
 * For this many milliseconds after a phone has told of a change, it may still name the old network when it is asked.
 */
const staleAnswerTime = 3000;

/** What a phone tells of its network without being asked. Many phones repeat it, and listeners hear that, too. */
class Network extends ChangeNotifier {
  /** What the phone told last; null if it has told nothing yet, or if that no longer holds. */
  state: ConnectivityResult | null = null;
  /** Whether the phone's last event told of another state, and was no repeat. */
  hasJustChanged = false;
  changeCount = 0;
  lastChangeTime = Number.NEGATIVE_INFINITY;

  update(state: ConnectivityResult): void {
    this.hasJustChanged = state !== this.state;
    if (this.hasJustChanged) {
      this.changeCount++;
      this.lastChangeTime = clock.steady();
    }
    this.state = state;
    this.notifyListeners();
  }
}

const networks = new WeakMap<ClientPort, Network>();

/** The network of a phone. It is listened to only once, since it may tell its network anew to each new listener. */
function networkOf(port: ClientPort): Network {
  const known = networks.get(port);
  if (known) return known;
  const network = new Network();
  networks.set(port, network);
  listenToHost('connectivity', (event) => network.update(event as ConnectivityResult), console.error);
  return network;
}

/** Whether, and over what, the phone reaches the network. */
export const Connectivity = {
  /** What the phone has told last; 'wifi' while that is unknown, since the phone may well have a network. */
  get lastReportedNetwork(): ConnectivityResult {
    return networkOf(hostPort()).state ?? 'wifi';
  },

  /** Asks the phone for its network. If it doesn't answer in time, what it told last counts, and not "no network". */
  async check({ hasTimeout = true } = {}): Promise<ConnectivityResult> {
    const port = hostPort();
    const network = networkOf(port);
    const requestTime = clock.steady();
    const question = hasTimeout ? port.ask('connectivity', 'check') : port.invoke('connectivity', 'check');
    const answer = await question.catch((error) => {
      if (error.code !== 'no_answer') throw error;
      return null;
    });
    const mayAnswerBeOld = network.lastChangeTime >= requestTime - staleAnswerTime;
    if (!answer || mayAnswerBeOld) return Connectivity.lastReportedNetwork;
    // Forgets the network, whose loss the phone hasn't told of, so that it counts as new when it comes back.
    if (answer === 'none' && Connectivity.lastReportedNetwork !== 'none') network.state = null;
    return answer as ConnectivityResult;
  },

  /** As `check`, but a failure counts as no network. */
  checkOrNone(): Promise<ConnectivityResult> {
    return Connectivity.check().catch(() => 'none');
  },

  /**
   * Whether to try a request that the learner waits for: if `check` finds a network, or if the phone names one when
   * asked. Just after a change, `check` goes by what the phone has told, which may be a false "none".
   */
  async isWorthATry(): Promise<boolean> {
    if ((await Connectivity.checkOrNone()) !== 'none') return true;
    const answer = await hostPort()
      .ask('connectivity', 'check')
      .catch(() => null);
    return (answer ?? 'none') !== 'none';
  },

  /** Gives a function that tells whether a new network has come since. Requests may have failed with the old one. */
  watchForNewNetwork(): () => boolean {
    const network = networkOf(hostPort());
    const { changeCount } = network;
    return () => Connectivity.lastReportedNetwork !== 'none' && network.changeCount !== changeCount;
  },

  /** Hands on what the phone tells, until the returned function is called. */
  listen(onEvent: (state: ConnectivityResult) => void): () => void {
    return networkOf(hostPort()).subscribe(() => onEvent(Connectivity.lastReportedNetwork));
  },

  /** Calls back whenever the phone tells of a new network, until the returned function is called. */
  onNewNetwork(callback: () => void): () => void {
    const network = networkOf(hostPort());
    return network.subscribe(() => {
      if (network.hasJustChanged && network.state !== 'none') callback();
    });
  },

  /** Calls back once, when the phone next tells of a network, unless the returned function is called before. */
  onceConnected(callback: () => void): () => void {
    const stop = Connectivity.listen((network) => {
      if (network === 'none') return;
      stop();
      callback();
    });
    return stop;
  },
};
