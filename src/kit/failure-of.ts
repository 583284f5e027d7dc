import { Refusal, type Reply } from '~/data/reply';
import { S } from './texts';

/** What to tell the learner of a request: nothing when it was answered. */
export function failureOf(reply: Reply<object>): string {
  if (reply instanceof Refusal) return reply.errTips || S.tryLater;
  return reply ? '' : S.tryLater;
}
