import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { FixedExtentScrollController } from '~/toolkit/scrolling/fixed-extent-controller';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './time-wheels.module.css';
import { CupertinoPickerKivo } from './wheel-picker';

export interface TimeWheelsProps {
  hours: ReactNode[];
  minutes: ReactNode[];
  initialHour: number;
  initialMinuteIndex: number;
  /** After the last hour comes the first again. */
  loopsHours?: boolean;
  /** Gets the indexes of the hour and the minute in the middle whenever one changes, also while a wheel still turns. */
  onChanged(hour: number, minuteIndex: number): void;
}

const look = { itemExtent: 40, diameterRatio: 1.6, backgroundColor: '#fff' };

/** A wheel of hours beside a wheel of minutes. */
export class TimeWheels extends StatefulWidget<TimeWheelsProps> {
  private _hour = this.props.initialHour;
  private _minuteIndex = this.props.initialMinuteIndex;
  private readonly _hourController = new FixedExtentScrollController(this._hour);
  private readonly _minuteController = new FixedExtentScrollController(this._minuteIndex);

  private _choose(hour: number, minuteIndex: number) {
    this._hour = hour;
    this._minuteIndex = minuteIndex;
    this.props.onChanged(hour, minuteIndex);
  }

  override build() {
    return (
      // Takes the taps on the wheels, which would else close a bottom sheet around them.
      <KivoGestureDetector className={styles.wheels} excludeFromSemantics onTap={() => {}}>
        <div className={styles.hours}>
          <CupertinoPickerKivo
            {...look}
            aria-label="小时"
            looping={this.props.loopsHours ?? false}
            scrollController={this._hourController}
            onSelectedItemChanged={(hour) => this._choose(hour, this._minuteIndex)}
          >
            {this.props.hours}
          </CupertinoPickerKivo>
        </div>
        <div className={styles.minutes}>
          <CupertinoPickerKivo
            {...look}
            aria-label="分钟"
            scrollController={this._minuteController}
            onSelectedItemChanged={(minuteIndex) => this._choose(this._hour, minuteIndex)}
          >
            {this.props.minutes}
          </CupertinoPickerKivo>
        </div>
      </KivoGestureDetector>
    );
  }
}
