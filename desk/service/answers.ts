import {
  type DescField,
  type DescMessage,
  fromBinary,
  isMessage,
  type Message,
  type MessageInitShape,
  type MessageShape,
  ScalarType,
  toBinary,
} from '@bufbuild/protobuf';
import { type ReflectMessage, reflect } from '@bufbuild/protobuf/reflect';
import { VocMetaSchema } from '~/data/messages';
import type { Operations, RequestOf, ResponseOf } from '~/data/operations';
import type { Learner } from './learner/learner';

/** The plain object from which `create` makes a message. */
export type MessageInit<Schema extends DescMessage> = Exclude<MessageInitShape<Schema>, Message>;

export type Answers = {
  [Name in keyof Operations]: (
    learner: Learner,
    request: MessageShape<RequestOf<Name>>,
  ) => MessageInit<ResponseOf<Name>>;
};

/** Reads the message of a request. A POST has it in its body, a GET has its fields in the query, in snake case. */
export async function readRequest(schema: DescMessage, request: Request): Promise<Message> {
  if (request.method === 'POST') return fromBinary(schema, new Uint8Array(await request.arrayBuffer()));
  const query = new URL(request.url).searchParams;
  const message = reflect(schema);
  for (const field of message.fields) {
    const text = query.get(field.name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`));
    if (text) message.set(field, readValue(field, text));
  }
  return message.message;
}

/** Removes the word roots from an answer, for a learner who has no paid access to them. */
export function leaveOutRoots(part: object): void {
  if (isMessage(part, VocMetaSchema)) delete part.morpheme;
  else for (const inner of Object.values(part)) if (typeof inner === 'object') leaveOutRoots(inner);
}

function readValue({ scalar }: DescField, text: string): string | bigint | number {
  if (scalar === ScalarType.STRING) return text;
  return scalar === ScalarType.INT64 ? BigInt(text) : Number(text);
}

/** Encodes a message as the real service does: fields that hold 0, false or an empty text are left out. */
export function encode(schema: DescMessage, message: Message): Uint8Array<ArrayBuffer> {
  leaveOutZeros(reflect(schema, message));
  return toBinary(schema, message) as Uint8Array<ArrayBuffer>;
}

function leaveOutZeros(message: ReflectMessage): void {
  for (const field of message.fields) {
    if (!message.isSet(field)) continue;
    const value = message.get(field);
    if (field.fieldKind === 'message') leaveOutZeros(value as ReflectMessage);
    else if (field.fieldKind !== 'list' && !value) message.clear(field);
    else if (field.fieldKind === 'list' && field.message)
      [...(value as Iterable<ReflectMessage>)].forEach(leaveOutZeros);
  }
}
