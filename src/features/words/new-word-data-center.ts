import { NewWordDB, type StoredWord } from '~/data/new-word-db';
import { SpUtil } from '~/data/preferences';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { AsyncMutex } from '~/toolkit/async-mutex';

const tag = 'NewWordDataCenter';
const pageSize = 300;

/** Runs downloads one at a time. A new learner gets a new queue, and downloads in the old queue stop. */
let downloadQueue = new AsyncMutex();
/** The deletion of the previous learner's words. No words are read before it has ended. */
let clearing: Promise<unknown> = Promise.resolve();

/** A copy of the learner's new-words book on this phone, for its alphabetical list. Errors are only logged. */
export const NewWordDataCenter = {
  /** Downloads what has changed since the last time. Returns whether this phone's copy may have changed. */
  async loadDataToDB(): Promise<boolean> {
    const ownQueue = downloadQueue;
    const { userId } = User.instance;
    const isSameLearner = () => downloadQueue === ownQueue && User.instance.userId === userId;
    return (await nullOnError(() => ownQueue.run(() => download(isSameLearner)))) ?? true;
  },

  /** The words, with a heading for each first letter. Words that don't begin with a to z come last, under "#". */
  async getCacheList(): Promise<(string | StoredWord)[]> {
    const ownQueue = downloadQueue;
    await clearing;
    const words = await nullOnError(async () => {
      const isDownloadComplete = (await SpUtil.getInstance()).getBool(SpKeys.isNewWordDbWhole, false);
      return isDownloadComplete ? NewWordDB.queryAll() : [];
    });
    return groupByLetter(downloadQueue === ownQueue && words ? words : []);
  },

  async deleteWordData(vocId: bigint): Promise<void> {
    await nullOnError(() => NewWordDB.delete(vocId));
  },

  /** Forgets the words when a learner signs in or out. */
  deleteDB(): Promise<unknown> {
    downloadQueue = new AsyncMutex();
    clearing = nullOnError(() => downloadQueue.run(clear));
    return clearing;
  },

  closeDb: () => NewWordDB.close(),
};

async function nullOnError<T>(work: () => Promise<T>): Promise<T | null> {
  try {
    return await work();
  } catch (error) {
    Alog.error(tag, `${error}`);
    return null;
  }
}

async function clear(): Promise<void> {
  // Deletes the cursor before the words. If only the words were deleted, the next download would begin at the old
  // cursor, and leave out all words before it.
  const preferences = await SpUtil.getInstance();
  void preferences.putBool(SpKeys.isNewWordDbWhole, false);
  await preferences.putString(SpKeys.newWordToDbCursor, '');
  await NewWordDB.deleteDB();
}

async function download(isSameLearner: () => boolean): Promise<boolean> {
  const preferences = await SpUtil.getInstance();
  if (!isSameLearner()) return false;
  const storedCursor = preferences.getString(SpKeys.newWordToDbCursor);
  // Without a cursor, the download starts anew. Words that are still in the table may be those of another learner.
  if (!storedCursor) await NewWordDB.deleteDB();
  let cursor = BigInt(storedCursor || 0);
  let hasChanged = false;
  for (;;) {
    Alog.debug(tag, `loadDataToDB.cursor:${cursor}`);
    const page = answerOf(await service.RangeUnknownList({ cursor, count: pageSize }));
    if (!page || !isSameLearner()) return hasChanged;
    if (page.nextCursor && page.nextCursor < cursor) {
      // The cursor has gone back, so the service has reset the book. All of it is downloaded again.
      await clear();
      await download(isSameLearner);
      return true;
    }
    const isLastPage = !page.unknownList.length || !page.hasMore || !page.nextCursor || page.nextCursor === cursor;
    Alog.debug(tag, `newServerList.size:${page.unknownList.length}`);
    if (page.unknownList.length) {
      await NewWordDB.store(page.unknownList);
      if (!isSameLearner()) return true;
      hasChanged = true;
      void preferences.putString(SpKeys.newWordToDbCursor, String(page.nextCursor));
    }
    if (isLastPage) {
      void preferences.putBool(SpKeys.isNewWordDbWhole, true);
      return hasChanged;
    }
    cursor = page.nextCursor;
  }
}

function groupByLetter(words: StoredWord[]): (string | StoredWord)[] {
  const groups = new Map<string, StoredWord[]>();
  for (const word of words) {
    if (!word.name) continue;
    const letter = /^[a-z]/.exec(word.name)?.[0].toUpperCase() ?? '#';
    const group = groups.get(letter);
    if (group) group.push(word);
    else groups.set(letter, [word]);
  }
  return [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ#'].flatMap((letter) => {
    const group = groups.get(letter);
    return group ? [letter, ...group] : [];
  });
}
