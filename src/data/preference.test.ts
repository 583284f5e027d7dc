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

test('a stored setting is read once and then followed; a choice counts at once, also before the stored one is read', async () => {
  await (await SpUtil.getInstance()).putBool('tips', false);
  const tips = new Preference('tips', true);
  const seen: boolean[] = [];
  tips.addListener(() => seen.push(tips.value));
  expect(tips.value).toBe(true);
  expect(await tips.read()).toBe(false);
  await tips.save(true);
  expect(await tips.read()).toBe(true);
  expect(seen).toEqual([false, true]);
  expect(stored().at(-1)).toEqual({ key: 'tips', value: true });

  const chosen = new Preference('tips', true);
  const reading = chosen.read();
  chosen.value = false;
  expect(await reading).toBe(false);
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
