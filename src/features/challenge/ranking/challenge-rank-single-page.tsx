import type { RankInfo, RespOfGameRank } from '~/data/messages';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { User } from '~/data/user';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { EmptyPlaceHolder } from '~/kit/display/empty-place-holder';
import { KivoListViewPageState } from '~/kit/pages/list-view-page';
import { PagedList } from '~/kit/pages/paged-list';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { routeOf } from '~/toolkit/navigation/route-view';
import styles from './challenge-rank-single-page.module.css';

const pageLength = 20;

/** The learners who have won the most coins against one opponent, and below them this learner's own place. */
export class ChallengeRankSinglePage extends KivoListViewPageState<{ bossId: number }, RespOfGameRank> {
  /** The last good answer. */
  private _response: RespOfGameRank | null = null;
  protected override readonly list: PagedList<RankInfo, number, RespOfGameRank> = this.own(
    new PagedList({
      request: (offset) =>
        service.GetGameRank({
          bossId: this.props.bossId,
          offset: offset ?? 0,
          count: this.list.countToRequest(offset, pageLength),
        }),
      read: (response, _, offset) => {
        this._response = response;
        const { rankList: rows, hasMore } = response;
        return { rows, next: hasMore ? (offset ?? 0) + rows.length : null };
      },
      // Rows without a name and a picture can't be told apart, so each counts as another learner.
      keyOf: (info) => (info.userName || info.avatarUrl ? `${info.rank} ${info.userName} ${info.avatarUrl}` : info),
    }),
  );

  protected override get shownData() {
    return [serviceChanges.rounds];
  }

  protected override build() {
    this.follow(User.instance.profileNotifier);
    return this.buildContentWidget();
  }

  protected override buildResponseWidget() {
    return (
      <div className={styles.page}>
        <div className={styles.head}>
          <span className={styles.rank}>排名</span>
          <span className={styles.user}>用户</span>
          <span>累计获得奖学金</span>
        </div>
        <div className={styles.list}>
          {this.list.rows.length ? (
            this.buildRefreshListView()
          ) : (
            <EmptyPlaceHolder imageAsset="empty_redeem_placeholder" tipText="还没有排名哦" />
          )}
        </div>
        {this._buildOwnRow()}
      </div>
    );
  }

  protected override buildListItem(index: number) {
    const info = this.list.rows[index];
    return (
      info && (
        <div className={styles.row}>
          <Rank rank={info.rank} text={info.coins ? String(info.rank) : '暂无\n成绩'} />
          <RoundPicture url={info.avatarUrl} size={40} />
          <span className={styles.name}>{info.userName}</span>
          <span className={styles.coins}>{info.coins}</span>
        </div>
      )
    );
  }

  private _buildOwnRow() {
    const { myRank, inRank } = this._response ?? {};
    const { rank = 0, coins = 0, userName, avatarUrl } = myRank ?? {};
    return (
      <div className={`${styles.row} ${styles.own}`}>
        <Rank rank={rank} text={coins ? (inRank ? String(rank) : '未上榜') : '暂无\n成绩'} />
        <RoundPicture url={avatarUrl || User.instance.avatarUrl} size={40} />
        <span className={styles.name}>{userName || User.instance.name}</span>
        {coins ? (
          <span className={styles.coins}>{coins}</span>
        ) : (
          <KivoCornflowerButton text="立即挑战" width={88} height={32} fontSize={13} onPressed={this._challenge} />
        )}
      </div>
    );
  }

  /** Closes the ranking. The hall then shows this opponent. */
  private readonly _challenge = () => routeOf(this)?.close({ bossId: this.props.bossId });
}

/** A learner's place: a medal for the first three, and the text for all others. */
const Rank = ({ rank, text }: { rank: number; text: string }) => (
  <span className={styles.rank}>
    {rank >= 1 && rank <= 3 ? (
      <Picture name={`challenge_rank_${rank}`} width={28} height={32} alt={String(rank)} />
    ) : (
      text
    )}
  </span>
);
