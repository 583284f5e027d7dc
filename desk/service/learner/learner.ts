import type { RespOfReportGameResultSchema } from '~/data/messages';
import { studyDateOf } from '~/data/study-day';
import type { JsonMap } from '~/toolkit/json';
import type { MessageInit } from '../answers';
import type { Question } from '../exercises';
import type { PushType } from '../push';
import type { Book } from '../sample/books';
import { Calendar, type Day } from './calendar';
import { NewWordsBook } from './new-words-book';
import type { Report } from './record';
import { type Team, Teams } from './teams';
import { Vocabulary } from './vocabulary';
import { Wallet } from './wallet';

/** All that the service knows of a learner. A new `Learner` is a newcomer; `states.ts` has other states. */
export class Learner {
  /** The id of the account; 0 while signed out. */
  id = 0n;
  /** The time on the learner's phone, in milliseconds, as the phone last told it. */
  now: number;
  firstLaunch: number;
  launchCount = 0;
  name = '';
  avatar = '';
  /** 1 male, 2 female, 0 not said. */
  gender = 0;
  /** The settings that the service keeps. The time of the daily reminder is kept while it is off. */
  readonly settings = { reminder: { isOn: true, time: '20:00' }, lockScreen: 0, skipVideo: false };
  vocabularySize = 0;

  readonly calendar = new Calendar();
  readonly vocabulary = new Vocabulary();
  newWords = new NewWordsBook();
  readonly wallet = new Wallet();

  /** How many clips of each discovery channel the learner has been shown. */
  readonly clipsSeen = new Map<bigint, number>();

  /** The learner's books, the one being studied first. */
  plans: Plan[] = [];
  /** The plans of all books that the learner has ever removed, by the books' ids. */
  readonly removedPlans = new Map<number, Plan>();
  review: Review | null = null;
  /** Questions that a state for testers has set. They come next, in study or in a review. */
  questions: Question[] | null = null;
  /** Counts questions, so that their kinds take turns. */
  questionCount = 0;
  /** After how many words the learner gets questions about them. At the end of a round, fewer are enough. */
  wordsBeforeQuestions = 5;
  /** Whether the client shows a daily target. */
  hasDailyTarget = true;
  readonly record: Report[] = [];

  /** The days on which the learner last reminded teammates, by the teammates' ids. */
  readonly remindedTeammates = new Map<bigint, string>();

  readonly game: Game = {
    day: '',
    roundsBegunToday: 0,
    roundsWonToday: new Map(),
    roundsWon: new Map(),
    streak: { rounds: 0, coins: 0 },
    bossId: 0,
    isEasy: false,
    begunRound: null,
    reportAnswer: null,
  };
  /** The tasks that were done, each with the last day on which it was done. */
  readonly doneTasks = new Map<number, string>();
  readonly orders: Order[] = [];
  /** What each product cost when its order page was last opened. An order takes that, even if a sale has ended. */
  readonly pricesShown = new Map<number, number>();
  address: Address | null = null;
  /** Until when the word roots are paid for, in milliseconds. */
  rootsPaidUntil = 0;
  friends: Friend[] = [];
  /** The invite code of the friend who brought the learner here. */
  inviterCode = '';
  /** The conversation with those who read feedback, the newest first. */
  readonly feedback: FeedbackEntry[] = [];

  /** Push messages that no phone of the learner's has got yet. */
  readonly messages: string[] = [];
  /** Sends a push message to the learner's phone, as soon as one is connected. */
  notify: (type: PushType, payload: JsonMap) => void = () => {};
  /** All learners of the service, this one among them. */
  allLearners: () => Learner[] = () => [this];

  constructor(
    now: number,
    readonly teams = new Teams(now),
  ) {
    this.now = now;
    this.firstLaunch = now;
  }

  get hasRoots(): boolean {
    return this.rootsPaidUntil > this.now;
  }

  get team(): Team | null {
    return this.teams.of(this);
  }

  /** Forgets all that the learner has done, but not the account. */
  startAnew(): void {
    const { id, name, avatar, gender, now, notify, teams } = this;
    teams.leave(this);
    Object.assign(this, new Learner(now, teams), { id, name, avatar, gender, notify });
  }

  get today(): string {
    return studyDateOf(this.now);
  }

  /** What was done today. */
  get day(): Day {
    return this.calendar.openDay(this.today);
  }

  get nowInSeconds(): bigint {
    return BigInt(Math.floor(this.now / 1000));
  }
}

/** The learner's plan for one word book. */
export interface Plan {
  book: Book;
  /** The words that this book teaches even if the learner has learned them before. */
  taughtAgain: Set<bigint>;
  /** The unit being studied. */
  unitId: number;
  /** Whether the learner has ever learned a word in this book. */
  isBegun: boolean;
  dailyCount: number;
  /** The interests behind an AI book, by their ids. */
  interests: number[];
}

/** The words that a plan has for a day, or a further portion that the learner takes on the same day. */
export interface StudyRound {
  /** How many of the book's words were studied that day, in this round and those before it. */
  total: number;
  /** How many words were studied in this round. */
  studied: number;
  /** The word on the phone, which waits for the learner's verdict. */
  shownWord: bigint;
  /** The studied words whose questions are still open. */
  unasked: bigint[];
  /** Whether the questions about them are on the phone. */
  isAsking: boolean;
}

export interface Review {
  day: string;
  isOfNewWords: boolean;
  words: bigint[];
  /** The results of the words answered so far. See `Vocabulary.answer` for what the numbers mean. */
  results: Map<bigint, number>;
  /** Whether the learner has seen the result. */
  isOver: boolean;
}

/** The challenge game. Its maps count rounds by the boss's id. */
export interface Game {
  day: string;
  /** How many rounds begun today cost coins or used up one of the day's free rounds. */
  roundsBegunToday: number;
  roundsWonToday: Map<number, number>;
  roundsWon: Map<number, number>;
  /** Rounds won in a row, and what they brought. */
  streak: { rounds: number; coins: number };
  /** The boss of the last round; 0 before the first. */
  bossId: number;
  /** For trying the game out: bosses ask easy questions, and can be beaten any number of times a day. */
  isEasy: boolean;
  /** The round that is being played, as it was sent. */
  begunRound: { secureData: string } | null;
  /** The service's answer to the last report of a round. */
  reportAnswer: MessageInit<typeof RespOfReportGameResultSchema> | null;
}

export interface Order {
  id: number;
  productId: number;
  /** What it cost. */
  coins: number;
  /** In seconds. */
  createTime: bigint;
  address: Address | null;
}

export interface Address {
  receiver: string;
  phone: string;
  cityZone: string;
  fullAddress: string;
}

export interface Friend {
  name: string;
  avatar: string;
  /** In seconds. */
  joinedAt: bigint;
}

export interface FeedbackEntry {
  id: bigint;
  content: string;
  image_url: string | null;
  /** In seconds, as text. */
  pub_date: string;
  /** 0: written by the learner. */
  type: number;
}
