import { MineCellText, MineCellWidget } from '~/kit/mine-cell';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { Gallery } from './exhibit';

const open = () => void ToastUtil.showShortToast('opened');
const long = 'A name that is much too long for the room that a row has for it';

export default {
  title: 'Rows',
  exhibits: [
    {
      name: 'Rows of the pages about the learner',
      show: () => (
        <>
          <MineCellWidget title="Title alone" onTap={open} />
          <MineCellWidget title="With a picture" iconName="learn_empty_ic" onTap={open} />
          <MineCellWidget title="With a point" showRedPoint contentWidget={<MineCellText>未开启</MineCellText>} />
          <MineCellWidget title="With news" contentWidget={<MineCellText hasPoint>有新回复</MineCellText>} />
          <MineCellWidget title="With a long text" contentWidget={<MineCellText>{long}</MineCellText>} />
          <MineCellWidget
            title="Leads nowhere"
            showRightArrow={false}
            onTap={open}
            contentWidget={<MineCellText>Ann</MineCellText>}
          />
        </>
      ),
    },
  ],
} satisfies Gallery;
