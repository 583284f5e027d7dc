import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { serviceChanges } from '~/data/service-changes';
import { HostWindow } from '~/host/window';
import { show } from '~/toolkit/touch.testing';
import type { Desk } from '../host/desk';
import { startFreshDesk } from '../host/start';
import { Controls } from './controls';
import { Log } from './log';

/** Shows the panel with a phone of its own. `restart` gives it another desk, as a restart of the client does. */
async function openPanel(): Promise<{ desk: Desk; restart(): Promise<void> }> {
  // In these tests, the panel is on the phone's own page, so the phone would show its keyboard for the panel's fields.
  const first = await startFreshDesk({ accountDelay: 0, keyboard: 'hidden' });
  // All of the panel has to fit, since that page doesn't scroll.
  await page.viewport(1000, 1500);
  let showDesk = (_: Desk) => {};
  function Panel() {
    const [desk, setDesk] = useState(first);
    showDesk = setDesk;
    return (
      <>
        <Controls desk={desk} />
        <Log desk={desk} />
      </>
    );
  }
  show(<Panel />);
  return { desk: first, restart: async () => showDesk(await startFreshDesk()) };
}

const textBeside = (label: string) => page.getByText(label, { exact: true }).element().nextElementSibling?.textContent;
const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

test('a typed time sets the clock once its field is left, and the client learns that it is another day', async () => {
  const { desk } = await openPanel();
  await HostWindow.start(reportError);
  const { count } = serviceChanges.days;
  const field = page.getByLabelText('Clock');
  const year = () => new Date(Date.now() + desk.phone.settings.value.clockAhead).getFullYear();
  await field.fill('0002-12-31T09:05');
  expect(year()).toBe(new Date().getFullYear());
  await field.fill('2027-12-31T09:05');
  (field.element() as HTMLElement).blur();
  expect(year()).toBe(2027);
  await expect.element(field).toHaveValue('2027-12-31T09:05');
  expect(serviceChanges.days.count).toBe(count + 1);
});

test('after a restart of the client, the log shows new events, even if it was cleared before', async () => {
  const { desk, restart } = await openPanel();
  for (const number of [1, 2, 3]) desk.emit('notices', number);
  await press('Clear');
  await expect.element(page.getByText('Nothing yet')).toBeVisible();
  await restart();
  window.desk?.emit('notices', 'first');
  await expect.element(page.getByText('first')).toBeVisible();
});

test('the panel shows the learner who signs in, and keeps their balance up to date', async () => {
  const { desk } = await openPanel();
  await press('Account');
  expect(textBeside('Signed in')).toBe('Nobody');
  const signIn = { phone: '+8613800000001', SMSCode: '6688' };
  await desk.phone.invoke('plugins.corvane.io/account_method', 'loginWithPhoneAndSMSCode', signIn);
  await expect.poll(() => textBeside('Signed in')).toContain('+8613800000001');
  await press('Service');
  await expect.poll(() => textBeside('Balance in coins')).toBe('5000');
  await desk.setScenario('few coins');
  await expect.poll(() => textBeside('Balance in coins')).toBe('29');
  expect(Number(textBeside('Earned')) - Number(textBeside('Spent'))).toBe(29);
});

test('a value that is typed into the panel’s storage is saved', async () => {
  const { desk } = await openPanel();
  desk.phone.storage.part('preferences').set('skipVideo', false);
  await press('Storage');
  const field = page.getByLabelText('skipVideo');
  await field.fill('true');
  (field.element() as HTMLElement).blur();
  await expect.element(field).toHaveValue('true');
  expect(desk.phone.storage.part('preferences').get('skipVideo')).toBe(true);
});
