import type { FillExercise } from '~/data/messages';
import { StatefulWidget } from '~/toolkit/widget';
import { Gaps } from '../../questions/gaps';
import { Pieces } from '../../questions/pieces';
import { FilledSentence } from '../../questions/sentence/filled-sentence';
import { qaSEPlay } from '../../sound/sound-effects';
import type { Round } from '../round/round';
import styles from './fill-question.module.css';
import { LateOptions } from './late-options';

/** A sentence with gaps, and the words that may go into them. */
export class CompleteSentencePage extends StatefulWidget<{ round: Round }> {
  private readonly _content = this.props.round.question as FillExercise;
  private readonly _gaps = new Gaps(this._content);

  private readonly _select = (option: number) => {
    const { round } = this.props;
    if (!round.takesAnswer) return;
    this.setState(() => this._gaps.select(option));
    if (!this._gaps.isComplete) return;
    const { isRight } = this._gaps;
    qaSEPlay(isRight);
    round.answer(isRight);
  };

  override build() {
    const { stemDesc, stems } = this._content;
    return (
      <div className={styles.question}>
        <p className={styles.translation}>{stemDesc}</p>
        <FilledSentence
          stems={stems}
          gaps={this._gaps}
          isJudged={this._gaps.isComplete}
          fontSize={18}
          fontWeight={600}
          color="var(--night)"
          maxLine={6}
        />
        <LateOptions className={styles.pieces}>
          <Pieces gaps={this._gaps} isDone={false} onSelect={this._select} />
        </LateOptions>
      </div>
    );
  }
}
