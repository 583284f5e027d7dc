import { CommonPlugin } from '~/host/common';
import { AdvancedImage } from '~/kit/advanced-image';
import { Picture } from '~/kit/picture';
import { StatusIcons } from '~/kit/status-icons';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { DragScaleContainer } from '~/toolkit/zoom/touchable-container';
import styles from './feed-back-image.module.css';

/** The padding at the sides of the picture, in pixels, while nobody drags it. */
const restPadding = 1;
/** How many pixels down the picture follows the finger. */
const longestPull = 100;
/** The picture closes if it is let go more than this many pixels below where the pull began. */
const closingPull = 60;

/** A picture on a black screen. The learner can zoom it, save it, and pull it down to close it. */
export class FeedBackImage extends StatefulWidget<{ imagePath: string }> {
  private _inset = restPadding;

  private readonly _dealVerticalDrag = (distance: number, isEnded: boolean) => {
    if (isEnded && distance > closingPull) {
      routeOf(this)?.close();
      return;
    }
    if (!isEnded && (distance < 0 || distance >= longestPull)) return;
    this.setState(() => {
      this._inset = isEnded ? restPadding : distance;
    });
  };

  private readonly _savePhoto = () =>
    this.act(async () => {
      const isSaved = await CommonPlugin.savePhotoGallery(this.props.imagePath);
      ToastUtil.showShortToast(isSaved ? '保存成功' : '保存失败');
    });

  override build() {
    return (
      <div className={styles.screen} style={{ padding: `${1.5 * this._inset}px ${this._inset}px 0` }}>
        <StatusIcons color="light" />
        <DragScaleContainer scaleCallBack={this._dealVerticalDrag}>
          <AdvancedImage
            url={this.props.imagePath}
            className={styles.picture}
            fit="contain"
            placeHolder={
              <div className={styles.waiting}>
                <Picture name="user_default_avatar" width={40} height={40} />
              </div>
            }
          />
        </DragScaleContainer>
        <KivoGestureDetector className={styles.save} onTap={this._savePhoto}>
          保存
        </KivoGestureDetector>
      </div>
    );
  }
}
