import { createRef } from 'react';
import type { MatchExercise } from '~/data/messages';
import { TransitionFadeAnimation } from '~/kit/motion/transition-fade-animation';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { matchSEPlay } from '../../sound/sound-effects';
import { AnswerButtons } from '../answer-buttons';
import { AnswerResult } from '../answer-result';
import type { AskedWord } from '../exercise-data-wrapper';
import { ExerciseGuideType, tryShowExerciseGuideDialog } from '../exercise-guide';
import type { Question } from '../question';
import { GradientRightAnim } from '../right-anim';
import { WrongStatus } from '../wrong-status';
import { AnswerList } from './answer-list';
import { MatchItem, type MatchLook } from './match-item';
import { MatchPairs, type Pair, type Tile } from './match-pairs';
import styles from './match-question.module.css';

/** Milliseconds for which a wrong pair is red. */
const errorTime = 500;

/** Words to be paired with their meanings. Each word gets a result of its own. In the end, a list explains them all. */
export class MatchQuestion extends StatefulWidget<{ question: Question }> {
  private readonly _pairs = new MatchPairs(this.props.question.record.content as MatchExercise);
  private _wrongPair: Pair | null = null;
  /** How many wrong pairs each word has been in. */
  private readonly _errorCounts = this._pairs.stems.map(() => 0);
  private readonly _wasFinished = this.props.question.isFinished;
  private readonly _fade = createRef<TransitionFadeAnimation>();
  private readonly _errorTimer = this.own(
    new Timer(errorTime, () =>
      this.setState(() => {
        this._wrongPair = null;
      }),
    ),
  );

  override initState() {
    const { question } = this.props;
    this.own(
      question.subscribe(() => {
        if (question.isFinished) void this._fade.current?.startAnimation();
      }),
    );
  }

  override didMount() {
    void tryShowExerciseGuideDialog(this, ExerciseGuideType.MATCH);
  }

  private _onItemClick(tile: Tile) {
    if (!this.props.question.isOpen) return;
    this.setState(() => {
      const pair = this._pairs.select(tile);
      if (pair) this._judge(pair);
    });
  }

  private _judge(pair: Pair) {
    const { asker, record } = this.props.question;
    const { index } = pair.stem;
    const word = record.words[index] as AskedWord;
    matchSEPlay(pair.isRight);
    if (pair.isRight) {
      asker.settleWord(record, word, this._errorCounts[index] ? AnswerResult.sec_success : AnswerResult.success);
      if (this._pairs.isComplete) this.props.question.judge(true);
    } else {
      this._wrongPair = pair;
      this._errorTimer.start();
      const errorCount = ++(this._errorCounts[index] as number);
      if (errorCount > asker.redoTimes) asker.settleWord(record, word, AnswerResult.fail);
    }
  }

  private _lookOf(tile: Tile): MatchLook {
    if (this._pairs.isMatched(tile)) return 'correct';
    if (this._pairs.selected === tile) return 'selected';
    if (this._wrongPair?.stem === tile || this._wrongPair?.option === tile) return 'wrong';
    return this._pairs.isDisabled(tile) ? 'disabled' : 'resting';
  }

  private readonly _buildTile = (tile: Tile) => (
    <MatchItem
      key={tile.index}
      content={tile.content}
      isStem={tile.side === 'stem'}
      look={this._lookOf(tile)}
      onTap={() => this._onItemClick(tile)}
    />
  );

  override build() {
    const answer = <AnswerList question={this.props.question} />;
    if (this._wasFinished) return answer;
    return <TransitionFadeAnimation ref={this._fade} outWidget={this._buildQuestion()} inWidget={answer} />;
  }

  private _buildQuestion() {
    const { question } = this.props;
    return (
      <div className={styles.question}>
        <p className={styles.instruction}>请依次点击单词和对应的释义</p>
        <div className={styles.tiles}>
          <div className={styles.side}>{this._pairs.stems.map(this._buildTile)}</div>
          <div className={styles.side}>{this._pairs.options.map(this._buildTile)}</div>
        </div>
        <AnswerButtons question={question} />
        {this._wrongPair && <WrongStatus />}
        {question.rightNum !== null && (
          <div className={styles.praise}>
            <GradientRightAnim rightNum={question.rightNum} />
          </div>
        )}
      </div>
    );
  }
}
