import { StatefulWidget } from '~/toolkit/widget';
import { lifecycle } from '~/toolkit/window';
import { playVoice } from '../game-voice';
import styles from './count-down-badge.module.css';
import type { Round } from './round';

/** Milliseconds at the end of a question that the badge counts down. The time before is for reading the question. */
const countedTime = 10_000;
/** The number of last seconds that are red, and can be heard. */
const urgentSeconds = 3;

/** The disc above the card: which question this is, and soon the seconds that are left for it. */
export class CountDownBadge extends StatefulWidget<{ round: Round }> {
  private readonly _countDown = this.props.round.countDown;
  private readonly _ringDelay = this._countDown.timeLeft - countedTime;
  private _stopSound: (() => void) | null = null;

  override initState() {
    this.own(this._countDown.subscribe(this._tick));
    this.own(lifecycle.subscribe(this._tick));
    this.own(() => this._stopSound?.());
  }

  private readonly _tick = () => {
    const { isRunning, secondsLeft } = this._countDown;
    if (isRunning && secondsLeft > 0 && secondsLeft <= urgentSeconds && lifecycle.value !== 'paused') {
      this._stopSound ??= playVoice('Countdown', { isLooping: true });
    } else {
      this._stopSound?.();
      this._stopSound = null;
    }
    this.setState();
  };

  private _buildText() {
    const { timeLeft, secondsLeft } = this._countDown;
    if (timeLeft < countedTime) return <span className={styles.seconds}>{secondsLeft}</span>;
    const { isLastQuestion, questionIndex } = this.props.round;
    return isLastQuestion ? (
      <span className={styles.last}>最后一题</span>
    ) : (
      <span className={styles.number}>第{questionIndex + 1}题</span>
    );
  }

  override build() {
    const { isRunning, secondsLeft } = this._countDown;
    return (
      <div className={`${styles.badge} ${secondsLeft <= urgentSeconds ? styles.rush : ''}`} role="timer">
        <svg className={styles.ring} viewBox="0 0 68 68" aria-hidden>
          {secondsLeft > 0 && (
            <circle
              cx="34"
              cy="34"
              r="32"
              pathLength={1}
              style={{
                animationDelay: `${this._ringDelay}ms`,
                animationDuration: `${countedTime}ms`,
                animationPlayState: isRunning ? 'running' : 'paused',
              }}
            />
          )}
        </svg>
        {this._buildText()}
      </div>
    );
  }
}
