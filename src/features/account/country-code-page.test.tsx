import { expect, test } from 'vitest';
import '~/kit/theme.css';
import { delay } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { middle, show, tap } from '~/toolkit/touch.testing';
import countries from '../../../assets/datas/country.json';
import { CountryCodePage } from './country-code-page';

const element = (text: string) => [...document.querySelectorAll('*')].findLast((each) => each.textContent === text);
const press = (text: string) => tap(...middle(element(text) ?? null));
const current = () => document.querySelector('[aria-current=true]')?.textContent;

test('the index leads to each section, and a row closes the page with its code', async () => {
  let navigator!: Navigator;
  show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'home' })}
    />,
  );
  const code = navigator.push(new BackGestureCustomerPageRoute({ builder: () => <CountryCodePage /> }));
  await delay(400);
  const keys = [...new Set(countries.map(({ index }) => index))];
  expect(current()).toBe(keys[0]);
  for (const key of ['M', 'B', 'S']) {
    await press(key);
    expect(current()).toBe(key);
    const first = countries.find(({ index }) => index === key)?.name ?? '';
    expect(element(first)?.getBoundingClientRect().top).toBeLessThan(160);
  }
  await press('萨摩亚');
  expect(await code).toBe('+685');
});
