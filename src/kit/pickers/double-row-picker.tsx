import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { FixedExtentScrollController } from '~/toolkit/scrolling/fixed-extent-controller';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './double-row-picker.module.css';
import { CupertinoPickerKivo } from './wheel-picker';

export interface KivoDoubleRowPickerProps {
  /**
   * The selected row. When `listener` tells of a new one, the owner has to set it here, or the wheel jumps back at the
   * next build.
   */
  initialIndex: number;
  leftNumbers: (number | string)[];
  /** At least as many as on the left. */
  rightNumbers: (number | string)[];
  listener(index: number): void;
  'aria-label': string;
}

/** One wheel for a choice of pairs, such as the words a day and the days that the book then takes. */
export class KivoDoubleRowPicker extends StatefulWidget<KivoDoubleRowPickerProps> {
  private readonly _controller = new FixedExtentScrollController(this.props.initialIndex);

  override didBuild() {
    const { initialIndex } = this.props;
    if (initialIndex !== this._controller.selectedItem) this._controller.jumpToItem(initialIndex);
  }

  override build() {
    const { leftNumbers, rightNumbers, listener } = this.props;
    return (
      <KivoGestureDetector className={styles.picker} excludeFromSemantics onTap={() => {}}>
        <CupertinoPickerKivo
          aria-label={this.props['aria-label']}
          itemExtent={40}
          diameterRatio={1.6}
          backgroundColor="#fff"
          scrollController={this._controller}
          onSelectedItemChanged={listener}
        >
          {leftNumbers.map((left, index) => (
            <div key={left} className={styles.row}>
              <span>{left}</span> <span>{rightNumbers[index]}</span>
            </div>
          ))}
        </CupertinoPickerKivo>
      </KivoGestureDetector>
    );
  }
}
