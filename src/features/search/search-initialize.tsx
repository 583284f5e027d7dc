import type { ReactNode } from 'react';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { StringUtil } from '~/data/string-util';
import { AppLogUtil } from '~/host/app-log';
import { ask } from '~/kit/dialogs/ask';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { ChoiceRow } from './choice-row';
import { nextBatch, type RecommendEntity } from './recommend-entity';
import { SearchHistory } from './search-history';
import styles from './search-initialize.module.css';

export interface SearchInitializeProps {
  onItemClickCallBack(text: string): void;
  entryFrom: string;
}

/** How many of the last searches aren't offered as guesses. */
const excludedSearches = 10;
/** Milliseconds that the history waits for the guesses, which stand above it. */
const guessesTimeout = 600;

/** Before anything is typed: what the learner may want to look up, and what they have looked up. */
export class SearchInitialize extends LifecycleState<SearchInitializeProps> {
  private readonly _guessesLoader = this.own(new Loader(() => service.GuessSearch(), this, [serviceChanges.words]));
  /** Newer guesses that load in the background don't take the place of these. */
  private _shownGuesses: RecommendEntity[] = [];
  private readonly _guessesTimer = this.own(new Timer(guessesTimeout, () => this.setState()));

  override initState() {
    super.initState();
    this._guessesLoader.addListener(() => this.setState(() => this._takeGuesses()));
    void this._guessesLoader.load();
  }

  private get _areGuessesComing(): boolean {
    return !this._guessesLoader.data && !this._guessesLoader.failure;
  }

  private _takeGuesses() {
    if (this._areGuessesComing) {
      // Removes guesses that are still on the screen: they are those of another learner.
      this._shownGuesses = [];
      this._guessesTimer.start();
    } else if (!this._shownGuesses.length) {
      this._switchSelectRecommend();
    }
  }

  /** The newest first. */
  private get _history(): string[] {
    return [...SearchHistory.entries.value].reverse();
  }

  private _log(button_type: string) {
    AppLogUtil.onEventV3('click_button', { content: 'search', enter_from: this.props.entryFrom, button_type });
  }

  private _switchSelectRecommend() {
    const guesses =
      this._guessesLoader.data?.texts.map((recommendText, position) => ({ position, recommendText })) ?? [];
    const searchedTexts = this._history
      .slice(0, excludedSearches)
      .map((entry) => StringUtil.getAnalysisStringList(entry)?.[0] ?? '');
    const batch = nextBatch(guesses, this._shownGuesses, searchedTexts);
    if (batch.length) this._shownGuesses = batch;
  }

  private readonly _showOtherGuesses = () => {
    this.setState(() => this._switchSelectRecommend());
    this._log('change_guess_search');
  };

  private readonly _clearHistory = () =>
    this.act(async () => {
      const question = { title: '确定清空查询历史吗？', positive: '确定', barrierDismissible: true };
      if (!(await ask(this, question))) return;
      this._log('clear_search_history');
      SearchHistory.entries.value = [];
    });

  private _searchFor(text: string, button: string) {
    this._log(button);
    this.props.onItemClickCallBack(text);
  }

  override build() {
    this.follow(SearchHistory.entries);
    if (this._areGuessesComing && this._guessesTimer.isActive) return null;
    return (
      <KivoSingleChildScrollView className={styles.view ?? ''}>
        <div className={styles.content}>
          {this._shownGuesses.length > 0 && this._buildGuesses()}
          {this._history.length > 0 && this._buildHistory()}
        </div>
      </KivoSingleChildScrollView>
    );
  }

  private _buildGuesses() {
    return (
      <Block title="近期学习" action="换一批" onAction={this._showOtherGuesses}>
        <div className={styles.chips}>
          {this._shownGuesses.map(({ position, recommendText }) => (
            <KivoGestureDetector
              key={position}
              className={styles.chip}
              onTap={() => this._searchFor(recommendText, 'guess_search_vocabulary')}
            >
              {recommendText}
            </KivoGestureDetector>
          ))}
        </div>
      </Block>
    );
  }

  private _buildHistory() {
    return (
      <Block title="搜索历史" action="清空历史" onAction={this._clearHistory}>
        {this._history.map((entry) => this._buildHistoryEntry(entry))}
      </Block>
    );
  }

  private _buildHistoryEntry(entry: string) {
    const [text, meaning = ''] = StringUtil.getAnalysisStringList(entry) ?? [];
    if (!text) return null;
    return (
      <SearchHistoryItemWidget
        key={text}
        text={text}
        meaning={meaning}
        onTap={() => this._searchFor(text, 'search_history_vocabulary')}
      />
    );
  }
}

interface BlockProps {
  title: string;
  action: string;
  onAction(): void;
  children: ReactNode;
}

function Block({ title, action, onAction, children }: BlockProps) {
  return (
    <section>
      <header className={styles.header}>
        <h2>{title}</h2>
        <KivoGestureDetector className={styles.action} onTap={onAction}>
          {action}
        </KivoGestureDetector>
      </header>
      {children}
    </section>
  );
}

interface SearchHistoryItemWidgetProps {
  text: string;
  meaning: string;
  onTap(): void;
}

function SearchHistoryItemWidget(props: SearchHistoryItemWidgetProps) {
  const icon = <Picture name="search_history_icon" width={16} height={16} />;
  return <ChoiceRow {...props} className={styles.search} icon={icon} />;
}
