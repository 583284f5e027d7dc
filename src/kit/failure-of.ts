import { S } from './texts';

/** What to tell the learner of an answer of the service: nothing when it is a good one. */
export function failureOf(answer: { errNo: number; errTips: string } | null): string {
  return answer?.errNo === 0 ? '' : answer?.errTips || S.tryLater;
}
