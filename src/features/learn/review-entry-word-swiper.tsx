import type { VocMeta } from '~/data/messages';
import { TickerMode } from '~/toolkit/animation/ticker';
import { PeriodicTimer } from '~/toolkit/clock';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import styles from './review-entry-word-swiper.module.css';

const wordTime = 3000;

/** The width for texts on the review's card, whose own width is a share of the screen's. */
export function reviewEntryTextWidth(): number {
  const card = ((windowMetrics.value.width - 12 - 40) * 41) / 86;
  return card - 2 * 12;
}

export interface ReviewEntryWordSwiperProps {
  vocList: VocMeta[];
  /** The lines that an explanation may take. */
  vocExplainLines: 1 | 2;
}

/** Shows the words for the next review, one at a time. */
export class ReviewEntryWordSwiper extends StatefulWidget<ReviewEntryWordSwiperProps> {
  /** How many words came before the present one. It counts on when the list begins again. */
  private _wordNumber = 0;
  private readonly _wordTimer = this.own(
    new PeriodicTimer(wordTime, () =>
      this.setState(() => {
        this._wordNumber++;
      }),
    ),
  );

  /** While another page or tab hides the card, the words don't change. */
  override didChangeDependencies() {
    this.watch(TickerMode);
    this._play();
  }

  override didUpdateWidget(old: ReviewEntryWordSwiperProps) {
    const idsOf = ({ vocList }: ReviewEntryWordSwiperProps) => vocList.map(({ vocId }) => vocId).join();
    if (idsOf(old) === idsOf(this.props)) return;
    this._wordNumber = 0;
    this._play();
  }

  private _play() {
    if (this.props.vocList.length > 1 && TickerMode.enabledFor(this)) this._wordTimer.start();
    else this._wordTimer.cancel();
  }

  override build() {
    return (
      <div className={styles.swiper}>
        {this._wordNumber > 0 && this._buildWord(this._wordNumber - 1, styles.leaving)}
        {this._buildWord(this._wordNumber, this._wordNumber > 0 ? styles.coming : undefined)}
      </div>
    );
  }

  private _buildWord(wordNumber: number, motion: string | undefined) {
    const { vocList, vocExplainLines } = this.props;
    const word = vocList[wordNumber % vocList.length];
    if (!word) return null;
    const fontSize = fittingFontSize(word.vocabulary, reviewEntryTextWidth(), 12, { fontSize: 16, fontWeight: 600 });
    return (
      <div key={wordNumber} className={`${styles.word} ${motion ?? ''}`}>
        <p className={styles.vocabulary} style={{ fontSize }}>
          {word.vocabulary}
        </p>
        <p className={styles.explains} style={{ WebkitLineClamp: vocExplainLines }}>
          {explainsOf(word)}
        </p>
      </div>
    );
  }
}

function explainsOf({ primaryExplains, explains }: VocMeta): string {
  return (primaryExplains.length ? primaryExplains : explains).filter(Boolean).join(' ');
}
