import type { VideoUnit } from '~/data/messages';
import { LocalStudyUnitData } from '~/data/study-unit-cache';
import { Font, ZRTextStyle } from '~/kit/text-style';
import { fittingFontSize } from '~/toolkit/text/measure';
import { AddVocabulary } from '../../new-words/add-vocabulary';
import type { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './word-card.module.css';

const wordStyle = { fontFamily: 'Montserrat-Bold', fontSize: 30 };

/** The studied word, and the button that keeps it in the new-words book. */
export function WordTitle({ hub }: { hub: InheritedVideoStudyWidget }) {
  const { vocabulary = '', vocId } = hub.vocMeta ?? {};
  // Each build calls it, so the letters also follow a window that changes.
  const fit = (line: HTMLElement | null) => {
    if (!line) return;
    const room = Number.parseFloat(getComputedStyle(line).width);
    line.style.fontSize = `${fittingFontSize(vocabulary, room, 14, wordStyle)}px`;
  };
  return (
    <div className={styles.title}>
      <h2 ref={fit} style={ZRTextStyle({ font: Font.MontserratBold })}>
        {vocabulary}
      </h2>
      {vocId !== undefined && (
        <div className={styles.newWord}>
          <AddVocabulary
            vocId={vocId}
            inUnknownList={hub.isUnknown}
            addIcon="vocabulary_add_white"
            removeIcon="vocabulary_added_white"
            position="words_video_detail"
            onAddOrRemoveNewWord={(isUnknown) => keep(hub.videoUnit, vocId, isUnknown)}
          />
        </div>
      )}
    </div>
  );
}

/** The phone's copy of the unit has its mark, too. */
function keep(unit: VideoUnit | null, vocId: bigint, isUnknown: number): void {
  if (unit) void LocalStudyUnitData.updateVideoUnitByVocId(vocId, Object.assign(unit, { isUnknown }));
}
