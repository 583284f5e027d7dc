import type { RespOfClockIn } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { showClockInPathDialog } from './clock-in-path-dialog';
import styles from './tip-link.module.css';

/** A small grey text with a question mark. A tap on it explains something. */
export function TipLink({ text, onTap }: { text: string; onTap(): void }) {
  return (
    <KivoGestureDetector className={styles.link} onTap={onTap}>
      {text}
      <Picture name="tip_question" width={14} height={14} />
    </KivoGestureDetector>
  );
}

/** The link that explains what today's clock-in gave. */
export class RewardBaseTip extends StatefulWidget<{ data: RespOfClockIn }> {
  private readonly _explain = () => {
    const { clockInPath, conseClockInDays, titleTips, coins } = this.props.data;
    void showClockInPathDialog(this, clockInPath, conseClockInDays, titleTips, {
      isClockInExplain: true,
      todayCoins: coins,
    });
    AppLogUtil.onEventV3('click_button', {
      button_type: 'award_explain',
      content: 'clock_in_success',
      type: 'invite_team_toscholarship',
    });
  };

  override build() {
    return <TipLink text="奖励说明" onTap={this._explain} />;
  }
}
