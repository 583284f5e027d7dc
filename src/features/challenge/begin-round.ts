import { AesHelper } from '~/data/aes-helper';
import { decodeMessage } from '~/data/decode-message';
import { type RespOfBeginSecureGame, type SecureGame, SecureGameSchema } from '~/data/messages';
import { type Letter, Outbox } from '~/data/outbox';
import { BadAnswer, longestAnswerTime, Refusal, type Reply, replyTimeout } from '~/data/reply';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { Connectivity } from '~/host/connectivity';
import { deployment } from '~/host/deployment';
import { type Loaded, load } from '~/kit/pages/load';
import { clock, within } from '~/toolkit/clock';
import { canBeAsked, putReport } from './round/round';

export const ChallengeData = {
  /** The round in the service's answer. Null for what can't be deciphered or read. */
  readData({ secureData }: RespOfBeginSecureGame): SecureGame | null {
    if (!secureData) return null;
    try {
      return decodeMessage(SecureGameSchema, AesHelper.decrypt(deployment.gameKey, secureData));
    } catch {
      return null;
    }
  },
};

/** Milliseconds after a round in which no other begins, if the client can't use the answer to the round's report. */
const longestReportDelay = 300_000;

let startCount = 0;
/** Settles once the latest request for a round has its answer, or can get none any more. */
let latestRequestEnd: Promise<unknown> = Promise.allSettled([]);

/**
 * Begins a round, which may use up a free chance or coins. For the service, the round that is played is the one whose
 * request arrived last. So if the learner has left another round while it was loading, the request for that has to be
 * answered first. If that takes longer than `replyTimeout`, no round begins.
 */
export const beginRound = (bossId: number): Promise<Loaded<SecureGame>> => load(requestInTurn(bossId));

async function requestInTurn(bossId: number): Promise<Reply<SecureGame>> {
  const startNumber = ++startCount;
  const isAnswered = await within(replyTimeout, latestRequestEnd);
  // If the learner has asked for another round meanwhile, this one doesn't begin: it could cost a free chance or coins.
  if (!isAnswered || startNumber !== startCount) return null;
  const reply = requestRound(bossId);
  latestRequestEnd = Promise.allSettled([reply]);
  return reply;
}

/**
 * Asks the service for a round. The reports of earlier rounds are delivered first, because a report that arrived later
 * would end the new round. Reports that the service refuses are dropped. Gives null also for a round with no question
 * that the game can show.
 */
async function requestRound(bossId: number): Promise<Reply<SecureGame>> {
  const playerId = User.instance.userId;
  const isSameLearner = User.instance.watchLearner();
  await Outbox.instance.settle();
  const unclearReports: Letter<'ReportGameResult'>[] = [];
  for (const report of Outbox.instance.lettersOf('ReportGameResult')) {
    const reply = await report.deliver();
    const isUnclear = reply instanceof BadAnswer;
    const age = clock.since(report.content.note ?? 0);
    if (!reply || (isUnclear && age < longestReportDelay)) return null;
    if (isUnclear) unclearReports.push(report);
    else report.drop();
  }
  if (!isSameLearner()) return null;
  for (const report of unclearReports) report.drop();
  const reply = await within(longestAnswerTime, service.BeginSecureGame({ bossId }));
  const mayHaveBegun = reply ? !(reply instanceof Refusal) : (await Connectivity.checkOrNone()) !== 'none';
  if (!mayHaveBegun) for (const report of unclearReports) putReport(report.request, playerId, report.content.note);
  if (reply instanceof Refusal) return reply;
  const game = reply && ChallengeData.readData(reply);
  return game?.exerciseList.some(canBeAsked) ? game : null;
}
