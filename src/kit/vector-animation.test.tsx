import { expect, test } from 'vitest';
import { frame, show, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { VectorAnimation } from './vector-animation';

test('an animation stands still while it is paused, then plays once and reports its end by name', async () => {
  const ended: string[] = [];
  class Owner extends StatefulWidget {
    isPaused = true;
    override build() {
      return (
        <VectorAnimation
          file="blink_eye"
          animation="blink-appear"
          isPaused={this.isPaused}
          onCompleted={(name) => ended.push(name)}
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
  const picture = () => box.querySelector('svg')?.innerHTML;
  await until(picture);
  const first = picture();
  for (let i = 0; i < 4; i++) await frame();
  expect(picture()).toBe(first);
  expect(ended).toEqual([]);
  owner.setState(() => {
    owner.isPaused = false;
  });
  await until(() => ended.length);
  expect(ended).toEqual(['blink-appear']);
  expect(picture()).not.toBe(first);
});
