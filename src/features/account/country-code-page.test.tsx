import { expect, test } from 'vitest';
import { pageRoute } from '~/kit/router/route-builders';
import { startFreshDesk } from '~desk/host/start';
import countries from '../../../assets/datas/country.json';
import { find, navigator, press, see } from './account.testing';
import { CountryCodePage } from './country-code-page';

await startFreshDesk();
const current = () => document.querySelector('[aria-current=true]')?.textContent;

test('the index leads to each section, and a row closes the page with its code', async () => {
  const code = navigator.push(pageRoute(<CountryCodePage />));
  await see('选择国家地区');
  const keys = [...new Set(countries.map(({ index }) => index))];
  expect(current()).toBe(keys[0]);
  for (const key of ['M', 'B', 'S']) {
    await press(key);
    expect(current()).toBe(key);
    const first = countries.find(({ index }) => index === key)?.name ?? '';
    expect(find(first)?.getBoundingClientRect().top).toBeLessThan(160);
  }
  await press('萨摩亚');
  expect(await code).toBe('+685');
});
