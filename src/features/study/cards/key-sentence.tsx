import { createRef } from 'react';
import type { Subtitle } from '~/data/messages';
import { skipVideo } from '~/data/study-flags';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { HornPlay } from '../../sound/horn-play';
import { findFocus, type SubtitleSide } from '../../video/subtitle-spans';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import type { VideoPagerState } from '../video-pager-state';
import { MarkedText } from './marked-text';
import styles from './word-card.module.css';

/** The key sentence of a word, with its sound and its translation. */
export class KeySentence extends StatefulWidget {
  private readonly _horn = createRef<HornPlay>();

  override build() {
    const wordPage = InheritedVideoStudyWidget.of(this, { listen: true });
    const sentence = wordPage && sentenceOf(wordPage);
    if (!sentence) return null;
    const { source, target, sourceMarks, targetMarks, vid } = sentence;
    const isInLandscape = isLandscape();
    const logParamsIn = (name: string) => logParamsOf(wordPage.pager, name);
    const play = () => this._horn.current?.play({ externalLogParams: logParamsIn('sentence') });
    return (
      <>
        {(vid || isInLandscape) && (
          <>
            <hr className={styles.divider} />
            <SectionHeading>重点句子</SectionHeading>
          </>
        )}
        <KivoGestureDetector className={styles.sentence} onTap={isInLandscape ? play : undefined}>
          <KivoGestureDetector className={styles.source} onTap={isInLandscape ? undefined : play}>
            <MarkedText text={source} marks={sourceMarks} />
          </KivoGestureDetector>
          {vid && (
            <HornPlay
              ref={this._horn}
              audioId={vid}
              voc={source}
              w={24}
              h={24}
              logParams={logParamsIn('play')}
              shouldIgnoreTap={isInLandscape}
            />
          )}
        </KivoGestureDetector>
        <p className={styles.target}>
          <MarkedText text={target} marks={targetMarks} />
        </p>
      </>
    );
  }
}

export function SectionHeading({ children }: { children: string }) {
  return (
    <h3 className={styles.heading}>
      <Picture name="video_block_icon" width={20} height={12} />
      <span>{children}</span>
    </h3>
  );
}

/**
 * What the analytics get when the key sentence is played. In landscape, they aren't told whether the text or the horn
 * was tapped.
 */
function logParamsOf({ isLoadingFromVocId, enterFrom }: VideoPagerState, area: string): Record<string, string> {
  const [button_type, position] = ['focus_sentence_play', 'words_video_detail'];
  if (isLandscape()) return isLoadingFromVocId ? { button_type, position } : { button_type };
  const status = skipVideo.value ? 'open_skip_video' : 'close_skip_video';
  return { button_type, position, area, ...(enterFrom === 'study_main_card' && { enter_from: 'word_page', status }) };
}

interface Mark {
  start: number;
  end: number;
}

/** The key sentence is from the clip. For a word without a clip, it is the first of the word's own sentences. */
function sentenceOf(wordPage: InheritedVideoStudyWidget) {
  const { focusSentence, videoUnit, vocMeta } = wordPage;
  if (videoUnit) {
    if (!focusSentence) return null;
    const { source, target } = focusSentence;
    const marks = (side: SubtitleSide) => marksOf(focusSentence, side, vocMeta?.vocabulary ?? '');
    return {
      ...{ source, target, vid: wordPage.getFocusSentenceVid },
      sourceMarks: marks('source'),
      targetMarks: marks('target'),
    };
  }
  const sentence = wordPage.data.vocSentence?.sentence[0];
  if (!sentence) return null;
  const { source, target, sourceHighlight, targetHighlight, vid } = sentence;
  const fittingMarks = (text: string, marks: Mark[]) => marks.slice(0, 1).filter(({ end }) => end <= text.length);
  return {
    ...{ source, target, vid },
    sourceMarks: fittingMarks(source, sourceHighlight),
    targetMarks: fittingMarks(target, targetHighlight),
  };
}

/**
 * Where the studied word stands in the sentence. Nothing is marked if the service gives an empty range. If it gives
 * none, the word is searched for in landscape only.
 */
function marksOf(sentence: Subtitle, side: SubtitleSide, vocabulary: string): Mark[] {
  const [given] = sentence.vocabularys;
  if (!given && !isLandscape()) return [];
  const isEmpty = given && !(side === 'source' ? given.endIndex : given.transEndIndex);
  const mark = isEmpty ? null : findFocus(sentence, side, vocabulary);
  return mark ? [mark] : [];
}
