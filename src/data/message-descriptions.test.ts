import { expect, test } from 'vitest';
import { fileDesc, messageDesc } from './message-descriptions';

test('a message is described when it is first used, and not before', () => {
  const schema = messageDesc(fileDesc('no description'), 0);
  expect(() => schema.typeName).toThrow();
});
