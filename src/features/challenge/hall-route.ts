import { gameHallRouteName } from '~/kit/router/route-builders';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { BuildContext } from '~/toolkit/widget';

/** Closes all that lies over the game's hall, which is told by it that there was a round, and loads anew. */
export function backToHall(context: BuildContext): void {
  Navigator.of(context)?.popUntil(({ name }) => name === gameHallRouteName, true);
}
