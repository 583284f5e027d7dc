import type { ReviewUnit } from '~/data/messages';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { ask } from '~/kit/dialogs/ask';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import { textWidth } from '~/toolkit/text/measure';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { jumpToVideoStudyPage } from '../session/jump-to-video-study-page';
import { LearnData } from '../session/learn-data';
import { ENTRY_FROM_STUDY, gotoReview, logReviewClickButton } from '../session/review-entry';
import styles from './review-entry-card.module.css';
import { ReviewEntryWordSwiper, reviewEntryTextWidth } from './review-entry-word-swiper';

const subTitleFontSize = 11;
const maxWords = 10;
const nothingToReview = '暂无待复习单词，快去学习吧~';

/** The `reviewMode` of a learner who has words to review. */
const toReviewMode = 1;
/** What the log calls each `reviewMode`, beginning with 0. */
const modeLogNames = ['nothing_review', 'to_review', 'finish_review'];

export interface ReviewEntryCardProps {
  reviewUnit: ReviewUnit | null | undefined;
}

/** The way to the review, with the words that are due. It fills its box; the widget around it draws the frame. */
export class ReviewEntryCard extends StatefulWidget<ReviewEntryCardProps> {
  private readonly _tryJumpToReview = async () => {
    // `page` outlives this card: a sign-in on the way builds the tab anew, for another learner.
    const page = PageOrTab.of(this);
    let unit = this.props.reviewUnit;
    if (!(await User.instance.isLogin())) {
      if (!(await KivoRouter.jumpToLoginPage(this, 'review_entry'))) return;
      unit = (await LearnData.instance.loadingStudyData())?.reviewUnit;
    }
    const mode = unit?.reviewMode ?? 0;
    logReviewClickButton(ENTRY_FROM_STUDY, modeLogNames[mode] ?? '');
    if (mode === 0) await this._offerToStudy(page);
    else void gotoReview(page, ENTRY_FROM_STUDY, { navigatorType: 'push' });
  };

  private async _offerToStudy(page: BuildContext) {
    AppLogUtil.onEventV3('notice_popup_show', { content: 'nothing_review' });
    const isWanted = await ask(page, { title: nothingToReview, positive: '去学习' });
    const button_type = isWanted ? 'to_learn' : 'cancel';
    AppLogUtil.onEventV3('click_button', { content: 'nothing_review', button_type });
    if (isWanted) void jumpToVideoStudyPage(page, false, 'nothing_review_to_learn');
  }

  override build() {
    const { tips = '', vocList = [], reviewMode } = this.props.reviewUnit ?? {};
    const fitsOneLine = textWidth(tips, { fontSize: subTitleFontSize }) < reviewEntryTextWidth();
    return (
      <KivoGestureDetector className={styles.card} onTap={this._tryJumpToReview}>
        <Picture className={styles.quotationMark} name="quotation_mark_home_review" width={35} height={25} />
        <h2 className={styles.title}>进阶复习</h2>
        {vocList.length === 0 && <p className={styles.loneTip}>{tips || nothingToReview}</p>}
        {vocList.length > 0 && tips && reviewMode === toReviewMode && (
          <p className={styles.tipWithIcon}>
            <span>{tips}</span>
            <Picture name="go_icon" width={36} height={16} />
          </p>
        )}
        {vocList.length > 0 && tips && reviewMode !== toReviewMode && <p className={styles.tip}>{tips}</p>}
        {vocList.length > 0 && (
          <div className={styles.words}>
            <ReviewEntryWordSwiper vocList={vocList.slice(0, maxWords)} vocExplainLines={fitsOneLine ? 2 : 1} />
          </div>
        )}
      </KivoGestureDetector>
    );
  }
}
