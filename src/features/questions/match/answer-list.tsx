import { pronunciationPrefer } from '~/data/study-flags';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { FadeAnimation, FadeType } from '~/kit/motion/fade-animation';
import { useValue } from '~/toolkit/notifier';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { decisive } from '~/toolkit/stillness';
import { fittingFontSize } from '~/toolkit/text/measure';
import { isLandscape } from '~/toolkit/window';
import { AddVocabulary } from '../../new-words/add-vocabulary';
import { HornPlay } from '../../sound/horn-play';
import { preferredPronounce } from '../../sound/pronounces';
import { WordPronounceUtils } from '../../sound/word-pronounce-utils';
import { ExerciseScene } from '../answer-result';
import type { AskedWord } from '../exercise-data-wrapper';
import { ExerciseMaster, MasterPosition } from '../exercise-master';
import type { Question } from '../question';
import styles from './answer-list.module.css';

const position = 'exercise_quiz';

/**
 * Milliseconds in which the button that leads on fades in. In portrait, it appears where the button to give up was, and
 * mustn't look ready while a finger there may still be tapping twice.
 */
const buttonFadeTime = 350;

/** All words of a match, and the button to go on. */
export function AnswerList({ question }: { question: Question }) {
  const { record, asker } = question;
  return (
    <div className={styles.page}>
      <KivoSingleChildScrollView className={styles.list} fade={20}>
        {record.words.map((word) => (
          <VocListCell key={String(word.word.vocId)} question={question} asked={word} />
        ))}
      </KivoSingleChildScrollView>
      <FadeAnimation className={styles.foot} fadeType={FadeType.FADE_IN} duration={buttonFadeTime}>
        <div {...decisive}>
          <KivoCornflowerButton
            text={asker.nextText()}
            height={isLandscape() ? 36 : 48}
            onPressed={() => asker.next(record)}
          />
        </div>
      </FadeAnimation>
    </div>
  );
}

function VocListCell({ question, asked }: { question: Question; asked: AskedWord }) {
  const { asker, record } = question;
  const { vocabulary, vocId, pronounces, explains } = asked.word;
  const phonetic = preferredPronounce(pronounces)?.phonetic;
  const tips = asker.scene === ExerciseScene.EXERCISE ? record.tipsOf(asked) : '';
  return (
    <div className={styles.row}>
      <p className={styles.word} style={{ fontSize: isLandscape() ? fontSizeOf(vocabulary) : undefined }}>
        {vocabulary}
      </p>
      <div className={styles.buttons}>
        <AddVocabulary
          vocId={vocId}
          inUnknownList={asked.inUnknownList}
          addIcon="vocabulary_add_white"
          removeIcon="vocabulary_added_white"
          position={position}
        />
        <HornPlay
          audioId={WordPronounceUtils.getAudioId(useValue(pronunciationPrefer), asked.word)}
          voc={vocabulary}
          logParams={{ button_type: 'vocabulary_play', position }}
        />
      </div>
      {phonetic && <p className={styles.phonetic}>{`/${phonetic}/`}</p>}
      <p className={styles.meaning}>{explains.filter(Boolean).join('；')}</p>
      {tips && (
        <div className={styles.tip}>
          <ExerciseMaster position={MasterPosition.WORD} studyTimeTip={tips} />
        </div>
      )}
    </div>
  );
}

/** The font size at which a word fits into its narrow column in landscape. */
const fontSizeOf = (word: string) => fittingFontSize(word, 132, 8, { fontSize: 22, fontWeight: 500 });
