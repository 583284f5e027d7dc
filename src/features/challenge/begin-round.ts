import { AesHelper } from '~/data/aes-helper';
import { decodeMessage } from '~/data/decode-message';
import { type RespOfBeginSecureGame, type SecureGame, SecureGameSchema } from '~/data/messages';
import { type Letter, Outbox } from '~/data/outbox';
import { BadAnswer, latestAnswer, lostAfter, Refusal, type Reply } from '~/data/reply';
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

/** So long the service may fail at the report of a round before the next one begins without it. */
const reportTime = 300_000;

let latest = 0;
/** Ends once the service has answered the latest start that was sent. */
let answered: Promise<unknown> = Promise.allSettled([]);

/**
 * Begins a round, which takes a chance or coins. For the service, the learner plays the one that reached it last. So it
 * first answers an earlier start, whose round the learner has left. While that may still arrive, there is no other round.
 */
export const beginRound = (bossId: number): Promise<Loaded<SecureGame>> => load(inTurn(bossId));

async function inTurn(bossId: number): Promise<Reply<SecureGame>> {
  const start = ++latest;
  const isFree = await within(lostAfter, answered);
  // Whoever has begun another one since takes no chance for this one.
  if (!isFree || start !== latest) return null;
  const reply = request(bossId);
  answered = Promise.allSettled([reply]);
  return reply;
}

/**
 * A report that came later would end the round, so the service first answers those of the rounds before it, and one that it
 * refuses is never sent again. A round without a single question is none.
 */
async function request(bossId: number): Promise<Reply<SecureGame>> {
  const player = User.instance.userId;
  const isSameLearner = User.instance.watchLearner();
  await Outbox.instance.settle();
  const unread: Letter<'ReportGameResult'>[] = [];
  for (const report of Outbox.instance.lettersOf('ReportGameResult')) {
    const reply = await report.deliver();
    const isUnread = reply instanceof BadAnswer;
    const age = clock.since(report.content.note ?? 0);
    if (!reply || (isUnread && age < reportTime)) return null;
    if (isUnread) unread.push(report);
    else report.drop();
  }
  if (!isSameLearner()) return null;
  for (const report of unread) report.drop();
  const reply = await within(latestAnswer, service.BeginSecureGame({ bossId }));
  const hasBegun = reply ? !(reply instanceof Refusal) : (await Connectivity.checkOrNone()) !== 'none';
  if (!hasBegun) for (const report of unread) putReport(report.request, player, report.content.note);
  if (reply instanceof Refusal) return reply;
  const game = reply && ChallengeData.readData(reply);
  return game?.exerciseList.some(canBeAsked) ? game : null;
}
