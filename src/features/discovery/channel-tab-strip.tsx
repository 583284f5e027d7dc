import { createRef } from 'react';
import type { Channel } from '~/data/messages';
import { lerp } from '~/toolkit/animation/curves';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './channel-tab-strip.module.css';
import type { ChannelTabs } from './channel-tabs';

export interface ChannelTabStripProps {
  channels: readonly Channel[];
  tabs: ChannelTabs;
}

/** The names of the channels, with a dot below that slides along with their pages. */
export class ChannelTabStrip extends StatefulWidget<ChannelTabStripProps> {
  private readonly _strip = createRef<HTMLDivElement>();
  private readonly _dot = createRef<HTMLDivElement>();
  private readonly _scrollController = this.own(new ScrollController());

  override initState() {
    const { tabs } = this.props;
    this.own(tabs.subscribe(() => this._moveDot()));
    this.own(tabs.channelPageNotifier.subscribe(() => this._revealChosenTab()));
  }

  override didMount() {
    this._moveDot();
  }

  override didBuild() {
    this._moveDot();
  }

  private _moveDot() {
    const { tabPosition } = this.props.tabs;
    const leftTab = Math.floor(tabPosition);
    const middle = lerp(this._middleOf(leftTab), this._middleOf(Math.ceil(tabPosition)), tabPosition - leftTab);
    if (this._dot.current) this._dot.current.style.transform = `translateX(${middle}px)`;
  }

  private _middleOf(index: number): number {
    const tab = this._strip.current?.children[index] as HTMLElement | undefined;
    return tab ? tab.offsetLeft + tab.offsetWidth / 2 : 0;
  }

  /** Scrolls the chosen tab to the middle of the screen, or as near to it as the strip can be scrolled. */
  private _revealChosenTab() {
    this.setState();
    const middle = this._middleOf(this.props.tabs.channelPageNotifier.value);
    void this._scrollController.animateTo(middle - this._scrollController.position.viewportDimension / 2, 300);
  }

  override build() {
    const { channels, tabs } = this.props;
    const currentIndex = tabs.channelPageNotifier.value;
    return (
      <div className={styles.bar}>
        <KivoSingleChildScrollView scrollDirection="horizontal" controller={this._scrollController}>
          <div ref={this._strip} className={styles.tabs} role="tablist">
            {channels.map(({ id, name }, index) => (
              <KivoGestureDetector
                key={String(id)}
                className={index === currentIndex ? styles.current : styles.tab}
                role="tab"
                aria-selected={index === currentIndex}
                onTap={() => void tabs.goTo(index)}
              >
                {name}
              </KivoGestureDetector>
            ))}
          </div>
          <div ref={this._dot} className={styles.dot} />
        </KivoSingleChildScrollView>
      </div>
    );
  }
}
