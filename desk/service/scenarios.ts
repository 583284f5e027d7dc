import { create, type DescMessage, fromJson, type Message, toJson } from '@bufbuild/protobuf';
import { delay } from '~/toolkit/clock';
import { isJsonMap, type JsonMap, type JsonValue } from '~/toolkit/json';
import { encode } from './answers';
import { specialAnswers } from './sample/special-answers';

/**
 * A preset answer. `delay`, `status`, `broken` and `sample` say how it is sent: they are the entries `$delay`,
 * `$status` and so on of the response. All its other entries are `fields` of the message.
 */
interface PresetAnswer {
  delay?: JsonValue;
  status?: JsonValue;
  broken?: JsonValue;
  sample?: JsonValue;
  fields: PlainMap;
}

type PlainMap = Extract<ReturnType<typeof toJson>, { [key: string]: unknown }>;

/** The answers that a phone gets in place of the sample data, by operation. */
export class Scenarios {
  private readonly _presetAnswers = new Map<string, PresetAnswer | PresetAnswer[]>();

  /** Null brings the sample data back. Throws if the response doesn't fit the operation's message. */
  presetAnswer(operation: string, schema: DescMessage, response: JsonValue): void {
    this._presetAnswers.delete(operation);
    if (response === null) return;
    const wanted = typeof response === 'string' ? specialAnswers[operation]?.[response] : response;
    const read = (answer: JsonValue | undefined) => readPresetAnswer(schema, answer);
    this._presetAnswers.set(operation, Array.isArray(wanted) ? wanted.map(read) : read(wanted));
  }

  /** Answers as preset, or with the sample data. */
  async respond(operation: string, schema: DescMessage, makeSample: () => Message): Promise<Response> {
    const preset = this._presetAnswers.get(operation);
    const answer = Array.isArray(preset) ? preset.shift() : preset;
    if (!answer) return new Response(encode(schema, makeSample()));
    if (typeof answer.delay === 'number') await delay(answer.delay);
    const sample = toJson(schema, answer.sample ? makeSample() : create(schema)) as PlainMap;
    if (typeof answer.status === 'number') return new Response(null, { status: answer.status });
    if (answer.broken) return new Response(new Uint8Array([0x0a, 0xff]));
    return new Response(encode(schema, fromJson(schema, mergeFields(sample, answer.fields))));
  }
}

function readPresetAnswer(schema: DescMessage, response: JsonValue | undefined): PresetAnswer {
  if (!isJsonMap(response)) throw new TypeError('A response is an object, a list of them, or the name of one');
  const { $delay, $status, $broken, $sample, ...entries } = response;
  // A delay alone delays the sample data.
  const sample = $sample ?? ($delay !== undefined && Object.keys(entries).length === 0);
  const fields = toPlainMap(entries);
  fromJson(schema, fields);
  return { delay: $delay, status: $status, broken: $broken, sample, fields };
}

/** Turns bigints into text, since `fromJson` takes 64-bit integers as text. */
const toPlainMap = (map: JsonMap): PlainMap =>
  JSON.parse(JSON.stringify(map, (_, value) => (typeof value === 'bigint' ? String(value) : value)));

/** Puts fields into a message. Null removes a field, and an object changes only the fields that it names. */
function mergeFields(message: PlainMap, fields: PlainMap): PlainMap {
  const changed = { ...message };
  for (const [name, value] of Object.entries(fields)) {
    const before = changed[name];
    changed[name] = isPlainMap(value) && isPlainMap(before) ? mergeFields(before, value) : value;
  }
  return changed;
}

const isPlainMap = (value: unknown): value is PlainMap =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
