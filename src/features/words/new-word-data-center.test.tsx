import { create, type MessageInitShape, toBinary } from '@bufbuild/protobuf';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { RespOfRangeUnknownListSchema, type UnknownVoc, UnknownVocSchema } from '~/data/messages';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { Databases } from '~desk/host/databases/databases';
import { NewWordDataCenter } from './new-word-data-center';

const storage = new Databases(`test-${crypto.randomUUID()}`);
const host = RecordingHost.install();
host.answers['preferences getAll'] = {};
host.openDatabase = async (name) => {
  const file = await storage.open(name);
  const run: typeof file.run = async (sql, values) => {
    if (failingStatement && sql.startsWith(failingStatement)) throw new Error('The phone is full');
    return file.run(sql, values);
  };
  return { run, close: () => file.close() };
};
afterAll(() => storage.erase());

/** Database statements that begin with this text fail; null if none does. */
let failingStatement: string | null;
/** The entries of the learner's book; an entry's cursor is its place. */
let newWordsBook: UnknownVoc[];
let onRequest: () => Promise<unknown>;
/** The pages that the client has asked for, each as "cursor+count". */
let askedPages: string[];

const bookEntry = (vocabulary: string, vocId = BigInt(newWordsBook.length + 1), status = 0) =>
  create(UnknownVocSchema, { vocListInfo: { vocMeta: { vocId, vocabulary } }, status });
function addToBook(...words: string[]): void {
  for (const word of words) newWordsBook.push(bookEntry(word));
}

function respondWith(page: MessageInitShape<typeof RespOfRangeUnknownListSchema>): HostMap {
  return { status_code: 200, body: toBinary(RespOfRangeUnknownListSchema, create(RespOfRangeUnknownListSchema, page)) };
}

async function servePage(args: unknown): Promise<HostMap> {
  const query = new URL((args as { url: string }).url).searchParams;
  askedPages.push(`${query.get('cursor')}+${query.get('count')}`);
  const start = Number(query.get('cursor'));
  const end = start + Number(query.get('count'));
  const page = { unknownList: newWordsBook.slice(start, end), hasMore: end < newWordsBook.length };
  await onRequest();
  return respondWith({ ...page, nextCursor: BigInt(Math.min(end, newWordsBook.length)) });
}

async function listedWords(): Promise<string[]> {
  const entries = await NewWordDataCenter.getCacheList();
  return entries.map((item) => (typeof item === 'string' ? item : (item.read().vocMeta?.vocabulary ?? '')));
}

async function signIn(userId: bigint): Promise<void> {
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId });
  await NewWordDataCenter.deleteDB();
}

beforeEach(async () => {
  failingStatement = null;
  newWordsBook = [];
  askedPages = [];
  onRequest = async () => {};
  host.answers['wj_network send'] = servePage;
  await signIn(1n);
});

test('words stand under their first letters, and those that don’t begin with A to Z come last', async () => {
  addToBook('bee', 'apple', '3d', '早', 'Ant', 'élan');
  await NewWordDataCenter.loadDataToDB();
  expect(await listedWords()).toEqual(['A', 'Ant', 'apple', 'B', 'bee', '#', '3d', 'élan', '早']);
});

test("a new-words book that was downloaded only in part isn't shown", async () => {
  addToBook(...Array.from({ length: 400 }, (_, index) => `word${index}`));
  host.answers['wj_network send'] = (args) => (askedPages.length ? { status_code: 500 } : servePage(args));
  await NewWordDataCenter.loadDataToDB();
  expect(await listedWords()).toEqual([]);
  host.answers['wj_network send'] = servePage;
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages).toEqual(['0+300', '300+300']);
  expect(await listedWords()).toHaveLength(401);
});

test('a second download loads only what has changed since the first', async () => {
  addToBook(...Array.from({ length: 650 }, (_, index) => `word${index}`));
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages).toEqual(['0+300', '300+300', '600+300']);
  expect(await listedWords()).toHaveLength(651);

  newWordsBook.push(bookEntry('zebra', 1n), bookEntry('word1', 2n, 1));
  await NewWordDataCenter.deleteWordData(3n);
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages.slice(3)).toEqual(['650+300']);
  const words = await listedWords();
  expect(words).toHaveLength(650);
  expect(words.slice(-2)).toEqual(['Z', 'zebra']);
});

test('a new-words book that the service has reset replaces the phone’s copy', async () => {
  addToBook('ant', 'bee', 'cat');
  await NewWordDataCenter.loadDataToDB();
  newWordsBook = [];
  addToBook('dog', 'elk');
  expect(await NewWordDataCenter.loadDataToDB()).toBe(true);
  expect(await listedWords()).toEqual(['D', 'dog', 'E', 'elk']);
});

test('a page of words that cannot be stored is downloaded again', async () => {
  addToBook(...Array.from({ length: 301 }, (_, index) => `word${index}`));
  onRequest = async () => {
    if (askedPages.length === 2) failingStatement = 'INSERT';
  };
  await NewWordDataCenter.loadDataToDB();
  failingStatement = null;
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages).toEqual(['0+300', '300+300', '300+300']);
  expect(await listedWords()).toHaveLength(302);
});

test('closing the database in the middle of a download loses no word, and stores none twice', async () => {
  addToBook(...Array.from({ length: 650 }, (_, index) => `word${index}`));
  onRequest = async () => {
    if (askedPages.length < 3) await NewWordDataCenter.closeDb();
    else throw new Error('The phone has no network');
  };
  const firstDownload = NewWordDataCenter.loadDataToDB();
  await NewWordDataCenter.closeDb();
  await firstDownload;
  expect(askedPages).toEqual(['0+300', '300+300', '600+300']);

  onRequest = async () => {};
  await Promise.all([NewWordDataCenter.loadDataToDB(), NewWordDataCenter.loadDataToDB()]);
  expect(askedPages.slice(3)).toEqual(['600+300', '650+300']);
  const words = await listedWords();
  expect(words).toHaveLength(651);
  expect(new Set(words).size).toBe(651);
});

test.each([
  [
    'an error of the service',
    () => respondWith({ errNo: 1, unknownList: [bookEntry('ant')], hasMore: true, nextCursor: 9n }),
    0,
  ],
  ['an answer with an unchanged cursor', () => respondWith({ unknownList: [bookEntry('ant')], hasMore: true }), 2],
  ['a missing answer', () => ({ status_code: 0 }), 0],
])('%s ends the download', async (_, response, length) => {
  let requests = 0;
  host.answers['wj_network send'] = () => {
    requests++;
    return response();
  };
  await NewWordDataCenter.loadDataToDB();
  expect(requests).toBe(1);
  expect(await listedWords()).toHaveLength(length);
});

test('if another learner signs in during a download, none of its words are stored', async () => {
  addToBook('ant');
  onRequest = async () => {
    onRequest = async () => {};
    await signIn(2n);
    newWordsBook = [bookEntry('bee')];
  };
  await NewWordDataCenter.loadDataToDB();
  expect(await listedWords()).toEqual([]);
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages).toEqual(['0+300', '0+300']);
  expect(await listedWords()).toEqual(['B', 'bee']);
});

test('a list that is read during a sign-in holds no word of the previous learner', async () => {
  addToBook('ant');
  await NewWordDataCenter.loadDataToDB();
  const listBefore = listedWords();
  const clearing = NewWordDataCenter.deleteDB();
  const listAfter = listedWords();
  expect(await Promise.all([listBefore, listAfter])).toEqual([[], []]);
  await clearing;
});

test('words that could not be deleted are not shown to the next learner', async () => {
  addToBook('ant');
  await NewWordDataCenter.loadDataToDB();
  failingStatement = 'DELETE';
  await signIn(2n);
  newWordsBook = [bookEntry('bee', 7n)];
  await NewWordDataCenter.loadDataToDB();
  expect(await listedWords()).toEqual([]);
  failingStatement = null;
  await NewWordDataCenter.loadDataToDB();
  expect(await listedWords()).toEqual(['B', 'bee']);
});

test("if the database can't be read, the list is empty, and whole again the next time", async () => {
  addToBook('ant');
  await NewWordDataCenter.loadDataToDB();
  failingStatement = 'SELECT';
  expect(await listedWords()).toEqual([]);
  failingStatement = null;
  expect(await listedWords()).toEqual(['A', 'ant']);
});
