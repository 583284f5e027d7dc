import { within } from '~/toolkit/clock';
import { answerOf, latestAnswer, lostAfter, Refusal, type Reply } from './reply';
import { User } from './user';

/**
 * Has the service do what can't be done twice. Where no answer comes, or a refusal, it may have been done all the same, now
 * or by an earlier try. `find` hears which of the two it was, looks for it among the service's own data, and gives null
 * where it isn't there.
 */
export async function doOnce<T, Found>(
  request: Promise<Reply<T>>,
  find: (refusal: Refusal | null) => Promise<Found | null>,
): Promise<Reply<T | Found>> {
  const isSameLearner = User.instance.watchLearner();
  const reply = await within(lostAfter, request);
  if (answerOf(reply) || !isSameLearner()) return reply;
  const refusal = reply instanceof Refusal ? reply : null;
  return (await within(lostAfter, find(refusal))) ?? reply;
}

/** A request that may have made something, or still may, though nobody could tell. */
interface Doubt {
  /** What was there before it. */
  earlier: readonly unknown[];
  /** From then on it makes nothing more. */
  end: Promise<true>;
}

/** What there was, and what was being made, as the learner began to ask for something. */
interface Preparation<Thing> {
  things: Promise<Reply<readonly Thing[]>>;
  underWay: ReadonlyMap<string, Promise<Reply<unknown>>>;
}

/**
 * What the service makes anew each time that it is asked, such as a book or a report. Where an answer was lost, the next
 * try for the same first finds out whether the last one has made it.
 */
export class Maker<Thing> {
  private readonly _underWay = new Map<string, Promise<Reply<unknown>>>();
  private readonly _doubts = new Map<string, Doubt>();

  /**
   * Takes what lists the things that the service has, what tells one from another, and what names the wish that each of
   * them fulfils.
   */
  constructor(
    private readonly _list: () => Promise<Reply<readonly Thing[]>>,
    private readonly _idOf: (thing: Thing) => unknown,
    private readonly _wishOf: (thing: Thing) => string | null,
  ) {}

  /** What `make` begins with, for whoever has something else to ask for at the same time. */
  prepare(): Preparation<Thing> {
    return { things: within(lostAfter, this._list()), underWay: new Map(this._underWay) };
  }

  /** Whether an earlier request may have made it, or still may. */
  isInDoubt(wish: string): boolean {
    return this._doubts.has(wish);
  }

  /**
   * Gives the service's answer, or the thing itself where only that was found. Whoever wishes for the same meanwhile gets
   * the same.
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
    list: Promise<Reply<readonly Thing[]>>,
  ): Promise<Reply<T | Thing>> {
    const isSameLearner = User.instance.watchLearner();
    const doubt = this._doubts.get(wish);
    let things = await list;
    const earlier = doubt?.earlier ?? answerOf(things)?.map(this._idOf) ?? [];
    const findNew = (listed: Reply<readonly Thing[]>) =>
      answerOf(listed)?.find((thing) => this._wishOf(thing) === wish && !earlier.includes(this._idOf(thing))) ?? null;
    if (doubt && answerOf(things) && !findNew(things)) {
      // It may have come since, or still come.
      if (!(await within(lostAfter, doubt.end))) return null;
      things = await this.prepare().things;
    }
    if (!things || things instanceof Refusal) return things;
    if (!isSameLearner()) return null;
    let reply: Reply<T | Thing> = findNew(things);
    if (!reply) {
      const request = send();
      const end = within(latestAnswer, Promise.allSettled([request])).then(() => true as const);
      this._doubts.set(wish, { earlier, end });
      reply = await doOnce(request, async () => findNew(await this._list()));
    }
    if (reply) this._doubts.delete(wish);
    return reply;
  }
}
