import { type PickedImage, pickImage } from '~/host/image-picker';
import { isHostError } from '~/host/port';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { routeOf } from '~/toolkit/navigation/route-view';
import { targetPlatform } from '~/toolkit/platform';
import { StatefulWidget } from '~/toolkit/widget';
import { showPermissionRefuseDialog } from '../dialogs/permission-refuse-dialog';
import { S } from '../texts';
import { ToastUtil } from '../toasts/toast-util';
import { FootCard } from './foot-card';
import styles from './image-picker.module.css';

export interface ImagePickerWidgetProps {
  /** Gets null when the learner leaves the camera without a picture. */
  onImage(file: PickedImage | null): void;
  maxWidth?: number;
  maxHeight?: number;
  /** File endings that aren't accepted from the album. */
  excludeImageSuffix?: string[];
}

/** The content of a bottom sheet that asks for a picture, from the camera or from the album. */
export class ImagePickerWidget extends StatefulWidget<ImagePickerWidgetProps> {
  override build() {
    return (
      <FootCard className={styles.card} height={180} borderRadius={12}>
        <KivoGestureDetector onTap={() => void this.onCamera()}>拍摄</KivoGestureDetector>
        <KivoGestureDetector onTap={() => void this.onPhoto()}>从相册选择</KivoGestureDetector>
        <KivoGestureDetector onTap={() => this.onCancel()}>{S.cancel}</KivoGestureDetector>
      </FootCard>
    );
  }

  async onCamera() {
    await this._pickImage('camera', (file) => this.props.onImage(file));
  }

  async onPhoto() {
    await this._pickImage('album', (file) => {
      if (!file) ToastUtil.showLongToast('相册获取失败');
      else if (this.excludeImage(file.name)) ToastUtil.showLongToast('不支持的图片格式');
      else this.props.onImage(file);
    });
  }

  onCancel() {
    this.dismiss();
  }

  dismiss() {
    routeOf(this)?.close();
  }

  excludeImage(path: string): boolean {
    const { excludeImageSuffix = ['gif'] } = this.props;
    return excludeImageSuffix.includes(path.slice(path.lastIndexOf('.') + 1));
  }

  /** Closes the sheet and asks the system for a picture. If an iPhone denies access, a dialog says how to allow it. */
  private async _pickImage(source: 'camera' | 'album', onPicked: (file: PickedImage | null) => void) {
    const { maxWidth = 750, maxHeight = 1334 } = this.props;
    const navigator = Navigator.of(this);
    this.dismiss();
    let file: PickedImage | null;
    try {
      file = await pickImage({ source, maxWidth, maxHeight });
    } catch (error) {
      if (!isHostError(error)) throw error;
      const title = refusalTexts[error.code];
      if (title && targetPlatform() === 'ios' && navigator) void showPermissionRefuseDialog(navigator, title);
      return;
    }
    onPicked(file);
  }
}

const refusalTexts: Record<string, string> = {
  camera_access_denied: '请在设备的"设置-隐私-相机"选项中，允许访问您的相机',
  photo_access_denied: '请在设备的"设置-隐私-照片"选项中，允许访问您的照片',
};
