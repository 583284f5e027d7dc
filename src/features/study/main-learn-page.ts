import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { askToSignIn } from '~/kit/router/ask-to-sign-in';
import { ScreenUtil } from '~/kit/screen-util';
import { Timer } from '~/toolkit/clock';
import { openStudyUnit } from '../session/open-study-unit';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';
import { UnitPage } from './unit-page';

/**
 * The page of a word in a study session. If the service sends a unit of another kind, such as questions, the page for
 * that opens instead.
 */
export class MainLearnPage extends UnitPage {
  protected override readonly traceName = 'MainLearnPage';

  protected override async fetchUnit(): Promise<LoadingErrorType | null> {
    const { pager, record } = this.props;
    if (session.isSignedOut) await askToSignIn(this);
    if (session.isSignedOut) return LoadingErrorType.NO_SERVER;
    const previous = pager.records[pager.records.indexOf(record) - 1] ?? null;
    const response = await pager.prefetchHelper.loadingData(previous, (previous ?? record).nextTaskType);
    this.trace('ReqOfNextStudyUnit');
    // If the page has gone, the answer stays in `prefetchHelper`, for when it is built again.
    if (!response || !this.mounted) return LoadingErrorType.NO_SERVER;
    this.trace(`_jumpToContentPage taskType ${response.taskType}`);
    pager.prefetchHelper.clearCache();
    if (response.taskType !== 1 || !response.videoUnit) {
      const { isNewUserLanding, enterFrom, bookTitle, bookId } = pager;
      const sessionParams = { isNewUserLanding, log_enter_from: enterFrom, bookTitle, bookId };
      if (!openStudyUnit(this, response, sessionParams)) return LoadingErrorType.NO_SERVER;
      // Shows the status bar again, which a clip hides in landscape.
      Timer.run(0, ScreenUtil.showStatusBar);
      return null;
    }
    record.takeUnit(response);
    pager.updatePagerData(record, { hasMore: true });
    return null;
  }
}
