import type { Share } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { ShareType, ShareUtil } from '~/kit/share/share-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Badge } from './badge';
import styles from './exercise-completed-card.module.css';

export interface ExerciseCompletedCardProps {
  /** The number of all days on which the learner has clocked in. */
  completedDays: number;
  todayLearnCount: number;
  shareData: Share | undefined;
}

/** The card for a day whose clock-in gave no coins. */
export function ExerciseCompletedCard({ completedDays, todayLearnCount, shareData }: ExerciseCompletedCardProps) {
  const share = (shareType: ShareType) =>
    void ShareUtil.doShare({ ...shareData, shareType, logParams: { content_type: 'daily_mission' } });
  return (
    <div className={styles.card}>
      <Badge animation="thumbup" />
      <h2>每天多学一点，必然一直领先</h2>
      <dl className={styles.figures}>
        <div>
          <dt>今日学习</dt>
          <dd>
            <strong>{todayLearnCount}</strong>词
          </dd>
        </div>
        <div>
          <dt>累计学习</dt>
          <dd>
            <strong>{completedDays}</strong>天
          </dd>
        </div>
      </dl>
      <p className={styles.divider}>分享至</p>
      <div className={styles.targets}>
        <KivoGestureDetector aria-label="分享到微信朋友圈" onTap={() => share(ShareType.WX_MOMENTS)}>
          <Picture name="wx_moments" width={52} height={52} />
        </KivoGestureDetector>
        <KivoGestureDetector aria-label="分享给微信好友" onTap={() => share(ShareType.WX_FRIEND)}>
          <Picture name="wx_friend" width={52} height={52} />
        </KivoGestureDetector>
      </div>
    </div>
  );
}
