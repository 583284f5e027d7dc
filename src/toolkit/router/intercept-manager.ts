import type { BuildContext } from '../widget';
import type { RouteParams } from './uri-util';

/** May stop a navigation before anything is opened. */
export interface IInterceptor {
  /** Whether this interceptor decides on the navigation. `url` is just as the caller gave it. */
  matchInterceptRules(url: string, params: RouteParams): boolean;
  /** Only true lets the navigation go on. */
  onInterceptRoute(context: BuildContext, url: string, params: RouteParams): Promise<boolean | undefined>;
}

export class InterceptManager {
  private readonly _interceptors: IInterceptor[] = [];

  addInterceptor(interceptor: IInterceptor): void {
    this._interceptors.push(interceptor);
  }

  /** Whether a navigation may go on. Only the first interceptor that matches it is asked. */
  async processRoute(context: BuildContext, url: string, params: RouteParams): Promise<boolean> {
    const interceptor = this._interceptors.find((each) => each.matchInterceptRules(url, params));
    return !interceptor || (await interceptor.onInterceptRoute(context, url, params)) === true;
  }
}
