import type { ReactNode } from 'react';
import type { RespOfGetAdvancedResult } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { Confetti } from '../rewards/confetti';
import { type StepButton, StepButtons } from '../rewards/step-buttons';
import { ENTRY_FROM_BOOK_SUMMARY, ENTRY_FROM_CALENDAR, ENTRY_FROM_SUMMARY, gotoReview } from '../session/review-entry';
import styles from './review-summary.module.css';

export interface ReviewSummaryProps {
  result: RespOfGetAdvancedResult;
  isNewWordBookReview: boolean;
  entryFrom: string;
}

/** The `reviewMode` of a review after which nothing is left, not even words that weren't due. */
const allReviewed = 2;

/** The result of a review, with confetti, and below it the buttons that lead on. */
export abstract class ReviewSummary extends StatefulWidget<ReviewSummaryProps> {
  private _isOpeningNextReview = false;

  protected abstract buildContent(): ReactNode;

  protected get reviewType(): string {
    return this.props.isNewWordBookReview ? 'new_words_book' : 'overall';
  }

  protected getTipsText(): string {
    const { result, isNewWordBookReview } = this.props;
    if (result.hasMore) return '完成本组复习';
    if (result.reviewMode === allReviewed) return isNewWordBookReview ? '完成生词本全部复习' : '完成全部复习';
    return isNewWordBookReview ? '完成今日生词本复习' : '完成今日复习';
  }

  protected logShow(correct_rate: string, wrong_set: 'show' | 'no_show') {
    const status = this.props.result.hasMore ? 'no_finish' : 'finish';
    const { reviewType: review_type } = this;
    AppLogUtil.onEventV3('show', { content: 'review_summary', correct_rate, wrong_set, status, review_type });
  }

  private _logClick(button_type: string) {
    AppLogUtil.onEventV3('click_button', { content: 'review_summary', button_type, review_type: this.reviewType });
  }

  protected readonly backToHomepage = () => {
    const { entryFrom, isNewWordBookReview } = this.props;
    if (isNewWordBookReview || entryFrom === ENTRY_FROM_CALENDAR) routeOf(this)?.close();
    else KivoRouter.navigatorBackToHome(this, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
  };

  private readonly _takeBreak = () => {
    this._logClick('rest');
    this.backToHomepage();
  };

  /** Opens the next review in the place of this page. Another tap before it has opened does nothing. */
  private readonly _startNextReview = () => {
    if (this._isOpeningNextReview) return;
    this._isOpeningNextReview = true;
    this._logClick(this.props.result.hasMore ? 'continue_review' : 'continue_review_all');
    const entry = this.props.isNewWordBookReview ? ENTRY_FROM_BOOK_SUMMARY : ENTRY_FROM_SUMMARY;
    return gotoReview(this, entry).finally(() => {
      this._isOpeningNextReview = false;
    });
  };

  private get _steps(): StepButton[] {
    const { hasMore, reviewMode } = this.props.result;
    if (hasMore) return [{ text: '继续复习', onTap: this._startNextReview }];
    return [
      { text: '休息一下', onTap: this._takeBreak },
      { text: reviewMode === allReviewed ? '再复习一遍' : '继续复习', onTap: this._startNextReview },
    ];
  }

  override build() {
    return (
      <div className={styles.page}>
        <div className={styles.content}>
          {this.buildContent()}
          <Confetti isFalling />
        </div>
        <footer className={styles.footer}>
          <StepButtons steps={this._steps} colour="violet" fontSize={16} />
        </footer>
      </div>
    );
  }
}
