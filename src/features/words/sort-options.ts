import { SortType } from '~/data/messages';
import { VocabularyListPageType } from './vocabulary-list-defines';

const { TimeDesc, TimeAsc, WrongCount, Alpha, NewMastery } = SortType;

export function sortOptions(type: VocabularyListPageType): SortType[] {
  if (type === VocabularyListPageType.learned) return [TimeDesc, NewMastery, WrongCount, Alpha];
  return type === VocabularyListPageType.new_words_book ? [TimeDesc, NewMastery, Alpha, TimeAsc, WrongCount] : [];
}

/** The index of the order by mastery, which can be marked as new. */
export const newTagIndexes: ReadonlySet<number> = new Set([1]);

interface SortDescription {
  text: string;
  /** The analytics' name of the order. */
  rule: string;
}

const texts = {
  [NewMastery]: { text: '掌握度差', rule: 'almost_forget' },
  [WrongCount]: { text: '错次较多', rule: 'mistakes_most' },
  [Alpha]: { text: '字母顺序', rule: 'character_order' },
};

export function describeSort(sortType: SortType, type: VocabularyListPageType): SortDescription {
  const isNewWords = type === VocabularyListPageType.new_words_book;
  if (sortType === TimeDesc) {
    return isNewWords ? { text: '最近添加', rule: 'added_recently' } : { text: '最近学的', rule: 'learned_recently' };
  }
  if (sortType === TimeAsc) {
    return isNewWords ? { text: '最早添加', rule: 'added_earliest' } : { text: '最早学的', rule: 'learned_earliest' };
  }
  return texts[sortType];
}
