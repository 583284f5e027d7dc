import { createRef, type ReactNode } from 'react';
import type { VocPackage } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Ticker, TickerMode } from '~/toolkit/animation/ticker';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useValue, type ValueListenable, ValueNotifier } from '~/toolkit/notifier';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { textWidth } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import styles from './dictionary-gallery.module.css';
import { DictionaryWidget } from './dictionary-widget';
import { BookStatus } from './plan-saving';
import { estimateSectionHeight, maxOffsetOf, offsetOf, sectionAt, sectionsNear } from './section-scroll';

const physics = new ClampingScrollPhysics();
const bannerHeight = 112;
const wishCellHeight = 116;
/** A rough height of the bars above the list, in pixels, which counts until the list is measured. */
const barsHeight = 85;
/** Milliseconds after a jump of the list in which scrolling doesn't change the chosen tab. */
const jumpTime = 1000;

export const myBooksTitle = '我的';

export interface GalleryListProps {
  /** The books of each section, by its title. */
  sections: ReadonlyMap<string, VocPackage[]>;
  onBook(book: VocPackage): void;
  onDelete(book: VocPackage): void;
  onBanner(): void;
  onWish(): void;
}

/** The books in their sections, under a row of tabs, which marks the section that the list shows. */
export class GalleryList extends StatefulWidget<GalleryListProps> {
  private readonly _scrollController = this.own(new ScrollController());
  private readonly _jumpTimer = this.own(new Timer(jumpTime, () => {}));
  /**
   * How many sections at the end of the list aren't built yet: at first all but two, then one less in each frame, so
   * that no frame takes long. Counted from the end, so that a new section at the top changes nothing.
   */
  private readonly _unbuiltCount = this.own(new ValueNotifier(Math.max(0, this.props.sections.size - 2)));
  private readonly _buildTicker = new Ticker((elapsed) => elapsed > 0 && this._buildNextSection(), this);
  /** The titles of the sections that have come near the screen. The covers of the others aren't fetched yet. */
  private readonly _reachedSections = this.own(new ValueNotifier<ReadonlySet<string>>(new Set()));
  private readonly _sectionsBox = createRef<HTMLDivElement>();
  /** The title of the section that the list shows, whose tab is marked. */
  private readonly _currentTitle = this.own(new ValueNotifier(''));
  private _isEditing = false;
  private _sectionHeights: number[] = [];
  private _maxOffset = 0;
  private _areHeightsMeasured = false;
  /** The height of the content before the books changed, until `_keepScrollPlace` has used it; else null. */
  private _heightBefore: number | null = null;

  override initState() {
    this._scrollController.addListener(() => this._onScroll());
    this._estimateHeights();
    this._enterSection('auto', this._titles[0]);
    this._logAIBooks();
  }

  override didMount() {
    this._buildTicker.start();
    this.own(() => this._buildTicker.stop());
  }

  override didUpdateWidget() {
    this._estimateHeights();
    this._isEditing &&= this._myBooks.length > 1;
    if (this._currentTitle.value === myBooksTitle) return;
    this._jumpTimer.start();
    this._heightBefore = this._contentHeight;
  }

  override didBuild() {
    this._keepScrollPlace();
    this._noteReachedSections();
  }

  private get _titles(): string[] {
    return [...this.props.sections.keys()];
  }

  private get _myBooks(): VocPackage[] {
    return this.props.sections.get(myBooksTitle) ?? [];
  }

  /** The picture that offers an AI book. There is none while the learner still has one to study. */
  private get _bannerPicture(): string | null {
    const aiBooks = this._myBooks.filter(({ isSmartPack }) => isSmartPack === 1);
    if (!aiBooks.length) return 'ai_book_banner';
    return aiBooks.every(({ userPackStatus }) => userPackStatus === BookStatus.completed)
      ? 'ai_book_banner_again'
      : null;
  }

  private _enterSection(type: 'auto' | 'click', sub_content = '') {
    this._currentTitle.value = sub_content;
    AppLogUtil.onEventV3('enter_sub_page', { content: 'library', sub_content, type });
  }

  private _logAIBooks() {
    const section = [...this.props.sections.values()].find(([first]) => first?.isSmartPack === 1) ?? [];
    for (const { isSmartPack, userPackStatus } of section) {
      if (isSmartPack !== 1) continue;
      const status = { [BookStatus.studying]: 'learning', [BookStatus.completed]: 'finish' }[userPackStatus];
      AppLogUtil.onEventV3('show', { content: 'library', position: 'ai_book', status: status ?? 'unlearn' });
    }
  }

  private get _contentHeight(): number {
    return this._sectionsBox.current?.parentElement?.getBoundingClientRect().height ?? 0;
  }

  /**
   * The learner's own books come and go above the others. The list then scrolls, so that the others stay in place on
   * the screen, unless the list is at its top or shows the learner's own.
   */
  private _keepScrollPlace() {
    if (this._heightBefore === null) return;
    const growth = this._contentHeight - this._heightBefore;
    this._heightBefore = null;
    const { offset, position } = this._scrollController;
    if (offset > 0) position.correctTo(offset + growth);
    else this._currentTitle.value = this._titles[0] ?? '';
  }

  private _buildNextSection() {
    this._noteReachedSections();
    if (this._unbuiltCount.value > 0) this._unbuiltCount.value--;
    else this._buildTicker.stop();
  }

  private _estimateHeights() {
    const { width, height, padding } = windowMetrics.value;
    const titleWidth = ({ title }: VocPackage) => textWidth(title, { fontSize: 12, fontWeight: 500 });
    this._sectionHeights = [...this.props.sections.values()].map((books) =>
      estimateSectionHeight(books.map(titleWidth), width),
    );
    if (this._bannerPicture) this._sectionHeights[0] = (this._sectionHeights[0] ?? 0) + bannerHeight;
    this._sectionHeights.push(wishCellHeight + padding.bottom);
    this._maxOffset = maxOffsetOf(this._sectionHeights, height - padding.top - barsHeight);
    this._areHeightsMeasured = false;
  }

  /** Takes the true heights, once all sections are drawn. */
  private _measureHeights() {
    const list = this._sectionsBox.current;
    if (this._areHeightsMeasured || !list || this._unbuiltCount.value > 0) return;
    this._areHeightsMeasured = true;
    const heights = [...list.children].map((section) => section.getBoundingClientRect().height);
    const spaceAbove = list.getBoundingClientRect().top - (list.parentElement?.getBoundingClientRect().top ?? 0);
    heights[0] = (heights[0] ?? 0) + spaceAbove;
    this._sectionHeights = [...heights, ...this._sectionHeights.slice(heights.length)];
    this._maxOffset = this._scrollController.position.maxScrollExtent;
  }

  private _noteReachedSections() {
    const near = sectionsNear(this._scrollController.offset, this._sectionHeights, windowMetrics.value.height).flatMap(
      (section) => this._titles[section] ?? [],
    );
    const reached = this._reachedSections.value;
    if (near.some((section) => !reached.has(section))) this._reachedSections.value = new Set([...reached, ...near]);
  }

  private _onScroll() {
    this._noteReachedSections();
    if (this._jumpTimer.isActive) return;
    this._measureHeights();
    const { offset } = this._scrollController;
    this._maxOffset = Math.max(this._maxOffset, offset);
    const section = this._titles[sectionAt(offset, this._sectionHeights, this._maxOffset)];
    if (section !== this._currentTitle.value) this._enterSection('click', section);
  }

  private readonly _onTabTap = (selectbook_type: string) => {
    this._jumpTimer.start();
    this._measureHeights();
    this._scrollController.jumpTo(
      offsetOf(this._titles.indexOf(selectbook_type), this._sectionHeights, this._maxOffset),
    );
    AppLogUtil.onEventV3('click_button', { content: 'library', button_type: 'select_book_type', selectbook_type });
    this._enterSection('click', selectbook_type);
  };

  private readonly _toggleEditing = () => {
    this.setState(() => {
      this._isEditing = !this._isEditing;
    });
  };

  private _onBook(book: VocPackage, isMine: boolean) {
    if (isMine && this._isEditing && !book.userPackStatus) ToastUtil.showLongToast('编辑状态不可切换');
    else this.props.onBook(book);
  }

  private _buildSection([title, books]: [string, VocPackage[]]) {
    const isMine = title === myBooksTitle;
    const gap = isMine ? 34 : 42;
    const rightPadding = isMine ? 12 : 20;
    const itemWidth = (windowMetrics.value.width - 20 - rightPadding - 2 * gap) / 3;
    const canEdit = isMine && books.some(({ userPackStatus }) => userPackStatus === BookStatus.notStudied);
    return (
      <section>
        <div className={styles.heading}>
          <h2>{title}</h2>
          {canEdit && (
            <KivoGestureDetector className={styles.edit} onTap={this._toggleEditing}>
              {this._isEditing ? '确定' : '编辑'}
            </KivoGestureDetector>
          )}
        </div>
        <div
          className={styles.books}
          style={{
            columnGap: gap,
            rowGap: isMine ? 8 : 16,
            padding: `${isMine ? 8 : 16}px ${rightPadding}px 16px 20px`,
          }}
        >
          {books.map((book) => (
            <KivoGestureDetector key={book.packageId} onTap={() => this._onBook(book, isMine)}>
              <DictionaryWidget
                package={book}
                itemWidth={itemWidth}
                isMyTab={isMine}
                isEditing={this._isEditing}
                onItemClickDeleteCallBack={this.props.onDelete}
              />
            </KivoGestureDetector>
          ))}
        </div>
      </section>
    );
  }

  override build() {
    const { sections, onBanner, onWish } = this.props;
    const banner = this._bannerPicture;
    const bannerWidth = this.follow(windowMetrics).width - 40;
    return (
      <div className={styles.library}>
        <Tabs titles={this._titles} currentTitle={this._currentTitle} onTap={this._onTabTap} />
        <KivoSingleChildScrollView className={styles.list ?? ''} controller={this._scrollController} physics={physics}>
          {banner && (
            <KivoGestureDetector className={styles.banner} aria-label={S.dialogs.makeSmartBook} onTap={onBanner}>
              <Picture name={banner} width={bannerWidth} height={(bannerWidth * 96) / 335} />
            </KivoGestureDetector>
          )}
          <div ref={this._sectionsBox}>
            {[...sections].map((section, index) => (
              <LaterSection
                key={section[0]}
                title={section[0]}
                followingCount={sections.size - 1 - index}
                height={this._sectionHeights[index] ?? 0}
                unbuiltCount={this._unbuiltCount}
                reachedSections={this._reachedSections}
              >
                {this._buildSection(section)}
              </LaterSection>
            ))}
          </div>
          <div className={styles.wishCell}>
            <h3>更多词书紧锣密鼓筹备中</h3>
            <p>告诉我们你想看哪类词书</p>
            <div className={styles.wishButton}>
              <KivoCornflowerButton text="去反馈" width={74} height={36} fontSize={14} onPressed={onWish} />
            </div>
          </div>
        </KivoSingleChildScrollView>
      </div>
    );
  }
}

interface LaterSectionProps {
  title: string;
  followingCount: number;
  /** The height of the empty box that stands in for the section until it is built. */
  height: number;
  unbuiltCount: ValueListenable<number>;
  reachedSections: ValueListenable<ReadonlySet<string>>;
  children: ReactNode;
}

function LaterSection({ title, followingCount, height, unbuiltCount, reachedSections, children }: LaterSectionProps) {
  const isBuilt = useValue(unbuiltCount) <= followingCount;
  const isReached = useValue(reachedSections).has(title);
  return isBuilt ? <TickerMode enabled={isReached}>{children}</TickerMode> : <div style={{ height }} />;
}

interface TabsProps {
  titles: string[];
  currentTitle: ValueListenable<string>;
  onTap(title: string): void;
}

/** The row of tabs. It is a component of its own, so that marking another tab doesn't draw the list again. */
function Tabs({ titles, currentTitle, onTap }: TabsProps) {
  // The current section may be gone: the learner's own disappears with its last book.
  const section = Math.max(0, titles.indexOf(useValue(currentTitle)));
  return (
    <nav
      className={styles.tabs}
      style={{ gridTemplateColumns: `repeat(${titles.length > 8 ? 5 : 4}, minmax(0, 1fr))` }}
    >
      {titles.map((title, index) => (
        <KivoGestureDetector
          key={title}
          className={index === section ? styles.current : styles.tab}
          aria-current={index === section}
          onTap={() => onTap(title)}
        >
          {title}
        </KivoGestureDetector>
      ))}
    </nav>
  );
}
