import type { MessageInitShape, MessageShape } from '@bufbuild/protobuf';
import { type Operation, operations } from './operations';
import type { WJQuiboClient } from './wj-quibo-client';

type Operations = typeof operations;

/** The service, with a method for each of its operations, which gives the answer or, when none came, nothing. */
export type QelClientApi = {
  [Name in keyof Operations]: (
    request?: MessageInitShape<Operations[Name]['request']>,
  ) => Promise<MessageShape<Operations[Name]['response']> | null>;
};

export function createQelClientApi(client: WJQuiboClient): QelClientApi {
  const methods = Object.entries<Operation>(operations).map(([name, operation]) => [
    name,
    (request = {}) => client.invoke(operation, request),
  ]);
  return Object.fromEntries(methods);
}
