import { expect, test } from 'vitest';
import { frame, middle, show, tap } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { RichTextSplit } from './rich-text-split';
import { splitText } from './text-span-split';

test('a tapped word stays marked until restore() or a new text, and isn’t marked if onTap returns false', async () => {
  let text = 'again and again';
  let acceptsTaps = false;
  const tappedWords: string[] = [];
  let line!: RichTextSplit;
  let page!: StatefulWidget;
  class Page extends StatefulWidget {
    override initState() {
      page = this;
    }
    override build() {
      return (
        <RichTextSplit
          maxLines={2}
          spans={splitText(text, { isSourceText: true, isTappable: true, keyword: '' })}
          onTap={(tapped, word) => {
            line = tapped;
            tappedWords.push(word);
            return acceptsTaps;
          }}
        />
      );
    }
  }
  const box = show(<Page />);
  const words = () => [...box.querySelectorAll('[role=button]')];
  const markedIndices = () => words().flatMap((word, index) => (word.parentElement?.className ? index : []));

  await tap(...middle(words()[2] ?? null));
  expect([tappedWords, markedIndices()]).toEqual([['again'], []]);
  acceptsTaps = true;
  await tap(...middle(words()[2] ?? null));
  await tap(...middle(words()[1] ?? null));
  page.setState();
  await frame();
  expect([tappedWords, markedIndices()]).toEqual([['again', 'again'], [2]]);
  line.restore();
  await frame();
  expect(markedIndices()).toEqual([]);
  await tap(...middle(words()[1] ?? null));
  text = 'once and again';
  page.setState();
  await frame();
  expect([tappedWords.at(-1), markedIndices()]).toEqual(['and', []]);
});
