import type { FillExercise } from '~/data/messages';
import { isGap } from '../session/exercise-type';

/** The gaps of a sentence, and the words that may go into them. */
export class Gaps {
  readonly options: readonly string[];
  /** The index of the option in each gap; null for an empty gap. */
  placedOptions: readonly (number | null)[];
  private readonly _answers: readonly string[];

  constructor({ stems, options, answers }: Pick<FillExercise, 'stems' | 'options' | 'answers'>) {
    this.options = options.filter(Boolean);
    this.placedOptions = stems.filter(isGap).map(() => null);
    this._answers = answers;
  }

  get isComplete(): boolean {
    return !this.placedOptions.includes(null);
  }

  get isRight(): boolean {
    return this.placedOptions.every((_, gap) => this.isRightIn(gap));
  }

  textIn(gap: number): string {
    return this.options[this.placedOptions[gap] ?? -1] ?? '';
  }

  isRightIn(gap: number): boolean {
    return this.textIn(gap) === this._answers[gap];
  }

  isPlaced(option: number): boolean {
    return this.placedOptions.includes(option);
  }

  /** Puts an option into the first free gap, or takes it out again. */
  select(option: number): void {
    const isPlaced = this.isPlaced(option);
    const gap = this.placedOptions.indexOf(isPlaced ? option : null);
    if (gap >= 0) this.fill(gap, isPlaced ? null : option);
  }

  protected fill(gap: number, option: number | null): void {
    this.placedOptions = this.placedOptions.map((previous, index) => (index === gap ? option : previous));
  }
}

/**
 * The gaps of a word, and the groups of letters that go into them. Groups with the same letters are interchangeable:
 * whichever is taken out, the first of their gaps is emptied.
 */
export class LetterGroups extends Gaps {
  override select(option: number): void {
    const gapOfOption = this.placedOptions.indexOf(option);
    const firstSameGap = this.placedOptions.findIndex((_, gap) => this.textIn(gap) === this.options[option]);
    if (gapOfOption > firstSameGap) {
      this.fill(gapOfOption, this.placedOptions[firstSameGap] ?? null);
      this.fill(firstSameGap, option);
    }
    super.select(option);
  }
}
