import { ChivoxHelper } from '~/host/chivox';
import type { BuildContext } from '~/toolkit/widget';
import { ask } from './ask';

export async function showPermissionRefuseDialog(context: BuildContext, title: string): Promise<void> {
  if (await ask(context, { title, negative: '暂时不用', positive: '去设置' }))
    await ChivoxHelper.openPermissionSetting();
}
