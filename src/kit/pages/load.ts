import { Outbox } from '~/data/outbox';
import { Refusal, type Reply } from '~/data/reply';
import { countChanges, type ServiceChange } from '~/data/service-changes';
import { User } from '~/data/user';
import { Connectivity } from '~/host/connectivity';
import { clock, delay, Timer } from '~/toolkit/clock';
import { reportError } from '~/toolkit/errors';
import { ChangeNotifier } from '~/toolkit/notifier';
import { mayBringField } from '~/toolkit/text/field-to-come';
import { LoadingErrorType } from '../loading/loading-error-type';
import { S } from '../texts';

/** Why a load failed. `LoadingErrorDefault` shows this in the place of the missing content. */
export interface LoadFailure {
  errorType: LoadingErrorType;
  /** The text of the service's refusal, or the text that the request threw; null if there is none. */
  errorTitle: string | null;
  /** The text for a toast. */
  message: string;
}

export type Loaded<T> = { data: T; failure: null } | { data: null; failure: LoadFailure };

const { NO_NETWORK, NO_SERVER } = LoadingErrorType;

/** The least time, in milliseconds, for which a learner who tries again sees the loading animation. */
export const retryTime = 500;

/**
 * Waits for an answer, or says why there is none. It never throws. A string that the request throws counts as a text
 * for the learner.
 */
export async function load<T>(request: Promise<Reply<T>>): Promise<Loaded<T>> {
  let reply: Reply<T>;
  try {
    reply = await request;
  } catch (error) {
    if (typeof error === 'string') return refused(error);
    reportError(error, 'uncaught');
    reply = null;
  }
  if (reply instanceof Refusal) return refused(reply.errTips);
  return reply === null ? { data: null, failure: await findCause() } : { data: reply, failure: null };
}

function refused(text: string): Loaded<never> {
  return { data: null, failure: { errorType: NO_SERVER, errorTitle: text || null, message: text || S.tryLater } };
}

async function findCause(): Promise<LoadFailure> {
  return (await Connectivity.checkOrNone()) === 'none'
    ? { errorType: NO_NETWORK, errorTitle: null, message: '网络未连接,请检查网络设置' }
    : { errorType: NO_SERVER, errorTitle: null, message: S.tryLater };
}

/** A widget that can be out of sight: under a page or dialog, in another tab, or with the client in the background. */
export interface SightAware {
  readonly isInSight: boolean;
  /** Notifies when the widget comes into sight. */
  readonly returnNotifier: ChangeNotifier;
}

interface LoadOptions {
  keepsData?: boolean;
  hidesFailure?: boolean;
  leastTime?: number;
}

interface Load {
  end: Promise<void>;
  /**
   * The `countChanges` of the shown data when the service was asked; null before that. If it has grown since, the
   * answer is out of date.
   */
  changeCount: number | null;
}

/**
 * Loads the data of a widget, and keeps it, or else the `failure`. Only the latest request counts, however late an
 * earlier one is answered. For another learner, it loads anew.
 *
 * With a `_widget`, it also loads by itself while that widget is in sight: whenever something in `_shownData` has
 * changed since the last request, and after a failure, when the learner comes back to the page or the phone has a
 * network again.
 */
export class Loader<T> extends ChangeNotifier {
  /** The last good answer, unless a later load has dropped it. */
  data: T | null = null;
  failure: LoadFailure | null = null;
  /** When it last began to load, in milliseconds since the epoch. */
  lastLoadTime = 0;
  private _request: Promise<Reply<T>> | null = null;
  private _currentLoad: Load | null = null;
  /** The `countChanges` of the shown data for which `data` is up to date; -1 at first and after a failure. */
  private _loadedChangeCount = -1;
  private _stopAwaitingNetwork = () => {};
  private readonly _stopFollowing: (() => void)[];

  /**
   * Without `_shownData`, `_sendRequest` may give null if there is nothing to load. With it, null counts as a failure.
   */
  constructor(
    private readonly _sendRequest: () => Promise<Reply<T>> | null,
    private readonly _widget: SightAware | null = null,
    private readonly _shownData: readonly ServiceChange[] = [],
  ) {
    super();
    const refreshCauses = _widget ? [..._shownData, _widget.returnNotifier] : [];
    this._stopFollowing = [
      User.instance.learnerNotifier.subscribe(() => {
        if (this.hasRequest) void this.load();
      }),
      ...refreshCauses.map((notifier) => notifier.subscribe(this._refreshSoon)),
    ];
  }

  get hasRequest(): boolean {
    return this._request !== null;
  }

  /**
   * Refreshes after a change or a return, but not at once: the tap that changes something often also leaves the page,
   * which then refreshes only when the learner comes back.
   */
  private readonly _refreshTimer = new Timer(0, async () => {
    const { _currentLoad } = this;
    // A load that is under way may already bring the change, so wait for it first.
    await _currentLoad?.end;
    // If that load has failed, it isn't repeated now, but when the learner or the network comes back.
    if (_currentLoad && this._loadedChangeCount < 0) return;
    const isDue = this.hasRequest && this._loadedChangeCount !== countChanges(this._shownData);
    if (isDue && this._widget?.isInSight) void this.refresh();
  });

  private readonly _refreshSoon = () => this._refreshTimer.start();

  /** Takes data that came in another way, such as with the answer to an operation. It counts as up to date. */
  takeData(data: T): void {
    this._request ??= Promise.resolve(data);
    this._loadedChangeCount = countChanges(this._shownData);
    this.data = data;
    this.failure = null;
    this.notifyListeners();
  }

  /** Settles when the load under way ends; undefined if there is none. */
  get loadEnd(): Promise<void> | undefined {
    return this._currentLoad?.end;
  }

  /** Brings `data` up to date before somebody acts on it: waits for the load under way, and loads again if need be. */
  async catchUp(): Promise<void> {
    await this.loadEnd;
    if (this._loadedChangeCount !== countChanges(this._shownData)) await this.refresh();
  }

  /** Loads again in the background. If there is old data, a failure isn't shown. */
  refresh(): Promise<void> {
    return this.load({ keepsData: true, hidesFailure: true });
  }

  /** Loads, or loads again. The old data goes at once; with `keepsData`, it stays until there is something newer. */
  load(options: LoadOptions = {}): Promise<void> {
    const { _currentLoad, _shownData } = this;
    // If the load under way asks the service only after the last change, there is no need for another.
    const bringsLastChange =
      _currentLoad?.changeCount === null || _currentLoad?.changeCount === countChanges(_shownData);
    if (_currentLoad && _shownData.length && bringsLastChange && options.keepsData) return _currentLoad.end;
    const load: Load = { changeCount: null, end: Promise.resolve() };
    this._currentLoad = load;
    load.end = this._runLoad(load, options);
    return load.end;
  }

  private async _runLoad(
    thisLoad: Load,
    { keepsData = false, hidesFailure = false, leastTime = 0 }: LoadOptions,
  ): Promise<void> {
    this.lastLoadTime = clock.now();
    const hasNewNetwork = Connectivity.watchForNewNetwork();
    const ask = () => {
      // A later load has taken over, or the widget is gone.
      if (thisLoad !== this._currentLoad) return null;
      thisLoad.changeCount = countChanges(this._shownData);
      return this._sendRequest();
    };
    // Gives the outbox up to a second to send its letters first, so that the answer includes them.
    const request = this._shownData.length ? Outbox.instance.settle(this._shownData).then(ask) : ask();
    this._request = request;
    if (!request) this._currentLoad = null;
    if (!keepsData) {
      this.data = null;
      this.failure = null;
      this.notifyListeners();
    }
    if (!request) return;
    const leastWait = leastTime ? delay(leastTime) : null;
    const { data, failure } = await mayBringField(load(request));
    await leastWait;
    if (request !== this._request) return;
    if (failure && this._widget && hasNewNetwork()) {
      await this._runLoad(thisLoad, { keepsData: true, hidesFailure });
      return;
    }
    this._currentLoad = null;
    this._loadedChangeCount = failure ? -1 : (thisLoad.changeCount ?? 0);
    if (!failure || !hidesFailure || this.data === null) {
      this.data = data ?? this.data;
      this.failure = failure;
      this.notifyListeners();
    }
    if (failure && this._widget) {
      this._stopAwaitingNetwork();
      this._stopAwaitingNetwork = Connectivity.onceConnected(this._refreshSoon);
    }
  }

  /** Loads again after a tap. It takes a moment at least, or the tap would seem dead where there is no network. */
  retry(): Promise<void> {
    return this.load({ leastTime: retryTime });
  }

  override dispose(): void {
    for (const stop of this._stopFollowing) stop();
    this._stopAwaitingNetwork();
    this._refreshTimer.cancel();
    this._request = null;
    this._currentLoad = null;
    super.dispose();
  }
}
