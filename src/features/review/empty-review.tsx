import { EmptyPlaceHolder } from '~/kit/display/empty-place-holder';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './empty-review.module.css';

/** Stands in the place of a review that has nothing to ask. */
export function EmptyReview({ onClose }: { onClose(): void }) {
  return (
    <div className={styles.page}>
      <EmptyPlaceHolder imageAsset="empty_redeem_placeholder" tipText="复习列表空空如也，先去学习吧" />
      <KivoGestureDetector className={styles.close} aria-label="关闭" onTap={onClose}>
        <Picture name="x_icon" width={28} height={28} />
      </KivoGestureDetector>
    </div>
  );
}
