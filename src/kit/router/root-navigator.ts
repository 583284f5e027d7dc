import type { RefObject } from 'react';
import type { Navigator } from '~/toolkit/navigation/navigator';

/** The client's navigator, on which pop-ups and pages open that no page on the screen has asked for. */
export const rootNavigator: RefObject<Navigator | null> = { current: null };
