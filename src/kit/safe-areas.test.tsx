import { afterEach, expect, test } from 'vitest';
import './theme.css';
import { run } from '~/toolkit/run';
import { show } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import { KivoCustomAppBar } from './app-bar';
import { KivoBottomButton } from './bottom-button';
import { BottomPicker } from './pickers/bottom-picker';

const setInsets = (top: number, bottom: number) =>
  run('uncaught', () => updateWindow({ padding: { top, right: 0, bottom, left: 0 } }));

afterEach(() => setInsets(0, 0));

const options = { leftIcon: 'mine_male_icon', leftTitle: '男', rightIcon: 'mine_female_icon', rightTitle: '女' };

test.each([
  ['the app bar', 64, 88, { widget: <KivoCustomAppBar titleText="计划" /> }],
  ['a bottom button', 84, 106, { widget: <KivoBottomButton text="保存" onPressed={() => {}} /> }],
  ['a picker', 144, 162, { widget: <BottomPicker {...options} /> }],
  ['a picker with bottomPadding 0', 128, 128, { widget: <BottomPicker {...options} bottomPadding={0} /> }],
  [
    'a picker with a top child',
    204,
    222,
    { widget: <BottomPicker {...options} topChild="分享到" topChildHeight={60} bottomChildHeight={44} /> },
  ],
])('%s takes %i px of height, and %i px with a notch and a home bar', (_, height, heightWithInsets, { widget }) => {
  const element = show(<div style={{ display: 'flow-root' }}>{widget}</div>).firstElementChild as HTMLElement;
  expect(element.offsetHeight).toBe(height);
  setInsets(44, 34);
  expect(element.offsetHeight).toBe(heightWithInsets);
  setInsets(0, 0);
  expect(element.offsetHeight).toBe(height);
});
