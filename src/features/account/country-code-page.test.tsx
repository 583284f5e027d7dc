import { expect, test } from 'vitest';
import { DeskClient } from '~desk/client.testing';
import countries from './countries.json';
import { CountryCodePage } from './country-code-page';

const current = () => document.querySelector('[aria-current=true]')?.textContent;

test('the index leads to each section, and a tap on a country closes the page with its dialling code', async () => {
  const client = await DeskClient.start();
  const { closed } = client.open(<CountryCodePage />);
  await client.see('选择国家地区');
  const keys = [...new Set(countries.map(({ index }) => index))];
  expect(current()).toBe(keys[0]);
  for (const key of ['M', 'B', 'S']) {
    await client.press(key);
    expect(current()).toBe(key);
    const first = countries.find(({ index }) => index === key)?.name ?? '';
    expect(client.find(first)?.getBoundingClientRect().top).toBeLessThan(160);
  }
  await client.press('萨摩亚');
  expect(await closed).toBe('+685');
});
