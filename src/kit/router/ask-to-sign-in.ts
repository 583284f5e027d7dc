import type { BuildContext } from '~/toolkit/widget';
import { ask } from '../dialogs/ask';
import { S } from '../texts';
import { KivoRouter } from './kivo-router';

/** Tells that the sign-in has expired, and leads to a new one. */
export async function askToSignIn(page: BuildContext): Promise<void> {
  const isWanted = await ask(page, { title: S.login.expired, positive: S.login.goToLogin });
  if (isWanted) await KivoRouter.jumpToLoginPage(page, 'session_expired');
}
