import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { SubtitleSchema } from '~/data/messages';
import { type SubtitleSide, spansOf } from './subtitle-spans';

/** A line cut into pieces: [what is looked up by a tap], {studied word}, <searched word>. */
function cut(
  side: SubtitleSide,
  source: string,
  { vocabulary = '', mark = {}, searchKeyword = '', target = '知道就是知道' } = {},
): string {
  const line = create(SubtitleSchema, { source, target, vocabularys: [mark] });
  const marks = { focusSentence: line, focusVocabulary: vocabulary, searchKeyword, isTappable: true };
  return spansOf(line, side, marks)
    .map(({ text, word, look }) => {
      const shown = look === 'focus' ? `{${text}}` : look === 'keyword' ? `<${text}>` : text;
      return word === undefined ? shown : `[${word === text ? '' : `${word}:`}${shown}]`;
    })
    .join('|');
}

test.each([
  ["I don't know.", {}, "[I]| |[don't]| |[know]|."],
  ['It’s a well-known fact', {}, '[It’s]| |[a]| |[well]|-|[known]| |[fact]'],
  ['You know the known.', { searchKeyword: 'Know' }, '[You]| |[<know>]| |[the]| |[known]|.'],
  ['', { vocabulary: 'know' }, ''],
  // The service says where the studied word stands. It is marked there, whatever its form.
  [
    'He knew what they knew',
    { vocabulary: 'know', mark: { startIndex: 18, endIndex: 22 } },
    '[He]| |[knew]| |[what]| |[they]| |[know:{knew}]',
  ],
  // The service says nothing of use, so the studied word is searched for.
  ['I Know it', { vocabulary: 'know' }, '[I]| |[know:{Know}]| |[it]'],
  ['I know it', { vocabulary: 'know', mark: { startIndex: 2, endIndex: 999 } }, '[I]| |[{know}]| |[it]'],
  ['I knew it', { vocabulary: 'know' }, '[I]| |[knew]| |[it]'],
])('%j is cut into its words', (source, options, pieces) => {
  expect(cut('source', source, options)).toBe(pieces);
});

test.each([
  [{}, '知道就是知道'],
  [{ searchKeyword: '知道' }, '<知道>|就是|<知道>'],
  [{ vocabulary: 'know', mark: { transStartIndex: 4, transEndIndex: 6 } }, '知道就是|{知道}'],
  [{ vocabulary: 'know', mark: { trans: '就是' } }, '知道|{就是}|知道'],
])('a translation is cut only at marked words: %j', (options, pieces) => {
  expect(cut('target', 'I know', options)).toBe(pieces);
});
