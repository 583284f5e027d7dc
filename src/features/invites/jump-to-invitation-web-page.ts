import { KivoRouter } from '~/kit/router/kivo-router';
import type { Routes } from '~/kit/router/routes';
import type { BuildContext } from '~/toolkit/widget';

/** Opens the service's page for inviting friends, if the service named one. */
export function jumpToInvitationWebPage(
  context: BuildContext,
  schema: string | undefined,
  enterFrom: string,
  { popCurrent = false }: { popCurrent?: boolean } = {},
): void {
  if (!schema) return;
  const params: Partial<Routes['//webview']> = {
    log_content: 'invite_friends',
    log_enter_from: enterFrom,
    enable_intercept_back_press: false,
  };
  void KivoRouter.openLink(context, schema, {
    params,
    navigatorType: popCurrent ? 'pushReplacement' : 'push',
  });
}
