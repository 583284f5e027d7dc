import { create } from '@bufbuild/protobuf';
import { createRef } from 'react';
import type { VocStage } from '~/data/messages';
import { type ClockInRecord, type RespOfGetMyDailyRecord, type VocListInfo, VocListInfoSchema } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { DashLine } from '~/kit/display/dash-line';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { run } from '~/toolkit/run';
import { LazyList } from '~/toolkit/scrolling/lazy-list';
import { StatefulWidget } from '~/toolkit/widget';
import { openWordClips } from '../session/open-word-clips';
import { VocabularyListCell } from '../words/vocabulary-list-cell';
import { type DayRecord, type DayWords, stageCounts } from './day-record';
import type { DayItem } from './month-item';
import styles from './words-list-widget.module.css';

const logName = 'study_calendar';
const verdictTitles = ['', '认识', '不认识', '不确定', '太简单'];
const tooSimpleVerdict = 4;
const rowHeight = 76;
const titleHeight = 50;
const tooSimpleTitleHeight = 60;

export interface WordsListWidgetProps {
  record: DayRecord;
  dailyRecord: RespOfGetMyDailyRecord;
  dayItem: DayItem;
  clockInRecord: ClockInRecord;
  shownPositions: Set<string>;
  /** Starts today's study, or else today's review. */
  onActionButtonTap(isLearn: boolean): void;
}

/** The words of a day: those learned on a past day, those to be reviewed on a day to come, and both for today. */
export function WordsListWidget(props: WordsListWidgetProps) {
  const { record, dailyRecord, dayItem, clockInRecord, shownPositions, onActionButtonTap } = props;
  const { isFuture, isPast, dateTimeStr } = dayItem;
  const isToday = !isFuture && !isPast;
  const isDone = clockInRecord.planFinish && clockInRecord.clockIn;
  const hasReviews = (dailyRecord.reviewRecord?.vocStageList.length ?? 0) > 0;
  const studyButton = { text: '立即学习', onPressed: () => onActionButtonTap(true) };
  const reviewButton = { text: '立即复习', onPressed: () => onActionButtonTap(false) };
  const logShow = (position: string) => {
    const shownPosition = `${dateTimeStr} ${position}`;
    if (!shownPositions.has(shownPosition)) AppLogUtil.onEventV3('show', { content: logName, position });
    shownPositions.add(shownPosition);
  };
  return (
    <>
      {!isPast && (
        <WordsSection
          words={record.review}
          title={isToday ? '今日待复习' : '复习规划'}
          subtitle={hasReviews ? <Stages counts={stageCounts(dailyRecord)} /> : dailyRecord.reviewRecord?.tips}
          button={isToday ? (hasReviews ? reviewButton : isDone && studyButton) : undefined}
          hasLoadMoreButton={isToday}
          onShow={() => logShow(isToday ? 'today_review' : 'review_plan')}
        />
      )}
      {!isFuture && (
        <WordsSection
          words={record.learned}
          title="学习记录"
          subtitle={dailyRecord.studyRecord?.total ? undefined : emptyText(dayItem)}
          button={isToday && !isDone && studyButton}
          onShow={() => logShow('study_history')}
        />
      )}
    </>
  );
}

function emptyText({ isBeforeInstalled, isPast }: DayItem): string {
  if (isBeforeInstalled) return '这一天你还没有来到知岚，暂无学习记录~';
  return isPast ? '这一天没有新学的单词呢~' : '今天还没有学习任何单词～';
}

/** "1阶段 12 个 / 3阶段 4 个" */
function Stages({ counts }: { counts: number[] }) {
  const stages = counts.map((count, index) => ({ count, stage: index + 1 })).filter(({ count }) => count > 0);
  return stages.map(({ count, stage }, index) => (
    <span key={stage}>
      {index > 0 && ' / '}
      {`${stage}阶段 `}
      <b>{count}</b>
      {' 个'}
    </span>
  ));
}

interface WordsSectionProps {
  words: DayWords;
  title: string;
  subtitle: React.ReactNode;
  button: { text: string; onPressed(): void } | false | undefined;
  /** Whether a button loads more words, and not scrolling. The upper of two lists needs that. */
  hasLoadMoreButton?: boolean;
  onShow(): void;
}

class WordsSection extends StatefulWidget<WordsSectionProps> {
  private readonly _box = createRef<HTMLElement>();

  override didMount() {
    const observer = new IntersectionObserver((entries) => {
      if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
      observer.disconnect();
      run('frame', () => this.props.onShow());
    });
    observer.observe(this._box.current as HTMLElement);
    this.own(() => observer.disconnect());
  }

  private readonly _jumpToVideoPage = ({ vocMeta }: VocListInfo) =>
    this.act(async () => {
      if (!vocMeta) return;
      AppLogUtil.onEventV3('enter_page', { content: 'words_video_detail', enter_from: 'calendar' });
      await openWordClips(this, {
        vocId: vocMeta.vocId,
        occasion: 'list',
        list: this.props.words,
        videoSource: 'calendar',
        enterFrom: 'calendar',
      });
    });

  private readonly _logAdding = (isAdd: boolean, isDone: boolean) => {
    if (!isAdd || !isDone) return;
    AppLogUtil.onEventV3('click_button', { button_type: 'add_to_new_words_book', position: logName });
  };

  /** Whether a word begins a group: the words of one verdict, or of one stage. */
  private _beginsGroup(index: number): boolean {
    const word = this.props.words.rows[index];
    const previous = this.props.words.rows[index - 1];
    return word?.userAction !== previous?.userAction || word?.vocStage !== previous?.vocStage;
  }

  private readonly _extentOf = (index: number) => {
    const word = this.props.words.rows[index];
    if (!word || !this._beginsGroup(index) || !titleOfVocStage(word)) return rowHeight;
    return rowHeight + (word.userAction === tooSimpleVerdict ? tooSimpleTitleHeight : titleHeight);
  };

  private readonly _buildWord = (index: number) => {
    const { rows } = this.props.words;
    const word = rows[index];
    if (!word) return null;
    const { vocMeta, isUnknown = 0 } = word.vocInfo ?? {};
    const info = create(VocListInfoSchema, { ...(vocMeta && { vocMeta }), inUnknownList: isUnknown });
    return (
      <>
        {this._beginsGroup(index) && <GroupTitle word={word} />}
        <VocabularyListCell
          vocInfo={info}
          hasBottomLine={index + 1 < rows.length && !this._beginsGroup(index + 1)}
          onTap={this._jumpToVideoPage}
          onAddOrRemoveNewWord={this._logAdding}
          logPlayPosition={logName}
        />
      </>
    );
  };

  private _buildFooter() {
    const { words, hasLoadMoreButton } = this.props;
    if (!words.hasMore) return null;
    if (!hasLoadMoreButton && !words.failure)
      return words.isLoadingMore && <div className={styles.ring} role="status" aria-label="加载中" />;
    if (words.isLoadingMore) return <div className={styles.more}>正在加载更多</div>;
    return (
      <KivoGestureDetector className={styles.more} onTap={() => void words.loadMore()}>
        查看更多
        <Picture name="calendar_more_arrow" width={8} height={12} />
      </KivoGestureDetector>
    );
  }

  override build() {
    const { words, title, subtitle, button } = this.props;
    return (
      <section ref={this._box} className={styles.section}>
        <header className={styles.title}>
          <h2>{title}</h2>
          {button && <KivoCornflowerButton {...button} width={88} height={32} fontSize={14} />}
        </header>
        {subtitle && <p className={styles.subtitle}>{subtitle}</p>}
        <LazyList itemCount={words.rows.length} itemExtent={this._extentOf} itemBuilder={this._buildWord} />
        {this._buildFooter()}
      </section>
    );
  }
}

function titleOfVocStage({ userAction, vocStage }: VocStage): string {
  if (userAction > 0) return verdictTitles[userAction] ?? '';
  return vocStage > 0 ? `${vocStage}阶段` : '';
}

function GroupTitle({ word }: { word: VocStage }) {
  const title = titleOfVocStage(word);
  if (!title) return null;
  if (word.userAction !== tooSimpleVerdict) return <h3 className={styles.group}>{title}</h3>;
  return (
    <h3 className={styles.tooSimple}>
      <DashLine />
      标记为太简单
      <DashLine />
    </h3>
  );
}
