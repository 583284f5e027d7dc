import type { MessageInitShape, MessageShape } from '@bufbuild/protobuf';
import { quiboClient } from './network-config';
import { type Operation, type Operations, operations, type RequestOf, type ResponseOf } from './operations';

type Service = {
  [Name in keyof Operations]: (
    request?: MessageInitShape<RequestOf<Name>>,
  ) => Promise<MessageShape<ResponseOf<Name>> | null>;
};

/** The service, with a method for each of its operations. It gives the answer or, when none came, nothing; it never fails. */
export const service = Object.fromEntries(
  Object.entries<Operation>(operations).map(([name, operation]) => [
    name,
    async (request = {}) => (await quiboClient()).invoke(operation, request),
  ]),
) as Service;
