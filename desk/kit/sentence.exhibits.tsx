import { useState } from 'react';
import type { LayoutAlign } from '~/kit/text-layout/lay-out-words';
import { TextLayoutView, type TextLayoutViewProps } from '~/kit/text-layout/text-layout-view';
import { type AnswerInfo, WordMode } from '~/kit/text-layout/word';
import { KivoSlider } from '~/toolkit/slider/slider';
import { Choices } from './choices';
import type { Gallery } from './exhibit';

const stem = ['She has been looking forward to the', '#', 'for weeks, and so has her', '#', '.'];
const longSentence =
  'It was the best of times, it was the worst of times, it was the age of wisdom, it was the age of foolishness';
const colors = { [WordMode.Right]: '#00C888', [WordMode.Wrong]: '#FF5B6B' } as Record<WordMode, string>;

const sideMargins = { padding: '0 28px 16px' };

const slot = (text: string, wordMode = WordMode.Answer, slotWidth = 72): AnswerInfo => ({
  wordMode,
  span: { text, style: { fontSize: 18, fontWeight: 500, color: colors[wordMode] } },
  slotWidth,
});

const translation: AnswerInfo = {
  wordMode: WordMode.Translation,
  span: { text: '（苹果）', style: { fontSize: 12, fontWeight: 500, color: '#727892' } },
};

function Sentence(props: Partial<TextLayoutViewProps>) {
  return (
    <div style={{ padding: '16px 28px' }}>
      <TextLayoutView title={stem} answerInfo={[]} fontSize={20} fontWeight={500} {...props} />
    </div>
  );
}

function Spelling() {
  const word = 'apple';
  const [typed, setTyped] = useState('');
  const isFull = typed.length === word.length;
  const letters = [...word].map((letter, index) => {
    const text = typed[index] ?? '';
    return slot(text, isFull ? (text === letter ? WordMode.Right : WordMode.Wrong) : WordMode.Answer, 20);
  });
  return (
    <>
      <Sentence
        title={['An', ...[...word].map(() => '#'), 'a day keeps the doctor away', '#', '.']}
        answerInfo={[...letters, translation]}
      />
      <div style={sideMargins}>
        <Choices
          names={['a', 'p', 'l', 'e', '⌫']}
          onChoose={(key) => setTyped(key === '⌫' ? typed.slice(0, -1) : (typed + key).slice(0, word.length))}
        />
      </div>
    </>
  );
}

function Limits() {
  const [width, setWidth] = useState(334);
  const [maxLine, setMaxLine] = useState('2');
  const [align, setAlign] = useState<LayoutAlign>('left');
  return (
    <>
      <Sentence title={[longSentence]} width={width} maxLine={Number(maxLine)} align={align} />
      <div style={sideMargins}>
        <KivoSlider value={width} min={60} max={334} onChanged={setWidth} aria-label="width" />
        <Choices names={['0', '1', '2', '6']} chosen={maxLine} onChoose={setMaxLine} />
        <Choices
          names={['left', 'center', 'right']}
          chosen={align}
          onChoose={(name) => setAlign(name as LayoutAlign)}
        />
      </div>
    </>
  );
}

export default {
  title: 'Sentence',
  exhibits: [
    { name: 'Empty slots', dark: true, show: () => <Sentence answerInfo={[slot(''), slot('')]} /> },
    { name: 'More gaps than answers', dark: true, show: () => <Sentence answerInfo={[slot('')]} /> },
    {
      name: 'Judged, one too long for its slot',
      dark: true,
      show: () => <Sentence answerInfo={[slot('grandmother', WordMode.Wrong), slot('son', WordMode.Right)]} />,
    },
    { name: 'A slot a letter, and a translation', dark: true, show: () => <Spelling /> },
    { name: 'Width, line limit and alignment', dark: true, show: () => <Limits /> },
    {
      name: 'On a light card',
      show: () => <Sentence answerInfo={[slot(''), slot('')]} fontSize={18} fontWeight={600} color="#32374E" />,
    },
  ],
} satisfies Gallery;
