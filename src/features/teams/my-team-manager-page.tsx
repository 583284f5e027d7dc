import type { MemberToDelete } from '~/data/messages';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { ask } from '~/kit/dialogs/ask';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader, load } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import type { PageBundle } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ListView } from '~/toolkit/scrolling/list-view';
import { ellipsize } from '~/toolkit/text/whole-characters';
import styles from './my-team-manager-page.module.css';

const rowHeight = 68;

declare module '~/kit/router/routes' {
  interface Routes {
    '//my_team_manager': { team_id: bigint };
  }
}

/** Where a team's owner removes members. Once nobody is left to be removed, the page closes. */
export class MyTeamManagerPage extends LifecycleState<{ bundle: PageBundle<'//my_team_manager'> }> {
  private readonly _loader = this.own(
    new Loader<{ members: MemberToDelete[] }>(() => service.MembersToDelete(), this, [serviceChanges.teams]),
  );
  private readonly _selectedMembers = new Set<bigint>();
  private _isRemovingMembers = false;

  override initState() {
    super.initState();
    this._loader.addListener(() => this._onMembersLoaded());
    void this._loader.load();
  }

  private _onMembersLoaded() {
    const userIds = this._members.map(({ member }) => member?.userId);
    for (const userId of this._selectedMembers) if (!userIds.includes(userId)) this._selectedMembers.delete(userId);
    this.setState();
    if (this._loader.data?.members.length === 0) routeOf(this)?.close();
  }

  private get _members(): MemberToDelete[] {
    return this._loader.data?.members ?? [];
  }

  private _manageMember(userId: bigint) {
    if (this._isRemovingMembers) return;
    this.setState(() => {
      if (!this._selectedMembers.delete(userId)) this._selectedMembers.add(userId);
    });
  }

  private readonly _showDeleteMemberDialog = () =>
    this.act(async () => {
      const members = this._members.flatMap(({ member }) =>
        member && this._selectedMembers.has(member.userId) ? member : [],
      );
      if (!members.length) return;
      const names = ellipsize(members.map(({ userName }) => userName).join(''), 8);
      if (!(await ask(this, { title: `确定要删除队员 ${names}`, positive: '确定' }))) return;
      AppLogUtil.onEventV3('click_button', { content: 'member_delete', button_type: 'ensure' });
      await this._removeMembers(members.map(({ userId }) => userId));
    });

  /** Removes members from the team. Those who couldn't be removed stay ticked. */
  private async _removeMembers(userIds: bigint[]) {
    this._setRemoving(true);
    const teamId = this.props.bundle.getBigInt('team_id');
    const { data, failure } = await load(service.RemoveTeamMember({ teamId, userIds }));
    this._setRemoving(false);
    ToastUtil.showShortToast(failure?.message ?? '删除成功');
    if (data) this._loader.takeData(data);
  }

  private _setRemoving(isRemoving: boolean) {
    this.setState(() => {
      this._isRemovingMembers = isRemoving;
    });
  }

  override build() {
    const canRemove = this._selectedMembers.size > 0 && !this._isRemovingMembers;
    const doneButton = (
      <KivoGestureDetector
        className={canRemove ? styles.ready : styles.done}
        aria-disabled={!canRemove}
        onTap={this._showDeleteMemberDialog}
      >
        完成
      </KivoGestureDetector>
    );
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText="删除队员" rightAction={doneButton} />}
        body={this._buildBody()}
      />
    );
  }

  private _buildBody() {
    const { data, failure } = this._loader;
    if (failure) {
      return <LoadingErrorDefault errorType={failure.errorType} retryCallback={() => void this._loader.retry()} />;
    }
    if (!data) return <LoadingBar initialShow />;
    return (
      <LoadingBar initialShow={this._isRemovingMembers}>
        <ListView
          itemCount={data.members.length}
          itemExtent={() => rowHeight}
          itemKey={(index) => String(data.members[index]?.member?.userId)}
          itemBuilder={(index) => this._buildItem(data.members[index])}
          padding="0 0 var(--safe-bottom)"
        />
      </LoadingBar>
    );
  }

  private _buildItem({ member, clockInDays, totalDays }: MemberToDelete = {} as MemberToDelete) {
    if (!member) return null;
    const isSelected = this._selectedMembers.has(member.userId);
    return (
      <KivoGestureDetector
        className={styles.row}
        role="checkbox"
        aria-checked={isSelected}
        onTap={() => this._manageMember(member.userId)}
      >
        <Picture name={isSelected ? 'checkbox_checked_icon' : 'checkbox_default_icon'} width={20} height={20} />
        <RoundPicture url={member.userAvatarUrl} size={40} />
        <span className={styles.name}>{member.userName}</span>
        <span className={styles.days}>
          打卡天数：{clockInDays}/{totalDays}
        </span>
      </KivoGestureDetector>
    );
  }
}
