import { AppLogUtil } from '~/host/app-log';
import { KivoRouter } from '~/kit/router/kivo-router';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { ENTRY_FROM_MINE, gotoReview } from '../session/review-entry';
import { FootEntry } from './foot-entry';
import { describeSort } from './sort-options';
import { VocabularyListPageType } from './vocabulary-list-defines';
import type { WordSource } from './word-source';

const { learned, not_learned, new_words_book } = VocabularyListPageType;

export interface ListFootProps {
  words: WordSource;
  type: VocabularyListPageType;
  reviewLogEntryFrom?: string | undefined;
  onLearn?: ((isRelearn: boolean, options: { mainLearnLogEntryFrom: string }) => void) | undefined;
}

/** The button below a word list. The new-words book leads to its review, an empty list to learning. */
export class ListFoot extends StatefulWidget<ListFootProps> {
  private _isExposureLogged = false;

  private get _logName(): string {
    const { type, reviewLogEntryFrom } = this.props;
    if (type === learned) return 'learned_tab';
    if (type === not_learned) return 'unlearn_tab';
    return reviewLogEntryFrom === ENTRY_FROM_MINE ? 'new_words_book_page' : 'new_words_book_tab';
  }

  private readonly _learn = () => {
    const { type, onLearn } = this.props;
    onLearn?.(type === not_learned, { mainLearnLogEntryFrom: this._logName });
  };

  private readonly _review = () => {
    const { words, type, reviewLogEntryFrom = '' } = this.props;
    const page = routeOf(this);
    return this.act(async () => {
      if (!(await KivoRouter.checkLogin(this, 'review_entry')) || !this.mounted || !page?.isActive) return;
      AppLogUtil.onEventV3('click_button', {
        button_type: 'new_words_book_review',
        position: reviewLogEntryFrom,
        sorting_rules: describeSort(words.sortType, type).rule,
        status: words.remainCount ? 'to_review' : 'finish_review',
      });
      await gotoReview(this, reviewLogEntryFrom, { navigatorType: 'push' });
    });
  };

  private _logExposure() {
    if (this._isExposureLogged) return;
    this._isExposureLogged = true;
    AppLogUtil.onEventV3('show', { button_type: 'to_learn', content: this._logName });
  }

  override build() {
    const { words, type } = this.props;
    const { isEmpty, remainCount } = words;
    if (type === new_words_book ? remainCount === undefined : !isEmpty) return null;
    this._logExposure();
    if (type !== new_words_book) {
      return <FootEntry text={type === not_learned ? '再学一遍' : '立即学习'} onPressed={this._learn} />;
    }
    return (
      <FootEntry
        remainCount={isEmpty ? 0 : remainCount}
        text={isEmpty ? '立即学习' : '立即复习'}
        onPressed={isEmpty ? this._learn : this._review}
      />
    );
  }
}
