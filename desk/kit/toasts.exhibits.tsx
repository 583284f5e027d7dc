import { ExcitationToastDialog, ToastType } from '~/kit/toasts/excitation-toast-dialog';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { Gallery } from './exhibit';
import { opener } from './opener';

const record = (name: string, type: ToastType, content: string) =>
  opener(name, () => ToastUtil.showLongToast('', { child: <ExcitationToastDialog type={type} content={content} /> }));

export default {
  title: 'Toasts',
  exhibits: [
    opener('Short', () => ToastUtil.showShortToast('已保存')),
    opener('Long, with too long a text', () => ToastUtil.showLongToast('网络好像不太稳定，gym '.repeat(6))),
    opener('At the bottom', () => ToastUtil.showShortToast('分享成功', { position: { align: 'bottom' } })),
    opener('Success', () => ToastUtil.showShortSuccessToast('提交成功')),
    opener('Success, with too long a text', () => ToastUtil.showShortSuccessToast('你的反馈已经提交成功')),
    opener('Picture', () =>
      ToastUtil.showShortCustomToast({ picture: 'coin', text: '恭喜完成「打开推送通知」任务，\n获得100金币' }),
    ),
    opener('Loading', () => ToastUtil.showLoadingToast('加载中'), 'It stays until it is dismissed.'),
    opener('Loading, without a text', () => ToastUtil.showLoadingToast('')),
    opener('Dismiss the loading toast', () => ToastUtil.dismissLoadingToast()),
    record('Most words in a day', ToastType.WORD, '120'),
    record('Longest study time in a day', ToastType.TIME, '45'),
    record('Finished unit', ToastType.UNIT, 'CET-4===Unit 12'),
    record('Finished unit with too long a name', ToastType.UNIT, '===The unit of unusual universities'),
  ],
} satisfies Gallery;
