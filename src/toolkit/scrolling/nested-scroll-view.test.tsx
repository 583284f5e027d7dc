import { beforeEach, expect, test } from 'vitest';
import { KivoGestureDetector } from '../gestures/gesture-detector';
import { Finger, frame, moveAsInLife, show, swipe, until } from '../touch.testing';
import { StatefulWidget } from '../widget';
import { ScrollController } from './controller';
import { LazyList } from './lazy-list';
import { NestedInset, NestedScrollView, NestedTab } from './nested-scroll-view';
import { PageController } from './page-controller';
import { KivoSpecialPageView } from './page-view';
import { KivoSingleChildScrollView } from './scroll-view';

const headerHeight = 126;
let pageController: PageController;
let listControllers: [ScrollController, ScrollController];
let box: HTMLElement;

class Page extends StatefulWidget {
  private _activeIndex = 0;

  override build() {
    return (
      <NestedScrollView
        header={
          <KivoGestureDetector onTap={() => {}}>
            <i>unit</i>
          </KivoGestureDetector>
        }
        headerHeight={headerHeight}
        pinned={<b>tabs</b>}
        pinnedHeight={40}
        activeIndex={this._activeIndex}
      >
        <KivoSpecialPageView
          controller={pageController}
          itemCount={3}
          keepAlive
          onPageChanged={(index) =>
            this.setState(() => {
              this._activeIndex = index;
            })
          }
          itemBuilder={(tab) =>
            listControllers[tab] ? (
              <NestedTab index={tab}>
                <KivoSingleChildScrollView controller={listControllers[tab]}>
                  <NestedInset>
                    <LazyList
                      itemCount={500}
                      itemBuilder={(row) => (
                        <div style={{ height: 60 + (row % 3) * 20 }}>
                          {'ab'[tab]}
                          {row}
                        </div>
                      )}
                    />
                  </NestedInset>
                </KivoSingleChildScrollView>
              </NestedTab>
            ) : (
              'nothing'
            )
          }
        />
      </NestedScrollView>
    );
  }
}

beforeEach(() => {
  pageController = new PageController();
  listControllers = [new ScrollController(), new ScrollController()];
  box = show(<Page />);
});

const topOf = (text: string) =>
  [...box.querySelectorAll('i, b, div')].findLast((e) => e.textContent === text)?.getBoundingClientRect().top as number;
const tops = (...texts: string[]) => texts.map((text) => Math.round(topOf(text)));
const untilAtRest = () =>
  until(() => [pageController, ...listControllers].every((c) => !c.hasClients || c.position.activity === 'idle'));

test('one drag up scrolls the header away and then the list; dragged back down, both return', async () => {
  const finger = await Finger.down(200, 700);
  await finger.glide(200, 600);
  const topsHalfway = tops('unit', 'tabs', 'a0');
  await finger.glide(200, 400);
  const topsWithoutHeader = tops('tabs', 'a0');
  await finger.glide(200, 690);
  const back = tops('unit', 'tabs', 'a0');
  await finger.up();
  const tabs = topsHalfway[1] as number;
  expect(tabs).toBeGreaterThan(0);
  expect(topsHalfway).toEqual([tabs - headerHeight, tabs, tabs + 40]);
  expect(topsWithoutHeader[0]).toBe(0);
  expect(topsWithoutHeader[1]).toBeLessThan(-50);
  expect(back).toEqual([0, headerHeight, headerHeight + 40]);
});

test('a fling that begins on the header also moves the list, and one on the list also moves the header', async () => {
  await swipe([200, 100], [200, 20], 3);
  await untilAtRest();
  expect(topOf('tabs')).toBe(0);
  expect(listControllers[0].offset).toBeGreaterThan(500);
  listControllers[0].jumpTo(800);
  await swipe([200, 300], [200, 700], 3);
  await untilAtRest();
  expect(tops('unit', 'a0')).toEqual([0, headerHeight + 40]);
});

test('each tab’s list keeps its scroll position while another tab is open', async () => {
  listControllers[0].jumpTo(1000);
  await swipe([300, 500], [50, 500], 4);
  await untilAtRest();
  expect([pageController.page, ...tops('tabs', 'b0')]).toEqual([1, 0, 40]);
  listControllers[1].jumpTo(0);
  expect(tops('unit', 'b0')).toEqual([0, headerHeight + 40]);
  await swipe([50, 500], [300, 500], 4);
  await untilAtRest();
  await until(() => topOf('tabs') === 0);
  expect([pageController.page, listControllers[0].offset, listControllers[1].offset]).toEqual([0, 1000, headerHeight]);
  listControllers[0].jumpTo(0);
  expect(listControllers[1].offset).toBe(0);
});

test('a touch on the header stops a list that glides', async () => {
  await moveAsInLife();
  await swipe([200, 700], [200, 400], 4);
  const finger = await Finger.down(5, 5);
  const offsetAtTouch = listControllers[0].offset;
  await frame();
  await frame();
  const laterOffset = listControllers[0].offset;
  await finger.up();
  expect(laterOffset).toBe(offsetAtTouch);
});

test('a swipe on a tab without a list moves the header alone', async () => {
  listControllers[0].jumpTo(1000);
  pageController.jumpToPage(2);
  await until(() => topOf('tabs') === 0);
  await swipe([200, 300], [200, 700], 10);
  expect(tops('unit', 'tabs')).toEqual([0, headerHeight]);
  expect(listControllers[0].offset).toBe(1000);
});
