import { createRef } from 'react';
import type { ChooseExercise } from '~/data/messages';
import { pronunciationPrefer } from '~/data/study-flags';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { irrevocable } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { WordPronounceUtils } from '../../sound/word-pronounce-utils';
import { AnswerButtons } from '../answer-buttons';
import { ExerciseMaster, MasterPosition } from '../exercise-master';
import type { Question } from '../question';
import styles from './choice-question.module.css';
import { HornRippleAudio } from './horn-ripple-audio';
import { OpenSentence } from './open-sentence';
import { OptionItem, type OptionLook } from './option-item';
import { QaType } from './qa-type';

/** A word, a meaning, a sound or a sentence with a gap, and the options of which one is right. */
export class ChoiceQuestion extends StatefulWidget<{ question: Question }> {
  private readonly _content = this.props.question.record.content as ChooseExercise;
  private readonly _wasOpen = this.props.question.isOpen;
  private readonly _horn = createRef<HornRippleAudio>();

  override initState() {
    if (this.props.question.tryCount) shuffleOptions(this._content);
  }

  /** Plays the word for another try. For the first try, the horn plays it by itself. */
  override didMount() {
    if (this.props.question.tryCount) this._horn.current?.play();
  }

  private _choose(index: number) {
    const { question } = this.props;
    if (!question.isOpen) return;
    question.record.answer = index;
    question.judge(index === this._content.rightOption);
  }

  private _lookOf(index: number): OptionLook {
    const { isOpen, isFinished, record, rightNum } = this.props.question;
    if (isOpen) return 'neutral';
    if (index !== this._content.rightOption) return index === record.answer ? 'wrong' : 'neutral';
    const isPraised = rightNum !== null || (index === record.answer && !isFinished);
    return isPraised ? 'praised' : 'right';
  }

  override build() {
    const { question } = this.props;
    const { qaType, options } = this._content;
    const isEn = qaType === QaType.meaningToWord || qaType === QaType.wordForSentence;
    return (
      <div className={styles.question}>
        <div className={styles.stem}>{this._buildStem()}</div>
        <ExerciseMaster
          position={MasterPosition.STEM}
          studyTimeTip={question.tip}
          isCenter={qaType !== QaType.wordForSentence}
        />
        <div className={styles.options}>
          {options.map((option, index) => (
            <OptionItem
              // biome-ignore lint/suspicious/noArrayIndexKey: options may read alike, and stay where they are
              key={index}
              isEn={isEn}
              look={this._lookOf(index)}
              rightNum={question.rightNum}
              onTap={() => this._choose(index)}
            >
              {option}
            </OptionItem>
          ))}
          <AnswerButtons question={question} />
        </div>
        <KivoGestureDetector
          className={styles.tooEasy}
          {...irrevocable}
          style={{ visibility: question.isFinished ? 'hidden' : undefined }}
          onTap={() => question.markTooEasy()}
        >
          太简单，不再出现
        </KivoGestureDetector>
      </div>
    );
  }

  private _buildStem() {
    const { qaType, val, rightVocMeta } = this._content;
    if (qaType === QaType.soundToMeaning) {
      return (
        <HornRippleAudio
          ref={this._horn}
          audioId={WordPronounceUtils.getAudioId(this.follow(pronunciationPrefer), rightVocMeta)}
          voc={rightVocMeta?.vocabulary}
          autoPlayCount={this._wasOpen && !this.props.question.tryCount ? 1 : 0}
        />
      );
    }
    if (qaType !== QaType.wordForSentence) {
      return (
        <p className={qaType === QaType.wordToMeaning ? styles.word : styles.text}>{val.filter(Boolean).join('\n')}</p>
      );
    }
    return (
      <OpenSentence pieces={val} width={565} fontSize={20} fontWeight={600} align={isLandscape() ? 'center' : 'left'} />
    );
  }
}

/** Shuffles the options. `rightOption` follows the right one, even if another one has the same text. */
function shuffleOptions(content: ChooseExercise): void {
  const order = content.options.map((text, index) => ({ text, index, sortKey: Math.random() }));
  order.sort((a, b) => a.sortKey - b.sortKey);
  content.rightOption = order.findIndex(({ index }) => index === content.rightOption);
  content.options = order.map(({ text }) => text);
}
