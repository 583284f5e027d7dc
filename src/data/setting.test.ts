import { beforeEach, expect, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';

let host: RecordingHost;
let Setting: typeof import('./setting').Setting;

beforeEach(async () => {
  host = RecordingHost.install();
  vi.resetModules();
  ({ Setting } = await import('./setting'));
});

const setAppConfig = (appConfig: unknown) => {
  host.answers['common getAppSettingItemByKey'] = (args) =>
    (args as { key: string }).key === 'app_config' ? (appConfig as string) : null;
};

test.each([
  ['nothing', null],
  ['an empty text', ''],
  ['broken JSON', '{'],
  ['a list', '[]'],
  ['a number', 7],
  ['null as its value', '{"question_redo_times":null}'],
  ['an error', new Error('no host')],
])('a setting has its default if the host answers with %s', async (_, appConfig) => {
  if (appConfig instanceof Error) host.answers['common getAppSettingItemByKey'] = appConfig;
  else setAppConfig(appConfig);
  expect(await Setting.instance.getQuestionRedoTimes()).toBe(3);
  expect(await Setting.instance.getNewUserCoin()).toBe(2000);
});

test('each read of a setting gives what the host holds now', async () => {
  setAppConfig('{"question_redo_times":4}');
  expect(await Setting.instance.getQuestionRedoTimes()).toBe(4);
  setAppConfig('{"question_redo_times":5,"exercise_next":true}');
  expect(await Setting.instance.getQuestionRedoTimes()).toBe(5);
  expect(await Setting.instance.getExerciseNext()).toBe(true);
});

test.each(['"4"', '4.5', 'true'])(
  'if the host gives %s as the number of tries, reading it fails, and orDefault() gives the default',
  async (value) => {
    setAppConfig(`{"question_redo_times":${value}}`);
    await expect(Setting.instance.getQuestionRedoTimes()).rejects.toThrow(TypeError);
    const { orDefault } = await import('./setting');
    expect(await orDefault(Setting.instance.getQuestionRedoTimes())).toBe(3);
  },
);

test.each([
  [
    'on Android, isAppStoreInReview is false even if the host says true',
    'android',
    false,
    '{"appstore_in_review":true}',
    false,
  ],
  [
    'for testers, isAppStoreInReview is false even if the host says true',
    'ios',
    true,
    '{"appstore_in_review":true}',
    false,
  ],
  ['on iOS, isAppStoreInReview is false if the host says false', 'ios', false, '{"appstore_in_review":false}', false],
  ['on iOS, isAppStoreInReview is true if the host says nothing about it', 'ios', false, '{}', true],
] as const)('%s', async (_, platform, projectMode, appConfig, expected) => {
  host.platform = platform;
  host.answers['project_mode isProjectMode'] = projectMode;
  setAppConfig(appConfig);
  expect(Setting.isAppStoreInReview).toBe(platform === 'ios');
  expect(await Setting.instance.getAppStoreInReview()).toBe(expected);
  expect(Setting.isAppStoreInReview).toBe(expected);
});

test('when the host calls settings_update, isAppStoreInReview takes the host’s value', async () => {
  host.platform = 'ios';
  setAppConfig('{"appstore_in_review":false}');
  expect(Setting.instance).toBe(Setting.instance);
  expect(host.call('common', 'other')).toBe(false);
  expect(host.call('common', 'settings_update')).toBe(true);
  await expect.poll(() => Setting.isAppStoreInReview).toBe(false);
});

test('if the host never answers, a setting has its default', async () => {
  vi.useFakeTimers();
  host.answers['common getAppSettingItemByKey'] = () => new Promise(() => {});
  const tries = Setting.instance.getQuestionRedoTimes();
  await vi.runAllTimersAsync();
  vi.useRealTimers();
  expect(await tries).toBe(3);
});
