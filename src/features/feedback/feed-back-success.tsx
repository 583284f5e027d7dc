import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './feed-back.module.css';

export const thanks = '感谢你的反馈';

/** Thanks the learner for a report. Closes with true, or with undefined if the learner goes back to the report. */
export class FeedBackSuccess extends StatefulWidget {
  private readonly _dismiss = () => routeOf(this)?.close(true);

  override build() {
    return (
      <div className={styles.thanks}>
        <Picture name="feedback_success" width={140} height={110} />
        <h2>{thanks}</h2>
        <p>我们会努力改进的</p>
        <KivoCornflowerButton text="知道啦" height={44} onPressed={this._dismiss} />
        <KivoGestureDetector className={styles.close} aria-label="关闭" onTap={this._dismiss}>
          <Picture name="back_close_black_small" width={20} height={20} />
        </KivoGestureDetector>
      </div>
    );
  }
}
