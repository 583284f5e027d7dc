import type { FillExercise } from '~/data/messages';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { LetterGroups } from '../../questions/gaps';
import { LetterCells } from '../../questions/groups/letter-cells';
import { Pieces } from '../../questions/pieces';
import { qaSEPlay } from '../../sound/sound-effects';
import type { Round } from '../round/round';
import styles from './fill-question.module.css';
import { LateOptions } from './late-options';

/** Milliseconds for which a wrong word is seen. */
const errorTime = 1000;
/** The margins of the page and of the card, in pixels. */
const margins = 88;

/** A word to be put together from groups of letters. */
export class AssembleSpellPage extends StatefulWidget<{ round: Round }> {
  private readonly _content = this.props.round.question as FillExercise;
  private readonly _groups = new LetterGroups(this._content);
  private readonly _clearTimer = this.own(
    new Timer(errorTime, () =>
      this.setState(() => {
        this._groups.placedOptions = this._groups.placedOptions.map(() => null);
      }),
    ),
  );

  private readonly _select = (group: number) => {
    const { round } = this.props;
    if (!round.takesAnswer) return;
    this.setState(() => this._groups.select(group));
    if (!this._groups.isComplete) return;
    const { isRight } = this._groups;
    if (!isRight) this._clearTimer.start();
    qaSEPlay(isRight);
    round.answer(isRight);
  };

  override build() {
    return (
      <div className={styles.question}>
        <p className={styles.meaning}>{this._content.stemDesc}</p>
        <div className={styles.word}>
          <LetterCells
            groups={this._groups}
            isJudged={this._groups.isComplete}
            width={windowMetrics.value.width - margins}
          />
        </div>
        <LateOptions className={styles.pieces}>
          <Pieces gaps={this._groups} isDone={false} onSelect={this._select} />
        </LateOptions>
      </div>
    );
  }
}
