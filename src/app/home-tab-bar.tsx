import { Picture } from '~/kit/picture';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './home-tab-bar.module.css';

export interface HomeTabBarProps {
  selected: HomeTab;
  onTapDown(tab: HomeTab): void;
  onTap(tab: HomeTab): void;
}

const tabs = [
  { tab: HomeTab.learn, title: '学习', icon: 'tab_bar/tab_study' },
  { tab: HomeTab.discovery, title: '发现', icon: 'tab_bar/tab_discovery' },
  { tab: HomeTab.scholarship, title: '奖学金', icon: 'tab_bar/tab_scholarship' },
  { tab: HomeTab.mine, title: '我的', icon: 'tab_bar/tab_mine' },
];

/** The bar of the home page: four tabs, and a raised button between them that opens the word search. */
export class HomeTabBar extends StatefulWidget<HomeTabBarProps> {
  private readonly _openSearch = () => {
    void KivoRouter.navigatorPushBySchema(this, '//search', { params: { log_enter_from: 'bottom_icon' } });
  };

  override build() {
    const cells = tabs.map((item) => this._buildTab(item));
    cells.splice(2, 0, this._buildSearch());
    return (
      <nav className={styles.bar}>
        <div className={styles.band} />
        <div className={styles.bump} />
        <div className={styles.cells}>{cells}</div>
      </nav>
    );
  }

  private _buildTab({ tab, title, icon }: (typeof tabs)[number]) {
    const isSelected = tab === this.props.selected;
    return (
      <KivoGestureDetector
        key={tab}
        className={isSelected ? styles.selectedTab : styles.tab}
        role="tab"
        aria-selected={isSelected}
        onTapDown={() => this.props.onTapDown(tab)}
        onTap={() => this.props.onTap(tab)}
      >
        <Picture name={isSelected ? `${icon}_selected` : icon} width={24} height={24} />
        <span className={styles.title}>{title}</span>
      </KivoGestureDetector>
    );
  }

  private _buildSearch() {
    return (
      <KivoGestureDetector key="search" className={styles.search} aria-label="查词" onTap={this._openSearch}>
        <Picture name="tab_bar/tab_activity" width={42} height={42} />
        <span className={styles.title}>查词</span>
      </KivoGestureDetector>
    );
  }
}
