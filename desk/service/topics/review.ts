import { byKind, ExerciseType } from '~/features/session/exercise-type';
import type { Answers } from '../answers';
import { dictionary } from '../dictionary';
import { type Question, questionsAbout } from '../exercises';
import type { Learner, Review } from '../learner/learner';
import { isRightAtOnce, stageOf } from '../learner/vocabulary';

const wordsInReview = 20;

const questionBlocks = byKind({
  choose: { labelName: '认单词', blockName: '选择释义' },
  sentence2Vocabulary: { labelName: '用单词', blockName: '看句子选词' },
  completeSentence: { labelName: '用单词', blockName: '补全句子' },
  assembleSpell: { labelName: '拼单词', blockName: '拼写组合' },
  completeSpell: { labelName: '拼单词', blockName: '完整拼写' },
  gridSpell: { labelName: '拼单词', blockName: '字母迷宫' },
  matchVocabulary: { labelName: '认单词', blockName: '连线配对' },
});

export const review = {
  GetReviewPage: (learner) => ({
    reviewVocs: learner.vocabulary.wordsDueOn(learner.today).length,
    exerciseBlocks: [...questionBlocks].map(([exerciseType, block]) => ({ ...block, exerciseType })),
  }),

  /** All open questions of the review that the learner is in, or those of a new one. */
  GetAdvancedExercises: (learner, { exerciseCapable, source }) => {
    const { questions } = learner;
    learner.questions = null;
    const { words, results } = openReview(learner, source === 1, questions?.flatMap(wordsIn));
    const openWords = words.filter((word) => !results.has(word) && !learner.vocabulary.isTooSimple(word));
    return {
      title: source === 1 ? '生词本复习' : '今日复习',
      index: words.length - openWords.length,
      count: words.length,
      exerciseList: questions ?? questionsAbout(openWords, exerciseCapable || ExerciseType.all, learner),
    };
  },

  GetAdvancedResult: (learner, { source }) => {
    const results = learner.review?.results ?? new Map<bigint, number>();
    const wrong = [...results].filter(([, result]) => !isRightAtOnce(result)).map(([id]) => id);
    const dueWordCount = dueWordsOf(learner, source === 1).length;
    const isAllReviewed = reviewableWords(learner, source === 1).every((id) => learner.day.reviewedWords.has(id));
    if (learner.review) learner.review.isOver = true;
    return {
      title: wrong.length ? '再看一眼，就记住了' : '全部答对，太棒了',
      tips: `共复习${results.size}词，答错${wrong.length}词`,
      wrongVocs: wrong.map((id) => ({
        vocMeta: dictionary.get(id).meta,
        isUnknown: Number(learner.newWords.has(id)),
      })),
      hasMore: dueWordCount > 0,
      total: results.size,
      wrong: wrong.length,
      reviewMode: isAllReviewed ? 2 : 1,
    };
  },
} satisfies Partial<Answers>;

export function answerReview(learner: Learner, id: bigint, result: number): void {
  learner.review?.results.set(id, result);
  const stage = stageOf(learner.vocabulary.words.get(id)?.mastery ?? 0);
  learner.vocabulary.answer(id, result, learner.now);
  learner.day.reviewedWords.set(id, { stage, isRight: isRightAtOnce(result) });
}

const wordsIn = ({ vocId = 0n, matchExercise }: Question): bigint[] => matchExercise?.vocIds ?? [vocId];

/** The review that the learner is in, or a new one. If words are wanted, begins a new one with them in any case. */
export function openReview(learner: Learner, isOfNewWords: boolean, wanted?: bigint[]): Review {
  const { review: currentReview, today: day } = learner;
  const isRunning = currentReview?.isOfNewWords === isOfNewWords && currentReview.day === day && !currentReview.isOver;
  if (isRunning && !wanted) return currentReview;
  const words = wanted ?? wordsToReview(learner, isOfNewWords).slice(0, wordsInReview);
  learner.review = { day, isOfNewWords, words, results: new Map(), isOver: false };
  return learner.review;
}

/** The words for a new review: those due, or else those not reviewed today, or else all. */
function wordsToReview(learner: Learner, isOfNewWords: boolean): bigint[] {
  const due = dueWordsOf(learner, isOfNewWords);
  const all = reviewableWords(learner, isOfNewWords);
  const unreviewed = all.filter((id) => !learner.day.reviewedWords.has(id));
  return [due, unreviewed, all].find(({ length }) => length) ?? [];
}

function reviewableWords({ newWords, vocabulary }: Learner, isOfNewWords: boolean): bigint[] {
  const words = isOfNewWords ? newWords.ids : [...vocabulary.words.keys()];
  return words.filter((id) => !vocabulary.isTooSimple(id));
}

/** The due words that haven't been reviewed today: those in the new-words book, or all. */
export function dueWordsOf(learner: Learner, isOfNewWords: boolean): bigint[] {
  const { vocabulary, day, today } = learner;
  return reviewableWords(learner, isOfNewWords).filter(
    (id) => vocabulary.isDue(id, today) && !day.reviewedWords.has(id),
  );
}
