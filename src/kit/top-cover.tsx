import type { ReactNode } from 'react';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { StatefulWidget } from '~/toolkit/widget';
import { StatusIcons } from './status-icons';
import styles from './top-cover.module.css';

export interface TopCoverProps {
  controller: ScrollController;
  opacityAt(offset: number): number;
  /** The opacity from which on the cover counts as white. */
  whiteThreshold?: number;
  /** Draws what stands on the cover, anew whenever the cover's opacity changes. */
  builder(opacity: number, isWhite: boolean): ReactNode;
}

/**
 * A white cover over the top of a page, which fades in as the coloured beginning of the page scrolls away. The status
 * bar's icons then turn from light to dark.
 */
export class TopCover extends StatefulWidget<TopCoverProps> {
  private _opacity = 0;

  override initState() {
    this.own(this.props.controller.subscribe(this._onScroll));
  }

  private readonly _onScroll = () => {
    const { controller, opacityAt } = this.props;
    const opacity = opacityAt(controller.offset);
    if (opacity === this._opacity) return;
    this.setState(() => {
      this._opacity = opacity;
    });
  };

  override build() {
    const { whiteThreshold = 0.5, builder } = this.props;
    const isWhite = this._opacity >= whiteThreshold;
    return (
      <>
        <StatusIcons color={isWhite ? 'dark' : 'light'} />
        <div className={styles.cover} style={{ backgroundColor: `rgb(255 255 255 / ${this._opacity})` }}>
          {builder(this._opacity, isWhite)}
        </div>
      </>
    );
  }
}
