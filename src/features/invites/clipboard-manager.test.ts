import { create, fromBinary, toBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, test, vi } from 'vitest';
import { ReqOfExtractInviteCodeSchema, RespOfExtractInviteCodeSchema } from '~/data/messages';
import { RecordingHost } from '~/host/host.testing';
import { setTargetPlatform } from '~/toolkit/platform';
import { lifecycle } from '~/toolkit/window';
import { ClipboardManager } from './clipboard-manager';

const host = RecordingHost.install();
const manager = ClipboardManager.sharedManager;
const check = () => manager.checkIfClipboardTextIsInviteCode();
const sentTexts = () =>
  host
    .argumentsOf('wj_network send')
    .map((args) => fromBinary(ReqOfExtractInviteCodeSchema, (args as { body: Uint8Array }).body).text);

function answerWith(inviteCode: string, errNo = 0) {
  const response = create(RespOfExtractInviteCodeSchema, { errNo, inviteCode });
  const body = toBinary(RespOfExtractInviteCodeSchema, response);
  host.answers['wj_network send'] = { status_code: 200, body };
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  manager.clearCheckInviteCodeCache();
  host.calls.length = 0;
});

test('a copied text is sent to the service only once, even if it has no code, until the cache is cleared', async () => {
  answerWith('KIVO88');
  host.answers['clipboard getText'] = ' 邀请码：KIVO88\n';
  expect(await Promise.all([check(), check()])).toEqual(['KIVO88', 'KIVO88']);
  expect(await check()).toBe('KIVO88');
  answerWith('');
  host.answers['clipboard getText'] = 'hello';
  expect([await check(), await check()]).toEqual([null, null]);
  expect(sentTexts()).toEqual(['邀请码：KIVO88', 'hello']);
  manager.clearCheckInviteCodeCache();
  await check();
  expect(sentTexts()).toHaveLength(3);
});

test('a copied text is sent again if the service didn’t answer, and a blank one is never sent', async () => {
  host.answers['clipboard getText'] = 'code';
  host.answers['wj_network send'] = { status_code: 500, body: null };
  expect(await check()).toBeNull();
  host.answers['wj_network send'] = { status_code: 200, body: new Uint8Array([0]) };
  expect(await check()).toBeNull();
  // The code counts even if an error number comes with it.
  answerWith('KIVO88', 5);
  expect(await check()).toBe('KIVO88');
  host.answers['clipboard getText'] = ' \n';
  expect(await check()).toBeNull();
  expect(sentTexts()).toEqual(['code', 'code', 'code']);
});

test('the clipboard is read at each return to the client, but not on an iPhone', async () => {
  answerWith('KIVO88');
  host.answers['clipboard getText'] = 'new';
  const comeBack = () => {
    lifecycle.value = 'paused';
    lifecycle.value = 'resumed';
  };
  setTargetPlatform('ios');
  comeBack();
  expect(host.calls).toEqual([]);
  setTargetPlatform('android');
  comeBack();
  await expect.poll(() => sentTexts()).toEqual(['new']);

  // While the phone asks whether the client may read the clipboard, the client is inactive. That mustn't cause another
  // question.
  host.calls.length = 0;
  lifecycle.value = 'inactive';
  lifecycle.value = 'resumed';
  expect(host.calls).toEqual([]);
});
