import type { ChooseExercise } from '~/data/messages';
import { drawingTime, Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { OpenSentence } from '../../questions/choice/open-sentence';
import { QaType } from '../../questions/choice/qa-type';
import { ExerciseType } from '../../session/exercise-type';
import { HornPlay } from '../../sound/horn-play';
import { qaSEPlay } from '../../sound/sound-effects';
import type { Round } from '../round/round';
import styles from './choice-question.module.css';
import { LateOptions } from './late-options';
import { RateBadge } from './rate-badge';
import { percentagesOf } from './shares';

/** Milliseconds after a wrong choice until the right option is shown. */
const revealDelay = 300;

/** A question about a word, a meaning, a sound or a sentence with a gap, and its options. */
export class ChoiceQuestion extends StatefulWidget<{ round: Round }> {
  private readonly _content = this.props.round.question as ChooseExercise;
  private _chosenOption: number | null = null;
  private _percentages: number[] = [];
  private _isAnswerRevealed = false;
  private readonly _percentagesTimer = this.own(new Timer(drawingTime, () => this._showPercentages()));
  private readonly _revealTimer = this.own(
    new Timer(revealDelay, () =>
      this.setState(() => {
        this._isAnswerRevealed = true;
      }),
    ),
  );

  private _choose(index: number) {
    const { round } = this.props;
    if (!round.takesAnswer) return;
    const { options, rightOption } = this._content;
    const isRight = index === rightOption;
    this.setState(() => {
      this._chosenOption = index;
      this._isAnswerRevealed = isRight;
    });
    this._percentagesTimer.start();
    if (!isRight) this._revealTimer.start();
    qaSEPlay(isRight);
    round.answer(isRight, options[index]);
  }

  private _showPercentages() {
    const { options, optionsCount } = this._content;
    const counts = options.map((_, option) => optionsCount[option] ?? 0);
    this.setState(() => {
      this._percentages = percentagesOf(counts, this._chosenOption ?? 0);
    });
  }

  private _lookOf(index: number) {
    if (index === this._content.rightOption) return this._isAnswerRevealed ? 'right' : 'resting';
    return index === this._chosenOption ? 'wrong' : 'resting';
  }

  override build() {
    const { qaType, options } = this._content;
    const asksForMeaning = qaType === QaType.wordToMeaning || qaType === QaType.soundToMeaning;
    const isEn = !asksForMeaning || this.props.round.exercise.exerciseType === ExerciseType.sentence2Vocabulary;
    return (
      <div className={styles.question}>
        <div className={styles.stem}>{this._buildStem()}</div>
        <LateOptions className={styles.options}>
          {options.map((option, index) => {
            const look = this._lookOf(index);
            const isPraised = look === 'right' && index === this._chosenOption;
            const looks = [isEn && styles.english, styles[look], isPraised && styles.praised];
            return (
              <KivoGestureDetector
                // biome-ignore lint/suspicious/noArrayIndexKey: options may read alike, and stay where they are
                key={index}
                className={[styles.option, ...looks].filter(Boolean).join(' ')}
                onTap={() => this._choose(index)}
              >
                <span className={styles.text}>{option}</span>
                {this._percentages.length > 0 && (look !== 'resting' || index !== this._content.rightOption) && (
                  <RateBadge look={look} rate={this._percentages[index] ?? 0} />
                )}
              </KivoGestureDetector>
            );
          })}
        </LateOptions>
      </div>
    );
  }

  private _buildStem() {
    const { qaType, val, rightVocMeta } = this._content;
    if (qaType === QaType.soundToMeaning) {
      return (
        <HornPlay
          audioId={val[0] ?? ''}
          voc={rightVocMeta?.vocabulary}
          autoPlayCount={1}
          horn1="ic_challenge_video_1"
          horn2="ic_challenge_video_2"
          horn3="ic_challenge_video_3"
          w={35}
          h={35}
          padding={22}
        />
      );
    }
    if (qaType === QaType.wordForSentence) {
      return (
        <div className={styles.sentence}>
          <OpenSentence pieces={val} fontSize={18} fontWeight={600} color="var(--night)" />
        </div>
      );
    }
    const lines = val.filter(Boolean);
    const isWord = qaType === QaType.wordToMeaning;
    return (
      <p className={styles.words} style={{ fontSize: isWord ? wordFontSize(lines) : 18 }}>
        {lines.join('\n')}
      </p>
    );
  }
}

/** The font size at which a word fits on one line, but never so small that it is hard to read. */
function wordFontSize(lines: string[]): number {
  const availableWidth = windowMetrics.value.width - 88;
  const sizes = lines.map((line) => fittingFontSize(line, availableWidth, 20, { fontSize: 36, fontWeight: 600 }));
  return Math.min(36, ...sizes);
}
