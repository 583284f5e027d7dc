import { pictureUrl } from '../addresses';
import { dictionary } from '../dictionary';
import { noteVerdict } from '../progress';
import { currentBook, finishedBook, library } from '../sample/books';
import { people } from '../sample/people';
import { coinsForInvitation, type Product, products } from '../sample/shop';
import { ownTeam, teammates } from '../sample/teams';
import { shuffle } from '../shuffle';
import { newPlan } from '../topics/books';
import { clockInOn } from '../topics/clock-in';
import { dayAfter } from './days';
import type { Learner, Plan } from './learner';
import { stageOf } from './vocabulary';

const dayLength = 86_400_000;

/**
 * The days up to yesterday: `c` clocked in, `p` did the day's words without clocking in, `s` only reviewed a little,
 * `.` nothing. In the middle is a long break.
 */
const historyMarks = `c..cc.s.cccc.p${'.'.repeat(62)}ccp.cc.ccccc..c.ccs.ccccc.cc.cccc.sccc`;
const busiestDayIndex = historyMarks.length - 21;
const dueWordCount = 26;

/** Makes a newcomer somebody who came four months ago, leads a team, and has learned four of today's ten words. */
export function fillWithHistory(learner: Learner): void {
  const { now } = learner;
  learner.firstLaunch = now - (historyMarks.length + 1) * dayLength;
  learner.vocabularySize = 3200;
  learner.settings.reminder.time = '20:30';
  learner.teams.create(learner, ownTeam, learner.firstLaunch, teammates(29, 0, now));
  learner.remindedTeammates.set(people[12]?.id ?? 0n, learner.today);
  const wordsBehind = currentBook.units.flatMap(({ words }) => words).filter((word) => !dictionary.get(word).clip);
  const finishedWords = finishedBook.units.flatMap(({ words }) => words);
  learner.plans = [
    planOf(currentBook, wordsBehind, 10),
    planOf(library[1] as Plan['book'], [], 20),
    planOf(finishedBook, finishedWords, 10),
  ];
  studyOnDays(learner, [...finishedWords, ...wordsBehind]);
  spreadReviews(learner);
  fillLists(learner);
  fillWallet(learner);
  learner.day.seconds = 260;
  for (const [index, { id }] of dictionary.withClip.slice(0, 4).entries()) noteVerdict(learner, id, 1 + (index % 3));
}

/** Makes a newcomer somebody who has studied on most of the last `count` days, today among them. */
export function fillWithDays(learner: Learner, count: number): void {
  const { now, today, calendar } = learner;
  learner.firstLaunch = now - (count - 1) * dayLength;
  const words = [...dictionary.all, ...dictionary.phrases].map(({ id }) => id).slice(0, count * 12);
  learner.plans = [planOf(currentBook, words, 10)];
  studyOnDays(learner, words, 'p.ccccccpccscc'.repeat(Math.ceil(count / 14)).slice(-count), 0);
  spreadReviews(learner);
  if (count < 30) return;
  const { learnedWords } = calendar.openDay(dayAfter(today, -20));
  const clipsFirst = [...dictionary.withClip, ...dictionary.withoutClip].slice(0, 60);
  for (const [index, { id }] of clipsFirst.entries()) learnedWords.set(id, 1 + (index % 4));
}

const planOf = (book: Plan['book'], learned: bigint[], dailyCount: number): Plan => ({
  ...newPlan(book),
  unitId: book.units.find(({ words }) => !words.every((word) => learned.includes(word)))?.id ?? book.units.length,
  isBegun: learned.length > 0,
  dailyCount,
});

/**
 * Has the learner study on past days. `days` has a mark for each, as in `historyMarks`, and the words are spread over
 * those marked `c` or `p`. The last day lies `lastDaysAgo` days back; 0 is today.
 */
function studyOnDays(learner: Learner, words: bigint[], days = historyMarks, lastDaysAgo = 1): void {
  const { calendar, vocabulary, now, today } = learner;
  let daysLeft = days.replaceAll(/[.s]/g, '').length;
  for (const [index, mark] of [...days].entries()) {
    if (mark === '.') continue;
    const daysAgo = days.length - 1 - index + lastDaysAgo;
    const date = dayAfter(today, -daysAgo);
    const record = calendar.openDay(date);
    const time = now - daysAgo * dayLength;
    const reviewable = [...vocabulary.words.keys()].filter((word) => !vocabulary.isTooSimple(word));
    for (const word of shuffle(reviewable.slice(-400), date).slice(0, index % 13)) {
      record.reviewedWords.set(word, {
        stage: stageOf(vocabulary.words.get(word)?.mastery ?? 0),
        isRight: index % 4 > 0,
      });
      vocabulary.answer(word, index % 4 ? 1 : 2, time);
    }
    record.seconds = 95;
    if (mark === 's') continue;
    const count = index === busiestDayIndex ? 25 : Math.ceil(words.length / daysLeft);
    for (const [number, word] of words.splice(0, count).entries()) {
      const verdict = sampleVerdict(number);
      record.learnedWords.set(word, verdict);
      vocabulary.learn(word, verdict, time);
    }
    daysLeft--;
    // With a daily target, it takes five minutes of study to clock in.
    record.seconds = mark === 'c' ? 420 + ((index * 97) % 900) : 270;
    record.isPlanDone = true;
    if (mark === 'c') clockInOn(learner, date, time);
  }
}

/** A verdict for the word with this number. Each eleventh word is too simple, and so doesn't count for the day. */
export const sampleVerdict = (number: number): number => (number % 11 === 10 ? 4 : 1 + (number % 3));

/** Some words are due today, the others in the two weeks to come. */
function spreadReviews({ vocabulary, today }: Learner): void {
  const reviewable = [...vocabulary.words].filter(([word]) => !vocabulary.isTooSimple(word));
  for (const [index, [, memory]] of reviewable.reverse().entries()) {
    memory.dueOn = index < dueWordCount ? today : dayAfter(today, 1 + (index % 14));
    memory.wrongCount = [0, 0, 1, 0, 5, 0, 6, 0, 10, 11][index % 10] ?? 0;
  }
}

function fillLists(learner: Learner): void {
  const { newWords, vocabulary, now, feedback } = learner;
  const newWordIds = shuffle([...vocabulary.words.keys()], 'new').slice(0, 64);
  for (const [index, word] of newWordIds.entries()) {
    newWords.set(word, true, now - dayLength * (10 - Math.floor(index / 7)));
  }
  // Friends who joined within the last month. None of them is in the learner's team.
  learner.friends = people.slice(34, 38).map(({ name, avatar }, index) => ({
    name,
    avatar,
    joinedAt: BigInt(Math.floor(now / 1000) - (index + 1) * 86_400 * 6),
  }));
  const entries: [daysAgo: number, content: string, type: number, image: string | null][] = [
    [100, '希望能多一些旅行的视频。', 0, null],
    [99, '谢谢你的建议！新的旅行词书已经在准备了。', 1, null],
    [12, '这个页面的字有点小。', 0, pictureUrl('memory.webp~0x0.jpg')],
    [0, '谢谢提醒，已经转给设计师了。', 2, null],
  ];
  for (const [daysAgo, content, type, image_url] of entries) {
    feedback.unshift({
      id: BigInt(feedback.length + 1) + 6_800_000_000_000_000_000n,
      content,
      type,
      image_url,
      pub_date: String(Math.floor(now / 1000) - daysAgo * 86_400),
    });
  }
}

/** The ids of the products ordered so far: many small ones, and two for which it took a while to save. */
const orderedProducts = [6, 8, 7, 6, 8, 6, 8, 7, 6, 8, 6, 8, 7, 6, 8, 6, 8, 7, 1, 6, 8, 7, 9];

/**
 * Adds the coins for invited friends, the orders, and a withdrawal that has failed. 3000 coins remain, to which a
 * sign-in adds 2000.
 */
function fillWallet(learner: Learner): void {
  const { wallet, orders, now, friends } = learner;
  for (const { name, joinedAt } of friends) wallet.add(coinsForInvitation, `邀请好友${name}`, Number(joinedAt) * 1000);
  learner.address = {
    receiver: '林晓',
    phone: '13800000000',
    cityZone: '浙江省杭州市西湖区',
    fullAddress: '文三路1号',
  };
  for (const [index, id] of orderedProducts.entries()) {
    const { displayTitle, coinPrice } = products.find((product) => product.id === id) as Product;
    const time = now - (47 - index * 2) * dayLength;
    orders.unshift({
      id: 100_001 + index,
      productId: id,
      coins: coinPrice,
      createTime: BigInt(Math.floor(time / 1000)),
      address: learner.address,
    });
    wallet.add(-coinPrice, `兑换${displayTitle}`, time);
  }
  wallet.withdraw(3000, now - 2 * dayLength);
  wallet.cancelWithdrawal();
  wallet.records.sort((a, b) => Number(b.createTime - a.createTime));
}
