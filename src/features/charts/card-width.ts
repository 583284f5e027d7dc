import { windowMetrics } from '~/toolkit/window';

/** The width inside a card of the study data page, in pixels. */
export const getCardWidth = () => windowMetrics.value.width - 68;
