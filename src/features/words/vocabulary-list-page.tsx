import { Position, SortType } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { PageBundle } from '~/kit/router/routes';
import { KivoTabBar } from '~/kit/tab-bar';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { StatefulWidget } from '~/toolkit/widget';
import { ENTRY_FROM_BOOK, isNewWordBookReview } from '../session/review-entry';
import { studyWords } from '../session/study-words';
import { UnlearnedWords } from './unlearned-words';
import { getForgetTypeByName, getSortTypeByName, VocabularyListPageType } from './vocabulary-list-defines';
import { VocabularyListDetail } from './vocabulary-list-detail';
import styles from './vocabulary-list-page.module.css';
import { WordListFrame, type WordListNotifiers } from './word-list-frame';

const titles = ['生词本', '已学', '未学'];
const tabLogNames = ['new_words_book_tab', 'learned', 'unlearn'];

declare module '~/kit/router/routes' {
  interface Routes {
    '//vocabulary_list': { log_enter_from?: string; sort_type?: string; forget_type?: string; tab_index?: number };
  }
}

/** Three lists in tabs: the new-words book, the learned words, and those still to learn. */
export class VocabularyListPage extends StatefulWidget<{ bundle: PageBundle<'//vocabulary_list'> }> {
  private readonly _enterFrom = this.props.bundle.getString('log_enter_from');
  private readonly _sortType = getSortTypeByName(this.props.bundle.getString('sort_type'));
  private readonly _forgetType = getForgetTypeByName(this.props.bundle.getString('forget_type'));
  private readonly _pageController = this.own(
    new PageController(Math.max(0, Math.min(this.props.bundle.getInt('tab_index'), titles.length - 1))),
  );

  override initState() {
    this._logTab(this._pageController.initialPage, 'default');
  }

  private _logTab(index: number, type: 'click' | 'default') {
    const sub_tab = tabLogNames[index] ?? '';
    AppLogUtil.onEventV3('enter_sub_tab', { position: 'words_list', sub_tab, type, enter_from: this._enterFrom });
  }

  private readonly _gotoLearn = (isRelearn: boolean, { mainLearnLogEntryFrom = 'words_list' } = {}) => {
    const study = { bookOrUnit: '词书', logName: 'words_list', enterFrom: mainLearnLogEntryFrom, isRelearn } as const;
    void this.act(() => studyWords(this, study));
  };

  private readonly _goHome = () => {
    KivoRouter.navigatorBackToHome(this, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
    return false;
  };

  private _buildTab(index: number, notifiers: WordListNotifiers) {
    const { new_words_book, learned } = VocabularyListPageType;
    const commonProps = { ...notifiers, learnButtonCallback: this._gotoLearn };
    if (index === 0) {
      return (
        <VocabularyListDetail
          {...commonProps}
          config={{ type: new_words_book, sortType: SortType.TimeDesc, forgetType: Position.Nothing }}
          supportSwipeToEdit
          // From this value, the review knows that it is one of the new-words book. Any other value is replaced.
          reviewLogEntryFrom={isNewWordBookReview(this._enterFrom) ? this._enterFrom : ENTRY_FROM_BOOK}
          newWordLogEntryFrom={this._enterFrom === ENTRY_FROM_BOOK ? 'book_detail_page' : 'study'}
        />
      );
    }
    if (index === 1) {
      const config = { type: learned, sortType: this._sortType, forgetType: this._forgetType };
      return <VocabularyListDetail {...commonProps} config={config} />;
    }
    return <UnlearnedWords {...commonProps} />;
  }

  override build() {
    return (
      <WillPopScope onWillPop={this._goHome}>
        <WordListFrame
          title="单词列表"
          onMeaningsToggled={(isShown) =>
            AppLogUtil.onEventV3('click_button', { button_type: isShown ? 'interpretation_on' : 'interpretation_off' })
          }
        >
          {(notifiers) => (
            <>
              <KivoTabBar
                titles={titles}
                pages={this._pageController}
                onTap={(index) => this._logTab(index, 'click')}
              />
              <div className={styles.tabs}>
                <KivoSpecialPageView
                  controller={this._pageController}
                  itemCount={titles.length}
                  itemBuilder={(index) => this._buildTab(index, notifiers)}
                  keepAlive
                />
              </div>
            </>
          )}
        </WordListFrame>
      </WillPopScope>
    );
  }
}
