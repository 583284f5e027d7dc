import { expect, test } from 'vitest';
import { frame, show, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { VectorAnimation } from './vector-animation';

test('an animation stands still while it is paused, then plays once and reports its end by name', async () => {
  const endedAnimations: string[] = [];
  class Owner extends StatefulWidget {
    isPaused = true;
    override build() {
      return (
        <VectorAnimation
          file="blink_eye"
          animation="blink-appear"
          isPaused={this.isPaused}
          onCompleted={(name) => endedAnimations.push(name)}
        />
      );
    }
  }
  let owner!: Owner;
  const box = show(
    <Owner
      ref={(widget) => {
        if (widget) owner = widget;
      }}
    />,
  );
  const pictureMarkup = () => box.querySelector('svg')?.innerHTML;
  await until(pictureMarkup);
  const firstMarkup = pictureMarkup();
  for (let i = 0; i < 4; i++) await frame();
  expect(pictureMarkup()).toBe(firstMarkup);
  expect(endedAnimations).toEqual([]);
  owner.setState(() => {
    owner.isPaused = false;
  });
  await until(() => endedAnimations.length);
  expect(endedAnimations).toEqual(['blink-appear']);
  expect(pictureMarkup()).not.toBe(firstMarkup);
});
