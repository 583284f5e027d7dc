import type { ReactNode } from 'react';
import { Navigator } from '../navigation/navigator';
import { BackGestureCustomerPageRoute } from '../navigation/page-route';
import type { Route } from '../navigation/route';
import { routeOf } from '../navigation/route-view';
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
  /** An interceptor stopped it. */
  InterceptorReturn = 'InterceptorReturn',
}

export type NavigatorType = 'push' | 'pushReplacement' | 'pushAndRemoveUntil';

export interface IRouterMapping {
  /** The page of a route name, or nothing. */
  findTarget(url: string, bundle: SmartBundle): ReactNode;
}

export type RouteBuilder = (context: BuildContext, page: ReactNode) => Route;
/** Stands in for a page: opening its address runs it. */
export type RouteAction = (context: BuildContext, url: string) => Promise<unknown>;

export interface NavigationOptions {
  navigatorType?: NavigatorType | undefined;
  params?: RouteParams | undefined;
  /** Closes the page that the request comes from first. */
  popCurrent?: boolean | undefined;
  /** Where a push that removes pages stops. */
  predicate?: ((route: Route) => boolean) | undefined;
  /** What a replaced page is closed with. */
  result?: unknown;
  routeBuilder?: RouteBuilder | undefined;
}

/** Opens pages by their addresses. */
export class SmartRouter {
  private readonly _interceptors = new InterceptManager();
  private readonly _routeBuilders = new Map<string, RouteBuilder>();
  private readonly _routeActions = new Map<string, RouteAction>();
  private _defaultRouteBuilder: RouteBuilder = (_context, page) =>
    new BackGestureCustomerPageRoute({ builder: () => page });

  constructor(
    private readonly _scheme: string,
    private readonly _mapping: IRouterMapping,
  ) {}

  configRouteBuilder(routeName: string, builder: RouteBuilder): this {
    this._routeBuilders.set(routeName, builder);
    return this;
  }

  configDefaultRouteBuilder(builder: RouteBuilder): this {
    this._defaultRouteBuilder = builder;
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
   * Opens an address and gives what its page is closed with, or a `RouteResult` when nothing was opened. The address's
   * own parameters are written into the caller's map.
   */
  async navigator(context: BuildContext, url: string | undefined, options: NavigationOptions = {}): Promise<unknown> {
    if (!url) return RouteResult.IntentNull;
    const address = UriUtil.completeUrl(this._scheme, url.trim());
    const params = UriUtil.mergeParams(options.params, UriUtil.sliceUrlParams(address));
    const routeName = UriUtil.getRealRouteUrl(address);
    const page = this._findPage(address, new SmartBundle(params));

    if (!(await this._interceptors.processRoute(context, url, params))) return RouteResult.InterceptorReturn;
    if (options.popCurrent) routeOf(context)?.close();
    const action = this._routeActions.get(routeName);
    if (action) return action(context, url);
    if (!page) return RouteResult.TargetNull;
    const builder = options.routeBuilder ?? this._routeBuilders.get(routeName) ?? this._defaultRouteBuilder;
    return open(context, builder(context, page), options);
  }

  private _findPage(address: string, bundle: SmartBundle): ReactNode {
    const fullName = UriUtil.getRouteUrl(address);
    return (
      this._mapping.findTarget(UriUtil.getRealRouteUrl(address), bundle) ||
      (fullName && this._mapping.findTarget(fullName, bundle))
    );
  }
}

async function open(context: BuildContext, route: Route, options: NavigationOptions): Promise<unknown> {
  const navigator = Navigator.of(context);
  if (!navigator) return undefined;
  if (options.navigatorType === 'pushAndRemoveUntil') {
    return navigator.pushAndRemoveUntil(route, options.predicate ?? (() => false));
  }
  if (options.navigatorType === 'pushReplacement') {
    const own = routeOf(context);
    return own ? navigator.replace(own, route, options.result) : navigator.pushReplacement(route, options.result);
  }
  return navigator.push(route);
}
