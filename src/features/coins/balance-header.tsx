import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { GiftPressCell } from '~/kit/display/gift-press-cell';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './balance-header.module.css';

/** The height of the header in pixels, without its `topInset`. */
export const headHeight = 200;

export interface BalanceHeaderProps {
  /** The height of the status bar, and a little more. */
  topInset: number;
  /** Null while nobody is signed in. */
  coins: number | null;
  onLogin(): void;
  onWithdraw(): void;
  onRecords(): void;
  onOrders(): void;
  onHelp: (() => void) | undefined;
}

/** The learner's balance, with buttons for a withdrawal, the coin records and the orders. */
export function BalanceHeader({
  topInset,
  coins,
  onLogin,
  onWithdraw,
  onRecords,
  onOrders,
  onHelp,
}: BalanceHeaderProps) {
  return (
    <div className={styles.header} style={{ height: headHeight + topInset, paddingTop: topInset }}>
      <div className={styles.head} style={{ height: 110 + topInset }} />
      <div className={styles.titles}>
        <h1>我的奖学金</h1>
        {onHelp && (
          <KivoGestureDetector className={styles.help} onTap={onHelp}>
            如何获取
            <Picture name="my_coin_question_mark" width={14} height={14} />
          </KivoGestureDetector>
        )}
      </div>
      <div className={styles.card}>
        <div className={styles.balance}>
          {coins === null ? (
            <KivoGestureDetector className={styles.login} onTap={onLogin}>
              登录查看
            </KivoGestureDetector>
          ) : (
            <KivoGestureDetector className={styles.coins} onTap={onWithdraw}>
              {coins}
              <Picture name="my_coin_card_gold_num" width={24} height={24} />
            </KivoGestureDetector>
          )}
          <KivoCornflowerButton text="提现" width={76} height={34} fontSize={14} onPressed={onWithdraw} />
        </div>
        <div className={styles.entries}>
          <GiftPressCell titleText="收支明细" image="my_coin_card_gift_detail" onPressed={onRecords} />
          <i className={styles.divider} />
          <GiftPressCell titleText="我的兑换" image="my_coin_card_gift_history" onPressed={onOrders} />
        </div>
      </div>
    </div>
  );
}
