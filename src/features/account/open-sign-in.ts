import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';

export const noSignIn = -1;
/** The host may still be signed in to an account that the client has left. */
export const owedSignOut = -2;
/** The client ended during a sign-in. The host may still complete it, but nothing waits for that. */
export const lateSignIn = -3;

/**
 * A sign-in or sign-out that the host hasn't confirmed yet: the sign-in's `UserLoginType`, `lateSignIn` or
 * `owedSignOut`; else `noSignIn`. It is stored, so that the next run can settle it: until then the host may have
 * another learner signed in than the client.
 */
export const unsettledSignIn = new Preference(SpKeys.openSignIn, noSignIn);
