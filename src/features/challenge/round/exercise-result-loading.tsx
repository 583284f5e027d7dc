import type { RespOfReportGameResult } from '~/data/messages';
import type { Letter } from '~/data/outbox';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { retryTime } from '~/kit/pages/load';
import { delay, within } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './exercise-common.module.css';

/** Milliseconds for which the learner can look at the last answer. */
const lastAnswerTime = 1500;

interface ExerciseResultLoadingProps {
  report: Letter<'ReportGameResult'>;
  completeCallback(response: RespOfReportGameResult): void;
}

/** Covers the card until the service has taken the report of the round. If that fails, the learner can try again. */
export class ExerciseResultLoading extends StatefulWidget<ExerciseResultLoadingProps> {
  private readonly _lastAnswerSeen = delay(lastAnswerTime);
  private _hasReportFailed = false;

  override didMount() {
    void this._awaitAnswer();
    void this._sendReport();
  }

  private async _awaitAnswer() {
    const response = await this.props.report.answer;
    this._setReportFailed(false);
    await this._lastAnswerSeen;
    if (this.mounted) this.props.completeCallback(response);
  }

  private readonly _sendReport = async () => {
    this._setReportFailed(false);
    const { report } = this.props;
    await Promise.all([report.deliver(), this._lastAnswerSeen, delay(retryTime)]);
    this._setReportFailed(!(await within(0, report.answer)));
  };

  private _setReportFailed(hasFailed: boolean) {
    this.setState(() => {
      this._hasReportFailed = hasFailed;
    });
  }

  override build() {
    if (!this._hasReportFailed) return <div className={styles.layer} />;
    return (
      <div className={`${styles.layer} ${styles.failure}`}>
        <LoadingErrorDefault errorType={LoadingErrorType.NO_SERVER} retryCallback={this._sendReport} />
      </div>
    );
  }
}
