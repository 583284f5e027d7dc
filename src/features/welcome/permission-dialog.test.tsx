import { expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import '~/kit/theme.css';
import { pageRoute } from '~/kit/router/route-builders';
import { Navigator } from '~/toolkit/navigation/navigator';
import { middle, show, tap, until } from '~/toolkit/touch.testing';
import { PermissionDialog } from './permission-dialog';

test('the AI book’s permission dialog gives the answer once it is closed, and none after the back key', async () => {
  RecordingHost.install();
  let navigator!: Navigator;
  const box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => pageRoute('page')}
    />,
  );
  const log: string[] = [];
  const openDialog = async () => {
    void PermissionDialog.showPermissionDialogForAiBook(navigator, {
      negativeListener: () => log.push('refused'),
      positiveListener: () => log.push('allowed'),
    }).then(() => log.push('closed'));
    await until(() => navigator.currentRoute?.animation.status === 'completed');
  };

  await openDialog();
  await navigator.maybePop();
  await until(() => log.length === 1);
  for (const [answer, text] of [
    ['allowed', '立即开启提醒'],
    ['refused', '暂时不用，谢谢'],
  ]) {
    await openDialog();
    await tap(...middle([...box.querySelectorAll('*')].findLast((each) => each.textContent === text) ?? null));
    await until(() => log.at(-1) === answer);
  }
  expect(log).toEqual(['closed', 'closed', 'allowed', 'closed', 'refused']);
});
