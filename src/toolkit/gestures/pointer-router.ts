import type { PointerInput } from './pointer';

type Route = (event: PointerInput) => void;

const routes = new Map<number, Set<Route>>();
const globalRoutes = new Set<Route>();

/** Hands the events of each pointer to the recognisers that follow it. */
export const pointerRouter = {
  addRoute(pointer: number, route: Route): void {
    const followers = routes.get(pointer);
    if (followers) followers.add(route);
    else routes.set(pointer, new Set([route]));
  },

  removeRoute(pointer: number, route: Route): void {
    routes.get(pointer)?.delete(route);
  },

  /** Calls `route` for every event of every pointer, whichever gesture wins. Gives a function that ends this. */
  addGlobalRoute(route: Route): () => void {
    globalRoutes.add(route);
    return () => globalRoutes.delete(route);
  },

  dispatch(event: PointerInput): void {
    for (const route of [...(routes.get(event.pointer) ?? [])]) route(event);
    for (const route of [...globalRoutes]) route(event);
    if (event.type === 'up' || event.type === 'cancel') routes.delete(event.pointer);
  },
};
