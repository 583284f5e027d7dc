import type { VideoUnit } from '~/data/messages';
import { LocalStudyUnitData } from '~/data/study-unit-cache';
import { Font, ZRTextStyle } from '~/kit/text-style';
import { fitLine } from '~/toolkit/text/fit';
import { AddVocabulary } from '../../new-words/add-vocabulary';
import type { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './word-card.module.css';

const fitWord = fitLine(14, 30);

/** The studied word, and the button that adds it to the new-words book or takes it out. */
export function WordTitle({ wordPage }: { wordPage: InheritedVideoStudyWidget }) {
  const { vocabulary = '', vocId } = wordPage.vocMeta ?? {};
  return (
    <div className={styles.title}>
      {/* React calls a new `ref` function after each build, so the word is fitted again when the window changes. */}
      <h2 ref={(line) => fitWord(line)} style={ZRTextStyle({ font: Font.MontserratBold })}>
        {vocabulary}
      </h2>
      {vocId !== undefined && (
        <div className={styles.newWord}>
          <AddVocabulary
            vocId={vocId}
            inUnknownList={wordPage.isUnknown}
            addIcon="vocabulary_add_white"
            removeIcon="vocabulary_added_white"
            position="words_video_detail"
            onAddOrRemoveNewWord={(isUnknown) => updateStoredUnit(wordPage.videoUnit, vocId, isUnknown)}
          />
        </div>
      )}
    </div>
  );
}

/** Keeps in the phone's copy of the unit, too, whether the word is in the new-words book. */
function updateStoredUnit(unit: VideoUnit | null, vocId: bigint, isUnknown: number): void {
  if (unit) void LocalStudyUnitData.updateVideoUnitByVocId(vocId, Object.assign(unit, { isUnknown }));
}
