import { create, toBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { RespOfUploadImageSchema } from '~/data/messages';
import { User, UserGenderType } from '~/data/user';
import { TaskManager } from '~/features/tasks/task-manager';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { MineProfilePage } from './mine-profile-page';

let client: TestClient;
const accountChannel = 'plugins.corvane.io/account_method';
const newPicture = 'https://img.kivo.example/new.jpg';
const givenPicture = 'https://img.kivo.example/kivo-images/avatar.png';

beforeEach(async () => {
  client = new TestClient();
  client.answers.updateUser = {};
  client.answers.UpdateScholarshipTask = {};
  client.host.answers['image_picker pick'] = '/pictures/1.jpg';
  client.host.answers['files read'] = new Uint8Array([1]);
  const upload = toBinary(RespOfUploadImageSchema, create(RespOfUploadImageSchema, { url: newPicture }));
  client.host.answers['wj_network postMultiPart'] = { status_code: 200, headers: {}, body: upload } as HostMap;
  await client.show(<p>home</p>);
  const profile = { name: 'Ann', avatarUrl: givenPicture, phone: '+86139', genderType: UserGenderType.unknown };
  await User.instance.update(profile);
});

const open = () => void client.navigator?.push(pageRoute(<MineProfilePage />));

async function rename(name: string) {
  await client.press('昵称');
  await until(() => document.activeElement instanceof HTMLInputElement);
  await userEvent.fill(document.activeElement as Element, name);
  await client.press('提交');
}

async function choosePicture() {
  await client.press('更换头像');
  await client.press('从相册选择');
}

test('a name and a picture changed at the same time are both kept', async () => {
  open();
  const release = client.holdAnswers();
  await rename('Bea');
  await until(() => client.countRequests('updateUser') === 1);
  await choosePicture();
  await until(() => client.host.argumentsOf('wj_network postMultiPart').length);
  release();
  await until(() => User.instance.avatarUrl === newPicture);
  expect(client.requests('updateUser')).toMatchObject([
    { nickname: 'Bea', gender: 0 },
    { nickname: 'Bea', avatarUri: 'new.jpg', gender: 0 },
  ]);
  expect(User.instance.name).toBe('Bea');
});

test('the sheet for the gender closes only once the choice is saved, and the page stays open', async () => {
  open();
  client.answers.updateUser = { errNo: 3, errTips: '暂时不能修改' };
  await client.press('性别');
  await client.press('女');
  await client.see('暂时不能修改');
  client.answers.updateUser = {};
  await client.press('女');
  await until(() => !client.find('对话框'));
  expect(client.find('编辑资料')).not.toBeNull();
  expect(User.instance.genderType).toBe(UserGenderType.female);
});

test('the profile task is paid when name and picture are both set, even in two visits', async () => {
  TaskManager.startUpdateUserProfile(5);
  open();
  await rename('Bea');
  await client.see('更新成功');
  await client.press('返回');
  await client.press('取消');
  await client.press('返回');
  await client.press('确定');
  await until(() => !client.find('编辑资料'));
  expect(TaskManager.updateUserProfileStarted).toBe(false);

  TaskManager.startUpdateUserProfile(5);
  open();
  await choosePicture();
  await client.see('恭喜完成「添加昵称和头像」任务，\n获得100奖学金~');
  await until(() => !client.find('编辑资料'));
  expect(client.requests('UpdateScholarshipTask')).toMatchObject([{ taskId: 5, ignoreScholarship: 0 }]);
});

test('a new picture alone doesn’t complete the profile task if the service has given the name', async () => {
  await User.instance.update({ name: '用户0815' });
  TaskManager.startUpdateUserProfile(5);
  open();
  await choosePicture();
  await client.see('上传成功');
  // A name that the learner chooses counts, even if it looks like one that the service gives.
  await rename('老用户');
  await client.see('恭喜完成「添加昵称和头像」任务，\n获得100奖学金~');
});

test('a learner who comes back from WeChat without having bound the account can try again', async () => {
  client.host.answers[`${accountChannel} bindWechat`] = () => new Promise(() => {});
  open();
  await client.press('待绑定');
  await until(() => client.host.argumentsOf(`${accountChannel} bindWechat`).length);
  lifecycle.value = 'paused';
  lifecycle.value = 'resumed';
  client.host.answers[`${accountChannel} bindWechat`] = { success: false };
  await client.press('待绑定');
  await client.see('绑定失败');
});

test('a WeChat account can be bound, and unbound after a confirmation', async () => {
  const connects = [{ platform: 'weixin', platformScreenName: '小微' }];
  client.host.answers[`${accountChannel} bindWechat`] = { success: true };
  client.host.answers[`${accountChannel} unbindWechat`] = { success: false };
  client.host.answers[`${accountChannel} getUserProfile`] = {
    screenName: 'Ann',
    mobile: '+86139',
    userID: 1,
    connects,
  };
  open();
  await client.press('待绑定');
  await client.press('知道了');
  await client.press('小微');
  await client.press('解绑微信');
  await client.press('解除绑定');
  await client.see('解绑失败');
  client.host.answers[`${accountChannel} unbindWechat`] = { success: true };
  await client.press('解绑微信');
  await client.press('解除绑定');
  await client.see('解绑成功');
  await client.see('待绑定');
});

test('a phone number that is bound while the page is open shows there', async () => {
  await User.instance.update({ isLoggedIn: true });
  open();
  await client.see('+86139');
  await User.instance.update({ isLoggedIn: true, phone: '+86138' });
  await client.see('+86138');
});

test('after an expired sign-in, a new name is saved only if the same learner signs in again', async () => {
  open();
  const release = client.holdAnswers();
  await rename('Bea');
  await until(() => client.countRequests('updateUser') === 1);
  await User.instance.update({ isLoggedIn: false });
  release();
  await client.see('请稍后重试');

  await rename('Bea');
  await client.see('//login');
  await client.signIn(1n);
  client.navigator.pop(true);
  await client.see('更新成功');
  await client.see('Bea');

  await User.instance.update({ isLoggedIn: false });
  await rename('Cleo');
  await client.see('//login');
  // The client closes the profile page when another learner signs in. Here the test does it.
  client.navigator.routes.at(-2)?.close();
  await client.signIn(2n);
  client.navigator.pop(true);
  await client.seeNoMore('编辑资料');
  expect(client.countRequests('updateUser')).toBe(2);
});
