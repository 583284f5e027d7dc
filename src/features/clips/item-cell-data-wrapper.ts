import { pictureOfSize } from '~/data/image-storage';
import type { ItemCell } from '~/data/messages';
import { windowMetrics } from '~/toolkit/window';
import { VideoItemUtil } from './video-item-util';

/** The band below a title, which parts it from the next clip. */
const separatorHeight = 8;

let lastKey = 0;

/** One clip of a list, with its height there, and whether it has been reported as shown and as played. */
export class ItemCellDataWrapper {
  /** The React key of the cell, which keeps its state when clips are added above it. */
  readonly key = ++lastKey;
  hasCellShowSent = false;
  hasCellClickSent = false;
  private _titleHeight = 0;
  /** The width of the window that the height was measured for. */
  private _measuredWidth = 0;

  constructor(readonly itemCell: ItemCell) {}

  get vid(): string {
    return this.itemCell.itemInfo?.itemMeta?.vid ?? '';
  }

  get title(): string {
    return this.itemCell.itemInfo?.itemMeta?.title ?? '';
  }

  get itemSchema(): string {
    return this.itemCell.itemInfo?.itemSchema ?? '';
  }

  get posterAddress(): string {
    const { width } = windowMetrics.value;
    return pictureOfSize(this.itemCell.itemInfo?.itemMeta?.posterImgUrl ?? '', width, (width * 16) / 9);
  }

  /** The height of all that stands below the clip. */
  get titleHeight(): number {
    const { width } = windowMetrics.value;
    if (width !== this._measuredWidth) {
      this._measuredWidth = width;
      this._titleHeight = VideoItemUtil.getVideoListItemTitleHeight(this.title) + separatorHeight;
    }
    return this._titleHeight;
  }

  /** The height of the cell. It has to be exact, since lists add up the heights to find a clip. */
  get height(): number {
    return VideoItemUtil.getVideoHeight() + this.titleHeight;
  }
}
