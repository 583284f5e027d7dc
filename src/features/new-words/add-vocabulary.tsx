import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { VocabularyIsInUnknownListNotifier } from './membership-notifier';
import { addToNewWords, removeFromNewWords } from './new-words-book';

export interface AddVocabularyProps {
  vocId: bigint;
  /** Whether the word is in the book at first; any number but 0 says so. */
  inUnknownList: number;
  addIcon?: string;
  removeIcon?: string;
  /** Told 1 once the word is in the book, and 0 once it is out of it. */
  onAddOrRemoveNewWord?: (inUnknownList: 0 | 1) => void;
  /** Where the button stands, for the analytics. */
  position?: string;
  /** Whether it stands in a review of the new-words book, or in another; nothing outside of reviews. */
  logIsNewWordBookReview?: boolean;
}

/** Puts a word into the new-words book, or takes it out again. */
export class AddVocabulary extends StatefulWidget<AddVocabularyProps> {
  private _isAddMode = this.props.inUnknownList === 0;
  private _isBusy = false;

  override initState() {
    const { sharedNotifier } = VocabularyIsInUnknownListNotifier;
    this.own(
      sharedNotifier.subscribe(() => {
        if (!sharedNotifier.vocIds.includes(this.props.vocId)) return;
        this.setState(() => {
          this._isAddMode = !sharedNotifier.isAddToUnknownList;
        });
      }),
    );
  }

  override didUpdateWidget(old: AddVocabularyProps) {
    if (old.vocId !== this.props.vocId) this._isAddMode = this.props.inUnknownList === 0;
  }

  private readonly _toggle = async () => {
    if (this._isBusy) return;
    this._isBusy = true;
    const { vocId, onAddOrRemoveNewWord } = this.props;
    const isAdding = this._isAddMode;
    const failure = await (isAdding ? addToNewWords([vocId]) : removeFromNewWords([vocId]));
    this._isBusy = false;
    if (failure) {
      ToastUtil.showShortToast(failure);
      return;
    }
    ToastUtil.showShortToast(isAdding ? '已添加至生词本' : '已从生词本移除');
    this._log(isAdding ? 'add_to_new_words_book' : 'remove_from_new_words_book');
    onAddOrRemoveNewWord?.(isAdding ? 1 : 0);
  };

  private _log(buttonType: string) {
    const { position, logIsNewWordBookReview: isNewWordBook } = this.props;
    AppLogUtil.onEventV3('click_button', {
      button_type: buttonType,
      ...(position !== undefined && { position }),
      ...(isNewWordBook !== undefined && { review_type: isNewWordBook ? 'new_words_book' : 'overall' }),
    });
  }

  override build() {
    const { addIcon = 'vocabulary_add', removeIcon = 'vocabulary_added' } = this.props;
    return (
      <KivoGestureDetector
        style={{ display: 'grid', placeItems: 'center' }}
        aria-label={this._isAddMode ? '添加至生词本' : '从生词本移除'}
        onTap={this._toggle}
      >
        <Picture name={this._isAddMode ? addIcon : removeIcon} width={28} height={28} />
      </KivoGestureDetector>
    );
  }
}
