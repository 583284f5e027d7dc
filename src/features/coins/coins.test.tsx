import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import type { Operations } from '~/data/operations';
import { SpUtil } from '~/data/preferences';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { User } from '~/data/user';
import { Wschannel } from '~/host/wschannel';
import { untilStill } from '~/kit/rest.testing';
import { HomeTab, HomeTabNotifier, HomeTabScope } from '~/kit/router/home-tabs';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock, delay } from '~/toolkit/clock';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { middle, moveAsInLife, placeToPress, tap, tapHastily, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { DeskClient } from '~desk/client.testing';
import { request } from '~desk/host/internet';
import { FirstInvitationDialogData } from '../invites/first-invitation-dialog-data';
import { MessageManager } from '../push/message-manager';
import { WsChannelManager } from '../push/ws-channel-manager';
import { GetCoin } from '../session/get-coin';
import { CoinProductRedeemPage } from './coin-product-redeem-page';
import { MyCoinDetailPage } from './my-coin-detail-page';
import { MyCoinPage } from './my-coin-page';
import { MyCoinWithdrawalPage } from './my-coin-withdrawal-page';
import { RootSellPage } from './root-sell-page';
import { withdrawalClosed } from './withdrawal';

let client: DeskClient;
let tab: HomeTabNotifier;

/** An answer that gets lost on its way, though the service has done what it was asked. */
const lostOnce = [{ $sample: true, $status: 500 }];

const coinTotals = () => client.desk.coinTotals();
const balanceShown = () =>
  Number(client.find('我的奖学金')?.parentElement?.nextElementSibling?.textContent.match(/\d+/));

/** Waits until the wallet shows a balance, and the service has the same one. */
async function expectBalance(coins: number) {
  await expect.poll(balanceShown).toBe(coins);
  await expect.poll(coinTotals).toMatchObject({ balance: coins });
}

async function showWallet() {
  tab = new HomeTabNotifier();
  tab.value = HomeTab.scholarship;
  await client.show(
    <HomeTabScope tab={HomeTab.scholarship} homeTabNotifier={tab}>
      <MyCoinPage homeTabNotifier={tab} />
    </HomeTabScope>,
  );
  await client.see('任务中心');
}

/** Scrolls the wallet until something is near the middle of the window. */
async function scrollTo(name: string) {
  await until(() => {
    const element = client.find(name);
    const distance = (element?.getBoundingClientRect().top ?? 1000) - 400;
    const event = { deltaY: distance, bubbles: true, cancelable: true };
    client.find('任务中心')?.dispatchEvent(new WheelEvent('wheel', event));
    return element && Math.abs(distance) < 200;
  });
}

/** Leaves the wallet for the first tab, and comes back after some seconds. */
function comeBackAfter(seconds: number) {
  tab.value = HomeTab.learn;
  client.desk.set({ clock: clock.now() + seconds * 1000 });
  tab.value = HomeTab.scholarship;
}

async function pressTwice(name: string) {
  const place = await placeToPress(() => client.find(name));
  await tap(...place);
  await tapHastily(...place);
}

async function pressTask(title: string) {
  await scrollTo(title);
  await client.press(() => client.find(title)?.closest('section > div')?.querySelector('[role=button]') ?? null);
}

beforeEach(async () => {
  client = await DeskClient.start({ notificationPermission: 0 });
  client.pages = {
    '//coin_product_redeem': (params) => <CoinProductRedeemPage bundle={new SmartBundle(params)} />,
    '//coin_withdrawal': (params) => <MyCoinWithdrawalPage bundle={new SmartBundle(params)} />,
    '//root_sell_page': (params) => <RootSellPage bundle={new SmartBundle(params)} />,
  };
});

test('the task of allowing notifications is paid, also if its first report is refused', async () => {
  await showWallet();
  await pressTask('打开推送通知');
  await until(() => client.desk.phone.visiting.value);
  await client.desk.setScenario('UpdateScholarshipTask', [{ errNo: 5, errTips: '稍后再来' }]);
  client.desk.set({ notificationPermission: 1 });
  client.desk.resume();
  await client.see('稍后再来');
  await until(() => client.countRequests('GetProductList') === 2);
  await expectBalance(5000);
  comeBackAfter(60);
  await client.see('恭喜完成「打开推送通知」任务，\n获得100奖学金~');
  await expectBalance(5100);
});

test('a guest who taps a task gets to its page after signing in, and is paid for the visit', async () => {
  await client.signOut();
  client.pages['//login'] = () => <button type="button">sign in</button>;
  await showWallet();
  await client.see('登录查看');
  await pressTask('奖学金怎么用');
  await client.see('sign in');
  await client.signIn();
  client.navigator.pop(true);
  await client.see('//webview');
  expect(client.opened.filter(([route]) => route === '//webview')).toHaveLength(1);
  client.navigator.pop();
  await expectBalance(5020);
  await pressTask('我们的设计理念');
  await client.see('//webview');
  await request(client.desk.phone, '/c/design_philosophy?task=11');
  client.navigator.pop();
  await expectBalance(5108);
});

test('a guest is led on to the task even if the wallet has loaded before the sign-in page closes', async () => {
  await client.signOut();
  client.pages['//login'] = () => <button type="button">sign in</button>;
  await showWallet();
  await pressTask('添加昵称和头像');
  await client.see('sign in');
  await client.signIn();
  await expectBalance(5000);
  client.navigator.pop(true);
  await client.see('//profile');
});

test('if the learner is clocked in while the wallet is open, the wallet shows the new balance', async () => {
  await showWallet();
  await expectBalance(5000);
  await GetCoin.clockIn();
  await expectBalance(5160);
});

test('after half a minute on another tab, the wallet loads once, even if its data has also changed', async () => {
  await showWallet();
  let loads = client.countRequests('GetProductList');
  const expectOneMore = async () => {
    loads++;
    await until(() => client.countRequests('GetProductList') >= loads);
    await delay(300);
    expect(client.countRequests('GetProductList')).toBe(loads);
  };
  comeBackAfter(20);
  comeBackAfter(31);
  await expectOneMore();
  serviceChanges.coins.notifyListeners();
  await expectOneMore();
  serviceChanges.days.notifyListeners();
  comeBackAfter(31);
  await expectOneMore();
});

test('allowing notifications without a tap on the task for it pays nothing, and removes the task', async () => {
  await showWallet();
  await client.see('打开推送通知');
  lifecycle.value = 'paused';
  client.desk.set({ notificationPermission: 1 });
  lifecycle.value = 'resumed';
  await client.seeNoMore('打开推送通知');
  await until(() => client.countRequests('UpdateScholarshipTask') === 1);
  await delay(500);
  expect(client.countRequests('GetProductList')).toBe(1);
  await expectBalance(5000);
});

test('when an invited friend joins, the open page shows the new coins after one load', async () => {
  WsChannelManager.instance.init();
  onTestFinished(() => WsChannelManager.instance.dispose());
  await until(() => Wschannel.instance.isConnected());
  // Opens the database of messages beforehand. The first time takes long on a busy machine, and a message changes the
  // page only once it is stored.
  await MessageManager.getInstance();
  await showWallet();
  let balance = 5000;
  const friendComes = async (shown: (balance: number) => string, loaded: keyof Operations) => {
    await client.see(shown(balance));
    const loads = client.countRequests(loaded);
    await client.desk.setScenario('a friend has come');
    balance += 2000;
    await client.see(shown(balance));
    await delay(300);
    expect(client.countRequests(loaded)).toBe(loads + 1);
  };
  await friendComes(String, 'GetProductList');
  client.open(<MyCoinWithdrawalPage bundle={new SmartBundle({})} />);
  await client.see('当前奖学金');
  await friendComes(String, 'PrepareWithdraw');
  client.navigator.pop();
  client.open(<RootSellPage bundle={new SmartBundle({})} />);
  await client.press('立即使用');
  await friendComes((coins) => `奖学金余额：${coins}`, 'GetProductList');
  await client.press('关闭');
  client.navigator.pop();
  client.open(<MyCoinDetailPage />);
  const friendCount = () => client.text.split('邀请好友').length;
  await client.see('支出');
  await until(() => friendCount() > 1);
  const [before, loads] = [friendCount(), client.countRequests('GetRevenueList')];
  await client.desk.setScenario('a friend has come');
  await until(() => friendCount() > before);
  expect(client.countRequests('GetRevenueList')).toBe(loads + 1);
});

test('a gift that was too dear can be ordered once an invited friend joins, and the typed address stays', async () => {
  await client.desk.setScenario('few coins');
  client.open(<CoinProductRedeemPage bundle={new SmartBundle({ product_id: 7 })} />);
  await client.fill('街道、楼牌号等', '人民路1号');
  await client.press('确认兑换');
  await client.see('奖学金余额不足');
  await client.desk.setScenario('a friend has come');
  serviceChanges.coins.notifyListeners();
  await client.fill('请填写收货人姓名', '');
  await client.press('确认兑换');
  await client.see('请填写收货人');
  expect(client.find('街道、楼牌号等')).toMatchObject({ value: '人民路1号' });
  await client.fill('请填写收货人姓名', '小岚');
  await client.press('确认兑换');
  await client.press('是');
  await client.see('//webview');
  expect((await coinTotals()).balance).toBe(29 + 2000 - 250);
});

test('a sign-out clears the address of the last order from the form, but not what the learner has typed', async () => {
  const textOf = (hint: string) => (client.find(hint) as HTMLInputElement | null)?.value;
  const routeInfo = { receiver: '小岚', fullAddress: '人民路1号' };
  await client.desk.setScenario('ConfirmOrder', { $sample: true, routeInfo });
  client.open(<CoinProductRedeemPage bundle={new SmartBundle({ product_id: 7 })} />);
  await until(() => textOf('街道、楼牌号等') === '人民路1号');
  await client.fill('请填写收货人姓名', '阿知');
  await client.desk.setScenario('ConfirmOrder', { $sample: true, routeInfo: { receiver: '大鹏', fullAddress: '' } });
  await User.instance.update({ isLoggedIn: false });
  await until(() => textOf('街道、楼牌号等') === '');
  expect(textOf('请填写收货人姓名')).toBe('阿知');
});

test('a gift is ordered once, though taps are doubled and the answer is lost', async () => {
  // The cup is on sale from the 16th to the 28th of each month.
  client.desk.set({ clock: new Date().setDate(20) });
  await showWallet();
  await scrollTo('早安马克杯');
  await client.press('早安马克杯');
  await client.desk.setScenario('Order', lostOnce);
  await pressTwice('确认兑换');
  await pressTwice('是');
  await client.see('//my_redeem');
  client.navigator.pop();
  await expectBalance(5000 - 3600);
  await client.press('早安马克杯');
  await client.see('收货地址');
  expect(client.opened.at(-1)).toMatchObject(['//coin_product_redeem', { product_id: 2, is_coin_enough: false }]);
});

test('a learner who goes back during an order is still told that it went through', async () => {
  await moveAsInLife();
  client.open(<CoinProductRedeemPage bundle={new SmartBundle({ product_id: 6, is_coin_enough: true })} />);
  await client.press('确认兑换');
  const release = client.holdCalls('Order');
  await client.press('是');
  client.navigator.pop();
  release();
  await client.see('兑换成功');
});

test('if the answer to an order is lost, ordering the same gift again doesn’t pay for it twice', async () => {
  await client.desk.setScenario('GetEquipmentList', { errNo: 5 });
  client.open(<CoinProductRedeemPage bundle={new SmartBundle({ product_id: 6, is_coin_enough: true })} />);
  await client.desk.setScenario('Order', lostOnce);
  await client.desk.setScenario('GetMyOrders', [{ $sample: true }, { $status: 500 }]);
  for (const result of ['请稍后重试', '//my_redeem']) {
    await client.press('确认兑换');
    await client.press('是');
    await client.see(result);
  }
  expect((await coinTotals()).balance).toBe(5000 - 170);
});

test('if an order got no answer, a corrected address comes too late, and the learner is told so', async () => {
  client.open(<CoinProductRedeemPage bundle={new SmartBundle({ product_id: 6, is_coin_enough: true })} />);
  await client.desk.setScenario('Order', lostOnce);
  await client.desk.setScenario('GetMyOrders', [{ $sample: true }, { $status: 500 }]);
  for (const [street, result] of [
    ['人民路1号', '请稍后重试'],
    ['人民路2号', '之前的兑换已成功，将按原收货信息寄出'],
  ] as const) {
    await client.fill('街道、楼牌号等', street);
    await client.press('确认兑换');
    await client.press('是');
    await client.see(result);
  }
  await client.see('//my_redeem');
  expect((await coinTotals()).balance).toBe(5000 - 170);
});

test('if an order gets no answer, the next one first tells the learner that the earlier one succeeded', async () => {
  const order = async (productId: number) => {
    client.open(<CoinProductRedeemPage bundle={new SmartBundle({ product_id: productId, is_coin_enough: true })} />);
    await client.press('确认兑换');
    await client.press('是');
  };
  await client.desk.setScenario('Order', lostOnce);
  await client.desk.setScenario('GetMyOrders', [{ $sample: true }, { $status: 500 }]);
  await order(6);
  await client.see('请稍后重试');
  client.navigator.pop();
  await order(7);
  await client.see('之前的兑换已成功，本次尚未兑换');
  expect((await coinTotals()).balance).toBe(5000 - 170);
  await client.press('确认兑换');
  await client.press('是');
  await client.see('//webview');
  expect((await coinTotals()).balance).toBe(5000 - 170 - 250);
});

test('if buying word roots gets no answer, the next try only tells the learner that the first succeeded', async () => {
  client.open(<RootSellPage bundle={new SmartBundle({})} />);
  await client.desk.setScenario('DebitEquipment', lostOnce);
  await client.desk.setScenario('GetRevenueList', [{ $sample: true }, { $status: 500 }]);
  const choose = async (button: string, days: string) => {
    await client.press(button);
    await client.press(days);
    await client.press('确定兑换');
  };
  await choose('立即使用', '7天');
  await client.see('请稍后重试');
  await choose('去续费', '30天');
  await client.see('之前的兑换已成功，本次尚未兑换');
  expect((await coinTotals()).balance).toBe(5000 - 300);
  await choose('去续费', '30天');
  await client.see('兑换成功');
  expect((await coinTotals()).balance).toBe(5000 - 300 - 900);
});

test('word roots are bought only if there are enough coins, and the wallet shows the new balance', async () => {
  await client.desk.setScenario('few coins');
  await showWallet();
  await scrollTo('词根助记');
  await client.press('词根助记');
  await client.press('立即使用');
  await client.see('余额不足');
  await client.press('确定兑换');
  await client.press('关闭');
  expect((await coinTotals()).balance).toBe(29);
  await client.desk.setScenario('some months in');
  client.navigator.pop();
  await client.press('词根助记');
  await client.press('立即使用');
  await client.press('30天');
  await client.press('确定兑换');
  await client.see('兑换成功');
  await client.see('去续费');
  client.navigator.pop();
  await expectBalance(5000 - 900);
});

test('a purchase shows one toast, and 去续费 the new prices and balance, also if they first fail to load', async () => {
  const toast = vi.spyOn(ToastUtil, 'showShortToast');
  client.open(<RootSellPage bundle={new SmartBundle({})} />);
  await client.press('立即使用');
  await client.see('奖学金余额：5000');
  const newPrices = { $sample: true, priceList: [{ id: 1, addDays: 7, coins: 777 }] };
  await client.desk.setScenario('GetEquipmentList', [{ $status: 500 }, newPrices]);
  await client.press('确定兑换');
  await client.press('去续费');
  await client.see('奖学金余额：4700');
  await client.see('777');
  expect(toast.mock.calls).toEqual([['兑换成功']]);
});

test('a guest whose account already has word roots is told so, and only another tap offers more days', async () => {
  client.open(<RootSellPage bundle={new SmartBundle({})} />);
  await client.press('立即使用');
  await client.press('确定兑换');
  await client.see('兑换成功');
  client.navigator.pop();
  await client.signOut();
  client.pages['//login'] = () => <button type="button">sign in</button>;
  client.open(<RootSellPage bundle={new SmartBundle({})} />);
  await client.press('立即使用');
  await client.see('sign in');
  await client.signIn();
  client.navigator.pop(true);
  await client.see('你已获得词根助记，请在学习过程中查看');
  await delay(500);
  expect(client.find('确定兑换')).toBeNull();
  await client.press('去续费');
  await client.see('确定兑换');
});

test.each([
  ['has', 'get them', '去续费', '立即使用'],
  ['lacks', 'renew them', '立即使用', '去续费'],
])('a learner who %s word roots never sees the button to %s', async (state, _, offer, wrongOffer) => {
  if (state === 'has') await service.DebitEquipment({ equipmentType: 1, subId: 1 });
  const late = { $sample: true, $delay: 200 };
  await client.desk.setScenario('GetProductList', [{ ...late, $status: 500 }, late]);
  const wasWrong = new Set<boolean>();
  const observer = new MutationObserver(() => wasWrong.add(client.text.includes(wrongOffer)));
  observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  onTestFinished(() => observer.disconnect());
  client.open(<RootSellPage bundle={new SmartBundle({})} />);
  await client.press('点击重试');
  await client.see(offer);
  await untilStill(client.box);
  expect(client.find('确定兑换')).toBeNull();
  expect([...wasWrong]).toEqual([false]);
  await client.press(offer);
  await client.see('确定兑换');
});

test('a withdrawal pays once, and one that fails or isn’t finished gives its coins back', async () => {
  await client.desk.setScenario('CheckFirstInvitation', { $status: 500 });
  await showWallet();
  const withdraw = async () => {
    await client.press('提现');
    await client.press('3元');
  };
  await withdraw();
  await client.press('同意');
  await client.desk.setScenario('ConfirmWithdraw', lostOnce);
  await client.press('确定');
  await client.see('创建订单失败');
  await expect.poll(coinTotals).toMatchObject({ balance: 5000, held: 0 });

  client.desk.presetAnswer('qv_webview', 'open_web_view', new Error('no browser'));
  await client.press('3元');
  await client.press('确定');
  await client.see('请稍后重试');
  await expect.poll(coinTotals).toMatchObject({ balance: 5000, held: 0 });

  await client.press('3元');
  await client.press('确定');
  await until(() => client.desk.phone.visiting.value);
  expect(await coinTotals()).toMatchObject({ balance: 2000, held: 3000 });
  client.desk.resume();
  await expectBalance(5000);

  await withdraw();
  await client.press('确定');
  await until(() => client.desk.phone.visiting.value);
  await request(client.desk.phone, '/c/withdrawal', { method: 'POST' });
  client.desk.resume();
  await expectBalance(2000);
  await withdrawTooMuch();
});

test('after a withdrawal, the wallet behind the invitation popup shows the new balance', async () => {
  FirstInvitationDialogData.arm(await SpUtil.getInstance());
  client.pages['//coin_withdrawal'] = () => <p>payment</p>;
  await showWallet();
  await client.press('提现');
  await client.see('payment');
  await client.desk.setScenario('few coins');
  client.navigator.pop(withdrawalClosed);
  await client.see('关闭');
  await expectBalance(29);
});

test('if the hint about inviting friends doesn’t load after a sign-in, the guest’s hint stays', async () => {
  const hint = '每邀请一位好友，可得500奖学金';
  await client.desk.setScenario('few coins');
  await client.desk.setScenario('CheckFirstInvitation', { withdrawFirstInvitation: hint });
  await client.signOut();
  client.pages['//login'] = () => <button type="button">sign in</button>;
  await showWallet();
  // The service's answer holds no banner, so the banner goes once the answer is there.
  await client.seeNoMore('邀请好友');
  await client.press('提现');
  await client.see('sign in');
  await client.desk.setScenario('CheckFirstInvitation', { $status: 500 });
  await client.signIn();
  client.navigator.pop(true);
  await client.press('3元');
  await client.see(hint);
});

test.each([
  ['goes back', () => client.press('返回')],
  [
    'taps the wallet',
    async () => {
      client.navigator.popUntil((route) => route.isFirst);
      await tap(...middle(client.find('任务中心')));
    },
  ],
])('if the host doesn’t report the end of a payment, held coins come back once the learner %s', async (_, comeBack) => {
  await showWallet();
  await client.press('提现');
  await client.press('3元');
  await client.press('同意');
  await client.press('确定');
  const visit = await until(() => client.desk.phone.visiting.value);
  Object.assign(visit as object, { onReturn: undefined });
  client.desk.resume();
  await delay(1000);
  expect(await coinTotals()).toMatchObject({ balance: 2000, held: 3000 });
  await comeBack();
  await expectBalance(5000);
  expect(client.text).toContain('任务中心');
});

async function withdrawTooMuch() {
  await client.press('提现');
  await client.press('5元');
  await client.see('奖学金余额不足');
  await client.see('提现失败');
  await client.press('立即邀请');
  await client.see('//invite_code');
}

test('after another learner’s sign-in, the wallet shows nothing of the one before', async () => {
  await showWallet();
  await expectBalance(5000);
  await client.desk.setScenario('GetProductList', { $sample: true, $delay: 300 });
  await User.instance.update({ isLoggedIn: false });
  await until(() => !client.text.includes('5000'));
  await client.signIn('+8613900000000');
  await client.desk.setScenario('few coins');
  await client.see('任务中心');
  comeBackAfter(60);
  await expectBalance(29);
});
