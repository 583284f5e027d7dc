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

/**
 * What the service makes anew each time that it is asked, such as a book or a report. Where an answer was lost, the next
 * try first finds out whether the last one has made it.
 */
export class Maker<Thing> {
  /** What was there before a try of which nobody knows the end. */
  private _earlier: readonly unknown[] | null = null;
  /** The last request, which may still make something after its answer was taken as lost. */
  private _underWay: Promise<unknown> = Promise.resolve();

  /** Takes what lists the things that the service has, and what tells one from another. */
  constructor(
    private readonly _list: () => Promise<Reply<readonly Thing[]>>,
    private readonly _idOf: (thing: Thing) => unknown,
  ) {}

  /** Lists what is there before `make`, for whoever has something else to ask for at the same time. */
  list(): Promise<Reply<readonly Thing[]>> {
    return within(lostAfter, this._underWay.then(this._list));
  }

  /** Gives the service's answer, or the thing itself where only that was found. */
  async make<T>(
    send: () => Promise<Reply<T>>,
    isWanted: (thing: Thing) => boolean,
    list = this.list(),
  ): Promise<Reply<T | Thing>> {
    const isSameLearner = User.instance.watchLearner();
    // A try that is still under way may end well meanwhile, where nobody waits for it any more.
    const { _earlier } = this;
    const things = await list;
    if (!things || things instanceof Refusal) return things;
    if (!isSameLearner()) return null;
    const earlier = _earlier ?? things.map(this._idOf);
    this._earlier = earlier;
    const findNew = (listed: readonly Thing[] | null) =>
      listed?.find((thing) => isWanted(thing) && !earlier.includes(this._idOf(thing))) ?? null;
    const sendOnce = () => {
      const request = send();
      this._underWay = within(latestAnswer, request);
      return doOnce(request, async () => findNew(answerOf(await this._list())));
    };
    const reply = findNew(things) ?? (await sendOnce());
    if (reply) this._earlier = null;
    return reply;
  }
}
