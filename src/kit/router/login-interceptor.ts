import type { IInterceptor } from '~/toolkit/router/intercept-manager';
import { type RouteParams, UriUtil } from '~/toolkit/router/uri-util';
import type { BuildContext } from '~/toolkit/widget';
import { LoginInterceptModel } from './login-intercept-model';
import type { RouteName } from './routes';

const loginRules: Record<string, LoginInterceptModel> = {
  '//attendance': new LoginInterceptModel(true, 'study_others'),
  '//my_team': new LoginInterceptModel(true, 'study_others'),
  '//invite_code': new LoginInterceptModel(true, 'study_others'),
} satisfies { [Name in RouteName]?: LoginInterceptModel };

/** Asks for a sign-in before pages that need one. A rule that the caller gives takes the place of the listed one. */
export class LoginInterceptor implements IInterceptor {
  constructor(private readonly _checkLogin: (context: BuildContext, enterFrom: string) => Promise<boolean>) {}

  matchInterceptRules(url: string, params: RouteParams): boolean {
    return this._ruleOf(url, params)?.shouldCheckLogin ?? false;
  }

  onInterceptRoute(context: BuildContext, url: string, params: RouteParams): Promise<boolean> {
    return this._checkLogin(context, this._ruleOf(url, params)?.enterFrom ?? '');
  }

  private _ruleOf(url: string, params: RouteParams): LoginInterceptModel | undefined {
    const callerRule = params[LoginInterceptModel.key];
    if (callerRule instanceof LoginInterceptModel) return callerRule;
    // Finds the rule even if there are blanks around the address: its page opens in spite of them, too.
    return loginRules[UriUtil.getRealRouteUrl(url.trim())];
  }
}
