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
let book: UnknownVoc[];
let onRequest: () => Promise<unknown>;
/** The pages that the client has asked for, each as "cursor+count". */
let askedPages: string[];

const entry = (vocabulary: string, vocId = BigInt(book.length + 1), status = 0) =>
  create(UnknownVocSchema, { vocListInfo: { vocMeta: { vocId, vocabulary } }, status });
function add(...words: string[]): void {
  for (const word of words) book.push(entry(word));
}

function answer(page: MessageInitShape<typeof RespOfRangeUnknownListSchema>): HostMap {
  return { status_code: 200, body: toBinary(RespOfRangeUnknownListSchema, create(RespOfRangeUnknownListSchema, page)) };
}

async function serve(args: unknown): Promise<HostMap> {
  const query = new URL((args as { url: string }).url).searchParams;
  askedPages.push(`${query.get('cursor')}+${query.get('count')}`);
  const start = Number(query.get('cursor'));
  const end = start + Number(query.get('count'));
  const page = { unknownList: book.slice(start, end), hasMore: end < book.length };
  await onRequest();
  return answer({ ...page, nextCursor: BigInt(Math.min(end, book.length)) });
}

async function list(): Promise<string[]> {
  const entries = await NewWordDataCenter.getCacheList();
  return entries.map((item) => (typeof item === 'string' ? item : (item.read().vocMeta?.vocabulary ?? '')));
}

async function signIn(userId: bigint): Promise<void> {
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId });
  await NewWordDataCenter.deleteDB();
}

beforeEach(async () => {
  failingStatement = null;
  book = [];
  askedPages = [];
  onRequest = async () => {};
  host.answers['wj_network send'] = serve;
  await signIn(1n);
});

test('words stand under their first letters, and those that don’t begin with a to z come last', async () => {
  add('bee', 'apple', '3d', '早', 'Ant', 'élan');
  await NewWordDataCenter.loadDataToDB();
  expect(await list()).toEqual(['A', 'Ant', 'apple', 'B', 'bee', '#', '3d', 'élan', '早']);
});

test("a new-words book that was downloaded only in part isn't shown", async () => {
  add(...Array.from({ length: 400 }, (_, index) => `word${index}`));
  host.answers['wj_network send'] = (args) => (askedPages.length ? { status_code: 500 } : serve(args));
  await NewWordDataCenter.loadDataToDB();
  expect(await list()).toEqual([]);
  host.answers['wj_network send'] = serve;
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages).toEqual(['0+300', '300+300']);
  expect(await list()).toHaveLength(401);
});

test('a second download loads only what has changed since the first', async () => {
  add(...Array.from({ length: 650 }, (_, index) => `word${index}`));
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages).toEqual(['0+300', '300+300', '600+300']);
  expect(await list()).toHaveLength(651);

  book.push(entry('zebra', 1n), entry('word1', 2n, 1));
  await NewWordDataCenter.deleteWordData(3n);
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages.slice(3)).toEqual(['650+300']);
  const words = await list();
  expect(words).toHaveLength(650);
  expect(words.slice(-2)).toEqual(['Z', 'zebra']);
});

test('a new-words book that the service has reset replaces the phone’s copy', async () => {
  add('ant', 'bee', 'cat');
  await NewWordDataCenter.loadDataToDB();
  book = [];
  add('dog', 'elk');
  expect(await NewWordDataCenter.loadDataToDB()).toBe(true);
  expect(await list()).toEqual(['D', 'dog', 'E', 'elk']);
});

test('a page of words that cannot be stored is downloaded again', async () => {
  add(...Array.from({ length: 301 }, (_, index) => `word${index}`));
  onRequest = async () => {
    if (askedPages.length === 2) failingStatement = 'INSERT';
  };
  await NewWordDataCenter.loadDataToDB();
  failingStatement = null;
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages).toEqual(['0+300', '300+300', '300+300']);
  expect(await list()).toHaveLength(302);
});

test('closing the database in the middle of a download loses no word, and stores none twice', async () => {
  add(...Array.from({ length: 650 }, (_, index) => `word${index}`));
  onRequest = async () => {
    if (askedPages.length < 3) await NewWordDataCenter.closeDb();
    else throw new Error('The phone has no network');
  };
  const first = NewWordDataCenter.loadDataToDB();
  await NewWordDataCenter.closeDb();
  await first;
  expect(askedPages).toEqual(['0+300', '300+300', '600+300']);

  onRequest = async () => {};
  await Promise.all([NewWordDataCenter.loadDataToDB(), NewWordDataCenter.loadDataToDB()]);
  expect(askedPages.slice(3)).toEqual(['600+300', '650+300']);
  const words = await list();
  expect(words).toHaveLength(651);
  expect(new Set(words).size).toBe(651);
});

test.each([
  [
    'an error of the service',
    () => answer({ errNo: 1, unknownList: [entry('ant')], hasMore: true, nextCursor: 9n }),
    0,
  ],
  ['a cursor that stands still', () => answer({ unknownList: [entry('ant')], hasMore: true }), 2],
  ['a missing answer', () => ({ status_code: 0 }), 0],
])('%s ends the download', async (_, response, length) => {
  let requests = 0;
  host.answers['wj_network send'] = () => {
    requests++;
    return response();
  };
  await NewWordDataCenter.loadDataToDB();
  expect(requests).toBe(1);
  expect(await list()).toHaveLength(length);
});

test('if another learner signs in during a download, none of its words are stored', async () => {
  add('ant');
  onRequest = async () => {
    onRequest = async () => {};
    await signIn(2n);
    book = [entry('bee')];
  };
  await NewWordDataCenter.loadDataToDB();
  expect(await list()).toEqual([]);
  await NewWordDataCenter.loadDataToDB();
  expect(askedPages).toEqual(['0+300', '0+300']);
  expect(await list()).toEqual(['B', 'bee']);
});

test('a list that is read during a sign-in holds no word of the previous learner', async () => {
  add('ant');
  await NewWordDataCenter.loadDataToDB();
  const before = list();
  const clearing = NewWordDataCenter.deleteDB();
  const after = list();
  expect(await Promise.all([before, after])).toEqual([[], []]);
  await clearing;
});

test('words that could not be deleted are not shown to the next learner', async () => {
  add('ant');
  await NewWordDataCenter.loadDataToDB();
  failingStatement = 'DELETE';
  await signIn(2n);
  book = [entry('bee', 7n)];
  await NewWordDataCenter.loadDataToDB();
  expect(await list()).toEqual([]);
  failingStatement = null;
  await NewWordDataCenter.loadDataToDB();
  expect(await list()).toEqual(['B', 'bee']);
});

test("if the database can't be read, the list is empty, and whole again the next time", async () => {
  add('ant');
  await NewWordDataCenter.loadDataToDB();
  failingStatement = 'SELECT';
  expect(await list()).toEqual([]);
  failingStatement = null;
  expect(await list()).toEqual(['A', 'ant']);
});
