import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { routeOf } from '~/toolkit/navigation/route-view';
import { Signal } from '~/toolkit/signal';
import type { BuildContext } from '~/toolkit/widget';

export const noSignIn = -1;

/** The `kind` of the `LearnerChange` that the next run of the client has to settle, or `noSignIn`. */
export const unsettledSignIn = new Preference(SpKeys.openSignIn, noSignIn);

/** A sign-in or sign-out. While it is open, the host may have another learner signed in than the client. */
export class LearnerChange {
  /** The changes that are open, the oldest first, each with the signal that ends it. */
  private static readonly _open = new Map<LearnerChange, Signal>();
  private _isTaken = false;

  /** `kind` is the `UserLoginType` of a sign-in. Other changes have a number of their own, below `noSignIn`. */
  constructor(
    readonly kind: number,
    readonly page: BuildContext | null = null,
  ) {}

  /** Whether a sign-in is open whose page is still open, too. */
  static get isSigningIn(): boolean {
    return [...LearnerChange._open.keys()].some(({ page }) => page && routeOf(page)?.isActive);
  }

  get isOpen(): boolean {
    return LearnerChange._open.has(this);
  }

  /** Settles when the change ends, and at once if it isn't open. */
  get ended(): Promise<void> {
    return LearnerChange._open.get(this)?.reached ?? Promise.resolve();
  }

  /** Tells whether the phone has stored the change for the next run. */
  begin(): Promise<boolean> {
    if (!this.isOpen) LearnerChange._open.set(this, new Signal());
    return LearnerChange._store();
  }

  /** Notes that the host has taken this sign-in. That ends the one taken before, whose account the host has left. */
  take(): void {
    for (const change of LearnerChange._open.keys()) if (change._isTaken) change.end();
    this._isTaken = true;
  }

  end(): void {
    const end = LearnerChange._open.get(this);
    if (!end) return;
    LearnerChange._open.delete(this);
    end.complete();
    void LearnerChange._store();
  }

  /**
   * Has the phone store what the next run has to settle: an owed sign-out first, then the latest sign-in. A late sign-in
   * comes last, and counts only while nobody is signed in.
   */
  private static _store(): Promise<boolean> {
    const signIn = [...LearnerChange._open.keys()].findLast((change) => change !== lateSignIn);
    const late = lateSignIn.isOpen && !User.instance.isLoggedIn ? lateSignIn : null;
    const first = owedSignOut.isOpen ? owedSignOut : (signIn ?? late);
    return unsettledSignIn.save(first?.kind ?? noSignIn);
  }
}

/** The host may still be signed in to an account that the client has left. */
export const owedSignOut = new LearnerChange(-2);
/** The client ended during a sign-in. The host may still complete it, but nothing waits for that. */
export const lateSignIn = new LearnerChange(-3);
