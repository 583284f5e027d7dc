import { Place } from '~/toolkit/navigation/place';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { S } from '../texts';
import { KivoDialog, type KivoDialogProps } from './kivo-dialog';
import { showDialog } from './show-dialog';

export interface Question extends Omit<KivoDialogProps, 'positiveCallBack' | 'negativeCallBack' | 'automaticPop'> {
  positive: string;
  /** A tap beside the dialog counts as the other answer too. */
  barrierDismissible?: boolean;
}

/**
 * Asks something that has two answers. True is the one on the right; back counts as the other, and so does the end of the
 * page that asks. Who has gone on to another page isn't asked any more.
 */
export async function ask(
  context: BuildContext,
  { negative = S.cancel, barrierDismissible = false, ...dialog }: Question,
): Promise<boolean> {
  if (Place.isLeft(context)) return false;
  const page = routeOf(context);
  const builder = (question: BuildContext) => {
    void page?.popped.then(() => routeOf(question)?.close());
    return <KivoDialog {...dialog} negative={negative} />;
  };
  return (await showDialog<boolean>(context, { builder, barrierDismissible })) === true;
}
