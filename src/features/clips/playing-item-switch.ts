/** Where a cell lies, in pixels from the upper edge of its list on the screen. */
export interface CellPlace {
  top: number;
  height: number;
}

/** A move of the playing cell counts once it is longer than this many pixels. */
const leastMove = 30;
/** The height, in pixels, of a title of one line below a clip. */
export const heightBelowClip = 56;

/** Decides, while a list scrolls, when its playing clip has to give way, and to which one. */
export class PlayingItemSwitch {
  private _top: number | null = null;
  private _goesDown: boolean | null = null;
  private _isSwitchDue = false;

  reset(): void {
    this._top = null;
    this._goesDown = null;
    this._isSwitchDue = false;
  }

  /**
   * Given where the playing cell stands now, returns which cell is to play instead; null if the playing one plays on.
   * `atTop` is the cell that comes in at the top of the list.
   */
  cellToPlay(
    { top, height }: CellPlace,
    listHeight: number,
    videoHeight: number,
  ): 'next' | 'previous' | 'atTop' | null {
    this._top ??= top;
    if (Math.abs(top - this._top) > leastMove) {
      const goesDown = top > this._top;
      if (goesDown !== this._goesDown) this._isSwitchDue = false;
      this._isSwitchDue ||= goesDown ? top > videoHeight + heightBelowClip : top + videoHeight / 2 < 0;
      this._goesDown = goesDown;
      this._top = top;
    }
    if (!this._isSwitchDue) return null;
    if (!this._goesDown) return 'next';
    return top + height / 2 >= listHeight ? 'previous' : 'atTop';
  }
}
