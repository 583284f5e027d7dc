import type { MessageInitShape, MessageShape } from '@bufbuild/protobuf';
import { quiboClient } from './network-config';
import { type Operation, type Operations, operations, type RequestOf, type ResponseOf } from './operations';
import { SpUtil } from './preferences';
import { BadAnswer, type Reply } from './reply';

type Service = {
  [Name in keyof Operations]: (
    request?: MessageInitShape<RequestOf<Name>>,
  ) => Promise<Reply<MessageShape<ResponseOf<Name>>>>;
};

/** Asks the service, and tells a `BadAnswer` from none. */
export async function ask<Name extends keyof Operations>(
  name: Name,
  request: MessageInitShape<RequestOf<Name>>,
): Promise<Reply<MessageShape<ResponseOf<Name>>>> {
  // While the phone's settings can't be read, nobody knows for whom to ask.
  if (!SpUtil.loaded && !(await SpUtil.getInstance().catch(() => null))) return null;
  const answer = await (await quiboClient()).invoke(operations[name] as Operation, request);
  return answer as Reply<MessageShape<ResponseOf<Name>>>;
}

/** The service, with a method for each of its operations: an answer, a refusal, or null when none came. It never fails. */
export const service = Object.fromEntries(
  Object.keys(operations).map((name) => [
    name,
    async (request = {}) => {
      const answer = await ask(name as keyof Operations, request);
      // Whatever came back, it may have been done.
      for (const change of operations[name as keyof Operations].changes) change.notifyListeners();
      return answer instanceof BadAnswer ? null : answer;
    },
  ]),
) as Service;
