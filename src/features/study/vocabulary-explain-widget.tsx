import type { VocMeta } from '~/data/messages';
import { orDefault, Setting } from '~/data/setting';
import { AppLogUtil } from '~/host/app-log';
import { PeriodicTimer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { inTwoLines } from './explain-lines';
import styles from './vocabulary-explain-widget.module.css';

export interface VocabularyExplainWidgetProps {
  vocMeta: VocMeta;
  bookTitle: string;
  autoPlayAudio(isAuto: boolean): void;
  /** While this is false, the count-down stands still. */
  isInSight: boolean;
}

/** The meanings of a word, which the learner first tries to recall: they show at a tap, or after some seconds. */
export class VocabularyExplainWidget extends StatefulWidget<VocabularyExplainWidgetProps> {
  private _isRevealed = false;
  /** Until the meanings show by themselves; null until the host's setting is read. */
  private _secondsLeft: number | null = null;
  private readonly _countdownTimer = this.own(new PeriodicTimer(1000, () => this._tick()));

  override initState() {
    void this._startCountdownTimer();
  }

  private async _startCountdownTimer() {
    const seconds = await orDefault(Setting.instance.getLearnCountdownInterval());
    if (!this.mounted || this._isRevealed) return;
    this.setState(() => {
      this._secondsLeft = Math.max(1, seconds);
    });
    this._updateTimer();
  }

  override didUpdateWidget({ isInSight }: VocabularyExplainWidgetProps) {
    if (isInSight !== this.props.isInSight) this._updateTimer();
  }

  private _updateTimer() {
    if (this._secondsLeft !== null && this.props.isInSight && !this._isRevealed) this._countdownTimer.start();
    else this._countdownTimer.cancel();
  }

  private _tick() {
    const secondsLeft = (this._secondsLeft ?? 1) - 1;
    if (!secondsLeft) {
      this._reveal();
      return;
    }
    this.setState(() => {
      this._secondsLeft = secondsLeft;
    });
  }

  private _reveal() {
    this._countdownTimer.cancel();
    this.props.autoPlayAudio(true);
    this.setState(() => {
      this._isRevealed = true;
    });
  }

  private readonly _onCoverTap = () => {
    this._reveal();
    const { vocMeta, bookTitle } = this.props;
    AppLogUtil.onEventV3('click_button', {
      content: 'word_page',
      button_type: 'view_definition',
      vocabulary: vocMeta.vocabulary,
      book_type: bookTitle,
    });
  };

  override build() {
    if (!this._isRevealed) {
      return (
        <KivoGestureDetector className={styles.cover} onTap={this._onCoverTap}>
          <p>点击查看释义</p>
          <p className={styles.countdown}>{this._secondsLeft !== null && `${this._secondsLeft}s后自动展示`}</p>
        </KivoGestureDetector>
      );
    }
    return (
      <KivoGestureDetector className={styles.meanings} onTap={() => this.props.autoPlayAudio(false)}>
        <p>
          {isLandscape()
            ? inTwoLines(this.props.vocMeta.explains)
            : withoutEmpty(this.props.vocMeta.explains).join('\n')}
        </p>
      </KivoGestureDetector>
    );
  }
}

const withoutEmpty = (explains: string[]) => explains.filter((text) => text);
