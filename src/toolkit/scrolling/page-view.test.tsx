import { expect, test } from 'vitest';
import { show, swipe, turnWheel, until } from '../touch.testing';
import { PageController } from './page-controller';
import { KivoSpecialPageView } from './page-view';

test('a pager at rest builds the pages beside the current one, and removes those further away', async () => {
  const box = show(<KivoSpecialPageView itemCount={5} itemBuilder={(index) => `page ${index}`} pagesAhead={1} />);
  expect(box.textContent).toBe('page 0');
  await until(() => box.textContent === 'page 0page 1');
  await swipe([350, 300], [50, 300], 6);
  await until(() => box.textContent === 'page 0page 1page 2');
  await swipe([350, 300], [50, 300], 6);
  await until(() => box.textContent === 'page 1page 2page 3');
});

test('two fingers on a touch pad turn a pager only if they move more along it than across it', async () => {
  const box = show(<KivoSpecialPageView itemCount={2} itemBuilder={(index) => <p>{index}</p>} />);
  const page = box.querySelector('p');
  expect(await turnWheel(page, { deltaX: 12, deltaY: 60 })).toBe(false);
  expect(await turnWheel(page, { deltaX: 60, deltaY: 12 })).toBe(true);
});

test('there is no gap between two pages in a pager with a fractional width', async () => {
  const pages = new PageController();
  const box = show(
    <div style={{ width: 299.6, height: 200 }}>
      <KivoSpecialPageView controller={pages} itemCount={2} itemBuilder={(index) => <p>{index}</p>} pagesAhead={1} />
    </div>,
  );
  await until(() => box.textContent === '01');
  pages.jumpTo(100);
  const [first, second] = Array.from(box.querySelectorAll('p'), (page) => page.getBoundingClientRect());
  expect(second?.left).toBeLessThanOrEqual(first?.right ?? 0);
});
