import { type Mark, readMarks, type Word } from '../../media/word-book';

/** Words of the sample book that get missing, broken or very long data, to try the client with. */
export const oddWords: Record<string, (word: Word) => Partial<Word>> = {
  // These are among the first words of the first book in the library.
  adventure: unrecorded,
  ancient: ({ phonetics }) => ({ phonetics: { ...phonetics, us: '' } }),
  approach: (word) => markFocus(word, []),

  journey: () => ({
    meanings: ['n. 旅行；旅程', 'v. 旅行；游历', '', 'n. 历程；过程', 'n. 行程；路程', 'v. 出行；走过漫长的路'],
  }),
  predict: (word) => ({ ...unrecorded(word), phonetics: { ...word.phonetics, uk: '' } }),
  // In the line of its clip the word has a capital, so the client has to ignore case to find it.
  gravity: (word) => markFocus(word, []),
  reflect: (word) => markFocus(word, [{ start: 9, end: 999 }]),
  silent: ({ clip }) => ({ clip: clip && { ...clip, file: '' } }),
  vanish: () => ({ picture: 'broken' }),

  fragrant: () => ({ phonetics: { us: '', uk: '' } }),
  cooperate: ({ sounds }) => ({
    sounds: { ...sounds, sentence: { us: '', uk: '' } },
    sentences: [
      {
        english: readMarks(
          'If the whole village had not decided to [cooperate] that night, nobody would have been able to save the old wooden bridge, the mill beside it and all the animals from the flood.',
        ),
        chinese: readMarks(
          '如果那天夜里全村人没有决定[合作]，就没有人能从洪水中救出那座古老的木桥、桥边的磨坊和所有的牲畜。',
        ),
      },
    ],
  }),
};

function unrecorded({ sounds }: Word): Partial<Word> {
  return { sounds: { ...sounds, word: { us: '', uk: '' } } };
}

/** Replaces the marks that show where the word stands in the line of its clip. */
function markFocus({ clip }: Word, marks: Mark[]): Partial<Word> {
  if (!clip) return {};
  const focus = { ...clip.focus, english: { ...clip.focus.english, marks } };
  return { clip: { ...clip, focus, lines: clip.lines.map((line) => (line === clip.focus ? focus : line)) } };
}
