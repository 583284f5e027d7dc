import type { PullState } from '~/toolkit/scrolling/refresh-view';
import { Picture } from '../picture';
import { S } from '../texts';
import styles from './pull-label.module.css';

/** What a pull at one end of a list says, from the first pull to the end of the loading. */
export type PullTexts = Record<PullState, string>;

const { pullList } = S;

export const refreshTexts: PullTexts = {
  idle: pullList.pullToRefresh,
  armed: pullList.releaseToRefresh,
  running: `${pullList.refreshing}...`,
  finished: pullList.refreshed,
};

export const loadPreviousTexts: PullTexts = {
  idle: pullList.pullDownToLoad,
  armed: pullList.releaseToLoad,
  running: pullList.loading,
  finished: pullList.loaded,
};

export const loadMoreTexts: PullTexts = { ...loadPreviousTexts, idle: pullList.pullUpToLoad };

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
      {state === 'finished' && !hasMore ? S.pullList.nothingMore : texts[state]}
    </div>
  );
}
