import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { FixedExtentScrollController } from '~/toolkit/scrolling/fixed-extent-controller';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './time-wheels.module.css';
import { CupertinoPickerKivo } from './wheel-picker';

export interface TimeWheelsProps {
  hours: ReactNode[];
  minutes: ReactNode[];
  /** Where the wheels stand at first. */
  initialHour: number;
  initialMinute: number;
  /** Told of each hour or minute that comes to the middle, by its place in its list. */
  onChanged(hour: number, minute: number): void;
}

/** A wheel of hours beside a wheel of minutes. */
export class TimeWheels extends StatefulWidget<TimeWheelsProps> {
  private readonly _hour = new FixedExtentScrollController(this.props.initialHour);
  private readonly _minute = new FixedExtentScrollController(this.props.initialMinute);
  private readonly _onChanged = () => this.props.onChanged(this._hour.selectedItem, this._minute.selectedItem);

  override build() {
    const wheel = {
      itemExtent: 40,
      diameterRatio: 1.6,
      backgroundColor: '#fff',
      onSelectedItemChanged: this._onChanged,
    };
    return (
      // A tap that misses is not to close the sheet around the wheels.
      <KivoGestureDetector className={styles.wheels} excludeFromSemantics onTap={() => {}}>
        <div className={styles.hours}>
          <CupertinoPickerKivo {...wheel} aria-label="小时" scrollController={this._hour}>
            {this.props.hours}
          </CupertinoPickerKivo>
        </div>
        <div className={styles.minutes}>
          <CupertinoPickerKivo {...wheel} aria-label="分钟" scrollController={this._minute}>
            {this.props.minutes}
          </CupertinoPickerKivo>
        </div>
      </KivoGestureDetector>
    );
  }
}
