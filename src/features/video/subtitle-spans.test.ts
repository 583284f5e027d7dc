import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { SubtitleSchema } from '~/data/messages';
import { type SubtitleSide, spansOf } from './subtitle-spans';

/**
 * Cuts a line, and gives its pieces with | between them. [] are around a piece that can be tapped, {} around the
 * studied word, and <> around the searched one. In "[know:{knew}]", a tap on "knew" looks up "know".
 */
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
  ['a contraction is a single word', "I don't know.", {}, "[I]| |[don't]| |[know]|."],
  [
    'a word with a hyphen is cut in two, one with a curly apostrophe is not',
    'It’s a well-known fact',
    {},
    '[It’s]| |[a]| |[well]|-|[known]| |[fact]',
  ],
  [
    'the searched word is marked, whatever its capitals, but not inside a longer word',
    'You know the known.',
    { searchKeyword: 'Know' },
    '[You]| |[<know>]| |[the]| |[known]|.',
  ],
  ['an empty line has no pieces', '', { vocabulary: 'know' }, ''],
  [
    'the studied word is marked where the service says that it stands, whatever its form',
    'He knew what they knew',
    { vocabulary: 'know', mark: { startIndex: 18, endIndex: 22 } },
    '[He]| |[knew]| |[what]| |[they]| |[know:{knew}]',
  ],
  [
    'if the service doesn’t say where the studied word stands, it is found whatever its capitals',
    'I Know it',
    { vocabulary: 'know' },
    '[I]| |[know:{Know}]| |[it]',
  ],
  [
    'if the service names a place outside the line, the studied word is found all the same',
    'I know it',
    { vocabulary: 'know', mark: { startIndex: 2, endIndex: 999 } },
    '[I]| |[{know}]| |[it]',
  ],
  [
    'if the service doesn’t say where the studied word stands, another form of it isn’t marked',
    'I knew it',
    { vocabulary: 'know' },
    '[I]| |[knew]| |[it]',
  ],
])('%s', (_, source, options, pieces) => {
  expect(cut('source', source, options)).toBe(pieces);
});

test.each([
  ['a translation without marked words is a single piece', {}, '知道就是知道'],
  ['the searched word is marked wherever a translation holds it', { searchKeyword: '知道' }, '<知道>|就是|<知道>'],
  [
    'the studied word is marked in a translation where the service says that it stands',
    { vocabulary: 'know', mark: { transStartIndex: 4, transEndIndex: 6 } },
    '知道就是|{知道}',
  ],
  [
    'if the service only says how the studied word is translated, that is marked in the translated line',
    { vocabulary: 'know', mark: { trans: '就是' } },
    '知道|{就是}|知道',
  ],
])('%s', (_, options, pieces) => {
  expect(cut('target', 'I know', options)).toBe(pieces);
});
