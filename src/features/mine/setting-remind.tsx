import { type RespOfGetUserMeta, StudyRemind } from '~/data/messages';
import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { UserMeta } from '~/data/user-meta';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { MineCellText, MineCellWidget } from '~/kit/mine-cell';
import { NotificationPermission } from '~/kit/notification-permission';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { load } from '~/kit/pages/load';
import { KivoSettingRemindTimePicker } from '~/kit/pickers/remind-time-picker';
import { SwitchRow } from '~/kit/switch-row';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { DateUtils } from '~/toolkit/date-utils';

const defaultRemindTime = '10:00';

/** The time of the reminder that was last saved on this phone. */
const lastRemindTime = new Preference<string>(SpKeys.remindTime, defaultRemindTime);

/** The switch and the time of the daily reminder, which is on only while the phone lets it through. */
export class SettingRemind extends LifecycleState<{ meta: RespOfGetUserMeta }> {
  private _isReminderWanted = false;
  /** The time of the reminder. If it is empty, `lastRemindTime` counts. */
  private _remindTime = '';
  /** Whether the phone lets reminders through. True until it answers, so that the row for the time shows at once. */
  private _isAllowed = true;

  override initState() {
    super.initState();
    this._readMeta();
    void this._readPermission();
  }

  override didUpdateWidget(old: { meta: RespOfGetUserMeta }) {
    if (old.meta !== this.props.meta) this._readMeta();
  }

  override onAppResume() {
    void this._readPermission();
  }

  private _readMeta() {
    const { remindSetting, remindTime } = this.props.meta;
    this._isReminderWanted = remindSetting === StudyRemind.HasStudyRemind;
    this._remindTime = remindTime;
  }

  get currentRemindTime(): string {
    return readTime(this._remindTime || this.follow(lastRemindTime));
  }

  private async _readPermission() {
    const isAllowed = await NotificationPermission.isAllowed({ hasTimeout: false });
    this.setState(() => {
      this._isAllowed = isAllowed;
    });
  }

  private readonly _onSwitchTab = async (isOn: boolean) => {
    if (isOn && !(await this.act(() => NotificationPermission.request(this)))) return;
    this._isAllowed ||= isOn;
    AppLogUtil.onEventV3('click_button', { button_type: 'study_remind', select_type: isOn ? 'open' : 'close' });
    await this._submitSettingChange(isOn);
  };

  private readonly _chooseTime = () =>
    KivoSettingRemindTimePicker.showPicker(
      this,
      (_isChanged, hour, minute) => void this._submitSettingChange(this._isReminderWanted, `${hour}:${minute}`),
      DateUtils.time24Parse(this.currentRemindTime),
    );

  private async _submitSettingChange(isOn: boolean, chosenTime = '') {
    const remindTime = isOn ? chosenTime || this.currentRemindTime : '';
    const { failure } = await ToastUtil.showLoadingWhile(this, load(UserMeta.save('remindTime', remindTime)));
    if (failure) {
      ToastUtil.showShortToast(failure.message);
      return;
    }
    // Reads the current time only now: another one may have been saved meanwhile.
    const time = chosenTime || this.currentRemindTime;
    this.setState(() => {
      this._isReminderWanted = isOn;
      this._remindTime = time;
    });
    void lastRemindTime.save(time);
  }

  override build() {
    const isOn = this._isReminderWanted && this._isAllowed;
    return (
      <>
        <SwitchRow title="每日学习提醒" value={isOn} onChanged={this._onSwitchTab} />
        {isOn && (
          <MineCellWidget
            title="提醒时间"
            contentWidget={<MineCellText>{this.currentRemindTime}</MineCellText>}
            onTap={this._chooseTime}
          />
        )}
      </>
    );
  }
}

function readTime(text: string): string {
  try {
    return DateUtils.time24Format(DateUtils.time24Parse(text));
  } catch (error) {
    Alog.error('mineSetting', `remindTime init error\nremindTime: ${text}\n${error}`);
    return defaultRemindTime;
  }
}
