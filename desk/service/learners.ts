import { deviceIdOf } from '../host/web/frame-address';
import { pictureUrl } from './addresses';
import { fillWithHistory } from './learner/history';
import { Learner } from './learner/learner';
import { Teams } from './learner/teams';
import type { PushChannel } from './push';

/** The learners, by their account or, while signed out, by their phone. */
export class Learners {
  private _teams: Teams | null = null;
  private readonly _learners = new Map<string, Learner>();
  /** The learner of the last request from each phone. */
  private readonly _learnerByPhone = new Map<string, Learner>();

  constructor(private readonly _push: PushChannel) {}

  /**
   * Finds the learner on whose phone a web page is open. Null if it is open in a browser without a phone, or if the
   * phone has never sent a request.
   */
  ofPage(request: Request): Learner | null {
    if (request.headers.has('x-desk-device')) return this.of(request);
    return this._learnerByPhone.get(deviceIdOf(request.url) ?? '') ?? null;
  }

  /** Finds out who asks. An account that is new here takes over what was learned on its phone before the sign-in. */
  of({ headers }: Request): Learner {
    const device = headers.get('x-desk-device') ?? '';
    const account = headers.get('x-desk-user');
    const now = Number(headers.get('x-desk-clock') ?? Date.now());
    const zone = headers.get('x-desk-zone');
    // Sets the time zone of the phone that asks, for all days and times of the answer.
    if (zone) process.env.TZ = zone;
    const key = account ?? device;
    let learner = this._learners.get(key);
    if (!learner && account) {
      learner = this._learners.get(device);
      this._learners.delete(device);
    }
    if (!learner) {
      this._teams ??= new Teams(now);
      learner = new Learner(now, this._teams);
      if (!headers.has('x-desk-newcomer')) fillWithHistory(learner);
    }
    learner.now = now;
    learner.wallet.refundOldWithdrawals(now);
    if (account) learner.wallet.giveWelcomeGift(now);
    learner.id = BigInt(account ?? 0);
    learner.name ||= account ? `用户${account.slice(-4)}` : '';
    learner.avatar ||= pictureUrl('avatar.png');
    learner.notify = (type, payload) => {
      // `now` only moves on with a learner's own requests, so take the latest of all learners.
      const time = Math.max(...[...this._learners.values()].map((each) => each.now));
      learner.messages.push(this._push.composeMessage(learner, time, type, payload));
      for (const [phone, owner] of this._learnerByPhone) if (owner === learner) this.deliver(phone);
    };
    learner.allLearners = () => [...this._learners.values()];
    this._learners.set(key, learner);
    this._learnerByPhone.set(device, learner);
    return learner;
  }

  /** Sends the learner on a phone the messages that wait for them, if the phone is connected. */
  deliver(device: string): void {
    const messages = this._learnerByPhone.get(device)?.messages ?? [];
    while (messages[0] && this._push.send(device, messages[0])) messages.shift();
  }
}
