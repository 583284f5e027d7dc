import { createRef } from 'react';
import type { VocInfo } from '~/data/messages';
import { pronunciationPrefer } from '~/data/study-flags';
import { Font, ZRTextStyle } from '~/kit/text-style';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { Scrollbar } from '~/toolkit/scrolling/scrollbar';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { AddVocabulary } from '../new-words/add-vocabulary';
import { HornPlay } from '../sound/horn-play';
import styles from './word-explanation.module.css';

export interface WordExplanationProps {
  vocInfo: VocInfo;
  /** Whether the word can be put into the new-words book. */
  canBeAdded: boolean;
  /** Gets the height in pixels that the whole explanation needs. */
  onMeasured: (height: number) => void;
}

const padding = 20;

/** A word with its sound and its meanings. It can be scrolled if it is higher than its box. */
export class WordExplanation extends StatefulWidget<WordExplanationProps> {
  private readonly _horn = createRef<HornPlay>();
  private readonly _column = createRef<HTMLDivElement>();
  private readonly _scrollController = new ScrollController();
  private readonly _playHorn = () => this._horn.current?.play();

  override didMount() {
    const { offsetHeight } = this._column.current as HTMLDivElement;
    this.props.onMeasured(offsetHeight + 2 * padding);
  }

  override dispose() {
    this._scrollController.dispose();
  }

  override build() {
    const { vocabulary = '', pronounces = [], explains = [] } = this.props.vocInfo.vocMeta ?? {};
    const pronounce = pronounces.find(({ type }) => type === pronunciationPrefer.value);
    return (
      <div className={styles.explanation}>
        <KivoSingleChildScrollView controller={this._scrollController}>
          <div ref={this._column} className={styles.column}>
            {this._buildTitle(vocabulary)}
            {pronounce && (
              <div className={styles.pronunciation}>
                {pronounce.phonetic && (
                  <KivoGestureDetector className={styles.phonetic} excludeFromSemantics onTap={this._playHorn}>
                    /{pronounce.phonetic}/
                  </KivoGestureDetector>
                )}
                <HornPlay
                  ref={this._horn}
                  audioId={pronounce.audioId}
                  voc={vocabulary}
                  autoPlayCount={1}
                  horn1="horn_dark_1"
                  horn2="horn_dark_2"
                  horn3="horn_dark_3"
                />
              </div>
            )}
            <p className={styles.meanings}>{explains.join('\n')}</p>
          </div>
        </KivoSingleChildScrollView>
        <Scrollbar controller={this._scrollController} />
      </div>
    );
  }

  private _buildTitle(vocabulary: string) {
    const { vocInfo, canBeAdded } = this.props;
    const room = windowMetrics.value.width - 2 * (16 + padding) - (canBeAdded ? 28 + 8 : 0);
    // Lets a long word shrink, down to 12px, rather than break.
    const fontSize = fittingFontSize(vocabulary, room, 12, { fontFamily: 'Montserrat-Bold', fontSize: 20 });
    return (
      <div className={styles.title}>
        <KivoGestureDetector
          style={ZRTextStyle({ font: Font.MontserratBold, fontSize })}
          excludeFromSemantics
          onTap={this._playHorn}
        >
          {vocabulary}
        </KivoGestureDetector>
        {canBeAdded && (
          <AddVocabulary
            vocId={vocInfo.vocMeta?.vocId ?? 0n}
            inUnknownList={vocInfo.isUnknown}
            position="press_vocabulary"
          />
        )}
      </div>
    );
  }
}
