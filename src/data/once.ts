import { within } from '~/toolkit/clock';
import { answerOf, longestAnswerTime, Refusal, type Reply, replyTimeout } from './reply';
import { User } from './user';

/**
 * Waits for the answer to a request that changes something at the service. Without an answer, or after a refusal, the
 * change may have been made all the same, now or by an earlier try. `find` then looks for its result among the
 * service's own data, and gives null if there is none. Its argument is the refusal, or null if no answer came.
 */
export async function doOnce<T, Found>(
  request: Promise<Reply<T>>,
  find: (refusal: Refusal | null) => Promise<Found | null>,
): Promise<Reply<T | Found>> {
  const isSameLearner = User.instance.watchLearner();
  const reply = await within(replyTimeout, request);
  if (answerOf(reply) || !isSameLearner()) return reply;
  const refusal = reply instanceof Refusal ? reply : null;
  return (await within(replyTimeout, find(refusal))) ?? reply;
}

/** A request for a new thing that got no answer. The service may have made the thing, or may still do so. */
interface Doubt {
  /** The ids of the things that the service had before the request. */
  earlierIds: readonly unknown[];
  /** Resolves once the request can't make anything any more. */
  end: Promise<true>;
}

/**
 * The first step of `Maker.make`: the things that the service had before the new request, and the requests that were
 * under way then.
 */
interface Preparation<Thing> {
  things: Promise<Reply<readonly Thing[]>>;
  underWay: ReadonlyMap<string, Promise<Reply<unknown>>>;
}

/**
 * For things that the service makes anew with each request, such as a book or a report. If an answer was lost, the next
 * try for the same wish first finds out whether the last one has made the thing.
 */
export class Maker<Thing> {
  private readonly _underWay = new Map<string, Promise<Reply<unknown>>>();
  private readonly _doubts = new Map<string, Doubt>();

  /**
   * `_loadThings` loads the things that the service has, `_idOf` gives the id of a thing, and `_wishOf` names the wish
   * that it fulfils.
   */
  constructor(
    private readonly _loadThings: () => Promise<Reply<readonly Thing[]>>,
    private readonly _idOf: (thing: Thing) => unknown,
    private readonly _wishOf: (thing: Thing) => string | null,
  ) {}

  /**
   * Loads the things that the service has: the first step of `make`. A caller can begin with this while it loads
   * something else, and hand the result to `make`.
   */
  prepare(): Preparation<Thing> {
    return { things: within(replyTimeout, this._loadThings()), underWay: new Map(this._underWay) };
  }

  /** Whether an earlier request for this wish has got no answer, so that it may have made the thing. */
  isInDoubt(wish: string): boolean {
    return this._doubts.has(wish);
  }

  /**
   * Has the service make a thing, and gives its answer. If there is none, but the thing turns out to have been made,
   * gives the thing itself. Another call for the same wish in the meantime gets the same result.
   */
  make<T>(wish: string, send: () => Promise<Reply<T>>, preparation = this.prepare()): Promise<Reply<T | Thing>> {
    let making = preparation.underWay.get(wish) ?? this._underWay.get(wish);
    if (!making) {
      making = this._make(wish, send, preparation.things).finally(() => this._underWay.delete(wish));
      this._underWay.set(wish, making);
    }
    return making as Promise<Reply<T | Thing>>;
  }

  private async _make<T>(
    wish: string,
    send: () => Promise<Reply<T>>,
    loadedThings: Promise<Reply<readonly Thing[]>>,
  ): Promise<Reply<T | Thing>> {
    const isSameLearner = User.instance.watchLearner();
    const doubt = this._doubts.get(wish);
    let things = await loadedThings;
    const earlierIds = doubt?.earlierIds ?? answerOf(things)?.map(this._idOf) ?? [];
    const findNew = (listed: Reply<readonly Thing[]>) =>
      answerOf(listed)?.find((thing) => this._wishOf(thing) === wish && !earlierIds.includes(this._idOf(thing))) ??
      null;
    if (doubt && answerOf(things) && !findNew(things)) {
      // The request in doubt may still make the thing. So this waits for its end, and loads the list again.
      if (!(await within(replyTimeout, doubt.end))) return null;
      things = await this.prepare().things;
    }
    if (!things || things instanceof Refusal) return things;
    if (!isSameLearner()) return null;
    let reply: Reply<T | Thing> = findNew(things);
    if (!reply) {
      const request = send();
      const end = within(longestAnswerTime, Promise.allSettled([request])).then(() => true as const);
      this._doubts.set(wish, { earlierIds, end });
      reply = await doOnce(request, async () => findNew(await this._loadThings()));
    }
    if (reply) this._doubts.delete(wish);
    return reply;
  }
}
