import type { ReactNode } from 'react';
import { type Curve, clamp } from '~/toolkit/animation/curves';
import { afterBuild } from '~/toolkit/run';
import { KivoSpecialPageView, type PageViewProps } from '~/toolkit/scrolling/page-view';
import { StatefulWidget } from '~/toolkit/widget';
import type { IndexController } from './index-controller';
import type { PageTransformer } from './page-transformer';
import { TransformerPageController } from './transformer-page-controller';

export interface TransformerPageViewProps
  extends Pick<PageViewProps, 'physics' | 'pageSnapping' | 'scrollDirection' | 'onPageChanged'> {
  /** The item to begin with. When it changes, the view turns to the new item. */
  index?: number;
  itemCount: number;
  itemBuilder(index: number): ReactNode;
  controller?: IndexController;
  transformer?: PageTransformer;
  /** Whether the first item follows the last one, in both directions. */
  loop?: boolean;
  /** The easing of a page change that `index` or `controller` starts, not a swipe. */
  curve?: Curve;
  /** Milliseconds. */
  duration?: number;
}

/** Pages that change their look while they are turned, by a finger or by their owner. */
export class TransformerPageView extends StatefulWidget<TransformerPageViewProps> {
  private readonly _pageController = new TransformerPageController({
    initialPage: this.props.index,
    itemCount: this.props.itemCount,
    loop: this.props.loop,
    reverse: this.props.transformer?.reverse,
  });
  /** The page nearest to the middle of the view. */
  private _activePage = this._pageController.initialPage;
  private _turnCount = 0;

  override initState() {
    this.props.controller?.addListener(this._followController);
  }

  override didUpdateWidget({ index: oldIndex, controller }: TransformerPageViewProps) {
    if (controller !== this.props.controller) {
      controller?.removeListener(this._followController);
      this.props.controller?.addListener(this._followController);
    }
    this._pageController.itemCount = this.props.itemCount;
    const { index = 0 } = this.props;
    if (index === (oldIndex ?? 0) || index === this._pageController.getRenderIndexFromRealIndex(this._activePage))
      return;
    // Turns only after the build, when the pager knows the new number of items.
    afterBuild(() => void this._turnToPage(this._pageController.getRealIndexFromRenderIndex(index)));
  }

  override dispose() {
    this.props.controller?.removeListener(this._followController);
  }

  private _turnToPage(page: number): Promise<boolean> {
    return this._pageController.animateToPage(page, this.props.duration, this.props.curve);
  }

  private readonly _followController = async () => {
    const { controller } = this.props;
    if (!controller) return;
    const { event, index, animation } = controller;
    const page = event ? this._neighbourPage(event) : this._pageController.getRealIndexFromRenderIndex(index);
    const turnNumber = ++this._turnCount;
    if (animation) await this._turnToPage(page);
    else this._pageController.jumpToPage(page);
    // If a later turn has cut this one short, the controller now waits for the end of the later one.
    if (turnNumber === this._turnCount) controller.complete();
  };

  /** The page after or before the present one. After the last comes the first, and the other way round. */
  private _neighbourPage(step: 1 | -1): number {
    const { itemCount, transformer, loop } = this.props;
    const page = this._activePage + (transformer?.reverse ? -step : step);
    if (loop) return page;
    if (page >= itemCount) return 0;
    return page < 0 ? itemCount - 1 : page;
  }

  private readonly _onPageChanged = (page: number) => {
    this._activePage = page;
    this.props.onPageChanged?.(this._pageController.getRenderIndexFromRealIndex(page));
  };

  private readonly _transform = (element: HTMLElement, distance: number) => {
    const { transformer } = this.props;
    const page = Math.round(this._pageController.page + distance);
    transformer?.transform(element, {
      position: clamp(transformer.reverse ? -distance : distance, -1, 1),
      index: this._pageController.getRenderIndexFromRealIndex(page),
    });
  };

  override build() {
    const { itemBuilder, transformer, physics, pageSnapping, scrollDirection } = this.props;
    return (
      <KivoSpecialPageView
        itemBuilder={(page) => itemBuilder(this._pageController.getRenderIndexFromRealIndex(page))}
        itemCount={this._pageController.getRealItemCount()}
        controller={this._pageController}
        onPageChanged={this._onPageChanged}
        transformPage={this._transform}
        reverse={transformer?.reverse}
        physics={physics}
        pageSnapping={pageSnapping}
        scrollDirection={scrollDirection}
      />
    );
  }
}
