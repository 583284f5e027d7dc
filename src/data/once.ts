import { within } from '~/toolkit/clock';
import { answerOf, lostAfter, Refusal, type Reply } from './reply';

/**
 * Has the service do what can't be done twice. Where no answer comes, or a refusal, it may have been done all the same, now
 * or by an earlier try. `find` hears which of the two it was, looks for it among the service's own data, and gives null
 * where it isn't there.
 */
export async function doOnce<T, Found>(
  request: Promise<Reply<T>>,
  find: (refusal: Refusal | null) => Promise<Found | null>,
): Promise<Reply<T | Found>> {
  const reply = await within(lostAfter, request);
  const refusal = reply instanceof Refusal ? reply : null;
  return answerOf(reply) ?? (await within(lostAfter, find(refusal))) ?? reply;
}

/**
 * What the service makes anew each time that it is asked, such as a book or a report. Where an answer was lost, the next
 * try first finds out whether the last one has made it.
 */
export class Maker<Thing> {
  /** What was there before a try of which nobody knows the end. */
  private _earlier: readonly unknown[] | null = null;

  /** Takes what lists the things that the service has, and what tells one from another. */
  constructor(
    private readonly _list: () => Promise<Reply<readonly Thing[]>>,
    private readonly _idOf: (thing: Thing) => unknown,
  ) {}

  /** Gives the service's answer, or the thing itself where only that was found. */
  async make<T>(send: () => Promise<Reply<T>>, isWanted: (thing: Thing) => boolean): Promise<Reply<T | Thing>> {
    const things = await within(lostAfter, this._list());
    if (!things || things instanceof Refusal) return things;
    const earlier = this._earlier ?? things.map(this._idOf);
    const isNew = (thing: Thing) => isWanted(thing) && !earlier.includes(this._idOf(thing));
    const made = things.find(isNew);
    this._earlier = earlier;
    const find = async () => answerOf(await this._list())?.find(isNew) ?? null;
    const reply = made ?? (await doOnce(send(), find));
    if (reply) this._earlier = null;
    return reply;
  }
}
