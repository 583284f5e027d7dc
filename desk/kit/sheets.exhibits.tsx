import { type BottomSheetOptions, Direction, kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { CupertinoPickerKivo } from '~/kit/pickers/wheel-picker';
import { ShareDialog } from '~/kit/share/share-dialog';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import type { Gallery } from './exhibit';
import { opener } from './opener';

const counts = Array.from({ length: 40 }, (_, index) => String(index * 5));
const cardStyle = { margin: 16, padding: 20, borderRadius: 16, background: '#fff', textAlign: 'center' } as const;

function Choice({ context }: { context: BuildContext }) {
  return (
    <div style={cardStyle}>
      <h2 style={{ paddingBottom: 20 }}>每天学多少个单词？</h2>
      <div style={{ height: 200 }}>
        <CupertinoPickerKivo itemExtent={40} backgroundColor="#fff" aria-label="单词数">
          {counts.map((count) => (
            <span key={count}>{count}</span>
          ))}
        </CupertinoPickerKivo>
      </div>
      <KivoGestureDetector
        style={{ paddingTop: 20, color: 'var(--accent)' }}
        onTap={() => routeOf(context)?.close('确定')}
      >
        确定
      </KivoGestureDetector>
    </div>
  );
}

const sheet = (name: string, options: Omit<BottomSheetOptions, 'builder'> = {}, note?: string) =>
  opener(
    name,
    async (context) => {
      const result = await kivoShowModalBottomSheet<string>(context, {
        builder: (inside) => <Choice context={inside} />,
        ...options,
      });
      ToastUtil.showShortToast(result ?? '没有选择');
    },
    note,
  );

const sharedPage = {
  title: '和我一起背单词',
  description: '每天十五分钟',
  thumbUrl: 'https://kivo.example/thumb.png',
  pageUrl: 'https://kivo.example/invite',
};

export default {
  title: 'Sheets',
  exhibits: [
    sheet('Sheet', {}, 'The wheel turns under the finger; all else of the sheet pulls it down.'),
    sheet('Only the sheet itself closes it', { barrierDismissibleFlag: false, customBarrierColor: 'rgb(0 0 0 / 5%)' }),
    sheet('Not to be pulled', { enableDrag: false }),
    sheet('From the right', { direction: Direction.right, enableDrag: false }),
    opener('Share', (context) => ShareDialog.showDialog(context, sharedPage), 'In landscape it stands in the middle.'),
    opener('Share, with a heading', (context) =>
      ShareDialog.showDialog(context, { ...sharedPage, shareDialogTitle: '邀请好友组队，最多拿10倍奖学金' }),
    ),
  ],
} satisfies Gallery;
