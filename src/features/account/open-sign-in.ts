import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';

export const noSignIn = -1;

/**
 * The type of a sign-in of which the host hasn't told the end. The next run of the client finds it where this one ends
 * meanwhile: for the host, somebody else may be there by then.
 */
export const openSignIn = new Preference(SpKeys.openSignIn, noSignIn);
