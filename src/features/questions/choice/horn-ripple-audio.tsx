import { createRef } from 'react';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { HornPlay } from '../../sound/horn-play';
import styles from './horn-ripple-audio.module.css';

/** Milliseconds after which a sound that hasn't begun is shown as loading. After as many again, it is given up. */
const soundStartTimeout = 1000;

type Look = 'resting' | 'rippling' | 'loading';

interface HornRippleAudioProps {
  audioId: string;
  /** What the phone speaks if there is no recording. */
  voc?: string | undefined;
  autoPlayCount: number;
}

/** The large horn of a question whose word is only heard. Rings move around it while it plays. */
export class HornRippleAudio extends StatefulWidget<HornRippleAudioProps> {
  private readonly _horn = createRef<HornPlay>();
  private _look: Look = 'resting';
  private readonly _watchdog = this.own(new Timer(soundStartTimeout, () => this._onSilence()));

  play(): void {
    this._horn.current?.play();
  }

  private _setLook(look: Look) {
    this.setState(() => {
      this._look = look;
    });
  }

  private readonly _onMove = (isMoving: boolean) => {
    this._setLook(isMoving ? 'rippling' : 'resting');
    if (isMoving) this._watchdog.start();
    else this._watchdog.cancel();
  };

  private readonly _onSound = () => {
    this._watchdog.cancel();
    if (this._look === 'loading') this._setLook('rippling');
  };

  private _onSilence() {
    if (this._look === 'rippling') {
      this._setLook('loading');
      this._watchdog.start();
      return;
    }
    void this._horn.current?.stop();
    ToastUtil.showShortToast('网络不稳定，请重试');
  }

  private readonly _toggle = () => {
    if (this._look === 'resting') this.play();
    else void this._horn.current?.stop();
  };

  override build() {
    const isLoading = this._look === 'loading';
    return (
      <KivoGestureDetector className={styles.ripple} aria-label="播放发音" onTap={this._toggle}>
        {this._look === 'rippling' && (
          <>
            <div className={styles.outer} />
            <div className={styles.inner} />
          </>
        )}
        <div className={styles.disc}>
          <div style={{ visibility: isLoading ? 'hidden' : undefined }}>
            <HornPlay
              ref={this._horn}
              {...this.props}
              w={32}
              h={32}
              horn1="audio_1"
              horn2="audio_2"
              horn3="audio_3"
              shouldIgnoreTap
              onMove={this._onMove}
              onSound={this._onSound}
            />
          </div>
          {isLoading && <LoadingBar isDarkTheme initialShow />}
        </div>
      </KivoGestureDetector>
    );
  }
}
