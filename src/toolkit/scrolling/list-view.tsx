import type { CSSProperties } from 'react';
import { LazyList, type LazyListProps } from './lazy-list';
import { KivoSingleChildScrollView, type ScrollViewProps } from './scroll-view';

export interface ListViewProps extends LazyListProps, Omit<ScrollViewProps, 'children' | 'scrollDirection'> {
  padding?: CSSProperties['padding'];
}

/** A vertical list that builds its rows as they come near the window. */
export function ListView({ itemBuilder, itemCount, itemKey, itemExtent, padding, ...view }: ListViewProps) {
  return (
    <KivoSingleChildScrollView {...view}>
      <div style={{ padding }}>
        <LazyList {...{ itemBuilder, itemCount, itemKey, itemExtent }} />
      </div>
    </KivoSingleChildScrollView>
  );
}
