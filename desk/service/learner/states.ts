import { AwardType } from '~/data/messages';
import { dictionary } from '../dictionary';
import { judge, remaining, wordsAhead } from '../progress';
import { bosses, freeRounds, roundsADay } from '../sample/bosses';
import { largestTeam } from '../topics/teams';
import { dayAfter } from './days';
import { fillWithHistory } from './history';
import type { Learner } from './learner';
import { NewWordsBook } from './new-words-book';

/**
 * States into which a learner can be put, by name. The first two make everything anew; the others change one thing and
 * can follow each other.
 */
export const states: Record<string, (learner: Learner) => void> = {
  'new learner': (learner) => learner.startAnew(),
  'some months in': (learner) => {
    learner.startAnew();
    fillWithHistory(learner);
  },

  'nothing learnt today': (learner) => {
    for (const id of learner.day.learned.keys()) learner.plans[0]?.learned.delete(id);
    learner.calendar.days.delete(learner.today);
    learner.round.day = '';
  },
  'plan done': finishPlan,
  'all done': (learner) => {
    finishPlan(learner);
    finishReviews(learner);
    learner.day.seconds = Math.max(learner.day.seconds, 600);
    learner.day.clockIn = { coins: 10, award: AwardType.Coin };
  },
  'review due': (learner) => {
    for (const memory of [...learner.vocabulary.words.values()].slice(0, 30)) memory.dueOn = learner.today;
  },
  'no review due': finishReviews,
  /** Clocking in today brings a gift. */
  'gift day': ({ calendar, today }) => {
    for (let daysAgo = 0; daysAgo <= 15; daysAgo++) {
      const isFree = daysAgo === 0 || daysAgo === 15;
      calendar.open(dayAfter(today, -daysAgo)).clockIn = isFree ? null : { coins: 10, award: AwardType.Coin };
    }
  },
  'book finished': ({ plans: [plan] }) => {
    for (const word of plan?.book.units.flatMap(({ words }) => words) ?? []) plan?.learned.add(word);
  },
  'no book': (learner) => {
    learner.plans = [];
  },

  'no team': (learner) => {
    learner.team = null;
  },
  'alone in the team': ({ team }) => {
    if (team) team.members = [];
  },
  'team full': ({ team }) => {
    if (!team) return;
    const [member] = team.members;
    while (member && team.members.length < largestTeam - 1) {
      team.members.push({ ...member, id: member.id + 1000n + BigInt(team.members.length) });
    }
  },
  'team clocked in': ({ team, day }) => {
    for (const member of team?.members ?? []) member.hasClockedIn = true;
    day.clockIn = { coins: 10, award: AwardType.Coin };
  },
  'member of a team': ({ team }) => {
    if (team) team.isOwn = false;
  },

  'few coins': (learner) => {
    learner.wallet.coins = 29;
  },
  'no free challenge': ({ game, today }) => {
    Object.assign(game, { day: today, begunToday: freeRounds, bossId: 0, wonToday: new Map() });
  },
  'bosses beaten': ({ game, today }) => {
    const wonToday = new Map(bosses.map(({ id }) => [id, roundsADay]));
    Object.assign(game, { day: today, begunToday: 0, bossId: 0, wonToday });
  },

  /** Enough for several pages of the download, among them words that are hard to sort and one taken out again. */
  '650 new words': (learner) => {
    const ids = [...dictionary.strange, ...dictionary.all].map(({ id }) => id).slice(0, 650);
    learner.newWords = new NewWordsBook();
    for (const id of ids) learner.newWords.set(id, true, learner.now);
    learner.newWords.set(ids.at(-1) as bigint, false, learner.now);
  },
  'feedback answered': ({ feedback, seconds }) => {
    const id = (feedback[0]?.id ?? 0n) + 1n;
    feedback.unshift({
      id,
      content: '谢谢你的反馈，我们会尽快处理。',
      image_url: null,
      pub_date: String(seconds),
      type: 1,
    });
  },
};

function finishPlan(learner: Learner): void {
  const [plan] = learner.plans;
  while (plan && remaining(learner)) {
    learner.round.shown = wordsAhead(learner, plan)[0]?.id ?? 0n;
    judge(learner, learner.round.shown, 1);
  }
  learner.round.unasked = [];
}

function finishReviews({ vocabulary, today }: Learner): void {
  for (const memory of vocabulary.words.values()) if (memory.dueOn <= today) memory.dueOn = dayAfter(today, 1);
}
