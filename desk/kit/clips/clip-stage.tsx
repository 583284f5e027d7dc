import type { ReactNode } from 'react';
import type { ItemDetail } from '~/data/messages';
import { FocusProgressPointBar } from '~/features/video/focus-progress-point-bar';
import type { VideoPlayerController } from '~/host/video-player-controller';
import { AdvancedImage } from '~/kit/advanced-image';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useValue } from '~/toolkit/notifier';
import styles from './clips.module.css';

export interface ClipStageProps {
  controller: VideoPlayerController;
  itemDetail: ItemDetail | undefined;
  /** The player, and what lies right over it. */
  children: ReactNode;
  hasCover: boolean;
  isPaused: boolean;
  /** A text over the clip, such as "Focus sentence, 2 of 3". */
  note: string | null;
  /** Plays the clip again. Null unless it has ended. */
  onReplay: (() => void) | null;
}

/** A clip with its cover, a sign while it pauses or has ended, a note and a progress bar. */
export function ClipStage({ controller, itemDetail, children, hasCover, isPaused, note, onReplay }: ClipStageProps) {
  const { duration, position } = useValue(controller);
  const { posterImgUrl, focusSentence } = itemDetail?.itemMeta ?? {};
  return (
    <LoadingBar isDarkTheme>
      {children}
      <div className={styles.layers}>
        {hasCover && posterImgUrl && <AdvancedImage url={posterImgUrl} width="100%" height="100%" fit="cover" />}
        {onReplay ? (
          <KivoGestureDetector className={styles.sign} aria-label="Replay" onTap={onReplay}>
            ↻
          </KivoGestureDetector>
        ) : (
          isPaused && <div className={styles.sign}>▶</div>
        )}
        {note && <p className={styles.note}>{note}</p>}
        {duration !== null && (
          <div className={styles.progress}>
            <div className={styles.played} style={{ width: `${(position / duration) * 100}%` }} />
            <FocusProgressPointBar focusPointValue={(focusSentence?.beginTime ?? 0) / duration} trackHeight={2} />
          </div>
        )}
      </div>
    </LoadingBar>
  );
}
