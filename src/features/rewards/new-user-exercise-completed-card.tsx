import { Setting } from '~/data/setting';
import { AppLogUtil } from '~/host/app-log';
import { AdvancedImage } from '~/kit/advanced-image';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { FirstCompleteRedPacketDialogData } from '../session/first-complete-red-packet-dialog-data';
import { onGetCoinTab } from '../session/scholarship-flow';
import { Badge } from './badge';
import styles from './new-user-exercise-completed-card.module.css';

const coins = <Picture name="glod_coin_2000" width={100} height={40} />;

/** Tells a learner who isn't signed in of the coins that wait. */
export class NewUserExerciseCompletedCard extends StatefulWidget {
  private _coinUrl: string | null = null;

  override initState() {
    FirstCompleteRedPacketDialogData.setNeedShow();
    void this._loadCoinUrl();
    AppLogUtil.onEventV3('notice_popup_show', { content: 'sign_in_get_scholarship', status: 'study_finish' });
  }

  private async _loadCoinUrl() {
    const url = await Setting.instance.getNewUserCoinUrl().catch(() => null);
    this.setState(() => {
      this._coinUrl = url;
    });
  }

  private readonly _collect = () => this.act(() => onGetCoinTab(this, !isLandscape()));

  override build() {
    return (
      <div className={styles.card}>
        <Badge animation="badge" />
        <p className={styles.congratulation}>恭喜你完成今日学习</p>
        <h2>
          <Picture name="exercises/exercise_complete_new_line_left" width={44} height={8} />
          获得奖学金
          <Picture name="exercises/exercise_complete_new_line_right" width={44} height={8} />
        </h2>
        <div className={styles.coins}>
          {this._coinUrl ? (
            <AdvancedImage url={this._coinUrl} width={100} height={40} fit="contain" placeHolder={coins} />
          ) : (
            coins
          )}
          <Picture name="gold_coin" width={26} height={26} />
        </div>
        <KivoGestureDetector className={styles.button} onTap={this._collect}>
          立即登录领取
        </KivoGestureDetector>
      </div>
    );
  }
}
