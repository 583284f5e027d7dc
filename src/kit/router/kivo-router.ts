import type { ReactNode } from 'react';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { UrlLauncher } from '~/host/url-launcher';
import { within } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import {
  type IRouterMapping,
  type NavigationOptions,
  type OpeningOptions,
  openRoute,
  RouteResult,
  SmartRouter,
} from '~/toolkit/router/smart-router';
import { UriUtil } from '~/toolkit/router/uri-util';
import { expectField, type Keyboard } from '~/toolkit/text/field-to-come';
import type { BuildContext } from '~/toolkit/widget';
import { clientScheme } from './client-scheme';
import { HomeTab, type HomeTabSwitchModel, homeTabSwitchNotifier } from './home-tabs';
import { LoginInterceptModel } from './login-intercept-model';
import { LoginInterceptor } from './login-interceptor';
import {
  type FadeOptions,
  fadeInAndOutRoute,
  fadeInRoute,
  gameHallRoute,
  gameHallRouteName,
  loginRouteName,
  pageRoute,
  risingRoute,
} from './route-builders';
import type { NoParams, RouteName, Routes } from './routes';

const tag = 'KivoRouter';

/**
 * Parameters that only the client's own code may give; in an address they are ignored. Else a link could hand over a
 * sign-in, have a unit learned anew, or begin a newcomer's first session.
 */
const reservedParams = [
  LoginInterceptModel.key,
  'profileKey',
  'is_relearn',
  'relearn_unit_id',
  'force_to_learn_unit_id',
  'is_new_user_landing',
];

/** The keyboards of pages that open with the focus in a text field. */
const keyboards: Record<string, Keyboard> = {
  '//search': 'text',
  '//invite_code': 'text',
  '//mobile_phone_bind': 'tel',
} satisfies { [Name in RouteName]?: Keyboard };

/**
 * Milliseconds that a page waits at most for the invitation to be credited after a sign-in. If it opened later, it
 * might cover something that the learner has begun meanwhile.
 */
const inviteTimeout = 1000;

/** What the router needs from `src/features/` and `src/app/`, from which it may not import. */
export interface RouterSetup {
  pages: IRouterMapping;
  /** A new home page that shows the tab of this name. */
  homePage(tab: string): ReactNode;
  /** The address of the service's web page that opens for a schema without a page. */
  notFoundAddress(schema: string): Promise<string>;
  /** Credits whoever invited the learner, once the learner has signed in. */
  bindInvite(): Promise<void>;
}

export interface LinkOptions extends NavigationOptions {
  loginInterceptModel?: LoginInterceptModel | undefined;
}

type SchemaPushOptions = Omit<LinkOptions, 'params'>;

/** The options of a page's opening. `params` may be left out only if the page can do without them. */
type WithParams<Options, Params> = NoParams extends Params
  ? [options?: Options & { params?: Params }]
  : [options: Options & { params: Params }];

let setup: RouterSetup;
let router: SmartRouter;

/**
 * Opens the client's pages. `context` is the widget that asks for one. Nothing opens if it is gone, or if the learner
 * has gone on to another page or tab meanwhile. Only a replacement of the widget's own page still opens then.
 */
export const KivoRouter = {
  init(given: RouterSetup): void {
    setup = given;
    router = new SmartRouter(clientScheme, given.pages, reservedParams)
      .configRouteBuilder(loginRouteName, (_context, page) => risingRoute(page))
      .configRouteBuilder(gameHallRouteName, (_context, page) => gameHallRoute(page))
      .configRouteAction('//browser', openInBrowser)
      .addInterceptor(new LoginInterceptor(KivoRouter.checkLogin));
  },

  /** Loads the code of a page that will probably be opened next. */
  prepare(route: RouteName): void {
    setup.pages.prepare?.(route);
  },

  prepareLink(address: string | undefined): void {
    setup.pages.prepare?.(UriUtil.getRealRouteUrl(address ?? ''));
  },

  /** Opens a page. Gives what it is closed with; a `RouteResult` or undefined if it didn't open. */
  navigatorPushBySchema<Name extends RouteName>(
    context: BuildContext,
    route: Name,
    ...[options]: WithParams<SchemaPushOptions, Routes[Name]>
  ): Promise<unknown> {
    return KivoRouter.openLink(context, route, options as LinkOptions);
  },

  /**
   * Opens an address from the service or a link. Gives what its page is closed with; a `RouteResult` or undefined if it
   * didn't open. For an address that leads nowhere, a web page opens that says so.
   */
  async openLink(context: BuildContext, address: string | undefined, options: LinkOptions = {}): Promise<unknown> {
    if (!Navigator.of(context) || !address) return undefined;
    const route = UriUtil.getRealRouteUrl(address.trim());
    if (route === '//main') return openFreshHomePage(context, 'learn');
    const keyboard = keyboards[route];
    if (keyboard) expectField(keyboard);
    // The learner may have to sign in first. That can remove the widget that `context` stands for, but not its page.
    const pageContext = PageOrTab.of(context);
    const { loginInterceptModel, ...navigation } = options;
    const params = navigation.params ?? {};
    if (loginInterceptModel) params[LoginInterceptModel.key] = loginInterceptModel;
    const outcome = await router.navigator(pageContext, address, { ...navigation, params });
    if (outcome === RouteResult.IntentNull || outcome === RouteResult.TargetNull) {
      await openNotFoundPage(pageContext, address, { ...navigation, params });
    }
    return outcome;
  },

  navigatorFadePushBySchema<Name extends RouteName>(
    context: BuildContext,
    route: Name,
    ...[options]: WithParams<SchemaPushOptions & FadeOptions, Routes[Name]>
  ): Promise<unknown> {
    return KivoRouter.openLink(context, route, {
      ...(options as LinkOptions),
      routeBuilder: (_context, page) => fadeInAndOutRoute(page, options),
    });
  },

  navigatorPushByWidget(
    context: BuildContext,
    page: ReactNode,
    options: OpeningOptions & Pick<NavigationOptions, 'routeBuilder'> = {},
  ): Promise<unknown> {
    return openRoute(context, options.routeBuilder?.(context, page) ?? pageRoute(page), options);
  },

  navigatorFadePushByWidget(
    context: BuildContext,
    page: ReactNode,
    options: OpeningOptions & FadeOptions = {},
  ): Promise<unknown> {
    return openRoute(context, fadeInAndOutRoute(page, options), options);
  },

  navigatorFadeInPushByWidget(
    context: BuildContext,
    page: ReactNode,
    options: OpeningOptions & FadeOptions = {},
  ): Promise<unknown> {
    return openRoute(context, fadeInRoute(page, options), options);
  },

  /** Goes back to the home page, or opens a fresh one if there is none. If `target` names a tab, that is shown. */
  navigatorBackToHome(context: BuildContext, target: HomeTabSwitchModel = {}): void {
    const navigator = Navigator.of(context);
    if (!navigator || PageOrTab.hasLearnerLeft(context)) return;
    // Without a listener, there is no home page: a new learner has begun with the welcome in its place.
    if (homeTabSwitchNotifier.hasListeners) navigator.popUntil((route) => route.isFirst);
    else void openFreshHomePage(context, HomeTab[target.targetTabIndex ?? HomeTab.learn]);
    homeTabSwitchNotifier.value = { shouldRefreshTargetTab: false, ...target };
  },

  /** Puts a fresh home page in the place of all that is open. */
  navigatorBackToHomeNewCreate(context: BuildContext, targetTabName = 'learn'): void {
    void openFreshHomePage(context, targetTabName);
  },

  /** Opens the login page; true means that the learner has signed in. */
  async jumpToLoginPage(
    context: BuildContext,
    enterFrom = '',
    { params = {}, shouldCallBind = true }: { params?: Routes['//login']; shouldCallBind?: boolean } = {},
  ): Promise<boolean> {
    params.log_enter_from = enterFrom;
    const isSignedIn = (await KivoRouter.navigatorPushBySchema(context, loginRouteName, { params })) === true;
    if (isSignedIn && shouldCallBind) {
      // If the invitation can't be credited, the learner is signed in all the same.
      const binding = setup.bindInvite().catch((error) => Alog.error(tag, `invite binding failed: ${error}`));
      await within(inviteTimeout, binding);
    }
    return isSignedIn;
  },

  /** True when somebody is signed in, if need be after a visit to the login page. */
  async checkLogin(context: BuildContext, enterFrom: string): Promise<boolean> {
    return (await User.instance.isLogin()) || KivoRouter.jumpToLoginPage(context, enterFrom);
  },
};

async function openFreshHomePage(context: BuildContext, tab: string): Promise<unknown> {
  return openRoute(context, pageRoute(setup.homePage(tab)), { navigatorType: 'pushAndRemoveUntil' });
}

async function openNotFoundPage(context: BuildContext, address: string, navigation: NavigationOptions): Promise<void> {
  Alog.info(tag, `KivoRouter schema url = ${UriUtil.withoutQuery(address)}`);
  const schema = UriUtil.completeUrl(clientScheme, address.trim());
  const params = Object.assign(navigation.params ?? {}, {
    url: await setup.notFoundAddress(schema),
    immersive_status_bar: '1',
    back_btn_color: 'black',
    back_btn_style: 'close',
    bounce_disable: '1',
  } satisfies Routes['//webview']);
  void router.navigator(context, '//webview', { ...navigation, params });
}

async function openInBrowser(_context: BuildContext, address: string): Promise<boolean> {
  const url = UriUtil.sliceUrlParams(address).web_url;
  if (!url) return false;
  void launch(url);
  return true;
}

/** Addresses that run something on the phone or read its files, which no link may do. */
const unsafeScheme = /^(javascript|vbscript|data|file|blob|about|content|intent):/i;

async function launch(url: string): Promise<void> {
  // Browsers ignore blanks before a scheme and line breaks within it, so the check does, too.
  const isUnsafe = unsafeScheme.test(url.replace(/[^!-~]/g, ''));
  if (isUnsafe || !(await UrlLauncher.canLaunch(url))) throw new Error(`Could not launch ${UriUtil.withoutQuery(url)}`);
  await UrlLauncher.launch(url);
}
