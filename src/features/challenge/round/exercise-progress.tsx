import { User } from '~/data/user';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { VectorAnimation } from '~/kit/vector-animation';
import { drawingTime, Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { bossPortrait } from '../bosses';
import { playVoice } from '../game-voice';
import { HeroRadialExpansion } from '../hero-radial-expansion';
import styles from './exercise-progress.module.css';

export interface ExerciseProgressProps {
  bossName: string;
  bossId: number;
  /** The picture that flies into the opponent's portrait as the page opens. */
  flightShuttleImage?: string | undefined;
}

/** Milliseconds from the start of the bar's sound until the bar moves. */
const moveDelay = 300;
/** Milliseconds for which it then moves. */
const moveDurations = { win: 800, fail: 2000 };
type BarAnimation = keyof typeof moveDurations;

/**
 * The bar between the learner, on the left, and the opponent. Each right answer pushes it towards the opponent. If the
 * round is lost, it moves all the way to the learner.
 */
export class ExerciseProgress extends StatefulWidget<ExerciseProgressProps> {
  /** The number of right answers; null once the round is lost. */
  private _score: number | null = 0;
  private _barAnimation: BarAnimation | null = null;
  private readonly _moveEndTimer = this.own(
    new Timer(0, () =>
      this.setState(() => {
        this._barAnimation = null;
      }),
    ),
  );
  private _moveStartTimer: Timer | null = null;
  private _stopVoice = () => {};

  override dispose() {
    this._moveStartTimer?.cancel();
    this._stopVoice();
  }

  /** Moves the bar one step towards the opponent, after a right answer. */
  win1Score(): void {
    this._moveTo((this._score ?? 0) + 1, 'win');
  }

  failChallenge(): void {
    this._moveTo(null, 'fail');
  }

  /** Puts the bar back in the middle for the next round. */
  reset(): void {
    this.setState(() => {
      this._score = 0;
    });
  }

  private _moveTo(score: number | null, animation: BarAnimation) {
    this._moveStartTimer = Timer.run(drawingTime, () => this._start(score, animation));
  }

  private _start(score: number | null, animation: BarAnimation) {
    this.setState(() => {
      this._score = score;
      this._barAnimation = animation;
    });
    this._moveEndTimer.start(moveDelay + moveDurations[animation]);
    this._stopVoice();
    this._stopVoice = playVoice(animation === 'win' ? 'Supernova_short' : 'Supernova_long');
  }

  override build() {
    this.follow(User.instance.profileNotifier);
    const { bossName, bossId, flightShuttleImage } = this.props;
    const portrait = bossPortrait(bossId);
    const barPosition = this._score === null ? -1 : this._score / 10;
    return (
      <div className={styles.progress}>
        <div
          className={styles.bar}
          style={{
            // `barPosition` is -1 at the learner's end, and 1 at the opponent's.
            translate: `calc(${barPosition} * (50vw - 80px))`,
            transitionDuration: this._barAnimation ? `${moveDurations[this._barAnimation]}ms` : '0ms',
            transitionDelay: this._barAnimation ? `${moveDelay}ms` : '0ms',
          }}
        >
          <Picture name="challenge_indicate_progress_left" className={styles.left} />
          <Picture name="challenge_indicate_progress_right" className={styles.right} />
          {this._barAnimation && (
            <VectorAnimation
              key={`${this._barAnimation}${this._score}`}
              file="chongjibo"
              animation={this._barAnimation === 'win' ? 'progress-y' : 'progress-b'}
              className={styles[this._barAnimation]}
            />
          )}
        </div>
        <div className={styles.player}>
          <div className={styles.disc}>
            <RoundPicture url={User.instance.avatarUrl} size={40} />
          </div>
          <p className={styles.name}>{User.instance.name}</p>
        </div>
        <div className={styles.player}>
          <div className={styles.boss}>
            <HeroRadialExpansion
              showBorder
              destinationImage={portrait}
              {...(flightShuttleImage && { flightShuttleImage })}
            >
              <Picture name={portrait} width={40} height={40} fit="cover" />
            </HeroRadialExpansion>
          </div>
          <p className={styles.name}>{bossName}</p>
        </div>
      </div>
    );
  }
}
