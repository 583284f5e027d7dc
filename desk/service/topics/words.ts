import * as m from '~/data/messages';
import type { Answers, MessageInit } from '../answers';
import { dictionary } from '../dictionary';
import type { Learner } from '../learner/learner';
import { masteryTexts } from '../learner/vocabulary';
import { isOpenWord, wordsAhead } from '../progress';
import { interests } from '../sample/books';
import { planFor } from './books';
import { dueWordsOf } from './review';

type Row = MessageInit<typeof m.VocListInfoSchema> & { wrongCount: number; listTime: number; position: number };

/**
 * Added to the offsets in the mastery ring's list. Only the request for its first page has a `position`; the requests
 * for further pages are recognised by such an offset.
 */
const masteryOffset = 1_000_000;

export const words = {
  /**
   * A page of a word list. If the request names a mastery level (`position`) that some words have, the first page
   * begins with these.
   */
  GetVocList: (learner, request) => {
    const isByMastery = request.position > 0 || request.offset >= masteryOffset;
    const firstOffset = isByMastery ? masteryOffset : 0;
    const rows = sortRows(rowsOf(learner, request, isByMastery), request.sortType);
    const wantedIndex = request.position ? rows.findIndex(({ position }) => position >= request.position) : -1;
    const offset = Math.max(0, wantedIndex, request.offset - firstOffset);
    const start = Math.max(0, request.count < 0 ? offset + request.count : offset);
    const end = request.count < 0 ? offset : offset + request.count;
    // The new words are reviewed all together, so the list of a single unit offers no review.
    const remainCount = request.listType === 2 && !request.unitId ? dueWordsOf(learner, true).length : 0;
    return {
      vocList: rows.slice(start, end),
      total: rows.length,
      hasMore: Number(request.count < 0 ? start > 0 : end < rows.length),
      nextOffset: firstOffset + Math.min(end, rows.length),
      prevOffset: firstOffset + start,
      smartVocList: request.listType === 1 ? wordCloudOf(learner) : [],
      advancedReview: { reviewMode: Number(remainCount > 0), remainCount },
    };
  },

  AddUnknownVocs: ({ newWords, now }, { vocIds }) => {
    if (!vocIds.every(dictionary.find)) return { errNo: 5, errTips: '没有找到这个单词' };
    for (const id of vocIds) newWords.set(id, true, now);
    return {};
  },

  RemoveUnknownVocs: ({ newWords, now }, { vocIds }) => {
    for (const id of vocIds) newWords.set(id, false, now);
    return {};
  },

  /** What has changed in the new-words book since the phone last asked. */
  RangeUnknownList: (learner, { cursor, count }) => {
    const { entries, lastCursor } = learner.newWords;
    const changes = [...entries].filter(([, entry]) => entry.cursor > cursor);
    const page = changes.sort(([, a], [, b]) => Number(a.cursor - b.cursor)).slice(0, count);
    return {
      unknownList: page.map(([id, entry]) => ({
        vocListInfo: rowOf(learner, id, entry.addedAt),
        createTime: BigInt(Math.floor(entry.addedAt / 1000)),
        modifyTime: BigInt(Math.floor(entry.changedAt / 1000)),
        status: Number(!entry.isListed),
        cursor: entry.cursor,
      })),
      hasMore: changes.length > page.length,
      nextCursor: page.at(-1)?.[1].cursor ?? lastCursor,
    };
  },
} satisfies Partial<Answers>;

/**
 * The rows of a list, which `listType` names: 0 has the learned words of a book, 1 those still to be learned, 2 the
 * new-words book. With a `unitId`, a list has only the words of that unit.
 */
function rowsOf(learner: Learner, { listType, packId, unitId }: m.ReqOfGetVocList, isByMastery: boolean): Row[] {
  const { newWords, plans, vocabulary, now } = learner;
  const plan = packId ? planFor(learner, packId) : plans[0];
  const units = plan?.book.units.filter(({ id }) => !unitId || id === unitId) ?? [];
  const wordIds = units.flatMap((unit) => unit.words);
  if (listType === 2) {
    const wordIdSet = new Set(wordIds);
    const ids = unitId ? newWords.ids.filter((id) => wordIdSet.has(id)) : newWords.ids;
    return ids.map((id) => rowOf(learner, id, newWords.entries.get(id)?.addedAt ?? now));
  }
  if (!plan) return [];
  // When a learner begins a book anew, its words keep their mastery, which the ring shows, but count as not yet
  // learned.
  const isLearned = (id: bigint) => (isByMastery ? vocabulary.isLearned(id) : !isOpenWord(learner, plan, id));
  return wordIds
    .filter((id) => (listType === 0 ? isLearned(id) : isOpenWord(learner, plan, id)))
    .map((id) => rowOf(learner, id, vocabulary.words.get(id)?.learnedAt ?? now));
}

function rowOf({ newWords, vocabulary }: Learner, id: bigint, time: number): Row {
  const { wrongCount = 0, mastery = 0 } = vocabulary.words.get(id) ?? {};
  return {
    vocMeta: dictionary.get(id).meta,
    wrongCount,
    listTime: Math.floor(time / 1000),
    inUnknownList: Number(newWords.has(id)),
    mastery: masteryTexts[mastery],
    position: mastery,
  };
}

const englishCollator = new Intl.Collator('en');

function sortRows(rows: Row[], order: m.SortType): Row[] {
  const wordText = ({ vocMeta }: Row) => vocMeta?.vocabulary ?? '';
  const orders: Record<m.SortType, (a: Row, b: Row) => number> = {
    [m.SortType.TimeDesc]: (a, b) => b.listTime - a.listTime,
    [m.SortType.TimeAsc]: (a, b) => a.listTime - b.listTime,
    [m.SortType.WrongCount]: (a, b) => b.wrongCount - a.wrongCount,
    [m.SortType.Alpha]: (a, b) => englishCollator.compare(wordText(a), wordText(b)),
    [m.SortType.NewMastery]: (a, b) => a.position - b.position,
  };
  return rows.sort(orders[order] ?? orders[m.SortType.TimeDesc]);
}

/** The texts of the word cloud: three topics, the learner's interests first, and at most 20 words of the AI book. */
function wordCloudOf(learner: Learner): string[] {
  const plan = learner.plans.find(({ book }) => book.isSmart);
  if (!plan) return [];
  const isChosen = ({ id }: (typeof interests)[number]) => plan.interests.includes(id);
  const topics = [...interests.filter(isChosen), ...interests.filter((interest) => !isChosen(interest))].slice(0, 3);
  return [
    ...topics.map(({ text }) => `#${text}`),
    ...wordsAhead(learner, plan)
      .slice(0, 20)
      .map(({ meta }) => meta.vocabulary),
  ];
}
