import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { toggling } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import { changeNewWords, newWords } from './new-words-book';

export interface AddVocabularyProps {
  vocId: bigint;
  /** The service's mark on the word: 0 if it isn't in the new-words book. */
  inUnknownList: number;
  addIcon?: string;
  removeIcon?: string;
  /** Called when a tap has changed the new-words book: with 1 if the word is in it now, else with 0. */
  onAddOrRemoveNewWord?: (inUnknownList: 0 | 1) => void;
  /** Where the button stands, for the analytics. */
  position?: string;
  /** For the analytics of a review: whether it is a review of the new-words book. */
  logIsNewWordBookReview?: boolean;
}

/** The button that puts a word into the new-words book, or takes it out again. */
export class AddVocabulary extends StatefulWidget<AddVocabularyProps> {
  private get _isInBook(): boolean {
    return newWords.has(this.props.vocId, this.props.inUnknownList);
  }

  private readonly _toggle = () =>
    this.act(async () => {
      const { vocId, onAddOrRemoveNewWord } = this.props;
      const isAdding = !this._isInBook;
      if (!(await changeNewWords(this, [vocId], { isAdding }))) return;
      this._log(isAdding ? 'add_to_new_words_book' : 'remove_from_new_words_book');
      onAddOrRemoveNewWord?.(isAdding ? 1 : 0);
    });

  private _log(buttonType: string) {
    const { position, logIsNewWordBookReview: isNewWordBook } = this.props;
    AppLogUtil.onEventV3('click_button', {
      button_type: buttonType,
      ...(position !== undefined && { position }),
      ...(isNewWordBook !== undefined && { review_type: isNewWordBook ? 'new_words_book' : 'overall' }),
    });
  }

  override build() {
    this.follow(newWords);
    const { addIcon = 'vocabulary_add', removeIcon = 'vocabulary_added' } = this.props;
    return (
      <KivoGestureDetector
        style={{ display: 'grid', placeItems: 'center' }}
        {...toggling}
        aria-label={this._isInBook ? '从生词本移除' : '添加至生词本'}
        onTap={this._toggle}
      >
        <Picture name={this._isInBook ? removeIcon : addIcon} width={28} height={28} />
      </KivoGestureDetector>
    );
  }
}
