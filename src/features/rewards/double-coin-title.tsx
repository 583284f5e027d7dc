import type { RespOfClockIn } from '~/data/messages';
import { Picture } from '~/kit/picture';
import styles from './double-coin-title.module.css';

export interface DoubleCoinTitleProps {
  /** Whether this is a line above the clock-in path. If not, it is a large number. */
  isClockInPath?: boolean;
  /** Whether the line names a gift instead of the coins. */
  isGiftToOpen?: boolean;
  /** Today's clock-in. */
  data: RespOfClockIn | null;
}

/** The coins of today's clock-in. A bubble may tell how friends multiply them. */
export function DoubleCoinTitle({ isClockInPath = true, isGiftToOpen = false, data }: DoubleCoinTitleProps) {
  const { coins = 0, coinTimes = 0 } = data ?? {};
  const isMultiplied = coinTimes >= 2;
  const total = isMultiplied ? coins * coinTimes : coins;
  const multipliedText = isMultiplied && `已翻${coinTimes}倍`;
  if (!isClockInPath) {
    return (
      <div className={styles.invite}>
        {total}
        <Bubble text={multipliedText || '邀请好友可翻倍'} />
        <Picture name="coin" width={28} height={28} />
      </div>
    );
  }
  return (
    <div className={styles.line}>
      {isGiftToOpen && (
        <p>
          获得<em>神秘礼盒</em>
        </p>
      )}
      {/* The coins are built from the start, so that their bubble no longer swings when the gift is opened. */}
      <p className={isGiftToOpen ? styles.waiting : undefined}>
        获得{total}
        <Picture name="coin" width={22} height={22} />
        {multipliedText && <Bubble text={multipliedText} />}
      </p>
    </div>
  );
}

function Bubble({ text }: { text: string }) {
  return (
    <span className={styles.swing}>
      <span className={styles.bubble}>{text}</span>
    </span>
  );
}
