import { AppLogUtil } from '~/host/app-log';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { StatefulWidget } from '~/toolkit/widget';
import { VideoFirstLoadingState } from './video-first-loading-state';

export interface LearnStayDialogProps {
  /** How many coins a new learner gets for the first completed day. */
  coin: number;
  /** The learner stays. */
  positiveListener?: (() => void) | undefined;
  /** The learner leaves. */
  negativeListener?: (() => void) | undefined;
}

/** Asks whether to leave a study session before its end. */
export class LearnStayDialog extends StatefulWidget<LearnStayDialogProps> {
  private readonly _isNewUser = VideoFirstLoadingState.isNewUserLanding;

  override initState() {
    this._log('notice_popup_show');
  }

  private _log(event: string) {
    AppLogUtil.onEventV3(event, { content: this._isNewUser ? 'learning_quit_anchor' : 'learning_quit_text' });
  }

  override build() {
    const { coin, positiveListener, negativeListener } = this.props;
    return (
      <KivoDialog
        blur
        title={
          this._isNewUser
            ? `完成学习，即可得到${coin}奖学金，真的要离开吗？`
            : '一鼓作气学完今日单词效果最佳哦，确定要提前离开？'
        }
        negative="离开"
        negativeCallBack={() => {
          this._log('notice_popup_fail');
          negativeListener?.();
        }}
        positive="继续学习"
        positiveCallBack={() => {
          this._log('notice_popup_success');
          positiveListener?.();
        }}
      />
    );
  }
}
