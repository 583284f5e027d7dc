import { createRef } from 'react';
import type { MatchExercise } from '~/data/messages';
import { TransitionFadeAnimation } from '~/kit/motion/transition-fade-animation';
import { clock, Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { matchSEPlay } from '../../sound/sound-effects';
import { AnswerButtons } from '../answer-buttons';
import { AnswerResult } from '../answer-result';
import type { AskedWord } from '../exercise-data-wrapper';
import { ExerciseGuideType, tryShowExerciseGuideDialog } from '../exercise-guide';
import type { Question } from '../question';
import { GradientRightAnim } from '../right-anim';
import { AnswerList } from './answer-list';
import { MatchItem, type MatchLook } from './match-item';
import styles from './match-question.module.css';

/** Milliseconds after a tap in which its side takes no other, so that a double tap is one. */
const tapPause = 800;
/** Milliseconds for which a wrong pair is red. */
const errorTime = 500;

type Side = 'stem' | 'option';

/** A word on one side, or a meaning on the other. */
interface Tile {
  side: Side;
  index: number;
  content: string;
}

const tilesOf = (side: Side, contents: string[]) => contents.map((content, index): Tile => ({ side, index, content }));

/** Words to be paired with their meanings. Each goes its own way; in the end a list tells more of them all. */
export class MatchQuestion extends StatefulWidget<{ question: Question }> {
  private readonly _content = this.props.question.record.content as MatchExercise;
  private readonly _stems = tilesOf('stem', this._content.stems);
  private readonly _options = tilesOf('option', this._content.options);
  /** Waits for its partner. */
  private _selected: Tile | null = null;
  private readonly _matched = new Set<Tile>();
  private _wrongPair: Tile[] = [];
  /** The wrong pairs of each word. */
  private readonly _errorCounts = this._stems.map(() => 0);
  private readonly _lastTaps = { stem: 0, option: 0 };
  private readonly _wasFinished = this.props.question.isFinished;
  private readonly _fade = createRef<TransitionFadeAnimation>();
  private readonly _errorTimer = this.own(
    new Timer(errorTime, () =>
      this.setState(() => {
        this._wrongPair = [];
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

  /** Beside a tile that waits for its partner, none can be chosen. */
  private _isDisabled(tile: Tile): boolean {
    return tile.side === this._selected?.side && tile !== this._selected;
  }

  private _onItemClick(tile: Tile) {
    const now = clock.now();
    if (!this.props.question.isOpen || now - this._lastTaps[tile.side] < tapPause) return;
    if (this._matched.has(tile) || this._isDisabled(tile)) return;
    this._lastTaps[tile.side] = now;
    const selected = this._selected;
    this.setState(() => {
      this._selected = selected ? null : tile;
    });
    if (!selected || selected === tile) return;
    if (tile.side === 'stem') this._judge(tile, selected);
    else this._judge(selected, tile);
  }

  private _judge(stem: Tile, option: Tile) {
    const { question } = this.props;
    const word = question.record.words[stem.index] as AskedWord;
    // Of two meanings that read alike, either is right.
    const isRight = option.content === this._content.options[this._content.answerIndices[stem.index] as number];
    matchSEPlay(isRight);
    if (isRight) {
      this._matched.add(stem).add(option);
      question.settle(word, this._errorCounts[stem.index] ? AnswerResult.sec_success : AnswerResult.success);
      if (this._stems.every((tile) => this._matched.has(tile))) question.judge(true);
    } else {
      this._wrongPair = [stem, option];
      this._errorTimer.start();
      const errorCount = ++(this._errorCounts[stem.index] as number);
      if (errorCount > question.asker.redoTimes) question.settle(word, AnswerResult.fail);
    }
  }

  private _lookOf(tile: Tile): MatchLook {
    if (this._matched.has(tile)) return 'correct';
    if (this._selected === tile) return 'selected';
    if (this._wrongPair.includes(tile)) return 'wrong';
    return this._isDisabled(tile) ? 'disabled' : 'resting';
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
          <div className={styles.side}>{this._stems.map(this._buildTile)}</div>
          <div className={styles.side}>{this._options.map(this._buildTile)}</div>
        </div>
        <AnswerButtons question={question} />
        {question.rightNum !== null && (
          <div className={styles.praise}>
            <GradientRightAnim rightNum={question.rightNum} />
          </div>
        )}
      </div>
    );
  }
}
