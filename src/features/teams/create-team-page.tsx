import { formatAvatarUrl } from '~/data/image-storage';
import type { RespOfGetRandomTeamAvatar } from '~/data/messages';
import { doOnce } from '~/data/once';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { uploadImage } from '~/data/upload-image';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { deployment } from '~/host/deployment';
import type { PickedImage } from '~/host/image-picker';
import { AdvancedImage } from '~/kit/advanced-image';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { load } from '~/kit/pages/load';
import { ImagePickerWidget } from '~/kit/pickers/image-picker';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { SwitchRow } from '~/kit/switch-row';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { FocusNode, TextEditingController, TextField } from '~/toolkit/text/text-field';
import { ellipsize, wholeCharacters } from '~/toolkit/text/whole-characters';
import styles from './create-team-page.module.css';

interface Avatar {
  url: string;
  /** The service's name for the picture. */
  uri: string;
}

const defaultAvatar: Avatar = { url: deployment.teamAvatarUrl, uri: '1580811157601315e4001d0' };
const longestName = 15;

/** Shortens a name that is too long, and removes the blanks around it. Other names stay as they are. */
function shortenName(name: string): string {
  const text = name.trim();
  return text.length > longestName ? wholeCharacters(text, longestName) : name;
}

/**
 * The page on which a learner founds a team. It closes with true once there is one, and gives way to the team's page.
 */
export class CreateTeamPage extends LifecycleState<{ randomAvatar: Promise<RespOfGetRandomTeamAvatar | null> }> {
  private readonly _nameController = this.own(new TextEditingController());
  private readonly _focusNode = this.own(new FocusNode());
  /** The team's picture: the learner's last upload, or else a random or the default one. Null until that is known. */
  private _avatar: Avatar | null = null;
  private readonly _uploadQueue = new AsyncMutex();
  private _allowRecommend = true;
  /** All names that were sent. If an answer was lost, the team may have been founded under any of them. */
  private readonly _sentNames = new Set<string>();

  override initState() {
    super.initState();
    AppLogUtil.onEventV3('enter_page', { content: 'fill_in_group_information' });
    const { name } = User.instance;
    if (name) this._nameController.value = `${ellipsize(name.trim(), 5)}的队伍`;
    void this._takeRandomAvatar();
  }

  /** Takes the random picture, unless the learner has uploaded one meanwhile. */
  private async _takeRandomAvatar() {
    const random = await this.props.randomAvatar;
    this.setState(() => {
      this._avatar ??= random?.avatarUrl ? { url: random.avatarUrl, uri: random.avatarUri } : defaultAvatar;
    });
  }

  override didPop() {
    this._hideKeyboard();
  }

  private readonly _hideKeyboard = () => this._focusNode.unfocus();

  private readonly _tapOnAvatar = () => {
    this._hideKeyboard();
    const builder = () => <ImagePickerWidget onImage={(image) => image && this._updateAvatar(image)} />;
    void kivoShowModalBottomSheet(this, { builder });
  };

  private readonly _updateAvatar = (image: PickedImage) =>
    this._uploadQueue.run(async () => {
      if (!this.mounted) return;
      const upload = load(uploadImage(image.path));
      const { data, failure } = await ToastUtil.showLoadingWhile(this, upload, '正在上传');
      if (failure) ToastUtil.showShortToast(failure.message);
      else
        this.setState(() => {
          this._avatar = data;
        });
    });

  private readonly _createTeam = () =>
    this.act(async () => {
      this._hideKeyboard();
      const teamName = this._nameController.value;
      this._sentNames.add(teamName);
      const request = service.CreateTeam({
        teamAvatar: this._avatar?.uri || defaultAvatar.uri,
        teamName,
        allowRecommend: this._allowRecommend ? 1 : 2,
      });
      const { failure } = await ToastUtil.showLoadingWhile(this, load(doOnce(request, this._findTeam)));
      if (failure) {
        ToastUtil.showShortToast(failure.message);
        return;
      }
      AppLogUtil.onEventV3('click_button', { button_type: 'join_group', position: 'create_group' });
      // If the learner has left this page meanwhile, the team square opens the team.
      if (!routeOf(this)?.isActive) return;
      void KivoRouter.navigatorPushBySchema(this, '//my_team', {
        navigatorType: 'pushReplacement',
        result: true,
        params: { log_enter_from: 'join_group' },
      });
    });

  private readonly _findTeam = async () => {
    const myTeam = answerOf(await service.GetTeamDetail());
    return myTeam?.isOwner && this._sentNames.has(myTeam.teamInfo?.teamName ?? '') ? myTeam : null;
  };

  private readonly _clearName = () => {
    this._hideKeyboard();
    this._nameController.value = '';
  };

  private readonly _changeRecommend = (isAllowed: boolean) => {
    this._hideKeyboard();
    this.setState(() => {
      this._allowRecommend = isAllowed;
    });
  };

  override build() {
    const hasName = this.follow(this._nameController).trim() !== '';
    return (
      <KivoScaffold
        resizeToAvoidBottomInset={false}
        appBar={<KivoCustomAppBar titleText="填写队伍信息" />}
        body={
          <KivoGestureDetector className={styles.page} excludeFromSemantics onTap={this._hideKeyboard}>
            {this._buildTopSection()}
            {this._buildTitle(hasName)}
            <SwitchRow
              title="推荐队伍"
              note={
                this._allowRecommend
                  ? '如允许推荐，队伍将在推荐队伍中展示，可以快速完成组队'
                  : '如不允许推荐，则只能通过队伍ID查找并加入，适合与好朋友一起背单词'
              }
              value={this._allowRecommend}
              onChanged={this._changeRecommend}
            />
            <div className={styles.foot}>
              <KivoCornflowerButton text="确认创建" fontSize={16} isEnabled={hasName} onPressed={this._createTeam} />
            </div>
          </KivoGestureDetector>
        }
      />
    );
  }

  private _buildTopSection() {
    return (
      <KivoGestureDetector className={styles.avatar} aria-label="修改队伍头像" onTap={this._tapOnAvatar}>
        <div className={styles.picture}>
          {this._avatar && (
            <AdvancedImage url={formatAvatarUrl(this._avatar.url)} width={120} height={120} fit="cover" />
          )}
        </div>
        <Picture name="mine_avatar_modify_icon" width={28} height={28} className={styles.badge} />
      </KivoGestureDetector>
    );
  }

  private _buildTitle(hasName: boolean) {
    return (
      <div className={styles.name}>
        <h2>队伍名称</h2>
        <TextField
          controller={this._nameController}
          focusNode={this._focusNode}
          filter={shortenName}
          placeholder="输入队伍名称，15个字以内"
          enterKeyHint="done"
          onSubmitted={this._hideKeyboard}
        />
        {hasName && (
          <KivoGestureDetector className={styles.clear} aria-label="清空" onTap={this._clearName}>
            <Picture name="search_input_cancel" width={16} height={16} />
          </KivoGestureDetector>
        )}
      </div>
    );
  }
}
