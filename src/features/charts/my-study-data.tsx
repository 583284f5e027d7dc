import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './my-study-data.module.css';

export interface MyStudyDataProps {
  /** Null where the figures aren't known yet. */
  day: number | null;
  vocabularyCount: number | null;
  onTap?(): void;
}

/** A card with the days of study and the number of words learned. A tap on it opens all the figures. */
export function MyStudyData({ day, vocabularyCount, onTap }: MyStudyDataProps) {
  return (
    <KivoGestureDetector className={styles.card} onTap={onTap}>
      <div className={styles.heading}>
        <h2>我的学习数据</h2>
        全部记录
        <Picture name="grey_arr" width={8} height={12} />
      </div>
      <div className={styles.tiles}>
        <DataCard description="坚持学习" data={day} dataUnit="天" dataColor="var(--accent-dark)" />
        <DataCard description="共学习" data={vocabularyCount} dataUnit="词" dataColor="#ff6d00" />
      </div>
    </KivoGestureDetector>
  );
}

interface DataCardProps {
  description: string;
  data: number | null;
  dataUnit: string;
  dataColor: string;
}

function DataCard({ description, data, dataUnit, dataColor }: DataCardProps) {
  return (
    <div className={styles.tile}>
      <p>{description}</p>
      <b style={{ color: dataColor }}>{data ?? '–'}</b>
      <span>{dataUnit}</span>
    </div>
  );
}
