import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Picture } from '../picture';
import styles from './empty-place-holder.module.css';

export interface EmptyPlaceHolderProps {
  /** The name of a picture. */
  imageAsset: string;
  tipText: string;
  showButton?: boolean;
  onButtonTap?: () => void;
}

/** A picture and a text in the place of a list that has nothing to show. */
export function EmptyPlaceHolder({ imageAsset, tipText, showButton, onButtonTap }: EmptyPlaceHolderProps) {
  return (
    <div className={styles.room}>
      <div className={styles.column}>
        <Picture name={imageAsset} />
        <p className={styles.tip}>{tipText}</p>
      </div>
      {showButton && (
        <div className={styles.column}>
          <KivoGestureDetector className={styles.button} onTap={() => onButtonTap?.()}>
            去学习赚取奖学金
          </KivoGestureDetector>
        </div>
      )}
    </div>
  );
}
