import { type Pronunciation, pronunciationPrefer } from '~/data/study-flags';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { FootCard } from '~/kit/pickers/foot-card';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import styles from './pronunciation-prefer-dialog.module.css';

export const accentNames: Record<Pronunciation, string> = { US: '美音', UK: '英音' };

/** Asks which accent the learner prefers. The caller saves the choice. */
export class PronunciationPreferDialog extends StatefulWidget {
  static show(context: BuildContext): Promise<Pronunciation | undefined> {
    return kivoShowModalBottomSheet(context, { builder: () => <PronunciationPreferDialog /> });
  }

  override build() {
    return (
      <FootCard className={styles.card} height={158}>
        <h2 className={styles.title}>发音偏好</h2>
        <div className={styles.tiles} role="radiogroup" aria-label="发音偏好">
          {(['US', 'UK'] as const).map((accent) => {
            const isChosen = accent === pronunciationPrefer.value;
            return (
              <KivoGestureDetector
                key={accent}
                className={styles.tile}
                role="radio"
                aria-checked={isChosen}
                onTap={() => routeOf(this)?.close(accent)}
              >
                {accentNames[accent]}
                {isChosen && <Picture name="checkbox_checked_icon" width={20} height={20} className={styles.tick} />}
              </KivoGestureDetector>
            );
          })}
        </div>
      </FootCard>
    );
  }
}
