import type { RespOfNextStudyUnit } from '~/data/messages';
import { OrientationConfig } from '~/data/orientation-config';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingError } from '~/kit/loading/loading-error';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { PageBundle } from '~/kit/router/routes';
import { ScreenUtil } from '~/kit/screen-util';
import { clock, Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { LearnBaseState } from '../session/learn-base-state';
import { LearnData } from '../session/learn-data';
import { openStudyUnit } from '../session/open-study-unit';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';
import { StudyVerdicts } from './study-verdicts';
import styles from './video-first-loading.module.css';

const loadingDelay = 250;

declare module '~/kit/router/routes' {
  interface Routes {
    '//video_study': {
      book_title?: string;
      book_id?: number;
      force_to_learn_unit_id?: number;
      relearn_unit_id?: number;
      clock_in_count?: number;
      is_new_user_landing?: boolean;
      is_continue_study_from_complete?: boolean;
      is_relearn?: boolean;
      log_enter_from?: string;
    };
  }
}

/** Begins a study session: asks for its first unit, and opens the page for that unit in its own place. */
export class VideoFirstLoading extends LearnBaseState<{ bundle: PageBundle<'//video_study'> }> {
  private readonly _bookTitle = this.props.bundle.getString('book_title');
  private readonly _bookId = this.props.bundle.getInt('book_id');
  private readonly _enterFrom = this.props.bundle.getString('log_enter_from');
  /** Whether the learner is new, and is promised coins for this session. False for anybody who is signed in. */
  private readonly _isNewUserLanding = this.props.bundle.getBoolean('is_new_user_landing') && !User.instance.isLoggedIn;
  private _errorType: LoadingErrorType | null = null;
  /** Whether the answer takes longer than `loadingDelay`. Only then a loading animation shows. */
  private _isSlow = false;
  /** The first unit, once it has come. If the learner is just being asked whether to leave, it opens when they stay. */
  private _waitingUnit: RespOfNextStudyUnit | null = null;

  override initState() {
    super.initState();
    void OrientationConfig.saveOrientation(true);
    ScreenUtil.setPortraitOrientation();
    const event = LearnData.instance.isStudyAgain()
      ? { content: 'daily_study_once_more' }
      : { content: 'daily_study', enter_from: this._enterFrom };
    AppLogUtil.onEventV3('enter_page', event);
    this.beginSession({
      sBookId: this._bookId,
      sBookTitle: this._bookTitle,
      sEnterFrom: this._enterFrom,
      isNewUserLanding: this._isNewUserLanding,
      sStudyBeginTimeStamp: clock.steady(),
      sLogEnterPageTimeStamp: clock.steady(),
    });
    this.dialogPositiveListener = () => this._waitingUnit && this._jumpToContentPage(this._waitingUnit);
    this.own(
      Timer.run(loadingDelay, () =>
        this.setState(() => {
          this._isSlow = true;
        }),
      ),
    );
    void this._loadingData();
  }

  private async _loadingData() {
    const response = (await Connectivity.isWorthATry()) ? await this._loadNextStudyUnit() : null;
    if (!this.mounted) return;
    if (!response) {
      const isOffline = (await Connectivity.checkOrNone()) === 'none';
      this._showError(isOffline ? LoadingErrorType.NO_NETWORK : LoadingErrorType.NO_SERVER);
      return;
    }
    session.sBookId = response.currentPackId;
    this._jumpToContentPage(response);
  }

  private async _loadNextStudyUnit(): Promise<RespOfNextStudyUnit | null> {
    const { bundle } = this.props;
    if (bundle.getBoolean('is_continue_study_from_complete') && !(await LearnData.instance.loadingStudyData())) {
      return null;
    }
    const unitId = bundle.getInt('force_to_learn_unit_id');
    const wantedUnit = bundle.getBoolean('is_relearn')
      ? { clearCmd: { packId: this._bookId, unitId: bundle.getInt('relearn_unit_id') } }
      : unitId > 0 && { forceUnit: { packId: this._bookId, unitId } };
    const isExtraStudy = LearnData.instance.isStudyAgain() || bundle.getBoolean('is_new_user_landing');
    return StudyVerdicts.askForNext({ reqType: isExtraStudy ? 3 : 0, ...wantedUnit });
  }

  private _showError(errorType: LoadingErrorType) {
    this.setState(() => {
      this._errorType = errorType;
    });
  }

  private _jumpToContentPage(response: RespOfNextStudyUnit) {
    this._waitingUnit = response;
    if (this.isStayDialogShowing) return;
    if (!response.currentPackId) {
      void KivoRouter.navigatorPushBySchema(this, '//voc_package', {
        navigatorType: 'pushReplacement',
        params: { log_enter_from: this._enterFrom, dictionary_first_enter: true },
      });
      return;
    }
    const sessionParams = {
      isNewUserLanding: this._isNewUserLanding,
      log_enter_from: this._enterFrom,
      bookTitle: this._bookTitle,
      bookId: this._bookId,
    };
    if (!openStudyUnit(this, response, sessionParams)) this._showError(LoadingErrorType.NO_SERVER);
  }

  private readonly _retryCallback = () => {
    this.setState(() => {
      this._errorType = null;
      this._waitingUnit = null;
    });
    void this._loadingData();
  };

  private readonly _leave = () => void this.onBackPressed();

  protected override buildMainContent() {
    return (
      <div className={styles.page}>
        {this._errorType ? (
          <LoadingError
            errorType={this._errorType}
            positiveCallback={this._retryCallback}
            negativeCallback={this._leave}
          />
        ) : (
          <LoadingBar isDarkTheme initialShow={this._isSlow} />
        )}
        <KivoGestureDetector className={styles.close} aria-label="退出学习" onTap={this._leave}>
          <Picture name="back_close" width={28} height={28} />
        </KivoGestureDetector>
      </div>
    );
  }
}
