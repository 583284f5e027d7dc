import type { ReactNode } from 'react';
import type { TeamDailyRankItem, TeamMember, TeamTotalRankItem } from '~/data/messages';
import { service } from '~/data/service';
import { isToday } from '~/data/study-day';
import { AppLogUtil } from '~/host/app-log';
import { load } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { jumpToVideoStudyPage } from '../session/jump-to-video-study-page';
import columns from './rank-columns.module.css';
import styles from './rank-list-cell.module.css';

interface RankListCellProps {
  /** A member's place in today's ranking, or else in that of all days. */
  teamDailyRankItem?: TeamDailyRankItem | undefined;
  teamTotalRankItem?: TeamTotalRankItem | undefined;
  /** Whether the learner belongs to this team, and not just looks at it. */
  isInTeam: boolean;
  isNewMember?: boolean;
  /** Whether this is the learner's own row at the foot of the page. */
  isBottomMyRankItem?: boolean;
  /** 1 if the learner has a plan to go on with. */
  myPlanStatus: number;
  /** When the learner reminded each member. The ranking keeps this, since a row that is scrolled away is removed. */
  reminders?: Map<bigint, number>;
}

/** A member's row in one of a team's rankings. Teammates can be reminded of today's study. */
export class RankListCell extends StatefulWidget<RankListCellProps> {
  private readonly _alertTeammateToStudy = () =>
    this.act(async () => {
      const toUserId = this.props.teamDailyRankItem?.member?.userId ?? 0n;
      const { failure } = await ToastUtil.showLoadingWhile(this, load(service.TeamClockInRemind({ toUserId })));
      if (!failure) this.props.reminders?.set(toUserId, clock.now());
      this.setState();
      ToastUtil.showShortToast(failure?.errorTitle ?? (failure ? '提醒失败' : '提醒成功'));
      AppLogUtil.onEventV3('click_button', { button_type: 'clock_remind', position: 'group_billboard' });
    });

  private readonly _startStudy = () => {
    if (this.props.myPlanStatus === 1) void jumpToVideoStudyPage(this, false, 'group_billboard');
    else void KivoRouter.navigatorPushBySchema(this, '//voc_package');
  };

  override build() {
    const { teamDailyRankItem: today, teamTotalRankItem: total } = this.props;
    if (today) {
      return (
        <div className={`${columns.today} ${styles.row}`}>
          {this._buildMemberCell(today)}
          <span className={styles.words}>
            {today.dailyStudyWords}/{today.plannedWords}
          </span>
          {this._buildPunchStatusWidget(today)}
        </div>
      );
    }
    if (!total) return null;
    return (
      <div className={`${columns.total} ${styles.row}`}>
        {this._buildMemberCell(total)}
        <span className={styles.sum}>{total.totalWords}</span>
        <span className={styles.days}>
          {total.clockInDays}/{total.totalDays}
        </span>
      </div>
    );
  }

  private _buildMemberCell({ rank, member }: { rank: number; member?: TeamMember | undefined }) {
    const { isBottomMyRankItem, isNewMember } = this.props;
    return (
      <div className={styles.member}>
        <div className={isBottomMyRankItem ? styles.ownRank : styles.rank}>
          {rank >= 1 && rank <= 3 && !isBottomMyRankItem ? (
            <Picture name={`rank_top${rank}`} width={24} height={24} alt={String(rank)} />
          ) : (
            <span style={{ fontSize: Math.min(14, 56 / String(rank).length) }}>{rank}</span>
          )}
        </div>
        <div className={isBottomMyRankItem ? styles.ownFace : styles.face}>
          <RoundPicture url={member?.userAvatarUrl} size={40} />
          {isBottomMyRankItem && <Picture name="decoration_crown" width={18} height={18} className={styles.crown} />}
          {isNewMember && (
            <Picture name="decoration_new_member" width={28} height={14} alt="新队员" className={styles.new} />
          )}
        </div>
        <span className={styles.name}>{member?.userName}</span>
      </div>
    );
  }

  private _buildPunchStatusWidget({
    clockInStatus,
    member,
    hasRemindToday,
    finishedWords,
  }: TeamDailyRankItem): ReactNode {
    if (clockInStatus) return <span className={styles.status}>已打卡</span>;
    if (!this.props.isInTeam) return <span className={styles.missing}>未打卡</span>;
    if (member?.isMyself)
      return <AlertButton onTap={this._startStudy}>{finishedWords > 0 ? '继续学' : '去学习'}</AlertButton>;
    const remindedAt = this.props.reminders?.get(member?.userId ?? 0n) ?? 0;
    const isReminded = hasRemindToday || isToday(remindedAt);
    if (isReminded) return <span className={styles.reminded}>已提醒</span>;
    return <AlertButton onTap={this._alertTeammateToStudy}>提醒Ta</AlertButton>;
  }
}

function AlertButton(props: { onTap(): void; children: string }) {
  return <KivoGestureDetector {...props} className={styles.button} />;
}
