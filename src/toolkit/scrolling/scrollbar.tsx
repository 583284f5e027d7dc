import { createRef } from 'react';
import { Timer } from '../clock';
import { StatefulWidget } from '../widget';
import type { ScrollController } from './controller';
import styles from './scrolling.module.css';

/** Shows at the right edge how far an area has scrolled, while it moves and a moment after. */
export class Scrollbar extends StatefulWidget<{ controller: ScrollController }> {
  private readonly _thumb = createRef<HTMLDivElement>();
  private readonly _hideTimer = this.own(new Timer(600, () => this._thumb.current?.style.removeProperty('opacity')));

  private readonly _onScroll = () => {
    const thumb = this._thumb.current;
    const { pixels, viewportDimension, maxScrollExtent } = this.props.controller.position;
    if (!thumb || !maxScrollExtent) return;
    const content = viewportDimension + maxScrollExtent;
    thumb.style.height = `${(viewportDimension / content) * 100}%`;
    thumb.style.top = `${(pixels / content) * 100}%`;
    thumb.style.opacity = '1';
    this._hideTimer.start();
  };

  override initState() {
    this.own(this.props.controller.subscribe(this._onScroll));
  }

  override build() {
    return <div ref={this._thumb} className={styles.thumb} />;
  }
}
