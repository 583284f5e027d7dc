import { windowMetrics } from '~/toolkit/window';

/** The room inside a card of the study data page. */
export const cardWidth = () => windowMetrics.value.width - 68;
