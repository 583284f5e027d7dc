import type { UserVocPackageSchema } from '~/data/messages';
import type { Init } from './answers';
import { dictionary } from './dictionary';
import type { Entry } from './entries';
import type { Learner, Plan, Round } from './learner/learner';

/** The round of words that the learner is in. Each day begins with a new one, and so does another book. */
export function roundOf(learner: Learner): Round {
  const [plan] = learner.plans;
  const isOver = learner.round.day !== learner.today || learner.round.bookId !== plan?.book.id;
  if (isOver) learner.round = newRound(learner, 0);
  return learner.round;
}

/** Begins another round on the same day. */
export function studyOn(learner: Learner): void {
  const { total, first } = roundOf(learner);
  learner.round = { ...newRound(learner, total), first };
}

function newRound({ today, plans: [plan] }: Learner, total: number): Round {
  return { day: today, bookId: plan?.book.id, total, studied: 0, first: [], shown: 0n, unasked: [], isAsking: false };
}

/** The words that the round still has. */
export function remaining(learner: Learner): number {
  const [plan] = learner.plans;
  if (!plan) return 0;
  const left = plan.book.units.flatMap(({ words }) => words).filter((word) => !plan.learned.has(word)).length;
  return Math.min(left, Math.max(0, plan.dailyCount - roundOf(learner).studied));
}

export function countsOf(learner: Learner): Init<typeof UserVocPackageSchema> {
  const [plan] = learner.plans;
  const { total, studied } = roundOf(learner);
  const left = remaining(learner);
  return {
    userStudyVocCount: plan?.learned.size,
    // In a further round the day's own words are done already.
    dailyRemainCount: total > studied ? 0 : left,
    dailyStudyCount: total,
    dailyPlanCount: studied + left,
    dailyTotalStudyCount: total,
    studyCountPerRound: studied,
    remainCountPerRound: left,
  };
}

/**
 * The words that come next: those that were asked for, then those of the unit being studied and of the others. Of these
 * only words with a clip are taught, and once the learner has seen them all they come again.
 */
export function wordsAhead(learner: Learner, plan: Plan): Entry[] {
  const { first, total } = roundOf(learner);
  const { units } = plan.book;
  const current = Math.max(
    0,
    units.findIndex(({ id }) => id === plan.unitId),
  );
  const words = [...units.slice(current), ...units.slice(0, current)].flatMap((unit) => unit.words);
  const isNew = (word: bigint) => !plan.learned.has(word);
  const ahead = words.filter((word) => isNew(word) && dictionary.get(word).clip);
  const clips = dictionary.withClip.map(({ id }) => id);
  const turn = total % clips.length;
  const again = [...clips.slice(turn), ...clips.slice(0, turn)];
  return [...new Set([...first.filter(isNew), ...(ahead.length ? ahead : again)])].map(dictionary.get);
}

/** Notes what the learner says of a word: 1 known, 2 unknown, 3 uncertain, 4 too simple. */
export function judge(learner: Learner, id: bigint, verdict: number): void {
  const [plan] = learner.plans;
  const round = roundOf(learner);
  const isNews = id === round.shown || !plan?.learned.has(id);
  learner.vocabulary.learn(id, verdict, learner.now, learner.today);
  learner.day.learned.set(id, verdict);
  if (!plan || !isNews) return;
  plan.learned.add(id);
  round.shown = 0n;
  if (verdict === 4) return;
  round.studied++;
  round.total++;
  round.unasked.push(id);
  if (!remaining(learner)) learner.day.isPlanDone = true;
}

/** Takes all words of the round as known, and as asked for. */
export function finishRound(learner: Learner): void {
  const [plan] = learner.plans;
  while (plan && remaining(learner)) {
    learner.round.shown = wordsAhead(learner, plan)[0]?.id ?? 0n;
    judge(learner, learner.round.shown, 1);
  }
  learner.round.unasked = [];
}
