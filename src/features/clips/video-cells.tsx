import { memo } from 'react';
import { useValue } from '~/toolkit/notifier';
import { LazyList } from '~/toolkit/scrolling/lazy-list';
import { windowMetrics } from '~/toolkit/window';
import type { BaseVideoListNotifier } from './base-video-list-notifier';
import { VideoItem } from './video-item';

/**
 * The clips of a list, as rows of the scroll view around them. Above that there is a `VideoListPlayback`. They are built anew
 * with other clips, and not each time that the pager over them turns.
 */
export const VideoCells = memo(({ cellList }: Pick<BaseVideoListNotifier, 'cellList'>) => {
  useValue(windowMetrics);
  return (
    <LazyList
      itemCount={cellList.length}
      itemKey={(index) => cellList[index]?.key}
      itemExtent={(index) => cellList[index]?.height ?? 0}
      itemBuilder={(index) => {
        const cell = cellList[index];
        return cell && <VideoItem itemCellWrapper={cell} itemPosition={index} />;
      }}
    />
  );
});
