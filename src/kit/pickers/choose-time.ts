import { DateUtils } from '~/toolkit/date-utils';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { BuildContext } from '~/toolkit/widget';
import { KivoTimePicker, nearestHalfHour } from './time-picker';

/** Asks for a half hour of the day ("HH:mm"), beginning with the one nearest to `time`. Only "确定" calls back. */
export function chooseTime(context: BuildContext, time: string, onChosen: (time: string) => void): void {
  const initialTime = nearestHalfHour(DateUtils.time24Parse(time));
  let chosenTime = DateUtils.time24Format(initialTime);
  KivoTimePicker.showDateTimePicker(
    context,
    () => {
      // Ignores a press while the popup closes, which is still possible with a key or a second finger.
      if (!popup?.isActive) return;
      popup.close();
      onChosen(chosenTime);
    },
    () => popup?.close(),
    (turnedTo) => {
      chosenTime = DateUtils.time24Format(turnedTo);
    },
    initialTime,
  );
  const popup = Navigator.of(context)?.currentRoute;
}
