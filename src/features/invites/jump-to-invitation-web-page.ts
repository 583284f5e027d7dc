import { KivoRouter } from '~/kit/router/kivo-router';
import type { RouteParams } from '~/toolkit/router/uri-util';
import type { BuildContext } from '~/toolkit/widget';

/** Opens the service's page for inviting friends, if the service named one. */
export function jumpToInvitationWebPage(
  context: BuildContext,
  schema: string | undefined,
  enterFrom: string,
  { params = {}, popCurrent = false }: { params?: RouteParams; popCurrent?: boolean } = {},
): void {
  if (!schema) return;
  params.log_content = 'invite_friends';
  params.log_enter_from = enterFrom;
  params.enable_intercept_back_press = false;
  void KivoRouter.navigatorPushBySchema(context, schema, {
    params,
    navigatorType: popCurrent ? 'pushReplacement' : 'push',
  });
}
