import { Picture } from '../picture';
import styles from './excitation-toast-dialog.module.css';

/** What a learner has reached. */
export enum ToastType {
  /** A unit is finished. */
  UNIT = 'UNIT',
  /** The longest study time in a day. */
  TIME = 'TIME',
  /** The most words in a day. */
  WORD = 'WORD',
}

export interface ExcitationToastDialogProps {
  type: ToastType;
  /** The number of minutes or words, or the name of a unit. If it holds "===", only what follows the last one shows. */
  content: string;
}

/** The card in a toast that celebrates a finished unit, or a new record of minutes or words in a day. */
export function ExcitationToastDialog({ type, content }: ExcitationToastDialogProps) {
  return (
    <div className={styles.card}>
      <Picture name="excitation_scan_light" width={166} height={147} className={styles.light} />
      {type === ToastType.UNIT ? <UnitCompleted unit={unitOf(content)} /> : <DayRecord type={type} value={content} />}
    </div>
  );
}

function UnitCompleted({ unit }: { unit: string }) {
  return (
    <>
      <Picture name="excitation_unit_complete" width={192} height={105} className={styles.banner} />
      <Caption text="COMPLETE" />
      <p className={styles.result}>{unit}已完成</p>
    </>
  );
}

const records = {
  [ToastType.WORD]: { picture: 'excitation_word_refresh', caption: '单日学习词数', suffix: '词' },
  [ToastType.TIME]: { picture: 'excitation_time_refresh', caption: '单日学习时长', suffix: '分钟' },
};

function DayRecord({ type, value }: { type: ToastType.WORD | ToastType.TIME; value: string }) {
  const { picture, caption, suffix } = records[type];
  return (
    <>
      <Picture name={picture} width={42} height={53} className={styles.medal} />
      <Caption text={caption} />
      <p className={styles.result}>
        最高记录
        <em>
          {value}
          {suffix}
        </em>
      </p>
    </>
  );
}

function Caption({ text }: { text: string }) {
  return <p className={styles.caption}>{text}</p>;
}

function unitOf(content: string): string {
  return content && `${content.split('===').at(-1)?.trim()} `;
}
