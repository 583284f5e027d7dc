import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';

export const noSignIn = -1;
/** The host may still be signed in to an account that the client has left. */
export const owedSignOut = -2;
/** Nothing has come of a sign-in in whose midst the client ended. The host may still complete it, but nobody waits for that. */
export const lateSignIn = -3;

/**
 * What may keep host and client apart: the type of a sign-in of which the host hasn't told the end, one that may only be
 * late, or a sign-out that it owes. The next run of the client finds it where this one ends meanwhile: for the host,
 * somebody else may be there by then.
 */
export const openSignIn = new Preference(SpKeys.openSignIn, noSignIn);
