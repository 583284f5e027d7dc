import { Refusal, type Reply } from '~/data/reply';
import { S } from './texts';

/** Why a request failed, in words for the learner; an empty text if it succeeded. */
export function failureOf(reply: Reply<object>): string {
  if (reply instanceof Refusal) return reply.errTips || S.tryLater;
  return reply ? '' : S.tryLater;
}
