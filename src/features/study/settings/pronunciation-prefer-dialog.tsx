import { type Pronunciation, pronunciationPrefer } from '~/data/study-flags';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './pronunciation-prefer-dialog.module.css';

export const accentNames: Record<Pronunciation, string> = { US: '美音', UK: '英音' };

/** Asks in a sheet how words should sound. The sheet closes with the choice. */
export class PronunciationPreferDialog extends StatefulWidget {
  override build() {
    return (
      <div className={styles.sheet}>
        <h2>发音偏好</h2>
        {(['US', 'UK'] as const).map((accent) => (
          <KivoGestureDetector key={accent} className={styles.choice} onTap={() => routeOf(this)?.close(accent)}>
            {accentNames[accent]}
            {accent === pronunciationPrefer.value && <Picture name="checkbox_checked_icon" width={20} height={20} />}
          </KivoGestureDetector>
        ))}
      </div>
    );
  }
}
