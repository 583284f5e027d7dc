import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './my-coin-page.module.css';

/** The title above the study aids or the gifts. With `onRules`, it has a link to the rules for buying them. */
export function SectionTitle({ title, onRules }: { title: string; onRules: (() => void) | undefined }) {
  return (
    <div className={styles.section}>
      <h2>{title}</h2>
      {onRules && (
        <KivoGestureDetector className={styles.rules} onTap={onRules}>
          兑换规则
          <Picture name="grey_arr" width={6} height={10} />
        </KivoGestureDetector>
      )}
    </div>
  );
}
