import { uploadImage } from '~/data/upload-image';
import { User, UserGenderType, UserThirdPlatformType } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import type { PickedImage } from '~/host/image-picker';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { ask } from '~/kit/dialogs/ask';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { InputDialog } from '~/kit/dialogs/input-dialog';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { MineCellText, MineCellWidget } from '~/kit/mine-cell';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { load } from '~/kit/pages/load';
import { BottomPicker } from '~/kit/pickers/bottom-picker';
import { ImagePickerWidget } from '~/kit/pickers/image-picker';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { Signal } from '~/toolkit/signal';
import type { Keyboard } from '~/toolkit/text/field-to-come';
import type { BuildContext } from '~/toolkit/widget';
import { LoginBusiness } from '../account/login-business';
import type { ProfileEdit } from '../account/profile-edits';
import { TaskManager } from '../tasks/task-manager';
import styles from './mine-profile-page.module.css';
import { UnbindThirdAccountPage } from './unbind-third-account-page';

/** What the learner is told if a WeChat account can't be bound, by the code of the error. */
const bindFailures: Record<string, string> = {
  '1030': '该微信号已绑定在其他账号下，如需绑定，请使用微信登录知岚，在编辑资料页面解绑该微信号',
  '1041': '当前账户已绑定其他微信号，请尝试重启APP以刷新账户资料信息',
};

declare module '~/kit/router/routes' {
  interface Routes {
    '//profile': NoParams;
  }
}

/** Who the learner is: picture, name, gender, and the accounts that sign them in. */
export class MineProfilePage extends LifecycleState {
  /** The local address of the picture that was saved during this visit; null until there is one. */
  private _avatar: string | null = null;
  private _hasNewName = false;
  /** Pictures are saved in the order in which they were picked. */
  private readonly _avatarQueue = new AsyncMutex();
  /** Whether the learner is here for a task. If they go back before it is done, the page asks first. */
  private readonly _isForTask = TaskManager.updateUserProfileStarted;
  private _appReturn = new Signal();

  override initState() {
    super.initState();
    this.own(() => this._avatar && URL.revokeObjectURL(this._avatar));
  }

  protected override onAppResume() {
    this._appReturn.complete();
  }

  private readonly _tapOnAvatar = () => {
    const builder = () => <ImagePickerWidget onImage={(image) => image && this._updateAvatar(image)} />;
    void kivoShowModalBottomSheet(this, { builder });
  };

  /**
   * Whether the learner is signed in. If the sign-in has expired, they are first asked to sign in again. If somebody
   * else signs in instead, the page closes.
   */
  private async _ensureSignedIn(): Promise<boolean> {
    return (await KivoRouter.checkLogin(this, 'session_expired')) && routeOf(this)?.isActive === true;
  }

  private async _updateAvatar(image: PickedImage) {
    if (!(await this._ensureSignedIn())) return;
    const isSameLearner = User.instance.watchLearner();
    const upload = this._avatarQueue.run(async () => {
      const { data, failure } = await load(uploadImage(image.path));
      if (!isSameLearner()) return false;
      if (data) return this._save({ avatar: data.url });
      ToastUtil.showShortToast(failure.message);
      return false;
    });
    if (!(await ToastUtil.showLoadingWhile(this, upload, '正在上传'))) return;
    if (this.mounted) this._showAvatar(image);
    this._finishSave('上传成功');
  }

  private _showAvatar(image: PickedImage) {
    if (this._avatar) URL.revokeObjectURL(this._avatar);
    this._avatar = URL.createObjectURL(image);
  }

  private readonly _tapOnNameCell = async () => {
    const name = await InputDialog.show(this);
    if (!name || !(await this._checkAndSave({ name }))) return;
    this._hasNewName = true;
    this._finishSave('更新成功');
  };

  /** Says that something was saved, unless it completes the task for which the learner has come. */
  private _finishSave(message: string) {
    this.setState();
    const hasName = this._hasNewName || User.instance.hasOwnName;
    const hasPicture = this._avatar || User.instance.hasOwnPicture;
    if (TaskManager.updateUserProfileStarted && hasName && hasPicture) {
      void TaskManager.reportUpdateUserProfile();
      routeOf(this)?.close();
    } else {
      ToastUtil.showShortSuccessToast(message);
    }
  }

  private readonly _tapOnGenderCell = () => {
    const { male, female } = UserGenderType;
    const builder = (sheet: BuildContext) => (
      <BottomPicker
        leftIcon="mine_male_icon"
        leftTitle="男"
        rightIcon="mine_female_icon"
        rightTitle="女"
        onLeftTab={() => void this._updateGender(male, sheet)}
        onRightTab={() => void this._updateGender(female, sheet)}
      />
    );
    void kivoShowModalBottomSheet(this, { builder });
  };

  private async _updateGender(gender: UserGenderType, sheet: BuildContext) {
    if (!(await this._checkAndSave({ gender }, sheet))) return;
    ToastUtil.showShortSuccessToast('更新成功');
    routeOf(sheet)?.close();
  }

  private async _checkAndSave(edit: ProfileEdit, page: BuildContext = this): Promise<boolean> {
    if ((await Connectivity.checkOrNone()) === 'none') {
      ToastUtil.showLongToast(S.failure.checkNetwork);
      return false;
    }
    if (!(await this._ensureSignedIn())) return false;
    return ToastUtil.showLoadingWhile(page, this._save(edit), '正在更新');
  }

  private async _save(edit: ProfileEdit): Promise<boolean> {
    const { success, message } = await LoginBusiness.updateUserProfile(edit);
    if (!success) ToastUtil.showShortToast(message);
    return success;
  }

  private readonly _tapOnPhoneCell = async () => {
    if (await this._ensureSignedIn()) void KivoRouter.navigatorPushBySchema(this, '//mobile_phone_bind');
  };

  private readonly _tapOnWXCell = () =>
    void this.act(async () => {
      if (!(await this._ensureSignedIn())) return;
      const { phone } = User.instance;
      const status = phone ? 'bind_phone' : 'unbind_phone';
      AppLogUtil.onEventV3('click_button', { content: 'edit_information', button_type: 'wechat_name', status });
      if (!User.instance.thirdPlatformName(UserThirdPlatformType.wexin)) {
        // The host may never answer if the learner comes back from WeChat undecided, so the return ends the wait, too.
        this._appReturn = new Signal();
        await Promise.race([this._bindWechat(), this._appReturn.reached]);
      } else if (!phone) {
        ToastUtil.showLongToast('当前帐号仅有微信一种登录方式，无法解绑，请先去绑定手机号');
      } else {
        await KivoRouter.navigatorPushByWidget(this, <UnbindThirdAccountPage />);
      }
    });

  private async _bindWechat() {
    const outcome = await LoginBusiness.bindWechat();
    if (!outcome) return;
    const { success, error } = outcome;
    const title = success ? '绑定成功' : '绑定失败';
    if (!(await onceUncovered(this))) {
      ToastUtil.showLongToast(title);
      return;
    }
    const message = success
      ? '现在您可以使用微信或手机号登录当前账户'
      : error && (bindFailures[error.code] ?? error.message);
    await showDialog(this, {
      barrierDismissible: true,
      builder: () => <KivoDialog title={title} message={message} positive="知道了" />,
    });
  }

  private readonly _onWillPop = async () => {
    if (!TaskManager.updateUserProfileStarted) return true;
    const isLeaving = await ask(this, {
      title: '还没有完成「更新昵称和头像」任务，返回后没有奖励了哦，确定返回？',
      positive: '确定',
      barrierDismissible: true,
    });
    if (isLeaving) TaskManager.cancelUpdateUserProfile();
    return isLeaving;
  };

  override build() {
    this.follow(User.instance.profileNotifier);
    const page = (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText="编辑资料" onLeftActionTab={() => void Navigator.of(this)?.maybePop()} />}
        resizeToAvoidBottomInset={false}
        body={<KivoSingleChildScrollView>{this._buildContent()}</KivoSingleChildScrollView>}
      />
    );
    return this._isForTask ? <WillPopScope onWillPop={this._onWillPop}>{page}</WillPopScope> : page;
  }

  private _buildContent() {
    const user = User.instance;
    const appleName = user.thirdPlatformName(UserThirdPlatformType.apple);
    const rows: [title: string, value: string | null, onTap: () => void, keyboard?: Keyboard][] = [
      ['昵称', user.name, this._tapOnNameCell, 'text'],
      ['性别', user.genderType === UserGenderType.female ? '女' : '男', this._tapOnGenderCell],
      ['手机号', user.phone, this._tapOnPhoneCell, 'tel'],
      ['微信(昵称)', user.thirdPlatformName(UserThirdPlatformType.wexin) || '待绑定', this._tapOnWXCell],
    ];
    return (
      <>
        {this._buildTopSection()}
        {rows.map(([title, value, onTap, keyboard]) => (
          <MineCellWidget
            key={title}
            title={title}
            contentWidget={<MineCellText>{value}</MineCellText>}
            onTap={onTap}
            keyboard={keyboard}
          />
        ))}
        {appleName && (
          <MineCellWidget
            title="Apple ID"
            contentWidget={<MineCellText>{appleName}</MineCellText>}
            showRightArrow={false}
          />
        )}
      </>
    );
  }

  private _buildTopSection() {
    return (
      <div className={styles.top}>
        <KivoGestureDetector className={styles.avatar} aria-label="更换头像" onTap={this._tapOnAvatar}>
          {this._avatar && User.instance.isLoggedIn ? (
            <img src={this._avatar} alt="" className={styles.picture} />
          ) : (
            <RoundPicture url={User.instance.avatarUrl} size={68} />
          )}
          <Picture name="mine_avatar_modify_icon" width={24} height={24} className={styles.badge} />
        </KivoGestureDetector>
      </div>
    );
  }
}
