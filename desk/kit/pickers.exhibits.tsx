import { useState } from 'react';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { BottomPicker } from '~/kit/pickers/bottom-picker';
import { KivoDoubleRowPicker } from '~/kit/pickers/double-row-picker';
import { ImagePickerWidget } from '~/kit/pickers/image-picker';
import { KivoSettingRemindTimePicker } from '~/kit/pickers/remind-time-picker';
import { KivoTimePicker } from '~/kit/pickers/time-picker';
import { CupertinoPickerKivo } from '~/kit/pickers/wheel-picker';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { DateUtils } from '~/toolkit/date-utils';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { Gallery } from './exhibit';
import { opener } from './opener';

const words = ['apple', 'bridge', 'candle', 'desert', 'engine', 'forest', 'garden', 'harbour', 'island', 'jungle'];
const numbers = Array.from({ length: 100 }, (_, number) => String(number));

function Wheel({ items = numbers, ...look }: { items?: string[]; looping?: boolean; backgroundColor?: string }) {
  const [chosen, choose] = useState(0);
  return (
    <>
      <p style={{ padding: 8, textAlign: 'center' }}>{items[chosen]}</p>
      <div style={{ height: 210 }}>
        <CupertinoPickerKivo
          aria-label="Word"
          itemExtent={40}
          diameterRatio={1.6}
          backgroundColor="#fff"
          onSelectedItemChanged={choose}
          {...look}
        >
          {items.map((item) => (
            <span key={item} style={{ fontSize: 22, textAlign: 'center' }}>
              {item}
            </span>
          ))}
        </CupertinoPickerKivo>
      </div>
    </>
  );
}

const wordsADay = [5, 10, 15, 20, 30, 40, 50, 75, 100];

function PlanPicker() {
  const [chosen, choose] = useState(3);
  return (
    <KivoDoubleRowPicker
      aria-label="每日单词数和天数"
      initialIndex={chosen}
      leftNumbers={wordsADay}
      rightNumbers={wordsADay.map((words) => Math.ceil(3000 / words))}
      listener={choose}
    />
  );
}

export default {
  title: 'Pickers',
  exhibits: [
    opener('Remind time picker, from 08:57', (context) =>
      KivoSettingRemindTimePicker.showPicker(
        context,
        (isChanged, hour, minute) =>
          ToastUtil.showShortToast(`${hour}:${minute} ${isChanged ? 'changed' : 'unchanged'}`),
        new Date(2024, 0, 1, 8, 57),
      ),
    ),
    opener('Time picker, from 07:30', (context) => {
      let chosen = new Date(2024, 0, 1, 7, 30);
      KivoTimePicker.showDateTimePicker(
        context,
        () => {
          Navigator.of(context)?.pop();
          ToastUtil.showShortToast(DateUtils.time24Format(chosen));
        },
        () => Navigator.of(context)?.pop(),
        (time) => {
          chosen = time;
        },
        chosen,
      );
    }),
    opener('Image picker', (context) =>
      kivoShowModalBottomSheet(context, {
        builder: () => (
          <ImagePickerWidget
            onImage={(file) => ToastUtil.showShortToast(file ? `${file.name}, ${file.size} B` : 'none')}
          />
        ),
      }),
    ),
    opener('Bottom picker in a sheet', (context) =>
      kivoShowModalBottomSheet(context, {
        builder: () => (
          <BottomPicker
            leftIcon="mine_male_icon"
            leftTitle="男"
            rightIcon="mine_female_icon"
            rightTitle="女"
            onLeftTab={() => ToastUtil.showShortToast('男')}
            onRightTab={() => ToastUtil.showShortToast('女')}
          />
        ),
      }),
    ),
    {
      name: 'Bottom picker with something above and below',
      show: () => (
        <div style={{ padding: '16px 0 0', backgroundColor: 'var(--grey)' }}>
          <BottomPicker
            leftIcon="wx_moments"
            leftTitle="朋友圈"
            rightIcon="wx_friend"
            rightTitle="微信"
            topChild={<h3 style={{ paddingTop: 20, textAlign: 'center' }}>分享到</h3>}
            topChildHeight={48}
            bottomChild={<p style={{ padding: 12, textAlign: 'center' }}>取消</p>}
            bottomChildHeight={44}
          />
        </div>
      ),
    },
    { name: 'Double-row picker', show: () => <PlanPicker /> },
    { name: 'Wheel', note: 'What stands above it is the item that it reports.', show: () => <Wheel /> },
    { name: 'Wheel without an end', show: () => <Wheel items={words} looping /> },
    { name: 'Wheel in its own grey', show: () => <Wheel items={words} backgroundColor="#D2D4DB" /> },
    {
      name: 'Wheel that lets its ground show',
      dark: true,
      show: () => <Wheel items={words} backgroundColor="rgb(var(--accent-rgb) / 40%)" />,
    },
    { name: 'Empty wheel', show: () => <Wheel items={[]} /> },
  ],
} satisfies Gallery;
