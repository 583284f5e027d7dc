import type { RespOfClockIn } from '~/data/messages';
import { PopupCloseButton } from '~/kit/dialogs/popup-card';
import { Picture } from '~/kit/picture';
import { ShareType, ShareUtil } from '~/kit/share/share-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { windowMetrics } from '~/toolkit/window';
import { ClockInPathWidget } from '../rewards/clock-in-path-widget';
import { DoubleCoinTitle } from '../rewards/double-coin-title';
import styles from './clock-in-success-dialog.module.css';

/** Today's clock-in: the days in a row, the coins won, and the rewards to come. */
export function ClockInSuccessDialog({ data }: { data: RespOfClockIn | null }) {
  const { width } = windowMetrics.value;
  const days = data?.conseClockInDays ?? 0;
  return (
    <div className={styles.box} style={{ width: width - 74 }}>
      <div className={styles.card}>
        <div className={styles.band}>
          <Picture name="clock_in_decoration_left" width={97} height={70} />
          <Picture name="clock_in_decoration_right" width={98} height={70} className={styles.right} />
        </div>
      </div>
      <div className={styles.path}>
        <ClockInPathWidget
          clockInPoints={data?.clockInPath ?? []}
          continueClockInDays={days}
          isNormal={false}
          width={width - 90}
          isGiftToOpen={false}
        />
      </div>
      <div className={styles.content}>
        <Picture name="clock_in_decoration_back" width={170} height={82} />
        <div className={styles.heading}>
          <h2>连续学习{days}天</h2>
          {data?.titleTips && <p>- {data.titleTips} -</p>}
        </div>
        <DoubleCoinTitle data={data} />
        <p className={styles.share}>分享打卡</p>
        <div className={styles.targets}>
          <ShareButton data={data} type={ShareType.WX_MOMENTS} picture="wx_moments" label="分享到微信朋友圈" />
          <ShareButton data={data} type={ShareType.WX_FRIEND} picture="wx_friend" label="分享给微信好友" />
        </div>
      </div>
      <div className={styles.days} aria-hidden>
        {days}
      </div>
      <PopupCloseButton picture="back_close" className={styles.close} />
    </div>
  );
}

interface ShareButtonProps {
  data: RespOfClockIn | null;
  type: ShareType;
  picture: string;
  label: string;
}

function ShareButton({ data, type, picture, label }: ShareButtonProps) {
  const share = () => {
    if (!data?.share) return;
    void ShareUtil.doShare({ ...data.share, shareType: type, logParams: { content_type: 'daily_mission' } });
  };
  return (
    <KivoGestureDetector aria-label={label} onTap={share}>
      <Picture name={picture} width={52} height={52} />
    </KivoGestureDetector>
  );
}
