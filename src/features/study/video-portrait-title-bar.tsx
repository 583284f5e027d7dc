import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { ReportLink } from '../feedback/report-link';
import type { VideoPagerState } from './video-pager-state';
import styles from './video-portrait-title-bar.module.css';

export interface VideoPortraitTitleBarProps {
  pager: VideoPagerState;
  onBack(): void;
  /** Opens the page on which the learner reports a mistake in what is shown. */
  onFeedback?(): void;
}

/** The title bar over the words of a pager. In landscape, it is hidden. */
export class VideoPortraitTitleBar extends StatefulWidget<VideoPortraitTitleBarProps> {
  private get _label(): string {
    const { isLoadingFromVocId, occasion, currentCount, totalCount } = this.props.pager;
    if (isLoadingFromVocId) return occasion.title;
    return currentCount > 0 && totalCount > 0 ? `本组单词 ${currentCount}/${totalCount}` : '';
  }

  /** Whether a mistake can be reported. In a study session only after the verdict, since little is shown before. */
  private get _showsFeedback(): boolean {
    const { isLoadingFromVocId, currentRecord } = this.props.pager;
    return currentRecord.isLoaded && (isLoadingFromVocId || currentRecord.inheritedModel.hideEntryLayer);
  }

  private readonly _onSettingClick = () => {
    AppLogUtil.onEventV3('click_button', { button_type: 'study_setting', content: 'words_video_detail' });
    void KivoRouter.navigatorPushBySchema(this, '//learn_settings', {
      params: { log_enter_from: 'words_video_detail' },
    });
  };

  override build() {
    const { pager, onBack, onFeedback } = this.props;
    this.follow(pager);
    return (
      <div className={styles.bar}>
        <KivoGestureDetector className={styles.back} aria-label="返回" onTap={onBack}>
          <Picture name={pager.occasion.portraitBackPicture} width={28} height={28} />
        </KivoGestureDetector>
        <h1>{this._label}</h1>
        {this._showsFeedback && onFeedback && <ReportLink className={styles.feedback} onTap={onFeedback} />}
        {!pager.isLoadingFromVocId && (
          <KivoGestureDetector className={styles.setting} aria-label="学习设置" onTap={this._onSettingClick}>
            <Picture name="learn_setting" width={28} height={28} />
          </KivoGestureDetector>
        )}
      </div>
    );
  }
}
