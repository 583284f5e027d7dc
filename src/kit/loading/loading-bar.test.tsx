import { createRef } from 'react';
import { expect, test } from 'vitest';
import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { LoadingBar } from './loading-bar';

let builds = 0;

class Inside extends StatefulWidget {
  override build() {
    builds++;
    return (
      <KivoGestureDetector style={{ height: '100%' }} onTap={() => LoadingBar.of(this)?.hideLoading()}>
        page
      </KivoGestureDetector>
    );
  }
}

const isShown = (box: Element) => box.querySelector('[role=status]') !== null;

test('widgets inside a LoadingBar can be tapped under its animation, and can hide it without being rebuilt', async () => {
  builds = 0;
  let bar: LoadingBar | null = null;
  const box = show(
    <LoadingBar
      ref={(widget) => {
        bar = widget;
      }}
    >
      <Inside />
    </LoadingBar>,
  );
  expect(isShown(box)).toBe(false);
  (bar as LoadingBar | null)?.showLoading();
  await delay(0);
  expect(isShown(box)).toBe(true);
  await tap(...middle(box));
  expect([isShown(box), builds]).toEqual([false, 1]);
});

test('a load that ends within the delay shows no animation', async () => {
  const bar = createRef<LoadingBar>();
  const box = show(<LoadingBar ref={bar} />);
  bar.current?.showLoading(10);
  bar.current?.hideLoading();
  await delay(30);
  expect(isShown(box)).toBe(false);
  bar.current?.showLoading(10);
  expect(isShown(box)).toBe(false);
  await expect.poll(() => isShown(box)).toBe(true);
});

test('the bar follows changes of initialShow, and stays as it is at other rebuilds', async () => {
  class Owner extends StatefulWidget {
    initialShow = false;
    override build() {
      return <LoadingBar ref={this.bar} initialShow={this.initialShow} />;
    }
    readonly bar = { current: null as LoadingBar | null };
  }
  let owner!: Owner;
  const box = show(
    <Owner
      ref={(widget) => {
        if (widget) owner = widget;
      }}
    />,
  );
  const seen = [isShown(box)];
  const step = async (change: () => void) => {
    owner.setState(change);
    await delay(0);
    seen.push(isShown(box));
  };
  await step(() => {
    owner.initialShow = true;
  });
  await step(() => owner.bar.current?.hideLoading());
  await step(() => {});
  await step(() => owner.bar.current?.showLoading());
  await step(() => {
    owner.initialShow = false;
  });
  expect(seen).toEqual([false, true, false, false, true, false]);
});
