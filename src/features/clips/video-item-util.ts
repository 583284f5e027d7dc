import { fitsOneLine } from '~/toolkit/text/measure';
import { windowMetrics } from '~/toolkit/window';

const oneLineHeight = 56;
const twoLinesHeight = 80;
/** Pixels beside a title, for its margins and its arrow. */
const margins = 86;
const largestPlainCount = 9999;

/** The heights of clips and their titles, and the text of their number of views. */
export const VideoItemUtil = {
  /** A clip is as wide as the screen. */
  getVideoHeight: () => (windowMetrics.value.width * 9) / 16,

  getVideoListItemTitleHeight(title: string): number {
    const titleWidth = windowMetrics.value.width - margins;
    return fitsOneLine(title, titleWidth, { fontSize: 18, fontWeight: 500 }) ? oneLineHeight : twoLinesHeight;
  },

  /** The number in front of `getPlayCountSuffix`: the views, or from 10,000 on, the tens of thousands of them. */
  playCountDigits: (count: number) => (count > largestPlainCount ? Math.trunc(count / 10_000) : count),

  getPlayCountSuffix: (count: number) => (count > largestPlainCount ? '万次观看' : '次观看'),
};
