import type { CSSProperties } from 'react';
import { AddVocabulary } from '~/features/new-words/add-vocabulary';
import { HornPlay } from '~/features/sound/horn-play';
import { completedSEPlay, matchSEPlay, qaSEPlay } from '~/features/sound/sound-effects';
import { FocusProgressPointBar } from '~/features/video/focus-progress-point-bar';
import { SearchWordPopup } from '~/features/video/search-word-popup';
import { windowMetrics } from '~/toolkit/window';
import { Choices } from './choices';
import type { Exhibit, Gallery } from './exhibit';
import { opener } from './opener';

const rowStyle: CSSProperties = { display: 'flex', alignItems: 'center', gap: 20, padding: 16 };

/** The card of a looked-up word. `answer` is the service's, and `side` where the word stands: 0 left, 1 right. */
function card(name: string, word: string, answer: unknown = null, side = 0.5): Exhibit {
  return opener(name, async (context) => {
    await window.desk?.setScenario('QueryText', answer);
    const { width, height } = windowMetrics.value;
    SearchWordPopup.showAtOriginPosition(word, context, { x: width * side, y: height * 0.6 }, { logParam: {} });
  });
}

const longWord = {
  vocInfo: {
    vocMeta: {
      vocId: '1',
      vocabulary: 'counterrevolutionaries',
      pronounces: [{ type: 'US', phonetic: 'ˌkaʊntərˌrevəˈluːʃəneriz' }],
      explains: Array.from({ length: 9 }, (_, index) => `${index + 1}. 反对革命的人；企图推翻新政权的人`),
    },
  },
};

const sounds: Record<string, () => void> = {
  'Match, right': () => matchSEPlay(true),
  'Match, wrong': () => matchSEPlay(false),
  'Answer, right': () => qaSEPlay(true),
  'Answer, wrong': () => qaSEPlay(false),
  Completed: completedSEPlay,
};

export default {
  title: 'Words',
  exhibits: [
    {
      name: 'Horn: recorded, spoken by the phone, and one whose sound is missing',
      show: () => (
        <div style={rowStyle}>
          <HornPlay audioId="float.us.webm" horn1="horn_dark_1" horn2="horn_dark_2" horn3="horn_dark_3" />
          <HornPlay audioId="" voc="float" horn1="horn_dark_1" horn2="horn_dark_2" horn3="horn_dark_3" />
          <HornPlay audioId="none" horn1="horn_dark_1" horn2="horn_dark_2" horn3="horn_dark_3" />
        </div>
      ),
    },
    {
      name: 'Horn on a dark page',
      dark: true,
      show: () => (
        <div style={rowStyle}>
          <HornPlay audioId="float.uk.webm" />
        </div>
      ),
    },
    {
      name: 'New-words book: a word outside of it, and one in it',
      show: () => (
        <div style={rowStyle}>
          <AddVocabulary vocId={5_000_000n} inUnknownList={0} />
          <AddVocabulary vocId={5_000_000n} inUnknownList={1} />
        </div>
      ),
    },
    card('Look-up', 'float'),
    card('Look-up at the edge of the screen, with much to read', 'counterrevolutionaries', longWord, 0.01),
    card('Look-up that takes two seconds', 'float', { $delay: 2000 }, 0.99),
    card('Look-up without a result', 'xyz', {}),
    card('Look-up that fails', 'float', [{ $status: 500 }]),
    {
      name: 'Where the focus sentence begins',
      dark: true,
      show: () => (
        <div style={{ display: 'grid', gap: 12, padding: 16 }}>
          {[0, 0.3, 1].map((value) => (
            <div key={value} style={{ background: '#ffffff33' }}>
              <FocusProgressPointBar focusPointValue={value} trackHeight={4} />
            </div>
          ))}
        </div>
      ),
    },
    {
      name: 'Sounds',
      show: () => (
        <div style={{ padding: 12, background: 'var(--page)' }}>
          <Choices names={Object.keys(sounds)} onChoose={(name) => sounds[name]?.()} />
        </div>
      ),
    },
  ],
} satisfies Gallery;
