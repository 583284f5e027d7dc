import { Refusal, type Reply } from '~/data/reply';
import { isToday, studyDayWatch } from '~/data/study-day';
import { User } from '~/data/user';
import { Connectivity } from '~/host/connectivity';
import { clock, delay } from '~/toolkit/clock';
import { reportError } from '~/toolkit/errors';
import { ChangeNotifier } from '~/toolkit/notifier';
import { mayBringField } from '~/toolkit/text/field-to-come';
import { LoadingErrorType } from '../loading/loading-error-type';
import { S } from '../texts';

/** Why something didn't come. `LoadingErrorDefault` shows it in the place of what should have come. */
export interface LoadFailure {
  errorType: LoadingErrorType;
  /** The service's own words, where it refused. */
  errorTitle: string | null;
  /** All in one sentence, for a toast. */
  message: string;
}

export type Loaded<T> = { data: T; failure: null } | { data: null; failure: LoadFailure };

const { NO_NETWORK, NO_SERVER } = LoadingErrorType;

/** For so long, in milliseconds, a learner who tries again sees that something happens. */
export const retryTime = 500;

/** Waits for an answer, and says why there is none. It never fails. A request may fail with a text for the learner. */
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
    ? { errorType: NO_NETWORK, errorTitle: null, message: S.failure.offline }
    : { errorType: NO_SERVER, errorTitle: null, message: S.tryLater };
}

/**
 * What a widget has loaded, is loading, or could not load. Only the latest request counts, however late an earlier one is
 * answered. For another learner it loads anew, and on another study day it refreshes.
 */
export class Loader<T> extends ChangeNotifier {
  /** The last good answer. */
  data: T | null = null;
  failure: LoadFailure | null = null;
  private _request: Promise<Reply<T>> | null = null;
  /** When `data` was asked for, or what is to come where there is none yet. */
  private _askTime = 0;
  private readonly _stopFollowing = [
    User.instance.learnerNotifier.subscribe(() => {
      if (this.isAsked) void this.load();
    }),
    studyDayWatch.subscribe(() => {
      const hasFailed = this.data === null && this.failure !== null;
      if (this.isAsked && !hasFailed && !isToday(this._askTime) && this._options.isDaily()) void this.refresh();
    }),
  ];

  /** Asking gives null where there is nothing to be loaded. Only what is daily refreshes on another study day. */
  constructor(
    private readonly _ask: () => Promise<Reply<T>> | null,
    private readonly _options = { isDaily: () => true },
  ) {
    super();
  }

  /** Whether anything was asked for. */
  get isAsked(): boolean {
    return this._request !== null;
  }

  /** Loads again in the background what may have changed. Where that fails, all stays as it is. */
  refresh(): Promise<void> {
    return this.load({ keepsData: true, mayFail: true });
  }

  /** Loads, or loads again. What was there before goes at once, unless it is to stay until there is something newer. */
  async load({ keepsData = false, mayFail = false, leastTime = 0 } = {}): Promise<void> {
    const time = clock.now();
    const request = this._ask();
    this._request = request;
    if (!keepsData) {
      this.data = null;
      this.failure = null;
      this._askTime = time;
      this.notifyListeners();
    }
    if (!request) return;
    const isSeen = leastTime ? delay(leastTime) : null;
    const { data, failure } = await mayBringField(load(request));
    await isSeen;
    if (request !== this._request || (failure && mayFail && this.data !== null)) return;
    this.data = data ?? this.data;
    if (!failure) this._askTime = time;
    this.failure = failure;
    this.notifyListeners();
  }

  /** Loads because the learner has tapped for it. Without a network it fails at once, and the tap would seem dead. */
  retry(): Promise<void> {
    return this.load({ leastTime: retryTime });
  }

  override dispose(): void {
    for (const stop of this._stopFollowing) stop();
    this._request = null;
    super.dispose();
  }
}
