import { create, toBinary } from '@bufbuild/protobuf';
import { RespOfGetVocListSchema } from '~/data/messages';
import { apiClient } from '~/data/network-config';
import { NewWordDataCenter } from '~/features/words/new-word-data-center';
import { type HostPort, hostPort } from '~/host/port';
import { startDesk } from '../host/start';

const desk = await startDesk();

/** A word with as much to it as the service's own have. */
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

async function timeOf(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

/** Downloads a book of new words to a phone that has none. */
async function downloadWords(count: number): Promise<number> {
  const pages = [];
  for (let start = 1; start <= count; start += 300) {
    const end = Math.min(start + 300, count + 1);
    const unknownList = makeWords(start, end).map((vocListInfo) => ({ vocListInfo }));
    pages.push({ unknownList, hasMore: end <= count, nextCursor: String(end) });
  }
  await desk.scenario('RangeUnknownList', pages);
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

/** What one request takes when the host answers at once. */
async function sendRequests(count: number): Promise<number> {
  const api = await apiClient();
  const vocList = makeWords(0, 20).map((word) => ({ ...word, vocMeta: { ...word.vocMeta, vocId: 1n } }));
  const body = toBinary(RespOfGetVocListSchema, create(RespOfGetVocListSchema, { vocList }));
  const host = hostPort();
  const invoke: HostPort['invoke'] = async () => ({ status_code: 200, body });
  window.kivoHost = Object.assign(Object.create(host), { invoke });
  const time = await timeOf(async () => {
    for (let i = 0; i < count; i++) await api.GetVocList({ count: 20 });
  });
  window.kivoHost = host;
  return time / count;
}

Object.assign(window, { downloadWords, listWords, sendRequests });
