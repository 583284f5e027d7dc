import { expect, test } from 'vitest';
import { delay } from '~/toolkit/clock';
import { show } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { VectorAnimation } from './vector-animation';

test('an animation stands still while it is paused, then plays once and reports its end by name', async () => {
  const ended: string[] = [];
  class Owner extends StatefulWidget {
    isPaused = true;
    override build() {
      return (
        <VectorAnimation
          file="eye_blink_small"
          animation="eyeblink-small"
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
  while (!picture()) await delay(20);
  const first = picture();
  await delay(100);
  expect(picture()).toBe(first);
  owner.setState(() => {
    owner.isPaused = false;
  });
  await delay(500);
  expect(picture()).not.toBe(first);
  expect(ended).toEqual([]);
  await delay(3700);
  expect(ended).toEqual(['eyeblink-small']);
});
