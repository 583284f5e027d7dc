import { fitsOneLine } from '~/toolkit/text/measure';
import { windowMetrics } from '~/toolkit/window';

const oneLine = 56;
const twoLines = 80;
/** What stands beside a title. */
const margins = 86;
const most = 9999;

/** The measures and numbers of a list of clips. */
export const VideoItemUtil = {
  /** A clip is as wide as the screen. */
  getVideoHeight: () => (windowMetrics.value.width * 9) / 16,

  getVideoListItemTitleHeight(title: string): number {
    const room = windowMetrics.value.width - margins;
    return fitsOneLine(title, room, { fontSize: 18, fontWeight: 500 }) ? oneLine : twoLines;
  },

  /** The number to print in front of the suffix. */
  getPlayCount: (count: number) => (count > most ? Math.trunc(count / 10_000) : count),

  getPlayCountSuffix: (count: number) => (count > most ? '万次观看' : '次观看'),
};
