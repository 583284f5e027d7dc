import { type PackUnit, Position, SortType, type VocPackage } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { KivoTabBar } from '~/kit/tab-bar';
import { NestedScrollView, NestedTab } from '~/toolkit/scrolling/nested-scroll-view';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { LearnData } from '../session/learn-data';
import { ENTRY_FROM_UNIT } from '../session/review-entry';
import { studyWords } from '../session/study-words';
import { VocabularyAIUnlearnedWidget } from '../words/vocabulary-ai-unlearned';
import { VocabularyListPageType } from '../words/vocabulary-list-defines';
import { VocabularyListDetail } from '../words/vocabulary-list-detail';
import { WordListFrame, type WordListNotifiers } from '../words/word-list-frame';
import styles from './study-book-unit-page.module.css';
import { UnitStatus } from './units';

const { learned, not_learned, new_words_book } = VocabularyListPageType;

const tabs = {
  [learned]: { title: '已学', sub_tab: 'learned', sortType: SortType.TimeDesc },
  [not_learned]: { title: '未学', sub_tab: 'unlearn', sortType: SortType.Alpha },
  [new_words_book]: { title: '生词本', sub_tab: 'new_words_book_tab', sortType: SortType.TimeDesc },
};

export interface StudyBookUnitPageProps {
  /** The book that the unit belongs to, which need not be the one studied now. */
  vocPackage: VocPackage;
  /** The unit, as the opening page has loaded it. */
  packUnit: PackUnit;
  /** Whether the book has a list of words not yet learned. */
  showUnlearned: boolean;
}

/** A unit of a word book: how far it is learned, and its words. */
export class StudyBookUnitPage extends LifecycleState<StudyBookUnitPageProps> {
  private readonly _loader = this.own(
    new Loader(() => this._loadUnit(), this, [serviceChanges.books, serviceChanges.words]),
  );
  private readonly _tabTypes = this.props.showUnlearned
    ? [learned, not_learned, new_words_book]
    : [learned, new_words_book];
  private readonly _pages = this.own(new PageController());
  private _activeIndex = 0;

  override initState() {
    super.initState();
    this._loader.takeData(this.props.packUnit);
    AppLogUtil.onEventV3('enter_page', { content: 'words_list', enter_from: 'book_detail_page' });
    this._logTab(0, 'default');
  }

  private async _loadUnit(): Promise<PackUnit | null> {
    const { vocPackage, packUnit } = this.props;
    const answer = answerOf(await service.GetMyPackPlan({ packId: vocPackage.packageId }));
    return answer?.packUnitList.find(({ id }) => id === packUnit.id) ?? null;
  }

  private get _unit(): PackUnit {
    return this._loader.data ?? this.props.packUnit;
  }

  private _logTab(index: number, type: 'click' | 'default') {
    const { sub_tab } = tabs[this._tabTypes[index] ?? learned];
    AppLogUtil.onEventV3('enter_sub_tab', { position: 'words_list', sub_tab, type, enter_from: ENTRY_FROM_UNIT });
  }

  private readonly _gotoLearn = (isRelearn: boolean, { mainLearnLogEntryFrom = 'book_detail_page' } = {}) => {
    const { vocPackage } = this.props;
    const { id, status } = this._unit;
    const isNextUnit = status === UnitStatus.learning && LearnData.instance.isBeingStudied(vocPackage);
    void this.act(() =>
      studyWords(this, {
        bookOrUnit: '单元',
        logName: 'book_detail_page',
        enterFrom: mainLearnLogEntryFrom,
        isRelearn,
        relearnUnitId: id,
        forceToLearnUnitId: isNextUnit ? 0 : id,
        vocPackage,
      }),
    );
  };

  private _buildHeader() {
    const { name, status, learnedCount, vocCount } = this._unit;
    const isFinished = status === UnitStatus.finished;
    return (
      <div className={styles.unit}>
        <Picture name="study_unit_bottom_left" width={44} height={38} className={styles.bottomLeft} />
        <Picture name="study_unit_top_right" width={58} height={44} className={styles.topRight} />
        <div className={styles.facts}>
          <h2>
            <span>{name}</span>
            {status === UnitStatus.learning && <em>正在学</em>}
          </h2>
          <p>
            <span className={styles.track}>
              <span style={{ width: `${vocCount ? (learnedCount / vocCount) * 100 : 0}%` }} />
            </span>
            {learnedCount}/{vocCount}
          </p>
        </div>
        <KivoCornflowerButton
          text={isFinished ? '再学一遍' : '去学习'}
          width={isFinished ? 88 : 74}
          height={32}
          fontSize={14}
          backgroundColor="#fff"
          textColor="var(--accent)"
          onPressed={() => this._gotoLearn(isFinished)}
        />
      </div>
    );
  }

  private _buildTab(index: number, notifiers: WordListNotifiers) {
    const type = this._tabTypes[index] ?? learned;
    const { vocPackage, packUnit } = this.props;
    if (type === not_learned && vocPackage.isSmartPack === 1) {
      return (
        <div className={styles.belowTabs}>
          <VocabularyAIUnlearnedWidget />
        </div>
      );
    }
    const { sortType } = tabs[type];
    const isNewWords = type === new_words_book;
    return (
      <NestedTab index={index}>
        <VocabularyListDetail
          {...notifiers}
          config={{ type, sortType, forgetType: Position.Nothing, packId: vocPackage.packageId, unitId: packUnit.id }}
          learnButtonCallback={this._gotoLearn}
          supportSwipeToEdit={isNewWords}
          {...(isNewWords && { reviewLogEntryFrom: ENTRY_FROM_UNIT, newWordLogEntryFrom: 'book_detail_page' })}
        />
      </NestedTab>
    );
  }

  override build() {
    this.follow(this._loader);
    const tabBar = (
      <KivoTabBar
        titles={this._tabTypes.map((type) => tabs[type].title)}
        pages={this._pages}
        onTap={(index) => this._logTab(index, 'click')}
      />
    );
    return (
      <WordListFrame title={`${this.props.packUnit.name} 单词列表`}>
        {(notifiers) => (
          <NestedScrollView
            header={this._buildHeader()}
            headerHeight={126}
            pinned={tabBar}
            pinnedHeight={40}
            activeIndex={this._activeIndex}
          >
            <KivoSpecialPageView
              controller={this._pages}
              itemCount={this._tabTypes.length}
              itemBuilder={(index) => this._buildTab(index, notifiers)}
              onPageChanged={(index) =>
                this.setState(() => {
                  this._activeIndex = index;
                })
              }
              keepAlive
            />
          </NestedScrollView>
        )}
      </WordListFrame>
    );
  }
}
