import type { RespOfClockIn } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { windowMetrics } from '~/toolkit/window';
import { ClockInPathWidget } from './clock-in-path-widget';
import { CoinCard } from './coin-card';
import { DoubleCoinTitle } from './double-coin-title';
import styles from './exercise-target-gold-completed-card.module.css';
import { MysteryGift } from './mystery-gift';
import { type StepButton, StepButtons } from './step-buttons';

export interface ExerciseTargetGoldCompletedCardProps {
  data: RespOfClockIn;
  studyStatusDescription: string;
  steps: StepButton[];
}

/** The coins for the day's clock-in, the path to the next rewards, and buttons for what to do now. */
export function ExerciseTargetGoldCompletedCard({
  data,
  studyStatusDescription,
  steps,
}: ExerciseTargetGoldCompletedCardProps) {
  const days = data.conseClockInDays;
  return (
    <MysteryGift data={data}>
      {(isGiftToOpen) => (
        <CoinCard
          decoration={
            <div className={styles.orange}>
              <Picture name="clock_in_decoration_left" width={97} height={70} />
              <Picture name="clock_in_decoration_right" width={98} height={70} className={styles.right} />
            </div>
          }
          title={days > 1 ? `恭喜你连续打卡${days}天` : '恭喜你完成今日打卡'}
          status={studyStatusDescription}
        >
          <div className={styles.coins}>
            <DoubleCoinTitle data={data} isGiftToOpen={isGiftToOpen} />
            <p>{data.titleTips}</p>
          </div>
          <ClockInPathWidget
            clockInPoints={data.clockInPath}
            continueClockInDays={days}
            isNormal
            width={windowMetrics.value.width - 32}
            isGiftToOpen={isGiftToOpen}
          />
          <div className={styles.steps}>
            <StepButtons steps={steps} colour="violet" />
          </div>
        </CoinCard>
      )}
    </MysteryGift>
  );
}
