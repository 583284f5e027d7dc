import { afterEach, expect, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { clock } from '~/toolkit/clock';
import { SpUtil } from './preferences';
import { exerciseRightNum, reviewRightNum, saveExerciseRightNum } from './study-flags';
import { User } from './user';

const host = RecordingHost.install();
host.answers['preferences getAll'] = {};

afterEach(() => clock.set(null));

test('right answers in a row are counted per learner and day', async () => {
  const noon = new Date(2021, 2, 5, 12).getTime();
  clock.set(noon);
  await saveExerciseRightNum(3);
  User.instance.userId = 42n;
  expect(await exerciseRightNum()).toBe(0);
  await saveExerciseRightNum(4);
  expect(host.argumentsOf('preferences set')).toEqual([
    { key: 'exerciseRightNum', value: '2021-03-05@3' },
    { key: 'exerciseRightNum42', value: '2021-03-05@4' },
  ]);
  expect([await exerciseRightNum(), await reviewRightNum()]).toEqual([4, 0]);
  clock.set(noon + 12 * 60 * 60 * 1000);
  expect(await exerciseRightNum()).toBe(0);
});

test.each(['', '2021-03-05', '2021-03-05@', '2021-03-05@x', '@4'])(
  'a count of right answers that is stored as %j reads as 0',
  async (text) => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    clock.set(new Date(2021, 2, 5).getTime());
    await (await SpUtil.getInstance()).putString('reviewRightNum42', text);
    expect(await reviewRightNum()).toBe(0);
  },
);
