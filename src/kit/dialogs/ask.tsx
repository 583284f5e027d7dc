import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { S } from '../texts';
import { KivoDialog, type KivoDialogProps } from './kivo-dialog';
import { showDialog } from './show-dialog';

export interface AskOptions extends Omit<KivoDialogProps, 'positiveCallBack' | 'negativeCallBack' | 'automaticPop'> {
  positive: string;
  /** Whether a tap beside the dialog closes it, with the answer false. */
  barrierDismissible?: boolean;
}

/**
 * Asks a question with two buttons. Gives true for the right one, and false for the left one, for the back key, or when
 * the page that asks is closed. A learner who has already left that page isn't asked: that gives false, too.
 */
export async function ask(
  context: BuildContext,
  { negative = S.cancel, barrierDismissible = false, ...dialog }: AskOptions,
): Promise<boolean> {
  if (PageOrTab.hasLearnerLeft(context)) return false;
  const page = routeOf(context);
  const builder = (question: BuildContext) => {
    void page?.popped.then(() => routeOf(question)?.close());
    return <KivoDialog {...dialog} negative={negative} />;
  };
  return (await showDialog<boolean>(context, { builder, barrierDismissible })) === true;
}
