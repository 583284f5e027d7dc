import type { MessageInitShape, MessageShape } from '@bufbuild/protobuf';
import { type Operation, type Operations, operations, type RequestOf, type ResponseOf } from './operations';
import type { WJQuiboClient } from './wj-quibo-client';

/** The service, with a method for each of its operations, which gives the answer or, when none came, nothing. */
export type QelClientApi = {
  [Name in keyof Operations]: (
    request?: MessageInitShape<RequestOf<Name>>,
  ) => Promise<MessageShape<ResponseOf<Name>> | null>;
};

export function createQelClientApi(client: WJQuiboClient): QelClientApi {
  const methods = Object.entries<Operation>(operations).map(([name, operation]) => [
    name,
    (request = {}) => client.invoke(operation, request),
  ]);
  return Object.fromEntries(methods);
}
