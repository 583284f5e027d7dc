import { MineCellText, MineCellWidget } from '~/kit/mine-cell';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { Gallery } from './exhibit';

const sayOpened = () => void ToastUtil.showShortToast('opened');
const longText = 'A name that is much too long for the room that a row has for it';

export default {
  title: 'Rows',
  exhibits: [
    {
      name: 'Rows of the pages about the learner',
      show: () => (
        <>
          <MineCellWidget title="Title alone" onTap={sayOpened} />
          <MineCellWidget title="With a picture" iconName="learn_empty_ic" onTap={sayOpened} />
          <MineCellWidget title="With a point" showRedPoint contentWidget={<MineCellText>未开启</MineCellText>} />
          <MineCellWidget title="With news" contentWidget={<MineCellText hasPoint>有新回复</MineCellText>} />
          <MineCellWidget title="With a long text" contentWidget={<MineCellText>{longText}</MineCellText>} />
          <MineCellWidget
            title="Leads nowhere"
            showRightArrow={false}
            onTap={sayOpened}
            contentWidget={<MineCellText>Ann</MineCellText>}
          />
        </>
      ),
    },
  ],
} satisfies Gallery;
