import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import { Timer } from '~/toolkit/clock';
import styles from './review-setting-guide.module.css';

const readingTime = 3000;
/** The first question may come with a guide of its own, which goes first. */
const patience = 600;

/** The learner knows where the settings are. */
export async function endReviewSettingGuide(): Promise<void> {
  void (await SpUtil.getInstance()).putBool(SpKeys.reviewSettingGuide, false);
}

/** Points at the review's settings, once on a phone. */
export class ReviewSettingGuide extends LifecycleState {
  private _isShown = false;

  override initState() {
    super.initState();
    this.own(Timer.run(patience, () => void this._tryShow()));
  }

  protected override onResume() {
    void this._tryShow();
  }

  private async _tryShow() {
    const preferences = await SpUtil.getInstance();
    const isNew = preferences.getBool(SpKeys.reviewSettingGuide, true);
    if (!isNew || this._isShown || !this.isInSight) return;
    this._show(true);
    this.own(
      Timer.run(readingTime, () => {
        this._show(false);
        void endReviewSettingGuide();
      }),
    );
  }

  private _show(isShown: boolean) {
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
