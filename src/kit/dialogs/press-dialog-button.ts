import { Timer } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';

/** Reacts to a press on a dialog's button: closes the dialog, unless `automaticPop` is false, and runs the action. */
export function pressDialogButton(
  context: BuildContext,
  action?: () => void,
  { automaticPop = true, result }: { automaticPop?: boolean; result?: unknown } = {},
): void {
  const route = routeOf(context);
  // Ignores a press while the dialog closes, which is still possible with a key.
  if (!route?.isActive) return;
  if (automaticPop) route.close(result);
  if (action) Timer.run(0, action);
}
