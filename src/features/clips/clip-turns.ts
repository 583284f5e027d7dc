import { MobileData } from './mobile-data';

/** A clip that takes turns with all others. */
export interface TurnTaker {
  /** The learner wants it to play. */
  readonly isPlaying: boolean;
  /** Falls silent, because another one plays or its list is left. */
  onOtherPlays(): void;
  releasePlayer(): void;
}

/** The one that comes, and the one that leaves. */
const mostPlayers = 2;

/** Of all clips in lists and pagers one plays, and only the last two have a player. */
class ClipTurns {
  /** Those with a player, in the order in which they have played. */
  private _clips: TurnTaker[] = [];
  private _mobileData: MobileData | null = null;
  /** Another one with each clip that plays, and with each list that is left. */
  turn = 0;

  private get playing(): TurnTaker | null {
    return this._clips.findLast((clip) => clip.isPlaying) ?? null;
  }

  /** Clips cost the learner money. */
  get isOnMobileData(): boolean {
    return this._mobileData?.isUsed ?? false;
  }

  /** Lets a clip play. All others are silent when this returns. */
  take(clip: TurnTaker): void {
    this.turn++;
    for (const other of this._clips) if (other !== clip) other.onOtherPlays();
    this._clips = [...this._clips.filter((other) => other !== clip), clip];
    for (const other of this._clips.splice(0, this._clips.length - mostPlayers)) other.releasePlayer();
    this._mobileData ??= new MobileData(() => this.playing !== null);
    this._mobileData.warn();
  }

  /** The learner leaves the clips: what plays falls silent, and what was paused no longer shows where. */
  stop(): void {
    this.turn++;
    for (const clip of this._clips) clip.onOtherPlays();
  }

  /** Forgets a clip that has no player any more. */
  leave(clip: TurnTaker): void {
    this._clips = this._clips.filter((other) => other !== clip);
  }
}

export const clipTurns = new ClipTurns();
