import type { ReactNode } from 'react';
import { Picture } from '~/kit/picture';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { ScriptButton } from '../../video/script-button';
import { VideoPlayCirculationType, VideoPlaySeekToActionType } from '../../video/sentence-navigation';
import { SpeedButton } from '../../video/speed-button';
import type { DetailsPager } from './details-pager';
import styles from './video-detail-bottom-widget.module.css';

const { TYPE_ALL, TYPE_SENTENCE } = VideoPlayCirculationType;
const { SENTENCE_LAST, SENTENCE_NEXT } = VideoPlaySeekToActionType;

const scriptTapInterval = 500;
const sentenceTapInterval = 800;

/** The bar below the clips of the pager: repeat a line, subtitles, speed, previous and next line. */
export class VideoDetailBottomWidget extends StatefulWidget<{ pager: DetailsPager }> {
  private readonly _pager = this.props.pager;

  private readonly _changeCirculationType = () => {
    const { videoCirculationTypeNotifier: notifier } = this._pager;
    notifier.value = notifier.value === TYPE_ALL ? TYPE_SENTENCE : TYPE_ALL;
    this._pager.logButton('circulation');
  };

  private readonly _goToPreviousSentence = () => {
    const { videoPlaySeekToTypeNotifier: navigation } = this._pager;
    if (navigation.isFirst) {
      ToastUtil.showShortToast('已经是第一句');
      return;
    }
    navigation.changeActionType(SENTENCE_LAST);
    this._pager.logButton('up_sentence');
  };

  private readonly _goToNextSentence = () => {
    const { videoPlaySeekToTypeNotifier: navigation } = this._pager;
    if (navigation.isFinally) {
      ToastUtil.showShortToast('已经是最后一句');
      return;
    }
    navigation.changeActionType(SENTENCE_NEXT);
    this._pager.logButton('next_sentence');
  };

  override build() {
    const { scriptNotifier, videoSpeedNotifier, videoCirculationTypeNotifier } = this._pager;
    const isRepeating = this.follow(videoCirculationTypeNotifier) === TYPE_SENTENCE;
    return (
      <div className={styles.bar}>
        <KivoGestureDetector
          className={styles.button}
          aria-label="单句循环"
          aria-pressed={isRepeating}
          onTap={this._changeCirculationType}
        >
          <Picture
            name={isRepeating ? 'video_for_sentence_select_icon' : 'video_for_sentence_def_icon'}
            width={28}
            height={28}
          />
        </KivoGestureDetector>
        <ScriptButton
          notifier={scriptNotifier}
          className={styles.button}
          leastTapInterval={scriptTapInterval}
          onChosen={() => this._pager.logButton('caption')}
        />
        <SpeedButton
          notifier={videoSpeedNotifier}
          className={styles.button}
          onChosen={() => this._pager.logButton('speed')}
        />
        <div className={styles.sentences}>
          <SentenceButton onTap={this._goToPreviousSentence}>
            <Picture name="video_solid_arrows_left_icon" width={8} height={10} />
            上一句
          </SentenceButton>
          <SentenceButton onTap={this._goToNextSentence}>
            下一句
            <Picture name="video_solid_arrows_right_icon" width={8} height={10} />
          </SentenceButton>
        </div>
      </div>
    );
  }
}

/** The button for the previous or the next line. After a tap, it ignores others while the clip jumps there. */
class SentenceButton extends StatefulWidget<{ onTap(): void; children: ReactNode }> {
  private _isPressed = false;
  private _tappedAt = Number.NEGATIVE_INFINITY;

  private _setPressed(isPressed: boolean) {
    this.setState(() => {
      this._isPressed = isPressed;
    });
  }

  private readonly _onTap = () => {
    if (performance.now() - this._tappedAt < sentenceTapInterval) return;
    this._tappedAt = performance.now();
    this.props.onTap();
  };

  override build() {
    return (
      <KivoGestureDetector
        className={this._isPressed ? styles.pressedSentence : styles.sentence}
        onTapDown={() => this._setPressed(true)}
        onTapUp={() => this._setPressed(false)}
        onTapCancel={() => this._setPressed(false)}
        onTap={this._onTap}
      >
        {this.props.children}
      </KivoGestureDetector>
    );
  }
}
