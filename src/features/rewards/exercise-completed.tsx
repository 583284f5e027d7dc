import type { RespOfClockIn } from '~/data/messages';
import { Connectivity } from '~/host/connectivity';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingError } from '~/kit/loading/loading-error';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ClockInManager } from '../session/clock-in-manager';
import { GetCoin } from '../session/get-coin';
import { LandingChecker } from '../session/landing-checker';
import { LearnBaseState } from '../session/learn-base-state';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import { CloseBar } from './close-bar';
import { CompletedConfig } from './completed-config';
import styles from './completion-page.module.css';
import { ExerciseCompletedCard } from './exercise-completed-card';
import { ExerciseCompletedInternal } from './exercise-completed-internal';
import { ExerciseGoldCompleted } from './exercise-gold-completed';
import { ExerciseGoldCompletedCard } from './exercise-gold-completed-card';
import { InviteStayDialog } from './invite-stay-dialog';
import { NewUserExerciseCompletedCard } from './new-user-exercise-completed-card';
import { ShareData } from './share-data';

/**
 * The end of a day's study without a daily target: clocks the learner in, and shows what that gave. A new learner is
 * asked to sign in instead.
 */
export class ExerciseCompleted extends LearnBaseState<{ isNewUser: boolean }> {
  private _clockInResp: RespOfClockIn | null = null;
  private _loadErrorType: LoadingErrorType | null = null;
  private _showClockInPath = true;
  private _needShowInviteStayDialog = false;

  override initState() {
    super.initState();
    if (this.props.isNewUser) void LandingChecker.updateClockInOnThisDevice();
    else void this._clockIn();
  }

  private async _clockIn() {
    if ((await Connectivity.check().catch(() => null)) === 'none') {
      this._showError(LoadingErrorType.NO_NETWORK);
      return;
    }
    const response = await GetCoin.clockIn();
    if (!response) {
      this._showError(LoadingErrorType.NO_SERVER);
      return;
    }
    // The learn tab loads again, so that it shows the clock-in by the time that the learner is back.
    learnRefreshNotifier.notifyListeners();
    const route = routeOf(this);
    if (route?.isActive && response.coins > 0 && response.teamIsFull !== 1) await this._prepareInvitation();
    void GetCoin.clockInSuccessLog(response, this._clockInType(response));
    if (!route?.isActive) {
      // The learn tab shows the coins to a learner who has left this page.
      if (response.coins > 0) ClockInManager.instance.keepUntilShown(response);
      return;
    }
    this.setState(() => {
      this._clockInResp = response;
    });
  }

  private async _prepareInvitation() {
    this._needShowInviteStayDialog = await InviteStayDialog.needShowInviteStayDialog().catch(() => false);
    this._showClockInPath = !(await CompletedConfig.needShowInviteFriendsButton().catch(() => false));
    if (!this._showClockInPath) void CompletedConfig.increaseInviteFriendsButtonShowTimes();
    if (this._needShowInviteStayDialog || !this._showClockInPath) void ShareData.instance.getInviteInfo();
  }

  private _clockInType({ coins }: RespOfClockIn): string {
    if (coins <= 0) return 'again_study';
    return this._showClockInPath ? 'clock_in_scholarship' : 'invite_team_toscholarship';
  }

  private _showError(errorType: LoadingErrorType | null) {
    this.setState(() => {
      this._loadErrorType = errorType;
    });
  }

  private readonly _retry = () => {
    this._showError(null);
    void this._clockIn();
  };

  private readonly _leave = () => void this.onBackPressed();

  /** When a learner with coins first tries to leave, a dialog may ask them to invite friends instead. */
  protected override onBackPressed(): boolean {
    const { inviteShare } = ShareData.instance;
    if (this._clockInResp && this._needShowInviteStayDialog && inviteShare) {
      this._needShowInviteStayDialog = false;
      const hasTeammates = this._clockInResp.teamMember > 1;
      void InviteStayDialog.showDialog(
        this,
        hasTeammates
          ? '你的队伍还有空位哦，邀请更多好友冲击10倍奖学金吧！'
          : '你的队伍空荡荡，邀请好友一起学习赢10倍奖学金吧～',
        inviteShare,
      );
    } else {
      LearnBaseState.exitLandscapePage(this);
    }
    return false;
  }

  protected override buildMainContent() {
    return (
      <div className={styles.page}>
        {this._loadErrorType === null ? (
          <>
            {this._buildResult()}
            <CloseBar onClose={this._leave} />
          </>
        ) : (
          <LoadingError errorType={this._loadErrorType} positiveCallback={this._retry} negativeCallback={this._leave} />
        )}
      </div>
    );
  }

  private _buildResult() {
    const data = this._clockInResp;
    if (this.props.isNewUser) return <ExerciseCompletedInternal card={<NewUserExerciseCompletedCard />} />;
    if (!data) return <LoadingBar initialShow />;
    if (data.coins > 0) {
      return (
        <ExerciseGoldCompleted>
          <ExerciseGoldCompletedCard data={data} showClockInPath={this._showClockInPath} />
        </ExerciseGoldCompleted>
      );
    }
    const card = (
      <ExerciseCompletedCard
        completedDays={data.clockInDays}
        todayLearnCount={data.userVocPack?.dailyStudyCount ?? 0}
        shareData={data.share}
      />
    );
    return <ExerciseCompletedInternal card={card} />;
  }
}
