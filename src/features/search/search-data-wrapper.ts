import type { TranExplainVocs, VocInfo, VocMeta } from '~/data/messages';
import type { ItemCellDataWrapper } from '../clips/item-cell-data-wrapper';

export enum SearchCellType {
  EXPLAIN = 'EXPLAIN',
  WORD = 'WORD',
  SUGGEST = 'SUGGEST',
  TRANSALTE = 'TRANSALTE',
  VIDEO_HEADER = 'VIDEO_HEADER',
  VIDEO = 'VIDEO',
}

/** One row of what a word search has found. */
export type SearchDataWrapper =
  /** The English words for a Chinese one. */
  | { cellType: SearchCellType.EXPLAIN; tranExplainVocs: TranExplainVocs }
  | { cellType: SearchCellType.WORD; vocInfo: VocInfo }
  | { cellType: SearchCellType.SUGGEST; suggest: VocMeta[] }
  | { cellType: SearchCellType.TRANSALTE; translateBefore: string; translateResult: string }
  | { cellType: SearchCellType.VIDEO_HEADER; subTitle: string }
  /** A clip: the same object as in the `cellList` of `SearchVideoListNotifier`. */
  | { cellType: SearchCellType.VIDEO; itemCellWrapper: ItemCellDataWrapper };
