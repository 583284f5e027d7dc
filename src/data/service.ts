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

/**
 * Asks the service. Unlike the methods of `service`, it gives a `BadAnswer` as such and not as null, and notifies of no
 * changes.
 */
export async function askService<Name extends keyof Operations>(
  name: Name,
  request: MessageInitShape<RequestOf<Name>>,
): Promise<Reply<MessageShape<ResponseOf<Name>>>> {
  // Without the phone's preferences, the client doesn't know which learner is asking.
  if (!SpUtil.loadedInstance && !(await SpUtil.getInstance().catch(() => null))) return null;
  const answer = await (await quiboClient()).invoke(operations[name] as Operation, request);
  return answer as Reply<MessageShape<ResponseOf<Name>>>;
}

/**
 * The service, with a method for each operation. Gives an answer, a refusal, or null if neither came, and never fails.
 */
export const service = Object.fromEntries(
  Object.keys(operations).map((name) => [
    name,
    async (request = {}) => {
      const answer = await askService(name as keyof Operations, request);
      // Notifies also after a refusal or without an answer, since the service may have made the change all the same.
      for (const change of operations[name as keyof Operations].changes) change.notifyListeners();
      return answer instanceof BadAnswer ? null : answer;
    },
  ]),
) as Service;
