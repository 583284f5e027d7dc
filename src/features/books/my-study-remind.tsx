import { NotificationPermission } from '~/kit/notification-permission';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { chooseTime } from '~/kit/pickers/choose-time';
import { Picture } from '~/kit/picture';
import { KivoCupertinoSwitch } from '~/kit/switch';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './my-study-remind.module.css';

const defaultRemindTime = '20:00';

export interface MyStudyRemindProps {
  /** Whether the plan has a daily reminder. */
  isWanted: boolean;
  /** "HH:mm", or empty. */
  remindTime: string;
}

/** The daily reminder of a plan. It is on only while the phone lets the client remind. */
export class MyStudyRemind extends LifecycleState<MyStudyRemindProps> {
  currentRemindTime = this.props.remindTime;
  private _isReminderWanted = this.props.isWanted;
  /** Whether the phone lets the client remind. True until the phone answers, so that the card doesn't grow then. */
  isAllowed = true;

  get isRemindOn(): boolean {
    return this.isAllowed && this._isReminderWanted;
  }

  override initState() {
    super.initState();
    void this._readPermission();
  }

  private async _readPermission() {
    const isAllowed = await NotificationPermission.isAllowed({ hasTimeout: false });
    this.setState(() => {
      this.isAllowed = isAllowed;
    });
  }

  override onAppResume() {
    void this._readPermission();
  }

  private _setReminderWanted(isWanted: boolean) {
    this.setState(() => {
      this._isReminderWanted = isWanted;
      if (isWanted) this.currentRemindTime ||= defaultRemindTime;
    });
  }

  private readonly _toggleReminder = () =>
    this.act(async () => {
      if (this.isRemindOn) {
        this._setReminderWanted(false);
      } else if (await NotificationPermission.request(this)) {
        this.isAllowed = true;
        this._setReminderWanted(true);
      }
    });

  private readonly _chooseTime = () =>
    chooseTime(this, this.currentRemindTime || defaultRemindTime, (time) =>
      this.setState(() => {
        this.currentRemindTime = time;
      }),
    );

  override build() {
    return (
      <section className={styles.card}>
        <div className={styles.row}>
          每日提醒
          <KivoCupertinoSwitch
            aria-label="每日提醒"
            activeColor="var(--accent)"
            value={this.isRemindOn}
            onChanged={this._toggleReminder}
          />
        </div>
        {this.isRemindOn && (
          <KivoGestureDetector className={styles.row} onTap={this._chooseTime}>
            提醒时间
            <span className={styles.time}>
              {this.currentRemindTime}
              <Picture name="grey_arr" width={8} height={12} />
            </span>
          </KivoGestureDetector>
        )}
      </section>
    );
  }
}
