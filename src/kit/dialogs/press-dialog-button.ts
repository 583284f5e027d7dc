import { Timer } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';

/** What a dialog's button does: it closes the dialog that it lies in, and its action runs once that is gone. */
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
