import { create } from '@bufbuild/protobuf';
import { cfb } from '@noble/ciphers/aes.js';
import { bytesToHex, concatBytes, hexToBytes, randomBytes } from '@noble/ciphers/utils.js';
import * as m from '~/data/messages';
import { gameKey, pictureUrl } from '../addresses';
import type { Answers, MessageInit } from '../answers';
import { encode } from '../answers';
import { dictionary } from '../dictionary';
import { makeQuestion, type Question, questionsAbout } from '../exercises';
import type { Game, Learner } from '../learner/learner';
import { choice, groups, match, sentence, wordForSentence } from '../question-kinds';
import { bosses, freeRoundsADay, roundPrice, winsPerBossADay } from '../sample/bosses';
import { people } from '../sample/people';
import { shuffle } from '../shuffle';

const kindsInGame = choice | wordForSentence | sentence | groups | match;

export const challenge = {
  GetBossList: (learner) => {
    const game = gameOf(learner);
    return {
      bossList: bosses.map(({ id, name, words, coins }) => ({
        bossId: id,
        bossName: name,
        vocSize: words,
        awardCoins: coins,
        enableChallenge: Number(!isBeaten(game, id)),
        bossPrice: roundPrice,
        bossRound: game.roundsWon.get(id),
        ...clipOf(id, 'hall'),
      })),
      myCoins: learner.wallet.coins,
      challengeChance: chancesOf(game),
      recommendBoss: (bosses.find(({ id }) => !isBeaten(game, id)) ?? bosses[0]).id,
    };
  },

  /**
   * Begins a round. It takes nothing if the learner has a round left (see `hasRoundLeft`), even one against another
   * boss. Otherwise it takes one of the day's free rounds, or coins.
   */
  BeginSecureGame: (learner, { bossId }) => {
    const game = gameOf(learner);
    if (game.begunRound && game.bossId === bossId) return game.begunRound;
    if (isBeaten(game, bossId)) return { errNo: -1, errTips: '今天已经通关了，明天再来吧' };
    if (game.bossId !== bossId || !game.streak.rounds) {
      const coins = chancesOf(game) ? 0 : roundPrice;
      if (learner.wallet.coins < coins) return { errNo: -1, errTips: '奖学金不足，去学习吧' };
      if (coins) learner.wallet.add(-coins, '挑战Boss', learner.now);
      learner.record.push({ what: 'challenge', boss: bossNameOf(bossId), coins });
      if (!hasRoundLeft(game)) game.roundsBegunToday++;
      game.streak = { rounds: 0, coins: 0 };
    }
    game.bossId = bossId;
    const bossRound = 1 + (game.roundsWon.get(bossId) ?? 0);
    const words = shuffle(
      dictionary.all.filter(({ id, examples }) => examples.length && !learner.vocabulary.isTooSimple(id)),
      `${bossId}/${bossRound}/${learner.questionCount}`,
    );
    const ids = words.slice(0, 8).map(({ id }) => id);
    const exerciseList = game.isEasy ? easyQuestions(ids, learner) : questionsAbout(ids, kindsInGame, learner, 3);
    game.begunRound = { secureData: encipher({ exerciseList, bossRound }) };
    return game.begunRound;
  },

  /** Only the first report of a round counts. Later ones get the same answer. */
  ReportGameResult: (learner, { gameStatus, gameExerciseList }) => {
    const game = gameOf(learner);
    const boss = bosses.find(({ id }) => id === game.bossId);
    learner.record.push({
      what: 'round',
      boss: bossNameOf(game.bossId),
      result: gameStatus === 1 ? 'won' : 'lost',
      answers: gameExerciseList.length,
    });
    if (!boss || !game.begunRound) return game.reportAnswer ?? { errNo: 5, errTips: '这一回合已经结束了' };
    game.begunRound = null;
    const makeResponse = (): MessageInit<typeof m.RespOfReportGameResultSchema> => ({
      gameStatus,
      totalCoins: learner.wallet.coins,
      dailyWinCount: game.streak.rounds,
      dailyWinAward: game.streak.coins,
      ...clipOf(boss.id, 'result'),
    });
    if (gameStatus !== 1) {
      const lostResponse = makeResponse();
      game.streak = { rounds: 0, coins: 0 };
      game.reportAnswer = { ...lostResponse, failInfo: { remainChance: chancesOf(game), bossPrice: roundPrice } };
      return game.reportAnswer;
    }
    game.roundsWon.set(boss.id, 1 + (game.roundsWon.get(boss.id) ?? 0));
    game.roundsWonToday.set(boss.id, 1 + (game.roundsWonToday.get(boss.id) ?? 0));
    game.streak = { rounds: game.streak.rounds + 1, coins: game.streak.coins + boss.coins };
    learner.wallet.add(boss.coins, `战胜${boss.name}`, learner.now);
    game.reportAnswer = {
      ...makeResponse(),
      winInfo: { style: Number(isBeaten(game, boss.id)), roundAward: boss.coins },
    };
    return game.reportAnswer;
  },

  /** Ranks learners by their rounds won against a boss. Each round has brought the same number of coins. */
  GetGameRank: (learner, { bossId, offset, count }) => {
    const award = bosses.find(({ id }) => id === bossId)?.coins ?? 0;
    const rows = [
      ...people.slice(0, 45).map((person, index) => ({ person, rounds: 192 - index * 4 })),
      ...learner.allLearners().map((person) => ({ person, rounds: person.game.roundsWon.get(bossId) ?? 0 })),
    ];
    const ranked = rows.filter(({ rounds }) => rounds).sort((a, b) => b.rounds - a.rounds);
    const ranks = ranked.map(({ person: { name, avatar }, rounds }, index) => ({
      userName: name,
      avatarUrl: avatar,
      rank: index + 1,
      coins: rounds * award,
    }));
    const myRank = ranks[ranked.findIndex(({ person }) => person === learner)];
    return {
      rankList: ranks.slice(offset, offset + count),
      hasMore: offset + count < ranks.length,
      myRank: myRank ?? { userName: learner.name, avatarUrl: learner.avatar },
      inRank: myRank !== undefined,
    };
  },
} satisfies Partial<Answers>;

/** The game as it stands today. A round outlives the day on which it began. */
function gameOf({ game, today }: Learner): Game {
  if (game.day !== today) {
    Object.assign(game, {
      day: today,
      roundsBegunToday: 0,
      roundsWonToday: new Map(),
      streak: { rounds: 0, coins: 0 },
    });
  }
  return game;
}

const chancesOf = (game: Game): number =>
  Math.max(0, freeRoundsADay - game.roundsBegunToday) + Number(hasRoundLeft(game));

/**
 * Whether the learner has a round that takes neither coins nor one of the day's free rounds: one that is begun already,
 * or the next one after a win, unless that boss is beaten for today.
 */
const hasRoundLeft = (game: Game): boolean =>
  game.begunRound !== null || (game.streak.rounds > 0 && !isBeaten(game, game.bossId));

const isBeaten = ({ roundsWonToday, isEasy }: Game, bossId: number): boolean =>
  !isEasy && (roundsWonToday.get(bossId) ?? 0) >= winsPerBossADay;

/** Questions whose first option is the right one. */
const easyQuestions = (ids: bigint[], learner: Learner): Question[] =>
  ids.slice(0, 5).map((id) => {
    const question = makeQuestion(learner, id, [choice], 0, 3);
    const { options = [], optionsCount = [], rightOption = 0 } = question.chooseExercise ?? {};
    const fromRightOne = <T>(all: T[]) => [...all.slice(rightOption), ...all.slice(0, rightOption)];
    const order = { options: fromRightOne(options), optionsCount: fromRightOne(optionsCount), rightOption: 0 };
    return { ...question, chooseExercise: { ...question.chooseExercise, ...order } };
  });

const bossNameOf = (bossId: number): string => bosses.find(({ id }) => id === bossId)?.name ?? '';

/** The clip in which an opponent speaks, and the picture that is shown until it plays. */
function clipOf(bossId: number, kind: 'hall' | 'result') {
  const id = `${bosses.find(({ id }) => id === bossId)?.person}.${kind}`;
  return { bossVid: id, bossImage: pictureUrl(`bosses/${id}`) };
}

/** Enciphers a round for the client: an initialisation vector, and the padded message in CFB mode, in hexadecimal. */
function encipher(game: MessageInit<typeof m.SecureGameSchema>): string {
  const message = encode(m.SecureGameSchema, create(m.SecureGameSchema, game));
  const padding = 16 - (message.length % 16);
  const vector = randomBytes(16);
  const padded = concatBytes(message, new Uint8Array(padding).fill(padding));
  return bytesToHex(concatBytes(vector, cfb(hexToBytes(gameKey), vector).encrypt(padded)));
}
