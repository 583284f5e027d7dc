import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { shareClip } from '../inherited-video-base-widget';
import type { ItemCellDataWrapper } from '../item-cell-data-wrapper';
import styles from './layers.module.css';

export interface VideoCompleteLayerProps {
  cell: ItemCellDataWrapper;
  onReplay(): void;
}

/** The buttons over a clip that has ended: play it again, and share it. */
export class VideoCompleteLayer extends StatefulWidget<VideoCompleteLayerProps> {
  override build() {
    const { cell, onReplay } = this.props;
    return (
      <div className={styles.complete}>
        <KivoGestureDetector aria-label="重播" onTap={onReplay}>
          <Picture name="video_replay" width={48} height={48} />
        </KivoGestureDetector>
        <KivoGestureDetector aria-label="分享" onTap={() => shareClip(this, cell)}>
          <Picture name="video_share" width={48} height={48} />
        </KivoGestureDetector>
      </div>
    );
  }
}
