import type { PullState } from '~/toolkit/scrolling/refresh-view';
import { Picture } from '../picture';
import styles from './pull-label.module.css';

/** What a pull at one end of a list says, from the first pull to the end of the loading. */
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
  /** Whether there is still something to pull for. */
  hasMore: boolean;
  /** The way that the finger goes. */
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
