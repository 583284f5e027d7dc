import { memo } from 'react';
import { LazyList } from '~/toolkit/scrolling/lazy-list';
import type { BaseVideoListNotifier } from './base-video-list-notifier';
import { VideoItem } from './video-item';

/** `memo`, so that the clips of a list aren't built again when more are added below them. */
const Clip = memo(VideoItem);

/** The clips of a list, as rows of a scroll view that stands in a `VideoListPlayback`. */
export function VideoCells({ cellList }: Pick<BaseVideoListNotifier, 'cellList'>) {
  return (
    <LazyList
      itemCount={cellList.length}
      itemKey={(index) => cellList[index]?.key}
      itemExtent={(index) => cellList[index]?.height ?? 0}
      itemBuilder={(index) => {
        const cell = cellList[index];
        return cell && <Clip itemCellWrapper={cell} itemPosition={index} />;
      }}
    />
  );
}
