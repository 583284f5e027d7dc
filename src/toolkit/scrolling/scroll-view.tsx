import { createRef, type ReactNode } from 'react';
import { StatefulWidget } from '../widget';
import { wholePixels } from '../window';
import type { ScrollController } from './controller';
import type { Axis, ScrollPhysics } from './physics';
import type { ScrollPosition } from './position';
import { KivoSpecialScrollable, type ScrollableProps, type ScrollRejectCallback } from './scrollable';
import styles from './scrolling.module.css';

export interface ScrollViewProps {
  children: ReactNode;
  scrollDirection?: Axis;
  reverse?: boolean;
  controller?: ScrollController | undefined;
  physics?: ScrollPhysics | undefined;
  rejectGestureConfig?: ScrollRejectCallback | undefined;
  /** Pixels by which one can scroll past the content's beginning (`leading`) and past its end (`trailing`). */
  leading?: number;
  trailing?: number;
  className?: string;
  onWheel?: ScrollableProps['onWheel'];
  /** Pixels over which the content fades out at the lower edge. What can hardly be seen there takes no taps. */
  fade?: number;
}

/** A box that scrolls its content, whatever that is: one long page, a pinned header, a lazy list. */
export class KivoSingleChildScrollView extends StatefulWidget<ScrollViewProps> {
  private readonly _content = createRef<HTMLDivElement>();
  private _contentLength = 0;

  private readonly _measure = (viewport: number) => {
    const content = this._content.current as HTMLDivElement;
    const { scrollDirection, leading = 0, trailing = 0 } = this.props;
    this._contentLength = scrollDirection === 'horizontal' ? content.offsetWidth : content.offsetHeight;
    return { min: -leading, max: Math.max(0, this._contentLength - viewport) + trailing };
  };

  private readonly _paint = (position: ScrollPosition) => {
    const content = this._content.current;
    if (!content) return;
    const { reverse, scrollDirection } = this.props;
    const { pixels, viewportDimension } = position;
    const offset = reverse ? wholePixels(pixels + viewportDimension - this._contentLength) : -wholePixels(pixels);
    content.style.transform =
      scrollDirection === 'horizontal' ? `translate3d(${offset}px, 0, 0)` : `translate3d(0, ${offset}px, 0)`;
  };

  override build() {
    const { children, scrollDirection = 'vertical', leading, trailing, ...scrollable } = this.props;
    return (
      <KivoSpecialScrollable
        {...scrollable}
        axis={scrollDirection}
        isSingleChildScrollView
        measure={this._measure}
        paint={this._paint}
      >
        <div ref={this._content} className={scrollDirection === 'horizontal' ? styles.row : styles.column}>
          {children}
        </div>
      </KivoSpecialScrollable>
    );
  }
}
