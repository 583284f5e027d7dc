import type { SmartTag } from '~/data/messages';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { placeChips } from './chip-places';
import styles from './scrollable-button-selection-widget.module.css';

/** The width that a chip has for its text, in pixels. */
const chipTextWidth = 92;

interface Props {
  tags: readonly SmartTag[];
  chosenTagIds: ReadonlySet<number>;
  onTap(tagId: number): void;
}

/** Chips to choose from, in three rows that are scrolled to their middle at first. */
export class ScrollableButtonSelectionWidget extends StatefulWidget<Props> {
  private readonly _layout = placeChips(this.props.tags.length);
  private readonly _spareWidth = windowMetrics.value.width - this._layout.width;
  private readonly _scrollController = this.own(new ScrollController(Math.max(0, -this._spareWidth / 2)));

  override build() {
    const { tags, chosenTagIds, onTap } = this.props;
    const { places, width, height } = this._layout;
    return (
      <div className={styles.view} style={{ height }}>
        <KivoSingleChildScrollView scrollDirection="horizontal" controller={this._scrollController}>
          <div className={styles.chips} style={{ width, margin: `0 ${Math.max(0, this._spareWidth / 2)}px` }}>
            {tags.map(({ tagId, tagText }, index) => (
              <KivoGestureDetector
                key={tagId}
                className={chosenTagIds.has(tagId) ? styles.chosen : styles.chip}
                style={{
                  left: places[index]?.x,
                  top: places[index]?.y,
                  fontSize: fittingFontSize(tagText, chipTextWidth, 12, { fontSize: 16 }),
                }}
                role="checkbox"
                aria-checked={chosenTagIds.has(tagId)}
                onTap={() => onTap(tagId)}
              >
                {tagText}
              </KivoGestureDetector>
            ))}
          </div>
        </KivoSingleChildScrollView>
      </div>
    );
  }
}
