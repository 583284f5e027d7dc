import { dictionary } from '../dictionary';
import { finishStudyRound } from '../progress';
import { unitsOf } from '../sample/books';
import { bosses, freeRoundsADay, winsPerBossADay } from '../sample/bosses';
import { people } from '../sample/people';
import { teammates } from '../sample/teams';
import { makeCurrent, newPlan } from '../topics/books';
import { clockInOn } from '../topics/clock-in';
import { payInviter } from '../topics/invitations';
import { bookStates } from './book-states';
import { dayAfter } from './days';
import { fillWithDays, fillWithHistory } from './history';
import { Learner } from './learner';
import { NewWordsBook } from './new-words-book';
import { bringOddWords, questionStates, reviewStates } from './session-states';
import { largestTeamSize } from './teams';

type States = Record<string, (learner: Learner) => void>;

/** States that replace all that the learner has done. */
const beginnings: States = {
  'new learner': (learner) => learner.startAnew(),
  'some months in': (learner) => {
    learner.startAnew();
    fillWithHistory(learner);
  },
  'one day of study': (learner) => studyDaily(learner, 1),
  'ten days of study': (learner) => studyDaily(learner, 10),
  '400 days of study': (learner) => studyDaily(learner, 400),
};

function studyDaily(learner: Learner, days: number): void {
  learner.startAnew();
  fillWithDays(learner, days);
}

const studyStates: States = {
  'nothing learnt today': (learner) => {
    for (const id of learner.day.learnedWords.keys()) learner.vocabulary.words.delete(id);
    learner.calendar.days.delete(learner.today);
  },
  'plan done': finishStudyRound,
  'all done': (learner) => {
    finishStudyRound(learner);
    finishReviews(learner);
    learner.day.seconds = Math.max(learner.day.seconds, 600);
    clockInOn(learner, learner.today, learner.now);
  },
  /** Clocking in today brings a gift. */
  'gift day': ({ calendar, today }) => {
    for (let daysAgo = 7; daysAgo >= 0; daysAgo--) {
      const date = dayAfter(today, -daysAgo);
      const { pointCoins: coins, pointType: award } = calendar.rewardOn(date);
      calendar.openDay(date).clockIn = daysAgo % 7 ? { coins, award, paidRate: 1 } : null;
    }
  },
  'without a daily target': (learner) => {
    learner.hasDailyTarget = false;
  },
  'with a daily target': (learner) => {
    learner.hasDailyTarget = true;
  },

  'odd words ahead': bringOddWords,
  '200 words without a question': (learner) => {
    const units = unitsOf(dictionary.withRepeatedClip.map(({ id }) => id));
    const book = { id: 2001, label: '推荐', title: '两百段视频', users: 0, units };
    makeCurrent(learner, newPlan(book)).dailyCount = 200;
    learner.wordsBeforeQuestions = 200;
  },
};

const dueStates: States = {
  'review due': (learner) => {
    for (const memory of [...learner.vocabulary.words.values()].slice(0, 30)) memory.dueOn = learner.today;
  },
  'no review due': finishReviews,
};

const teamStates: States = {
  'no team': (learner) => learner.teams.leave(learner),
  'alone in the team': ({ team }) => team?.members.splice(1),
  /** The service hasn't given the team a number yet. */
  'team without a number': ({ team }) => {
    if (team) team.shortId = 0;
  },
  'team full': ({ team, now }) => {
    team?.members.push(...teammates(largestTeamSize, 0, now).slice(team.members.length));
  },
  'team clocked in': ({ team, today, now }) => {
    const members = team?.members ?? [];
    for (const member of members) if (!member.learner) member.hasClockedIn = true;
    for (const { learner } of members) if (learner) clockInOn(learner, today, now);
  },
  /** Another member leads the team. */
  'member of a team': ({ team }) => {
    if (team) team.members.push(...team.members.splice(0, 1));
  },
};

const otherStates: States = {
  /** A friend has just entered the learner's invite code. */
  'a friend has come': (learner) =>
    payInviter(learner, Object.assign(new Learner(learner.now), people.at(-1 - learner.friends.length))),
  'few coins': ({ wallet, now }) => wallet.add(29 - wallet.coins, '奖学金调整', now),
  'no free challenge': ({ game, today }) => {
    const streak = { rounds: 0, coins: 0 };
    Object.assign(game, {
      day: today,
      roundsBegunToday: freeRoundsADay,
      streak,
      begunRound: null,
      roundsWonToday: new Map(),
    });
  },
  'easy challenge': ({ game }) => {
    game.isEasy = true;
  },
  'bosses beaten': ({ game, today }) => {
    const roundsWonToday = new Map(bosses.map(({ id }) => [id, winsPerBossADay]));
    Object.assign(game, { day: today, roundsBegunToday: 0, bossId: 0, begunRound: null, roundsWonToday });
  },

  'three new words': (learner) => {
    learner.newWords = new NewWordsBook();
    for (const { id } of dictionary.withClip.slice(0, 3)) learner.newWords.set(id, true, learner.now);
  },
  /**
   * Enough for several pages when the client downloads the new-words book. Some words are hard to sort, and the last
   * one has been taken out of the book again.
   */
  '650 new words': (learner) => {
    const ids = [...dictionary.hardToSort, ...dictionary.all].map(({ id }) => id).slice(0, 650);
    learner.newWords = new NewWordsBook();
    for (const id of ids) learner.newWords.set(id, true, learner.now);
    learner.newWords.set(ids.at(-1) as bigint, false, learner.now);
  },
  '5000 new words': (learner) => {
    learner.newWords = new NewWordsBook();
    for (const [index, { id }] of [...dictionary.phrases, ...dictionary.all].entries()) {
      learner.newWords.set(id, true, learner.now - Math.floor(index / 40) * 86_400_000);
    }
  },
  'feedback answered': ({ feedback, nowInSeconds }) => {
    const id = (feedback[0]?.id ?? 0n) + 1n;
    feedback.unshift({
      id,
      content: '谢谢你的反馈，我们会尽快处理。',
      image_url: null,
      pub_date: String(nowInSeconds),
      type: 1,
    });
  },
};

/** States into which a learner can be put, by subject and name. Most change one thing, so they can be combined. */
export const stateGroups: Record<string, States> = {
  'All anew': beginnings,
  Study: studyStates,
  Books: bookStates,
  Questions: questionStates,
  Review: { ...dueStates, ...reviewStates },
  Team: teamStates,
  Other: otherStates,
};

export const states: States = Object.assign({}, ...Object.values(stateGroups));

function finishReviews({ vocabulary, today }: Learner): void {
  for (const memory of vocabulary.words.values()) if (memory.dueOn <= today) memory.dueOn = dayAfter(today, 1);
}
