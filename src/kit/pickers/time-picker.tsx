import { AnimatedBox } from '~/toolkit/animation/animated-box';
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

export const KivoTimePicker = {
  /**
   * Asks for a time of the day, in half hours, in a popup at the foot of the screen. It reports each time that the
   * wheels come by; its buttons only call back, so whoever opened it closes it.
   */
  showDateTimePicker(
    context: BuildContext,
    onConfirm: (() => void) | undefined,
    onCancel: (() => void) | undefined,
    onDateTimeChanged: (time: Date) => void,
    initialDateTime: Date,
  ): void {
    const nearest = Math.round((initialDateTime.getHours() * 60 + initialDateTime.getMinutes()) / 30) % 48;
    const report = (hour: number, half: number) => {
      const time = new Date(initialDateTime);
      time.setHours(hour, half * 30, 0, 0);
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
            initialHour={Math.floor(nearest / 2)}
            initialMinute={nearest % 2}
            onChanged={report}
          />
        </div>
      </div>
    );
    void Navigator.of(context)?.push(new PopupRoute({ builder: () => popup }));
  },
};

/** Comes up from the foot of the screen by its own height. */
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
          animate={({ style }) => {
            style.transform = `translateY(${(1 - Curves.linearToEaseOut(animation.value)) * 100}%)`;
          }}
        >
          {child}
        </AnimatedBox>
      ),
    });
  }
}
