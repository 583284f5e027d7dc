import { beforeEach, expect, test } from 'vitest';
import { KivoGestureDetector } from '../gestures/gesture-detector';
import { useValue, ValueNotifier } from '../notifier';
import { Finger, frame, moveAsInLife, show, swipe, tap, turnWheel, until } from '../touch.testing';
import { StatefulWidget } from '../widget';
import { ScrollController } from './controller';
import { LazyList } from './lazy-list';
import { ListView } from './list-view';
import { PageController } from './page-controller';
import { KivoSpecialPageView } from './page-view';
import { PinnedHeader } from './pinned-header';
import { RefreshView } from './refresh-view';
import { KivoSingleChildScrollView } from './scroll-view';

const height = () => innerHeight;
const middleX = () => innerWidth / 2;
let pageController: PageController;
let card: ScrollController;
const turnedPages: number[] = [];

beforeEach(() => {
  turnedPages.length = 0;
  pageController = new PageController();
  card = new ScrollController();
});

function pagerWithCard({ allowUp = true } = {}) {
  return show(
    <KivoSpecialPageView
      scrollDirection="vertical"
      controller={pageController}
      itemCount={5}
      onPageChanged={(page) => turnedPages.push(page)}
      rejectGestureConfig={() => ({ reject: !allowUp, noFling: false })}
      itemBuilder={(index) =>
        index === 0 ? (
          <KivoSingleChildScrollView
            controller={card}
            rejectGestureConfig={(position, delta) => ({
              reject: (delta.y < 0 && position.isAtEnd) || (delta.y > 0 && position.isAtStart),
              noFling: false,
            })}
          >
            <div style={{ height: height() * 1.5 }}>card</div>
          </KivoSingleChildScrollView>
        ) : (
          <p>{index}</p>
        )
      }
    />,
  );
}

const untilAtRest = () => until(() => pageController.position.activity === 'idle');

test('a drag scrolls a card in a pager, and turns the pager only if it begins at the card’s end', async () => {
  pagerWithCard();
  await swipe([middleX(), height() * 0.8], [middleX(), height() * 0.5]);
  expect(card.offset).toBeGreaterThan(50);
  expect(pageController.page).toBe(0);
  card.jumpTo(card.position.maxScrollExtent - 50);
  await swipe([middleX(), height() * 0.9], [middleX(), height() * 0.1]);
  await until(() => card.position.activity === 'idle');
  expect(card.position.isAtEnd).toBe(true);
  expect(pageController.page).toBe(0);
  await swipe([middleX(), height() * 0.8], [middleX(), height() * 0.3]);
  await untilAtRest();
  expect(pageController.page).toBe(1);
  expect(turnedPages).toEqual([1]);
});

test('a flick on a card that is at its start or end turns the pager, and builds no page but the next', async () => {
  pageController = new PageController(1);
  const builtPages = new Set<number>();
  const cardControllers = [0, 1, 2, 3].map(() => new ScrollController());
  show(
    <KivoSpecialPageView
      scrollDirection="vertical"
      controller={pageController}
      itemCount={4}
      itemBuilder={(index) => {
        builtPages.add(index);
        return (
          <KivoSingleChildScrollView
            controller={cardControllers[index]}
            rejectGestureConfig={(position, delta) => ({
              reject: (delta.y < 0 && position.isAtEnd) || (delta.y > 0 && position.isAtStart),
              noFling: false,
            })}
          >
            <div style={{ height: height() * 1.5 }} />
          </KivoSingleChildScrollView>
        );
      }}
    />,
  );
  const flick = async (from: number, to: number) => {
    await swipe([middleX(), height() * from], [middleX(), height() * to], 4);
    await untilAtRest();
  };
  await flick(0.1, 0.3);
  expect(pageController.page).toBe(0);
  cardControllers[0]?.jumpTo(10_000);
  await flick(0.95, 0.03);
  expect(pageController.page).toBe(1);
  expect([...builtPages]).toEqual([1, 0]);
});

test('a pager that refuses upward drags stays on its page, also when a downward drag turns upwards', async () => {
  pagerWithCard({ allowUp: false });
  pageController.jumpToPage(2);
  await frame();
  await swipe([middleX(), height() * 0.8], [middleX(), height() * 0.2]);
  await untilAtRest();
  expect(pageController.page).toBe(2);
  const finger = await Finger.down(middleX(), height() * 0.3);
  await finger.glide(middleX(), height() * 0.5);
  const page = pageController.page;
  expect(page).toBeLessThan(2);
  await finger.glide(middleX(), height() * 0.1);
  await finger.up();
  await untilAtRest();
  expect(pageController.page).toBe(2);
});

test('a long list holds few rows, glides on after a fling, and stops at a touch', async () => {
  await moveAsInLife();
  const controller = new ScrollController();
  const box = show(
    <ListView
      controller={controller}
      itemCount={2000}
      itemBuilder={(index) => <div style={{ height: 40 + (index % 3) * 10 }}>row {index}</div>}
    />,
  );
  await swipe([middleX(), height() * 0.8], [middleX(), height() * 0.2], 5);
  const offsetAtRelease = controller.offset;
  await until(() => controller.offset > offsetAtRelease + 20);
  const finger = await Finger.down(middleX(), height() * 0.5);
  const stopped = controller.offset;
  for (let i = 0; i < 4; i++) await frame();
  expect(controller.offset).toBe(stopped);
  await finger.up();
  controller.jumpTo(50_000);
  await frame();
  expect(box.textContent).toMatch(/row 10\d\d/);
  expect(box.querySelectorAll('[style*=height]').length).toBeLessThan(60);
  controller.jumpTo(Number.MAX_SAFE_INTEGER);
  await frame();
  await frame();
  expect(box.textContent).toContain('row 1999');
});

test.each([
  ['with itemExtent', true],
  ['without itemExtent', false],
])('%s, rows that are added above the window leave the scroll offset alone', async (_, hasItemExtent) => {
  const controller = new ScrollController();
  const rows = new ValueNotifier(Array.from({ length: 200 }, (_, index) => index));
  const List = () => {
    const numbers = useValue(rows);
    const heightOf = (index: number) => 40 + (((numbers[index] ?? 0) * 37) % 90);
    return (
      <ListView
        controller={controller}
        itemCount={numbers.length}
        itemExtent={hasItemExtent ? heightOf : undefined}
        itemBuilder={(index) => <div style={{ height: heightOf(index) }}>row {numbers[index]}</div>}
      />
    );
  };
  const box = show(<List />);
  controller.jumpTo(3000);
  // Waits for the rows right above the window. They are built last, and move the offset if not as high as estimated.
  await until(() => box.textContent.includes('row 34'));
  await frame();
  const { offset } = controller;
  rows.value = [...Array.from({ length: 20 }, (_, index) => index + 1000), ...rows.value];
  await until(() => box.textContent.includes('row 20'));
  await frame();
  expect(controller.offset).toBe(offset);
});

test('rows with a fractional height lie exactly in their places, however far the list has scrolled', async () => {
  const controller = new ScrollController();
  const rowHeight = 40.1875;
  const box = show(
    <ListView
      controller={controller}
      itemCount={500}
      itemBuilder={(index) => <p style={{ height: rowHeight, margin: 0 }}>{index}</p>}
    />,
  );
  for (let offset = 0; offset < 6000; offset += 400) {
    controller.jumpTo(offset);
    await frame();
    const row = box.querySelector('p');
    expect(row?.getBoundingClientRect().top).toBeCloseTo(Number(row?.textContent) * rowHeight - offset, 2);
  }
});

test('a list whose last rows are much higher than the first scrolls to its end', async () => {
  const controller = new ScrollController();
  const box = show(
    <ListView
      controller={controller}
      itemCount={42}
      itemBuilder={(index) => <p style={{ height: index < 30 ? 40 : 200, margin: 0 }}>{index}</p>}
    />,
  );
  await until(() => box.querySelector('p'));
  for (let way = 0; way < 3600; way += 100) {
    controller.jumpTo(controller.offset + 100);
    await frame();
    await frame();
  }
  expect(box.querySelector('div:last-child > p')?.textContent).toBe('41');
});

test('with itemExtent, a list far below the window builds no rows before it comes near', async () => {
  const controller = new ScrollController();
  const builtRows = new Set<number>();
  const box = show(
    <KivoSingleChildScrollView controller={controller}>
      <div>
        <div style={{ height: 3000 }} />
        <LazyList
          itemCount={100}
          itemExtent={() => 50}
          itemBuilder={(index) => {
            builtRows.add(index);
            return <div style={{ height: 50 }}>row {index}</div>;
          }}
        />
      </div>
    </KivoSingleChildScrollView>,
  );
  await frame();
  await frame();
  expect(builtRows.size).toBeLessThan(2);
  controller.jumpTo(3000);
  await until(() => box.textContent.includes('row 9'));
});

test('with itemExtent, rows still fill the window after something above the list has gone', async () => {
  const controller = new ScrollController();
  const bannerHeight = new ValueNotifier(300);
  const Banner = () => <div style={{ height: useValue(bannerHeight) }} />;
  const box = show(
    <KivoSingleChildScrollView controller={controller}>
      <div>
        <Banner />
        <LazyList
          itemCount={100}
          itemExtent={() => 50}
          itemBuilder={(index) => <p style={{ height: 50, margin: 0 }}>{index}</p>}
        />
      </div>
    </KivoSingleChildScrollView>,
  );
  await until(() => box.querySelector('p'));
  await frame();
  await frame();
  bannerHeight.value = 0;
  await frame();
  await frame();
  for (let offset = 0; offset < 1000; offset += 50) {
    controller.jumpTo(offset);
    await frame();
    const last = [...box.querySelectorAll('p')].at(-1);
    expect(last?.getBoundingClientRect().bottom).toBeGreaterThanOrEqual(height());
  }
});

test('a list ends with its last row, however tall the rows turn out', async () => {
  const controller = new ScrollController();
  const box = show(
    <ListView
      controller={controller}
      itemCount={30}
      itemBuilder={(index) => <div style={{ height: 100 }}>row {index}</div>}
    />,
  );
  controller.jumpTo(2500);
  await frame();
  await frame();
  expect(box.textContent).toContain('row 29');
  expect(controller.position.maxScrollExtent).toBe(3000 - height());
});

test('the wheel and the keys scroll a list, and the wheel turns pages', async () => {
  const controller = new ScrollController();
  const list = show(<ListView controller={controller} itemCount={100} itemBuilder={() => <div>row</div>} />);
  await turnWheel(list.querySelector('div'), { deltaY: 120 });
  expect(controller.offset).toBe(120);
  window.dispatchEvent(new KeyboardEvent('keydown', { key: 'End' }));
  await until(() => controller.position.isAtEnd);
  const pager = pagerWithCard();
  pageController.jumpToPage(2);
  await frame();
  await turnWheel(pager.querySelector('p'), { deltaY: 120 });
  await until(() => pageController.page === 3);
});

test('a flick carries a list of uneven rows about as far as one of equal rows, without stops', async () => {
  await moveAsInLife();
  const fling = async (heightOf: (index: number) => number) => {
    const controller = new ScrollController();
    show(
      <ListView
        controller={controller}
        itemCount={500}
        itemBuilder={(index) => <div style={{ height: heightOf(index) }}>{index}</div>}
      />,
    );
    await swipe([middleX(), height() * 0.8], [middleX(), height() * 0.3], 5);
    let [frames, stops] = [0, 0];
    while (controller.position.isRushing) {
      const before = controller.offset;
      await frame();
      frames++;
      if (controller.offset === before) stops++;
    }
    await until(() => controller.position.activity === 'idle');
    return { distance: controller.offset, stops: stops / frames };
  };
  const equal = await fling(() => 60);
  const uneven = await fling((index) => 30 + ((index * 37) % 90));
  expect(equal.distance).toBeGreaterThan(1000);
  expect(uneven.distance / equal.distance).toBeGreaterThan(0.7);
  expect(uneven.stops).toBeLessThan(0.1);
});

class GrowingPager extends StatefulWidget {
  count = 1;

  grow(andThen: () => void) {
    this.setState(() => {
      this.count++;
    });
    andThen();
  }

  override build() {
    return (
      <KivoSpecialPageView
        controller={pageController}
        itemCount={this.count}
        itemBuilder={(index) => <p>page {index}</p>}
      />
    );
  }
}

test('a pager slides to a page that has just been appended, despite a touch and a new width', async () => {
  await moveAsInLife();
  let pager: GrowingPager | undefined;
  const box = show(
    <GrowingPager
      ref={(widget) => {
        if (widget) pager = widget;
      }}
    />,
  );
  let arrival: Promise<boolean> | undefined;
  pager?.grow(() => {
    arrival = pageController.nextPage(1000);
  });
  await until(() => pageController.page > 0.1);
  const finger = await Finger.down(middleX(), height() / 2);
  await finger.move(middleX() + 3, height() / 2);
  await finger.up();
  box.style.width = '300px';
  expect(await arrival).toBe(true);
  await until(() => pageController.position.pixels === 300);
  expect(pageController.page).toBe(1);
  expect(await pageController.nextPage(100)).toBe(false);
});

test('a pager let go between two pages comes to rest on one, even if another is appended meanwhile', async () => {
  // So slowly that even on a busy machine, the pager still moves when the next page is appended.
  await moveAsInLife(0.1);
  let pager: GrowingPager | undefined;
  show(
    <GrowingPager
      ref={(widget) => {
        if (widget) pager = widget;
      }}
    />,
  );
  pager?.grow(() => {});
  await frame();
  await swipe([innerWidth * 0.7, 300], [innerWidth * 0.5, 300], 4);
  expect(pageController.page).toBeLessThan(0.9);
  pager?.grow(() => {});
  await moveAsInLife();
  await until(() => pageController.page === 1);
});

test('neither the wheel nor a key turns a pager that refuses upward drags', async () => {
  const pager = pagerWithCard({ allowUp: false });
  pageController.jumpToPage(2);
  await frame();
  await turnWheel(pager.querySelector('p'), { deltaY: 120 });
  window.dispatchEvent(new KeyboardEvent('keydown', { key: 'PageDown', bubbles: true, cancelable: true }));
  await frame();
  await untilAtRest();
  expect(pageController.page).toBe(2);
});

test('focusing a field that lies over a pager doesn’t turn the page', async () => {
  pageController = new PageController(1);
  const front = <input style={{ position: 'absolute', left: 0 }} />;
  const box = show(
    <KivoSpecialPageView controller={pageController} itemCount={3} itemBuilder={String} front={front} />,
  );
  box.querySelector('input')?.focus();
  expect(pageController.position.activity).toBe('idle');
});

test('where the content fades out, only what can still be seen takes taps, and a swipe scrolls', async () => {
  let taps = 0;
  const box = show(
    <KivoSingleChildScrollView controller={card} fade={80}>
      <KivoGestureDetector style={{ height: height() * 2 }} onTap={() => taps++} />
    </KivoSingleChildScrollView>,
  );
  const { bottom } = box.getBoundingClientRect();
  await tap(middleX(), bottom - 20);
  expect(taps).toBe(0);
  await tap(middleX(), bottom - 60);
  expect(taps).toBe(1);
  await swipe([middleX(), bottom - 20], [middleX(), bottom - 200]);
  expect(card.offset).toBeGreaterThan(50);
});

test('a pinned header shrinks into the top edge and stays there', async () => {
  const controller = new ScrollController();
  const box = show(
    <KivoSingleChildScrollView controller={controller}>
      <div style={{ height: 50 }} />
      <PinnedHeader minExtent={40} maxExtent={100} builder={() => <h1 style={{ margin: 0 }}>title</h1>} />
      <div style={{ height: 3000 }} />
    </KivoSingleChildScrollView>,
  );
  const header = () => box.querySelector('h1')?.parentElement?.getBoundingClientRect();
  controller.jumpTo(70);
  expect(header()).toMatchObject({ top: 0, height: 80 });
  controller.jumpTo(500);
  expect(header()).toMatchObject({ top: 0, height: 40 });
  controller.jumpTo(20);
  expect(header()).toMatchObject({ top: 30, height: 100 });
});

test('scrolled content and its pinned header lie on whole pixels of the screen', () => {
  const box = show(
    <KivoSingleChildScrollView controller={card}>
      <div style={{ height: 50 }} />
      <PinnedHeader minExtent={40} builder={() => <h1 style={{ margin: 0 }}>title</h1>} />
      <p style={{ height: 3000, margin: 0 }}>text</p>
    </KivoSingleChildScrollView>,
  );
  const tops = () => ['h1', 'p'].map((name) => box.querySelector(name)?.getBoundingClientRect().top);
  card.jumpTo(20.5);
  const [header = Number.NaN, text] = tops();
  expect([header % 1, text]).toEqual([0, header + 40]);
  card.jumpTo(60.3);
  expect(tops()).toEqual([0, 30]);
});

test('a pull past the end loads more once the finger lifts; without onRefresh, the top can’t be pulled', async () => {
  let loadCount = 0;
  let finishLoad = () => {};
  const controller = new ScrollController();
  const box = show(
    <RefreshView
      controller={controller}
      onLoad={() => {
        loadCount++;
        return new Promise<void>((resolve) => {
          finishLoad = resolve;
        });
      }}
      footer={(state) => <p style={{ height: 60, margin: 0 }}>{state}</p>}
    >
      <div style={{ height: height() + 10 }} />
    </RefreshView>,
  );
  await swipe([middleX(), height() * 0.2], [middleX(), height() * 0.8]);
  expect(controller.offset).toBe(0);
  const finger = await Finger.down(middleX(), height() * 0.8);
  await finger.glide(middleX(), height() * 0.2);
  expect(box.textContent).toBe('armed');
  expect(loadCount).toBe(0);
  await finger.up();
  await until(() => box.textContent === 'running' && controller.offset === 70);
  expect(loadCount).toBe(1);
  finishLoad();
  await until(() => box.textContent === 'idle' && controller.offset === 10);
  // A key or a screen reader presses the footer instead of pulling.
  box.querySelector<HTMLElement>('[role=button]')?.click();
  expect(loadCount).toBe(2);
  finishLoad();
  await until(() => box.textContent === 'idle');
  // A wheel can't pull, so it loads more if it is turned further at the end.
  await turnWheel(box.querySelector('p'), { deltaY: 120 });
  expect(loadCount).toBe(3);
});

test.each([
  ['its scroll margin below it', { scrollMarginBottom: 90 }, 90],
  ['as much room below it as above it', { height: 290, boxSizing: 'border-box' }, 5],
] as const)('a field stays in sight when the keyboard shrinks its box, with %s', async (_, style, room) => {
  const box = show(
    <KivoSingleChildScrollView>
      <div style={{ height: height() * 2, paddingTop: 400 }}>
        <input style={style} />
      </div>
    </KivoSingleChildScrollView>,
  );
  const field = box.querySelector('input') as HTMLElement;
  field.focus();
  box.style.height = '300px';
  const roomBelow = () => Math.round(300 + box.getBoundingClientRect().top - field.getBoundingClientRect().bottom);
  await expect.poll(roomBelow).toBe(room);
});
