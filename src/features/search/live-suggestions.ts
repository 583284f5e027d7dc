import type { ExplainVocs, VocMeta } from '~/data/messages';
import { service } from '~/data/service';
import { load } from '~/kit/pages/load';
import { pressTime } from '~/kit/pressed-row';
import { delay, Timer } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';
import { Signal } from '~/toolkit/signal';

/** Milliseconds without typing after which the service is asked for suggestions. */
const typingPause = 200;
/** The length up to which a text gets suggestions. A longer one is mostly a sentence, or a nearly complete word. */
const longestInput = 8;
/**
 * Milliseconds from the end of a touch on the suggestions until newer ones may replace them. By then, the row that was
 * tapped is chosen.
 */
const choiceTime = 2 * pressTime;

enum SuggestionMark {
  WORDS = 0,
  EXPLAINS = 1,
}

/** The service's suggestions while a text is being typed: English words, or Chinese meanings with their words. */
export class LiveSuggestions extends ChangeNotifier {
  wordSuggestions: readonly VocMeta[] = [];
  explainSuggestions: readonly ExplainVocs[] = [];
  private _lastInput = '';
  private readonly _idleTimer = new Timer(typingPause, () => void this._loadSuggestSearch());
  /** The last request. Null once the learner has typed on or searched: its answer then no longer counts. */
  private _request: unknown = null;
  private _fingerLift = new Signal();
  /** Settles when newer suggestions may replace those that were touched. */
  private _choiceEnd = Promise.resolve();

  get isEmpty(): boolean {
    return !this.wordSuggestions.length && !this.explainSuggestions.length;
  }

  /** Takes the text of the field after each change of it. */
  disposeInput(text: string): void {
    if (text === this._lastInput) return;
    this._stopLoading(text);
    if (!text) this._clearSuggestions();
    else if (text.length <= longestInput) this._idleTimer.start();
  }

  /** Removes the suggestions, since the text is now being searched for. */
  submit(text: string): void {
    this._stopLoading(text);
    this._clearSuggestions();
  }

  /** A finger touches the suggestions. Newer ones wait until `choiceTime` after it has left. */
  hold(): void {
    this.release();
    this._fingerLift = new Signal();
    this._choiceEnd = this._fingerLift.reached.then(() => delay(choiceTime));
  }

  release(): void {
    this._fingerLift.complete();
  }

  private _stopLoading(text: string) {
    this.release();
    this._lastInput = text;
    this._idleTimer.cancel();
    this._request = null;
  }

  private _clearSuggestions() {
    if (this.isEmpty) return;
    this.wordSuggestions = [];
    this.explainSuggestions = [];
    this.notifyListeners();
  }

  /** Loads English words or Chinese meanings for the last input. If none come, earlier ones of that kind stay. */
  private async _loadSuggestSearch() {
    const request = service.SugVoc({ text: this._lastInput });
    this._request = request;
    const { data } = await load(request);
    await this._choiceEnd;
    if (!data || request !== this._request) return;
    const { mark, vocList, explainVocs } = data;
    if (mark === SuggestionMark.WORDS) {
      this.explainSuggestions = [];
      if (vocList.length) this.wordSuggestions = vocList;
    } else if (mark === SuggestionMark.EXPLAINS) {
      this.wordSuggestions = [];
      if (explainVocs.length) this.explainSuggestions = explainVocs;
    }
    this.notifyListeners();
  }

  override dispose(): void {
    this._stopLoading('');
    super.dispose();
  }
}
