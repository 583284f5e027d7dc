import { Position, SortType } from '~/data/messages';

/** Which words a list holds, in the service's numbers. */
export enum VocabularyListPageType {
  learned = 0,
  not_learned = 1,
  new_words_book = 2,
}

/** The order that a link names. For orders and for mastery levels, links use the names of the service. */
export function getSortTypeByName(name: string): SortType {
  const sort = SortType[name as keyof typeof SortType];
  return typeof sort === 'number' ? sort : SortType.TimeDesc;
}

export function getForgetTypeByName(name: string, fallback = Position.Nothing): Position {
  const level = Position[name as keyof typeof Position];
  return typeof level === 'number' && level !== Position.Nothing ? level : fallback;
}
