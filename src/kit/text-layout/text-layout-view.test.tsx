import { beforeAll, expect, test } from 'vitest';
import { frame, show } from '~/toolkit/touch.testing';
import '../theme.css';
import { TextLayoutView } from './text-layout-view';
import { type AnswerInfo, WordMode } from './word';

/** Uses a font of the client's own. The browser's differs between machines, and lines would break elsewhere. */
beforeAll(async () => {
  document.body.style.fontFamily = 'Montserrat-Bold';
  await document.fonts.load('20px Montserrat-Bold');
});

const gapWith = (text: string): AnswerInfo => ({ wordMode: WordMode.Answer, span: { text }, slotWidth: 72 });

test('a screen reader gets a sentence in reading order, with a label for each empty gap', () => {
  const box = show(
    <TextLayoutView
      title={['I like', ' # ', 'and\n', '#', 'C# ', '#']}
      answerInfo={[gapWith('apples'), gapWith('')]}
      fontSize={20}
    />,
  );
  expect(box.textContent?.split(/\s+/)).toEqual(['I', 'like', 'apples', 'and', 'C#', '']);
  expect(box.querySelectorAll('[aria-label="填空"]')).toHaveLength(2);
});

test('a sentence still fits into the box around it after the box has become narrower', async () => {
  const box = show(
    <TextLayoutView title={['a stitch in time saves nine']} answerInfo={[]} width={563} fontSize={20} />,
  );
  const sentence = box.querySelector('p') as HTMLElement;
  const fits = () => [...sentence.children].every((word) => word.getBoundingClientRect().right <= box.clientWidth);
  const heightWhenWide = sentence.offsetHeight;
  expect(fits()).toBe(true);
  box.style.width = '120px';
  await frame();
  await frame();
  expect(fits()).toBe(true);
  expect(sentence.offsetHeight).toBeGreaterThan(heightWhenWide);
});

test('the gaps for the letters of one word stay on one line', async () => {
  const letters = [1, 2, 3].map(() => ({ ...gapWith(''), slotWidth: 20 }));
  const box = show(
    <TextLayoutView title={['Never ever ', '#', '#', '#', '.']} answerInfo={letters} width={165} fontSize={20} />,
  );
  await frame();
  const lines = [...box.querySelectorAll('[role=img]')].map((letter) => letter.getBoundingClientRect().top);
  expect(new Set(lines)).toHaveLength(1);
});

test('a sentence with more lines than allowed is cut off after its gap, not before', async () => {
  const title = ['word '.repeat(20), '#', ' word'.repeat(20)];
  const box = show(<TextLayoutView title={title} answerInfo={[gapWith('')]} width={150} fontSize={20} maxLine={2} />);
  await frame();
  expect(box.querySelector('[role=img]')).not.toBeNull();
  expect(box.textContent).toMatch(/\.\.\. $/);
});

test('a full stop after a gap stays on the line of the gap', async () => {
  const gap = { ...gapWith(''), slotWidth: 70 };
  // The first line has room for the gap, but not for the gap and the full stop.
  const box = show(<TextLayoutView title={['by the', '#', '.']} answerInfo={[gap]} width={145} fontSize={20} />);
  await frame();
  const top = (element?: Element | null) => element?.getBoundingClientRect().top;
  const mark = [...box.querySelectorAll('p > span')].find(({ textContent }) => textContent.trim() === '.');
  expect(top(mark)).toBe(top(box.querySelector('[role=img]')));
});

test.each([
  ['can begin a new line after another word', ['In a basket I have', '#'], 'have', false],
  ['stays on the line of the quotation mark before it', ['In a basket I have “', '#'], '“', true],
])('a gap for a whole word %s', async (_, title, before, isJoined) => {
  const gap = { ...gapWith(''), slotWidth: 70 };
  const box = show(<TextLayoutView title={title} answerInfo={[gap]} hasWordGaps width={220} fontSize={20} />);
  await frame();
  const top = (element?: Element | null) => element?.getBoundingClientRect().top;
  const word = [...box.querySelectorAll('p > span')].find(({ textContent }) => textContent.trim() === before);
  expect(top(word) === top(box.querySelector('[role=img]'))).toBe(isJoined);
});
