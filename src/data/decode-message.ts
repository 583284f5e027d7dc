import { create, type DescField, type DescMessage, type MessageShape, ScalarType } from '@bufbuild/protobuf';
import { BinaryReader, WireType } from '@bufbuild/protobuf/wire';

/**
 * Decodes a message, and throws if the bytes are no complete message. Data that the schema doesn't know stays with the
 * message and is written back with it. The library's own `fromBinary` doesn't ensure that: it fails on a field that has
 * come to hold another type of value, and loses an unlisted enum value that stands beside other unknown data.
 */
export function decodeMessage<Schema extends DescMessage>(schema: Schema, bytes: Uint8Array): MessageShape<Schema> {
  const message = create(schema);
  readMessage(message, schema, new BinaryReader(bytes), bytes.length);
  return message;
}

type Values = { [name: string]: unknown; $unknown?: { no: number; wireType: WireType; data: Uint8Array }[] };

function readMessage(message: object, schema: DescMessage, reader: BinaryReader, length: number): void {
  readBlock(reader, length, () => {
    const tag = reader.uint32();
    const no = tag >>> 3;
    if (no === 0) throw new Error('Protocol message contained an invalid tag (zero).');
    const field = schema.fields.find(({ number }) => number === no);
    readEntry(message as Values, no, tag & 7, field, reader);
  });
  trimLists(message as Values, schema);
}

/**
 * Copies each list to its exact length. An array that was filled by `push` holds memory for more entries, which adds up
 * over the words of a session or a book.
 */
function trimLists(message: Values, schema: DescMessage): void {
  for (const { fieldKind, localName } of schema.fields) {
    if (fieldKind === 'list') message[localName] = (message[localName] as unknown[]).slice();
  }
}

function readBlock(reader: BinaryReader, length: number, readNext: () => void): void {
  const end = reader.pos + length;
  while (reader.pos < end) readNext();
  if (reader.pos > end) throw new RangeError('Protocol message contained an entry that reaches beyond its end.');
}

function readEntry(
  message: Values,
  no: number,
  wireType: WireType,
  field: DescField | undefined,
  reader: BinaryReader,
) {
  const start = reader.pos;
  if (field && readField(message, wireType, field, reader)) return;
  reader.pos = start;
  message.$unknown ??= [];
  const unknown = message.$unknown;
  // Unknown entries are written out in this order: those with the same field number together.
  const last = unknown.findLastIndex((entry) => entry.no === no);
  unknown.splice(last < 0 ? unknown.length : last + 1, 0, { no, wireType, data: reader.skip(wireType, no) });
}

/**
 * The scalar types that the service's messages have so far, undefined for enums and messages. `readValue` reads no
 * others.
 */
const readableScalars: unknown[] = [undefined, ScalarType.INT32, ScalarType.INT64, ScalarType.BOOL, ScalarType.STRING];

/** Gives false when the entry doesn't fit the field. */
function readField(message: Values, wireType: WireType, field: DescField, reader: BinaryReader): boolean {
  if (field.fieldKind === 'map' || field.oneof || !readableScalars.includes(field.scalar)) {
    throw new TypeError(`${field} is of a kind that decode-message.ts can't read yet`);
  }
  const isList = field.fieldKind === 'list';
  const isNumber = !field.message && field.scalar !== ScalarType.STRING;
  if (isList && isNumber && wireType === WireType.LengthDelimited) {
    readBlock(reader, reader.uint32(), () => readEntry(message, field.number, WireType.Varint, field, reader));
    return true;
  }
  if (wireType !== (isNumber ? WireType.Varint : WireType.LengthDelimited)) return false;
  const value = readValue(field, isList ? undefined : message[field.localName], reader);
  if (value === undefined) return false;
  if (isList) (message[field.localName] as unknown[]).push(value);
  else message[field.localName] = value;
  return true;
}

/**
 * Gives undefined for an enum value that the schema doesn't list. A nested message may come in several entries:
 * `previous` holds what the earlier ones have brought, and this one completes it.
 */
function readValue(field: DescField, previous: unknown, reader: BinaryReader): unknown {
  if (field.message) {
    const message = (previous ?? create(field.message)) as object;
    readMessage(message, field.message, reader, reader.uint32());
    return message;
  }
  if (field.enum) return field.enum.value[reader.int32()]?.number;
  if (field.scalar === ScalarType.STRING) return reader.string();
  if (field.scalar === ScalarType.INT64) return reader.int64();
  if (field.scalar === ScalarType.BOOL) return reader.bool();
  return reader.int32();
}
