import type { RespOfBindInvitationByCode, TeamInfo } from '~/data/messages';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { KivoBasePageState } from '~/kit/pages/base-page';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import styles from './invite-code-success-page.module.css';
import { joinTeam } from './join-team';

/** Tells what a friend's code has brought, and offers a place in that friend's team. */
export class InviteCodeSuccessPage extends KivoBasePageState<{ resp: RespOfBindInvitationByCode }> {
  private _hasJoined = false;

  private _join(teamId: bigint) {
    return this.act(async () => {
      const hasJoined = await joinTeam(this, teamId, '正在加入');
      this.setState(() => {
        this._hasJoined = hasJoined;
      });
    });
  }

  protected override buildContentWidget() {
    const { description, teamInfo, teamTips } = this.props.resp;
    return (
      <div className={styles.page}>
        <Picture name="invite_code_success_icon" className={styles.picture} />
        <h1 className={styles.title}>提交成功</h1>
        <p className={styles.description}>{description}</p>
        {teamInfo && this._buildTeamInfo(teamInfo, teamTips)}
      </div>
    );
  }

  private _buildTeamInfo({ teamId, teamName, teamAvatarUrl, memberNumber }: TeamInfo, teamTips: string) {
    return (
      <section className={styles.foot}>
        <p className={styles.tips}>{teamTips}</p>
        <div className={styles.team}>
          <RoundPicture url={teamAvatarUrl} size={58} />
          <div className={styles.name}>
            <h2>{teamName}</h2>
            <p>共{memberNumber + Number(this._hasJoined)}人</p>
          </div>
          <KivoCornflowerButton
            text={this._hasJoined ? '已加入' : '加入'}
            isEnabled={!this._hasJoined}
            width={66}
            height={28}
            fontSize={14}
            onPressed={() => void this._join(teamId)}
          />
        </div>
        <p className={styles.hint}>{this._hasJoined && '可在「首页」-「我的队伍」查看'}</p>
      </section>
    );
  }
}
