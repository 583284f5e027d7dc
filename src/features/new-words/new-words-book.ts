import { NewWordUtil } from '~/data/new-word-util';
import { Outbox } from '~/data/outbox';
import type { Reply } from '~/data/reply';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { failureOf } from '~/kit/failure-of';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';
import type { BuildContext } from '~/toolkit/widget';

/**
 * What has changed in the learner's new-words book while the client runs. The service's marks on words that were loaded
 * before don't know of it, so whoever shows a word asks here.
 */
class NewWords extends ChangeNotifier {
  /** For lists of the book itself. It tells of changes alone, and not of another learner, for whom all loads anew. */
  readonly lastChange = new ValueNotifier<{ vocIds: readonly bigint[]; isIn: boolean }>({ vocIds: [], isIn: false });
  private readonly _changed = new Map<bigint, boolean>();

  constructor() {
    super();
    User.instance.learnerNotifier.addListener(() => {
      this._changed.clear();
      this.notifyListeners();
    });
  }

  /** Whether a word is in the book. The service's mark says so by any number but 0. */
  has(vocId: bigint, inUnknownList: number): boolean {
    return this._changed.get(vocId) ?? inUnknownList !== 0;
  }

  noteChange(vocIds: readonly bigint[], isIn: boolean): void {
    for (const vocId of vocIds) this._changed.set(vocId, isIn);
    this.lastChange.value = { vocIds, isIn };
    this.notifyListeners();
  }
}

export const newWords = new NewWords();

/** Puts words into the learner's new-words book. Gives what to tell the learner if that fails, else an empty text. */
export function addToNewWords(vocIds: bigint[]): Promise<string> {
  return changeBook('RespOfAddUnknownsVocs', service.AddUnknownVocs({ vocIds }), vocIds, true);
}

/** Takes words out of the learner's new-words book. It answers as `addToNewWords` does. */
export async function removeFromNewWords(vocIds: bigint[]): Promise<string> {
  const isSameLearner = User.instance.watchLearner();
  // A verdict that the service doesn't know yet would put its word in again.
  const verdicts = Outbox.instance
    .lettersOf('NextStudyUnit')
    .filter(({ request: { vocId = 0n, addUnknownList } }) => addUnknownList && vocIds.includes(vocId));
  const setAdding = (addUnknownList: 0 | 1) => {
    for (const verdict of verdicts) verdict.amend({ addUnknownList });
  };
  setAdding(0);
  await Promise.all(verdicts.map((verdict) => verdict.isWaiting || verdict.deliver()));
  // What such a verdict puts in isn't counted before the service has taken it.
  const isCounted = verdicts.length < vocIds.length;
  const request = isSameLearner() ? service.RemoveUnknownVocs({ vocIds }) : Promise.resolve(null);
  const failure = await changeBook('RespOfRemoveUnknownVocs', request, vocIds, false, isCounted);
  if (failure) setAdding(1);
  return failure;
}

/**
 * Puts words in or takes them out while the learner waits on a page, and tells them how it went, or of a failure alone.
 * Gives whether it was done.
 */
export async function changeNewWords(
  page: BuildContext,
  vocIds: bigint[],
  { isAdding, tellsFailureOnly = false }: { isAdding: boolean; tellsFailureOnly?: boolean },
): Promise<boolean> {
  const change = isAdding ? addToNewWords(vocIds) : removeFromNewWords(vocIds);
  const failure = await ToastUtil.showLoadingWhile(page, change);
  if (failure) ToastUtil.showShortToast(failure);
  else if (!tellsFailureOnly) ToastUtil.showShortToast(isAdding ? '已添加至生词本' : '已从生词本移除');
  return !failure;
}

async function changeBook(
  name: string,
  request: Promise<Reply<{ errNo: number; errTips: string }>>,
  vocIds: bigint[],
  isIn: boolean,
  isCounted = true,
): Promise<string> {
  const isSameLearner = User.instance.watchLearner();
  const reply = await request;
  const failure = reply?.errTips || failureOf(reply);
  if (failure) console.log(`${name} err: ${reply ? `error ${reply.errNo}` : 'no answer'}`);
  else if (isSameLearner()) {
    if (isCounted) void NewWordUtil.updateNewWordCount(isIn ? vocIds.length : -vocIds.length);
    newWords.noteChange(vocIds, isIn);
  }
  return failure;
}
