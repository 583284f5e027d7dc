import type { UserVocPackageSchema } from '~/data/messages';
import type { MessageInit } from './answers';
import { dictionary } from './dictionary';
import type { Entry } from './entries';
import type { Learner, Plan, StudyRound } from './learner/learner';
import type { Unit } from './sample/books';
import { payForStudy } from './topics/scholarship';

/** The round of words that the learner is in. Each day begins with a new one, and each book has its own. */
export function studyRoundOf({ day, plans: [plan] }: Learner): StudyRound {
  const round = (plan && day.studyRounds.get(plan)) ?? newStudyRound();
  if (plan) day.studyRounds.set(plan, round);
  return round;
}

export function beginAnotherStudyRound(learner: Learner): void {
  const [plan] = learner.plans;
  if (plan) learner.day.studyRounds.set(plan, newStudyRound(studyRoundOf(learner).total));
}

const newStudyRound = (total = 0): StudyRound => ({
  total,
  studied: 0,
  shownWord: 0n,
  unasked: [],
  isAsking: false,
});

/**
 * Whether a word of a book is still to be learned. A learned word is, too, if this book teaches it once more. A word
 * that is too simple never is.
 */
export const isOpenWord = ({ vocabulary }: Learner, { taughtAgain }: Plan, word: bigint): boolean =>
  !vocabulary.isTooSimple(word) && (!vocabulary.isLearned(word) || taughtAgain.has(word));

const openWords = (learner: Learner, plan: Plan): bigint[] =>
  plan.book.units.flatMap(({ words }) => words).filter((word) => isOpenWord(learner, plan, word));

export const isPlanFinished = (learner: Learner, plan: Plan): boolean => !openWords(learner, plan).length;

/** How many words of a book, or of some of its units, the learner is through with. */
export const countLearned = (learner: Learner, plan: Plan, units = plan.book.units): number =>
  units.flatMap(({ words }) => words).filter((word) => !isOpenWord(learner, plan, word)).length;

/** How many words the round still has. */
export function remainingWordCount(learner: Learner): number {
  const [plan] = learner.plans;
  if (!plan) return 0;
  return Math.min(openWords(learner, plan).length, Math.max(0, plan.dailyCount - studyRoundOf(learner).studied));
}

export function countsOf(learner: Learner) {
  const [plan] = learner.plans;
  const { total, studied } = studyRoundOf(learner);
  const wordsLeft = remainingWordCount(learner);
  return {
    userStudyVocCount: plan && countLearned(learner, plan),
    // In a further round the day's own words are done already.
    dailyRemainCount: total > studied ? 0 : wordsLeft,
    dailyStudyCount: total,
    // The daily count of the plan, or fewer if the book has no more words.
    dailyPlanCount: plan && Math.min(plan.dailyCount, total + wordsLeft),
    dailyTotalStudyCount: total,
    studyCountPerRound: studied,
    remainCountPerRound: wordsLeft,
  } satisfies MessageInit<typeof UserVocPackageSchema>;
}

/** The units from the one being studied on, those before it at the end. */
function unitsAhead({ book: { units }, unitId }: Plan): Unit[] {
  const current = Math.max(
    0,
    units.findIndex(({ id }) => id === unitId),
  );
  return [...units.slice(current), ...units.slice(0, current)];
}

/** The unit of the next word to learn; if no word is left, the one being studied. */
export function unitAhead(learner: Learner, plan: Plan): Unit | undefined {
  const current = plan.book.units.find(({ id }) => id === plan.unitId);
  return (
    current && (unitsAhead(plan).find(({ words }) => words.some((word) => isOpenWord(learner, plan, word))) ?? current)
  );
}

/** The words of a book that are still to be learned, in the order in which they come. */
export function wordsAhead(learner: Learner, plan: Plan): Entry[] {
  const words = unitsAhead(plan).flatMap((unit) => unit.words);
  return words.filter((word) => isOpenWord(learner, plan, word)).map(dictionary.get);
}

/** Notes what the learner says of a word: 1 known, 2 unknown, 3 uncertain, 4 too simple. */
export function noteVerdict(learner: Learner, id: bigint, verdict: number): void {
  const [plan] = learner.plans;
  const round = studyRoundOf(learner);
  const wasOpen = plan && (id === round.shownWord || isOpenWord(learner, plan, id));
  learner.vocabulary.learn(id, verdict, learner.now);
  learner.day.learnedWords.set(id, verdict);
  if (!wasOpen) return;
  plan.isBegun = true;
  plan.taughtAgain.delete(id);
  round.shownWord = 0n;
  if (verdict === 4) return;
  round.studied++;
  round.total++;
  round.unasked.push(id);
  finishDayIfDone(learner);
}

/**
 * Once the day's words are done, notes that, and pays for them if the learner has clocked in. They stay done, whatever
 * the learner plans afterwards.
 */
export function finishDayIfDone(learner: Learner): void {
  if (!studyRoundOf(learner).total || remainingWordCount(learner)) return;
  learner.day.isPlanDone = true;
  payForStudy(learner, learner.today, learner.now);
}

/** Ends the round: the learner knows all words that were left in it, and no question stays open. */
export function finishStudyRound(learner: Learner): void {
  const [plan] = learner.plans;
  while (plan && remainingWordCount(learner)) noteVerdict(learner, wordsAhead(learner, plan)[0]?.id ?? 0n, 1);
  studyRoundOf(learner).unasked = [];
}
