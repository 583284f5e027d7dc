import { StatefulWidget } from '~/toolkit/widget';
import { VideoScenarioType } from '../video/video-scenario-type';
import { VideoScriptLayer } from '../video/video-script-layer';
import { InheritedVideoStudyWidget } from './inherited-video-study-widget';
import styles from './vocabulary-portrait-layers.module.css';

/** The subtitles below a clip. */
export class VocabularyPortraitLayers extends StatefulWidget {
  override build() {
    const hub = InheritedVideoStudyWidget.of(this, { listen: true });
    if (!hub) return null;
    return (
      <div className={styles.layers}>
        <VideoScriptLayer
          controller={hub.controller}
          focusSentence={hub.focusSentence}
          focusVocabulary={hub.vocMeta?.vocabulary}
          itemDetail={hub.videoUnit?.itemDetail}
          videoType={VideoScenarioType.STUDY_SCREEN_PORTRAIT}
          scriptLanguageNotifier={hub.pager.scriptNotifier}
          enFontSize={20}
          zhFontSize={16}
          enZhMargin={12}
          needRepeat={!hub.data.itemMeta?.playOnce}
          supportTranslateWord
          topPadding={25}
          bottomPadding={12}
          leftPadding={20}
          rightPadding={20}
          hiddenWidget={<p className={styles.hidden}>- 字幕已隐藏 -</p>}
        />
      </div>
    );
  }
}
