import { NewWordUtil } from '~/data/new-word-util';
import { service } from '~/data/service';
import { failureOf } from '~/kit/failure-of';

type Answer = { errNo: number; errTips: string } | null;

/** Puts words into the learner's new-words book. Gives what to tell the learner if that fails, else an empty text. */
export async function addToNewWords(vocIds: bigint[]): Promise<string> {
  const failure = await send('RespOfAddUnknownsVocs', service.AddUnknownVocs({ vocIds }));
  if (!failure) void NewWordUtil.updateNewWordCount(true);
  return failure;
}

/** Takes words out of the learner's new-words book. It answers as `addToNewWords` does. */
export async function removeFromNewWords(vocIds: bigint[]): Promise<string> {
  const failure = await send('RespOfRemoveUnknownVocs', service.RemoveUnknownVocs({ vocIds }));
  if (!failure) void NewWordUtil.updateNewWordCount(false);
  return failure;
}

async function send(name: string, request: Promise<Answer>): Promise<string> {
  const answer = await request;
  const failure = answer?.errTips || failureOf(answer);
  if (failure) console.log(`${name} err: ${answer ? `error ${answer.errNo}` : 'no answer'}`);
  return failure;
}
