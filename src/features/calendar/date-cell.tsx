import { Picture, pictureAddress } from '~/kit/picture';
import styles from './date-cell.module.css';
import type { ClockedInUIStyle, DateCellStyle } from './day-look';

export interface DateCellProps {
  looks: ReadonlySet<DateCellStyle>;
  /** The day of the month, or the coins to be had. */
  content?: string;
  /** A line under a coin or a gift. */
  continuousTips?: string | undefined;
  clockedInUIStyle?: ClockedInUIStyle | undefined;
}

/** One day of the calendar: its number, or the reward that it promises. */
export function DateCell(props: DateCellProps) {
  const { looks } = props;
  return looks.has('coin') || looks.has('gift') ? <Reward {...props} /> : <Day {...props} />;
}

function Day({ looks, content, clockedInUIStyle }: DateCellProps) {
  const isSelected = looks.has('selected');
  const color = looks.has('clockedIn') ? styles.clockedIn : undefined;
  return (
    <>
      {clockedInUIStyle && <div className={`${styles.band} ${styles[clockedInUIStyle]}`} />}
      <div className={`${styles.number} ${isSelected ? styles.selected : color}`}>
        {looks.has('today') ? <span className={styles.today}>今</span> : content}
        {looks.has('learnedEnoughWords') && (
          // A background, which is cheaper than an image element: a month may have many of these check marks.
          <i
            className={styles.check}
            style={{
              backgroundImage: `url(${pictureAddress(isSelected ? 'calendar_date_clocked_in_white' : 'calendar_date_clocked_in')})`,
            }}
          />
        )}
      </div>
    </>
  );
}

function Reward({ looks, content, continuousTips }: DateCellProps) {
  const isCoin = looks.has('coin');
  return (
    <>
      {looks.has('selected') && <div className={`${styles.number} ${styles.selected}`} />}
      <div className={styles.reward}>
        <Picture name={isCoin ? 'calendar_date_coin' : 'calendar_date_gift'} width={32} height={32} />
        {isCoin && <span className={styles.coins}>{content}</span>}
        <p className={styles.tips}>{continuousTips}</p>
      </div>
    </>
  );
}
