import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { ScriptButton } from '../../video/script-button';
import { SpeedButton } from '../../video/speed-button';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import { leadOn } from '../lead-on';
import { logScriptButtonEvent, logSpeedButtonEvent } from './choice-events';
import styles from './next-video-and-script-button.module.css';

/**
 * The buttons for the next word, speed and subtitles, under the clip. In landscape, the button for the next word lies
 * over the clip's corner. The other two are then among the playing tools, and stay here only for a word from the lock
 * screen.
 */
export class NextVideoAndScriptButton extends StatefulWidget {
  private readonly _openNextWord = () => leadOn(this, isLandscape() ? 'word_play_horizontal' : 'word_play_vertical');

  override build() {
    const wordPage = InheritedVideoStudyWidget.of(this, { listen: true });
    if (!wordPage) return null;
    const { pager, data } = wordPage;
    const isInLandscape = isLandscape();
    const text = pager.occasion.clipButtonText(data);
    if (isInLandscape && wordPage.videoModel.videoCompleteLayerVisible) return null;
    return (
      <div className={isInLandscape ? styles.corner : styles.row}>
        {text && this._buildNextButton(text, isInLandscape)}
        {(!isInLandscape || pager.occasion.alwaysShowsClipSettings) && (
          <div className={styles.choices}>
            <SpeedButton notifier={pager.videoSpeedNotifier} className={styles.choice} onChosen={logSpeedButtonEvent} />
            <ScriptButton notifier={pager.scriptNotifier} className={styles.choice} onChosen={logScriptButtonEvent} />
          </div>
        )}
      </div>
    );
  }

  private _buildNextButton(text: string, isInLandscape: boolean) {
    return (
      <KivoGestureDetector className={styles.next} onTap={this._openNextWord}>
        {isInLandscape && <Picture name="double_arr_down" width={14} height={12} />}
        <span style={{ fontSize: fittingFontSize(text, isInLandscape ? 98 : 72, 8, { fontSize: 14 }) }}>{text}</span>
      </KivoGestureDetector>
    );
  }
}
