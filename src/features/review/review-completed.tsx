import type { RespOfGetAdvancedResult } from '~/data/messages';
import { type Letter, Outbox } from '~/data/outbox';
import { service } from '~/data/service';
import { LoadingError } from '~/kit/loading/loading-error';
import type { LoadFailure } from '~/kit/pages/load';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { StatusIcons } from '~/kit/status-icons';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { CloseBar } from '../rewards/close-bar';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import { ReviewCompletedWithWrong } from './review-completed-with-wrong';
import { ReviewCompletedWithoutWrong } from './review-completed-without-wrong';
import type { ReviewSummaryProps } from './review-summary';

interface ReviewCompletedProps extends Omit<ReviewSummaryProps, 'result'> {
  /** The reports of the review's answers. The service needs them before it can give the result. */
  answers: readonly Letter<'LogVocStudy'>[];
}

/** Loads and shows the result of a review, whose page it replaces. */
export class ReviewCompleted extends KivoRequestPageState<ReviewCompletedProps, RespOfGetAdvancedResult> {
  protected override async createRequestFuture() {
    const { answers, isNewWordBookReview } = this.props;
    if (!(await Outbox.instance.deliverInOrder(answers))) return null;
    // The home page loads again, so that it shows the review by the time that the learner is back.
    learnRefreshNotifier.notifyListeners();
    return service.GetAdvancedResult({ source: isNewWordBookReview ? 1 : 0 });
  }

  protected override buildResponseWidget(result: RespOfGetAdvancedResult) {
    const Summary = result.wrongVocs.length ? ReviewCompletedWithWrong : ReviewCompletedWithoutWrong;
    return <Summary {...this.props} result={result} />;
  }

  protected override get loadingWidget() {
    return (
      <>
        {super.loadingWidget}
        <CloseBar onClose={this._onBackPressed} />
      </>
    );
  }

  protected override errorWidget({ errorType }: LoadFailure) {
    return (
      <LoadingError
        errorType={errorType}
        positiveCallback={() => this.refreshPage()}
        negativeCallback={this._onBackPressed}
      />
    );
  }

  private readonly _onBackPressed = () => {
    KivoRouter.navigatorBackToHome(this, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
    return false;
  };

  protected override build() {
    return (
      <WillPopScope onWillPop={this._onBackPressed}>
        <StatusIcons color="light" />
        <KivoScaffold backgroundColor="var(--night)" body={this.buildContentWidget()} />
      </WillPopScope>
    );
  }
}
