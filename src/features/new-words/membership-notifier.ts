import { ChangeNotifier } from '~/toolkit/notifier';

/** Tells the whole client of each change of the new-words book, so that whatever shows a word shows where it is. */
export class VocabularyIsInUnknownListNotifier extends ChangeNotifier {
  static readonly sharedNotifier = new VocabularyIsInUnknownListNotifier();

  /** The words of the last change. */
  vocIds: readonly bigint[] = [];
  isAddToUnknownList = false;

  announce(vocIds: readonly bigint[], isAddToUnknownList: boolean): void {
    this.vocIds = vocIds;
    this.isAddToUnknownList = isAddToUnknownList;
    this.notifyListeners();
  }
}
