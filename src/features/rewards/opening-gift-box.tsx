import { createRef } from 'react';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { Picture } from '~/kit/picture';
import { playSimulation } from '~/toolkit/animation/play-simulation';
import { SpringSimulation } from '~/toolkit/animation/simulation';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import styles from './opening-gift-box.module.css';

export interface OpeningGiftBoxProps {
  coinCount: number;
  /** What the coins were multiplied by. */
  multiple: number;
}

const spring = { mass: 1, stiffness: 193.41, damping: 16.98 };

/** The gift of a day on the clock-in path springs open, and shows the coins that were in it. */
export class OpeningGiftBox extends StatefulWidget<OpeningGiftBoxProps> {
  private readonly _box = createRef<HTMLDivElement>();

  /** Opens the dialog, and ends when the learner has closed it. */
  static async openingGiftBox(context: BuildContext, coinCount: number, multiple: number): Promise<void> {
    await UIUtil.showDialogWithoutSafeArea(context, {
      barrierColor: 'rgb(0 0 0 / 7.8%)',
      builder: () => <OpeningGiftBox coinCount={coinCount} multiple={multiple} />,
    });
  }

  override didMount() {
    const opening = new SpringSimulation(spring, 0, 1, 5);
    playSimulation(this._box.current as HTMLDivElement, opening, (x) => ({ scale: String(x) }));
  }

  override build() {
    const { coinCount, multiple } = this.props;
    return (
      <div className={styles.view}>
        <div ref={this._box} className={styles.box}>
          <div className={styles.light}>
            <Picture name="gift_box_lighting" width="100%" height="100%" fit="contain" />
            <div className={styles.coins}>
              获得{coinCount}
              <Picture name="coin" width={32} height={32} />
              {multiple >= 2 && <span className={styles.multiple}>已翻{multiple}倍</span>}
            </div>
          </div>
          <KivoGestureDetector className={styles.button} onTap={() => routeOf(this)?.close()}>
            我收下啦
          </KivoGestureDetector>
        </div>
      </div>
    );
  }
}
