import type { VideoPlayerController } from '~/host/video-player-controller';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { targetPlatform } from '~/toolkit/platform';
import { StatefulWidget } from '~/toolkit/widget';
import { DictionaryIntro } from './dictionary-intro';
import { InheritedWelcomeWidget } from './inherited-welcome-widget';
import styles from './layers.module.css';
import { StudyPlan } from './study-plan';
import { VocExamResult } from './voc-exam-result';
import { VocabularyTestLayer } from './vocabulary-test-layer';
import { stageCovers } from './welcome-stage';
import { WelcomeVideoScript } from './welcome-video-script';

/** All that lies over the clip of the welcome. */
export class Layers extends StatefulWidget<{ controller: VideoPlayerController }> {
  override build() {
    const welcome = this.watch(InheritedWelcomeWidget);
    if (!welcome) return null;
    const { data, currentStage, localPlan, skipToNextStage, jumpToStudy } = welcome;
    return (
      <div className={styles.layers}>
        <Picture
          name={stageCovers[currentStage]}
          width="100%"
          height="100%"
          fit="cover"
          className={data.imageCoverVisible ? styles.cover : styles.gone}
        />
        {data.scriptVisible && <WelcomeVideoScript controller={this.props.controller} />}
        {data.skipButtonVisible && !data.imageCoverVisible && (
          <KivoGestureDetector
            className={styles.skip}
            style={{ top: `max(${targetPlatform() === 'ios' ? 42 : 32}px, var(--safe-top))` }}
            onTap={skipToNextStage}
          >
            {S.study.skip}
          </KivoGestureDetector>
        )}
        {data.selectVocabularyBookVisible && <DictionaryIntro onChosen={({ plan }) => welcome.choosePlan(plan)} />}
        {data.studyPlanVisible && localPlan && <StudyPlan welcome={welcome} plan={localPlan} />}
        {data.playButtonVisible && (
          <KivoGestureDetector className={styles.play} onTap={jumpToStudy}>
            {S.welcome.start}
          </KivoGestureDetector>
        )}
        {data.vocabularyTestVisible && <VocabularyTestLayer welcome={welcome} />}
        {data.vocabularyTestResultVisible && <VocExamResult welcome={welcome} />}
      </div>
    );
  }
}
