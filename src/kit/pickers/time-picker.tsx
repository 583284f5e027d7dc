import { AnimatedBox, slide } from '~/toolkit/animation/animated-box';
import { Curves } from '~/toolkit/animation/curves';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { BuildContext } from '~/toolkit/widget';
import { S } from '../texts';
import { ZhCupertinoLocalizations as labels } from '../zh-cupertino-localizations';
import styles from './time-picker.module.css';
import { TimeWheels } from './time-wheels';

const hours = Array.from({ length: 24 }, (_, hour) => labels.datePickerHour(hour));
const minutes = [0, 30].map(labels.datePickerMinute);

/** The nearest time that the wheels can show. From 23:45 on, that is 0:00 of the same day. */
export function nearestHalfHour(time: Date): Date {
  const halfHours = Math.round((time.getHours() * 60 + time.getMinutes()) / 30) % 48;
  const nearest = new Date(time);
  nearest.setHours(Math.floor(halfHours / 2), (halfHours % 2) * 30, 0, 0);
  return nearest;
}

export const KivoTimePicker = {
  /**
   * Asks for a time of the day, in half hours, in a popup at the foot of the screen. `onDateTimeChanged` gets every
   * time of the day that the wheels pass. The buttons only call back: the caller has to close the popup.
   */
  showDateTimePicker(
    context: BuildContext,
    onConfirm: (() => void) | undefined,
    onCancel: (() => void) | undefined,
    onDateTimeChanged: (time: Date) => void,
    initialDateTime: Date,
  ): void {
    const initialTime = nearestHalfHour(initialDateTime);
    const reportTime = (hour: number, halfHour: number) => {
      const time = new Date(initialTime);
      time.setHours(hour, halfHour * 30, 0, 0);
      onDateTimeChanged(time);
    };
    const popup = (
      <div className={styles.popup}>
        <div className={styles.bar}>
          <KivoGestureDetector onTap={() => onCancel?.()}>{S.cancel}</KivoGestureDetector>
          <KivoGestureDetector onTap={() => onConfirm?.()}>确定</KivoGestureDetector>
        </div>
        <div className={styles.wheels}>
          <TimeWheels
            hours={hours}
            minutes={minutes}
            loopsHours
            initialHour={initialTime.getHours()}
            initialMinuteIndex={initialTime.getMinutes() / 30}
            onChanged={reportTime}
          />
        </div>
      </div>
    );
    void Navigator.of(context)?.push(new PopupRoute({ builder: () => popup }));
  },
};

/** A popup that slides up from the foot of the screen. */
class PopupRoute extends ModalRoute {
  constructor(options: { builder: () => React.ReactNode }) {
    super({
      ...options,
      barrierDismissible: true,
      barrierColor: 'rgb(0 0 0 / 20%)',
      transitionDuration: 335,
      look: { curve: Curves.linearToEaseOut },
      transitionsBuilder: (_context, animation, _coverAnimation, child) => (
        <AnimatedBox
          className={styles.place}
          animations={[animation]}
          animate={(box) => slide(box, 1 - Curves.linearToEaseOut(animation.value), 'Y')}
        >
          {child}
        </AnimatedBox>
      ),
    });
  }
}
