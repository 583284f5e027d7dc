import { expect, test } from 'vitest';
import { AsyncMutex } from './async-mutex';
import { delay } from './clock';

test('tasks run one at a time, in their order, even after one of them has failed', async () => {
  const mutex = new AsyncMutex();
  const log: string[] = [];
  const task = (name: string, milliseconds: number) => async () => {
    log.push(`${name} starts`);
    await delay(milliseconds);
    log.push(`${name} ends`);
    if (name === 'bad') throw new Error('bad');
    return name;
  };
  const results = await Promise.allSettled([
    mutex.run(task('slow', 10)),
    mutex.run(task('bad', 5)),
    mutex.run(task('fast', 0)),
  ]);
  expect(log).toEqual(['slow starts', 'slow ends', 'bad starts', 'bad ends', 'fast starts', 'fast ends']);
  expect(results.map((result) => result.status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
});
