import { PermissionDialog } from '~/features/welcome/permission-dialog';
import { EyeBlinkSmallDialog } from '~/kit/dialogs/eye-blink-small-dialog';
import { InputDialog } from '~/kit/dialogs/input-dialog';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showPermissionRefuseDialog } from '~/kit/dialogs/permission-refuse-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { KivoDialogTextListPrefixType } from '~/kit/dialogs/text-list';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { Gallery } from './exhibit';
import { opener } from './opener';

const message = '学习计划会根据你的词汇量自动调整，每天只需要十五分钟。';
const say = (text: string) => () => void ToastUtil.showShortToast(text);
const negative = { negative: '取消', negativeCallBack: say('取消') };
const positive = { positive: '确定', positiveCallBack: say('确定') };
const buttons = { ...negative, ...positive };
const repeatMessage = (count: number) => Array.from({ length: count }, () => message);

const dialog = (name: string, widget: React.ReactNode, note?: string) =>
  opener(name, (context) => showDialog(context, { builder: () => widget }), note);

export default {
  title: 'Dialogs',
  exhibits: [
    dialog('Title, message, two buttons', <KivoDialog title="确定要退出吗？" message={message} {...buttons} />),
    dialog('Title alone', <KivoDialog title="退出后将不再保存本次的学习进度，确定要退出吗？" {...buttons} />),
    dialog('Bold message alone, one button', <KivoDialog message={message} messageBold {...positive} />),
    dialog('Only the left button', <KivoDialog title="提示" message={message} {...negative} />),
    dialog('Texts too long', <KivoDialog title={message.repeat(3)} message={message.repeat(6)} {...buttons} />),
    dialog(
      'Button in other colours',
      <KivoDialog title="删除词书？" {...buttons} positiveBgColor="var(--accent)" positiveTextColor="#fff" />,
    ),
    dialog(
      'Lines with links',
      <KivoDialog.textListStyle
        title="用户协议和隐私政策"
        contents={['请你务必审慎阅读《用户协议》和《隐私政策》各条款。', message, message, message, message]}
        urlLinkRanges={{
          0: [
            { start: 8, end: 14 },
            { start: 15, end: 21 },
          ],
        }}
        linkOnTaps={{ 0: [say('用户协议'), say('隐私政策')] }}
        negative="不同意"
        positive="同意"
      />,
      'A long body scrolls, and fades at its end until that is near.',
    ),
    dialog(
      'Numbered lines without a title',
      <KivoDialog.textListStyle
        contents={repeatMessage(8)}
        prefixTypes={repeatMessage(8).map(() => KivoDialogTextListPrefixType.number)}
        {...positive}
      />,
    ),
    dialog('Blurred background', <KivoDialog title="休息一下" message={message} blur {...positive} />),
    dialog('A tap on the card closes it', <KivoDialog title="提示" message={message} dismissOnTouchContentArea />),
    opener('A tap beside it closes it', (context) =>
      showDialog(context, {
        barrierDismissible: true,
        builder: () => <KivoDialog title="提示" message={message} {...positive} />,
      }),
    ),
    opener('Asks for a short text', async (context) =>
      ToastUtil.showShortToast((await InputDialog.show(context)) ?? 'none'),
    ),
    opener('Refused permission', (context) =>
      showPermissionRefuseDialog(context, '请在设备的"设置-隐私-相机"选项中，允许访问您的相机'),
    ),
    opener('Mascot, as a sheet', (context) =>
      EyeBlinkSmallDialog.showEyeBlinkDialog(context, {
        title: '根据你最新的词汇量，已自动为你调整AI单词书的待学内容哦～',
        positiveButtonText: '我知道啦',
      }),
    ),
    opener('Notifications, asked for gently', (context) =>
      PermissionDialog.showPermissionDialogForAiBook(context, {
        negativeListener: say('暂时不用'),
        positiveListener: say('开启提醒'),
      }),
    ),
    opener('Mascot, as a dialog with two buttons', (context) =>
      EyeBlinkSmallDialog.showEyeBlinkDialog(context, {
        bottomSheetStyle: false,
        title: '要换一本单词书吗？',
        positiveButtonText: '换一本',
        positiveListener: say('换一本'),
        negativeButtonText: '以后再说',
        negativeListener: say('以后再说'),
      }),
    ),
  ],
} satisfies Gallery;
