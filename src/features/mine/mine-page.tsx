import type { ReactNode } from 'react';
import { NewWordUtil } from '~/data/new-word-util';
import { Preference } from '~/data/preference';
import { SpUtil } from '~/data/preferences';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { Setting } from '~/data/setting';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { VersionHelper } from '~/data/version-helper';
import { AppLogUtil } from '~/host/app-log';
import { ProjectModePlugin } from '~/host/project-mode';
import { BadgeManager, BadgeType } from '~/kit/badge-manager';
import { FadingText } from '~/kit/display/fading-text';
import { MineCellText, MineCellWidget, type MineCellWidgetProps } from '~/kit/mine-cell';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { estimatedHomeTabBarHeight, HomeTab, type HomeTabNotifier } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { goToAbout } from '~/kit/study-web-pages';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { getNotchTopPadding } from '~/toolkit/notch';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { windowMetrics } from '~/toolkit/window';
import { MyStudyData } from '../charts/my-study-data';
import { hasNewFeedBack, type MessageInfo } from '../feedback/new-reply';
import { MessageManager } from '../push/message-manager';
import { hasClockedInHere } from '../session/landing-checker';
import { VocabularyTestConfig } from '../web/vocabulary-test-config';
import styles from './mine-page.module.css';

const unknown = -1;
/** The learner's figures as the service last gave them, kept so that the tab can show them at once. */
const totalClockIn = new Preference(SpKeys.totalClockIn, unknown, 'learner');
const totalVocs = new Preference(SpKeys.totalVocs, unknown, 'learner');

/** The figure to show: 0 for a guest, and null for a learner whose figure hasn't been loaded yet. */
function figureOf(known: number): number | null {
  if (known !== unknown) return known;
  return User.instance.isLoggedIn ? null : 0;
}

/** Milliseconds after each load of the figures in which they aren't loaded again for the same learner. */
const figuresFreshTime = 5000;

const noNews: MessageInfo = { hasNew: false, isReply: true };

/** The learner's own tab: who they are, how far they have come, and links to all that is theirs. */
export class MinePage extends LifecycleState<{ homeTabNotifier: HomeTabNotifier }> {
  private _version = '';
  private _hasNewVersion = false;
  private _isProjectMode = false;
  private _newWordCount = 0;
  private _feedbackNews = noNews;
  /** Whether the client has found out who is signed in, or has failed to. Until then the tab stays empty. */
  private _isSignInSettled = false;
  /** Whether the figures were asked for a moment ago, and for the learner who is signed in now. */
  private _areFiguresFresh = () => false;

  override initState() {
    super.initState();
    this.own(this.props.homeTabNotifier.subscribe(this._followTab));
    this.own(User.instance.learnerNotifier.subscribe(this._followLearner));
    this.own(NewWordUtil.changeNotifier.subscribe(() => void this._initView()));
    void User.instance.initialize().then(() =>
      this.setState(() => {
        this._isSignInSettled = true;
      }),
    );
    void this._getInfo();
    this._refresh();
  }

  override onResume() {
    void this._initView();
    this._followTab();
  }

  private readonly _followTab = () => {
    if (this.props.homeTabNotifier.value === HomeTab.mine) void this._getLearnInfo();
  };

  private _refresh() {
    void this._initView();
    void this._getLearnInfo();
    void this._checkFeedBack();
  }

  private readonly _followLearner = () => {
    this.setState(() => {
      this._feedbackNews = noNews;
    });
    this._refresh();
  };

  private async _getInfo() {
    const [version, hasNewVersion, isProjectMode] = await Promise.all([
      VersionHelper.getVersion(),
      VersionHelper.hasNewVersion(),
      ProjectModePlugin.isProjectMode(),
    ]);
    this.setState(() => {
      this._version = version;
      this._hasNewVersion = hasNewVersion;
      this._isProjectMode = isProjectMode;
    });
  }

  private async _initView() {
    const count = await NewWordUtil.getNewWordCount();
    this.setState(() => {
      this._newWordCount = count;
    });
  }

  /** Loads the learner's figures. Without an answer, they stay as they are. */
  private async _getLearnInfo() {
    if (!(await User.instance.isLogin()) || this._areFiguresFresh()) return;
    const isSameLearner = User.instance.watchLearner();
    this._areFiguresFresh = isSameLearner;
    const answer = answerOf(await service.GetMine());
    Timer.run(figuresFreshTime, () => {
      if (this._areFiguresFresh === isSameLearner) this._areFiguresFresh = () => false;
    });
    if (!answer || !isSameLearner()) return;
    totalClockIn.value = answer.totalClockIn;
    totalVocs.value = answer.totalVocs;
  }

  private async _checkFeedBack() {
    const isSameLearner = User.instance.watchLearner();
    const feedback = await hasNewFeedBack().catch(() => null);
    if (!feedback || !isSameLearner()) return;
    this.setState(() => {
      this._feedbackNews = feedback;
    });
  }

  private _signIn(enterFrom: 'home_page' | 'main_tab_button') {
    void KivoRouter.jumpToLoginPage(this, enterFrom);
  }

  private readonly _openProfile = () => {
    if (User.instance.isLoggedIn) void KivoRouter.navigatorPushBySchema(this, '//profile');
    else this._signIn('main_tab_button');
  };

  private readonly _jumpToVocabularyTestLayer = async () => {
    const log = { log_content: 'vocabulary_test', log_enter_from: 'mine' };
    const params = await VocabularyTestConfig.getVocabularyTestWelcomeParam(log, { title: '' });
    void KivoRouter.navigatorFadePushBySchema(this, '//webview', { params });
  };

  private readonly _openStudyData = () =>
    void KivoRouter.navigatorPushBySchema(this, '//my_study_data', { params: { log_enter_from: 'home_page' } });

  private readonly _openInvitations = () => {
    if (!User.instance.isLoggedIn) {
      this._signIn('home_page');
      return;
    }
    void KivoRouter.navigatorPushBySchema(this, '//invite_code', { params: { log_enter_from: 'homepage' } });
    BadgeManager.clearBadge(BadgeType.mine_invite);
  };

  private readonly _openSettings = async () => {
    void KivoRouter.navigatorPushBySchema(this, '//setting');
    AppLogUtil.onEventV3('enter_page', { content: 'setting', enter_from: 'mine' });
    void (await SpUtil.getInstance()).putBool(SpKeys.needShowNewSettingLockScreen, false);
  };

  private readonly _openFeedBack = async () => {
    if (!User.instance.isLoggedIn) {
      this._signIn('home_page');
      return;
    }
    AppLogUtil.onEventV3('enter_page', { content: 'suggestion_feedback', enter_from: 'home_page' });
    await KivoRouter.navigatorPushBySchema(this, '//feedback_question');
    void this._checkFeedBack();
  };

  private readonly _checkVersionUpdate = () =>
    void this.act(async () => {
      const isUpdating = await VersionHelper.update().catch(() => null);
      if (isUpdating || !this.mounted) return;
      ToastUtil.showShortToast(isUpdating === null ? S.tryLater : '当前已经是最新版本');
      if (isUpdating === null) return;
      this.setState(() => {
        this._hasNewVersion = false;
      });
    });

  override build() {
    this.follow(User.instance.profileNotifier);
    this.follow(windowMetrics);
    const { isLoggedIn } = User.instance;
    if (isLoggedIn === null && !this._isSignInSettled) return <KivoScaffold />;
    return (
      <KivoScaffold
        resizeToAvoidBottomInset={false}
        body={
          <KivoSingleChildScrollView className={styles.page ?? ''}>
            <div style={{ paddingTop: 88 - getNotchTopPadding(), paddingBottom: estimatedHomeTabBarHeight() }}>
              {isLoggedIn || this.follow(hasClockedInHere) ? this._buildLearner() : this._buildGreeting()}
              {isLoggedIn && (
                <div className={styles.figures}>
                  <MyStudyData
                    day={figureOf(this.follow(totalClockIn))}
                    vocabularyCount={figureOf(this.follow(totalVocs))}
                    onTap={this._openStudyData}
                  />
                </div>
              )}
              <div className={styles.rows}>{this._buildRows()}</div>
            </div>
          </KivoSingleChildScrollView>
        }
      />
    );
  }

  private _buildGreeting() {
    return (
      <KivoGestureDetector onTap={this._openProfile}>
        <div className={styles.greeting}>
          <Picture name="quotation_mark_dark" width={44} height={40} />
          <p>
            <b>Hi! </b>登录后奖学金天天领哦～
          </p>
        </div>
        <Picture name="mine_unlogged_banner" className={styles.banner} />
      </KivoGestureDetector>
    );
  }

  private _buildLearner() {
    const { isLoggedIn, name, avatarUrl } = User.instance;
    return (
      <KivoGestureDetector className={styles.learner} onTap={this._openProfile}>
        <RoundPicture url={avatarUrl} size={60} />
        <div className={styles.name}>
          {isLoggedIn ? (
            <FadingText>{name}</FadingText>
          ) : (
            <>
              <h2>登录 / 注册</h2>
              <p>登录后可保存学习进度</p>
            </>
          )}
        </div>
        <Picture name="grey_arr" width={8} height={12} className={styles.arrow} />
      </KivoGestureDetector>
    );
  }

  private _buildRows() {
    const isLoggedIn = User.instance.isLoggedIn;
    const { hasNew, isReply } = this._feedbackNews;
    // A message may tell that an invited friend has joined, which sets the badge below.
    this.follow(MessageManager.instance.popupNotifier);
    const hasNewInvitee = isLoggedIn && BadgeManager.getBadgeNum(BadgeType.mine_invite) > 0;
    return (
      <>
        <Row
          title="生词本"
          icon="voc_book"
          content={this._newWordCount > 0 && <MineCellText>新加生词{this._newWordCount}个 </MineCellText>}
          onTap={() => void KivoRouter.navigatorPushBySchema(this, '//vocabulary_book')}
        />
        <Row title="词汇量测试" icon="vocabulary_test" onTap={this._jumpToVocabularyTestLayer} />
        {!Setting.isAppStoreInReview && (
          <Row
            title="邀请码"
            icon="invitation"
            content={hasNewInvitee && <MineCellText hasPoint>有新邀请成功的好友</MineCellText>}
            keyboard={isLoggedIn ? 'text' : undefined}
            onTap={this._openInvitations}
          />
        )}
        <Row title="设置" icon="setting" onTap={this._openSettings} />
        <Row
          title="意见反馈"
          icon="feedback"
          content={isLoggedIn && hasNew && <MineCellText hasPoint>{isReply ? '有新回复' : '有新消息'}</MineCellText>}
          onTap={this._openFeedBack}
        />
        <Row title="关于知岚背单词" icon="about" onTap={() => void goToAbout(this, 'home_page')} />
        <Row
          title={`当前版本：V${this._version}`}
          icon="version"
          content={this._hasNewVersion && <span className={styles.new}>NEW</span>}
          onTap={this._checkVersionUpdate}
        />
        {this._isProjectMode && (
          <Row
            title="Debug:工程模式"
            icon="about"
            onTap={() => void KivoRouter.navigatorPushBySchema(this, '//project_mode')}
          />
        )}
      </>
    );
  }
}

interface RowProps extends Pick<MineCellWidgetProps, 'title' | 'keyboard'> {
  icon: string;
  content?: ReactNode;
  onTap(): void;
}

function Row({ icon, content, ...row }: RowProps) {
  return <MineCellWidget {...row} iconName={`mine_${icon}_icon`} contentWidget={content} />;
}
