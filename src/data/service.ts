import type { MessageInitShape, MessageShape } from '@bufbuild/protobuf';
import { quiboClient } from './network-config';
import { type Operation, type Operations, operations, type RequestOf, type ResponseOf } from './operations';
import type { Reply } from './reply';

type Service = {
  [Name in keyof Operations]: (
    request?: MessageInitShape<RequestOf<Name>>,
  ) => Promise<Reply<MessageShape<ResponseOf<Name>>>>;
};

/** The service, with a method for each of its operations: an answer, a refusal, or null when none came. It never fails. */
export const service = Object.fromEntries(
  Object.entries<Operation>(operations).map(([name, operation]) => [
    name,
    async (request = {}) => {
      const answer = await (await quiboClient()).invoke(operation, request);
      operation.changes?.notifyListeners();
      return answer;
    },
  ]),
) as Service;
