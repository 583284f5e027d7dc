import type { BuildContext } from '~/toolkit/widget';
import { ask } from '../dialogs/ask';
import { KivoRouter } from './kivo-router';

/** Tells the learner that the sign-in has expired, and offers to sign in again. */
export async function askToSignIn(page: BuildContext): Promise<void> {
  const isWanted = await ask(page, { title: '登录状态已过期，请重新登录', positive: '去登录' });
  if (isWanted) await KivoRouter.jumpToLoginPage(page, 'session_expired');
}
