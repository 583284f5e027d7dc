import { create, toBinary } from '@bufbuild/protobuf';
import { decodeMessage } from '~/data/decode-message';
import { RespOfGetVocListSchema, RespOfRangeUnknownListSchema } from '~/data/messages';
import { quiboClient } from '~/data/network-config';
import { service } from '~/data/service';
import { NewWordDataCenter } from '~/features/words/new-word-data-center';
import { type HostPort, hostPort } from '~/host/port';
import { startDesk } from '../host/start';

const desk = await startDesk();

function makeWord(id: number) {
  const letter = String.fromCharCode(97 + (id % 26));
  const pronounces = ['US', 'UK'].map((type) => ({
    type,
    phonetic: 'əˈbændən',
    audioId: `${letter}${id}.${type}.ogg`,
  }));
  const explains = ['v. 抛弃；离弃；中止；放弃', 'n. 放任；放纵；尽情'];
  return { vocMeta: { vocabulary: `${letter}word${id}`, vocId: String(id), pronounces, explains }, position: 1 };
}

const makeWords = (from: number, to: number) => Array.from({ length: to - from }, (_, index) => makeWord(from + index));

/** The words of `makeWords` for a message of the service, in which ids are bigints, not text. */
const makeWordMessages = (count: number) =>
  makeWords(0, count).map((word) => ({ ...word, vocMeta: { ...word.vocMeta, vocId: BigInt(word.vocMeta.vocId) } }));

async function timeOf(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

/** Milliseconds to download a new-words book to a phone that has none. */
async function downloadWords(count: number): Promise<number> {
  const pages = [];
  for (let start = 1; start <= count; start += 300) {
    const end = Math.min(start + 300, count + 1);
    const unknownList = makeWords(start, end).map((vocListInfo) => ({ vocListInfo }));
    pages.push({ unknownList, hasMore: end <= count, nextCursor: String(end) });
  }
  await desk.setScenario('RangeUnknownList', pages);
  await NewWordDataCenter.deleteDB();
  return timeOf(() => NewWordDataCenter.loadDataToDB());
}

async function listWords(count: number): Promise<number> {
  await downloadWords(count);
  return timeOf(async () => {
    const list = await NewWordDataCenter.getCacheList();
    if (list.length < count) throw new Error(`Of ${count} words, ${list.length} are there`);
  });
}

/** Milliseconds to decode a page of the new-words book. The first ten times don't count, while the browser warms up. */
async function decodeWords(count: number): Promise<number> {
  const unknownList = makeWordMessages(count).map((vocListInfo) => ({ vocListInfo }));
  const body = toBinary(RespOfRangeUnknownListSchema, create(RespOfRangeUnknownListSchema, { unknownList }));
  const times = [];
  for (let i = 0; i < 30; i++) times.push(await timeOf(async () => decodeMessage(RespOfRangeUnknownListSchema, body)));
  return times.slice(10).sort((a, b) => a - b)[10] ?? 0;
}

/** Milliseconds that a request takes if the host answers at once. */
async function sendRequests(count: number): Promise<number> {
  await quiboClient();
  const body = toBinary(RespOfGetVocListSchema, create(RespOfGetVocListSchema, { vocList: makeWordMessages(20) }));
  const host = hostPort();
  const invoke: HostPort['invoke'] = async () => ({ status_code: 200, body });
  window.kivoHost = Object.assign(Object.create(host), { invoke });
  const time = await timeOf(async () => {
    for (let i = 0; i < count; i++) await service.GetVocList({ count: 20 });
  });
  window.kivoHost = host;
  return time / count;
}

Object.assign(window, { decodeWords, downloadWords, listWords, sendRequests });
