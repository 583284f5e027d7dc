import { afterEach, beforeEach, expect, test } from 'vitest';
import { Setting } from '~/data/setting';
import { MinePage } from '~/features/mine/mine-page';
import { MineProfilePage } from '~/features/mine/mine-profile-page';
import { HomeTab, HomeTabNotifier } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { until } from '~/toolkit/touch.testing';
import { DeskClient } from '~desk/client.testing';
import { HomeTabBar } from './home-tab-bar';
import { routeTable } from './route-table';

const openers = {
  查词: <HomeTabBar selected={HomeTab.learn} onTapDown={() => {}} onTap={() => {}} />,
  邀请码: <MinePage homeTabNotifier={new HomeTabNotifier()} />,
  昵称: <MineProfilePage />,
  手机号: <MineProfilePage />,
};

/** The keyboard that an iPhone would open: the `inputMode` of the field that has the focus when a touch ends. */
let keyboard: string | null;
/** Whether the focus has come from another field, so that the keyboard stays. */
let isFocusHandedOn: boolean;

const focusedField = () => (document.activeElement instanceof HTMLInputElement ? document.activeElement : null);
const noteKeyboard = () => {
  keyboard = focusedField()?.inputMode || null;
};
const noteFocus = ({ relatedTarget }: FocusEvent) => {
  isFocusHandedOn = relatedTarget instanceof HTMLInputElement;
};

beforeEach(() => {
  addEventListener('pointerup', noteKeyboard);
  addEventListener('focusin', noteFocus);
});

afterEach(() => {
  removeEventListener('pointerup', noteKeyboard);
  removeEventListener('focusin', noteFocus);
});

async function start(platform: 'android' | 'ios', opener: keyof typeof openers): Promise<DeskClient> {
  const client = await DeskClient.start({ platform });
  const router = { homePage: () => null, notFoundAddress: async () => '', bindInvite: async () => {} };
  KivoRouter.init({ ...router, pages: routeTable });
  // An iPhone hides invitations until it is known that the app store isn't reviewing a release.
  await Setting.instance.getAppStoreInReview();
  await client.show(openers[opener]);
  return client;
}

test.each([
  ['ios', '查词', 'the keyboard for text', 'text', '请输入要查询或翻译的内容'],
  ['ios', '邀请码', 'the keyboard for text', 'text', '邀请码'],
  ['ios', '昵称', 'the keyboard for text', 'text', '名称'],
  ['ios', '手机号', 'the keyboard for phone numbers', 'tel', '手机号'],
  ['android', '手机号', 'no keyboard', null, '手机号'],
] as const)('on %s, a tap on “%s” opens %s before the field is there', async (platform, name, _, opened, field) => {
  const client = await start(platform, name);
  await client.press(name);
  expect(keyboard).toBe(opened);
  await until(() => focusedField()?.ariaLabel === field);
  expect(isFocusHandedOn).toBe(platform === 'ios');
});

test('the keyboard closes if the opened page has no field', async () => {
  const client = await start('ios', '邀请码');
  await client.desk.setScenario('GetMyInviteInfo', { showInputInvitePage: 0 });
  await client.press('邀请码');
  expect(keyboard).toBe('text');
  await client.see('发送给好友，获得邀请奖励');
  await until(() => !focusedField());
});
