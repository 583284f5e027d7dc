import { create, type DescMessage, fromJson, type Message } from '@bufbuild/protobuf';
import { reflect } from '@bufbuild/protobuf/reflect';
import { delay } from '~/toolkit/clock';
import { isJsonMap, type JsonMap, type JsonValue } from '~/toolkit/json';
import { encode } from './answers';

/** A response, of which the entries that begin with "$" say how it is sent, and the others are its message. */
interface Step {
  delay?: JsonValue;
  status?: JsonValue;
  broken?: JsonValue;
  sample?: JsonValue;
  message: Message;
  /** The names of the fields given, also of those that shall be empty. */
  fields: string[];
}

/** What a phone gets in place of the sample data, by operation. */
export class Scenarios {
  private readonly _steps = new Map<string, Step | Step[]>();

  /** Null brings the sample data back. Throws where a response fits no message of the operation. */
  plan(operation: string, schema: DescMessage, response: JsonValue): void {
    this._steps.delete(operation);
    if (response === null) return;
    const read = (step: JsonValue) => readStep(schema, step);
    this._steps.set(operation, Array.isArray(response) ? response.map(read) : read(response));
  }

  /** Answers as planned, or with the sample data. */
  async respond(operation: string, schema: DescMessage, makeSample: () => Message): Promise<Response> {
    const plan = this._steps.get(operation);
    const step = Array.isArray(plan) ? plan.shift() : plan;
    if (!step) return new Response(encode(schema, makeSample()));
    if (typeof step.delay === 'number') await delay(step.delay);
    if (typeof step.status === 'number') return new Response(null, { status: step.status });
    if (step.broken) return new Response(new Uint8Array([0x0a, 0xff]));
    const message = reflect(schema, step.sample ? makeSample() : create(schema));
    const planned = reflect(schema, step.message);
    for (const field of planned.fields.filter(({ localName }) => step.fields.includes(localName))) {
      if (planned.isSet(field)) message.set(field, planned.get(field));
      else message.clear(field);
    }
    return new Response(encode(schema, message.message));
  }
}

function readStep(schema: DescMessage, response: JsonValue): Step {
  if (!isJsonMap(response)) throw new TypeError('A response is an object, or a list of them');
  const { $delay, $status, $broken, $sample, ...fields } = response;
  // A delay alone delays the sample data.
  const sample = $sample ?? ($delay !== undefined && Object.keys(fields).length === 0);
  const message = readMessage(schema, fields);
  return { delay: $delay, status: $status, broken: $broken, sample, message, fields: Object.keys(fields) };
}

/** Integers of 64 bits come as bigints, which the reader of messages takes as text. */
function readMessage(schema: DescMessage, fields: JsonMap): Message {
  const text = JSON.stringify(fields, (_, value) => (typeof value === 'bigint' ? String(value) : value));
  return fromJson(schema, JSON.parse(text));
}
