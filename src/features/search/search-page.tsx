import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import type { PageBundle } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { targetPlatform } from '~/toolkit/platform';
import { ListView } from '~/toolkit/scrolling/list-view';
import { FocusNode, TextEditingController, TextField } from '~/toolkit/text/text-field';
import { windowMetrics } from '~/toolkit/window';
import type { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import { LettersBeingComposed } from './letters-being-composed';
import { LiveSuggestions } from './live-suggestions';
import { scriptNotifierOf } from './script-notifier-of';
import { SearchInitialize } from './search-initialize';
import { SearchOutcome } from './search-outcome';
import styles from './search-page.module.css';
import { SearchRawKeyboardListener } from './search-raw-keyboard-listener';
import { SubmittedSearch } from './submitted-search';
import { ExplainSuggestCellWidget, WordSuggestCellWidget } from './suggest-cells';

const tag = 'SearchPage';

/** Milliseconds until the page is there. A text that it was opened with is searched for only then. */
const openingTime = 200;
/** The service takes shorter texts only. */
const lengthLimit = 2000;
/** Milliseconds after the keyboard has closed in which a back key may still be the one that closed it. */
const backKeyDelay = 200;
const rowHeight = 48;

/** Shared by all search pages, since it remembers whether the last letters became Chinese. */
const composition = new LettersBeingComposed();

const isKeyboardUp = () => windowMetrics.value.viewInsets.bottom > 0;

/** The text without spaces around it, or an empty one if it is too long to be searched for. */
function searchableText(text: string): string {
  const trimmed = text.trim();
  return trimmed.length < lengthLimit ? trimmed : '';
}

declare module '~/kit/router/routes' {
  interface Routes {
    '//search': {
      log_enter_from?: string;
      search_key_word?: string;
      video_notifier_script?: VideoScriptLanguageNotifier;
    };
  }
}

/** Finds words, translations and clips for what the learner types. */
export class SearchPage extends LifecycleState<{ bundle: PageBundle<'//search'> }> {
  private readonly _logEnterFrom = this.props.bundle.getString('log_enter_from');
  private readonly _searchKeyWord = this.props.bundle.getString('search_key_word');
  private readonly _scriptNotifier = scriptNotifierOf(this.props.bundle);
  private readonly _textController = this.own(new TextEditingController());
  private readonly _focusNode = new FocusNode();
  private readonly _suggestions = this.own(new LiveSuggestions());
  private readonly _search = this.own(new SubmittedSearch(this._logEnterFrom));
  private _showClear = false;
  private _keyboardHiddenAt = Number.NEGATIVE_INFINITY;

  override initState() {
    super.initState();
    this._textController.addListener(() => this._textNotifierListener());
    this.own(
      windowMetrics.subscribe(() => {
        if (!isKeyboardUp()) this._keyboardHiddenAt = performance.now();
      }),
    );
    AppLogUtil.onEventV3('click_button', { button_type: 'search', enter_from: this._logEnterFrom });
    if (this._searchKeyWord) this.own(Timer.run(openingTime, () => this._submit(this._searchKeyWord)));
  }

  override didPushNext() {
    Alog.debug(tag, 'another page covers the search');
  }

  override didPopNext() {
    Alog.debug(tag, 'the search is on top again');
  }

  /** While the learner edits the text, the result of the last search is kept, until the field is empty. */
  private _textNotifierListener() {
    const text = this._textController.value;
    this._suggestions.disposeInput(searchableText(text));
    if (!text) this._search.clear();
    if (this._showClear === Boolean(text)) return;
    this.setState(() => {
      this._showClear = Boolean(text);
    });
  }

  private readonly _submit = (typed: string) => {
    const text = searchableText(typed);
    if (text) {
      this._suggestions.submit(text);
      this._textController.value = text;
      void this._search.search(text);
    } else {
      ToastUtil.showShortToast('请输入正确的搜索内容');
    }
    AppLogUtil.onEventV3('click_button', { button_type: 'search_confirm' });
    this._focusNode.unfocus();
  };

  /** Searches for the text in the field. Letters that are still being composed count once the field loses the focus. */
  private readonly _submitInput = () => {
    this._focusNode.unfocus();
    this._submit(this._textController.value);
  };

  private readonly _clearInput = () => {
    this._focusNode.unfocus();
    this._textController.value = '';
    this._focusNode.requestFocus();
  };

  /**
   * A finger touches the page below the field: keeps the suggestions as they are. The field loses the focus first,
   * because that may still change its text, and a change would end the hold.
   */
  private readonly _onTouch = () => {
    this._focusNode.unfocus();
    this._suggestions.hold();
  };

  private readonly _onLift = () => this._suggestions.release();

  /** The back key closes the page even while the keyboard is up, which would else take the key for itself. */
  private readonly _onKeyboard = (event: KeyboardEvent) => {
    if (event.key !== 'GoBack' || targetPlatform() !== 'android') return;
    const hiddenFor = performance.now() - this._keyboardHiddenAt;
    Alog.debug(tag, `back key, keyboard ${isKeyboardUp() ? 'up' : `hidden for ${Math.round(hiddenFor)} ms`}`);
    if (!this.isInFront || (!isKeyboardUp() && hiddenFor >= backKeyDelay)) return;
    // Otherwise the phone itself would go back, too, and close another page.
    event.preventDefault();
    this._exitPage('click_bottom');
  };

  private _exitPage(type: string) {
    this._logStayPage(type);
    this._focusNode.unfocus();
    routeOf(this)?.close();
  }

  private _logStayPage(type: string) {
    AppLogUtil.onEventV3('stay_page', { content: 'search', os: targetPlatform(), type });
  }

  private readonly _onWillPop = () => {
    this._logStayPage('slide');
    return true;
  };

  override build() {
    this.follow(this._suggestions);
    this.follow(this._search);
    const page = (
      <WillPopScope onWillPop={this._onWillPop}>
        <SearchRawKeyboardListener className={styles.page} onKey={this._onKeyboard}>
          {this._buildHeader()}
          <div
            className={styles.body}
            onPointerDown={this._onTouch}
            onPointerUp={this._onLift}
            onPointerCancel={this._onLift}
          >
            {this._buildBody()}
          </div>
        </SearchRawKeyboardListener>
      </WillPopScope>
    );
    return <KivoScaffold resizeToAvoidBottomInset={false} body={page} />;
  }

  private _buildHeader() {
    const isAndroid = targetPlatform() === 'android';
    const exit = () => this._exitPage('click_upper');
    return (
      <header className={isAndroid ? styles.androidHeader : styles.header}>
        {isAndroid && (
          <KivoGestureDetector className={styles.back} aria-label={S.failure.back} onTap={exit}>
            <Picture name="back_arr_black" width={28} height={28} />
          </KivoGestureDetector>
        )}
        <div className={styles.box}>
          <Picture name="search_light" width={28} height={28} />
          <TextField
            controller={this._textController}
            focusNode={this._focusNode}
            composition={composition}
            autofocus={!this._searchKeyWord}
            placeholder={S.discovery.searchHint}
            enterKeyHint="search"
            onSubmitted={this._submitInput}
          />
          {this._showClear && (
            <KivoGestureDetector className={styles.clear} aria-label="清除" onTap={this._clearInput}>
              <Picture name="search_input_cancel" width={16} height={16} />
            </KivoGestureDetector>
          )}
        </div>
        <KivoGestureDetector className={styles.action} onTap={isAndroid ? this._submitInput : exit}>
          {isAndroid ? '搜索' : S.cancel}
        </KivoGestureDetector>
      </header>
    );
  }

  private _buildBody() {
    if (!this._suggestions.isEmpty) return this._buildSuggestions();
    if (this._search.state === 'none') {
      return <SearchInitialize onItemClickCallBack={this._submit} entryFrom={this._logEnterFrom} />;
    }
    return <SearchOutcome search={this._search} scriptNotifier={this._scriptNotifier} submit={this._submit} />;
  }

  private _buildSuggestions() {
    const { wordSuggestions, explainSuggestions } = this._suggestions;
    const rows = [
      ...wordSuggestions.map(({ vocabulary, primaryExplains }) => (
        <WordSuggestCellWidget
          key={vocabulary}
          vocabulary={vocabulary}
          explains={primaryExplains}
          onTap={() => this._submit(vocabulary)}
        />
      )),
      ...explainSuggestions.map(({ explain, voc }) => (
        <ExplainSuggestCellWidget key={explain} explain={explain} vocs={voc} onTap={() => this._submit(explain)} />
      )),
    ];
    // The key is the first suggestion, so a list that begins with another one starts at its top.
    const key = rows[0]?.key;
    return (
      <ListView
        key={key}
        itemCount={rows.length}
        itemExtent={() => rowHeight}
        itemBuilder={(index) => rows[index]}
        padding="0 0 var(--safe-bottom)"
      />
    );
  }
}
