import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import { Timer } from '~/toolkit/clock';
import styles from './review-setting-guide.module.css';

const readingTime = 3000;
/** Milliseconds until the guide appears. The first question may come with a guide of its own, which goes first. */
const guideDelay = 600;

/** Whether the learner is still to be told where the settings are. */
export const isReviewGuideWanted = new Preference(SpKeys.reviewSettingGuide, true);

/**
 * A bubble that points at the button for the review's settings. Each review shows it until the learner has had the time
 * to read it, or has opened the settings.
 */
export class ReviewSettingGuide extends LifecycleState {
  private _isShown = false;

  override initState() {
    super.initState();
    this.own(Timer.run(guideDelay, () => this._tryShow()));
  }

  protected override onResume() {
    this._tryShow();
  }

  private _tryShow() {
    if (!isReviewGuideWanted.value || this._isShown || !this.isInSight) return;
    this._setShown(true);
    this.own(
      Timer.run(readingTime, () => {
        this._setShown(false);
        isReviewGuideWanted.value = false;
      }),
    );
  }

  private _setShown(isShown: boolean) {
    this.setState(() => {
      this._isShown = isShown;
    });
  }

  override build() {
    if (!this._isShown) return null;
    return (
      <div className={styles.bubble} role="status">
        <Picture name="white_triangle" width={10} height={5} className={styles.tip} />
        <p>点击这里调整复习题型~</p>
      </div>
    );
  }
}
