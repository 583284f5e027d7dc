import { dictionary } from '../dictionary';
import { isOpenWord } from '../progress';
import { unitsOf } from '../sample/books';
import { makeCurrent, makeSmartPlan, newPlan } from '../topics/books';
import { dayAfter } from './days';
import { sampleVerdict } from './history';
import type { Learner, Plan } from './learner';

/** Puts the learner's word books into a state, by the name of the state. */
export const bookStates: Record<string, (learner: Learner) => void> = {
  'no book': (learner) => {
    learner.plans = [];
  },
  'book finished': (learner) => {
    const [plan] = learner.plans;
    if (plan) learnFirstWords(learner, plan, dictionary.all.length);
  },
  'AI book not begun': (learner) => {
    makeCurrent(learner, makeSmartPlan(learner, [1, 5])).unitId = 0;
  },
  'AI book in its third unit': (learner) =>
    learnFirstWords(learner, makeCurrent(learner, makeSmartPlan(learner, [1, 5])), 53),
  'AI book finished': (learner) =>
    learnFirstWords(learner, makeCurrent(learner, makeSmartPlan(learner, [1, 5])), dictionary.all.length),
  'AI book finished, without interests': (learner) =>
    learnFirstWords(learner, makeCurrent(learner, makeSmartPlan(learner, [])), dictionary.all.length),
  'no words a day': ({ plans: [plan] }) => {
    if (plan) plan.dailyCount = 0;
  },
  '20 words a day': ({ plans: [plan] }) => {
    if (plan) plan.dailyCount = 20;
  },
  '100 words a day': ({ plans: [plan] }) => {
    if (plan) plan.dailyCount = 100;
  },
  'book of 5000 words, 4000 learned': (learner) => {
    const words = [...dictionary.phrases, ...dictionary.all].map(({ id }) => id);
    const book = { id: 2000, label: '推荐', title: '五千词挑战', users: 4321, units: unitsOf(words) };
    learnFirstWords(learner, makeCurrent(learner, newPlan(book)), 4000);
  },
};

const wordsADay = 40;

/** Marks the first `count` words of a book as learned, the last of them yesterday, and all others as new. */
function learnFirstWords(learner: Learner, plan: Plan, count: number): void {
  const { vocabulary, now, today } = learner;
  const all = plan.book.units.flatMap((unit) => unit.words);
  const words = all.slice(0, count);
  plan.taughtAgain.clear();
  plan.isBegun = true;
  for (const word of all.slice(count)) vocabulary.words.delete(word);
  for (const [index, word] of words.entries()) {
    const daysAgo = 1 + Math.floor((words.length - 1 - index) / wordsADay);
    vocabulary.learn(word, sampleVerdict(index), now - daysAgo * 86_400_000);
    const memory = vocabulary.words.get(word);
    if (memory)
      Object.assign(memory, { dueOn: dayAfter(today, 1 + (index % 14)), wrongCount: [0, 1, 0, 5, 0, 11][index % 6] });
  }
  plan.unitId =
    plan.book.units.find((unit) => unit.words.some((word) => isOpenWord(learner, plan, word)))?.id ??
    plan.book.units.length;
}
