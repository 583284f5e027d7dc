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

  /** The first interceptor that wants to decide does so alone. */
  async processRoute(context: BuildContext, url: string, params: RouteParams): Promise<boolean> {
    const interceptor = this._interceptors.find((each) => each.matchInterceptRules(url, params));
    return !interceptor || (await interceptor.onInterceptRoute(context, url, params)) === true;
  }
}
