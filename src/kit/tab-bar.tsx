import { createRef } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { PageController } from '~/toolkit/scrolling/page-controller';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './tab-bar.module.css';

export interface KivoTabBarProps {
  titles: string[];
  pages: PageController;
  /** Called when a tap leads to another tab, but not when a swipe does. */
  onTap?(index: number): void;
}

/** The tabs over pages that can be swiped. A short line under them follows the finger. */
export class KivoTabBar extends StatefulWidget<KivoTabBarProps> {
  private readonly _lineBox = createRef<HTMLDivElement>();
  private _currentTab = this.props.pages.initialPage;

  override initState() {
    this.own(this.props.pages.subscribe(() => this._followPages()));
  }

  override didMount() {
    this._followPages();
  }

  private _followPages() {
    const { pages, titles } = this.props;
    if (this._lineBox.current) {
      this._lineBox.current.style.transform = `translateX(${(pages.page * 100) / titles.length}%)`;
    }
    const current = Math.round(pages.page);
    if (current === this._currentTab) return;
    this.setState(() => {
      this._currentTab = current;
    });
  }

  private _choose(index: number) {
    if (index === this._currentTab) return;
    void this.props.pages.animateToPage(index);
    this.props.onTap?.(index);
  }

  override build() {
    const { titles } = this.props;
    return (
      <div className={styles.bar} role="tablist">
        {titles.map((title, index) => (
          <KivoGestureDetector
            key={title}
            className={index === this._currentTab ? styles.current : styles.tab}
            role="tab"
            aria-selected={index === this._currentTab}
            onTap={() => this._choose(index)}
          >
            {title}
          </KivoGestureDetector>
        ))}
        <div ref={this._lineBox} className={styles.lineBox}>
          <div style={{ width: `${100 / titles.length}%` }}>
            <div className={styles.line} />
          </div>
        </div>
      </div>
    );
  }
}
