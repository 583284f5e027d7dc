import type * as m from '~/data/messages';
import { studyDateOf } from '~/data/study-day';
import { pictureUrl } from '../addresses';
import type { Answers, MessageInit } from '../answers';
import { dictionary } from '../dictionary';
import { idOf } from '../entries';
import type { Learner, Plan } from '../learner/learner';
import { countLearned, finishDayIfDone, isPlanFinished, unitAhead } from '../progress';
import { type Book, bookOf, interests, library, type Unit, wordsOf } from '../sample/books';
import { themes } from '../sample/themes';

export const books = {
  GetAllVocPackage: (learner) => ({
    dictList: library.map((book) => bookMessage(learner, book)),
    smartPackList: learner.plans.filter(({ book }) => book.isSmart).map(({ book }) => bookMessage(learner, book)),
    myVocPackageList: learner.plans.map((plan) => planMessage(learner, plan)),
  }),

  /** One book's plan and units, or all plans with the units of the book being studied. */
  GetMyPackPlan: (learner, { packId }) => {
    const plan = packId ? planFor(learner, packId) : learner.plans[0];
    if (packId && !plan) return noBook;
    return {
      vocPackageList: (packId && plan ? [plan] : learner.plans).map((listedPlan) => planMessage(learner, listedPlan)),
      packUnitList: plan?.book.units.map((unit) => unitMessage(learner, plan, unit)),
    };
  },

  /** The book of a saved plan is the one studied from now on. */
  UpdateMyPlan: (learner, { plan: wanted }) => {
    const plan = planFor(learner, wanted?.vocPackage?.packageId ?? 0);
    if (!wanted || !plan) return noBook;
    plan.dailyCount = wanted.planCount || plan.dailyCount;
    if (plan.book.isSmart && wanted.smartTags.length) {
      plan.interests = wanted.smartTags.filter(({ selected }) => selected === 1).map(({ tagId }) => tagId);
    }
    // The client names no reminder when a first book is taken from the library.
    if (wanted.remindTime) learner.settings.reminder = { isOn: wanted.needRemind === 1, time: wanted.remindTime };
    makeCurrent(learner, plan);
    finishDayIfDone(learner);
    return {};
  },

  /** The plan of a removed book is kept, for the learner may come back to it. */
  DeleteMyPackage: (learner, { packId }) => {
    const removed = learner.plans.find(({ book }) => book.id === packId);
    if (removed) learner.removedPlans.set(packId, removed);
    learner.plans = learner.plans.filter(({ book }) => book.id !== packId);
    const [next] = learner.plans;
    if (next) makeCurrent(learner, next);
    return {};
  },

  GetSmartInfo: (learner) => ({
    smartTags: tagMessages(learner.plans.find(({ book }) => book.isSmart)?.interests ?? [1]),
    vocSize: learner.vocabularySize,
  }),

  /** An unfinished book stays the one being studied until the learner begins the new one. */
  CreateSmartPlan: (learner, { smartTags }) => {
    const [current] = learner.plans;
    const plan = makeSmartPlan(learner, smartTags);
    if (!current || isPlanFinished(learner, current)) makeCurrent(learner, plan);
    return { smartPlan: planMessage(learner, plan) };
  },
} satisfies Partial<Answers>;

const noBook = { errNo: 5, errTips: '没有找到这本词书' };

const defaultDailyCount = 20;

export const newPlan = (book: Book): Plan => ({
  book,
  taughtAgain: new Set(),
  unitId: book.units[0]?.id ?? 0,
  isBegun: false,
  dailyCount: defaultDailyCount,
  interests: [],
});

/** The learner's plan for a book, even for one that they have removed, or else a new plan that isn't theirs yet. */
export function planFor(learner: Learner, bookId: number): Plan | undefined {
  const learnersPlan = learner.plans.find(({ book }) => book.id === bookId) ?? learner.removedPlans.get(bookId);
  const book = learnersPlan ? undefined : library.find(({ id }) => id === bookId);
  return book ? offeredPlan(learner, book) : learnersPlan;
}

/** The plan of a new book. If only a few of its words are still to be learned, it teaches learned ones once more. */
function offeredPlan(learner: Learner, book: Book): Plan {
  const plan = newPlan(book);
  const words = book.units.flatMap((unit) => unit.words);
  const wordsLeft = words.length - countLearned(learner, plan);
  return wordsLeft < Math.min(10, words.length / 2) ? { ...plan, taughtAgain: new Set(words) } : plan;
}

/** An AI book: the words on the learner's interests, from each interest in turn, and then all others. */
function smartBook(id: number, tags: readonly number[]): Book {
  const topics = interests.filter((interest) => tags.includes(interest.id)).map(({ text }) => text);
  const title = `AI词书 · ${topics.join('、') || '综合'}`;
  const allWords = wordsOf(id, dictionary.all.length);
  const themed = topics.map((topic) => themes.get(topic) ?? []);
  const wordsOnTopics = allWords.flatMap((_, turn) => themed.flatMap((words) => words[turn] ?? [])).map(idOf);
  return { ...bookOf(id, 'AI词书', title, [...new Set([...wordsOnTopics, ...allWords])], 0), isSmart: true };
}

/** Makes an AI book. Its title names the interests only once the book is begun. */
export function makeSmartPlan(learner: Learner, tags: number[]): Plan {
  const id = 1 + Math.max(1000, ...learner.plans.map(({ book }) => book.id), ...learner.removedPlans.keys());
  const dailyCount = learner.plans[0]?.dailyCount || defaultDailyCount;
  const book = { ...smartBook(id, tags), title: 'AI词书' };
  const plan = { ...offeredPlan(learner, book), interests: tags, dailyCount };
  learner.plans.splice(1, 0, plan);
  return plan;
}

/** Makes a plan the one that is studied. */
export function makeCurrent(learner: Learner, plan: Plan): Plan {
  const book = plan.book.isSmart ? smartBook(plan.book.id, plan.interests) : plan.book;
  // Other interests bring other words, so the learner goes on with the first unit.
  if (book.title !== plan.book.title) Object.assign(plan, { book, unitId: 1 });
  // If all words of a new book were learned in other books meanwhile, they are learned once more.
  if (!plan.isBegun && isPlanFinished(learner, plan))
    plan.taughtAgain = new Set(book.units.flatMap((unit) => unit.words));
  learner.plans = [plan, ...learner.plans.filter((other) => other !== plan)];
  return plan;
}

/** On how many days the words of a book were last learned, in this book or in another. */
export function studyDaysOf({ vocabulary }: Learner, { book }: Plan): number {
  const words = book.units.flatMap((unit) => unit.words);
  const times = words.flatMap((word) => vocabulary.words.get(word)?.learnedAt ?? []);
  return new Set(times.map(studyDateOf)).size;
}

/** 2 for a finished book, else 1 for the one being studied, and 0 for all others. */
function statusOf(learner: Learner, plan: Plan): number {
  if (plan.isBegun && isPlanFinished(learner, plan)) return 2;
  return Number(plan === learner.plans[0]);
}

export function bookMessage(learner: Learner, book: Book): MessageInit<typeof m.VocPackageSchema> {
  const plan = learner.plans.find((candidate) => candidate.book.id === book.id);
  return {
    packageId: book.id,
    title: book.title,
    label: book.label,
    vocCount: book.units.reduce((count, { words }) => count + words.length, 0),
    involveUsers: book.users,
    coverUrl: book.hasNoCover ? '' : pictureUrl(`books/${book.id}`),
    isSmartPack: Number(book.isSmart ?? false),
    userPackStatus: plan && statusOf(learner, plan),
    enableRecommend: Number(book.isRecommending ?? false),
  };
}

export function planMessage(learner: Learner, plan: Plan): MessageInit<typeof m.UserVocPackagePlanSchema> {
  return {
    vocPackage: bookMessage(learner, plan.book),
    planCount: plan.dailyCount,
    needRemind: Number(learner.settings.reminder.isOn),
    remindTime: learner.settings.reminder.time,
    status: learner.plans.includes(plan) ? statusOf(learner, plan) : 3,
    studyDays: studyDaysOf(learner, plan),
    userStudyVocCount: countLearned(learner, plan),
    smartTags: plan.book.isSmart ? tagMessages(plan.interests) : [],
  };
}

export function unitMessage(learner: Learner, plan: Plan, unit: Unit): MessageInit<typeof m.PackUnitSchema> {
  const learnedCount = countLearned(learner, plan, [unit]);
  const isLearned = learnedCount === unit.words.length;
  const status = isLearned ? 3 : unit === unitAhead(learner, plan) ? 2 : 0;
  return { id: unit.id, name: unit.name, vocCount: unit.words.length, learnedCount, status };
}

const tagMessages = (chosen: readonly number[]) =>
  interests.map(({ id, text }) => ({ tagId: id, tagText: text, selected: Number(chosen.includes(id)) }));
