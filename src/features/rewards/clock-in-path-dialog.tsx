import { AwardType, type ClockInPoint } from '~/data/messages';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { Picture } from '~/kit/picture';
import { routeOf } from '~/toolkit/navigation/route-view';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import styles from './clock-in-path-dialog.module.css';
import { ClockInPathWidget } from './clock-in-path-widget';
import { getNextRewardPoint, type NextRewardPoint } from './next-reward-point';

export interface ClockInPathDialogOptions {
  /** Whether the title tells what today's clock-in gave, instead of the next reward. */
  isClockInExplain?: boolean;
  todayCoins?: number;
  /** Whether the days in a row include today. */
  todayIsClocked?: boolean;
}

export interface ClockInPathDialogProps extends ClockInPathDialogOptions {
  data: ClockInPoint[];
  continueClockInDays: number;
  tips: string | undefined;
}

/** Opens the rewards for clocking in day after day. */
export async function showClockInPathDialog(
  context: BuildContext,
  data: ClockInPoint[],
  continueClockInDays: number,
  tips: string | undefined,
  options: ClockInPathDialogOptions = {},
): Promise<void> {
  await UIUtil.showDialogWithoutSafeArea(context, {
    builder: () => <ClockInPathDialog data={data} continueClockInDays={continueClockInDays} tips={tips} {...options} />,
  });
}

class ClockInPathDialog extends StatefulWidget<ClockInPathDialogProps> {
  override build() {
    const { data, continueClockInDays, tips, isClockInExplain, todayCoins = 0, todayIsClocked = true } = this.props;
    const next = getNextRewardPoint(data, continueClockInDays, todayIsClocked);
    return (
      <div className={styles.card}>
        <div className={styles.header}>
          {isClockInExplain ? (
            <h2>
              连续学习{continueClockInDays}天获得<em>{todayCoins}</em>
              <Picture name="coin" width={22} height={22} />
            </h2>
          ) : (
            next && <NextReward {...next} />
          )}
          {tips && todayIsClocked && <p>{tips}</p>}
        </div>
        <ClockInPathWidget
          clockInPoints={data}
          continueClockInDays={continueClockInDays}
          todayIsClocked={todayIsClocked}
          nRp={next ?? undefined}
          isNormal={false}
          width={300}
        />
        <div className={styles.button}>
          <KivoCornflowerButton text="好的" onPressed={() => routeOf(this)?.close()} />
        </div>
      </div>
    );
  }
}

function NextReward({ point, days }: NextRewardPoint) {
  const isGift = point.pointType === AwardType.Gift;
  return (
    <h2>
      再坚持{days}天可获得<em>{isGift ? '神秘礼盒' : point.pointCoins}</em>
      {!isGift && <Picture name="coin" width={22} height={22} />}
    </h2>
  );
}
