import { createRef } from 'react';
import type { Pronounce } from '~/data/messages';
import { pronunciationPrefer } from '~/data/study-flags';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { HornPlay } from '../../sound/horn-play';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './word-card.module.css';

const accents = [
  { type: 'US', label: '美' },
  { type: 'UK', label: '英' },
];

const logParams = { button_type: 'vocabulary_play', position: 'words_video_detail' };

/** How a word sounds in America and in Britain. The accent that the learner prefers is played without a tap. */
export class WordPronounces extends StatefulWidget {
  private _isInSight = false;
  private _hasSpoken = false;

  private get _hub() {
    return InheritedVideoStudyWidget.of(this);
  }

  override initState() {
    const { pager, data } = this._hub as InheritedVideoStudyWidget;
    const isInSight = () => pager.inSightNotifier.value === data;
    this._isInSight = isInSight();
    this.own(
      pager.inSightNotifier.subscribe(() => {
        // Most cards were out of sight before and still are, so they needn't be built again.
        if (isInSight() === this._isInSight) return;
        this.setState(() => {
          this._isInSight = isInSight();
        });
      }),
    );
  }

  override build() {
    const word = this._hub?.vocMeta;
    if (!word?.vocabulary) return null;
    const pronounces = accents.flatMap(({ type, label }) => {
      const pronounce = word.pronounces.find((one) => one.type === type);
      return pronounce ? [{ pronounce, label }] : [];
    });
    if (!pronounces.length) return null;
    return (
      <div className={styles.pronounces}>
        {pronounces.map(({ pronounce, label }) => this._buildPronunciation(pronounce, label, word.vocabulary))}
      </div>
    );
  }

  private _buildPronunciation({ type, phonetic, audioId }: Pronounce, label: string, voc: string) {
    const wordPage = this._hub;
    if (!wordPage || !(phonetic || audioId)) return null;
    const isPreferred = type === pronunciationPrefer.value;
    const horn = createRef<HornPlay>();
    return (
      <KivoGestureDetector
        key={type}
        className={styles.pronunciation}
        aria-label={`${label}式发音`}
        onTap={() => horn.current?.play()}
      >
        <p>{phonetic ? `${label} /${phonetic}/` : label}</p>
        {audioId && (
          <HornPlay
            ref={horn}
            audioId={audioId}
            voc={voc}
            w={24}
            h={24}
            logParams={logParams}
            autoPlayCount={isPreferred && this._isInSight ? wordPage.pager.occasion.autoPlayCount : 0}
            // When the phone is turned to landscape, another card comes, which says the word again.
            autoPlayWhenInit={wordPage.videoModel.pageActive || (isLandscape() && !this._hasSpoken)}
            onPlay={() => {
              wordPage.videoModel.pageActive = false;
              this._hasSpoken = true;
            }}
            shouldIgnoreTap
          />
        )}
      </KivoGestureDetector>
    );
  }
}
