import type { ReactNode } from 'react';
import { ProjectModePlugin } from '~/host/project-mode';
import type { RouteName, Routes } from '~/kit/router/routes';
import { reportError } from '~/toolkit/errors';
import { isBoolean, type SmartBundle } from '~/toolkit/router/smart-bundle';
import type { IRouterMapping } from '~/toolkit/router/smart-router';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { MissingPage } from './missing-code';

type PageBuilder<Params> = (bundle: SmartBundle<Params>) => ReactNode;
type PageLoader<Params> = () => Promise<PageBuilder<Params> | undefined>;

/** The pages by their route names. The code of each is loaded when it is first needed. */
const pages: { [Name in RouteName]: PageLoader<Routes[Name]> } = {
  '//login': async () => {
    const { LoginPage } = await import('~/features/account/login-page');
    return (bundle) => <LoginPage bundle={bundle} />;
  },
  '//mobile_phone_bind': async () => {
    const { BindPhonePage } = await import('~/features/account/bind-phone-page');
    return (bundle) => <BindPhonePage bundle={bundle} />;
  },
  '//my_plan': async () => {
    const { BookPlanEntry } = await import('~/features/books/book-plan-entry');
    return (bundle) => <BookPlanEntry bundle={bundle} />;
  },
  '//video_study': async () => {
    const { VideoFirstLoading } = await import('~/features/study/video-first-loading');
    return (bundle) => <VideoFirstLoading bundle={bundle} />;
  },
  '//video_pager': async () => {
    const { studyPager } = await import('~/features/study/opened-pager');
    return studyPager;
  },
  '//exercise_main': async () => {
    const { exerciseMain } = await import('~/features/exercises/opened-exercises');
    return exerciseMain;
  },
  '//exercise_intro': async () => {
    const { exerciseIntro } = await import('~/features/exercises/opened-exercises');
    return exerciseIntro;
  },
  '//choose_review': async () => {
    const { ReviewPage } = await import('~/features/review/review-page');
    return (bundle) => <ReviewPage bundle={bundle} />;
  },
  '//exercise_review': async () => {
    const { ExerciseReviewPage } = await import('~/features/review/exercise-review');
    return (bundle) => <ExerciseReviewPage bundle={bundle} />;
  },
  '//study_completed': async () => {
    const { studyCompleted } = await import('~/features/rewards/study-completed');
    return studyCompleted;
  },
  '//learn_settings': async () => {
    const { LearnSettingsPage } = await import('~/features/study/settings/learn-settings-page');
    return (bundle) => <LearnSettingsPage entryFrom={bundle.getString('log_enter_from')} />;
  },
  '//first_complete_video': async () => {
    const { FirstCompleteVideo } = await import('~/features/study/first-completion/first-complete-video');
    // A link can't give this parameter, and so can't use up the video, which is shown only once.
    return (bundle) => <FirstCompleteVideo isNewUserLanding={bundle.require('isNewUserLanding', isBoolean)} />;
  },
  '//word_detail_page': async () => {
    const { SimpleWordDeatilPage } = await import('~/features/study/lock-screen/simple-word-detail-page');
    return (bundle) => <SimpleWordDeatilPage bundle={bundle} />;
  },
  '//word_clips': async () => {
    const { wordPager } = await import('~/features/study/opened-pager');
    return wordPager;
  },
  '//vocabulary_book': async () => {
    const { MineVocabularyBookPage } = await import('~/features/words/mine-vocabulary-book-page');
    return () => <MineVocabularyBookPage />;
  },
  '//vocabulary_list': async () => {
    const { VocabularyListPage } = await import('~/features/words/vocabulary-list-page');
    return (bundle) => <VocabularyListPage bundle={bundle} />;
  },
  '//voc_package': async () => {
    const { DictionaryGallery } = await import('~/features/books/dictionary-gallery');
    return (bundle) => <DictionaryGallery bundle={bundle} />;
  },
  '//feedback_question': async () => {
    const { FeedBackQuestion } = await import('~/features/feedback/feed-back-question');
    return () => <FeedBackQuestion />;
  },
  '//feedback': async () => {
    const { FeedBack } = await import('~/features/feedback/feed-back');
    return () => <FeedBack />;
  },
  '//wrong_content_feedback': async () => {
    const { wrongContentFeedback } = await import('~/features/feedback/wrong-content-feedback-page');
    return wrongContentFeedback;
  },
  '//ChallengeGameEntry': async () => {
    const { ChallengeGameEntry } = await import('~/features/challenge/hall/challenge-game-entry');
    return () => <ChallengeGameEntry />;
  },
  '//project_mode': async () => {
    if (!(await ProjectModePlugin.isProjectMode())) return undefined;
    const { ProjectMode } = await import('~/features/debug/project-mode-page');
    return () => <ProjectMode />;
  },
  '//profile': async () => {
    const { MineProfilePage } = await import('~/features/mine/mine-profile-page');
    return () => <MineProfilePage />;
  },
  '//setting': async () => {
    const { MineSettingsPage } = await import('~/features/mine/mine-settings-page');
    return () => <MineSettingsPage />;
  },
  '//lock_screen_setting': async () => {
    const { LockScreenSettingPage } = await import('~/features/mine/lock-screen-setting-page');
    return () => <LockScreenSettingPage />;
  },
  '//ai_book_intro': async () => {
    const { AIWelcomeIntroPage } = await import('~/features/first-run/ai-book/ai-welcome-intro-page');
    return (bundle) => <AIWelcomeIntroPage enterFrom={bundle.getString('log_enter_from')} />;
  },
  '//attendance': async () => {
    const { Attendance } = await import('~/features/calendar/attendance');
    return () => <Attendance />;
  },
  '//my_study_data': async () => {
    const { MineStudyDataPage } = await import('~/features/charts/mine-study-data-page');
    return (bundle) => <MineStudyDataPage enterFrom={bundle.getString('log_enter_from')} />;
  },
  '//my_team': async () => {
    const { MyTeamPage } = await import('~/features/teams/my-team-page');
    return (bundle) => <MyTeamPage bundle={bundle} />;
  },
  '//my_team_info': async () => {
    const { MyTeamInfoPage } = await import('~/features/teams/my-team-info-page');
    return () => <MyTeamInfoPage />;
  },
  '//my_team_manager': async () => {
    const { MyTeamManagerPage } = await import('~/features/teams/my-team-manager-page');
    return (bundle) => <MyTeamManagerPage bundle={bundle} />;
  },
  '//team_square': async () => {
    const { TeamSquarePage } = await import('~/features/teams/team-square-page');
    return () => <TeamSquarePage />;
  },
  '//search': async () => {
    const { SearchPage } = await import('~/features/search/search-page');
    return (bundle) => <SearchPage bundle={bundle} />;
  },
  '//search_word_detail': async () => {
    const { SearchWordDetailPage } = await import('~/features/search/search-word-detail-page');
    return (bundle) => <SearchWordDetailPage bundle={bundle} />;
  },
  '//coin_withdrawal': async () => {
    const { MyCoinWithdrawalPage } = await import('~/features/coins/my-coin-withdrawal-page');
    return (bundle) => <MyCoinWithdrawalPage bundle={bundle} />;
  },
  '//coin_product_redeem': async () => {
    const { CoinProductRedeemPage } = await import('~/features/coins/coin-product-redeem-page');
    return (bundle) => <CoinProductRedeemPage bundle={bundle} />;
  },
  '//root_sell_page': async () => {
    const { RootSellPage } = await import('~/features/coins/root-sell-page');
    return (bundle) => <RootSellPage bundle={bundle} />;
  },
  '//my_redeem': async () => {
    const { MyRedeemPage } = await import('~/features/coins/my-redeem-page');
    return () => <MyRedeemPage />;
  },
  '//my_coin_detail': async () => {
    const { MyCoinDetailPage } = await import('~/features/coins/my-coin-detail-page');
    return () => <MyCoinDetailPage />;
  },
  '//invite_code': async () => {
    const { InviteCodePage } = await import('~/features/invites/invite-code-page');
    return (bundle) => <InviteCodePage bundle={bundle} />;
  },
  '//webview': async () => {
    const { KivoWebView } = await import('~/features/web/kivo-web-view');
    return (bundle) => <KivoWebView bundle={bundle} />;
  },
};

/** The pages whose code is loaded. They open at once, while a second `import()` would wait for the browser. */
const loadedPages = new Map<string, PageBuilder<RouteParams>>();

async function loadPage(url: string): Promise<PageBuilder<RouteParams> | undefined> {
  const loaders: Record<string, PageLoader<RouteParams> | undefined> = pages;
  const page = loadedPages.get(url) ?? (await loaders[url]?.());
  if (page) loadedPages.set(url, page);
  return page;
}

export const routeTable: IRouterMapping = {
  prepare: (url) => void loadPage(url).catch(() => {}),

  /** Gives null if the page can't be built from these parameters, as for a page that doesn't exist. */
  async findTarget(url, bundle) {
    let build: PageBuilder<RouteParams> | undefined;
    try {
      build = await loadPage(url);
    } catch (error) {
      reportError(error, 'uncaught');
      return <MissingPage />;
    }
    if (!build) return null;
    try {
      return build(bundle);
    } catch (error) {
      console.error(`The page ${url} can't be opened so`, error);
      return null;
    }
  },
};
