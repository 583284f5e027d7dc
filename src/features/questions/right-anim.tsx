import { Picture } from '~/kit/picture';
import { VectorAnimation } from '~/kit/vector-animation';
import styles from './right-anim.module.css';

/** The widths of the digits, in thirds of a pixel. */
const digitWidths = [54, 39, 60, 54, 57, 54, 51, 54, 57, 51];

/** Praises a right answer, and tells how many were right in a row. */
export function RightAnim({ rightNum }: { rightNum: number }) {
  return (
    <div className={styles.praise} role="status" aria-label={`答对了，连续答对${rightNum}题`}>
      <Picture name="exercises/great" width={59} height={26} className={styles.great} />
      {rightNum > 1 && (
        <div className={styles.count}>
          <Picture name="exercises/x" width={18} height={26} />
          {[...String(rightNum)].map((digit, index) => {
            const width = (digitWidths[Number(digit)] ?? 0) / 3;
            // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its position
            return <Picture key={index} name={`exercises/${digit}`} width={width} height={26} />;
          })}
        </div>
      )}
      <VectorAnimation file="great" animation="great" width={65} height={54} preserveAspectRatio="xMinYMax meet" />
    </div>
  );
}

/** The same praise on a dark band, which sets it off from the question below. */
export function GradientRightAnim({ rightNum }: { rightNum: number }) {
  return (
    <div className={styles.band}>
      <RightAnim rightNum={rightNum} />
    </div>
  );
}
