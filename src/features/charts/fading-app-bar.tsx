import { KivoAppBarBackButton, KivoCustomAppBar } from '~/kit/app-bar';
import { ScreenUtil } from '~/kit/screen-util';
import { clamp } from '~/toolkit/animation/curves';
import { routeOf } from '~/toolkit/navigation/route-view';
import { getNotchTopPadding } from '~/toolkit/notch';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './fading-app-bar.module.css';

/** So far the page scrolls from the first trace of the bar until it is white. */
const fadeWay = 80;

/** The bar of a page with a coloured head: there it is only a white arrow, and turns white as the page scrolls. */
export class FadingAppBar extends StatefulWidget<{ title: string; scrollController: ScrollController }> {
  private _opacity = 0;

  override initState() {
    this.own(this.props.scrollController.subscribe(() => this._follow()));
    // Before the page is gone, for the one below may then want something else.
    void routeOf(this)?.popped.then(() => ScreenUtil.setStatusBarDarkMode(false));
  }

  override didMount() {
    ScreenUtil.setStatusBarDarkMode(true);
  }

  private _follow() {
    const opacity = clamp((this.props.scrollController.offset - getNotchTopPadding()) / fadeWay, 0, 1);
    if (opacity === this._opacity) return;
    this.setState(() => {
      this._opacity = opacity;
    });
    ScreenUtil.setStatusBarDarkMode(opacity <= 0.5);
  }

  override build() {
    const isWhite = this._opacity >= 0.5;
    return (
      <div className={styles.bar}>
        <KivoCustomAppBar
          backgroundColor={`rgb(255 255 255 / ${this._opacity * 100}%)`}
          leftAction={isWhite ? <KivoAppBarBackButton /> : <KivoAppBarBackButton.white />}
          title={
            <h1 className={styles.title} style={{ opacity: this._opacity }}>
              {this.props.title}
            </h1>
          }
        />
      </div>
    );
  }
}
