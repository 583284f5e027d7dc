import { pictureOfSize } from '~/data/image-storage';
import { AdvancedImage } from '~/kit/advanced-image';
import { pressDialogButton } from '~/kit/dialogs/press-dialog-button';
import { Picture } from '~/kit/picture';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import type { RemindDialogData } from '../push/message-manager';
import { jumpToVideoStudyPage } from '../session/jump-to-video-study-page';
import styles from './learn-remind-bottom-sheet.module.css';

const showTime = 4000;

/** A banner with which teammates remind the learner to study. It closes by itself. */
export class LearnRemindBottomSheet extends StatefulWidget<{ data: RemindDialogData | null }> {
  private readonly _close = () => routeOf(this)?.close();
  private readonly _timer = this.own(new Timer(showTime, this._close));

  override initState() {
    this._timer.start();
  }

  private readonly _study = () => {
    // The navigator outlives the banner, which is gone by the time the study page opens.
    const navigator = Navigator.of(this);
    if (navigator) pressDialogButton(this, () => void jumpToVideoStudyPage(navigator, false, 'group_remind'));
  };

  override build() {
    const { avatarUrl = '', content = '', reminders = [] } = this.props.data ?? {};
    return (
      <KivoGestureDetector
        className={styles.sheet}
        excludeFromSemantics
        onTap={() => {}}
        // If the phone takes the swipe for its own "back", that closes the banner already.
        onHorizontalDragEnd={({ isCancelled }) => !isCancelled && this._close()}
      >
        <div className={styles.banner} role="alert">
          <Picture name="learn_remind_bg" className={styles.background} />
          <div className={styles.avatar}>
            {avatarUrl && (
              <AdvancedImage
                url={pictureOfSize(avatarUrl, 0, 0)}
                width={50}
                height={50}
                fit="cover"
                colorDecoration="#fff"
                className={styles.picture}
              />
            )}
          </div>
          <div className={styles.text}>
            <p>{nameOf(reminders)}</p>
            <p className={styles.message}>{content}</p>
          </div>
          <KivoGestureDetector className={styles.button} onTap={this._study}>
            立即学习
          </KivoGestureDetector>
        </div>
      </KivoGestureDetector>
    );
  }
}

function nameOf([first = '', ...others]: string[]): string {
  return others.length ? `${first}...等${others.length + 1}人` : first;
}
