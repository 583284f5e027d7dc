import { beforeEach, expect, test } from 'vitest';
import { run } from '~/toolkit/run';
import { NeverScrollableScrollPhysics } from '~/toolkit/scrolling/physics';
import { frame, moveAsInLife, show, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { AccordionTransformer } from './accordion-transformer';
import { IndexController } from './index-controller';
import { TransformerPageView, type TransformerPageViewProps } from './transformer-page-view';

let controller: IndexController;
let reportedItems: number[];

beforeEach(() => {
  controller = new IndexController();
  reportedItems = [];
});

const noScrolling = new NeverScrollableScrollPhysics();

function pager(props: Partial<TransformerPageViewProps> = {}) {
  return (
    <TransformerPageView
      itemCount={3}
      controller={controller}
      physics={noScrolling}
      duration={100}
      onPageChanged={(index) => reportedItems.push(index)}
      itemBuilder={(index) => <div data-item={index} style={{ height: '100%' }} />}
      {...props}
    />
  );
}

/** The item that fills the view. */
function shownItem(box: HTMLElement): string | undefined {
  const isShown = (item: HTMLElement) => Math.abs(item.getBoundingClientRect().left) < 1;
  return [...box.querySelectorAll<HTMLElement>('[data-item]')].find(isShown)?.dataset.item;
}

test('a turn tilts both pages, and its promise settles once it is over', async () => {
  await moveAsInLife();
  const leavingItems: number[] = [];
  const transformer = new AccordionTransformer(Math.PI / 8, { onLeave: (index) => leavingItems.push(index) });
  const box = show(pager({ transformer, duration: 600 }));
  expect(leavingItems).toEqual([]);
  const turn = controller.next();
  const anglesOf = () =>
    [...box.querySelectorAll('[data-item]')].map((item) => {
      const { a, b } = new DOMMatrix(getComputedStyle(item.parentElement as Element).transform);
      return Math.atan2(b, a);
    });
  const angles = await until(() => anglesOf()[1] && anglesOf());
  expect(angles[1]).toBeGreaterThan(0);
  expect((angles[1] as number) - (angles[0] as number)).toBeCloseTo(Math.PI / 8);
  await turn;
  expect(shownItem(box)).toBe('1');
  expect(new Set(leavingItems)).toEqual(new Set([0]));
});

test.each([
  ['a turn forward from the last item shows the first', { event: 1, index: 2, item: '0' }],
  ['a turn back from the first item shows the last', { event: -1, index: 0, item: '2' }],
  [
    'with loop, a turn back from the first item shows the last',
    { event: -1, index: 0, item: '2', props: { loop: true } },
  ],
  ['a reversed transformer doesn’t change which item is next', { event: 1, index: 0, item: '1', reverse: true }],
] as const)('%s', async (_, { event, index, item, ...rest }) => {
  const transformer = new AccordionTransformer(0, { reverse: 'reverse' in rest });
  const box = show(pager({ index, transformer, ...('props' in rest && rest.props) }));
  controller.event = event;
  controller.notifyListeners();
  await until(() => shownItem(box) === item);
  await until(() => reportedItems.at(-1) === Number(item));
});

test('the promise of a turn settles at its end, or as soon as another turn cuts it short', async () => {
  await moveAsInLife();
  const box = show(pager({ duration: 300 }));
  const events: string[] = [];
  void controller.next().then(() => events.push('first'));
  const firstItem = box.querySelector('[data-item="0"]') as Element;
  await until(() => firstItem.getBoundingClientRect().right < innerWidth / 2);
  const secondTurn = controller.next().then(() => events.push('second'));
  await until(() => events.length);
  expect(events).toEqual(['first']);
  await secondTurn;
  // The page may come into view only with the last frame of the turn. Then it is built right after that frame.
  await until(() => shownItem(box) === '2');
});

test('a rebuild turns no page, unless it sets another index', async () => {
  class Owner extends StatefulWidget {
    index = 0;
    override build() {
      return pager({ index: this.index });
    }
  }
  let owner: Owner | null = null;
  const box = show(
    <Owner
      ref={(widget) => {
        owner = widget;
      }}
    />,
  );
  await controller.next();
  const rebuild = (index: number) =>
    run('uncaught', () =>
      owner?.setState(() => {
        if (owner) owner.index = index;
      }),
    );
  rebuild(0);
  for (let i = 0; i < 4; i++) await frame();
  expect(shownItem(box)).toBe('1');
  rebuild(2);
  await until(() => shownItem(box) === '2');
});
