import { MobileData } from './mobile-data';

/** A clip of a list, or of the pager over it. Only one of them plays at a time. */
export interface TurnTaker {
  /** Whether the clip is meant to play. It may still be loading. */
  readonly isPlaying: boolean;
  /** Pauses the clip, because another one plays or all have to stop. */
  endTurn(): void;
  releasePlayer(): void;
}

/** How many clips may have a player: the one that begins to play, and the one that it replaces. */
const mostPlayers = 2;

/** Lets only one clip of all lists and their pagers play at a time. Only the last two that played keep a player. */
class ClipTurns {
  /** The clips that have played last, the latest at the end. Only they may have a player. */
  private _lastPlayed: TurnTaker[] = [];
  private _mobileData: MobileData | null = null;
  /** Counts the calls of `takeTurn` and `stop`. Whoever notes the count can tell later whether there was another call. */
  turnCount = 0;

  private get playing(): TurnTaker | null {
    return this._lastPlayed.findLast((clip) => clip.isPlaying) ?? null;
  }

  get isOnMobileData(): boolean {
    return this._mobileData?.isUsed ?? false;
  }

  /** Lets a clip play, and pauses all others. */
  takeTurn(clip: TurnTaker): void {
    this.turnCount++;
    for (const other of this._lastPlayed) if (other !== clip) other.endTurn();
    this._lastPlayed = [...this._lastPlayed.filter((other) => other !== clip), clip];
    for (const other of this._lastPlayed.splice(0, this._lastPlayed.length - mostPlayers)) other.releasePlayer();
    this._mobileData ??= new MobileData(() => this.playing !== null);
    this._mobileData.warn();
  }

  /** Pauses the clip that plays, because the learner leaves its list or listens to a word. */
  stop(): void {
    this.turnCount++;
    for (const clip of this._lastPlayed) clip.endTurn();
  }

  /** Forgets a clip whose widget has gone. */
  forget(clip: TurnTaker): void {
    this._lastPlayed = this._lastPlayed.filter((other) => other !== clip);
  }
}

export const clipTurns = new ClipTurns();
