import type { ReactNode } from 'react';
import { Navigator } from '../navigation/navigator';
import { PageOrTab } from '../navigation/page-or-tab';
import { BackGestureCustomerPageRoute } from '../navigation/page-route';
import type { Route } from '../navigation/route';
import { routeOf } from '../navigation/route-view';
import { mayBringField } from '../text/field-to-come';
import type { BuildContext } from '../widget';
import { type IInterceptor, InterceptManager } from './intercept-manager';
import { SmartBundle } from './smart-bundle';
import { type RouteParams, UriUtil } from './uri-util';

/** Why a navigation opened nothing. */
export enum RouteResult {
  /** No address was given. */
  IntentNull = 'IntentNull',
  /** The address names neither a page nor an action. */
  TargetNull = 'TargetNull',
  /** An interceptor stopped the navigation. */
  InterceptorReturn = 'InterceptorReturn',
}

export type NavigatorType = 'push' | 'pushReplacement' | 'pushAndRemoveUntil';

export interface IRouterMapping {
  /** Gives the page at `url`, an address without a query, or nothing if there is none. May first load its code. */
  findTarget(url: string, bundle: SmartBundle): ReactNode | Promise<ReactNode>;
  /** Loads the code of a page that will probably be opened next. */
  prepare?(url: string): void;
}

export type RouteBuilder = (context: BuildContext, page: ReactNode) => Route;
/** Runs when its address is opened, in place of opening a page. */
export type RouteAction = (context: BuildContext, url: string) => Promise<unknown>;

export interface NavigationOptions extends OpeningOptions {
  params?: RouteParams | undefined;
  /** Used in place of the route builder that belongs to the route name. */
  routeBuilder?: RouteBuilder | undefined;
}

const buildPageRoute: RouteBuilder = (_context, page) => new BackGestureCustomerPageRoute({ builder: () => page });

/** Opens pages by their addresses. */
export class SmartRouter {
  private readonly _interceptors = new InterceptManager();
  /** The addresses whose pages are being loaded. If a second tap asks for the same address meanwhile, it is ignored. */
  private readonly _loadingAddresses = new Set<string>();
  /** How often each address has been opened. */
  private readonly _openingCounts = new Map<string, number>();
  private readonly _routeBuilders = new Map<string, RouteBuilder>();
  private readonly _routeActions = new Map<string, RouteAction>();

  constructor(
    private readonly _scheme: string,
    private readonly _mapping: IRouterMapping,
    /** Parameters that only the caller can give, never an address. */
    private readonly _reservedParams: string[] = [],
  ) {}

  configRouteBuilder(routeName: string, builder: RouteBuilder): this {
    this._routeBuilders.set(routeName, builder);
    return this;
  }

  configRouteAction(routeName: string, action: RouteAction): this {
    this._routeActions.set(routeName, action);
    return this;
  }

  addInterceptor(interceptor: IInterceptor): this {
    this._interceptors.addInterceptor(interceptor);
    return this;
  }

  /**
   * Opens an address and gives what its page is closed with, or what its action gives. If nothing was opened, gives a
   * `RouteResult`, or undefined where the same address is being opened already or the learner has gone on to another
   * page. Writes the address's own parameters into `options.params`.
   */
  async navigator(context: BuildContext, url: string | undefined, options: NavigationOptions = {}): Promise<unknown> {
    if (!url) return RouteResult.IntentNull;
    const address = UriUtil.completeUrl(this._scheme, url.trim());
    if (this._loadingAddresses.has(address)) return undefined;
    const urlParams = UriUtil.sliceUrlParams(address);
    for (const key of this._reservedParams) delete urlParams[key];
    const params = UriUtil.mergeParams(options.params, urlParams);
    this._loadingAddresses.add(address);
    const pageLoad = this._findPage(address, new SmartBundle(params)).finally(() =>
      this._loadingAddresses.delete(address),
    );
    const page = await mayBringField(pageLoad);

    const openingsBefore = this._openingCounts.get(address) ?? 0;
    if (!(await this._interceptors.processRoute(context, url, params))) return RouteResult.InterceptorReturn;
    // During the wait, the learner may have tapped again, and have opened the same address by now.
    if ((this._openingCounts.get(address) ?? 0) !== openingsBefore) return undefined;
    const routeName = UriUtil.getRealRouteUrl(address);
    const action = this._routeActions.get(routeName);
    if (!action && !page) return RouteResult.TargetNull;
    this._openingCounts.set(address, openingsBefore + 1);
    if (action) return action(context, url);
    const build = options.routeBuilder ?? this._routeBuilders.get(routeName) ?? buildPageRoute;
    const route = build(context, page);
    route.name = routeName;
    return openRoute(context, route, options);
  }

  private async _findPage(address: string, bundle: SmartBundle): Promise<ReactNode> {
    const page = await this._mapping.findTarget(UriUtil.getRealRouteUrl(address), bundle);
    const fullName = UriUtil.getRouteUrl(address);
    return page || (fullName && this._mapping.findTarget(fullName, bundle));
  }
}

export interface OpeningOptions {
  navigatorType?: NavigatorType | undefined;
  /** For `pushAndRemoveUntil`: accepts the topmost page that stays. Without a predicate, none stays. */
  predicate?: ((route: Route) => boolean) | undefined;
  /** For `pushReplacement`: the result with which the replaced page is closed. */
  result?: unknown;
}

/**
 * Opens a route as `navigatorType` says, and gives what it is closed with. Once the learner has left the page of
 * `context`, only a route that replaces this page still opens, and none if the page has closed.
 */
export async function openRoute(context: BuildContext, route: Route, options: OpeningOptions): Promise<unknown> {
  const navigator = Navigator.of(context);
  if (!navigator || (options.navigatorType !== 'pushReplacement' && PageOrTab.hasLearnerLeft(context)))
    return undefined;
  switch (options.navigatorType) {
    case 'pushAndRemoveUntil':
      return navigator.pushAndRemoveUntil(route, options.predicate ?? (() => false));
    case 'pushReplacement': {
      const routeToReplace = routeOf(context) ?? navigator.currentRoute;
      if (!routeToReplace) return navigator.push(route);
      // A route without an address of its own is the next part of the same page, and takes that page's address.
      route.name ??= routeToReplace.name;
      return navigator.replace(routeToReplace, route, options.result);
    }
    default:
      return navigator.push(route);
  }
}
