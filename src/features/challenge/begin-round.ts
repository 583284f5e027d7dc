import { fromBinary } from '@bufbuild/protobuf';
import { AesHelper } from '~/data/aes-helper';
import { type RespOfBeginSecureGame, type SecureGame, SecureGameSchema } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { service } from '~/data/service';
import { deployment } from '~/host/deployment';
import { type Loaded, load } from '~/kit/pages/load';
import { canBeAsked } from './round/round';

export const ChallengeData = {
  /** The round in the service's answer. Null for a refusal, and for what can't be deciphered or read. */
  readData(response: RespOfBeginSecureGame | null): SecureGame | null {
    if (!response?.secureData || response.errNo) return null;
    try {
      return fromBinary(SecureGameSchema, AesHelper.decrypt(deployment.gameKey, response.secureData));
    } catch {
      return null;
    }
  },
};

/**
 * Begins a round, which takes a chance or coins. The service first hears of the rounds before it. A round without a
 * single question is none.
 */
export const beginRound = (bossId: number): Promise<Loaded<SecureGame>> => load(request(bossId));

async function request(bossId: number): Promise<SecureGame | null> {
  await Outbox.instance.settle();
  const response = await service.BeginSecureGame({ bossId });
  if (response?.errNo) throw response.errTips;
  const game = ChallengeData.readData(response);
  return game?.exerciseList.some(canBeAsked) ? game : null;
}
