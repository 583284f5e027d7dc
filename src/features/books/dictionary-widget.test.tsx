import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import '~/kit/theme.css';
import { VocPackageSchema } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { linesOf } from '~/toolkit/text/lines.testing';
import { DictionaryWidget } from './dictionary-widget';

test.each([
  ['breaks after the dot between two names', ['看视频学单词\u00a0· ', '远行篇']],
  ['breaks within a name if it would need more lines otherwise', ['小学英语 三年', '级起点上下册']],
])("a book's title %s", async (_, lines) => {
  const title = lines.join('').replace('\u00a0', ' ');
  const client = new TestClient();
  await client.show(<DictionaryWidget package={create(VocPackageSchema, { title })} itemWidth={84} />);
  // The lines are right only once the font of the dot has loaded.
  await expect.poll(() => linesOf(client.box.querySelector('p'))).toEqual(lines);
});
