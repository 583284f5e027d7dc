import { NewWordUtil } from '~/data/new-word-util';
import { Outbox } from '~/data/outbox';
import type { Reply } from '~/data/reply';
import { service } from '~/data/service';
import { failureOf } from '~/kit/failure-of';
import { VocabularyIsInUnknownListNotifier } from './membership-notifier';

/** Puts words into the learner's new-words book. Gives what to tell the learner if that fails, else an empty text. */
export async function addToNewWords(vocIds: bigint[]): Promise<string> {
  const failure = await send('RespOfAddUnknownsVocs', service.AddUnknownVocs({ vocIds }));
  if (!failure) take(vocIds, true);
  return failure;
}

/** Takes words out of the learner's new-words book. It answers as `addToNewWords` does. */
export async function removeFromNewWords(vocIds: bigint[]): Promise<string> {
  // A verdict that is still on its way may put the word in.
  await Outbox.instance.settle();
  const failure = await send('RespOfRemoveUnknownVocs', service.RemoveUnknownVocs({ vocIds }));
  if (!failure) take(vocIds, false);
  return failure;
}

function take(vocIds: bigint[], isAdded: boolean): void {
  void NewWordUtil.updateNewWordCount(isAdded);
  VocabularyIsInUnknownListNotifier.sharedNotifier.announce(vocIds, isAdded);
}

async function send(name: string, request: Promise<Reply<{ errNo: number; errTips: string }>>): Promise<string> {
  const reply = await request;
  const failure = reply?.errTips || failureOf(reply);
  if (failure) console.log(`${name} err: ${reply ? `error ${reply.errNo}` : 'no answer'}`);
  return failure;
}
