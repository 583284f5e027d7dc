import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { ChangeNotifier } from '~/toolkit/notifier';

/** Whether the lists in a `WordListFrame` show what their words mean. */
export const areMeaningsShown = new Preference(SpKeys.showExplain, true);

/** Whether the lists of a page are being edited, which words are ticked, and which row has been swiped open. */
export class VocabularyEditingModeChangeNotifier extends ChangeNotifier {
  isInEditingMode = false;
  selectedVocIds: bigint[] = [];
  private _swipingVocId: bigint | null = null;

  startEdit(): void {
    this.isInEditingMode = true;
    this.notifyListeners();
  }

  finishedEdit(): void {
    this.isInEditingMode = false;
    this.selectedVocIds = [];
    this.notifyListeners();
  }

  toggleSelectedVocId(vocId: bigint): void {
    const others = this.selectedVocIds.filter((id) => id !== vocId);
    this.selectedVocIds = others.length < this.selectedVocIds.length ? others : [...others, vocId];
    this.notifyListeners();
  }

  get swipingVocId(): bigint | null {
    return this._swipingVocId;
  }

  set swipingVocId(vocId: bigint | null) {
    if (vocId === this._swipingVocId) return;
    this._swipingVocId = vocId;
    this.notifyListeners();
  }
}
