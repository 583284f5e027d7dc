import type { TeamDailyRankItem, TeamTotalRankItem } from '~/data/messages';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { Picture } from '~/kit/picture';
import { Curves } from '~/toolkit/animation/curves';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { ListView } from '~/toolkit/scrolling/list-view';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import styles from './my-team-rank-page.module.css';
import { isNewMember } from './new-members';
import columns from './rank-columns.module.css';
import { RankListCell } from './rank-list-cell';

const rowHeight = 68;
/** Pixels by which the list is taken to be lower than the screen, without notches. */
const heightAroundList = 278;
const physics = new ClampingScrollPhysics();

interface MyTeamRankPageProps {
  /** Today's ranking, or that of all days: only one of the two is given. */
  dailyRankList?: TeamDailyRankItem[];
  totalRankList?: TeamTotalRankItem[];
  isInTeam: boolean;
  /** The time of the last visit before this one, in milliseconds. Members who have joined since are marked as new. */
  lastVisitTime: number;
  myPlanStatus: number;
}

/** One of a team's two rankings: of today, or of all days together. */
export class MyTeamRankPage extends StatefulWidget<MyTeamRankPageProps> {
  private readonly _scrollController = this.own(new ScrollController());
  private _scrolledForVisit: number | undefined;
  private readonly _reminders = new Map<bigint, number>();

  override didMount() {
    this._scrollToFirstNewMember();
  }

  override didBuild() {
    this._scrollToFirstNewMember();
  }

  /** Scrolls only once for each visit, so that members who join during a visit don't move the list. */
  private _scrollToFirstNewMember() {
    const { dailyRankList, lastVisitTime } = this.props;
    if (!dailyRankList || lastVisitTime === this._scrolledForVisit) return;
    this._scrolledForVisit = lastVisitTime;
    const { height, padding } = windowMetrics.value;
    const visibleHeight = height - 2 * padding.top - heightAroundList;
    const index = dailyRankList.findIndex(({ member }) => isNewMember(member, lastVisitTime));
    if (index * rowHeight <= visibleHeight) return;
    const rowsAbove = Math.round(visibleHeight / 2 / rowHeight);
    void this._scrollController.animateTo(rowHeight * (index - rowsAbove), 300, Curves.easeInOut);
  }

  private readonly _showTeamRankRuleDialog = () => {
    const builder = () => (
      <KivoDialog
        title="打卡规则"
        message="使用完成打卡天数/加入队伍总天数进行排名。在同时加入的队员中，完成打卡越多则排名越靠前。"
        positive="我知道了"
      />
    );
    void showDialog(this, { barrierDismissible: true, builder });
  };

  override build() {
    const { dailyRankList = [], totalRankList = [], isInTeam, lastVisitTime, myPlanStatus } = this.props;
    const isTotal = totalRankList.length > 0;
    const rows = isTotal ? totalRankList : dailyRankList;
    return (
      <div className={styles.rank}>
        {isTotal ? this._buildAllRankHeader() : this._buildTodayRankHeader()}
        <ListView
          className={styles.list ?? ''}
          controller={this._scrollController}
          physics={physics}
          itemCount={rows.length}
          itemExtent={() => rowHeight}
          itemKey={(index) => String(rows[index]?.member?.userId)}
          padding="0 0 calc(72px + var(--safe-bottom))"
          itemBuilder={(index) => (
            <RankListCell
              teamDailyRankItem={dailyRankList[index]}
              teamTotalRankItem={totalRankList[index]}
              isInTeam={isInTeam}
              isNewMember={isNewMember(rows[index]?.member, lastVisitTime)}
              myPlanStatus={myPlanStatus}
              reminders={this._reminders}
            />
          )}
        />
      </div>
    );
  }

  private _buildTodayRankHeader() {
    return (
      <div className={`${columns.today} ${styles.head}`}>
        <span>成员</span>
        <span>完成/计划</span>
        <span>打卡状态</span>
      </div>
    );
  }

  private _buildAllRankHeader() {
    return (
      <div className={`${columns.total} ${styles.head}`}>
        <span>成员</span>
        <span>累积词数</span>
        <KivoGestureDetector className={styles.rule} aria-label="打卡规则" onTap={this._showTeamRankRuleDialog}>
          打卡天数
          <Picture name="explain_rule" width={12} height={12} />
        </KivoGestureDetector>
      </div>
    );
  }
}
