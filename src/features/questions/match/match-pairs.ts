import type { MatchExercise } from '~/data/messages';
import { clock } from '~/toolkit/clock';

/** Milliseconds after a tap on a tile in which its side takes no other tap, so that a double tap counts once. */
const tapPause = 800;

/** A word on one side, or a meaning on the other. */
export interface Tile {
  side: 'stem' | 'option';
  index: number;
  content: string;
}

/** A word and a meaning that were chosen together. */
export interface Pair {
  stem: Tile;
  option: Tile;
  isRight: boolean;
}

/** Words and their meanings, of which the learner makes pairs. */
export class MatchPairs {
  readonly stems: readonly Tile[];
  readonly options: readonly Tile[];
  /** The chosen tile, which waits for its partner. */
  selected: Tile | null = null;
  private readonly _matchedTiles = new Set<Tile>();
  private readonly _answerIndices: readonly number[];
  private readonly _lastTapTimes = { stem: 0, option: 0 };

  constructor({ stems, options, answerIndices }: Pick<MatchExercise, 'stems' | 'options' | 'answerIndices'>) {
    this.stems = stems.map((content, index) => ({ side: 'stem', index, content }));
    this.options = options.map((content, index) => ({ side: 'option', index, content }));
    this._answerIndices = answerIndices;
  }

  get isComplete(): boolean {
    return this.stems.every((stem) => this._matchedTiles.has(stem));
  }

  isMatched(tile: Tile): boolean {
    return this._matchedTiles.has(tile);
  }

  /** While a tile waits for its partner, no other on its side can be chosen. */
  isDisabled(tile: Tile): boolean {
    return tile.side === this.selected?.side && tile !== this.selected;
  }

  /** Takes a tap on a tile, and gives the pair that it makes. */
  select(tile: Tile): Pair | null {
    if (clock.since(this._lastTapTimes[tile.side]) < tapPause || this.isMatched(tile) || this.isDisabled(tile))
      return null;
    this._lastTapTimes[tile.side] = clock.now();
    const partner = this.selected;
    this.selected = partner ? null : tile;
    if (!partner || partner === tile) return null;
    const [stem, option] = tile.side === 'stem' ? [tile, partner] : [partner, tile];
    // If two meanings have the same text, either is right.
    const isRight = option.content === this.options[this._answerIndices[stem.index] ?? -1]?.content;
    if (isRight) this._matchedTiles.add(stem).add(option);
    return { stem, option, isRight };
  }
}
