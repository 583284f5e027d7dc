import type { ReactNode } from 'react';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { LifecycleState } from './pages/lifecycle-state';
import { ScreenUtil } from './screen-util';

/** From here on dark icons are easier to see on it than light ones. */
const lightOpacity = 5 / 12;

export interface TopCoverProps {
  controller: ScrollController;
  opacityAt(offset: number): number;
  builder(opacity: number, isLight: boolean): ReactNode;
}

/** The white bar that covers the coloured top of a page as that scrolls away. The status bar's icons change with it. */
export class TopCover extends LifecycleState<TopCoverProps> {
  private _opacity = 0;

  override initState() {
    super.initState();
    this.own(this.props.controller.subscribe(this._onScroll));
    this._updateStatusBar();
  }

  protected override onResume() {
    this._updateStatusBar();
  }

  private readonly _onScroll = () => {
    const { controller, opacityAt } = this.props;
    const opacity = opacityAt(controller.offset);
    if (opacity === this._opacity) return;
    this.setState(() => {
      this._opacity = opacity;
    });
    this._updateStatusBar();
  };

  private get _isLight(): boolean {
    return this._opacity >= lightOpacity;
  }

  /** A page that lies over this one has the icons to itself. */
  private _updateStatusBar() {
    if (routeOf(this)?.isCurrent) ScreenUtil.setStatusBarDarkMode(!this._isLight);
  }

  override build() {
    return this.props.builder(this._opacity, this._isLight);
  }
}
