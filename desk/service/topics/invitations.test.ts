import { expect, test } from 'vitest';
import { createService } from '../service';
import { TestPhone } from '../service.testing';

/** The phone of a new learner who has signed in. */
function newcomer(service = createService(), id = '11'): TestPhone {
  const phone = new TestPhone(service, undefined, `phone ${id}`);
  Object.assign(phone.headers, { 'x-desk-user': id, 'x-desk-newcomer': 'yes' });
  return phone;
}

const balanceOf = async (phone: TestPhone) => (await phone.ask('GetProductList')).userCoins;
const codeOf = async (phone: TestPhone) => (await phone.ask('GetMyInviteInfo')).myInviteCode;

test.each([
  ['entered by hand', (phone: TestPhone, inviteCode: string) => phone.ask('BindInvitationByCode', { inviteCode })],
  ['sent at the sign-in', (phone: TestPhone, token: string) => phone.ask('BindInviteRelation', { token })],
])('an invite code that is %s brings coins to both friends, but only once', async (_, give) => {
  const ann = newcomer();
  const bob = newcomer(ann.service, '12');
  const code = await codeOf(ann);
  const messages = ann.connect();
  expect(await give(bob, code.toLowerCase())).toMatchObject({ errNo: 0 });
  expect(await give(bob, code)).toMatchObject({ errNo: -3, errTips: '你已经填写过邀请码了' });
  expect([await balanceOf(ann), await balanceOf(bob)]).toEqual([4000, 4000]);
  expect(await ann.ask('GetMyInviteInfo')).toMatchObject({
    invitePeople: [{ nickName: '用户12' }],
    totalInviteCoins: 2000,
  });
  expect(messages).toMatchObject([{ user_id: 11, message_type: 4 }]);
  expect(JSON.parse(String(messages[0]?.Payload))).toMatchObject({ invite_num: 1, coin_num: 2000 });
});

test("an invite code that is unknown, empty or the learner's own brings no coins", async () => {
  const phone = newcomer();
  const enterCode = (inviteCode: string) => phone.ask('BindInvitationByCode', { inviteCode });
  expect(await enterCode('ABC123')).toMatchObject({ errNo: -3, errTips: '邀请码不存在，请检查后重新输入' });
  expect(await enterCode(await codeOf(phone))).toMatchObject({ errNo: -3, errTips: '不能填写自己的邀请码' });
  expect(await phone.ask('BindInviteRelation', { phone: '139' })).toMatchObject({ errNo: 0 });
  expect(await balanceOf(phone)).toBe(2000);
  expect(await enterCode('KIVO88')).toMatchObject({ errNo: 0 });
  expect(await balanceOf(phone)).toBe(4000);
});

test('the service finds an invite code in a text only if a learner has that code', async () => {
  const phone = newcomer();
  const { share, myInviteCode } = await phone.ask('GetMyInviteInfo');
  const codeIn = async (text = '') => (await phone.ask('ExtractInviteCode', { text })).inviteCode;
  expect(await codeIn(share?.description)).toBe(myInviteCode);
  expect(await codeIn('我的邀请码是 ABC123')).toBe('');
  const { pathname, search } = new URL(share?.pageUrl ?? '');
  expect(await (await phone.fetch(pathname + search)).text()).toContain(myInviteCode);
});

test("an invited learner is offered a place in the friend's team, if it has a free one", async () => {
  const ann = newcomer();
  const inviteCode = await codeOf(ann);
  const teamOfferedTo = async (id: string) =>
    (await newcomer(ann.service, id).ask('BindInvitationByCode', { inviteCode })).teamInfo?.teamName;
  expect(await teamOfferedTo('12')).toBeUndefined();
  await ann.ask('CreateTeam', { teamName: '我们俩', teamAvatar: 'teams/3', allowRecommend: 2 });
  expect(await teamOfferedTo('13')).toBe('我们俩');
  await ann.setScenario('team full');
  expect(await teamOfferedTo('14')).toBeUndefined();
});
