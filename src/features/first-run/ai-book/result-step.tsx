import type { RespOfGetVocExamResult } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './steps.module.css';

/** The texts below the result. One after the other is highlighted, each for its time in milliseconds. */
const progressTexts: readonly [text: string, time: number][] = [
  ['词汇量结果上传中', 2000],
  ['AI定制学习计划中', 1000],
  ['学习计划定制成功', 1000],
];
const textClasses = [styles.current, styles.near, styles.far];

interface ResultStepProps {
  result: RespOfGetVocExamResult;
  onDone(): void;
}

/** Tells how many words the learner knows, and that their plan is being made. */
export class ResultStep extends StatefulWidget<ResultStepProps> {
  private _textIndex = 0;
  private readonly _nextTextTimer = this.own(new Timer(0, () => this._showNextText()));

  override didMount() {
    this._scheduleNextText();
  }

  private _scheduleNextText() {
    this._nextTextTimer.start(progressTexts[this._textIndex]?.[1] ?? 0);
  }

  private _showNextText() {
    if (this._textIndex === progressTexts.length - 1) {
      this.props.onDone();
      return;
    }
    this.setState(() => {
      this._textIndex++;
    });
    this._scheduleNextText();
  }

  override build() {
    const { newDescription, vocSize } = this.props.result;
    return (
      <>
        <p className={styles.sentence}>“{newDescription}”</p>
        <div className={styles.badge}>
          <Picture name="ai_welcome_voc_result_icon" width={270} height={150} />
          <p>
            词汇量
            <b>{vocSize}</b>
          </p>
        </div>
        <div className={styles.progress} role="status">
          {progressTexts.map(([text], index) => (
            <p key={text} className={textClasses[Math.abs(index - this._textIndex)]}>
              {text}
            </p>
          ))}
        </div>
      </>
    );
  }
}
