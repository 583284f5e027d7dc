import { DateUtils } from '~/toolkit/date-utils';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { BuildContext } from '~/toolkit/widget';
import { KivoTimePicker } from './time-picker';

/** Asks for a time of the day, as "HH:mm", beginning with the present one. Only "确定" calls back. */
export function chooseTime(context: BuildContext, time: string, onChosen: (time: string) => void): void {
  const navigator = Navigator.of(context);
  let chosen = time;
  KivoTimePicker.showDateTimePicker(
    context,
    () => {
      navigator?.pop();
      onChosen(chosen);
    },
    () => navigator?.pop(),
    (turnedTo) => {
      chosen = DateUtils.time24Format(turnedTo);
    },
    DateUtils.time24Parse(time),
  );
}
