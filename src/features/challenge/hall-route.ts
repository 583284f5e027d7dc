import { gameHallRouteName } from '~/kit/router/route-builders';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { BuildContext } from '~/toolkit/widget';

/** Closes all pages above the game's hall. Their result, true, makes the hall show the recommended opponent again. */
export function backToHall(context: BuildContext): void {
  Navigator.of(context)?.popUntil(({ name }) => name === gameHallRouteName, true);
}
