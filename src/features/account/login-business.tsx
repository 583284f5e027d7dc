import { Outbox } from '~/data/outbox';
import { lostAfter } from '~/data/reply';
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
import { lateSignIn, noSignIn, openSignIn, owedSignOut } from './open-sign-in';
import { giveName, updateUserProfile } from './profile-edits';
import { readProfile } from './read-profile';

/** How a request to the account service ended. */
export interface AccountOutcome extends AccountRequestResult {
  error: AccountError | null;
}

/** What the client knows of a sign-in by itself. */
type SignIn = UserUpdate & { loginType: UserLoginType };

const expiredSession = ['session_expired', '-5011'];
/** So long after a failure the client asks the host again. */
const askAgainAfter = 5000;
/** A sign-in of this run ends so soon after the host has told of it. */
const ownEnd = 1000;
/** A phone that hasn't stored a note by then may never say that it has. */
const notePatience = 1000;

let lastSignOut: Promise<unknown> = Promise.resolve();
/** Each sign-in that the host hasn't answered, by its page; null for one that an earlier run of the client began. */
const pendingSignIns: (BuildContext | null)[] = [];
/** Whether the host may still complete a sign-in that an earlier run of the client began. */
let mayOneBeLate = false;
/** Comes when the host takes another sign-in, after which the profile of the one before it doesn't count any more. */
let laterSignIn = new Signal();

/**
 * Signs learners in and out, and keeps `User` in step with their accounts. A success that comes too late, because
 * another learner has come or the page that wanted it has closed, gives null.
 */
export const LoginBusiness = {
  sendSMSCode: (phone: string, codeType: AccountSMSCodeType, captcha: string | null) =>
    settle(Account.sendSMSCode(phone, codeType, captcha)),

  loginWithSMSCode: (page: BuildContext, proof: PhoneProof) =>
    signIn(page, () => Account.loginWithPhoneAndSMSCode(proof), {
      loginType: UserLoginType.phone,
      fullPhoneNum: proof.phone,
    }),

  loginWithWechat: (page: BuildContext) =>
    signIn(page, () => Account.loginWithWechat(), { loginType: UserLoginType.wechat }),

  loginWithApple: (page: BuildContext) =>
    signIn(page, () => Account.loginWithApple(), { loginType: UserLoginType.apple }),

  /** Completes the WeChat sign-in that the key belongs to; without one, it is for a learner who is signed in. */
  bindWithPhone(page: BuildContext, proof: PhoneProof, profileKey: string): Promise<AccountOutcome | null> {
    const request = () => Account.bindPhoneWithPhone(proof, profileKey);
    return profileKey ? signIn(page, request, withPhone(proof)) : changeAccount(request(), withPhone(proof));
  },

  changeToPhone: (proof: PhoneProof) => changeAccount(Account.changePhoneNumber(proof), withPhone(proof)),

  async bindWechat({ isBind = true } = {}): Promise<AccountOutcome | null> {
    const isSameLearner = User.instance.watchLearner();
    const outcome = await settle(isBind ? Account.bindWechat() : Account.unbindWechat());
    if (!outcome.success) return outcome;
    if (!isBind) {
      if (!isSameLearner()) return null;
      await User.instance.updateWithRemoveThirdPlatform(UserThirdPlatformType.wexin);
      return outcome;
    }
    // Bound is bound. An account that can't be read now is read at the next start.
    const profile = await loadProfile().catch(() => null);
    if (!isSameLearner()) return null;
    if (profile) void User.instance.update({ isLoggedIn: true, ...profile, loginType: UserLoginType.wechat });
    return outcome;
  },

  updateUserProfile,
  giveName,

  /** A session that has expired already is as good as ended. */
  logout(): Promise<AccountOutcome | null> {
    const end = signOut(async () => {
      const isSameLearner = User.instance.watchLearner();
      const outcome = await settle(Account.logout());
      if (!outcome.success && !hasExpired(outcome.error)) return outcome;
      if (!isSameLearner()) return null;
      await User.instance.update({ isLoggedIn: false });
      return { ...outcome, success: true, error: null };
    });
    void Outbox.instance.holdUntil(lastSignOut);
    return end;
  },

  /** Signs out on this phone at once, and has the host follow as soon as it can. */
  async endSession(): Promise<void> {
    openSignIn.value = owedSignOut;
    void Outbox.instance.holdUntil(waitForHost(signHostOut()));
    await User.instance.update({ isLoggedIn: false });
  },

  /** Brings host and client together where an earlier run of the client has left them apart. */
  async takeUpSignIn(): Promise<void> {
    await User.instance.initialize();
    const open = openSignIn.value;
    if (open === owedSignOut) return waitForHost(signHostOut());
    mayOneBeLate = true;
    // The host may never tell of a sign-in that a guest has given up. So the next start doesn't wait for it again.
    if (!User.instance.isLoggedIn) closeSignIn();
    // Only WeChat leads away from the client, so that one may be late.
    const loginType = open === lateSignIn ? UserLoginType.wechat : open;
    followLateSignIns(loginType);
    const end = followHost(loginType);
    if (open !== lateSignIn) await waitForHost(end);
  },

  /** Keeps the sign-in alive. One that has expired ends here, and the page asks for a new one. */
  async renewAccountSession(page: BuildContext): Promise<void> {
    // An open sign-in is taken up first, and brings all that this would.
    if (!(await User.instance.isLogin()) || openSignIn.value !== noSignIn) return;
    const isSameLearner = User.instance.watchLearner();
    let isRenewed = false;
    try {
      await Account.renewAccountSession();
      isRenewed = true;
      // What the learner has changed in the client itself stays.
      const { phone, userId, thirdPlatforms } = await loadProfile();
      if (isSameLearner()) await User.instance.update({ isLoggedIn: true, phone, userId, thirdPlatforms });
    } catch (error) {
      // One that can't be renewed now may still hold.
      if (!hasExpired(error) && isRenewed) throw error;
      if (!hasExpired(error) || !isSameLearner()) return;
      void LoginBusiness.endSession();
      if ((await onceUncovered(page)) && !User.instance.isLoggedIn) await askToSignIn(page);
    }
  },
};

const withPhone = (proof: PhoneProof): SignIn => ({
  loginType: User.instance.loginType ?? UserLoginType.wechat,
  fullPhoneNum: proof.phone,
});

/** Fails as well where the host keeps silent. */
async function loadProfile(): Promise<UserUpdate> {
  const profile = await within(lostAfter, Account.getUserProfile());
  if (!profile) throw new Error('The host tells nothing of the account');
  return readProfile(profile);
}

/** Gives null as soon as the host takes a later sign-in. */
async function loadProfileIfLast(): Promise<UserUpdate | null> {
  laterSignIn.complete();
  laterSignIn = new Signal();
  return (await Promise.race([loadProfile(), laterSignIn.reached])) ?? null;
}

/**
 * Waits until host and client are at one. Before, what is sent may go out in a wrong name. But nobody can study while
 * nothing is sent, so this ends as well where the host fails for long, and the client goes on asking.
 */
async function waitForHost(end: Promise<void>): Promise<void> {
  let patience = lostAfter;
  while (patience > 0 && (await within(askAgainAfter, end)) === null) {
    // Without a network nothing is sent anyway.
    patience = (await Connectivity.checkOrNone()) === 'none' ? lostAfter : patience - askAgainAfter;
  }
}

const owedSignOuts = new AsyncMutex();

/**
 * Asks until the host has signed out, and at once when the network comes back. A sign-in goes first, and one that succeeds
 * makes this needless.
 */
const signHostOut = () =>
  owedSignOuts.run(async () => {
    let askAgain = () => {};
    const stop = Connectivity.listen(() => askAgain());
    const stopFollowing = openSignIn.subscribe(() => askAgain());
    while (openSignIn.value === owedSignOut) {
      const isSignedOut = !isSigningIn() && (await signOut(askForSignOut));
      if (!isSignedOut) await within(askAgainAfter, new Promise<void>((resolve) => (askAgain = resolve)));
    }
    stop();
    stopFollowing();
  });

/** Tells whether the host has signed out. */
async function askForSignOut(): Promise<boolean> {
  const outcome = await within(lostAfter, settle(Account.logout()));
  const isSignedOut = outcome?.success || hasExpired(outcome?.error) || Account.isSignedIn.value === false;
  if (isSignedOut) {
    openSignIn.value = noSignIn;
    // What was loaded after the hold may be that of the learner who has left.
    if (!Outbox.instance.isHeld) changeAll();
  }
  return isSignedOut;
}

/**
 * Goes over to whoever is there after a sign-in in whose midst the client ended. Until the host tells, that sign-in is as
 * pending as any other.
 */
async function followHost(loginType: number): Promise<void> {
  pendingSignIns.push(null);
  const profile = await askWhoIsThere();
  const isAnother = profile.userId && profile.userId !== User.instance.userId;
  if (isAnother) {
    mayOneBeLate = false;
    await User.instance.update({ isLoggedIn: true, ...profile, loginType });
  }
  pendingSignIns.splice(pendingSignIns.indexOf(null), 1);
  closeSignIn();
}

/** An iPhone may end the client while the learner is in WeChat, and the host may know them only during the next run. */
function followLateSignIns(loginType: number): void {
  Account.isSignedIn.addListener(async () => {
    if (!Account.isSignedIn.value) return;
    // It may be one that has begun here since, which ends by itself, also where the learner has gone back from it.
    do await delay(ownEnd);
    while (isSigningIn());
    // Many a host repeats itself, and nothing waits for what may be no news.
    if (mayOneBeLate) void followHost(loginType);
  });
}

/** Asks until the host tells, and nobody signs in or out meanwhile. Where nobody is there, the profile is empty. */
async function askWhoIsThere(): Promise<UserUpdate> {
  for (;;) {
    // A sign-out is owed: whoever the host tells of is about to be signed out.
    if (openSignIn.value === owedSignOut) return {};
    const isSameLearner = User.instance.watchLearner();
    const signOut = lastSignOut;
    await signOut;
    const profile = await loadProfile().catch((error) => (hasExpired(error) ? {} : null));
    if (profile && isSameLearner() && signOut === lastSignOut && !isSigningIn()) return profile;
    await delay(askAgainAfter);
  }
}

/** Whether a sign-in is under way whose page is still open. */
const isSigningIn = () => pendingSignIns.some((page) => page && routeOf(page)?.isActive);

const hasExpired = (error: unknown) => error instanceof AccountError && expiredSession.includes(error.code);

async function settle(request: Promise<AccountRequestResult>): Promise<AccountOutcome> {
  try {
    return { ...(await request), error: null };
  } catch (failure) {
    console.log(`LoginBusiness: ${failure}`);
    const error = failure instanceof AccountError ? failure : null;
    return { success: false, captchaImageData: error?.captchaImageData ?? null, error };
  }
}

/** Waits for a success to be complete, which it is with the account as it has become. */
async function settleWithProfile(
  request: Promise<AccountRequestResult>,
  load: () => Promise<UserUpdate | null> = loadProfile,
): Promise<[outcome: AccountOutcome, profile: UserUpdate | null]> {
  let profile: UserUpdate | null = null;
  const complete = async () => {
    const result = await request;
    if (result.success) profile = await load();
    return result;
  };
  return [await settle(complete()), profile];
}

async function changeAccount(request: Promise<AccountRequestResult>, update: UserUpdate) {
  const isSameLearner = User.instance.watchLearner();
  const [outcome, profile] = await settleWithProfile(request);
  if (!profile) return outcome;
  if (!isSameLearner()) return null;
  void User.instance.update({ isLoggedIn: true, ...profile, ...update });
  return outcome;
}

/** Whoever signs in waits for it, since it would end the new account's session too. */
function signOut<T>(work: () => Promise<T>): Promise<T> {
  const result = work();
  lastSignOut = within(lostAfter, result);
  return result;
}

/** While host and client may show different learners, nothing is told in the name of either. */
function signIn(page: BuildContext, ask: () => Promise<AccountRequestResult>, update: SignIn) {
  const request = lastSignOut.then(async () => {
    // The client may end before it knows who is there. While a sign-out is owed, that may be the account to be left.
    if (openSignIn.value !== owedSignOut) await within(notePatience, openSignIn.save(update.loginType));
    return ask();
  });
  const end = completeSignIn(page, request, update);
  // The host may never answer a sign-in whose page the learner has closed.
  void Outbox.instance.holdUntil(Promise.race([end, routeOf(page)?.popped]));
  void request.then(
    () => Outbox.instance.holdUntil(end),
    () => {},
  );
  return end;
}

async function completeSignIn(page: BuildContext, request: Promise<AccountRequestResult>, update: SignIn) {
  const isSameLearner = User.instance.watchLearner();
  pendingSignIns.push(page);
  const [outcome, profile] = await settleWithProfile(request, loadProfileIfLast);
  pendingSignIns.splice(pendingSignIns.indexOf(page), 1);
  const user = User.instance;
  if (outcome.success && !profile) {
    closeSignIn();
    // Where nobody waits for the later one, that account is left as well.
    return isSigningIn() || user.isLoggedIn ? null : { ...outcome, success: false };
  }
  // Another sign-in may have been faster. The host has left that account for this one, and the client goes with it.
  if (profile && (routeOf(page)?.isActive || (user.isLoggedIn && profile.phone))) {
    openSignIn.value = update.loginType;
    const isFirst = isSameLearner();
    void user.update({ isLoggedIn: true, ...profile, ...update }).then(closeSignIn);
    return isFirst ? outcome : null;
  }
  // The host mustn't go on with an account that the learner doesn't see.
  const isTaken = (await request.catch(() => null))?.success;
  if (isTaken) void LoginBusiness.endSession();
  else closeSignIn();
  return profile ? null : outcome;
}

/** Host and client are at one, unless another sign-in is pending or a sign-out is owed. A guest's may still be late. */
function closeSignIn(): void {
  if (pendingSignIns.length || openSignIn.value === owedSignOut) return;
  openSignIn.value = mayOneBeLate && !User.instance.isLoggedIn ? lateSignIn : noSignIn;
}
