import { expect, test } from 'vitest';
import '../theme.css';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { EmptyPlaceHolder } from './empty-place-holder';

test('the picture and text of an empty list stand above the middle, and the button can be pressed', async () => {
  let taps = 0;
  const box = show(
    <EmptyPlaceHolder
      imageAsset="empty_income_placeholder"
      tipText="目前还没有任何收入哦"
      showButton
      onButtonTap={() => taps++}
    />,
  );
  const picture = box.querySelector('img') as HTMLImageElement;
  await picture.decode();
  const above = picture.getBoundingClientRect().top;
  const below = box.clientHeight - (box.querySelector('p') as Element).getBoundingClientRect().bottom;
  expect(above / below).toBeCloseTo(10 / 17);
  await tap(...middle(box.querySelector('[role=button]')));
  expect(taps).toBe(1);
});
