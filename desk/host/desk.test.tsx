import { create, toBinary } from '@bufbuild/protobuf';
import { afterEach, expect, test, vi } from 'vitest';
import { operations } from '~/data/operations';
import { deployment } from '~/host/deployment';
import { HostError, type HostMap, type HostValue } from '~/host/port';
import { phoneHeaders } from './internet';
import type { Phone } from './phone';
import { startDesk, startFreshDesk } from './start';

const desk = await startFreshDesk({ accountDelay: 0 });
const { phone } = desk;
const callAccount = (method: string, args?: HostMap) =>
  phone.invoke('plugins.corvane.io/account_method', method, args) as Promise<HostMap>;

afterEach(() => {
  vi.restoreAllMocks();
  desk.set({ connectivity: 'wifi' });
});

test('calls to the host first get their preset answers, in order, and then the phone’s own', async () => {
  desk.presetAnswer('version', 'getVersion', '9.9.9');
  desk.presetAnswer('version', 'getVersion', (args: HostValue) => `for ${args}`);
  desk.presetAnswer('version', 'getVersion', new HostError('1030', 'no', { profileKey: 'k' }));
  const ask = () => phone.invoke('version', 'getVersion', 'me');
  expect([await ask(), await ask()]).toEqual(['9.9.9', 'for me']);
  await expect(ask()).rejects.toMatchObject({ code: '1030', message: 'no', details: { profileKey: 'k' } });
  expect(await ask()).toBe('1.0.0');
  expect(desk.calls.slice(-4)).toMatchObject([
    { channel: 'version', method: 'getVersion', args: 'me', answer: '9.9.9' },
    { answer: 'for me' },
    { error: { code: '1030' } },
    { answer: '1.0.0' },
  ]);
});

test('values sent between client and host are copied, and those of an unknown type are refused', async () => {
  const words = { texts: ['a'], bytes: Uint8Array.of(1), id: 2n ** 62n };
  desk.presetAnswer('common', 'getAppInfo', words);
  const answer = await phone.invoke('common', 'getAppInfo');
  words.texts.push('b');
  expect(answer).toEqual({ texts: ['a'], bytes: Uint8Array.of(1), id: 2n ** 62n });
  const map = new Map() as unknown as HostValue;
  await expect(phone.invoke('common', 'getAppInfo', { map })).rejects.toThrow(/Map/);
});

test('events that the host sends before the client listens still reach it, in their order', async () => {
  const heard: HostValue[] = [];
  desk.emit('notices', 'first');
  desk.emit('notices', 'second');
  const stop = phone.listen('notices', (event) => heard.push(event));
  desk.emit('notices', 'third');
  await expect.poll(() => heard).toEqual(['first', 'second', 'third']);
  stop();
  desk.emit('notices', 'fourth');
  expect(heard).toHaveLength(3);
});

test('every request to the service gets an answer, which has the status 0 if there is no connection', async () => {
  const send = (url: string) => phone.invoke('wj_network', 'send', { method: 'GET', url }) as Promise<HostMap>;
  const found = await send('https://api.kivo.example/package.json?qel_version=2');
  expect(found).toMatchObject({ status_code: 200, headers: { 'content-type': 'application/json' } });
  expect(new TextDecoder().decode(found.body as Uint8Array)).toContain('"kivo"');
  expect(await send('http://localhost:1/')).toEqual({ status_code: 0, error_message: expect.any(String) });
  desk.set({ connectivity: 'none' });
  expect(await send('https://api.kivo.example/package.json')).toMatchObject({ status_code: 0 });
});

test('loading or saving a picture from the address of ClearUserData clears no data', async () => {
  const coins = await desk.coinTotals();
  expect(coins.earned).toBeGreaterThan(0);
  const url = `https://${deployment.serviceHost}${operations.ClearUserData.path}`;
  await phone.invoke('wj_image', 'fetchImage', { url, url_list: null });
  await phone.invoke('common', 'save_photo_gallery', { image_url: url });
  expect(await desk.coinTotals()).toEqual(coins);
});

test('an upload sends its texts, and the files that its paths lead to', async () => {
  const path = await phone.invoke('image_picker', 'pick', { source: 'album', maxWidth: 750, maxHeight: 1334 });
  const fetch = vi.spyOn(window, 'fetch').mockResolvedValue(new Response('{}'));
  await phone.invoke('wj_network', 'postMultiPart', {
    url: 'https://api.kivo.example/qel/client/v1/uploadImage?qel_version=2',
    queryMap: null,
    headers: { 'User-Agent': 'lumavox', 'Content-Type': null },
    stringParts: [{ key: 'content', data: '你好', fileName: null, mimeType: null, type: 'string' }],
    binaryParts: [],
    fileParts: [{ key: 'upfile', data: path, fileName: 'me.jpg', mimeType: 'image/jpeg', type: 'file' }],
    timeout: null,
  });
  const [, { body, headers }] = fetch.mock.lastCall as unknown as [string, { body: FormData; headers: object }];
  expect(Object.keys(headers)).not.toContain('Content-Type');
  expect(body.get('content')).toBe('你好');
  const picture = body.get('upfile') as File;
  expect(picture.name).toBe('me.jpg');
  const { width, height } = await createImageBitmap(picture);
  expect([width, height]).toEqual([750, 1000]);
});

test('a sign-in needs the letters of the captcha and the right code, and outlives a restart', async () => {
  desk.set({ phoneLogin: 'captcha', smsCode: '4711' });
  const signIn = { phone: '+8613800000001', SMSCode: '4711' };
  const { success, captchaImageData } = await callAccount('loginWithPhoneAndSMSCode', signIn);
  expect(success).toBe(false);
  expect((await createImageBitmap(new Blob([captchaImageData as Uint8Array<ArrayBuffer>]))).width).toBeGreaterThan(0);
  const captcha = 'p3xd';
  const wrong = callAccount('loginWithPhoneAndSMSCode', { ...signIn, captcha, SMSCode: '1' });
  await expect(wrong).rejects.toThrow(/验证码/);
  await callAccount('loginWithPhoneAndSMSCode', { ...signIn, captcha });

  const restarted = await startDesk({ folder: phone.folder });
  const profile = await restarted.phone.invoke('plugins.corvane.io/account_method', 'getUserProfile');
  expect(profile).toMatchObject({ userID: phone.userId, mobile: '+8613800000001' });
});

test('a phone counts as new while its new-user mode is on, and forever once `firstStart` has erased it', async () => {
  const folder = `test-${crypto.randomUUID()}`;
  const start = async (settings = {}) => (await startDesk({ folder, settings })).phone;
  const isNewcomer = (phone: Phone) => 'x-desk-newcomer' in phoneHeaders(phone);
  const used = await start();
  used.accounts.signIn({});
  expect(isNewcomer(used)).toBe(false);
  for (const isNewUserMode of [true, false]) {
    used.identity.isNewUserMode = isNewUserMode;
    expect(isNewcomer(await start())).toBe(isNewUserMode);
  }
  const fresh = await start({ firstStart: true });
  expect([fresh.userId, isNewcomer(fresh)]).toEqual([null, true]);
  fresh.accounts.signIn({});
  for (const settings of [{}, { firstStart: true }]) {
    const later = await start(settings);
    expect([later.userId, isNewcomer(later)]).toEqual([fresh.userId, true]);
  }
});

test('WeChat signs in to the account it is bound to, and bindWechat fails while another account has it', async () => {
  const signIn = (mobile: string) => callAccount('loginWithPhoneAndSMSCode', { phone: mobile, SMSCode: '4711' });
  const signedInNumber = async () => (await callAccount('getUserProfile')).mobile;
  desk.set({ phoneLogin: 'done', smsCode: '4711' });
  await callAccount('logout');
  for (const number of ['+8613800000003', '+8613800000004']) {
    // With `profile`, this ends a sign-in by WeChat for which a phone number was missing.
    await callAccount('bindPhoneWithPhone', { phone: number, SMSCode: '4711', profile: 'key' });
    await callAccount('logout');
    await callAccount('loginWithWechat');
    expect(await signedInNumber()).toBe(number);
  }
  await signIn('+8613800000005');
  await expect(callAccount('bindWechat')).rejects.toMatchObject({ code: '1030' });
  await callAccount('loginWithWechat');
  expect(await signedInNumber()).toBe('+8613800000004');
  await callAccount('unbindWechat');
  await signIn('+8613800000005');
  await callAccount('bindWechat');
  await callAccount('logout');
  await callAccount('loginWithWechat');
  expect(await signedInNumber()).toBe('+8613800000005');
});

test('the sign-in code comes as a text message', async () => {
  desk.set({ smsCode: '4711' });
  await callAccount('sendSMSCode', { phone: '+8613800000002', codeType: 24 });
  expect(phone.textMessage.value?.text).toContain('4711');
});

test('a learner’s new name is there after the next sign-in', async () => {
  const signIn = () => callAccount('loginWithWechat');
  await signIn();
  const { request } = await operations.updateUser.load();
  const body = toBinary(request, create(request, { nickname: '小雨', gender: 2 }));
  await phone.invoke('wj_network', 'send', {
    method: 'POST',
    url: `https://${deployment.serviceHost}${operations.updateUser.path}`,
    body,
  });
  await callAccount('logout');
  await signIn();
  expect(await callAccount('getUserProfile')).toMatchObject({ screenName: '小雨', gender: 2 });
});

test('the app is in the background while the learner has left it, or while the browser hides the page', () => {
  const { screen } = desk;
  const documentHidden = vi.spyOn(document, 'hidden', 'get');
  const hide = (hidden: boolean) => {
    documentHidden.mockReturnValue(hidden);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const steps = [() => hide(true), () => desk.pause(), () => hide(false), () => desk.resume()];
  const states = steps.map((step) => {
    step();
    return screen.lifecycle;
  });
  expect(states).toEqual(['paused', 'paused', 'paused', 'resumed']);
});

test('the keyboard opens when a field gets the focus, and the first press of the back key closes it', async () => {
  const keyboardHeights: unknown[] = [];
  phone.listen('window', (event) => {
    const { metrics } = event as { metrics?: { viewInsets: HostMap } };
    if (metrics) keyboardHeights.push(metrics.viewInsets.bottom);
  });
  const back = vi.fn(() => true);
  phone.handle('window', back);
  const field = document.body.appendChild(document.createElement('input'));
  field.focus();
  await desk.back();
  expect(back).not.toHaveBeenCalled();
  await desk.back();
  expect(back).toHaveBeenCalledOnce();
  expect(keyboardHeights.slice(-2)).toEqual([291, 0]);
  field.blur();
  field.focus();
  field.remove();
  await expect.poll(() => keyboardHeights.slice(-2)).toEqual([291, 0]);
});
