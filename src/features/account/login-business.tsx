import { Outbox } from '~/data/outbox';
import { replyTimeout } from '~/data/reply';
import { changeAll } from '~/data/service-changes';
import { User, UserLoginType, UserThirdPlatformType, type UserUpdate } from '~/data/user';
import {
  Account,
  AccountError,
  type AccountRequestResult,
  type AccountSMSCodeType,
  type PhoneProof,
} from '~/host/account';
import { Connectivity } from '~/host/connectivity';
import { askToSignIn } from '~/kit/router/ask-to-sign-in';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { delay, within } from '~/toolkit/clock';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { LearnerChange, lateSignIn, noSignIn, owedSignOut, unsettledSignIn } from './learner-change';
import { sendNickname, updateUserProfile } from './profile-edits';
import { readProfile } from './read-profile';

/** How a request to the account service ended. */
export interface AccountOutcome extends AccountRequestResult {
  error: AccountError | null;
  /** The account as it is after a success; null if that wasn't asked for. */
  profile: UserUpdate | null;
}

/** The fields of a sign-in that the client knows without asking the host. */
type SignInFields = UserUpdate & { loginType: UserLoginType };

const expiredSessionCodes = ['session_expired', '-5011'];
/** Milliseconds until the client tries again what the host couldn't do, such as a sign-out. */
const retryDelay = 5000;
/** Milliseconds between checks whether a sign-in from this run is still under way. */
const signInCheckInterval = 1000;
/** The most milliseconds that a sign-in waits until the phone has stored it, which the phone may never confirm. */
const storeTimeout = 1000;

/**
 * Signs learners in and out, and keeps `User` in step with their accounts. An outcome is null if the caller has nothing
 * more to do after a success, such as when its page has closed or another learner has signed in meanwhile.
 */
export const LoginBusiness = {
  sendSMSCode: (phone: string, codeType: AccountSMSCodeType, captcha: string | null) =>
    outcomeOf(Account.sendSMSCode(phone, codeType, captcha)),

  loginWithSMSCode: (page: BuildContext, proof: PhoneProof) =>
    signIn(page, () => Account.loginWithPhoneAndSMSCode(proof), {
      loginType: UserLoginType.phone,
      fullPhoneNum: proof.phone,
    }),

  loginWithWechat: (page: BuildContext) =>
    signIn(page, () => Account.loginWithWechat(), { loginType: UserLoginType.wechat }),

  loginWithApple: (page: BuildContext) =>
    signIn(page, () => Account.loginWithApple(), { loginType: UserLoginType.apple }),

  /** Completes the sign-in that the key belongs to. Without a key, gives a signed-in learner a phone number. */
  bindWithPhone(page: BuildContext, proof: PhoneProof, profileKey: string): Promise<AccountOutcome | null> {
    const request = () => Account.bindPhoneWithPhone(proof, profileKey);
    return profileKey
      ? signIn(page, request, phoneSignInFields(proof))
      : changeAccount(request(), phoneSignInFields(proof));
  },

  changeToPhone: (proof: PhoneProof) => changeAccount(Account.changePhoneNumber(proof), phoneSignInFields(proof)),

  async bindWechat({ isBind = true } = {}): Promise<AccountOutcome | null> {
    const isSameLearner = User.instance.watchLearner();
    const outcome = await outcomeOf(isBind ? Account.bindWechat() : Account.unbindWechat());
    if (!outcome.success) return outcome;
    if (!isBind) {
      if (!isSameLearner()) return null;
      await User.instance.updateWithRemoveThirdPlatform(UserThirdPlatformType.wexin);
      return outcome;
    }
    // WeChat is linked by now, even if the account can't be read. The account is then read at the next start.
    const profile = await loadProfile().catch(() => null);
    if (!isSameLearner()) return null;
    if (profile) void User.instance.update({ isLoggedIn: true, ...profile, loginType: UserLoginType.wechat });
    return outcome;
  },

  updateUserProfile,
  sendNickname,

  /** Signs the learner out. If the host says that the session has expired, that counts as signed out, too. */
  logout(): Promise<AccountOutcome | null> {
    const end = signOut(async () => {
      const isSameLearner = User.instance.watchLearner();
      const outcome = await outcomeOf(Account.logout());
      if (!outcome.success && !hasExpired(outcome.error)) return outcome;
      if (!isSameLearner()) return null;
      await User.instance.update({ isLoggedIn: false });
      return { ...outcome, success: true, error: null };
    });
    void Outbox.instance.holdUntil(lastSignOut);
    return end;
  },

  /** Signs out in the client at once, and has the host follow as soon as it can. */
  async endSession(): Promise<void> {
    void Outbox.instance.holdUntil(waitForHost(signHostOut()));
    await User.instance.update({ isLoggedIn: false });
  },

  /**
   * Settles a sign-in or sign-out that an earlier run of the client has left open, so that host and client have the
   * same learner.
   */
  async settleEarlierSignIn(): Promise<void> {
    await User.instance.initialize();
    const unsettled = unsettledSignIn.value;
    if (unsettled === owedSignOut.kind) return waitForHost(signHostOut());
    // Takes a late sign-in for one by WeChat, since only that leads the learner away from the client.
    const loginType = unsettled === lateSignIn.kind ? UserLoginType.wechat : unsettled;
    void lateSignIn.begin();
    followLateSignIns(loginType);
    const end = takeOverHostAccount(loginType);
    if (unsettled !== lateSignIn.kind) await waitForHost(end);
  },

  /** Keeps the session alive. If it has expired, signs the learner out, and asks them to sign in again. */
  async renewAccountSession(page: BuildContext): Promise<void> {
    // An open sign-in is settled by `settleEarlierSignIn`, which loads the profile, too.
    if (!(await User.instance.isLogin()) || unsettledSignIn.value !== noSignIn) return;
    const isSameLearner = User.instance.watchLearner();
    let isRenewed = false;
    try {
      await Account.renewAccountSession();
      isRenewed = true;
      // The other fields stay, since the learner may have changed them in the client.
      const { phone, userId, thirdPlatforms } = await loadProfile();
      if (isSameLearner()) await User.instance.update({ isLoggedIn: true, phone, userId, thirdPlatforms });
    } catch (error) {
      // Only an expired session ends here. One that just can't be renewed now may still be valid. If it was renewed and
      // only the profile didn't load, the error is thrown on, to be reported.
      if (!hasExpired(error) && isRenewed) throw error;
      if (!hasExpired(error) || !isSameLearner()) return;
      void LoginBusiness.endSession();
      if ((await onceUncovered(page)) && !User.instance.isLoggedIn) await askToSignIn(page);
    }
  },
};

const phoneSignInFields = (proof: PhoneProof): SignInFields => ({
  loginType: User.instance.loginType ?? UserLoginType.wechat,
  fullPhoneNum: proof.phone,
});

/** Fails if the host refuses or doesn't answer. */
async function loadProfile(): Promise<UserUpdate> {
  const profile = await within(replyTimeout, Account.getUserProfile());
  if (!profile) throw new Error('The host tells nothing of the account');
  return readProfile(profile);
}

/**
 * Waits until the host has the same learner as the client. Before that, the outbox could send in another learner's
 * name. But nobody can study while the outbox waits, so with a network this gives up after about 20 seconds. The client
 * goes on asking the host.
 */
async function waitForHost(end: Promise<void>): Promise<void> {
  let timeLeft = replyTimeout;
  while (timeLeft > 0 && (await within(retryDelay, end)) === null) {
    // Without a network the time starts again, since nothing is sent anyway.
    timeLeft = (await Connectivity.checkOrNone()) === 'none' ? replyTimeout : timeLeft - retryDelay;
  }
}

const signOutQueue = new AsyncMutex();

/**
 * Asks the host to sign out, again and again until it has, and at once when the network comes back. It doesn't ask
 * while somebody signs in: if that succeeds, the host needn't sign out any more.
 */
function signHostOut(): Promise<void> {
  void owedSignOut.begin();
  return signOutQueue.run(async () => {
    let askAgain = () => {};
    const stopListening = Connectivity.listen(() => askAgain());
    void owedSignOut.ended.then(() => askAgain());
    while (owedSignOut.isOpen) {
      const isSignedOut = !LearnerChange.isSigningIn && (await signOut(askForSignOut));
      if (!isSignedOut) await within(retryDelay, new Promise<void>((resolve) => (askAgain = resolve)));
    }
    stopListening();
  });
}

/** Asks the host to sign out, and tells whether it has. */
async function askForSignOut(): Promise<boolean> {
  const outcome = await within(replyTimeout, outcomeOf(Account.logout()));
  const isSignedOut = outcome?.success || hasExpired(outcome?.error) || Account.isSignedIn.value === false;
  if (isSignedOut) {
    owedSignOut.end();
    // If the outbox has stopped waiting for this sign-out, pages may have loaded the data of the learner who has left. So
    // they load again.
    if (!Outbox.instance.isHeld) changeAll();
  }
  return isSignedOut;
}

/**
 * Takes over the account that is signed in at the host, which may have finished a sign-in after the client was closed.
 */
async function takeOverHostAccount(loginType: number): Promise<void> {
  // The host may never tell of a sign-in that a guest has given up. So the next start doesn't wait for it again.
  const change = new LearnerChange(User.instance.isLoggedIn ? loginType : lateSignIn.kind);
  void change.begin();
  const profile = await askWhoIsSignedIn();
  if (profile.userId && profile.userId !== User.instance.userId) {
    lateSignIn.end();
    await User.instance.update({ isLoggedIn: true, ...profile, loginType });
  }
  change.end();
}

/**
 * Takes over a sign-in that an earlier run of the client began and the host reports only now: an iPhone may end the
 * client while the learner is in WeChat.
 */
function followLateSignIns(loginType: number): void {
  Account.isSignedIn.addListener(async () => {
    if (!Account.isSignedIn.value) return;
    // The host may be reporting a sign-in that the learner began in this run. That one finishes by itself, so it gets
    // time to do so.
    do await delay(signInCheckInterval);
    while (LearnerChange.isSigningIn);
    // The outbox goes on sending while `takeOverHostAccount` asks who is signed in: many hosts report a sign-in more
    // than once, so it may be the same learner.
    if (lateSignIn.isOpen) void takeOverHostAccount(loginType);
  });
}

/**
 * The profile of the learner who is signed in at the host; empty if nobody is. Asks again until the host has answered
 * without a sign-in or sign-out in the meantime.
 */
async function askWhoIsSignedIn(): Promise<UserUpdate> {
  for (;;) {
    // If the host still has to sign out, whoever is signed in there is about to leave, and counts as nobody.
    if (owedSignOut.isOpen) return {};
    const isSameLearner = User.instance.watchLearner();
    const awaitedSignOut = lastSignOut;
    await awaitedSignOut;
    const profile = await loadProfile().catch((error) => (hasExpired(error) ? {} : null));
    if (profile && isSameLearner() && awaitedSignOut === lastSignOut && !LearnerChange.isSigningIn) return profile;
    await delay(retryDelay);
  }
}

const hasExpired = (error: unknown) => error instanceof AccountError && expiredSessionCodes.includes(error.code);

/** Waits for a request and, after a success, for the account as it is then. */
async function outcomeOf(
  request: Promise<AccountRequestResult>,
  load: () => Promise<UserUpdate | null> = async () => null,
): Promise<AccountOutcome> {
  try {
    const result = await request;
    return { ...result, error: null, profile: result.success ? await load() : null };
  } catch (failure) {
    console.log(`LoginBusiness: ${failure}`);
    const error = failure instanceof AccountError ? failure : null;
    return { success: false, captchaImageData: error?.captchaImageData ?? null, error, profile: null };
  }
}

async function changeAccount(request: Promise<AccountRequestResult>, update: UserUpdate) {
  const isSameLearner = User.instance.watchLearner();
  const outcome = await outcomeOf(request, loadProfile);
  if (!outcome.profile) return outcome;
  if (!isSameLearner()) return null;
  void User.instance.update({ isLoggedIn: true, ...outcome.profile, ...update });
  return outcome;
}

let lastSignOut: Promise<unknown> = Promise.resolve();

/**
 * Runs a sign-out. The next sign-in waits for its end, for 20 seconds at most, since a late sign-out would end the new
 * account's session too.
 */
function signOut<T>(work: () => Promise<T>): Promise<T> {
  const result = work();
  lastSignOut = within(replyTimeout, result);
  return result;
}

/**
 * Signs a learner in. The outbox sends nothing until that has ended or the page is closed, since the host may already
 * have another learner than the client.
 */
async function signIn(page: BuildContext, ask: () => Promise<AccountRequestResult>, update: SignInFields) {
  const user = User.instance;
  const isSameLearner = user.watchLearner();
  const change = new LearnerChange(update.loginType, page);
  // If the phone gave its preferences late, `settleEarlierSignIn` has missed the sign-out that an earlier run owes.
  if (unsettledSignIn.value === owedSignOut.kind) void owedSignOut.begin();
  const isStored = change.begin();
  // The outbox stops waiting once the page is closed, since the host may never answer such a sign-in.
  void Outbox.instance.holdUntil(Promise.race([change.ended, routeOf(page)?.popped]));
  // The phone stores the sign-in first, since the client may end before that does.
  const request = lastSignOut.then(() => within(storeTimeout, isStored)).then(ask);
  const answer = await outcomeOf(request);
  if (!answer.success) {
    change.end();
    return answer;
  }
  change.take();
  // The host has the new account from now on, so the outbox waits even if the page is closed.
  void Outbox.instance.holdUntil(change.ended);
  const outcome = await outcomeOf(request, () => Promise.race([loadProfile(), change.ended.then(() => null)]));
  // The host has taken a later sign-in in place of this one. So this one has failed, unless the later one has signed
  // the learner in or is still under way.
  if (!change.isOpen) return LearnerChange.isSigningIn || user.isLoggedIn ? null : { ...answer, success: false };
  const { profile } = outcome;
  // The learner may have closed this sign-in's page and signed in by another one meanwhile. The host now has the
  // account of this sign-in, so the client changes to it, too.
  if (profile && (routeOf(page)?.isActive || (user.isLoggedIn && profile.phone))) {
    owedSignOut.end();
    const wasSameLearner = isSameLearner();
    void user.update({ isLoggedIn: true, ...profile, ...update }).then(() => change.end());
    return wasSameLearner ? outcome : null;
  }
  // The host has to sign out again, since the client doesn't use that account.
  void LoginBusiness.endSession();
  change.end();
  return profile ? null : outcome;
}
