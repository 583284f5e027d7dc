import type { VideoPlayerController } from '~/host/video-player-controller';
import { StatefulWidget } from '~/toolkit/widget';
import { ScriptDataFactory } from '../welcome/script-data-factory';
import { findScript, type ScriptWrapper } from '../welcome/script-wrapper';
import styles from './welcome-video-script.module.css';

const subtitles = ScriptDataFactory.getWelcomeVideoScriptData();

/** What the mascot says, in both languages. While the clip is paused, the latest line stays. */
export class WelcomeVideoScript extends StatefulWidget<{ controller: VideoPlayerController }> {
  private _line: ScriptWrapper | null = null;

  override initState() {
    this.own(this.props.controller.subscribe(this._followClip));
  }

  private readonly _followClip = () => {
    const { isPlaying, position } = this.props.controller.value;
    if (!isPlaying) return;
    const line = findScript(subtitles, position);
    if (line === this._line) return;
    this.setState(() => {
      this._line = line;
    });
  };

  override build() {
    if (!this._line) return null;
    return (
      <div className={styles.subtitles}>
        <p>{this._line.english}</p>
        <p>{this._line.chinese}</p>
      </div>
    );
  }
}
