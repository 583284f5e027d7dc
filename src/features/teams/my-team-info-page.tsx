import type { ReactNode } from 'react';
import type { RespOfGetTeamDetail, TeamInfo, TeamMember } from '~/data/messages';
import { doOnce } from '~/data/once';
import { service } from '~/data/service';
import { Setting } from '~/data/setting';
import { uploadImage } from '~/data/upload-image';
import type { PickedImage } from '~/host/image-picker';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { copyText } from '~/kit/copy-text';
import { ask } from '~/kit/dialogs/ask';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { InputDialog } from '~/kit/dialogs/input-dialog';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { load } from '~/kit/pages/load';
import { ImagePickerWidget } from '~/kit/pickers/image-picker';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { SwitchRow } from '~/kit/switch-row';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { InviteBanner } from '../invites/invite-banner';
import styles from './my-team-info-page.module.css';
import { hasLeft, TeamPageState } from './team-page-state';

interface TeamChange {
  teamName?: string;
  teamAvatar?: string;
  /** Whether the team square may recommend the team: 1 yes, 2 no. */
  allowRecommend?: number;
}

/** Milliseconds after which an update that is still under way shows the loading sign. */
const loadingDelay = 500;

declare module '~/kit/router/routes' {
  interface Routes {
    '//my_team_info': NoParams;
  }
}

/** The learner's own team: its picture, its name and its members. Its owner can change all three. */
export class MyTeamInfoPage extends TeamPageState<object, RespOfGetTeamDetail> {
  private readonly _avatarQueue = new AsyncMutex();
  private readonly _recommendationQueue = new AsyncMutex();

  protected override request() {
    return service.GetTeamDetail();
  }

  private _renameTeam(teamId: bigint) {
    return this.act(async () => {
      const teamName = await InputDialog.show(this);
      if (teamName) await this._sendUpdateRequest(teamId, { teamName });
    }, 'rename');
  }

  private _chooseAvatar(teamId: bigint) {
    const builder = () => <ImagePickerWidget onImage={(image) => image && this._updateTeamAvatar(teamId, image)} />;
    void kivoShowModalBottomSheet(this, { builder });
  }

  private _updateTeamAvatar(teamId: bigint, image: PickedImage) {
    return this._avatarQueue.run(async () => {
      const { data, failure } = await ToastUtil.showLoadingWhile(this, load(uploadImage(image.path)));
      if (data) await this._sendUpdateRequest(teamId, { teamAvatar: data.uri });
      else ToastUtil.showShortToast(failure.message);
    });
  }

  private _setRecommended(teamId: bigint, isAllowed: boolean) {
    return this._recommendationQueue.run(() => this._sendUpdateRequest(teamId, { allowRecommend: isAllowed ? 1 : 2 }));
  }

  private async _sendUpdateRequest(teamId: bigint, change: TeamChange) {
    const update = load(service.UpdateTeamInfo({ teamId, ...change }));
    const { failure } = await ToastUtil.showLoadingWhile(this, update, '', loadingDelay);
    if (failure?.errorType === LoadingErrorType.NO_NETWORK) ToastUtil.showLongToast(S.failure.checkNetwork);
    else ToastUtil.showShortToast(failure?.message ?? '更新成功');
  }

  private _leaveTeam(team: TeamInfo, clockInToday: boolean) {
    return this.act(async () => {
      const title = clockInToday
        ? '退出后今日奖学金不再翻倍、明日恢复，确定退出？'
        : '退出后不能参与奖学金翻倍了哦，确定退出？';
      if (!(await ask(this, { title, positive: '确定' }))) return;
      const { teamId } = team;
      const leaving = doOnce(service.LeaveTeam({ teamId }), async () => (await hasLeft(team)) || null);
      const { failure } = await ToastUtil.showLoadingWhile(this, load(leaving));
      if (failure) {
        ToastUtil.showShortToast(failure.message);
        return;
      }
      ToastUtil.showShortSuccessToast('退出队伍成功');
      void this.goToSquare();
    });
  }

  protected override buildContent(data: RespOfGetTeamDetail) {
    const { teamInfo, members, maxMemberNumber, isOwner, clockInToday } = data;
    const memberNumber = teamInfo?.memberNumber ?? 0;
    return (
      <KivoScaffold
        resizeToAvoidBottomInset={false}
        backgroundColor="var(--page)"
        appBar={<KivoCustomAppBar titleText={`队伍信息（${memberNumber}）`} backgroundColor="#fff" />}
        body={
          <>
            <KivoSingleChildScrollView className={styles.scroll ?? ''}>
              {teamInfo && this._buildTeamCells(teamInfo, isOwner)}
              {this._buildTeamMemberList(members, isOwner ? teamInfo : undefined)}
              {memberNumber <= maxMemberNumber && !Setting.isAppStoreInReview && (
                <div className={styles.banner}>
                  <InviteBanner module="group" />
                </div>
              )}
            </KivoSingleChildScrollView>
            <KivoGestureDetector
              className={styles.leave}
              onTap={() => teamInfo && this._leaveTeam(teamInfo, clockInToday)}
            >
              退出队伍
            </KivoGestureDetector>
          </>
        }
      />
    );
  }

  private _buildTeamCells(
    { teamId, teamName, teamAvatarUrl, shortTeamId, allowRecommend }: TeamInfo,
    isOwner: boolean,
  ) {
    const isAllowed = allowRecommend === 1;
    return (
      <>
        <Cell title="队伍头像" hasArrow={isOwner} onTap={isOwner ? () => this._chooseAvatar(teamId) : undefined}>
          <RoundPicture url={teamAvatarUrl} size={40} />
        </Cell>
        <Cell title="队伍名称" hasArrow={isOwner} onTap={isOwner ? () => this._renameTeam(teamId) : undefined}>
          {teamName}
        </Cell>
        <Cell title="队伍ID" onTap={() => shortTeamId && copyText(String(shortTeamId))}>
          {shortTeamId || ''}
        </Cell>
        {isOwner && (
          <div className={styles.recommend}>
            <SwitchRow
              title="推荐队伍"
              note={
                isAllowed
                  ? '如允许推荐，队伍将在组队页面中展示，可以快速完成组队'
                  : '如不允许推荐，则只能通过队伍ID查找并加入，适合与好朋友一起背单词'
              }
              value={isAllowed}
              onChanged={(isOn) => this._setRecommended(teamId, isOn)}
            />
          </div>
        )}
      </>
    );
  }

  /** The team's members. For an owner who isn't alone, a button to remove some follows them. */
  private _buildTeamMemberList(members: TeamMember[], ownedTeam: TeamInfo | undefined) {
    return (
      <div className={styles.members}>
        {members.map(({ userId, userName, userAvatarUrl }) => (
          <div key={String(userId)} className={styles.member}>
            <div className={styles.face}>
              <RoundPicture url={userAvatarUrl} size="100%" />
            </div>
            <p>{userName}</p>
          </div>
        ))}
        {ownedTeam && members.length >= 2 && (
          <KivoGestureDetector
            className={styles.member}
            aria-label="删除队员"
            onTap={() => this._openManager(ownedTeam.teamId)}
          >
            <Picture name="ic_delete_teammate" width="100%" />
          </KivoGestureDetector>
        )}
      </div>
    );
  }

  private _openManager(teamId: bigint) {
    void KivoRouter.navigatorPushBySchema(this, '//my_team_manager', { params: { team_id: teamId } });
  }
}

interface CellProps {
  title: string;
  hasArrow?: boolean;
  onTap?: (() => void) | undefined;
  children: ReactNode;
}

function Cell({ title, hasArrow, onTap, children }: CellProps) {
  return (
    <KivoGestureDetector className={styles.cell} aria-label={title} onTap={onTap}>
      <h2>{title}</h2>
      <div>{children}</div>
      {hasArrow && <Picture name="grey_arr" width={8} height={12} />}
    </KivoGestureDetector>
  );
}
