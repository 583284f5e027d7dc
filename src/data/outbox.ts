import { create, type MessageInitShape, type MessageShape, toBinary } from '@bufbuild/protobuf';
import { Alog } from '~/host/alog';
import { Connectivity } from '~/host/connectivity';
import { clock, Timer, within } from '~/toolkit/clock';
import { isJsonMap, type JsonMap, packJson } from '~/toolkit/json';
import { isClientAway, lifecycle } from '~/toolkit/window';
import { type Operation, type Operations, operations, type RequestOf, type ResponseOf } from './operations';
import { SpUtil } from './preferences';
import { readKept } from './read-kept';
import { answerOf, BadAnswer, longestAnswerTime, Refusal, type Reply } from './reply';
import { askService } from './service';
import { changeAll, type ServiceChange } from './service-changes';
import { SpKeys } from './sp-keys';
import { User } from './user';

type Name = keyof Operations;
type Request<N extends Name> = MessageInitShape<RequestOf<N>>;
type Answer<N extends Name> = MessageShape<ResponseOf<N>>;

/** The most milliseconds that a load waits for letters to be sent. */
const longestLoadDelay = 1000;
/** Milliseconds that `sendAll` waits for the answer to a letter before it sends the next one. */
export const letterTimeout = 5000;
/** Milliseconds after an unanswered letter until `sendAll` runs again. */
const retryDelay = 10_000;
/** The most letters that are kept for one learner; beyond that, the oldest are dropped. */
const mostLetters = 300;
/** Milliseconds after its first refusal until a letter is due again. */
const firstRetryDelay = 60_000;
/** Milliseconds between the first and the last refusal of a letter that is given up. */
const giveUpAfter = 7 * 24 * 3_600_000;

/** What the phone keeps of a letter. */
interface Content {
  operation: Name;
  request: object;
  /**
   * What the letter is about, such as a word. `sendAll` tries letters about the same subject in their order, and a
   * newer one may replace an older one.
   */
  subject?: string;
  /**
   * Whether the service would count the letter twice if it came twice, as it does with study time. If its answer is
   * lost, the letter is in doubt: it isn't sent again until whoever put it in has found out whether it came.
   */
  isCounted?: boolean;
  isInDoubt?: boolean;
  /** When the letter was last sent. Only set with `isCounted`. */
  sentAt?: number;
  /** When the letter first and last got a refusal or a `BadAnswer`. `isUnclear` if the last one was a `BadAnswer`. */
  refused?: { first: number; last: number; isUnclear?: boolean };
  /** A number that whoever put the letter in needs later. The service doesn't get it. */
  note?: number;
}

export type LetterOptions = Pick<Content, 'subject' | 'isCounted' | 'note'> & {
  replacesOlder?: boolean;
  /** Whether the letter waits for the next run of the client, unless a newer one replaces it before that. */
  isForNextRun?: boolean;
  /** The id of the learner whom the letter is about, if another one may be signed in by now. */
  sender?: bigint | null;
};

type TakenListener<N extends Name> = (letter: Letter<N>, answer: Answer<N>) => void;
type RefusedListener = (letter: Letter, refusal: Refusal) => void;

const takenListeners = new Map<Name, TakenListener<Name>>();
const refusedListeners = new Map<Name, RefusedListener>();

/** A request that is kept until the service has taken it, or until it is dropped, as after a week of refusals. */
export class Letter<N extends Name = Name> {
  /** Resolves to the service's answer once it has taken the letter. */
  readonly answer: Promise<Answer<N>>;
  /** Whether a newer letter has replaced this one while it was being sent. The phone then no longer stores this one. */
  isOvertaken = false;
  private _answer: Answer<N> | null = null;
  private _resolveAnswer!: (answer: Answer<N>) => void;
  private _delivery: Promise<Reply<Answer<N>>> | null = null;

  constructor(
    private _tray: Tray,
    readonly content: Content,
    readonly isForNextRun = false,
  ) {
    this.answer = new Promise((resolve) => {
      this._resolveAnswer = resolve;
    });
  }

  get request(): Request<N> {
    return this.content.request as Request<N>;
  }

  /**
   * Changes the request of a letter that still has to be sent. If it is being sent already, the service gets the change
   * only if that fails.
   */
  amend(change: Partial<Request<N>>): void {
    Object.assign(this.content.request, change);
    this._tray.store();
  }

  /** Whether the letter still has to be sent, and isn't being sent right now. */
  get isWaiting(): boolean {
    return !this._delivery && this._tray.letters.includes(this);
  }

  /**
   * Whether the letter waits while the others are sent, because the service has refused it. After an answer that the
   * client can't use, such as the sign-in page of a hotel's network, it waits for a minute only.
   */
  get isPutOff(): boolean {
    const { refused } = this.content;
    if (!refused) return false;
    return !refused.isUnclear || clock.since(refused.last) < firstRetryDelay;
  }

  /** Whether it is time to send a refused letter again, which is done ever more rarely. */
  get isDue(): boolean {
    const { refused, isInDoubt } = this.content;
    if (!refused || refused.isUnclear || isInDoubt || !this.isWaiting) return false;
    const nextRetryDelay = Math.max(firstRetryDelay, refused.last - refused.first);
    return clock.since(refused.last) >= nextRetryDelay;
  }

  /**
   * Sends the letter, if it still has to be sent, its learner is signed in, and no sign-in or sign-out holds the
   * outbox. A letter that is being sent already isn't sent twice. `extraFields` are added to the request this time
   * only.
   */
  deliver(extraFields: Partial<Request<N>> = {}): Promise<Reply<Answer<N>>> {
    // While a newer letter about the same subject is being sent, this one waits: the newer one may make it needless.
    const newerUnderWay = this.isWaiting && this._tray.onSameSubject(this).newer.find(({ isWaiting }) => !isWaiting);
    if (newerUnderWay) return newerUnderWay.deliver().then(() => this.deliver(extraFields));
    this._delivery ??= this._deliver(extraFields).finally(() => {
      this._delivery = null;
    });
    return this._delivery;
  }

  private async _deliver(extraFields: Partial<Request<N>>): Promise<Reply<Answer<N>>> {
    if (!this._tray.isOpen || !this._tray.letters.includes(this)) return this._answer;
    const { operation, request, isCounted } = this.content;
    // The letter counts as in doubt before it is sent, since the client may end before the answer comes.
    if (isCounted) {
      this.content.sentAt = clock.now();
      this._setInDoubt(true);
    }
    const send = askService as (operation: Name, request: object) => Promise<Reply<Answer<N>>>;
    const reply = await within(longestAnswerTime, send(operation, { ...request, ...extraFields }));
    const answer = answerOf(reply);
    if (answer) {
      for (const older of this._tray.onSameSubject(this).older) {
        // An older letter of the same operation is dropped, since it would undo this one. Others tell the service
        // something else, and are still sent.
        if (older.content.operation === operation) older.giveWay();
      }
      this.drop();
      this._answer = answer;
      this._resolveAnswer(answer);
      if (this._tray.isOfSignedInLearner)
        takenListeners.get(operation)?.(this as unknown as Letter, answer as Answer<Name>);
      this._tray.outbox.noteChanges(operations[operation].changes);
    } else if (this.isOvertaken) this.drop();
    else {
      if (isCounted) this._setInDoubt(!reply || reply instanceof BadAnswer);
      if (reply) this._noteRefusal(reply instanceof BadAnswer);
      const isRefused = reply instanceof Refusal && !(reply instanceof BadAnswer);
      if (isRefused && this._tray.isOfSignedInLearner)
        refusedListeners.get(operation)?.(this as unknown as Letter, reply);
    }
    return reply;
  }

  /**
   * Sends the letter, however long that takes. Gives false if it still has to be sent afterwards. Older letters about
   * the same subject go first. If one of them has never got an answer, this one isn't sent.
   */
  async deliverInOrder(): Promise<boolean> {
    for (const older of this._tray.onSameSubject(this).older) {
      await older.deliver();
      if (older.isWaiting && !older.content.refused) return false;
    }
    // If the letter is being sent already, that may fail: then it is sent once more.
    if (!this.isWaiting) await this.deliver();
    await this.deliver();
    return !this.isWaiting;
  }

  private _noteRefusal(isUnclear: boolean): void {
    const last = clock.now();
    const { first } = this.content.refused ?? { first: last };
    this.content.refused = { first, last, isUnclear };
    this._tray.store();
    if (last - first < giveUpAfter) return;
    log(`${this.content.operation} is given up, since the service keeps refusing it`);
    this.drop();
  }

  private _setInDoubt(isInDoubt: boolean): void {
    this.content.isInDoubt = isInDoubt;
    this._tray.store();
  }

  drop(): void {
    this._tray.remove(this);
  }

  /** Called when a newer letter takes the place of this one. */
  giveWay(): void {
    if (this.isWaiting) this.drop();
    else this.isOvertaken = true;
  }

  /**
   * Lets the letter be sent again, since the service hasn't got it. `note` replaces the number that is kept with the
   * letter for whoever put it in.
   */
  allowResending(note: number): void {
    Object.assign(this.content, { isInDoubt: false, note });
    this._tray.store();
  }

  moveTo(tray: Tray): void {
    this._tray = tray;
  }
}

/** The letters of one learner, or of guests, the oldest first. */
class Tray {
  letters: Letter[] = [];
  private _restored: Promise<void> | null = null;

  constructor(
    readonly outbox: Outbox,
    private readonly _owner: bigint | null,
  ) {}

  private get _key(): string {
    return `${SpKeys.outbox}${this._owner ?? ''}`;
  }

  /** Whether the letters belong to the learner who is signed in. Those of a guest always do. */
  get isOfSignedInLearner(): boolean {
    return this._owner === null || this._owner === User.instance.userId;
  }

  /** Whether the letters may be sent now: their learner is signed in, and no sign-in or sign-out holds the outbox. */
  get isOpen(): boolean {
    return !this.outbox.isHeld && this.isOfSignedInLearner;
  }

  /** The other letters about the same subject: those that are older than this one, and the newer ones. */
  onSameSubject({ content }: { content: Content }): { older: Letter[]; newer: Letter[] } {
    const { subject } = content;
    const letters = subject ? this.letters.filter((letter) => letter.content.subject === subject) : [];
    // A letter that has left the tray counts as older than all that are in it.
    const index = letters.findIndex((letter) => letter.content === content);
    return { older: letters.slice(0, Math.max(0, index)), newer: letters.slice(index + 1) };
  }

  /** Takes over the letters that an earlier run of the client has stored. */
  restore(): Promise<void> {
    this._restored ??= this._restore().catch((error) => {
      this._restored = null;
      throw error;
    });
    return this._restored;
  }

  private async _restore(): Promise<void> {
    const texts = (await SpUtil.getInstance()).getStringList(this._key) ?? [];
    const letters: Letter[] = [];
    for (const text of texts) {
      const content = readKept(text, isContent);
      if (content && (await canBeSent(content))) letters.push(new Letter(this, content));
    }
    this.letters = [...letters, ...this.letters];
    if (letters.length < texts.length) this.store();
  }

  add(letters: Letter[]): void {
    this.letters = [...this.letters, ...letters].slice(-mostLetters);
    this.store();
  }

  remove(letter: Letter): void {
    this.letters = this.letters.filter((other) => other !== letter);
    this.store();
  }

  store(): void {
    this.restore().then(async () => {
      const texts = this.letters.filter(({ isOvertaken }) => !isOvertaken).map(({ content }) => packJson(content));
      void (await SpUtil.getInstance()).putStringList(this._key, texts);
    }, log);
  }
}

/**
 * What the learner has done and the service doesn't know yet. Everything is kept on the phone at once, so that neither
 * a lost network nor the end of the client loses it. A learner's letters are sent only while that learner is signed in;
 * those of a guest belong to whoever signs in.
 */
export class Outbox {
  static readonly instance = new Outbox();

  private readonly _trays = new Map<bigint | null, Tray>();
  private _currentRun: { beganAt: number; isSameLearner: () => boolean; end: Promise<void> } | null = null;
  /** Runs `sendAll` again after a failure. If the client is in the background by then, `sendAll` runs at its return. */
  private readonly _retryTimer = new Timer(retryDelay, () => {
    if (!isClientAway()) void this.sendAll();
  });
  /** Resolves when the last hold ends; null while letters may be sent. */
  private _holdEnd: Promise<unknown> | null = null;
  /** Whether something was loaded during a hold, without waiting for its end. */
  private _hasLoadedDuringHold = false;
  /** The data that sent letters have changed, and whose listeners weren't notified yet. */
  private readonly _changedData = new Set<ServiceChange>();

  /** Sends what is kept: now, and whenever the network or the client comes back. */
  start(): void {
    void this.sendAll();
    lifecycle.addListener(() => {
      if (lifecycle.value === 'resumed') void this.sendAll();
    });
    Connectivity.onNewNetwork(() => void this.sendAll());
  }

  get isHeld(): boolean {
    return this._holdEnd !== null;
  }

  /** Sends nothing until `end` settles: during a sign-in or sign-out, the host may already have another learner. */
  async holdUntil(end: Promise<unknown>): Promise<void> {
    const holdEnd = Promise.allSettled([this._holdEnd, end]);
    this._holdEnd = holdEnd;
    await holdEnd;
    if (this._holdEnd !== holdEnd) return;
    this._holdEnd = null;
    // A `sendAll` that still runs may have skipped the letters that were held, so wait for its end and start another.
    await this._currentRun?.end;
    if (this._hasLoadedDuringHold) {
      this._hasLoadedDuringHold = false;
      // Has the pages load again, since what they loaded during the hold may be another learner's.
      changeAll();
    }
    void this.sendAll();
  }

  /** Puts a request into the outbox. `sendAll` sends it later; `deliver` of the letter sends it at once. */
  put<N extends Name>(operation: N, request: Request<N>, options: LetterOptions = {}): Letter<N> {
    const { replacesOlder, isForNextRun, sender = User.instance.userId, ...rest } = options;
    const tray = this._trayOf(sender);
    if (replacesOlder) {
      const isReplaced = ({ content }: Letter) => content.operation === operation && content.subject === rest.subject;
      for (const letter of tray.letters.filter(isReplaced)) letter.giveWay();
    }
    const letter = new Letter<N>(tray, { operation, request: request as object, ...rest }, isForNextRun);
    tray.add([letter as unknown as Letter]);
    return letter;
  }

  /**
   * Calls back for each letter of an operation that the service takes, also for letters from an earlier run of the
   * client, but only while their learner is signed in.
   */
  static onTaken<N extends Name>(operation: N, listener: TakenListener<N>): void {
    takenListeners.set(operation, listener as unknown as TakenListener<Name>);
  }

  /** As `onTaken`, for letters that the service refuses. The listener can drop those that will never be accepted. */
  static onRefused(operation: Name, listener: RefusedListener): void {
    refusedListeners.set(operation, listener);
  }

  /** The signed-in learner's letters of an operation, without those that only the next run of the client sends. */
  lettersOf<N extends Name>(operation: N): Letter<N>[] {
    const { letters } = this._trayOf(User.instance.userId);
    const isMeant = ({ content, isForNextRun }: Letter) => content.operation === operation && !isForNextRun;
    return letters.filter(isMeant) as unknown as Letter<N>[];
  }

  get count(): number {
    return this._trayOf(User.instance.userId).letters.length;
  }

  /**
   * Sends the letters, the oldest first. Those that the service has refused come last, and the promise doesn't wait for
   * them. But a refused letter mustn't follow a newer one about the same subject, so it is sent before that.
   */
  sendAll(): Promise<void> {
    if (!this._currentRun?.isSameLearner()) {
      const isSameLearner = User.instance.watchLearner();
      const end = this._sendAll(isSameLearner)
        .catch(log)
        .finally(() => {
          if (this._currentRun?.end !== end) return;
          this._currentRun = null;
          this._tellOfChanges();
        });
      this._currentRun = { beganAt: clock.steady(), isSameLearner, end };
    }
    return this._currentRun.end;
  }

  /**
   * Counts the changes at once. While a `sendAll` runs, their listeners are notified only at its end, or the page on
   * the screen would load again after each letter.
   */
  noteChanges(changes: readonly ServiceChange[]): void {
    for (const change of changes) {
      change.count++;
      this._changedData.add(change);
    }
    if (!this._currentRun) this._tellOfChanges();
  }

  private _tellOfChanges(): void {
    const changed = [...this._changedData];
    this._changedData.clear();
    for (const change of changed) change.notifyWithoutCounting();
  }

  private async _sendAll(isSameLearner: () => boolean): Promise<void> {
    const tray = await this._openTray();
    const tried = new Set<Letter>();
    const stuckSubjects = new Set<string>();
    /** The operations of the last letters, if these have failed in a row. */
    let failedOperations: Name[] = [];
    const mayGo = (letter: Letter) => {
      const { operation, subject = '', isInDoubt } = letter.content;
      // Two letters of this operation have failed in a row, so those of others go first.
      if (failedOperations[1] === operation) return false;
      const isDue = !letter.isPutOff || tray.onSameSubject(letter).newer.some((newer) => !newer.isPutOff);
      const isHeld = letter.isForNextRun || (isInDoubt && letter.isWaiting);
      return !tried.has(letter) && !stuckSubjects.has(subject) && isDue && !isHeld;
    };
    const nextLetter = () => tray.letters.find(mayGo);
    let getsThrough = !tray.letters.length || (await isReachable());
    for (let letter = nextLetter(); letter && getsThrough && isSameLearner(); letter = nextLetter()) {
      tried.add(letter);
      const reply = await within(letterTimeout, letter.deliver());
      if (!reply && letter.content.subject) stuckSubjects.add(letter.content.subject);
      const isUnanswered = !reply || reply instanceof BadAnswer;
      if (isUnanswered) this._retryTimer.start();
      // A letter that is still being sent may only be slow, so it doesn't count as failed.
      failedOperations = isUnanswered && letter.isWaiting ? [...failedOperations, letter.content.operation] : [];
      // One operation may fail by itself. If two different ones fail in a row, the service can't be reached.
      getsThrough = new Set(failedOperations).size < 2 && (reply !== null || (await isReachable()));
    }
    if (getsThrough && failedOperations.length < 2) void this._sendRefused(tray.letters);
  }

  private async _sendRefused(letters: readonly Letter[]): Promise<void> {
    let failures = 0;
    for (const letter of letters) {
      if (!letter.isDue) continue;
      failures = (await letter.deliverInOrder()) ? 0 : failures + 1;
      // After two failures in a row, the other letters wait for the next `sendAll`.
      if (failures === 2) break;
    }
  }

  /**
   * Sends letters, also refused ones, however long that takes. Stops at one that still has to be sent after its try,
   * and gives false.
   */
  async deliverInOrder<N extends Name>(letters: readonly Letter<N>[]): Promise<boolean> {
    await this._holdEnd;
    for (const letter of letters) if (!(await letter.deliverInOrder())) return false;
    return true;
  }

  /**
   * Waits, up to a second, until no sign-in or sign-out holds the outbox and the letters are sent, so that the
   * service's next answers include them. `shown` is the data that a page shows: if no letter may change it, this
   * doesn't wait for the letters.
   */
  async settle(shown?: readonly ServiceChange[]): Promise<void> {
    const send = async () => {
      await this._holdEnd;
      const tray = await this._openTray().catch(() => null);
      const end = this.sendAll();
      if (!shown || !tray || tray.letters.some((letter) => mayChange(letter, shown))) await end;
      return true;
    };
    // The time counts from the start of a running `sendAll`, so that not every load waits for the same slow letter.
    const timeLeft = this._currentRun
      ? longestLoadDelay - (clock.steady() - this._currentRun.beganAt)
      : longestLoadDelay;
    if (!(await within(Math.max(0, timeLeft), send()))) this._hasLoadedDuringHold ||= this.isHeld;
  }

  private _trayOf(userId: bigint | null): Tray {
    let tray = this._trays.get(userId);
    if (!tray) {
      tray = new Tray(this, userId);
      this._trays.set(userId, tray);
    }
    return tray;
  }

  private async _openTray(): Promise<Tray> {
    await User.instance.initialize();
    const tray = this._trayOf(User.instance.userId);
    const guest = this._trayOf(null);
    await Promise.all([tray.restore(), guest.restore()]);
    if (tray !== guest && guest.letters.length) {
      const letters = guest.letters.splice(0);
      for (const letter of letters) letter.moveTo(tray);
      guest.store();
      tray.add(letters);
    }
    return tray;
  }
}

/** Whether a letter may change what is shown. One whose operation names no changes may change anything. */
function mayChange({ content }: Letter, shown: readonly ServiceChange[]): boolean {
  const { changes } = operations[content.operation];
  return !changes.length || changes.some((change) => shown.includes(change));
}

const isContent = ({ operation, request }: Content) =>
  Object.hasOwn(operations, operation) && isJsonMap(request as JsonMap);

/** Whether a stored request fits the message that the service expects. */
async function canBeSent({ operation, request }: Content): Promise<boolean> {
  const { request: schema } = await (operations[operation] as Operation).load();
  try {
    toBinary(schema, create(schema, request as JsonMap));
    return true;
  } catch (error) {
    log(`${operation} can't be sent, and is dropped: ${error}`);
    return false;
  }
}

const log = (error: unknown) => Alog.error('Outbox', String(error));

const isReachable = async () => (await Connectivity.checkOrNone()) !== 'none';
