import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { noteMovement, seeThrough } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './drop-down-selection.module.css';

export interface DropDownSelectionProps {
  /** The content, over which the options open. Widgets in it open and close them through `find` or `watch`. */
  children: ReactNode;
  /** Where the options begin, as a length of CSS. */
  dropDownTopInset: string;
  selectionTexts: string[];
  /** The option chosen at first. */
  selectedIndex: number;
  showNewTagAtIndexes?: ReadonlySet<number>;
  selectionCallback(index: number): void;
}

/** A menu of texts that opens over the widget's content. */
export class DropDownSelection extends StatefulWidget<DropDownSelectionProps> {
  private _currentIndex = this.props.selectedIndex;
  private _isOpened = false;

  get isOpened(): boolean {
    return this._isOpened;
  }

  readonly toggle = () => {
    noteMovement();
    this.setState(() => {
      this._isOpened = !this._isOpened;
    });
  };

  close(): boolean {
    const wasOpened = this._isOpened;
    if (wasOpened) this.toggle();
    return wasOpened;
  }

  /** Marks another option as chosen, without a call of `selectionCallback`. */
  select(index: number): void {
    this.setState(() => {
      this._currentIndex = index;
    });
  }

  private _choose(index: number) {
    if (index === this._currentIndex) return;
    this._currentIndex = index;
    this.props.selectionCallback(index);
    this.toggle();
  }

  override build() {
    const { children, dropDownTopInset, selectionTexts, showNewTagAtIndexes } = this.props;
    return (
      <div className={styles.area}>
        {children}
        {this._isOpened && (
          <KivoGestureDetector
            className={styles.options}
            style={{ top: dropDownTopInset }}
            excludeFromSemantics
            {...seeThrough}
            onTap={this.toggle}
          >
            {selectionTexts.map((text, index) => {
              const isSelected = index === this._currentIndex;
              return (
                <KivoGestureDetector
                  key={text}
                  className={isSelected ? styles.selected : styles.option}
                  role="option"
                  aria-selected={isSelected}
                  onTap={() => this._choose(index)}
                >
                  {text}
                  {showNewTagAtIndexes?.has(index) && !isSelected && <em>NEW</em>}
                </KivoGestureDetector>
              );
            })}
          </KivoGestureDetector>
        )}
      </div>
    );
  }
}
