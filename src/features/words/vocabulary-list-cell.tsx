import type { VocListInfo } from '~/data/messages';
import { Position } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { ValueListenable } from '~/toolkit/notifier';
import { toggling } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import { changeNewWords, newWords } from '../new-words/new-words-book';
import { HornPlay } from '../sound/horn-play';
import { SwipeActionCell } from './swipe-action-cell';
import styles from './vocabulary-list-cell.module.css';
import type { VocabularyEditingModeChangeNotifier } from './vocabulary-list-notifiers';

export interface VocabularyListCellProps {
  vocInfo: VocListInfo;
  /** Whether the rows of the page show what their words mean. Without it, they do. */
  status?: ValueListenable<boolean> | undefined;
  /**
   * The editing state of the page. With it, the row can be ticked, and swiped aside to be deleted. Without it, the row
   * has a button for the new-words book.
   */
  editing?: VocabularyEditingModeChangeNotifier | undefined;
  showForgetTag?: boolean;
  showWrongTimes?: boolean;
  hasBottomLine?: boolean;
  onTap?: ((word: VocListInfo) => void) | undefined;
  /**
   * Called when the learner has added or removed the word. After a tap on the row's button, it is called once that has
   * worked or failed, and `isDone` tells which. After a swipe, it is called at once, with `isDone` false.
   */
  onAddOrRemoveNewWord?: ((isAdd: boolean, isDone: boolean) => void) | undefined;
  logPlayPosition: string;
}

const levelColors: { [level: number]: string } = {
  [Position.Forget]: '#fe4901',
  [Position.Confuse]: '#f89006',
  [Position.Know]: '#01daa3',
  [Position.Remember]: 'var(--accent-dark)',
  [Position.Master]: '#959ba0',
};

/** Whether a row is adding or removing its word. Until that has ended, no other row does, not even in another list. */
let isRequesting = false;

/** A word in a list, with its meaning, its marks and its sound. */
export class VocabularyListCell extends StatefulWidget<VocabularyListCellProps> {
  private get _vocId(): bigint {
    return this.props.vocInfo.vocMeta?.vocId ?? 0n;
  }

  private readonly _onCellTap = () => {
    const { editing, onTap, vocInfo } = this.props;
    if (editing?.isInEditingMode) {
      editing.toggleSelectedVocId(this._vocId);
      return;
    }
    // Opening a word also closes the row that was swiped open.
    if (editing) editing.swipingVocId = null;
    onTap?.(vocInfo);
  };

  private async _addOrRemove(isAdding: boolean, isSwipe: boolean) {
    if (isSwipe) this.props.onAddOrRemoveNewWord?.(isAdding, false);
    if (isRequesting) return;
    isRequesting = true;
    const isDone = await changeNewWords(this, [this._vocId], { isAdding, tellsFailureOnly: isSwipe });
    isRequesting = false;
    if (!isSwipe) this.props.onAddOrRemoveNewWord?.(isAdding, isDone);
  }

  private _buildWord() {
    const { vocInfo, status, showWrongTimes, showForgetTag } = this.props;
    const showsMeaning = !status || this.follow(status);
    const { vocabulary = '', explains = [] } = vocInfo.vocMeta ?? {};
    return (
      <div className={styles.text}>
        <div className={styles.line}>
          <span className={styles.word}>{vocabulary}</span>
          {showWrongTimes ? <WrongTimes count={vocInfo.wrongCount} /> : showForgetTag && <ForgetTag word={vocInfo} />}
        </div>
        {showsMeaning && <p className={styles.explanation}>{explains.filter(Boolean).join('；')}</p>}
      </div>
    );
  }

  private _buildHorn() {
    const { vocInfo, logPlayPosition } = this.props;
    const { vocabulary = '', pronounces = [] } = vocInfo.vocMeta ?? {};
    return (
      <HornPlay
        audioId={pronounces[0]?.audioId ?? ''}
        voc={vocabulary}
        padding="11px"
        horn1="horn_dark_1"
        horn2="horn_dark_2"
        horn3="horn_dark_3"
        logParams={{ button_type: 'vocabulary_play', position: logPlayPosition }}
      />
    );
  }

  private _buildToggle() {
    const isAdd = !this.follow(newWords).has(this._vocId, this.props.vocInfo.inUnknownList);
    return (
      <KivoGestureDetector
        className={styles.toggle}
        {...toggling}
        aria-label={isAdd ? '添加至生词本' : '从生词本移除'}
        onTap={() => void this._addOrRemove(isAdd, false)}
      >
        <Picture name={isAdd ? 'vocabulary_add' : 'vocabulary_added'} width={28} height={28} />
      </KivoGestureDetector>
    );
  }

  private _buildEditable(editing: VocabularyEditingModeChangeNotifier) {
    const { isInEditingMode, selectedVocIds, swipingVocId } = this.follow(editing);
    const isTicked = selectedVocIds.includes(this._vocId);
    return (
      <SwipeActionCell
        key={String(this._vocId)}
        actionWidth={80}
        disableSwipe={isInEditingMode}
        isClosed={swipingVocId !== this._vocId}
        dragStartCallback={() => {
          editing.swipingVocId = this._vocId;
        }}
        action={
          <KivoGestureDetector className={styles.delete} onTap={() => void this._addOrRemove(false, true)}>
            删除
          </KivoGestureDetector>
        }
      >
        <div className={styles.content}>
          {isInEditingMode && (
            <Picture
              name={isTicked ? 'checkbox_checked_icon' : 'checkbox_default_icon'}
              width={16}
              height={16}
              alt={isTicked ? '已选' : '未选'}
              className={styles.box}
            />
          )}
          {this._buildWord()}
          {this._buildHorn()}
        </div>
      </SwipeActionCell>
    );
  }

  override build() {
    const { editing, hasBottomLine } = this.props;
    return (
      <KivoGestureDetector className={hasBottomLine ? styles.underlined : styles.cell} onTap={this._onCellTap}>
        {editing ? (
          this._buildEditable(editing)
        ) : (
          <div className={styles.content}>
            {this._buildWord()}
            {this._buildToggle()}
            {this._buildHorn()}
          </div>
        )}
      </KivoGestureDetector>
    );
  }
}

function ForgetTag({ word: { position, mastery } }: { word: VocListInfo }) {
  const color = levelColors[position];
  if (!color) return null;
  return (
    <span className={styles.tag} style={{ color }}>
      {mastery}
    </span>
  );
}

function WrongTimes({ count }: { count: number }) {
  if (!count) {
    return (
      <span className={styles.tag} style={{ color: 'var(--accent-dark)' }}>
        很棒
      </span>
    );
  }
  const color = count > 10 ? '#fe4901' : count > 5 ? '#f89006' : '#01daa3';
  return (
    <span className={styles.times} style={{ color }}>
      x{count}
    </span>
  );
}
