import { AppLogUtil } from '~/host/app-log';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { BookStatus } from '../../books/plan-saving';
import { jumpToVideoStudyPage } from '../../session/jump-to-video-study-page';
import { LearnData } from '../../session/learn-data';
import { VideoPageLoadingVocId } from '../video-page-loading-voc-id';

/** The word from the lock screen. While a book is being studied, its button for more words opens a study session. */
export class LockScreenWord extends VideoPageLoadingVocId {
  protected override async nextPage(): Promise<void> {
    AppLogUtil.onEventV3('click_button', { content: 'words_video_detail', button_type: 'study_more' });
    if (LearnData.instance.getDailyVocPackage()?.pack?.userPackStatus === BookStatus.studying) {
      await jumpToVideoStudyPage(this, true, 'words_video_detail', { isForceRefreshData: true });
    } else {
      KivoRouter.navigatorBackToHome(this, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
    }
  }
}
