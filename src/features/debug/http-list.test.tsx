import { create } from '@bufbuild/protobuf';
import { afterAll, expect, test } from 'vitest';
import { HttpDB } from '~/data/http-db';
import { RespOfGetMineSchema } from '~/data/messages';
import { quiboClient } from '~/data/network-config';
import { deployment } from '~/host/deployment';
import { TestClient } from '~/kit/client.testing';
import { Finger, middle, until } from '~/toolkit/touch.testing';
import { Databases } from '~desk/host/databases/databases';
import { HttpList } from './http-list';
import { ProjectMode } from './project-mode-page';

const files = new Databases(`test-${crypto.randomUUID()}`);
afterAll(() => files.erase());

test('an answer of the service can be read as text or as JSON, copied and deleted', async () => {
  const client = new TestClient();
  client.host.openDatabase = (name) => files.open(name);
  await HttpDB.handleResponse('https://a.example/mine', create(RespOfGetMineSchema, { errNo: 5 }));
  await client.show(<HttpList />);
  await client.press(() => client.box.querySelector('[class*=record]'));
  await client.see('errNo: 5');
  await client.press('切换');
  await client.see('{"1":5}');
  const finger = await Finger.down(...middle(client.box));
  await client.see('已复制');
  await finger.up();
  expect(client.host.argumentsOf('clipboard setText')).toEqual([{ text: '{"1":5}' }]);
  client.navigator?.pop();
  await client.press('清空');
  await until(() => !client.text.includes('a.example'));
  expect(await HttpDB.queryAllResponse()).toEqual([]);
});

test('the debug page can reset or clock in only accounts of the test service', async () => {
  const client = new TestClient();
  await quiboClient();
  client.host.answers['project_mode isProjectMode'] = true;
  client.host.answers['project_mode getServerHost'] = deployment.testServiceHost;
  await client.show(<ProjectMode />);
  await client.see(`选择服务器:${deployment.testServiceHost}`);
  await client.press('重置');
  await client.see('只有QTX环境，才能重置');
  await client.press('打卡');
  await client.see('需要在QTX环境');
  expect(client.countRequests('ClearUserData') + client.countRequests('ClockIn')).toBe(0);
});
