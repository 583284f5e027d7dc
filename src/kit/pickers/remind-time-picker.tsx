import { routeOf } from '~/toolkit/navigation/route-view';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { KivoCornflowerButton } from '../cornflower-button';
import { kivoShowModalBottomSheet } from '../dialogs/bottom-sheet';
import { S } from '../texts';
import { FootCard } from './foot-card';
import styles from './remind-time-picker.module.css';
import { TimeWheels } from './time-wheels';

/** Gets the hour and the minute in two digits each, and whether the learner has changed them. */
export type RemindTimeCallback = (isChanged: boolean, hour: string, minute: string) => void;

const twoDigits = (number: number) => String(number).padStart(2, '0');
const hours = Array.from({ length: 24 }, (_, hour) => twoDigits(hour));
const minutes = Array.from({ length: 12 }, (_, slot) => twoDigits(slot * 5));

export const KivoSettingRemindTimePicker = {
  /** Asks in a sheet for the time of the daily reminder, beginning with the present one. Only "确定" calls back. */
  showPicker(context: BuildContext, onSelected: RemindTimeCallback, time: Date): void {
    void kivoShowModalBottomSheet(context, { builder: () => <RemindTimeCard time={time} onSelected={onSelected} /> });
  },
};

class RemindTimeCard extends StatefulWidget<{ time: Date; onSelected: RemindTimeCallback }> {
  private readonly _initialHour = this.props.time.getHours();
  // The list has every fifth minute up to 55, so 58 and 59 become 55.
  private readonly _initialMinuteIndex = Math.min(Math.round(this.props.time.getMinutes() / 5), minutes.length - 1);
  private _hour = this._initialHour;
  private _minuteIndex = this._initialMinuteIndex;

  override build() {
    return (
      <FootCard className={styles.card} height={350}>
        <h2 className={styles.title}>提醒时间</h2>
        <div className={styles.wheels}>
          <TimeWheels
            hours={hours}
            minutes={minutes}
            initialHour={this._initialHour}
            initialMinuteIndex={this._initialMinuteIndex}
            onChanged={(hour, minuteIndex) => {
              this._hour = hour;
              this._minuteIndex = minuteIndex;
            }}
          />
        </div>
        <div className={styles.buttons}>
          <KivoCornflowerButton
            text={S.cancel}
            fontWeight={600}
            backgroundColor="#F1F3F6"
            textColor="#32374E"
            onPressed={() => this._close()}
          />
          <KivoCornflowerButton text="确定" fontWeight={600} onPressed={() => this._confirm()} />
        </div>
      </FootCard>
    );
  }

  private _confirm() {
    const isChanged = this._hour !== this._initialHour || this._minuteIndex !== this._initialMinuteIndex;
    this.props.onSelected(isChanged, hours[this._hour] as string, minutes[this._minuteIndex] as string);
    this._close();
  }

  private _close() {
    routeOf(this)?.close();
  }
}
