import { afterEach, expect, test } from 'vitest';
import './theme.css';
import { run } from '~/toolkit/run';
import { show } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import { KivoCustomAppBar } from './app-bar';
import { KivoBottomButton } from './bottom-button';
import { BottomPicker } from './pickers/bottom-picker';

const giveInsets = (top: number, bottom: number) =>
  run('uncaught', () => updateWindow({ padding: { top, right: 0, bottom, left: 0 } }));

afterEach(() => giveInsets(0, 0));

const options = { leftIcon: 'mine_male_icon', leftTitle: '男', rightIcon: 'mine_female_icon', rightTitle: '女' };

test.each([
  { name: 'the app bar', widget: <KivoCustomAppBar titleText="计划" />, without: 64, within: 88 },
  { name: 'a bottom button', widget: <KivoBottomButton text="保存" onPressed={() => {}} />, without: 84, within: 106 },
  { name: 'a card', widget: <BottomPicker {...options} />, without: 144, within: 162 },
  {
    name: 'a card with bottomPadding 0',
    widget: <BottomPicker {...options} bottomPadding={0} />,
    without: 128,
    within: 128,
  },
  {
    name: 'a card with a top child',
    widget: <BottomPicker {...options} topChild="分享到" topChildHeight={60} bottomChildHeight={44} />,
    without: 204,
    within: 222,
  },
])('$name takes $without px of height, and $within px with a notch and a home bar', ({ widget, without, within }) => {
  const room = show(<div style={{ display: 'flow-root' }}>{widget}</div>).firstElementChild as HTMLElement;
  expect(room.offsetHeight).toBe(without);
  giveInsets(44, 34);
  expect(room.offsetHeight).toBe(within);
  giveInsets(0, 0);
  expect(room.offsetHeight).toBe(without);
});
