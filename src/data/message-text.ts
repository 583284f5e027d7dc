import { createRegistry, type DescField, type Message } from '@bufbuild/protobuf';
import { type ReflectMessage, reflect } from '@bufbuild/protobuf/reflect';
import type { JsonMap, JsonValue } from '~/toolkit/json';
import * as messages from './messages';

/** A message for a person to read: one line for each value that is set, with nested messages indented. */
export function messageToText(message: Message): string {
  return linesOf(reflectMessage(message)).join('\n');
}

/** A message as an object whose keys are the field numbers. 64-bit integers are texts. */
export function messageToJson(message: Message): JsonMap {
  return jsonOf(reflectMessage(message));
}

const schemas = createRegistry(...Object.values(messages).filter((schema) => 'kind' in schema));

function reflectMessage(message: Message): ReflectMessage {
  const schema = schemas.getMessage(message.$typeName);
  if (!schema) throw new TypeError(`${message.$typeName} is no message of the service`);
  return reflect(schema, message);
}

/** The values of the fields that are set, in the order of their numbers; more than one for a repeated field. */
function* valuesOf(message: ReflectMessage): Generator<[field: DescField, values: unknown[]]> {
  for (const field of message.sortedFields) {
    if (!message.isSet(field)) continue;
    const value = message.get(field);
    yield [field, field.fieldKind === 'list' ? [...(value as Iterable<unknown>)] : [value]];
  }
}

function linesOf(message: ReflectMessage): string[] {
  const knownLines = [...valuesOf(message)].flatMap(([field, values]) =>
    values.flatMap((value) => {
      if (field.message)
        return [`${field.name}: {`, ...linesOf(value as ReflectMessage).map((line) => `  ${line}`), '}'];
      return `${field.name}: ${field.enum?.value[value as number]?.name ?? value}`;
    }),
  );
  const unknown = message.getUnknown() ?? [];
  return [...knownLines, ...unknown.map(({ no, data }) => `${no}: ${data.join(' ')}`)];
}

function jsonOf(message: ReflectMessage): JsonMap {
  const json: JsonMap = {};
  for (const [field, values] of valuesOf(message)) {
    const entries = values.map((value): JsonValue => {
      if (field.message) return jsonOf(value as ReflectMessage);
      return typeof value === 'bigint' ? String(value) : (value as JsonValue);
    });
    json[field.number] = field.fieldKind === 'list' ? entries : (entries[0] as JsonValue);
  }
  return json;
}
