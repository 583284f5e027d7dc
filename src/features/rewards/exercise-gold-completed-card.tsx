import { create } from '@bufbuild/protobuf';
import { type RespOfClockIn, ShareSchema } from '~/data/messages';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { ScreenUtil } from '~/kit/screen-util';
import { ShareDialog } from '~/kit/share/share-dialog';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import { jumpToInvitationWebPage } from '../invites/jump-to-invitation-web-page';
import { ClockInCountDown } from './clock-in-count-down';
import { ClockInPathWidget } from './clock-in-path-widget';
import { CoinCard } from './coin-card';
import { DoubleCoinTitle } from './double-coin-title';
import styles from './exercise-gold-completed-card.module.css';
import { MysteryGift } from './mystery-gift';
import { RewardBaseTip, TipLink } from './tip-link';

interface RewardProps {
  data: RespOfClockIn;
}

export interface ExerciseGoldCompletedCardProps extends RewardProps {
  /** Whether the card shows the path to the next rewards. If not, it asks to invite friends, who multiply the coins. */
  showClockInPath: boolean;
}

/** What the learner did today, and the coins for it. */
export function ExerciseGoldCompletedCard({ data, showClockInPath }: ExerciseGoldCompletedCardProps) {
  const Card = isLandscape() ? LandscapeCard : PortraitCard;
  if (!showClockInPath) return <Card data={data} reward={<Invitation data={data} />} />;
  return (
    <MysteryGift data={data}>
      {(isGiftToOpen) => <Card data={data} reward={<ClockInPath data={data} isGiftToOpen={isGiftToOpen} />} />}
    </MysteryGift>
  );
}

interface CardProps extends RewardProps {
  reward: React.ReactNode;
}

function PortraitCard({ data, reward }: CardProps) {
  const { title, words, reviews, accuracy } = textsOf(data);
  return (
    <CoinCard
      decoration={
        <div className={styles.gold}>
          <Picture name="glod_left_decor" width={84} height={84} className={styles.left} />
          <Picture name="glod_right_decor" width={84} height={84} className={styles.right} />
          <Picture name="glod_top_decor_1" width={92} height={56} className={styles.topLeft} />
          <Picture name="glod_top_decor_2" width={92} height={56} className={styles.topRight} />
        </div>
      }
      title={`恭喜你${title}`}
      status={[`学习 ${words} 词`, `复习 ${reviews} 词`, accuracy].filter(Boolean).join(' / ')}
    >
      {reward}
    </CoinCard>
  );
}

function LandscapeCard({ data, reward }: CardProps) {
  const { title, words, reviews, accuracy } = textsOf(data);
  return (
    <div className={styles.land}>
      <div className={styles.panel}>
        <Picture name="land_left_decor_1" width={220} height={110} className={styles.topRight} />
        <Picture name="land_left_decor_2" width={150} height={116} className={styles.cup} />
        <h2>
          恭喜你
          <br />
          {title}
        </h2>
        <ul>
          <li>今日学习 {words} 词</li>
          <li>复习 {reviews} 词</li>
          <li>{accuracy}</li>
        </ul>
      </div>
      <div className={styles.reward}>{reward}</div>
    </div>
  );
}

function textsOf({ conseClockInDays: days, userVocPack, dailyReviewCount, dailySuccessReviewCount }: RespOfClockIn) {
  const percentage = ((dailySuccessReviewCount / dailyReviewCount) * 100).toFixed(0);
  return {
    title: days > 1 ? `连续学习${days}天` : '完成今日学习',
    words: userVocPack?.dailyStudyCount ?? 0,
    reviews: dailyReviewCount,
    accuracy: dailyReviewCount > 0 && `做题正确率${percentage}%`,
  };
}

function Invitation({ data }: RewardProps) {
  return (
    <div className={styles.invitation}>
      <h3>获得奖学金</h3>
      <DoubleCoinTitle data={data} isClockInPath={false} />
      <RewardBaseTip data={data} />
      <ClockInCountDown data={data} />
    </div>
  );
}

class ClockInPath extends StatefulWidget<RewardProps & { isGiftToOpen: boolean }> {
  private readonly _explainDoubling = () => {
    const { data, isGiftToOpen } = this.props;
    if (isGiftToOpen) return;
    if (isLandscape()) ScreenUtil.setPortraitOrientation();
    jumpToInvitationWebPage(this, data.inviteSchema, 'double_explain');
  };

  private readonly _share = () => {
    const share = this.props.data.share ?? create(ShareSchema);
    void ShareDialog.showDialog(this, { ...share, logParams: { content_type: 'clock' } });
  };

  override build() {
    const { data, isGiftToOpen } = this.props;
    return (
      <div className={styles.path}>
        <div className={styles.doubling}>
          <TipLink text="翻倍说明" onTap={this._explainDoubling} />
        </div>
        <DoubleCoinTitle data={data} isGiftToOpen={isGiftToOpen} />
        <p className={styles.tips}>{data.titleTips}</p>
        <ClockInPathWidget
          clockInPoints={data.clockInPath}
          continueClockInDays={data.conseClockInDays}
          isNormal
          width={isLandscape() ? 344 : windowMetrics.value.width - 32}
          isGiftToOpen={isGiftToOpen}
        />
        <div className={styles.share}>
          <KivoCornflowerButton text="分享我的学习记录" onPressed={this._share} />
        </div>
      </div>
    );
  }
}
