import { Position, type RespOfGetMyVocMastery } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { goToLearnRule } from '~/kit/study-web-pages';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { LearnData } from '../session/learn-data';
import { ENTRY_FROM_LEARN_MASTER } from '../session/review-entry';
import type { ArcConfig } from './arc-config';
import styles from './learn-mastery.module.css';
import { RingChart } from './ring-chart';

/** The levels, clockwise around the ring from its top. */
const levels = [
  { position: Position.Master, field: 'master', label: '太简单', color: '#947bff' },
  { position: Position.Remember, field: 'remember', label: '熟识', color: '#fff' },
  { position: Position.Know, field: 'know', label: S.study.known, color: '#ffd732' },
  { position: Position.Confuse, field: 'confuse', label: '模糊', color: '#f8a100' },
  { position: Position.Forget, field: 'forget', label: S.study.unknown, color: '#ff6d00' },
] as const;

export interface LearnMasteryProps {
  /** The word book whose words are counted. */
  packId: number | null;
  /**
   * Called with false before this card opens another page, so that the learner comes back to this card and not to the
   * day's numbers.
   */
  shouldBackToMain(backToMain: boolean): void;
}

/**
 * A ring of five levels: how well the learner knows the words of the word book. It lies on the violet of today's card.
 */
export class LearnMastery extends StatefulWidget<LearnMasteryProps> {
  private _isLoading = false;

  override initState() {
    if (!this._data) void this._loadData();
  }

  override didUpdateWidget({ packId }: LearnMasteryProps) {
    if (packId !== this.props.packId) this.initState();
  }

  private get _data(): RespOfGetMyVocMastery | null {
    return LearnData.instance.getVocMastery(this.props.packId);
  }

  private async _loadData() {
    const { packId } = this.props;
    this._isLoading = true;
    await LearnData.instance.loadVocMasteryData(packId);
    if (packId !== this.props.packId) return;
    this.setState(() => {
      this._isLoading = false;
    });
  }

  private readonly _tryLoad = () => this.setState(() => void this._loadData());

  private readonly _openWords = (position: Position) => {
    this.props.shouldBackToMain(false);
    void KivoRouter.navigatorPushBySchema(this, '//vocabulary_list', {
      params: {
        tab_index: 1,
        forget_type: Position[position],
        sort_type: 'NewMastery',
        log_enter_from: ENTRY_FROM_LEARN_MASTER,
      },
    });
    AppLogUtil.onEventV3('enter_page', { content: 'words_list', enter_from: 'study', position: 'mastery' });
  };

  private readonly _openRules = () => {
    this.props.shouldBackToMain(false);
    void goToLearnRule(this, 'study');
  };

  override build() {
    this.follow(LearnData.instance);
    const data = this._data;
    if (data) return data.total ? this._buildChart(data) : this._buildEmpty();
    return this._isLoading ? <LoadingBar initialShow isDarkTheme /> : this._buildError();
  }

  private _buildError() {
    return (
      <div className={styles.card}>
        {this._buildTitle()}
        <p className={styles.failure}>Opps，加载失败</p>
        <KivoGestureDetector className={styles.retry} onTap={this._tryLoad}>
          {S.failure.retry}
        </KivoGestureDetector>
      </div>
    );
  }

  private _buildChart(data: RespOfGetMyVocMastery) {
    return (
      <div className={styles.card}>
        {this._buildTitle()}
        <div className={styles.chart}>
          <RingChart radius={50} arcItems={arcsOf(data, this._openWords)} />
          <KivoGestureDetector className={styles.total} onTap={() => this._openWords(Position.Forget)}>
            已学
            <strong>{data.total}</strong>
          </KivoGestureDetector>
        </div>
      </div>
    );
  }

  private _buildEmpty() {
    return (
      <div className={styles.empty}>
        <Picture name="quotation_mark" width={44} height={40} />
        <h2>开始第一次学习吧！</h2>
        <p>学习之后可以在这里看到已学单词的记忆状态哦～</p>
      </div>
    );
  }

  private _buildTitle() {
    return (
      <KivoGestureDetector className={styles.title} onTap={this._openRules}>
        单词掌握度
        <Picture name="my_coin_question_mark" width={14} height={14} />
      </KivoGestureDetector>
    );
  }
}

function arcsOf(data: RespOfGetMyVocMastery, onTab: (position: Position) => void): ArcConfig[] {
  const sum = levels.reduce((count, { field }) => count + data[field], 0);
  let countBefore = 0;
  return levels
    .filter(({ field }) => data[field] > 0)
    .map(({ position, field, label, color }) => {
      const count = data[field];
      const fromAngle = (countBefore / sum) * 2 * Math.PI;
      countBefore += count;
      const endAngle = (countBefore / sum) * 2 * Math.PI;
      return { fromAngle, endAngle, arcColors: [color, color], label, count, position, onTab };
    });
}
