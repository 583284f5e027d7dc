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

test('each change of a setting is there at once, told and stored, and a new phone knows nothing of it', async () => {
  const tips = new Preference('tips', true);
  const seen: boolean[] = [];
  tips.addListener(() => seen.push(tips.value));
  tips.value = false;
  expect(seen).toEqual([false]);
  expect(await tips.save(false)).toBe(true);
  expect(seen).toEqual([false]);
  expect(stored()).toContainEqual({ key: 'tips', value: false });
  new TestService();
  expect(tips.value).toBe(true);
});

test('who follows a setting before the phone has given it is told once it is there', async () => {
  const phone = new TestService();
  phone.host.answers['preferences getAll'] = { tips: false };
  const tips = new Preference('tips', true);
  const told = new Promise((resolve) => tips.addListener(() => resolve(tips.value)));
  expect([tips.value, tips.value]).toEqual([true, true]);
  expect(await told).toBe(false);
});

test('each learner has a setting of their own', async () => {
  const speed = new Preference('speed', 1, 'learner');
  const seen: number[] = [];
  speed.addListener(() => seen.push(speed.value));
  await speed.save(1.5);
  await client.signIn(2n);
  expect(speed.value).toBe(1);
  await client.signIn(1n);
  expect(speed.value).toBe(1.5);
  expect(seen).toEqual([1.5, 1, 1.5]);
  expect(stored()).toContainEqual({ key: 'speed1', value: 1.5 });
});

test('a value of another kind, or none of the choices, counts as none', async () => {
  const preferences = await SpUtil.getInstance();
  const count = new Preference('count', 3);
  const accent = new Preference('accent', 'US', 'phone', ['US', 'UK']);
  const read = (value: string) => {
    void preferences.putString('count', value);
    void preferences.putString('accent', value);
    return [count.value, accent.value];
  };
  expect([read('UK'), read('uk'), read('')]).toEqual([
    [3, 'UK'],
    [3, 'US'],
    [3, 'US'],
  ]);
});
