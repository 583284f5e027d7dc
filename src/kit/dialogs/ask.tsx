import type { BuildContext } from '~/toolkit/widget';
import { S } from '../texts';
import { KivoDialog, type KivoDialogProps } from './kivo-dialog';
import { showDialog } from './show-dialog';

export interface Question extends Omit<KivoDialogProps, 'positiveCallBack' | 'negativeCallBack' | 'automaticPop'> {
  positive: string;
  /** A tap beside the dialog counts as the other answer too. */
  barrierDismissible?: boolean;
}

/** Asks something that has two answers. True is the one on the right; back counts as the other. */
export async function ask(
  context: BuildContext,
  { negative = S.cancel, barrierDismissible = false, ...dialog }: Question,
): Promise<boolean> {
  const builder = () => <KivoDialog {...dialog} negative={negative} />;
  return (await showDialog<boolean>(context, { builder, barrierDismissible })) === true;
}
