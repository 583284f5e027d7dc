import { create } from '@bufbuild/protobuf';
import { createRef } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { RespOfGetMyStudySchema } from '~/data/messages';
import { serviceChanges } from '~/data/service-changes';
import { TestClient } from '~/kit/client.testing';
import { delay } from '~/toolkit/clock';
import { middle, tap, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { LearnData } from '../session/learn-data';
import { TopTitle } from './top-title';

let client: TestClient;

interface Unit {
  id: number;
  learned: number;
  name?: string;
  vocCount?: number;
}

function studyOf({ id, learned: learnedCount, name = `${id}.A.B`, vocCount = 20 }: Unit) {
  return create(RespOfGetMyStudySchema, {
    vocPackage: { pack: { packageId: 7, title: '四级' } },
    packUnit: { id, name, vocCount, learnedCount },
  });
}

class Bar extends StatefulWidget<{ unit: Unit }> {
  private _data = studyOf(this.props.unit);

  update(unit: Unit) {
    this.setState(() => {
      this._data = studyOf(unit);
    });
  }

  override build() {
    return <TopTitle data={this._data} isMasteryShow={false} onMasteryTab={() => {}} />;
  }
}

async function show(unit: Unit) {
  const bar = createRef<Bar>();
  await client.show(<Bar ref={bar} unit={unit} />);
  return bar.current as Bar;
}

/** The colour of the progress bar at a share of its length. */
function colorAt(fraction: number): 'white' | 'yellow' | 'track' {
  const canvas = client.box.querySelector('canvas') as HTMLCanvasElement;
  const x = Math.round(canvas.width * fraction);
  const [, , blue = 0, alpha] = canvas.getContext('2d')?.getImageData(x, canvas.height / 2, 1, 1).data ?? [];
  if (alpha !== 255) return 'track';
  return blue === 255 ? 'white' : 'yellow';
}

const seeCaption = (caption: string) => until(() => client.text.includes(caption));

beforeEach(() => {
  client = new TestClient();
  LearnData.instance.useTargetStyleABTest = true;
  LearnData.instance.isCrossUnitLearn = false;
});

test('the progress bar grows in yellow for new words, then turns white', async () => {
  const bar = await show({ id: 1, learned: 4 });
  expect([colorAt(0.1), colorAt(0.3)]).toEqual(['white', 'track']);
  bar.update({ id: 1, learned: 10 });
  await seeCaption('1 A.B10/20词');
  expect([colorAt(0.1), colorAt(0.3)]).toEqual(['white', 'track']);
  await until(() => colorAt(0.3) === 'yellow');
  await until(() => colorAt(0.45) === 'white');
  expect(colorAt(0.55)).toBe('track');
});

test('when the learner has gone on into the next unit, the bar first fills up for the finished one', async () => {
  const bar = await show({ id: 1, learned: 10 });
  LearnData.instance.isCrossUnitLearn = true;
  bar.update({ id: 2, learned: 8 });
  await seeCaption('20/20词');
  await until(() => colorAt(0.9) === 'yellow');
  expect(client.text).toContain('1 A.B20/20词');
  await until(() => colorAt(0.3) === 'white');
  expect(colorAt(0.5)).toBe('track');
  await seeCaption('2 A.B8/20词');
});

test('if no word of the next unit is learned yet, the bar ends up empty, and the caption changes last', async () => {
  const bar = await show({ id: 1, learned: 19 });
  LearnData.instance.isCrossUnitLearn = true;
  bar.update({ id: 2, learned: 0 });
  await until(() => colorAt(0.98) === 'yellow');
  await until(() => colorAt(0.1) === 'track');
  expect(client.text).toContain('1 A.B20/20词');
  await seeCaption('2 A.B0/20词');
  // Waits until the bar's animation has ended: new data shows only after that.
  await delay(100);
  bar.update({ id: 2, learned: 10 });
  await until(() => colorAt(0.4) === 'white');
});

test.each([
  ['even if the newest data comes only then', { id: 1, learned: 14 }, { id: 2, learned: 8 }],
  ['even if all data came before', { id: 2, learned: 8 }, null],
])('after study on another page, the bar grows once the learner is back, %s', async (_, covered, newest) => {
  const bar = await show({ id: 1, learned: 10 });
  client.open(<div>a page</div>);
  await client.see('a page');
  bar.update(covered);
  await delay(0);
  if (newest) serviceChanges.words.notifyListeners();
  LearnData.instance.isCrossUnitLearn = true;
  client.navigator.pop();
  await client.seeNoMore('a page');
  if (newest) bar.update(newest);
  await seeCaption('20/20词');
  expect([colorAt(0.45), colorAt(0.55)]).toEqual(['white', 'track']);
  await until(() => colorAt(0.9) === 'yellow');
  await seeCaption('2 A.B8/20词');
});

test('a unit that was chosen, not reached by study, shows without an animation', async () => {
  const bar = await show({ id: 1, learned: 10 });
  bar.update({ id: 2, learned: 5 });
  await seeCaption('2 A.B5/20词');
  expect([colorAt(0.2), colorAt(0.3)]).toEqual(['white', 'track']);
});

test.each([
  ['name', { id: 1, learned: 1, name: '' }],
  ['words', { id: 1, learned: 1, vocCount: 0 }],
])('if the unit has no %s, its place under the title stays empty and keeps its height', async (_, unit) => {
  const height = () => client.box.querySelector('div:has(> div > [role=switch])')?.clientHeight;
  await show({ id: 1, learned: 1 });
  const usualHeight = height();
  await show(unit);
  expect(client.box.querySelector('canvas')).toBeNull();
  expect([usualHeight, height()]).toEqual([114, 114]);
});

test('the book’s title, the word list’s button and “修改计划” each open their page', async () => {
  await show({ id: 1, learned: 1 });
  const expectToOpen = async (open: () => Promise<void>, route: string, params: object, event: object) => {
    await open();
    await until(() => client.text.includes(route));
    expect(client.opened.at(-1)).toEqual([route, expect.objectContaining(params)]);
    expect(client.loggedEvents('enter_page').at(-1)).toEqual(event);
    await client.navigator?.maybePop();
    await until(() => !client.text.includes(route));
  };
  const detailsEvent = { content: 'book_detail_page', enter_form: 'study' };
  await expectToOpen(() => client.press('四级'), '//my_plan', { pack_id: 7 }, detailsEvent);
  await expectToOpen(
    () => tap(...middle(client.box.querySelector('[aria-label="单词列表"]'))),
    '//vocabulary_list',
    { log_enter_from: 'icon_new_words_book_tab' },
    { content: 'words_list', enter_from: 'study', position: 'words_list' },
  );
  LearnData.instance.useTargetStyleABTest = false;
  await show({ id: 1, learned: 1 });
  await expectToOpen(
    () => client.press('修改计划'),
    '//my_plan',
    {},
    { content: 'book_plan', enter_from: 'plan_change' },
  );
});

test('the tip for “修改计划” points at it, but stays within the screen', () => {
  const left = (title: string, width = 390) => TopTitle.getBookModifyButtonCenterGlobalPosition(width, title);
  expect(left('四级')).toBeCloseTo(36 + 21, -0.5);
  expect(left('很长的词书标题'.repeat(5))).toBe(390 - 183);
  expect(left('很长的词书标题'.repeat(5), 320)).toBe(320 - 183);
});
