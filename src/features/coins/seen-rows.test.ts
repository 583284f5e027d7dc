import { expect, test } from 'vitest';
import { SeenRows } from './seen-rows';

test('a row is reported to the analytics once per visit, as soon as its lower edge is inside the window', () => {
  const told: number[] = [];
  const rows = new SeenRows<number>((row) => told.push(row));
  rows.rows = [0, 1, 2, 3, 4];
  const look = (offset: number, height = 600) => {
    rows.appLog(300, 79, height, offset);
    return told.splice(0);
  };
  expect([look(0), look(0), look(100)]).toEqual([[0, 1, 2], [], [3, 4]]);
  rows.resetLogStatus();
  // A row whose lower edge lies exactly on the top or bottom edge of the window isn't reported.
  expect([look(379, 158), look(380)]).toEqual([[1], [2, 3, 4]]);
});
