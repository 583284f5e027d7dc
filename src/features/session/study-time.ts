import { Outbox } from '~/data/outbox';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { studyDayOf } from '~/data/study-day';
import { User } from '~/data/user';
import { clock, PeriodicTimer } from '~/toolkit/clock';
import { parseJson, stringifyJson } from '~/toolkit/json';

/** How often the phone keeps what is being studied, in case the client ends before it is reported. */
const keepingPause = 5000;

/** A stretch of study, in seconds since the epoch. */
export type Stretch = Record<'startTime' | 'endTime' | 'packId' | 'source', number>;

const operation = 'ReportStudyDuration';
const runningKey = () => `${SpKeys.runningStudy}${User.instance.userId ?? ''}`;

/** Of a learner's study time, what the service hasn't counted yet. */
class StudyTimeStore {
  private readonly _running = new Set<() => Stretch | null>();
  private readonly _keeping = new PeriodicTimer(keepingPause, () => void this.keepRunning());
  /** The day's study time, in seconds, when the service last told it. */
  private _total = 0;
  /** What began before this time, in seconds since the epoch, was another learner's. */
  private _beginning = 0;

  /** Another learner has come. What the last one was studying is kept until they are back. */
  startAnew(): void {
    this._beginning = toSeconds(clock.now());
    this._running.clear();
  }

  isOfLearner({ startTime }: Stretch): boolean {
    return startTime >= this._beginning;
  }

  put({ startTime, endTime, ...rest }: Stretch) {
    const request = { startTime: BigInt(startTime), endTime: BigInt(endTime), ...rest };
    const letter = Outbox.instance.put(operation, request, { isCounted: true, note: this._total });
    void letter.taken.then(({ totalDuration }) => this.settle(totalDuration, endTime - startTime));
    return letter;
  }

  /** Has what is being studied kept from time to time, until `stretch` gives null. */
  follow(stretch: () => Stretch | null): void {
    this._running.add(stretch);
    if (!this._keeping.isActive) this._keeping.start();
  }

  /** Keeps what is being studied now, and forgets what was reported. */
  async keepRunning(): Promise<void> {
    const stretches = [...this._running].map((stretch) => [stretch, stretch()] as const);
    for (const [stretch, current] of stretches) if (!current) this._running.delete(stretch);
    if (!this._running.size) this._keeping.cancel();
    const kept = stretches.flatMap(([, current]) => current ?? []);
    void (await SpUtil.getInstance()).putString(runningKey(), kept.length ? stringifyJson(kept) : '');
  }

  /** Takes up what was being studied when the client ended. */
  async recover(): Promise<void> {
    await User.instance.initialize();
    const key = runningKey();
    const preferences = await SpUtil.getInstance();
    const text = preferences.getString(key);
    if (!text || this._running.size) return;
    void preferences.putString(key, '');
    for (const stretch of parseJson(text) as Stretch[]) this.put(stretch);
  }

  /**
   * Learns the day's total from the service. Where an answer was lost, the total tells whether the stretch is in it.
   * `counted` is what has been added to it since, and is none of those. True when something is to be sent once more.
   */
  settle(total: number, counted = 0): boolean {
    let known = total - counted;
    let isFreed = false;
    for (const letter of Outbox.instance.lettersOf(operation)) {
      const { isInDoubt, note = 0 } = letter.content;
      const length = lengthOf(letter.request);
      if (isInDoubt && known >= note + length) {
        known -= length;
        letter.drop();
      } else {
        isFreed ||= isInDoubt === true;
        letter.free(total);
      }
    }
    this._total = total;
    return isFreed;
  }

  /** What the learner studied today and the service hasn't taken yet. */
  get unreportedSeconds(): number {
    const today = studyDayOf(clock.now()).start / 1000;
    return Outbox.instance
      .lettersOf(operation)
      .filter(({ request }) => Number(request.startTime) >= today)
      .reduce((sum, { request }) => sum + lengthOf(request), 0);
  }
}

/** The service counts in seconds. */
export const toSeconds = (milliseconds: number) => Math.trunc(milliseconds / 1000);

const lengthOf = ({ startTime = 0n, endTime = 0n }: { startTime?: bigint; endTime?: bigint }) =>
  Number(endTime - startTime);

export const StudyTime = new StudyTimeStore();
