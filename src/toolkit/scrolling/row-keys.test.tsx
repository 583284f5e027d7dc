import { expect, test } from 'vitest';
import { frame, show, until } from '../touch.testing';
import { ScrollController } from './controller';
import { ListView } from './list-view';

test.each([
  ['equal the places of rows without one', (index: number) => (index % 3 ? index + 1 : undefined)],
  ['come twice', (index: number) => index % 7],
])('each row is there once and in its place, though keys %s', async (_, itemKey) => {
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
      expect(rows).toEqual(rows.map((_row, place) => (rows[0] as number) + place));
    }
  }
});
