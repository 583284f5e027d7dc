import { create } from '@bufbuild/protobuf';
import { cfb } from '@noble/ciphers/aes.js';
import { bytesToHex, concatBytes, hexToBytes, randomBytes } from '@noble/ciphers/utils.js';
import * as m from '~/data/messages';
import { gameKey } from '../addresses';
import type { Answers, Init } from '../answers';
import { encode } from '../answers';
import { dictionary } from '../dictionary';
import { questionsAbout } from '../exercises';
import type { Game, Learner } from '../learner/learner';
import { drawLots } from '../lots';
import { bosses, bossPrice, freeRounds, roundsADay } from '../sample/bosses';
import { people } from '../sample/people';

/** Choosing a meaning or a word, filling a sentence, putting a word together, and matching. */
const kindsInGame = 1n | 4n | 8n | 16n | 128n;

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
        bossPrice,
        bossRound: game.won.get(id),
        ...introductionOf(id),
      })),
      myCoins: learner.wallet.coins,
      challengeChance: chances(game),
      recommendBoss: bosses.find(({ id }) => !isBeaten(game, id))?.id,
    };
  },

  /** A round costs a free chance or coins, unless it follows one that was won. */
  BeginSecureGame: (learner, { bossId }) => {
    const game = gameOf(learner);
    if (isBeaten(game, bossId)) return { errNo: -1, errTips: '今天已经通关了，明天再来吧' };
    if (game.bossId !== bossId || !game.streak.rounds) {
      if (!chances(game)) {
        if (learner.wallet.coins < bossPrice) return { errNo: -1, errTips: '奖学金不足，去学习吧' };
        learner.wallet.book(-bossPrice, '挑战Boss', learner.now);
      }
      game.begunToday++;
      game.streak = { rounds: 0, coins: 0 };
    }
    game.bossId = bossId;
    const bossRound = 1 + (game.won.get(bossId) ?? 0);
    const words = drawLots(
      dictionary.all.filter(({ examples }) => examples.length),
      `${bossId}/${bossRound}/${learner.questionCount}`,
    );
    const ids = words.slice(0, 8).map(({ id }) => id);
    return { secureData: encipher({ exerciseList: questionsAbout(ids, kindsInGame, learner, 3), bossRound }) };
  },

  ReportGameResult: (learner, { gameStatus }) => {
    const game = gameOf(learner);
    const boss = bosses.find(({ id }) => id === game.bossId);
    if (!boss) return { errNo: 5, errTips: '这一回合已经结束了' };
    const response = (): Init<typeof m.RespOfReportGameResultSchema> => ({
      gameStatus,
      totalCoins: learner.wallet.coins,
      dailyWinCount: game.streak.rounds,
      dailyWinAward: game.streak.coins,
      ...introductionOf(boss.id),
    });
    if (gameStatus !== 1) {
      game.bossId = 0;
      return { ...response(), failInfo: { remainChance: chances(game), bossPrice } };
    }
    game.won.set(boss.id, 1 + (game.won.get(boss.id) ?? 0));
    game.wonToday.set(boss.id, 1 + (game.wonToday.get(boss.id) ?? 0));
    game.streak = { rounds: game.streak.rounds + 1, coins: game.streak.coins + boss.coins };
    learner.wallet.book(boss.coins, `战胜${boss.name}`, learner.now);
    return { ...response(), winInfo: { style: Number(isBeaten(game, boss.id)), roundAward: boss.coins } };
  },

  GetGameRank: (learner, { bossId, offset, count }) => {
    const own = { name: learner.name, avatar: learner.avatar, coins: coinsWon(learner, bossId) };
    const others = people.slice(0, 45).map(({ name, avatar }, index) => ({ name, avatar, coins: 960 - index * 20 }));
    const rows = [...others, own].filter(({ coins }) => coins).sort((a, b) => b.coins - a.coins);
    const ranks = rows.map((row, index) => ({
      userName: row.name,
      avatarUrl: row.avatar,
      rank: index + 1,
      coins: row.coins,
    }));
    return {
      rankList: ranks.slice(offset, offset + count),
      hasMore: offset + count < ranks.length,
      myRank: ranks[rows.indexOf(own)] ?? { userName: own.name, avatarUrl: own.avatar },
      inRank: rows.includes(own),
    };
  },
} satisfies Partial<Answers>;

/** The game as it stands today. */
function gameOf({ game, today }: Learner): Game {
  if (game.day !== today) {
    Object.assign(game, { day: today, begunToday: 0, wonToday: new Map(), streak: { rounds: 0, coins: 0 }, bossId: 0 });
  }
  return game;
}

const chances = ({ begunToday }: Game): number => Math.max(0, freeRounds - begunToday);
const isBeaten = ({ wonToday }: Game, bossId: number): boolean => (wonToday.get(bossId) ?? 0) >= roundsADay;

const coinsWon = ({ game }: Learner, bossId: number): number =>
  (game.won.get(bossId) ?? 0) * (bosses.find(({ id }) => id === bossId)?.coins ?? 0);

function introductionOf(bossId: number) {
  const { vid, posterImgUrl } = dictionary.withClip[bossId * 5]?.clip?.itemMeta ?? {};
  return { bossVid: vid, bossImage: posterImgUrl };
}

/** As the client deciphers it: an initialisation vector, and the padded message in CFB mode, in hexadecimal. */
function encipher(game: Init<typeof m.SecureGameSchema>): string {
  const message = encode(m.SecureGameSchema, create(m.SecureGameSchema, game));
  const padding = 16 - (message.length % 16);
  const vector = randomBytes(16);
  const padded = concatBytes(message, new Uint8Array(padding).fill(padding));
  return bytesToHex(concatBytes(vector, cfb(hexToBytes(gameKey), vector).encrypt(padded)));
}
