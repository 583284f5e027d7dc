import { expect, test } from 'vitest';
import { frame, moveAsInLife, show, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { Confetti } from './confetti';

test('confetti falls only when it is told to, stands still while it is paused, and is gone in the end', async () => {
  await moveAsInLife();
  class Page extends StatefulWidget {
    isFalling = false;
    isPaused = false;
    override build() {
      return <Confetti isFalling={this.isFalling} isPaused={this.isPaused} />;
    }
  }
  let page!: Page;
  const box = show(
    <Page
      ref={(widget) => {
        if (widget) page = widget;
      }}
    />,
  );
  const picture = () => box.querySelector('canvas')?.toDataURL();
  await until(picture);
  const blank = picture();
  for (let i = 0; i < 10; i++) await frame();
  expect(picture()).toBe(blank);

  page.setState(() => {
    page.isFalling = true;
  });
  await until(() => picture() !== blank);
  page.setState(() => {
    page.isPaused = true;
  });
  await frame();
  const pausedPicture = picture();
  for (let i = 0; i < 10; i++) await frame();
  expect(picture()).toBe(pausedPicture);
  expect(pausedPicture).not.toBe(blank);

  page.setState(() => {
    page.isPaused = false;
  });
  await until(() => picture() !== pausedPicture);
  await until(() => !picture());
});
