import { expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { Signal } from '~/toolkit/signal';
import { press, show, until } from '~/toolkit/touch.testing';
import { OKToast } from '../toasts/ok-toast';
import { ShareDialog } from './share-dialog';

const page = { title: 'Kivo', description: 'Words', thumbUrl: 'thumb~1.png', pageUrl: 'https://kivo.example' };
const sharedContent = { contentType: 4, title: 'Kivo', summary: 'Words', imgUrl: 'thumb~1.png', webUrl: page.pageUrl };

test.each([
  ['success if sharing has worked', '微信', { ...sharedContent, shareType: 0 }, 'wechat', true, '分享成功'],
  [
    'failure if sharing ends with an error',
    '朋友圈',
    { ...sharedContent, shareType: 1 },
    'moment',
    new Error('refused'),
    '分享失败',
  ],
  ['failure if the host reports one', '微信', { ...sharedContent, shareType: 0 }, 'wechat', false, '分享失败'],
  ['success if the host’s answer is empty', '微信', { ...sharedContent, shareType: 0 }, 'wechat', null, '分享成功'],
])('after the share sheet has closed, a toast reports %s', async (...row) => {
  const [, target, sent, platform, answer, outcome] = row;
  const host = RecordingHost.install();
  const answerSignal = new Signal();
  host.answers['share do_share'] = async () => {
    await answerSignal.reached;
    if (answer instanceof Error) throw answer;
    return answer;
  };
  let navigator!: Navigator;
  const box = show(
    <OKToast>
      <Navigator
        ref={(widget) => {
          if (widget) navigator = widget;
        }}
        initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'page' })}
      />
    </OKToast>,
  );
  const log: string[] = [];
  const options = { ...page, logParams: { content_type: 'clock', platform: '?' }, callback: () => log.push('called') };
  void ShareDialog.showDialog(navigator, options).then(() => log.push('closed'));
  await press(() => [...box.querySelectorAll('[role=button]')].find((e) => e.textContent === target) ?? null);
  await until(() => log.length && host.argumentsOf('applog onEventV3').length);
  expect(log).toEqual(['closed']);
  expect(host.argumentsOf('share do_share')).toEqual([sent]);
  const extJsonStr = JSON.stringify({ content_type: 'clock', platform });
  expect(host.argumentsOf('applog onEventV3')).toEqual([{ event: 'share_to_platform', extJsonStr }]);
  answerSignal.complete();
  await until(() => log.length === 2 && box.querySelector('[aria-live]')?.textContent === outcome);
  expect(log).toEqual(['closed', 'called']);
});
