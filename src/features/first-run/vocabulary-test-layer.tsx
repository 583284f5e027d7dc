import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { KivoStackAvatars } from '~/kit/display/stack-avatars';
import { FadeAnimation, FadeType } from '~/kit/motion/fade-animation';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { LandingStage, LandingStageData } from '../welcome/landing-stage-data';
import type { InheritedWelcomeWidget } from './inherited-welcome-widget';
import { takeVocabularyExam } from './take-vocabulary-exam';
import styles from './vocabulary-test-layer.module.css';

/** How many learners the page says have taken the test if the service hasn't told the true number. */
const defaultInvolveUsers = 12_060;

/** Invites a newcomer to measure their vocabulary. */
export class VocabularyTestLayer extends StatefulWidget<{ welcome: InheritedWelcomeWidget }> {
  private readonly _startTest = () =>
    this.act(async () => {
      const isFinished = await takeVocabularyExam(this, {
        log_content: 'vocabulary_test',
        log_enter_from: 'vocabulary_test_entrance',
      });
      const [event, content, enter_from] = isFinished
        ? ['enter_webview_page', 'vocabulary_test_result', 'vocabulary_test_entrance']
        : ['enter_page', 'landing_book_choice', 'vocabulary_test_quit'];
      AppLogUtil.onEventV3(event, { content, enter_from });
      await this._showResultOrBooks(isFinished);
    });

  private readonly _skipTest = () =>
    this.act(async () => {
      const enter_from = 'vocabulary_test_entrance';
      AppLogUtil.onEventV3('enter_page', { content: 'landing_book_choice', enter_from });
      await this._showResultOrBooks(false);
    });

  private async _showResultOrBooks(isTested: boolean) {
    const { welcome } = this.props;
    if (await welcome.skipIfNotNeeded()) return;
    if (isTested) {
      await LandingStageData.updateLandingStageData(new LandingStageData(true, LandingStage.vocabularyTested));
    }
    welcome.show({
      vocabularyTestVisible: false,
      vocabularyTestResultVisible: isTested,
      selectVocabularyBookVisible: !isTested,
    });
  }

  override build() {
    return (
      <FadeAnimation className={styles.card} fadeType={FadeType.FADE_IN} duration={300}>
        <h2>3分钟测试你的词汇量</h2>
        <h3>为你推荐单词书</h3>
        <div className={styles.people}>
          <KivoStackAvatars />
          <span>
            <em>{this.props.welcome.prepareVocExamResp?.involveUsers ?? defaultInvolveUsers}</em>
            人已经测试
          </span>
        </div>
        <div className={styles.start}>
          <KivoCornflowerButton text="开始测试" onPressed={this._startTest} />
        </div>
        <KivoGestureDetector className={styles.skip} onTap={this._skipTest}>
          跳过测试
        </KivoGestureDetector>
      </FadeAnimation>
    );
  }
}
