import type { SmartBundle } from '~/toolkit/router/smart-bundle';

/**
 * The parameters of each page, by its route name. The file of each page adds its own:
 *
 *     declare module '~/kit/router/routes' {
 *       interface Routes {
 *         '//my_plan': { pack_id?: number };
 *         '//setting': NoParams;
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the pages fill it
export interface Routes {}

export type RouteName = keyof Routes;

export type NoParams = Record<string, never>;

/** What a page reads its parameters from. */
export type PageBundle<Name extends RouteName> = SmartBundle<Routes[Name]>;
