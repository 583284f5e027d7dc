import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { tap, until } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import { TestClient } from '../client.testing';
import { InputDialog } from './input-dialog';

let client: TestClient;
let answer: Promise<string | undefined>;
const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };

beforeEach(async () => {
  client = new TestClient();
  await client.show(<p>page</p>);
  if (client.navigator) answer = InputDialog.show(client.navigator);
  await until(() => document.activeElement instanceof HTMLInputElement);
});

test('the dialog refuses a text of nothing but spaces, and cuts any text after twenty characters', async () => {
  const field = document.activeElement as Element;
  await userEvent.fill(field, '  ');
  await userEvent.keyboard('{Enter}');
  await client.press('提交');
  expect(client.find('提交')).not.toBeNull();
  await userEvent.fill(field, `  ${'好'.repeat(17)}😀😀`);
  await userEvent.keyboard('{Enter}');
  expect(await answer).toBe(`${'好'.repeat(17)}😀`);
});

test('the dialog stands right above the keyboard, and a tap outside closes it without giving the text', async () => {
  updateWindow({ viewInsets: { ...noInsets, bottom: 291 } });
  const button = (await client.see('提交')).closest('[role=button]') as Element;
  await until(() => Math.round(innerHeight - button.getBoundingClientRect().bottom) === 291 + 16);
  updateWindow({ viewInsets: noInsets });
  await userEvent.keyboard('Ann');
  await tap(190, 100);
  expect(await answer).toBeUndefined();
});
