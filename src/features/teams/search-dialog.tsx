import { service } from '~/data/service';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { PopupCloseButton } from '~/kit/dialogs/popup-card';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { load } from '~/kit/pages/load';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { TextEditingController, TextField } from '~/toolkit/text/text-field';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { lifecycle, windowMetrics } from '~/toolkit/window';
import styles from './search-dialog.module.css';

const longestId = 9;
const shortestId = 5;
const leastKeyboardHeight = 150;
/**
 * Milliseconds after the learner's return to the app in which a closed keyboard doesn't close the dialog. The keyboard
 * closed when the learner left, but some phones report that only after the return.
 */
const returnTime = 500;

/** Asks for a team's number, and finds that team. The dialog closes together with the keyboard. */
export class SearchDialog extends StatefulWidget {
  /** Gives the full id of the team that was found; nothing when the learner leaves without one. */
  static show(context: BuildContext): Promise<bigint | undefined> {
    return UIUtil.showDialogWithoutSafeArea(context, { builder: () => <SearchDialog /> });
  }

  private readonly _textController = this.own(new TextEditingController());
  private readonly _closeTimer = this.own(new Timer(100, () => this._close()));
  private readonly _returnTimer = this.own(new Timer(returnTime, () => {}));
  private _isIdValid = true;
  private _wasKeyboardUp = false;

  override initState() {
    this.own(this._textController.subscribe(() => this._textNotifierListener()));
    this.own(windowMetrics.subscribe(() => this._watchKeyboard()));
    this.own(
      lifecycle.subscribe(() => {
        this._returnTimer.start();
        this._watchKeyboard();
      }),
    );
  }

  private _textNotifierListener() {
    this.setState(() => {
      this._isIdValid = true;
    });
  }

  /**
   * Closes the dialog once the keyboard has closed, but not if the keyboard only changes its height, or if the learner
   * has gone to another app to look for the number.
   */
  private _watchKeyboard() {
    const isKeyboardUp = windowMetrics.value.viewInsets.bottom >= leastKeyboardHeight;
    if (isKeyboardUp || lifecycle.value !== 'resumed' || this._returnTimer.isActive) this._closeTimer.cancel();
    else if (this._wasKeyboardUp) this._closeTimer.start();
    this._wasKeyboardUp = isKeyboardUp;
  }

  private _close(teamId?: bigint) {
    routeOf(this)?.close(teamId);
  }

  private get _id(): string {
    return this._textController.value.trim();
  }

  private readonly _searchId = () =>
    this.act(async () => {
      if (this._id.length < shortestId) return;
      const request = /^\d+$/.test(this._id) ? service.GetTeamByShortTeamId({ shortTeamId: Number(this._id) }) : null;
      const { data, failure } = await ToastUtil.showLoadingWhile(this, load(Promise.resolve(request)), '正在查找');
      if (!this.mounted) return;
      const teamId = data?.teamInfo?.teamId;
      if (teamId) {
        this._close(teamId);
      } else if (failure?.errorType === LoadingErrorType.NO_NETWORK) {
        ToastUtil.showShortToast(S.tryLater);
      } else {
        this.setState(() => {
          this._isIdValid = false;
        });
      }
    });

  override build() {
    return (
      <KivoSingleChildScrollView>
        <div className={styles.page}>
          <div className={styles.card} role="dialog">
            <PopupCloseButton picture="back_close_black" className={styles.close} />
            <h2>请输入队伍ID</h2>
            <TextField
              className={styles.field}
              controller={this._textController}
              autofocus
              maxLength={longestId}
              inputMode="numeric"
              enterKeyHint="search"
              aria-label="队伍ID"
              onSubmitted={this._searchId}
            />
            <p role="alert">{!this._isIdValid && '* 队伍ID有误，请重新输入'}</p>
            <KivoCornflowerButton text="确认" isEnabled={this._id.length >= shortestId} onPressed={this._searchId} />
          </div>
        </div>
      </KivoSingleChildScrollView>
    );
  }
}
