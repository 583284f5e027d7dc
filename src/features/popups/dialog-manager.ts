import { SpUtil } from '~/data/preferences';
import { orDefault, Setting } from '~/data/setting';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { rootNavigator } from '~/kit/router/root-navigator';
import { clock, Timer } from '~/toolkit/clock';
import { FirstInvitationDialogData } from '../invites/first-invitation-dialog-data';
import { MessageManager } from '../push/message-manager';
import { isFirstDay, noteFirstDay } from '../session/first-day';
import { DialogInPageType } from './dialog-in-page-type';

const tag = 'DialogManager';
/** Milliseconds that a pop-up waits after the event that brings it up, such as a message. */
const popUpDelay = 1000;
/** Milliseconds within which a second report of the same page is ignored. */
const repeatTime = 500;

/**
 * Shows the pop-ups that are due on the home page, one at a time. The next one gets its turn when the learner comes to
 * another tab or returns to the client, when a message arrives, or when the learn tab has loaded.
 */
export class DialogManager {
  static readonly instance = new DialogManager();

  private _isColdStart = false;
  private _pageType = DialogInPageType.unknownPage;
  private _lastPageTypeTime = 0;
  /** True while `tryShowDialog` waits, looks for a pop-up that is due, or has one open. */
  private _isShowing = false;

  private constructor() {}

  setColdStart(): void {
    this._isColdStart = true;
    SpUtil.getInstance().then(
      (preferences) => {
        FirstInvitationDialogData.arm(preferences);
        noteFirstDay(preferences);
      },
      (error) => console.error(error),
    );
  }

  /** Notes on which page the learner is, and shows a pop-up that is due there, unless `needTryShowDialog` is false. */
  setCurrentPageType(pageType: DialogInPageType, { needTryShowDialog = true } = {}): void {
    if (needTryShowDialog && pageType === this._pageType && clock.now() - this._lastPageTypeTime < repeatTime) {
      Alog.info(tag, 'setCurrentPageType duplicate, do nothing.');
      return;
    }
    Alog.info(tag, `setCurrentPageType = DialogInPageType.${pageType}`);
    this._pageType = pageType;
    if (!needTryShowDialog) return;
    this._lastPageTypeTime = clock.now();
    this.tryShowDialog();
  }

  /**
   * Shows the most important pop-up that is due, after a second, unless one is open already. Only the learn tab, once
   * it has loaded, also allows the toast of a new record.
   */
  tryShowDialog({ disableShowExcitationToast = true } = {}): void {
    if (this._pageType === DialogInPageType.unknownPage || this._isShowing) return;
    this._isShowing = true;
    Timer.run(popUpDelay, async () => {
      Alog.info(tag, 'tryShowDialog');
      await this._showDialogByPriority(disableShowExcitationToast).catch((error) => console.error(error));
      this._isShowing = false;
    });
  }

  private async _showDialogByPriority(disableShowExcitationToast: boolean): Promise<void> {
    const { homePopups } = await import('./home-popups');
    const preferences = await SpUtil.getInstance();
    const messages = await MessageManager.getInstance();
    // A setting that is no number must not keep all pop-ups away.
    const newUserCoin = await orDefault(Setting.instance.getNewUserCoin());
    const isLogin = await User.instance.isLogin();
    // From here on nothing waits, so that the page and the learner are still the same when a pop-up opens.
    const { _pageType: pageType, _isColdStart: isColdStart } = this;
    const context = rootNavigator.current;
    if (pageType === DialogInPageType.unknownPage || !context) return;
    this._isColdStart = false;
    const moment = { pageType, isColdStart, isLogin, preferences, messages, newUserCoin, disableShowExcitationToast };
    await homePopups.find((popup) => popup.isDue(moment))?.show(context, moment);
  }

  /** Whether the client was first started on this phone today. */
  async isFirstDay(): Promise<boolean> {
    return isFirstDay(await SpUtil.getInstance());
  }
}
