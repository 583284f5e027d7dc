import type { BuildContext } from '~/toolkit/widget';

/** The entry page, from which pop-ups and pages open that no page on the screen has asked for. */
export const rootContext: { current: BuildContext | null } = { current: null };
