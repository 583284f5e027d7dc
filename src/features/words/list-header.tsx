import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { DropDownSelection } from './drop-down-selection';
import styles from './list-header.module.css';
import type { VocabularyEditingModeChangeNotifier } from './vocabulary-list-notifiers';

export interface ListHeaderProps {
  /** The number of words in the list; 0 until it is known. */
  count: number;
  /** The name of the present order; empty if the list has no other. */
  sortText: string;
  /** The editing state of the page. With it, the header has buttons to edit the list in place of the sort menu. */
  editing?: VocabularyEditingModeChangeNotifier | undefined;
  onDelete(): void;
}

/** The band above the rows of a word list: how many words there are, and the button to sort or to edit them. */
export class ListHeader extends StatefulWidget<ListHeaderProps> {
  private _buildSort() {
    const dropDown = this.watch(DropDownSelection);
    const isOpened = dropDown?.isOpened ?? false;
    return (
      <KivoGestureDetector
        className={isOpened ? styles.opened : styles.sort}
        aria-expanded={isOpened}
        onTap={() => dropDown?.toggle()}
      >
        {this.props.sortText}
        <Picture name={isOpened ? 'down_arrow_icon_purple' : 'down_arrow_icon'} width={12} height={12} />
      </KivoGestureDetector>
    );
  }

  private _buildEditing(editing: VocabularyEditingModeChangeNotifier) {
    const { isInEditingMode, selectedVocIds } = this.follow(editing);
    if (!isInEditingMode) {
      return (
        <KivoGestureDetector className={styles.button} onTap={() => editing.startEdit()}>
          编辑
        </KivoGestureDetector>
      );
    }
    return (
      <>
        <KivoGestureDetector
          className={selectedVocIds.length ? styles.delete : styles.nothing}
          onTap={this.props.onDelete}
        >
          删除
        </KivoGestureDetector>
        <KivoGestureDetector className={styles.button} onTap={() => editing.finishedEdit()}>
          完成
        </KivoGestureDetector>
      </>
    );
  }

  override build() {
    const { count, sortText, editing } = this.props;
    return (
      <header className={styles.band}>
        <span className={styles.count}>{count > 0 && `共${count}词`}</span>
        {editing ? this._buildEditing(editing) : sortText && this._buildSort()}
      </header>
    );
  }
}
