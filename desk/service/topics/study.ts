import type * as m from '~/data/messages';
import { pictureUrl } from '../addresses';
import type { Answers, MessageInit } from '../answers';
import { dictionary } from '../dictionary';
import { type Entry, subtitleOf } from '../entries';
import { type Question, questionsAbout, wordsInMatch } from '../exercises';
import type { Learner } from '../learner/learner';
import { questionNames, resultNames, sessionNames, verdictNames } from '../learner/record';
import {
  beginAnotherStudyRound,
  countsOf,
  noteVerdict,
  remainingWordCount,
  studyRoundOf,
  wordsAhead,
} from '../progress';
import { match } from '../question-kinds';
import { shareCard } from '../sharing';
import { makeCurrent, planFor, planMessage, unitMessage } from './books';
import { answerReview } from './review';

/** What stands in for the clip of a word that has none: a picture, and an example sentence as its subtitle. */
function stillOf({ examples: [example] }: Entry): MessageInit<typeof m.ItemDetailSchema> {
  const focusSentence = example && subtitleOf(example, true);
  return {
    itemMeta: { posterImgUrl: pictureUrl('share'), focusSentence },
    subtitles: focusSentence ? [focusSentence] : [],
  };
}

export const study = {
  /** Takes the verdict on the last word, and gives what comes next: a word, questions, or that the day is done. */
  NextStudyUnit: (learner, request) => {
    const { clearCmd, forceUnit, vocId, action, reqNext, reqType, reqTaskType, exerciseCapable } = request;
    const wanted = clearCmd ?? forceUnit;
    if (wanted) openUnit(learner, wanted.packId, wanted.unitId, Boolean(clearCmd));
    if (vocId && action) {
      noteVerdict(learner, vocId, action);
      learner.record.push({ what: 'verdict', word: wordOf(vocId), verdict: verdictNames[action] ?? '' });
    }
    if (request.addUnknownList) learner.newWords.set(vocId, true, learner.now);
    if (!reqNext) return {};
    const isAllAsked = !studyRoundOf(learner).unasked.length && !learner.questions;
    if ((wanted || (reqType === 3 && isAllAsked)) && !remainingWordCount(learner)) beginAnotherStudyRound(learner);
    return nextUnit(learner, reqTaskType, exerciseCapable);
  },

  /** The clip of a word. A word without a clip comes with its example sentences. */
  GetVideoUnit: (learner, { vocId }) => {
    const entry = dictionary.find(vocId);
    if (entry?.clip) return { videoUnit: videoUnitOf(learner, entry) };
    if (!entry) return {};
    const vocInfo = { vocMeta: entry.meta, isUnknown: Number(learner.newWords.has(entry.id)) };
    const sentence = entry.examples.map(({ source, target, sourceHighlight, targetHighlight, usVid }) => ({
      source,
      target,
      sourceHighlight: [sourceHighlight],
      targetHighlight: [targetHighlight],
      vid: usVid,
    }));
    return { vocSentence: { vocInfo, sentence } };
  },

  LogVocStudy: (learner, { vocId, exercisePart, source }) => {
    if (!exercisePart) return {};
    const { result, exerciseType } = exercisePart;
    const question = questionNames.get(exerciseType) ?? '';
    const session = sessionNames[source] ?? '';
    learner.record.push({ what: 'answer', word: wordOf(vocId), result: resultNames[result] ?? '', question, session });
    if (source) answerReview(learner, vocId, result);
    // The words of a match are asked once more after it, in questions that count.
    else if (exerciseType !== match) answerQuestion(learner, vocId, result);
    return {};
  },

  GetDailyStudyResult: (learner) => {
    const [plan] = learner.plans;
    const unit = plan?.book.units.find(({ id }) => id === plan.unitId);
    const reward = learner.calendar.rewardOn(learner.today);
    return {
      userPackPlan: plan && planMessage(learner, plan),
      packUnit: plan && unit && unitMessage(learner, plan, unit),
      share: shareCard('我今天又学会了新单词', '看视频学单词，越学越想学'),
      record: learner.calendar.dailyMaxima,
      dailyStudyDruation: learner.day.seconds,
      dailyVocCount: studyRoundOf(learner).total,
      forceReview: Number(learner.vocabulary.wordsDueOn(learner.today).length > 0),
      estimateCoins: reward.pointCoins,
      awardType: reward.pointType,
    };
  },

  ReportStudyDuration: (learner, { startTime, endTime, source }) => {
    const seconds = Math.max(0, Number(endTime - startTime));
    learner.day.seconds += seconds;
    learner.record.push({ what: 'study time', seconds, session: source === 1 ? 'review' : 'study' });
    return { totalDuration: learner.day.seconds, todayClockIn: Number(learner.day.clockIn !== null) };
  },
} satisfies Partial<Answers>;

function openUnit(learner: Learner, bookId: number, unitId: number, isStudiedAgain: boolean): void {
  const plan = planFor(learner, bookId);
  // Without a `unitId`, the whole book is meant.
  const units = plan?.book.units.filter(({ id }) => !unitId || id === unitId);
  if (!plan || !units?.[0]) return;
  makeCurrent(learner, plan);
  plan.unitId = units[0].id;
  if (isStudiedAgain) for (const word of units.flatMap(({ words }) => words)) plan.taughtAgain.add(word);
}

/** Notes the answer to a question. Its word isn't asked about again when the learner comes back. */
function answerQuestion(learner: Learner, id: bigint, result: number): void {
  const round = studyRoundOf(learner);
  learner.vocabulary.answer(id, result, learner.now);
  round.unasked = round.unasked.filter((word) => word !== id);
}

const wordOf = (id: bigint): string => dictionary.find(id)?.meta.vocabulary ?? String(id);

function nextUnit(
  learner: Learner,
  expectedTask: number,
  kinds: bigint,
): MessageInit<typeof m.RespOfNextStudyUnitSchema> {
  const [plan] = learner.plans;
  if (!plan) return {};
  const round = studyRoundOf(learner);
  // If the phone expects a word (1) or the end of the day (3), the learner has gone through the questions, so none
  // stays open. If it expects questions (2), or nothing (0) because the learner has left and come back, the open ones
  // are sent again.
  if (round.isAsking && expectedTask && expectedTask !== 2) round.unasked = [];
  round.unasked = round.unasked.filter((word) => !learner.vocabulary.isTooSimple(word));
  const wordsLeft = remainingWordCount(learner);
  const commonFields = { currentPackId: plan.book.id, abParams: { useNewStyle: 1, useOptimization: 1 } };
  const { questions: exerciseList } = learner;
  if (exerciseList) {
    learner.questions = null;
    return { ...commonFields, taskType: 2, nextTaskType: wordsLeft ? 1 : 3, exerciseUnit: { exerciseList } };
  }
  round.isAsking = round.unasked.length >= learner.wordsBeforeQuestions || (!wordsLeft && round.unasked.length > 0);
  if (round.isAsking) {
    const matched = round.unasked.length < wordsInMatch ? [] : round.unasked.slice(-wordsInMatch);
    const exerciseList = [
      ...questionsAbout(matched, kinds & match, learner).map(withoutPredictedResults),
      ...questionsAbout(round.unasked, kinds & ~match, learner),
    ];
    return { ...commonFields, taskType: 2, nextTaskType: wordsLeft ? 1 : 3, exerciseUnit: { exerciseList } };
  }
  const [entry, nextEntry] = wordsAhead(learner, plan);
  if (!wordsLeft || !entry) return { ...commonFields, taskType: 3, userVocPackage: countsOf(learner) };
  round.shownWord = entry.id;
  const unit = plan.book.units.find(({ words }) => words.includes(entry.id));
  if (unit) plan.unitId = unit.id;
  const isLast = wordsLeft === 1 || round.unasked.length + 1 >= learner.wordsBeforeQuestions;
  return {
    ...commonFields,
    taskType: 1,
    nextTaskType: isLast ? 2 : 1,
    videoUnit: videoUnitOf(learner, entry),
    userVocPackage: countsOf(learner),
    userPackUnit: unit && unitMessage(learner, plan, unit),
    nextUnitTips: isLast ? '单词巩固' : nextEntry?.meta.vocabulary,
    nextItemMeta: isLast || !nextEntry ? undefined : (nextEntry.clip ?? stillOf(nextEntry)).itemMeta,
    nextVocMeta: isLast ? undefined : nextEntry?.meta,
  };
}

const withoutPredictedResults = ({ matchExercise, ...question }: Question): Question => ({
  ...question,
  matchExercise: { ...matchExercise, vocExerciseList: [] },
});

function videoUnitOf(learner: Learner, entry: Entry): MessageInit<typeof m.VideoUnitSchema> {
  const counts = countsOf(learner);
  return {
    vocMeta: entry.meta,
    // The numbers above a clip are those of the round, not of the day.
    userVocPackage: { ...counts, dailyPlanCount: counts.studyCountPerRound + counts.remainCountPerRound },
    itemDetail: entry.clip ?? stillOf(entry),
    isUnknown: Number(learner.newWords.has(entry.id)),
  };
}
