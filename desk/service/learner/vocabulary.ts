import { Position } from '~/data/messages';
import { studyDateOf } from '~/data/study-day';
import { dayAfter } from './days';

/** How well the learner knows a word. */
export interface Memory {
  mastery: Position;
  wrongCount: number;
  /** How many answers in a row were right at once. */
  streak: number;
  /** In milliseconds. Null for a word that was never taught, only asked about. */
  learnedAt: number | null;
  /** The first day on which the word is to be reviewed again. */
  dueOn: string;
}

export const masteryTexts = ['', '不认识', '模糊', '认识', '熟识', '太简单'];

/** The days until the next review, by mastery. Words that are too simple have none. */
const reviewIntervals = [0, 1, 2, 7, 15];

/** The stage of reviewing, from 1 to 4, of a word with this mastery. */
export const stageOf = (mastery: Position): number => Math.min(Math.max(mastery, 1), 4);

/** The mastery of a new word by the learner's verdict: 1 known, 2 unknown, 3 uncertain, 4 too simple. */
const masteryByVerdict = [Position.Confuse, Position.Know, Position.Forget, Position.Confuse, Position.Master];

/** Whether the result of a question is 1, right at once, or 4, too easy. */
export const isRightAtOnce = (result: number): boolean => result === 1 || result === 4;

/** All words that the learner has studied or was asked about, in whichever book. */
export class Vocabulary {
  readonly words = new Map<bigint, Memory>();

  learn(id: bigint, verdict: number, time: number): void {
    const mastery = masteryByVerdict[verdict] ?? Position.Confuse;
    const { wrongCount = 0, streak = 0 } = this.words.get(id) ?? {};
    this.words.set(id, { mastery, wrongCount, streak, learnedAt: time, dueOn: dueAfter(time, mastery) });
  }

  /** Notes an answer: 0 not known, 1 right at once, 2 wrong, 3 right after a wrong try, 4 too easy. */
  answer(id: bigint, result: number, time: number): void {
    const memory = this.words.get(id) ?? { mastery: Position.Confuse, wrongCount: 0, streak: 0, learnedAt: null };
    const mastery = masteryAfter(memory.mastery, result);
    const streak = isRightAtOnce(result) ? memory.streak + 1 : 0;
    const wrongCount = memory.wrongCount + Number(!isRightAtOnce(result));
    this.words.set(id, { ...memory, mastery, streak, wrongCount, dueOn: dueAfter(time, mastery) });
  }

  /** The words that were taught, and those that the learner called too simple. */
  get learned(): bigint[] {
    return [...this.words.keys()].filter((id) => this.isLearned(id));
  }

  isLearned(id: bigint): boolean {
    return typeof this.words.get(id)?.learnedAt === 'number' || this.isTooSimple(id);
  }

  /** Whether the learner has called a word too simple. It is then neither taught nor reviewed any more. */
  isTooSimple(id: bigint): boolean {
    return this.words.get(id)?.mastery === Position.Master;
  }

  /** Whether a word is to be reviewed by a day. A word that was neither studied nor asked about is due, too. */
  isDue(id: bigint, day: string): boolean {
    const memory = this.words.get(id);
    return !memory || (!this.isTooSimple(id) && memory.dueOn <= day);
  }

  /** How many days after an answer with this result a word comes up for review. */
  reviewIntervalAfter(id: bigint, result: number): number {
    return reviewIntervals[masteryAfter(this.words.get(id)?.mastery ?? Position.Confuse, result)] ?? 1;
  }

  wordsDueOn(today: string): bigint[] {
    return [...this.words.keys()].filter((id) => this.isDue(id, today));
  }
}

const dueAfter = (time: number, mastery: Position): string =>
  dayAfter(studyDateOf(time), reviewIntervals[mastery] ?? 0);

function masteryAfter(mastery: Position, result: number): Position {
  if (result === 0) return Position.Forget;
  if (result === 1) return Math.min(mastery + 1, Position.Remember);
  if (result === 2) return Math.max(mastery - 1, Position.Forget);
  return result === 4 ? Position.Master : mastery;
}
