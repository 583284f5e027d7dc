import { expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { NewWordUtil } from './new-word-util';

test('on Android the count of new words is stored as a text, and changes at the same time add up', async () => {
  const host = RecordingHost.install();
  let count = 4;
  host.answers['app_setting get_sp_value'] = () => count;
  host.answers['app_setting sava_sp'] = (args) => {
    count = Number((args as { sp_value: string }).sp_value);
    return null;
  };
  await Promise.all([NewWordUtil.updateNewWordCount(1), NewWordUtil.updateNewWordCount(1)]);
  expect(host.argumentsOf('app_setting sava_sp')).toEqual([
    { sp_key: 'newWordCount', sp_value: '5' },
    { sp_key: 'newWordCount', sp_value: '6' },
  ]);
  await NewWordUtil.resetNewWordCount();
  expect(await NewWordUtil.getNewWordCount()).toBe(0);
});

test('if the count of new words can’t be read, it is taken as 0, and isn’t overwritten', async () => {
  const host = RecordingHost.install();
  host.answers['app_setting get_sp_value'] = new Error('busy');
  expect(await NewWordUtil.getNewWordCount()).toBe(0);
  await NewWordUtil.updateNewWordCount(1);
  expect(host.argumentsOf('app_setting sava_sp')).toEqual([]);
});

test('on iOS the preferences keep the count of new words, which never falls below 0', async () => {
  const host = RecordingHost.install();
  host.platform = 'ios';
  host.answers['preferences getAll'] = {};
  for (const change of [-1, -1, -1, 1, 3]) await NewWordUtil.updateNewWordCount(change);
  expect(await NewWordUtil.getNewWordCount()).toBe(4);
});
