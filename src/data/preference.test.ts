import { beforeEach, expect, test } from 'vitest';
import { Preference } from './preference';
import { SpUtil } from './preferences';
import { TestService } from './service.testing';

let client: TestService;
beforeEach(async () => {
  client = new TestService();
  await client.signIn(1n);
});
const stored = () => client.host.argumentsOf('preferences set');

test('a stored setting is there at once, and each change of it is told and stored', async () => {
  client.host.answers['preferences set'] = true;
  await (await SpUtil.getInstance()).putBool('tips', false);
  const tips = new Preference('tips', true);
  expect(tips.value).toBe(false);
  const seen: boolean[] = [];
  tips.addListener(() => seen.push(tips.value));
  expect(await tips.save(true)).toBe(true);
  tips.value = true;
  expect(seen).toEqual([true]);
  expect(stored()).toContainEqual({ key: 'tips', value: true });
});

test('each learner has a setting of their own', async () => {
  const speed = new Preference('speed', 1, 'learner');
  await speed.save(1.5);
  await client.signIn(2n);
  expect(await speed.read()).toBe(1);
  await client.signIn(1n);
  expect(await speed.read()).toBe(1.5);
  expect(stored()).toContainEqual({ key: 'speed1', value: 1.5 });
});

test('a value of another kind counts as none', async () => {
  await (await SpUtil.getInstance()).putString('count', 'many');
  expect(await new Preference('count', 3).read()).toBe(3);
});
