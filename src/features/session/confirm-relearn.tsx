import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { S } from '~/kit/texts';
import type { BuildContext } from '~/toolkit/widget';

/** Asks before what was learned begins anew. */
export function confirmRelearn(context: BuildContext, what: '词书' | '单元', onConfirmed: () => void): void {
  void showDialog(context, {
    builder: () => (
      <KivoDialog
        title={`将恢复${what}至初始状态，但单词的掌握度会被保留。确定再学一遍？`}
        negative={S.cancel}
        positive="确定"
        positiveCallBack={onConfirmed}
      />
    ),
  });
}
