import type { PointerInput } from './pointer';

type Route = (event: PointerInput) => void;

const routes = new Map<number, Set<Route>>();
const globalRoutes = new Set<Route>();

/** Hands each pointer's events to those who follow it. */
export const pointerRouter = {
  addRoute(pointer: number, route: Route): void {
    const followers = routes.get(pointer);
    if (followers) followers.add(route);
    else routes.set(pointer, new Set([route]));
  },

  removeRoute(pointer: number, route: Route): void {
    routes.get(pointer)?.delete(route);
  },

  /** Sees every event of every pointer, outside all competition, until the function that it gives back is called. */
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
