import { expect, test } from 'vitest';
import { useValue, ValueNotifier } from '../notifier';
import { frame, show, until } from '../touch.testing';
import { ScrollController } from './controller';
import { ListView } from './list-view';

test.each([
  ['some keys equal the indexes of rows without a key', (index: number) => (index % 3 ? index + 1 : undefined)],
  ['several rows have the same key', (index: number) => index % 7],
])('a list shows each row once and in its place, even if %s', async (_, itemKey) => {
  const controller = new ScrollController();
  const box = show(
    <ListView
      controller={controller}
      itemCount={60}
      itemKey={itemKey}
      itemBuilder={(index) => <p style={{ height: 60, margin: 0 }}>{index}</p>}
    />,
  );
  await until(() => box.querySelector('p'));
  for (const step of [150, -150]) {
    for (let i = 0; i < 25; i++) {
      controller.jumpTo(Math.min(Math.max(controller.offset + step, 0), controller.position.maxScrollExtent));
      await frame();
      await frame();
      const rows = [...box.querySelectorAll('p')].map((row) => Number(row.textContent));
      expect(rows).toEqual(rows.map((_row, index) => (rows[0] as number) + index));
    }
  }
});

const rows = Array.from({ length: 60 }, (_, index) => index);

test.each([
  ['rows are added above the visible ones', 520, [-2, -1, ...rows]],
  ['rows are removed above the visible ones', 520, rows.slice(3)],
  ['rows are removed below it', 520, rows.filter((row) => row !== 14 && row !== 15)],
  ['the row above it moves to the top of the list', 520, [11, ...rows.filter((row) => row !== 11)]],
  ['a row is added at the end of the list', 520, [...rows, 60]],
  ['a row is added below it while the list is at its beginning', 0, [...rows.slice(0, 13), -1, ...rows.slice(13)]],
])('a row in sight stays where it is when %s', async (_, offset, changed) => {
  const controller = new ScrollController();
  const shownRows = new ValueNotifier(rows);
  const List = () => {
    const currentRows = useValue(shownRows);
    return (
      <ListView
        controller={controller}
        itemCount={currentRows.length}
        itemExtent={() => 50}
        itemKey={(index) => currentRows[index]}
        itemBuilder={(index) => <p style={{ height: 50, margin: 0 }}>{currentRows[index]}</p>}
      />
    );
  };
  const box = show(<List />);
  await until(() => box.querySelector('p'));
  controller.jumpTo(offset);
  const rowTop = () =>
    [...box.querySelectorAll('p')].find((row) => row.textContent === '12')?.getBoundingClientRect().y;
  const before = await until(rowTop);
  shownRows.value = changed;
  await until(() => box.textContent.includes(String(changed[16])));
  await frame();
  expect(rowTop()).toBe(before);
});
