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
import { Signal } from '~/toolkit/signal';
import type { BuildContext } from '~/toolkit/widget';
import { lateSignIn, noSignIn, owedSignOut, unsettledSignIn } from './open-sign-in';
import { sendNickname, updateUserProfile } from './profile-edits';
import { readProfile } from './read-profile';

/** How a request to the account service ended. */
export interface AccountOutcome extends AccountRequestResult {
  error: AccountError | null;
}

/** The fields of a sign-in that the client knows without asking the host. */
type SignInFields = UserUpdate & { loginType: UserLoginType };

const expiredSessionCodes = ['session_expired', '-5011'];
/** Milliseconds until the client tries again what the host couldn't do, such as a sign-out. */
const retryDelay = 5000;
/** Milliseconds between checks whether a sign-in from this run is still under way. */
const signInCheckInterval = 1000;
/** The most milliseconds that a sign-in waits for the phone to store `unsettledSignIn`, which it may never confirm. */
const storeTimeout = 1000;

let lastSignOut: Promise<unknown> = Promise.resolve();
/** The pages of the sign-ins under way; null stands for one that an earlier run of the client began. */
const pendingSignIns: (BuildContext | null)[] = [];
/** Whether the host may still complete a sign-in that an earlier run of the client began. */
let mayLateSignInCome = false;
/** Completes when the host takes another sign-in. From then on, the profile of the one before it doesn't count. */
let newerSignInTaken = new Signal();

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
    unsettledSignIn.value = owedSignOut;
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
    if (unsettled === owedSignOut) return waitForHost(signHostOut());
    mayLateSignInCome = true;
    // The host may never tell of a sign-in that a guest has given up. So the next start doesn't wait for it again.
    if (!User.instance.isLoggedIn) markSignInSettled();
    // Takes a late sign-in for one by WeChat, since only that leads the learner away from the client.
    const loginType = unsettled === lateSignIn ? UserLoginType.wechat : unsettled;
    followLateSignIns(loginType);
    const end = takeOverHostAccount(loginType);
    if (unsettled !== lateSignIn) await waitForHost(end);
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

/** Gives null as soon as the host takes a later sign-in. */
async function loadProfileIfLast(): Promise<UserUpdate | null> {
  newerSignInTaken.complete();
  newerSignInTaken = new Signal();
  return (await Promise.race([loadProfile(), newerSignInTaken.reached])) ?? null;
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
const signHostOut = () =>
  signOutQueue.run(async () => {
    let askAgain = () => {};
    const stopListening = Connectivity.listen(() => askAgain());
    const stopFollowing = unsettledSignIn.subscribe(() => askAgain());
    while (unsettledSignIn.value === owedSignOut) {
      const isSignedOut = !isSigningIn() && (await signOut(askForSignOut));
      if (!isSignedOut) await within(retryDelay, new Promise<void>((resolve) => (askAgain = resolve)));
    }
    stopListening();
    stopFollowing();
  });

/** Asks the host to sign out, and tells whether it has. */
async function askForSignOut(): Promise<boolean> {
  const outcome = await within(replyTimeout, outcomeOf(Account.logout()));
  const isSignedOut = outcome?.success || hasExpired(outcome?.error) || Account.isSignedIn.value === false;
  if (isSignedOut) {
    unsettledSignIn.value = noSignIn;
    // If the outbox has stopped waiting for this sign-out, pages may have loaded the data of the learner who has left. So
    // they load again.
    if (!Outbox.instance.isHeld) changeAll();
  }
  return isSignedOut;
}

/**
 * Takes over the account that is signed in at the host, which may have finished a sign-in after the client was closed.
 * Until the host names the account, the sign-in counts as pending.
 */
async function takeOverHostAccount(loginType: number): Promise<void> {
  pendingSignIns.push(null);
  const profile = await askWhoIsSignedIn();
  const isAnotherLearner = profile.userId && profile.userId !== User.instance.userId;
  if (isAnotherLearner) {
    mayLateSignInCome = false;
    await User.instance.update({ isLoggedIn: true, ...profile, loginType });
  }
  pendingSignIns.splice(pendingSignIns.indexOf(null), 1);
  markSignInSettled();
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
    while (isSigningIn());
    // The outbox goes on sending while `takeOverHostAccount` asks who is signed in: many hosts report a sign-in more
    // than once, so it may be the same learner.
    if (mayLateSignInCome) void takeOverHostAccount(loginType);
  });
}

/**
 * The profile of the learner who is signed in at the host; empty if nobody is. Asks again until the host has answered
 * without a sign-in or sign-out in the meantime.
 */
async function askWhoIsSignedIn(): Promise<UserUpdate> {
  for (;;) {
    // If the host still has to sign out, whoever is signed in there is about to leave, and counts as nobody.
    if (unsettledSignIn.value === owedSignOut) return {};
    const isSameLearner = User.instance.watchLearner();
    const awaitedSignOut = lastSignOut;
    await awaitedSignOut;
    const profile = await loadProfile().catch((error) => (hasExpired(error) ? {} : null));
    if (profile && isSameLearner() && awaitedSignOut === lastSignOut && !isSigningIn()) return profile;
    await delay(retryDelay);
  }
}

/** Whether a sign-in of this run is under way, on a page that is still open. */
const isSigningIn = () => pendingSignIns.some((page) => page && routeOf(page)?.isActive);

const hasExpired = (error: unknown) => error instanceof AccountError && expiredSessionCodes.includes(error.code);

async function outcomeOf(request: Promise<AccountRequestResult>): Promise<AccountOutcome> {
  try {
    return { ...(await request), error: null };
  } catch (failure) {
    console.log(`LoginBusiness: ${failure}`);
    const error = failure instanceof AccountError ? failure : null;
    return { success: false, captchaImageData: error?.captchaImageData ?? null, error };
  }
}

/** Waits for a request, and after a success also loads the account as it is now. */
async function outcomeWithProfile(
  request: Promise<AccountRequestResult>,
  load: () => Promise<UserUpdate | null> = loadProfile,
): Promise<[outcome: AccountOutcome, profile: UserUpdate | null]> {
  let profile: UserUpdate | null = null;
  const complete = async () => {
    const result = await request;
    if (result.success) profile = await load();
    return result;
  };
  return [await outcomeOf(complete()), profile];
}

async function changeAccount(request: Promise<AccountRequestResult>, update: UserUpdate) {
  const isSameLearner = User.instance.watchLearner();
  const [outcome, profile] = await outcomeWithProfile(request);
  if (!profile) return outcome;
  if (!isSameLearner()) return null;
  void User.instance.update({ isLoggedIn: true, ...profile, ...update });
  return outcome;
}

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
function signIn(page: BuildContext, ask: () => Promise<AccountRequestResult>, update: SignInFields) {
  const request = lastSignOut.then(async () => {
    // `unsettledSignIn` is stored first, since the client may end before the sign-in does. An owed sign-out stays
    // stored instead: the host may still have the account that the learner has left.
    if (unsettledSignIn.value !== owedSignOut) await within(storeTimeout, unsettledSignIn.save(update.loginType));
    return ask();
  });
  const end = completeSignIn(page, request, update);
  // The outbox stops waiting once the page is closed, since the host may never answer such a sign-in.
  void Outbox.instance.holdUntil(Promise.race([end, routeOf(page)?.popped]));
  void request.then(
    () => Outbox.instance.holdUntil(end),
    () => {},
  );
  return end;
}

async function completeSignIn(page: BuildContext, request: Promise<AccountRequestResult>, update: SignInFields) {
  const isSameLearner = User.instance.watchLearner();
  pendingSignIns.push(page);
  const [outcome, profile] = await outcomeWithProfile(request, loadProfileIfLast);
  pendingSignIns.splice(pendingSignIns.indexOf(page), 1);
  const user = User.instance;
  if (outcome.success && !profile) {
    markSignInSettled();
    // The host has taken a later sign-in in place of this one. So this one has failed, unless the later one has signed
    // the learner in or is still under way.
    return isSigningIn() || user.isLoggedIn ? null : { ...outcome, success: false };
  }
  // The learner may have closed this sign-in's page and signed in by another one meanwhile. The host now has the
  // account of this sign-in, so the client changes to it, too.
  if (profile && (routeOf(page)?.isActive || (user.isLoggedIn && profile.phone))) {
    unsettledSignIn.value = update.loginType;
    const wasSameLearner = isSameLearner();
    void user.update({ isLoggedIn: true, ...profile, ...update }).then(markSignInSettled);
    return wasSameLearner ? outcome : null;
  }
  // If the host has taken the sign-in, it has to sign out again, since the client doesn't use that account.
  const isTaken = (await request.catch(() => null))?.success;
  if (isTaken) void LoginBusiness.endSession();
  else markSignInSettled();
  return profile ? null : outcome;
}

/**
 * Sets `unsettledSignIn` to `noSignIn`, unless another sign-in is pending or the host still has to sign out. If nobody
 * is signed in, and the host may still complete a sign-in from before the client's restart, sets it to `lateSignIn`.
 */
function markSignInSettled(): void {
  if (pendingSignIns.length || unsettledSignIn.value === owedSignOut) return;
  unsettledSignIn.value = mayLateSignInCome && !User.instance.isLoggedIn ? lateSignIn : noSignIn;
}
