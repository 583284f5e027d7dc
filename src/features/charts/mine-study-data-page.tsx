import type { ReactNode } from 'react';
import type { RespOfGetMyStudyRecords } from '~/data/messages';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { FadingAppBar } from '~/kit/fading-app-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import type { LoadFailure } from '~/kit/pages/load';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { Picture } from '~/kit/picture';
import { KivoScaffold } from '~/kit/scaffold';
import { goToAbout } from '~/kit/study-web-pages';
import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { MemoryWidget } from './memory-widget';
import styles from './mine-study-data-page.module.css';
import { StudyTimeWidget } from './study-time-widget';
import { StudyWordsColumnChart } from './study-words-column-chart';

const title = '学习数据';
/** Milliseconds before the page begins to load its data. Without this wait, it would stutter as it slides in. */
const transitionTime = 220;
const physics = new ClampingScrollPhysics();

declare module '~/kit/router/routes' {
  interface Routes {
    '//my_study_data': { log_enter_from?: string };
  }
}

/** The page with the figures of the learner's study: words, time, and how well they remember. */
export class MineStudyDataPage extends KivoRequestPageState<{ enterFrom: string }, RespOfGetMyStudyRecords> {
  private readonly _scrollController = this.own(new ScrollController());
  private readonly _transitionEnd = delay(transitionTime);

  protected override initState() {
    super.initState();
    AppLogUtil.onEventV3('enter_page', { content: 'my_study_data', enter_from: this.props.enterFrom });
  }

  protected override get shownData() {
    return [serviceChanges.words, serviceChanges.days];
  }

  protected override async createRequestFuture() {
    await this._transitionEnd;
    return service.GetMyStudyRecords({});
  }

  protected override get loadingWidget(): ReactNode {
    return <KivoScaffold appBar={<KivoCustomAppBar titleText={title} />} body={super.loadingWidget} />;
  }

  protected override errorWidget(failure: LoadFailure): ReactNode {
    const close = () => routeOf(this)?.close();
    return (
      <KivoScaffold
        body={<LoadingErrorDefault {...failure} retryCallback={this.retry} showBackButton backCallback={close} />}
      />
    );
  }

  private readonly _showAbout = () => void goToAbout(this, 'my_study_data');

  /** Without the title bar of the base page, since the content has its own. */
  protected override build() {
    return this.buildContentWidget();
  }

  protected override buildResponseWidget(data: RespOfGetMyStudyRecords): ReactNode {
    return (
      <div className={styles.page}>
        <KivoSingleChildScrollView controller={this._scrollController} physics={physics}>
          <div className={styles.content}>
            <header className={styles.head}>
              <Picture className={styles.trophy} name="mine_study_data_trophy" width={140} height={140} />
              <p>看看你的成长记录吧</p>
              <p>你已经来到知岚</p>
              <p>
                <b>{data.daysSinceDeviceRegister}</b>天
              </p>
            </header>
            <section className={styles.card}>
              <h2>付出与收获</h2>
              <p className={styles.total}>{`共学习 ${data.totalVocCount} 词`}</p>
              <StudyWordsColumnChart vocRecords={data.vocRecords} />
              <div className={styles.gap} />
              <StudyTimeWidget
                studyDurationList={[...data.durationRecords].reverse()}
                totalStudyDuration={data.totalDuration}
                totalStudyDays={data.clockInDays}
              />
            </section>
            <section className={styles.card}>
              <h2>我的记忆表现</h2>
              <MemoryWidget
                myMemoryPointList={data.forgetPoint}
                myStudyTotalDays={data.daysSinceDeviceRegister}
                conclusionsList={data.conclusions}
              />
              <KivoGestureDetector className={styles.about} role="link" onTap={this._showAbout}>
                {'更多知岚教学理念 >'}
              </KivoGestureDetector>
            </section>
            <footer className={styles.foot}>
              <Picture name="vorel_icon_long" width={315} height={18} />
            </footer>
          </div>
        </KivoSingleChildScrollView>
        <FadingAppBar title={title} scrollController={this._scrollController} />
      </div>
    );
  }
}
