import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { LoginInterceptModel } from '~/kit/router/login-intercept-model';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './learn-empty.module.css';

/** The learn tab of a learner without a word book. */
export class LearnEmpty extends StatefulWidget {
  private readonly _gotoDictionary = () => {
    void KivoRouter.navigatorPushBySchema(this, '//voc_package', {
      params: { log_enter_from: 'study_button', dictionary_first_enter: true },
      loginInterceptModel: new LoginInterceptModel(true, 'study_others'),
    });
    AppLogUtil.onEventV3('click_button', { button_type: 'study_add_book' });
  };

  override build() {
    return (
      <div className={styles.page}>
        <KivoSingleChildScrollView className={styles.scroll}>
          <div className={styles.content}>
            <Picture name="learn_empty_ic" width={240} height={200} fit="contain" />
            <p>添加词书，开始刷视频背单词吧</p>
            <KivoGestureDetector className={styles.button} onTap={this._gotoDictionary}>
              添加词书
            </KivoGestureDetector>
          </div>
        </KivoSingleChildScrollView>
      </div>
    );
  }
}
