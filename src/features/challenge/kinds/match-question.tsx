import type { MatchExercise } from '~/data/messages';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fitLine } from '~/toolkit/text/fit';
import { StatefulWidget } from '~/toolkit/widget';
import { AnswerResult } from '../../questions/answer-result';
import { ExerciseLog } from '../../questions/exercise-log';
import { MatchPairs, type Pair, type Tile } from '../../questions/match/match-pairs';
import { logEventParams } from '../../session/exercise-type';
import { matchSEPlay } from '../../sound/sound-effects';
import type { Round } from '../round/round';
import styles from './match-question.module.css';

/** Milliseconds for which a wrong pair is red. */
const errorTime = 500;
/** The number of wrong pairs at which the analytics are told of them. */
const loggedErrorCount = 10;
const fitWord = fitLine(10);

/** Words and their meanings, all to be paired before the time runs out. A wrong pair only costs time. */
export class MatchQuestion extends StatefulWidget<{ round: Round }> {
  private readonly _pairs = new MatchPairs(this.props.round.question as MatchExercise);
  private _wrongPair: Pair | null = null;
  private _errorCount = 0;
  private readonly _errorTimer = this.own(
    new Timer(errorTime, () =>
      this.setState(() => {
        this._wrongPair = null;
      }),
    ),
  );

  private _select(tile: Tile) {
    const { round } = this.props;
    if (!round.takesAnswer) return;
    this.setState(() => {
      const pair = this._pairs.select(tile);
      if (!pair) return;
      matchSEPlay(pair.isRight);
      if (!pair.isRight) this._markWrongPair(pair);
      else if (this._pairs.isComplete) round.answer(true);
    });
  }

  private _markWrongPair(pair: Pair) {
    this._wrongPair = pair;
    this._errorTimer.start();
    if (++this._errorCount !== loggedErrorCount) return;
    const { quizType, vocabulary } = logEventParams(this.props.round.exercise);
    ExerciseLog.appLog(quizType, vocabulary, AnswerResult.fail, 'exercise_review');
  }

  private _lookOf(tile: Tile) {
    if (this._pairs.isMatched(tile)) return styles.matched;
    if (this._pairs.selected === tile) return styles.selected;
    if (this._wrongPair?.[tile.side] === tile) return styles.wrong;
    return this._pairs.isDisabled(tile) ? styles.dimmed : '';
  }

  private readonly _buildTile = (tile: Tile) => (
    <KivoGestureDetector
      key={tile.index}
      className={`${styles.tile} ${this._lookOf(tile)}`}
      aria-pressed={this._pairs.selected === tile}
      onTap={() => this._select(tile)}
    >
      {tile.side === 'stem' ? (
        <span ref={fitWord} className={styles.stem}>
          {tile.content}
        </span>
      ) : (
        <span className={styles.option}>{tile.content}</span>
      )}
    </KivoGestureDetector>
  );

  override build() {
    return (
      <div className={styles.question}>
        <div className={styles.side}>{this._pairs.stems.map(this._buildTile)}</div>
        <div className={styles.side}>{this._pairs.options.map(this._buildTile)}</div>
      </div>
    );
  }
}
