import type { ReactNode } from 'react';
import type { RespOfReportGameResult } from '~/data/messages';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './exercise-common.module.css';
import { ExerciseView, type ExerciseViewProps } from './exercise-view';
import { GameStatus } from './round';

/** Milliseconds from the call of `completeCallback` until the card begins to turn over. */
const flipDelay = 1200;
/** Milliseconds from then until the card stands on its edge, where the back takes the place of the front. */
const halfFlipTime = 205;

/** Whether the round was won, and another one follows on the same page. */
export const hasNextRound = ({ gameStatus, winInfo }: RespOfReportGameResult) =>
  gameStatus === GameStatus.won && !winInfo?.style;

interface ExerciseCommonProps extends ExerciseViewProps {
  /** Builds the back of the card, once the card turns over. */
  result(response: RespOfReportGameResult): ReactNode;
}

/** The card of a round. If another round follows, the card turns over at the end and shows how this one went. */
export class ExerciseCommon extends StatefulWidget<ExerciseCommonProps> {
  private _side: 'front' | 'turning' | 'back' = 'front';
  private _response: RespOfReportGameResult | null = null;
  private readonly _flipTimer = this.own(new Timer(flipDelay, () => this._flip('turning')));
  private readonly _edgeTimer = this.own(new Timer(halfFlipTime, () => this._flip('back')));

  private _flip(side: 'turning' | 'back') {
    this.setState(() => {
      this._side = side;
    });
    if (side === 'turning') this._edgeTimer.start();
  }

  private readonly _completeCallBack = (response: RespOfReportGameResult) => {
    this._response = response;
    this.props.completeCallback(response);
    if (hasNextRound(response)) this._flipTimer.start();
  };

  override build() {
    if (this._side === 'back' && this._response) {
      return <div className={`${styles.side} ${styles.comes}`}>{this.props.result(this._response)}</div>;
    }
    return (
      <div className={`${styles.side} ${this._side === 'turning' ? styles.goes : ''}`}>
        <ExerciseView round={this.props.round} completeCallback={this._completeCallBack} />
      </div>
    );
  }
}
