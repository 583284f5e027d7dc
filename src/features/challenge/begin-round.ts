import { fromBinary } from '@bufbuild/protobuf';
import { AesHelper } from '~/data/aes-helper';
import { type RespOfBeginSecureGame, type SecureGame, SecureGameSchema } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { deployment } from '~/host/deployment';
import { type Loaded, load } from '~/kit/pages/load';
import { canBeAsked } from './round/round';

export const ChallengeData = {
  /** The round in the service's answer. Null for what can't be deciphered or read. */
  readData({ secureData }: RespOfBeginSecureGame): SecureGame | null {
    if (!secureData) return null;
    try {
      return fromBinary(SecureGameSchema, AesHelper.decrypt(deployment.gameKey, secureData));
    } catch {
      return null;
    }
  },
};

/**
 * Begins a round, which takes a chance or coins. A report that came later would end it, so the service first answers those
 * of the rounds before it, and one that it refuses is never sent again. A round without a single question is none.
 */
export const beginRound = (bossId: number): Promise<Loaded<SecureGame>> => load(request(bossId));

async function request(bossId: number): Promise<Reply<SecureGame>> {
  const isSameLearner = User.instance.watchLearner();
  await Outbox.instance.settle();
  for (const report of Outbox.instance.lettersOf('ReportGameResult')) {
    if (!(await report.deliver())) return null;
    report.drop();
  }
  if (!isSameLearner()) return null;
  const reply = await service.BeginSecureGame({ bossId });
  if (reply instanceof Refusal) return reply;
  const game = reply && ChallengeData.readData(reply);
  return game?.exerciseList.some(canBeAsked) ? game : null;
}
