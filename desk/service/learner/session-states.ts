import { dictionary } from '../dictionary';
import { makeQuestion, matchWords, type Question } from '../exercises';
import { finishStudyRound } from '../progress';
import { choice, grid, groups, keyboard, match, sentence, wordForSentence } from '../question-kinds';
import { unitsOf } from '../sample/books';
import { answerReview, openReview } from '../topics/review';
import type { Learner } from './learner';
import { questionNames } from './record';

type PutIntoState = (learner: Learner) => void;

const idOf = (word: string): bigint => dictionary.lookUp(word)?.id ?? 0n;

/** A state in which the questions that `make` gives come next, in study or in a review. */
const withQuestions =
  (
    make: (about: (kind: bigint, word: string, form?: number) => Question, learner: Learner) => Question[],
  ): PutIntoState =>
  (learner) => {
    learner.questions = make((kind, word, form = 0) => makeQuestion(learner, idOf(word), [kind], form), learner);
  };

const matchQuestion = (learner: Learner, ...words: string[]): Question => matchWords(words.map(idOf), learner);

/** Makes two of the wrong options read alike. */
function withTwins(question: Question): Question {
  const { options = [], answers = [], ...rest } = question.completeSentence ?? {};
  const [first = '', second] = options.filter((option) => !answers.includes(option));
  const twins = options.map((option) => (option === second ? first : option));
  return { ...question, completeSentence: { ...rest, answers, options: twins } };
}

export const questionStates: Record<string, PutIntoState> = {
  'questions of every kind': withQuestions((about, learner) => {
    for (const word of ['courage', 'wander']) learner.newWords.set(idOf(word), true, learner.now);
    return [
      about(choice, 'harvest', 0),
      about(choice, 'courage', 1),
      about(choice, 'distant', 2),
      about(wordForSentence, 'approach'),
      about(sentence, 'navigate', 1),
      about(groups, 'celebrate'),
      about(keyboard, 'rhythm'),
      about(grid, 'magnificent'),
      matchQuestion(learner, 'melt', 'wander', 'whisper', 'launch'),
    ];
  }),
  'last questions of the day, a match first': (learner) => {
    finishStudyRound(learner);
    withQuestions((about) => [
      matchQuestion(learner, 'calm', 'energy', 'rescue', 'shelter'),
      about(choice, 'patient'),
      about(keyboard, 'float'),
      about(grid, 'escape'),
    ])(learner);
  },
  'questions about words long and short': withQuestions((about, learner) => [
    about(choice, 'journey', 1),
    about(wordForSentence, 'cooperate'),
    about(sentence, 'cooperate', 1),
    withTwins(about(sentence, 'melt')),
    about(groups, 'congratulate'),
    about(keyboard, 'congratulate'),
    about(keyboard, 'owe'),
    // The name Apple, with a capital.
    makeQuestion(learner, dictionary.hardToSort[1]?.id ?? 0n, [keyboard], 0),
    about(grid, 'congratulate'),
    about(grid, 'owe'),
    matchQuestion(learner, 'congratulate', 'journey', 'owe', 'dig'),
  ]),
  'questions with something missing': withQuestions((about) => {
    const question = about(choice, 'courage');
    const chooseExercise = question.chooseExercise as object;
    const predictResultList = ['先来的提示', '后来的提示'].map((tips) => ({ result: 1, tips }));
    return [
      { ...question, tips: '', chooseExercise: { ...chooseExercise, vocExercise: undefined } },
      { ...question, chooseExercise: { ...chooseExercise, vocExercise: { predictResultList } } },
      // A question of an unknown kind, and one without its content.
      { exerciseType: 2n, vocId: idOf('calm') },
      { exerciseType: groups, vocId: idOf('melt') },
      about(choice, 'fragrant'),
      about(choice, 'adventure', 2),
      about(keyboard, 'predict'),
      about(groups, 'academic'),
    ];
  }),
  ...Object.fromEntries(
    [...questionNames].map(([kind, name]) => [
      `questions of one kind: ${name}`,
      withQuestions((about, learner) => {
        const words = ['harvest', 'courage', 'distant', 'navigate', 'celebrate', 'gather', 'magnificent', 'escape'];
        if (kind !== match) return words.map((word, index) => about(kind, word, index));
        return [matchQuestion(learner, ...words.slice(0, 4)), matchQuestion(learner, ...words.slice(4))];
      }),
    ]),
  ),
};

export const reviewStates: Record<string, PutIntoState> = {
  'two review questions left': (learner) => answerDueWords(learner, 20, Array(18).fill(1)),
  'review answered, three of ten wrong': (learner) => {
    const [, word = 0n] = learner.vocabulary.wordsDueOn(learner.today);
    learner.newWords.set(word, true, learner.now);
    answerDueWords(learner, 10, [1, 2, 1, 1, 0, 1, 3, 1, 1, 4]);
  },
  'review answered, none wrong': (learner) => answerDueWords(learner, 10, Array(10).fill(1)),
};

function answerDueWords(learner: Learner, count: number, results: number[]): void {
  const words = learner.vocabulary.wordsDueOn(learner.today).slice(0, count);
  openReview(learner, false, words);
  for (const [index, result] of results.entries()) answerReview(learner, words[index] ?? 0n, result);
}

/** Puts words with missing, broken or unusual data at the beginning of the book. */
export function bringOddWords(learner: Learner): void {
  const [plan] = learner.plans;
  if (!plan) return;
  const odd = ['journey', 'launch', 'predict', 'gravity', 'silent', 'reflect', 'vanish', 'fragrant'].map(idOf);
  const others = plan.book.units.flatMap(({ words }) => words).filter((word) => !odd.includes(word));
  for (const word of odd) learner.vocabulary.words.delete(word);
  plan.book = { ...plan.book, units: unitsOf([...odd, ...others]) };
  plan.unitId = 1;
}
