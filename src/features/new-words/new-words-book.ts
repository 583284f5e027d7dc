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
 * What the client has changed in the learner's new-words book since it started. Words that were loaded before a change
 * still have the service's old marks, so widgets ask here whether a word is in the book.
 */
class NewWords extends ChangeNotifier {
  /**
   * The last change, for pages that list the new-words book. Unlike `NewWords` itself, it doesn't tell when another
   * learner signs in: those pages then load anew anyway.
   */
  readonly lastChange = new ValueNotifier<{ vocIds: readonly bigint[]; isInBook: boolean }>({
    vocIds: [],
    isInBook: false,
  });
  private readonly _changedWords = new Map<bigint, boolean>();

  constructor() {
    super();
    User.instance.learnerNotifier.addListener(() => {
      this._changedWords.clear();
      this.notifyListeners();
    });
  }

  /** Whether a word is in the book. The service's mark says so by any number but 0. */
  has(vocId: bigint, inUnknownList: number): boolean {
    return this._changedWords.get(vocId) ?? inUnknownList !== 0;
  }

  noteChange(vocIds: readonly bigint[], isInBook: boolean): void {
    for (const vocId of vocIds) this._changedWords.set(vocId, isInBook);
    this.lastChange.value = { vocIds, isInBook };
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
  // Verdicts on these words that are still in the outbox would put them into the book again, so they are amended.
  const verdicts = Outbox.instance
    .lettersOf('NextStudyUnit')
    .filter(({ request: { vocId = 0n, addUnknownList } }) => addUnknownList && vocIds.includes(vocId));
  const setAdding = (addUnknownList: 0 | 1) => {
    for (const verdict of verdicts) verdict.amend({ addUnknownList });
  };
  setAdding(0);
  await Promise.all(verdicts.map((verdict) => verdict.isWaiting || verdict.deliver()));
  // `NewWordUtil` counts a word only once the service has its verdict. If the verdicts on all these words were still in
  // the outbox, the count stays as it is.
  const isCounted = verdicts.length < vocIds.length;
  const request = isSameLearner() ? service.RemoveUnknownVocs({ vocIds }) : Promise.resolve(null);
  const failure = await changeBook('RespOfRemoveUnknownVocs', request, vocIds, false, isCounted);
  if (failure) setAdding(1);
  return failure;
}

/**
 * Puts words into the new-words book, or takes them out, while the learner waits on a page. A toast tells how it went;
 * with `tellsFailureOnly`, only if it failed. Returns whether it was done.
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
  isInBook: boolean,
  isCounted = true,
): Promise<string> {
  const isSameLearner = User.instance.watchLearner();
  const reply = await request;
  const failure = reply?.errTips || failureOf(reply);
  if (failure) console.log(`${name} err: ${reply ? `error ${reply.errNo}` : 'no answer'}`);
  else if (isSameLearner()) {
    if (isCounted) void NewWordUtil.updateNewWordCount(isInBook ? vocIds.length : -vocIds.length);
    newWords.noteChange(vocIds, isInBook);
  }
  return failure;
}
