import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { KivoCornflowerButton } from '../cornflower-button';
import { VectorAnimation } from '../vector-animation';
import { kivoShowModalBottomSheet } from './bottom-sheet';
import styles from './eye-blink-small-dialog.module.css';
import { pressDialogButton } from './press-dialog-button';
import { showDialog } from './show-dialog';

export interface EyeBlinkSmallDialogProps {
  title?: string | undefined;
  positiveButtonText?: string | undefined;
  positiveListener?: (() => void) | undefined;
  /** Without it there is no second button. */
  negativeButtonText?: string | undefined;
  negativeListener?: (() => void) | undefined;
}

/** A notice at the foot of the screen, with the mascot looking over its edge. */
export class EyeBlinkSmallDialog extends StatefulWidget<EyeBlinkSmallDialogProps> {
  /** Any tap or pull down closes the notice. With `bottomSheetStyle: false`, only its buttons and the back key do. */
  static async showEyeBlinkDialog(
    context: BuildContext,
    { bottomSheetStyle = true, ...props }: EyeBlinkSmallDialogProps & { bottomSheetStyle?: boolean },
  ): Promise<void> {
    const dialog = <EyeBlinkSmallDialog {...props} />;
    if (bottomSheetStyle) {
      await kivoShowModalBottomSheet(context, { builder: () => <div className={styles.screen}>{dialog}</div> });
    } else {
      await showDialog(context, { builder: () => dialog });
    }
  }

  override build() {
    const { title, positiveButtonText, positiveListener, negativeButtonText, negativeListener } = this.props;
    return (
      <div className={styles.foot}>
        <div className={styles.card}>
          <h2>{title}</h2>
          <KivoCornflowerButton text={positiveButtonText} onPressed={() => pressDialogButton(this, positiveListener)} />
          {negativeButtonText ? (
            <KivoGestureDetector className={styles.negative} onTap={() => pressDialogButton(this, negativeListener)}>
              {negativeButtonText}
            </KivoGestureDetector>
          ) : (
            <div className={styles.end} />
          )}
          <div className={styles.mascot}>
            <VectorAnimation file="eye_blink_small" animation="eyeblink-small" loop width={68} height={65.8} />
            <span>岚宝宝</span>
          </div>
        </div>
      </div>
    );
  }
}
