import { EmptyPlaceHolder } from '~/kit/display/empty-place-holder';
import { CloseBar } from '../rewards/close-bar';
import styles from './empty-review.module.css';

/** Shown in place of a review that has no questions. */
export function EmptyReview({ onClose }: { onClose(): void }) {
  return (
    <div className={styles.page}>
      <EmptyPlaceHolder imageAsset="empty_redeem_placeholder" tipText="复习列表空空如也，先去学习吧" />
      <CloseBar onClose={onClose} />
    </div>
  );
}
