import { quiboClient } from '~/data/network-config';
import { CommonPlugin } from '~/host/common';
import type { Part } from '~/host/network';
import { isJsonMap, type JsonMap, type JsonValue, parseJsonMap, readOptional } from '~/toolkit/json';

export interface Report {
  content: string;
  contact: string;
  /** The address of the picture at the service; empty without one. */
  imageUri: string;
}

/** One entry of the conversation between the learner and those who answer. */
export interface FeedbackEntry {
  id: bigint;
  content: string;
  imageUrl: string | null;
  /** When it was written, in milliseconds since the epoch; null if the service doesn't say. */
  time: number | null;
  /** Whether the service wrote the entry. If not, the learner did. */
  isReply: boolean;
}

export interface Conversation {
  /** The service's first message, which isn't among the entries. */
  greeting: string | null;
  /** The newest first. */
  entries: FeedbackEntry[];
}

const textPart = (key: string, data: string): Part => ({ type: 'string', key, data, fileName: null, mimeType: null });

const appKey = textPart('appkey', 'lumavox_kivo_android');

/** The phone's data that go with each request. */
async function phoneParts(): Promise<Part[]> {
  return Object.entries((await CommonPlugin.getFeedbackParams()) ?? {})
    .filter(([, value]) => value != null)
    .map(([key, value]) => textPart(key, String(value)));
}

/** Hands in a report. Gives null unless the service confirms that it has taken it. */
export async function submitFeedback({ content, contact, imageUri }: Report): Promise<JsonMap | null> {
  const parts = [appKey, textPart('content', content)];
  if (contact) parts.push(textPart('contact', contact));
  if (imageUri) parts.push(textPart('image_uri', imageUri));
  parts.push(...(await phoneParts()));
  const answer = await (await quiboClient()).invokeMultiPart('/feedback/1/post_message/', parts, readJson);
  return answer?.message === 'success' ? answer : null;
}

/** The newest entries of the learner's conversation. */
export async function feedbackList(count: number): Promise<Conversation | null> {
  const parts = [...(await phoneParts()), appKey, textPart('count', String(count))];
  return (await quiboClient()).invokeMultiPart('/feedback/2/list/', parts, (body) => readConversation(readJson(body)));
}

const readJson = (body: Uint8Array): JsonMap => parseJsonMap(new TextDecoder().decode(body));

function readConversation({ data, default_item }: JsonMap): Conversation {
  if (!Array.isArray(data)) throw new TypeError('The answer holds no feedback');
  const greeting = isJsonMap(default_item) ? readOptional<string>(default_item.content, 'string') : null;
  return { greeting, entries: data.map(readEntry) };
}

function readEntry(entry: JsonValue): FeedbackEntry {
  if (!isJsonMap(entry) || (typeof entry.id !== 'number' && typeof entry.id !== 'bigint')) {
    throw new TypeError('An entry of the feedback has no id');
  }
  const date = readOptional<string>(entry.pub_date, 'string') ?? '';
  return {
    id: BigInt(entry.id),
    content: readOptional<string>(entry.content, 'string') ?? '',
    imageUrl: readOptional(entry.image_url, 'string'),
    time: /^\d+$/.test(date) ? Number(date) * 1000 : null,
    isReply: readOptional(entry.type, 'number') !== 0,
  };
}
