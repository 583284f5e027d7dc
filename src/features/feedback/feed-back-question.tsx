import type { RespOfGetFAQ } from '~/data/messages';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { ProjectModePlugin } from '~/host/project-mode';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { copyText } from '~/kit/copy-text';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import type { LoadFailure } from '~/kit/pages/load';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { clock } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ListView } from '~/toolkit/scrolling/list-view';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { FeedBackDetail } from './feed-back-detail';
import styles from './feed-back-question.module.css';
import { hasNewFeedBack } from './new-reply';
import { QuestionDetailView } from './question-detail-view';

const physics = new ClampingScrollPhysics();

/** How many quick taps on the heading show the phone's data, for support. */
const tapsForDeviceData = 5;
/** A tap that comes so many milliseconds after the last one, or later, begins the count anew. */
const longestTapPause = 1000;

const logFeedBack = (button_type: string) =>
  AppLogUtil.onEventV3('click_button', { content: 'suggestion_feedback', button_type });

declare module '~/kit/router/routes' {
  interface Routes {
    '//feedback_question': NoParams;
  }
}

/** Frequent questions with their answers, and buttons for a new report and for the learner's conversation. */
export class FeedBackQuestion extends KivoRequestPageState<object, RespOfGetFAQ> {
  private readonly _unfoldedQuestions = new Set<number>();
  private _hasNewFeedback = false;
  private _tapCount = 0;
  private _lastTapTime = 0;
  private _deviceInfo = '';

  override initState() {
    super.initState();
    void this._checkNews();
  }

  override createRequestFuture() {
    return service.GetFaq();
  }

  private async _checkNews() {
    const { hasNew } = await hasNewFeedBack();
    this.setState(() => {
      this._hasNewFeedback = hasNew;
    });
  }

  private readonly _openReportForm = () => {
    logFeedBack('to_feedback');
    AppLogUtil.onEventV3('enter_page', { content: 'my_feedback', enter_from: 'suggestion_feedback' });
    void KivoRouter.navigatorPushBySchema(this, '//feedback');
  };

  private readonly _openConversation = async () => {
    logFeedBack('my_feedback');
    await KivoRouter.navigatorPushByWidget(this, <FeedBackDetail />);
    void this._checkNews();
  };

  private _toggleQuestion(index: number) {
    const folds = this._unfoldedQuestions.has(index);
    logFeedBack(folds ? 'oftenquestion_fold' : 'oftenquestion_unfold');
    this.setState(() => {
      if (folds) this._unfoldedQuestions.delete(index);
      else this._unfoldedQuestions.add(index);
    });
  }

  private readonly _countTap = () => {
    if (this._deviceInfo) return;
    const now = clock.now();
    this._tapCount = now - this._lastTapTime < longestTapPause ? this._tapCount + 1 : 1;
    this._lastTapTime = now;
    if (this._tapCount >= tapsForDeviceData) void this._showDevice();
  };

  private async _showDevice() {
    const { device_id = '', channel = '' } = await ProjectModePlugin.getBuildInfo();
    const { isLoggedIn, userId } = User.instance;
    const lines = [`did:${device_id}`, ...(isLoggedIn ? [`uid:${userId}`] : []), `channel:${channel}`];
    this.setState(() => {
      this._deviceInfo = lines.join('\n');
    });
  }

  protected override build() {
    const conversationButton = (
      <KivoGestureDetector className={styles.mine} onTap={this._openConversation}>
        我的反馈
        {this._hasNewFeedback && <span className={styles.dot} role="status" aria-label="有新消息" />}
      </KivoGestureDetector>
    );
    return (
      <KivoScaffold appBar={<KivoCustomAppBar rightAction={conversationButton} />} body={this.buildContentWidget()} />
    );
  }

  protected override get loadingWidget() {
    return <div className={styles.grey}>{super.loadingWidget}</div>;
  }

  protected override errorWidget(failure: LoadFailure) {
    return <div className={styles.grey}>{super.errorWidget(failure)}</div>;
  }

  protected override buildResponseWidget({ faqList }: RespOfGetFAQ) {
    return (
      <div className={styles.page}>
        <KivoGestureDetector className={styles.heading} excludeFromSemantics onTap={this._countTap}>
          <h2>常见问题</h2>
        </KivoGestureDetector>
        <ListView
          className={styles.questions ?? ''}
          physics={physics}
          itemCount={faqList.length}
          itemBuilder={(index) => {
            const { question = '', answer = '' } = faqList[index] ?? {};
            const isOpen = this._unfoldedQuestions.has(index);
            return (
              <QuestionDetailView {...{ question, answer, isOpen }} onToggle={() => this._toggleQuestion(index)} />
            );
          }}
        />
        <div className={styles.foot}>
          {this._deviceInfo && (
            <KivoGestureDetector className={styles.device} onTap={() => void copyText(this._deviceInfo, '已复制')}>
              {this._deviceInfo}
            </KivoGestureDetector>
          )}
          <KivoCornflowerButton text="我要反馈" onPressed={this._openReportForm} />
        </div>
      </div>
    );
  }
}
