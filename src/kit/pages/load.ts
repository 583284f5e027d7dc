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
export interface Sight {
  readonly isInSight: boolean;
  /** Notifies when the widget comes into sight. */
  readonly returnNotifier: ChangeNotifier;
}

interface LoadOptions {
  keepsData?: boolean;
  mayFail?: boolean;
  leastTime?: number;
}

interface Load {
  end: Promise<void>;
  /** How often the shown data had changed (`countChanges`) when the service was asked; null before that. */
  changeCount: number | null;
}

/**
 * What a widget has loaded, is loading, or could not load. Only the latest request counts, however late an earlier one
 * is answered. For another learner it loads anew.
 *
 * With a `_sight`, it also loads by itself while that widget is in sight: after a failure, once the learner comes back
 * to the page or the phone to the network; and whenever something in `_shownData` has changed since the last request.
 */
export class Loader<T> extends ChangeNotifier {
  /** The last good answer, unless a later load has dropped it. */
  data: T | null = null;
  failure: LoadFailure | null = null;
  /** When it last began to load, in milliseconds since the epoch. */
  askTime = 0;
  private _request: Promise<Reply<T>> | null = null;
  /** The load under way. */
  private _load: Load | null = null;
  /** How often the shown data had changed when `data` was asked for; -1 at first and after a failure. */
  private _changeCount = -1;
  private _stopAwaitingNetwork = () => {};
  private readonly _stopFollowing: (() => void)[];

  /** `_ask` may give null if there is nothing to load. But with `_shownData`, null counts as a lost answer. */
  constructor(
    private readonly _ask: () => Promise<Reply<T>> | null,
    private readonly _sight: Sight | null = null,
    private readonly _shownData: readonly ServiceChange[] = [],
  ) {
    super();
    const occasions = _sight ? [..._shownData, _sight.returnNotifier] : [];
    this._stopFollowing = [
      User.instance.learnerNotifier.subscribe(() => {
        if (this.isAsked) void this.load();
      }),
      ...occasions.map((notifier) => notifier.subscribe(this._followChanges)),
    ];
  }

  get isAsked(): boolean {
    return this._request !== null;
  }

  /**
   * Refreshes after a change or a return, but not at once: the tap that changes something often also leaves the page,
   * which then refreshes only when the learner comes back.
   */
  private readonly _followTimer = new Timer(0, async () => {
    const { _load } = this;
    // A load that is under way may already bring the change, so wait for it first.
    await _load?.end;
    // If that load has failed, it isn't repeated now, but when the learner or the network comes back.
    if (_load && this._changeCount < 0) return;
    const isDue = this.isAsked && this._changeCount !== countChanges(this._shownData);
    if (isDue && this._sight?.isInSight) void this.refresh();
  });

  private readonly _followChanges = () => this._followTimer.start();

  /** Takes data that came in another way, such as with the answer to an operation. It counts as up to date. */
  take(data: T): void {
    this._request ??= Promise.resolve(data);
    this._changeCount = countChanges(this._shownData);
    this.data = data;
    this.failure = null;
    this.notifyListeners();
  }

  /** Settles when the load under way ends; undefined if there is none. */
  get end(): Promise<void> | undefined {
    return this._load?.end;
  }

  /** Brings `data` up to date before somebody acts on it: waits for the load under way, and loads again if need be. */
  async catchUp(): Promise<void> {
    await this.end;
    if (this._changeCount !== countChanges(this._shownData)) await this.refresh();
  }

  /** Loads again in the background. If there is old data, a failure isn't shown. */
  refresh(): Promise<void> {
    return this.load({ keepsData: true, mayFail: true });
  }

  /** Loads, or loads again. The old data goes at once; with `keepsData`, it stays until there is something newer. */
  load(options: LoadOptions = {}): Promise<void> {
    const { _load, _shownData } = this;
    // If the load under way asks the service only after the last change, there is no need for another.
    const isNew = _load?.changeCount === null || _load?.changeCount === countChanges(_shownData);
    if (_load && _shownData.length && isNew && options.keepsData) return _load.end;
    const load: Load = { changeCount: null, end: Promise.resolve() };
    this._load = load;
    load.end = this._run(load, options);
    return load.end;
  }

  private async _run(run: Load, { keepsData = false, mayFail = false, leastTime = 0 }: LoadOptions): Promise<void> {
    this.askTime = clock.now();
    const hasNewNetwork = Connectivity.watch();
    const ask = () => {
      // A later load has taken over, or the widget is gone.
      if (run !== this._load) return null;
      run.changeCount = countChanges(this._shownData);
      return this._ask();
    };
    // Gives the outbox up to a second to send its letters first, so that the answer includes them.
    const request = this._shownData.length ? Outbox.instance.settle(this._shownData).then(ask) : ask();
    this._request = request;
    if (!request) this._load = null;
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
    if (failure && this._sight && hasNewNetwork()) {
      await this._run(run, { keepsData: true, mayFail });
      return;
    }
    this._load = null;
    this._changeCount = failure ? -1 : (run.changeCount ?? 0);
    if (!failure || !mayFail || this.data === null) {
      this.data = data ?? this.data;
      this.failure = failure;
      this.notifyListeners();
    }
    if (failure && this._sight) {
      this._stopAwaitingNetwork();
      this._stopAwaitingNetwork = Connectivity.onceBack(this._followChanges);
    }
  }

  /** Loads again after a tap. It takes a moment at least, or the tap would seem dead where there is no network. */
  retry(): Promise<void> {
    return this.load({ leastTime: retryTime });
  }

  override dispose(): void {
    for (const stop of this._stopFollowing) stop();
    this._stopAwaitingNetwork();
    this._followTimer.cancel();
    this._request = null;
    this._load = null;
    super.dispose();
  }
}
