import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { VideoSpeedType } from '../../video/video-speed-type';
import { noNextVocId } from '../../words/vocabulary-list-video-notifier';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import { leadOn } from '../lead-on';
import styles from './next-video-and-script-button.module.css';
import { ScriptButton } from './script-button';
import { SpeedButton } from './speed-button';

const speedPictures = {
  [VideoSpeedType.HUNDRED]: 'video_speed_1_0_icon',
  [VideoSpeedType.EIGHTY]: 'video_speed_0_8_icon',
  [VideoSpeedType.SIXTY]: 'video_speed_0_6_icon',
};

/** Where a word stands by itself: nothing follows its clip. */
const nextless = ['words_detail_search', 'words_detail_lock_screen'];

/** The buttons under a clip. Turned, there is only the one for the next word: the playing tools have the others. */
export class NextVideoAndScriptButton extends StatefulWidget {
  private readonly _goOn = () => leadOn(this, isLandscape() ? 'word_play_horizontal' : 'word_play_vertical');

  override build() {
    const hub = InheritedVideoStudyWidget.of(this, { listen: true });
    if (!hub) return null;
    const isTurned = isLandscape();
    if (isTurned && hub.videoModel.videoCompleteLayerVisible) return null;
    return (
      <div className={isTurned ? styles.corner : styles.row}>
        {!nextless.includes(hub.pager.enterFrom) && this._buildNextButton(nextText(hub), isTurned)}
        {!isTurned && (
          <div className={styles.choices}>
            <SpeedButton
              pager={hub.pager}
              className={styles.choice}
              look={(speed) => <Picture name={speedPictures[speed]} width={28} height={28} />}
            />
            <ScriptButton pager={hub.pager} className={styles.choice} />
          </div>
        )}
      </div>
    );
  }

  private _buildNextButton(text: string, isTurned: boolean) {
    return (
      <KivoGestureDetector className={styles.next} onTap={this._goOn}>
        {isTurned && <Picture name="double_arr_down" width={14} height={12} />}
        <span style={{ fontSize: fittingFontSize(text, isTurned ? 98 : 72, 8, { fontSize: 14 }) }}>{text}</span>
      </KivoGestureDetector>
    );
  }
}

function nextText({ pager, data }: InheritedVideoStudyWidget): string {
  const isOfList = pager.isLoadingFromVocId && pager.enterFrom !== 'words_detail_dialog';
  if (isOfList) return data.nextVocId === noNextVocId ? S.study.finish : S.study.nextWordShort;
  return data.nextUnitTips || S.study.nextWordShort;
}
