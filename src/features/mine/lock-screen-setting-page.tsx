import type { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { UserMeta } from '~/data/user-meta';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { AppPermissionMethodChannel } from '~/host/app-permission';
import { AppSettingMethodChannel } from '~/host/app-setting';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { ask } from '~/kit/dialogs/ask';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { load } from '~/kit/pages/load';
import { PressedRow } from '~/kit/pressed-row';
import { saveSetting } from '~/kit/save-setting';
import { KivoScaffold } from '~/kit/scaffold';
import { SwitchRow } from '~/kit/switch-row';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { BouncingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import {
  isOpenLockScreen,
  isOpenNotification,
  type LockScreenPermission,
  readLockScreenPermission,
} from './lock-screen-setting';
import styles from './lock-screen-setting-page.module.css';

/** Which words the lock screen shows, by the numbers of the service. */
enum WordTypeLockScreen {
  WORD_RECOMMEND = 1,
  WORD_REVIEW = 2,
  WORD_NEW = 3,
  WORD_CURRENT = 4,
}

const wordTypes = [
  { type: WordTypeLockScreen.WORD_RECOMMEND, title: '系统推荐', eventName: 'system' },
  { type: WordTypeLockScreen.WORD_REVIEW, title: '待复习单词', eventName: 'to_review' },
  { type: WordTypeLockScreen.WORD_NEW, title: '生词本', eventName: 'new_words_book' },
  { type: WordTypeLockScreen.WORD_CURRENT, title: '当前在学词书', eventName: 'learning' },
];

const tag = 'LockScreenSettingsPage';
const physics = new BouncingScrollPhysics();

declare module '~/kit/router/routes' {
  interface Routes {
    '//lock_screen_setting': NoParams;
  }
}

/** The settings for words on the lock screen: whether there are any, and which. */
export class LockScreenSettingPage extends LifecycleState {
  private _permission: LockScreenPermission = { isGranted: true, needsFloatingWindow: false };
  /** The learner's choice as the service has it; null until it is loaded. */
  private _savedType: WordTypeLockScreen | null = null;
  private _hasLoadFailed = false;
  /** A new choice that is being saved; otherwise null. */
  private _chosenType: WordTypeLockScreen | null = null;

  override initState() {
    super.initState();
    this.own(User.instance.learnerNotifier.subscribe(this._followLearner));
    void this._initView();
  }

  /** Drops the choice of the last learner. A covered page loads the new learner's choice once it is back in sight. */
  private readonly _followLearner = () => {
    this.setState(() => {
      this._savedType = null;
    });
    if (this.isInSight) void this._loadWordType();
  };

  override onResume() {
    void this._initView();
  }

  private async _initView() {
    void this._loadWordType();
    await Promise.all([isOpenLockScreen.read(), isOpenNotification.read()]);
    this._copySwitchesToHost();
    await this._readPermission();
  }

  private async _readPermission(): Promise<boolean> {
    const permission = await readLockScreenPermission();
    this.setState(() => {
      this._permission = permission;
    });
    return permission.isGranted;
  }

  private async _loadWordType() {
    const isSameLearner = User.instance.watchLearner();
    const { data, failure } = await load(UserMeta.load());
    if (!isSameLearner()) return;
    if (failure) ToastUtil.showShortToast(failure.message);
    const type = data?.lockScreen || WordTypeLockScreen.WORD_RECOMMEND;
    this.setState(() => {
      this._hasLoadFailed = !data;
      if (data && type in WordTypeLockScreen) this._savedType = type;
    });
  }

  /** It is the host that shows the words and the notification. */
  private _copySwitchesToHost() {
    const { isOpenLockScreen: lockScreen, isOpenNotification: notification } = SpKeys;
    void AppSettingMethodChannel.copySettingToHost(lockScreen, isOpenLockScreen.value, tag, '_setIsOpenLockScreen');
    void AppSettingMethodChannel.copySettingToHost(
      notification,
      isOpenNotification.value,
      tag,
      '_setIsOpenNotification',
    );
  }

  private async _saveSwitch(setting: Preference<boolean>, isOn: boolean) {
    if (await saveSetting(setting, isOn)) this._copySwitchesToHost();
  }

  private readonly _switchLockScreen = (isOn: boolean) => {
    AppLogUtil.onEventV3('click_button', { content: 'lock_screen_study', status: isOn ? 'close' : 'open' });
    if (!isOn) void this._saveSwitch(isOpenLockScreen, false);
    else void this.act(() => this._turnOnLockScreenWords());
  };

  private async _turnOnLockScreenWords() {
    if (await this._readPermission()) {
      await this._saveSwitch(isOpenLockScreen, true);
      return;
    }
    const { needsFloatingWindow } = this._permission;
    const isWanted = await ask(this, {
      title: needsFloatingWindow ? '开启锁屏和悬浮窗权限' : '开启锁屏权限',
      message: needsFloatingWindow ? '使用锁屏背单词需开启锁屏和悬浮窗权限' : '该功能需开启锁屏权限',
      positive: '开启',
    });
    if (isWanted) await this._enterSystemSetting();
  }

  private readonly _enterSystemSetting = async () => {
    try {
      await AppPermissionMethodChannel.enterSystemSetting();
    } catch {
      Alog.error(tag, 'AppPermissionMethodChannel --> enterSystemSetting  is error !!!');
      ToastUtil.showShortToast('跳转失败');
      return;
    }
    await this._saveSwitch(isOpenLockScreen, true);
  };

  private async _onClickWordType(type: WordTypeLockScreen, eventName: string) {
    if (type === (this._chosenType ?? this._savedType)) return;
    AppLogUtil.onEventV3('click_button', { content: 'Lock_screen_study_book', button_type: eventName });
    this.setState(() => {
      this._chosenType = type;
    });
    const { failure } = await load(UserMeta.save('lockScreen', type));
    if (failure) ToastUtil.showShortToast(failure.message);
    this.setState(() => {
      if (!failure) this._savedType = type;
      if (this._chosenType === type) this._chosenType = null;
    });
  }

  override build() {
    const isOpen = this.follow(isOpenLockScreen);
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText="锁屏背单词" />}
        body={
          <KivoSingleChildScrollView physics={physics}>
            <div className={styles.page}>
              {isOpen && !this._permission.isGranted && this._buildStartOpenPermissionGuidance()}
              <SwitchRow title="开启锁屏背单词" value={isOpen} onChanged={this._switchLockScreen} />
              {isOpen && this._buildWordType()}
            </div>
          </KivoSingleChildScrollView>
        }
      />
    );
  }

  private _buildStartOpenPermissionGuidance() {
    const { needsFloatingWindow } = this._permission;
    return (
      <div className={styles.banner}>
        <p>{needsFloatingWindow ? '该功能需开启锁屏和悬浮窗权限' : '使用锁屏背单词需开启锁屏权限'}</p>
        <KivoGestureDetector className={styles.go} onTap={this._enterSystemSetting}>
          去开启
        </KivoGestureDetector>
      </div>
    );
  }

  private _buildWordType() {
    // If the learner's choice couldn't be loaded even once, the default is marked. A tap on it saves it.
    const defaultType = this._hasLoadFailed ? WordTypeLockScreen.WORD_RECOMMEND : null;
    const selected = this._chosenType ?? this._savedType ?? defaultType;
    return (
      <>
        <div className={styles.line} />
        <h2 className={styles.heading}>选择锁屏单词</h2>
        <div role="radiogroup" aria-label="选择锁屏单词">
          {wordTypes.map(({ type, title, eventName }) => (
            <PressedRow
              key={type}
              className={styles.type}
              role="radio"
              aria-checked={type === selected}
              onTap={() => void this._onClickWordType(type, eventName)}
            >
              {title}
              <i className={styles.mark} />
            </PressedRow>
          ))}
        </div>
        <div className={styles.line} />
        <SwitchRow
          title="同时开启查词通知栏"
          value={this.follow(isOpenNotification)}
          onChanged={(isOn) => void this._saveSwitch(isOpenNotification, isOn)}
        />
      </>
    );
  }
}
