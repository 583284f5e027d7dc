import { createRef } from 'react';
import { pronunciationPrefer } from '~/data/study-flags';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { ScreenUtil } from '~/kit/screen-util';
import { Font, ZRTextStyle } from '~/kit/text-style';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { irrevocable } from '~/toolkit/stillness';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { LearnData } from '../session/learn-data';
import { HornPlay } from '../sound/horn-play';
import { phoneticOf, preferredPronounce } from '../sound/pronounces';
import styles from './entry-vocabulary-layer.module.css';
import { MainLearnFilterButton } from './main-learn-filter-button';
import type { VideoPagerState } from './video-pager-state';
import type { VideoStudyDataWrapper } from './video-study-data-wrapper';
import { VocStudyStatus } from './voc-study-status';
import { VocabularyExplainWidget } from './vocabulary-explain-widget';

export interface EntryVocabularyLayerProps {
  pager: VideoPagerState;
  /** The page's record. It names the word even while the clip is still on the way. */
  data: VideoStudyDataWrapper;
  onVerdict(status: VocStudyStatus): void;
}

/** The card that asks how well a word is known. */
export class EntryVocabularyLayer extends StatefulWidget<EntryVocabularyLayerProps> {
  private readonly _horn = createRef<HornPlay>();
  private _hasPronounced = false;

  private get _word() {
    return this.props.data.vocMeta;
  }

  override initState() {
    this.own(this.props.pager.inSightNotifier.subscribe(this._onSight));
  }

  override didMount() {
    this._onSight();
  }

  private get _isInSight(): boolean {
    return this.props.pager.inSightNotifier.value === this.props.data;
  }

  private readonly _onSight = () => {
    this.setState();
    if (!this._isInSight) return;
    ScreenUtil.showStatusBar();
    this._logEnterPageEvent();
    void this._autoPlayVocabulary();
  };

  private _logEnterPageEvent() {
    const { pager, data } = this.props;
    if (data.enterPageLogged) return;
    data.enterPageLogged = true;
    AppLogUtil.onEventV3('cell_show', { cell_type: 'word_card' });
    AppLogUtil.onEventV3('enter_page', {
      content: 'word_page',
      enter_from: pager.enterFrom,
      vocabulary: this._word?.vocabulary ?? '',
    });
  }

  /** Says the word when the card is first in sight, if its first pronunciation has a sound. */
  private async _autoPlayVocabulary() {
    if (this._hasPronounced || !this._word?.pronounces[0]?.audioId) return;
    this._hasPronounced = true;
    if ((await Connectivity.checkOrNone()) !== 'none' && this._isInSight) this._autoPlayAudio(true);
  }

  private readonly _autoPlayAudio = (isAuto: boolean) => this._horn.current?.play({ isAuto });

  private _giveVerdict(status: VocStudyStatus, result: string) {
    this.props.onVerdict(status);
    const book = LearnData.instance.getPackInfo();
    AppLogUtil.onEventV3('click_button', {
      content: 'word_page',
      button_type: 'is_know',
      result,
      vocabulary: this._word?.vocabulary ?? '',
      book_type: book?.title ?? '',
      book_id: book?.packageId ?? this.props.pager.bookId,
      book_label: book?.label ?? '',
      unit: LearnData.instance.getDailyVocPackage()?.packUnit?.id ?? 0,
    });
  }

  override build() {
    this.follow(pronunciationPrefer);
    const word = this._word;
    if (!word) return null;
    return (
      <div className={styles.card}>
        {word.vocabulary && (
          <KivoGestureDetector className={styles.word} excludeFromSemantics onTap={() => this._autoPlayAudio(false)}>
            {this._buildWord(word.vocabulary)}
            {this._buildPronounce()}
          </KivoGestureDetector>
        )}
        <div className={styles.meanings}>
          <VocabularyExplainWidget
            vocMeta={word}
            bookTitle={this.props.pager.bookTitle}
            autoPlayAudio={this._autoPlayAudio}
            isInSight={this._isInSight}
          />
        </div>
        <MainLearnFilterButton
          knownCallback={() => this._giveVerdict(VocStudyStatus.KNOWN, 'know')}
          fuzzyCallback={() => this._giveVerdict(VocStudyStatus.UNCERTAIN, 'uncertain')}
          unknownCallback={() => this._giveVerdict(VocStudyStatus.UNKNOWN, 'unknow')}
        />
        <KivoGestureDetector
          className={styles.tooEasy}
          {...irrevocable}
          onTap={() => this._giveVerdict(VocStudyStatus.TOO_SIMPLE, 'too_easy')}
        >
          太简单，不再出现
        </KivoGestureDetector>
      </div>
    );
  }

  private _buildWord(vocabulary: string) {
    // A long word gets smaller letters to stay on one line, but none too small to read.
    const room = windowMetrics.value.width - 48;
    const fontSize = fittingFontSize(vocabulary, room, 22, { fontFamily: 'Montserrat-Bold', fontSize: 36 });
    return <h2 style={ZRTextStyle({ font: Font.MontserratBold, fontSize })}>{vocabulary}</h2>;
  }

  private _buildPronounce() {
    const { vocabulary = '', pronounces = [] } = this._word ?? {};
    if (!pronounces.length) return null;
    return (
      <div className={styles.pronunciation}>
        {pronounces[0]?.phonetic && <p>{phoneticOf(pronounces)}</p>}
        <HornPlay
          ref={this._horn}
          audioId={preferredPronounce(pronounces)?.audioId ?? ''}
          voc={vocabulary}
          logParams={{ button_type: 'vocabulary_play', position: 'word_page' }}
          shouldIgnoreTap
        />
      </div>
    );
  }
}
