import { beforeEach, expect, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';

let host: RecordingHost;
let Setting: typeof import('./setting').Setting;

beforeEach(async () => {
  host = RecordingHost.install();
  vi.resetModules();
  ({ Setting } = await import('./setting'));
});

const give = (group: unknown) => {
  host.answers['common getAppSettingItemByKey'] = (args) =>
    (args as { key: string }).key === 'app_config' ? (group as string) : null;
};

test.each([null, '', '{', '[]', 7, '{"question_redo_times":null}', new Error('no host')])(
  'the default counts when the host gives %j',
  async (group) => {
    if (group instanceof Error) host.answers['common getAppSettingItemByKey'] = group;
    else give(group);
    expect(await Setting.instance.getQuestionRedoTimes()).toBe(3);
    expect(await Setting.instance.getNewUserCoin()).toBe(2000);
  },
);

test('each read sees what the host holds now', async () => {
  give('{"question_redo_times":4}');
  expect(await Setting.instance.getQuestionRedoTimes()).toBe(4);
  give('{"question_redo_times":5,"exercise_next":true}');
  expect(await Setting.instance.getQuestionRedoTimes()).toBe(5);
  expect(await Setting.instance.getExerciseNext()).toBe(true);
});

test.each(['"4"', '4.5', 'true'])(
  '%s as the number of tries is an error, and orDefault() gives the default',
  async (value) => {
    give(`{"question_redo_times":${value}}`);
    await expect(Setting.instance.getQuestionRedoTimes()).rejects.toThrow(TypeError);
    const { orDefault } = await import('./setting');
    expect(await orDefault(Setting.instance.getQuestionRedoTimes())).toBe(3);
  },
);

test.each([
  ['android', false, '{"appstore_in_review":true}', false],
  ['ios', true, '{"appstore_in_review":true}', false],
  ['ios', false, '{"appstore_in_review":false}', false],
  ['ios', false, '{}', true],
] as const)('on %s, with project mode %s and settings %s, the App Store reviews the app: %s', async (...example) => {
  const [platform, projectMode, group, expected] = example;
  host.platform = platform;
  host.answers['project_mode isProjectMode'] = projectMode;
  give(group);
  expect(Setting.isAppStoreInReview).toBe(platform === 'ios');
  expect(await Setting.instance.getAppStoreInReview()).toBe(expected);
  expect(Setting.isAppStoreInReview).toBe(expected);
});

test('a settings_update from the host reads anew whether the app is in review', async () => {
  host.platform = 'ios';
  give('{"appstore_in_review":false}');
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
