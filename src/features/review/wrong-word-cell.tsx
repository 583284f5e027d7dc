import type { VocInfo } from '~/data/messages';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { AddVocabulary } from '../new-words/add-vocabulary';
import { HornPlay } from '../sound/horn-play';
import styles from './wrong-word-cell.module.css';

export interface WrongWordCellProps {
  vocInfo: VocInfo;
  isNewWordBookReview: boolean;
  onTap(): void;
}

/** A word that was answered wrongly, with buttons for its sound and for the new-words book. */
export function WrongWordCell({ vocInfo, isNewWordBookReview, onTap }: WrongWordCellProps) {
  const { vocId = 0n, vocabulary = '', explains = [], pronounces = [] } = vocInfo.vocMeta ?? {};
  return (
    <KivoGestureDetector className={styles.cell} onTap={onTap}>
      <h3>{vocabulary}</h3>
      <p>{explains.filter(Boolean).join('；')}</p>
      <div className={styles.actions}>
        <AddVocabulary
          vocId={vocId}
          inUnknownList={vocInfo.isUnknown}
          position="review_summary"
          logIsNewWordBookReview={isNewWordBookReview}
        />
        <HornPlay
          audioId={pronounces[0]?.audioId ?? ''}
          voc={vocabulary}
          padding="11px 15px 11px 7px"
          horn1="horn_dark_1"
          horn2="horn_dark_2"
          horn3="horn_dark_3"
          logParams={{
            button_type: 'vocabulary_play',
            position: isNewWordBookReview ? 'new_words_book_review_result' : 'review_result',
          }}
        />
      </div>
    </KivoGestureDetector>
  );
}
