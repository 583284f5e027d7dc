import type { Answers } from '../answers';
import { library } from '../sample/books';
import { people } from '../sample/people';
import { shareCard } from '../sharing';
import { bookMessage } from './books';

export const vocabularyTest = {
  PrepareVocExam: () => ({
    avatarUrls: people.slice(0, 5).map(({ avatar }) => avatar),
    involveUsers: 1_283_406,
  }),

  SetVocSize: (learner, { vocSize }) => {
    learner.vocabularySize = vocSize;
    return {};
  },

  /** Recommends the books for the learner's level. */
  GetVocExamResult: (learner) => {
    const { vocabularySize } = learner;
    const level = levels.find(({ upTo }) => vocabularySize <= upTo);
    const isForLevel = ({ label }: (typeof library)[number]) => level?.labels.includes(label) ?? false;
    return {
      vocSize: vocabularySize,
      description: `你的词汇量约为${vocabularySize}`,
      newDescription: `你的词汇量约为${vocabularySize}`,
      recommendVocPacks: library.filter(isForLevel).map((book) => bookMessage(learner, book)),
      otherVocPacks: library.filter((book) => !isForLevel(book)).map((book) => bookMessage(learner, book)),
      shareInfo: shareCard(`我的词汇量有${vocabularySize}`, '你也来测一测'),
    };
  },
} satisfies Partial<Answers>;

const levels = [
  { upTo: 2000, labels: ['初中'] },
  { upTo: 5000, labels: ['高中', '推荐'] },
  { upTo: 8000, labels: ['四六级', '考研'] },
  { upTo: Number.POSITIVE_INFINITY, labels: ['留学', '职场'] },
];
