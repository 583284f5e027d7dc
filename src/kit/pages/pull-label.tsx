import type { PullState } from '~/toolkit/scrolling/refresh-view';
import { Picture } from '../picture';
import styles from './pull-label.module.css';

/** The text of a `PullLabel` in each state of a pull. */
export type PullTexts = Record<PullState, string>;

export const refreshTexts: PullTexts = {
  idle: '下拉刷新',
  armed: '释放刷新',
  running: '正在刷新...',
  finished: '刷新结束',
};

export const loadPreviousTexts: PullTexts = {
  idle: '下拉加载',
  armed: '释放加载',
  running: '正在加载',
  finished: '加载结束',
};

export const loadMoreTexts: PullTexts = { ...loadPreviousTexts, idle: '上拉加载' };

export interface PullLabelProps {
  state: PullState;
  texts: PullTexts;
  /** Whether another pull could load more. If not, the label says so at the end of this one. */
  hasMore: boolean;
  /** The way that the finger pulls. */
  direction: 'up' | 'down';
}

export function PullLabel({ state, texts, hasMore, direction }: PullLabelProps) {
  const isUpwards = (direction === 'up') !== (state === 'armed');
  return (
    <div className={styles.label}>
      {(state === 'idle' || state === 'armed') && (
        <Picture name="pull_arrow" width={20} height={20} className={isUpwards ? styles.up : styles.down} />
      )}
      {state === 'running' && <span className={styles.ring} />}
      {state === 'finished' && !hasMore ? '没有更多数据' : texts[state]}
    </div>
  );
}
