import { ChivoxHelper } from '~/host/chivox';
import type { BuildContext } from '~/toolkit/widget';
import { KivoDialog } from './kivo-dialog';
import { showDialog } from './show-dialog';

/** Tells that the system refused a permission, and shows the way to its settings. */
export function showPermissionRefuseDialog(context: BuildContext, title: string): void {
  void showDialog(context, {
    builder: () => (
      <KivoDialog
        title={title}
        negative="暂时不用"
        positive="去设置"
        positiveCallBack={() => void ChivoxHelper.openPermissionSetting()}
      />
    ),
  });
}
