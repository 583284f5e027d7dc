import { beforeEach, expect, test } from 'vitest';
import { Preference } from './preference';
import { SpUtil } from './preferences';
import { TestService } from './service.testing';

let client: TestService;
beforeEach(async () => {
  client = new TestService();
  await client.signIn(1n);
});
const storedSettings = () => client.host.argumentsOf('preferences set');

test('a changed setting counts at once, tells its listeners and is stored, but only on this phone', async () => {
  const autoAdd = new Preference('autoAdd', true);
  const seen: boolean[] = [];
  autoAdd.addListener(() => seen.push(autoAdd.value));
  autoAdd.value = false;
  expect(seen).toEqual([false]);
  expect(await autoAdd.save(false)).toBe(true);
  expect(seen).toEqual([false]);
  expect(storedSettings()).toContainEqual({ key: 'autoAdd', value: false });
  new TestService();
  expect(autoAdd.value).toBe(true);
});

test('if a setting is read before the preferences have loaded, its listeners hear of the stored value', async () => {
  const phone = new TestService();
  phone.host.answers['preferences getAll'] = { autoAdd: false };
  const autoAdd = new Preference('autoAdd', true);
  const valueOnceLoaded = new Promise((resolve) => autoAdd.addListener(() => resolve(autoAdd.value)));
  expect([autoAdd.value, autoAdd.value]).toEqual([true, true]);
  expect(await valueOnceLoaded).toBe(false);
});

test('each learner has their own speed setting, and its listeners hear when another learner signs in', async () => {
  const speed = new Preference('videoPlayingSpeed', 1, 'learner');
  const seen: number[] = [];
  speed.addListener(() => seen.push(speed.value));
  await speed.save(1.5);
  await client.signIn(2n);
  expect(speed.value).toBe(1);
  await client.signIn(1n);
  expect(speed.value).toBe(1.5);
  expect(seen).toEqual([1.5, 1, 1.5]);
  expect(storedSettings()).toContainEqual({ key: 'videoPlayingSpeed1', value: 1.5 });
});

test('a setting has its default value if the stored one is of another type or none of the choices', async () => {
  const preferences = await SpUtil.getInstance();
  const count = new Preference('newWordCount', 3);
  const accent = new Preference('pronunciation', 'US', 'phone', ['US', 'UK']);
  const read = (value: string) => {
    void preferences.putString('newWordCount', value);
    void preferences.putString('pronunciation', value);
    return [count.value, accent.value];
  };
  expect([read('UK'), read('uk'), read('')]).toEqual([
    [3, 'UK'],
    [3, 'US'],
    [3, 'US'],
  ]);
});
