import { apiClient } from '~/data/network-config';
import { NewWordUtil } from '~/data/new-word-util';
import type { QelClientApi } from '~/data/qel-client-api';
import { S } from '~/kit/texts';

type Answer = { errNo: number; errTips: string } | null;

/** Puts words into the learner's new-words book. Gives what to tell the learner if that fails, else an empty text. */
export async function addToNewWords(vocIds: bigint[]): Promise<string> {
  const failure = await send('RespOfAddUnknownsVocs', (api) => api.AddUnknownVocs({ vocIds }));
  if (!failure) void NewWordUtil.updateNewWordCount(true);
  return failure;
}

/** Takes words out of the learner's new-words book. It answers as `addToNewWords` does. */
export async function removeFromNewWords(vocIds: bigint[]): Promise<string> {
  const failure = await send('RespOfRemoveUnknownVocs', (api) => api.RemoveUnknownVocs({ vocIds }));
  if (!failure) void NewWordUtil.updateNewWordCount(false);
  return failure;
}

async function send(name: string, request: (api: QelClientApi) => Promise<Answer>): Promise<string> {
  try {
    const answer = await request(await apiClient());
    if (answer?.errTips) return answer.errTips;
    if (answer?.errNo === 0) return '';
    throw new Error(answer ? `error ${answer.errNo}` : 'no answer');
  } catch (error) {
    console.log(`${name} err: ${error}`);
    return S.tryLater;
  }
}
