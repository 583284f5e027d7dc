import { StatefulWidget } from '~/toolkit/widget';
import { VideoScenarioType } from '../video/video-scenario-type';
import { VideoScriptLayer } from '../video/video-script-layer';
import { InheritedVideoStudyWidget } from './inherited-video-study-widget';
import styles from './vocabulary-portrait-layers.module.css';

/** The subtitles below a clip. */
export class VocabularyPortraitLayers extends StatefulWidget {
  override build() {
    const wordPage = InheritedVideoStudyWidget.of(this, { listen: true });
    if (!wordPage) return null;
    return (
      <div className={styles.layers}>
        <VideoScriptLayer
          controller={wordPage.controller}
          focusSentence={wordPage.focusSentence}
          focusVocabulary={wordPage.vocMeta?.vocabulary}
          itemDetail={wordPage.videoUnit?.itemDetail}
          videoType={VideoScenarioType.STUDY_SCREEN_PORTRAIT}
          scriptLanguageNotifier={wordPage.pager.scriptNotifier}
          enFontSize={20}
          zhFontSize={16}
          enZhMargin={12}
          needRepeat={!wordPage.data.itemMeta?.playOnce}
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
