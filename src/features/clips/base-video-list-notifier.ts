import type { Cell } from '~/data/messages';
import type { LoadFailure } from '~/kit/pages/load';
import { ChangeNotifier } from '~/toolkit/notifier';
import { windowMetrics } from '~/toolkit/window';
import { ItemCellDataWrapper } from './item-cell-data-wrapper';

export enum LoadStatus {
  COMPLETE = 'COMPLETE',
  NO_NEW_DATA = 'NO_NEW_DATA',
  LOADING = 'LOADING',
}

export enum LoadType {
  FIRST_LOAD = 'FIRST_LOAD',
  REFRESH = 'REFRESH',
  LOAD_MORE = 'LOAD_MORE',
}

export enum VideoSource {
  DISCOVERY = 'DISCOVERY',
  SEARCH = 'SEARCH',
}

const clipCellType = 1;
/** More clips are loaded once the list is scrolled to this many clips before its end. */
const loadMoreReach = 10;

const vidOf = ({ itemCell }: { itemCell?: Cell['itemCell'] }) => itemCell?.itemDetail?.itemMeta?.vid;

/** The clips of one list, and which of them the pager over the list shows. Listeners hear of both. */
export abstract class BaseVideoListNotifier extends ChangeNotifier {
  abstract readonly videoSource: VideoSource;
  loadStatus = LoadStatus.COMPLETE;
  /** Why the last request failed. Null if it was answered, even without new clips. */
  failure: LoadFailure | null = null;
  cellList: readonly ItemCellDataWrapper[] = [];
  /** The index of the clip that the pager shows; -1 while no pager is open. */
  currentPosition = -1;
  private currentVideoMilliseconds = 0;
  private _loadMorePoint = { cellList: this.cellList, width: 0, offset: 0 };

  /**
   * Loads clips into the list. For the list of a channel, tells whether there were new clips; for that of a word
   * search, whether the search was answered.
   */
  abstract acquireData(options: { loadType: LoadType }): Promise<boolean>;

  clear(): void {
    this.cellList = [];
    this.currentPosition = -1;
  }

  /** Adds the clips that the list doesn't have yet. After a refresh, they go to the top, the last one first. */
  mergeAndFilterDuplicateData(cells: readonly Cell[], loadType: LoadType): boolean {
    const knownVids = new Set(this.cellList.map(vidOf));
    const newClips: ItemCellDataWrapper[] = [];
    for (const { cellType, itemCell } of cells) {
      const vid = vidOf({ itemCell });
      if (cellType !== clipCellType || !itemCell || (vid !== undefined && knownVids.has(vid))) continue;
      knownVids.add(vid);
      newClips.push(new ItemCellDataWrapper(itemCell));
    }
    if (!newClips.length) return false;
    this.cellList =
      loadType === LoadType.REFRESH ? [...newClips.reverse(), ...this.cellList] : [...this.cellList, ...newClips];
    return true;
  }

  setCurrentPosition(position: number): void {
    if (position === this.currentPosition) return;
    this.currentPosition = position;
    this.currentVideoMilliseconds = 0;
    this.notifyListeners();
  }

  /** Tells the pager how far the clip that it opens with has played in the list. */
  setCurrentVideoMilliseconds(milliseconds: number): void {
    this.currentVideoMilliseconds = milliseconds;
  }

  /** Where the clip that the pager opens with plays on, in milliseconds. Only the first call gets it; others get 0. */
  takeVideoMilliseconds(): number {
    const milliseconds = this.currentVideoMilliseconds;
    this.currentVideoMilliseconds = 0;
    return milliseconds;
  }

  /** Pixels from the top of the first clip to the top of this one. */
  offsetOf(index: number): number {
    return this.cellList.slice(0, Math.max(0, index)).reduce((sum, { height }) => sum + height, 0);
  }

  /** The scroll offset past which the list loads more clips. It is kept, since each frame of a scroll asks for it. */
  getPrestrainLocation(): number {
    const { cellList, _loadMorePoint } = this;
    const { width } = windowMetrics.value;
    if (_loadMorePoint.cellList !== cellList || _loadMorePoint.width !== width) {
      this._loadMorePoint = { cellList, width, offset: this.offsetOf(cellList.length - loadMoreReach) };
    }
    return this._loadMorePoint.offset;
  }

  getCurrentJumpToLocation(): number {
    return this.offsetOf(this.currentPosition);
  }
}
