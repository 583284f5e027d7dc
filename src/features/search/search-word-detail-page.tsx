import { AppLogUtil } from '~/host/app-log';
import { KivoBasePageState } from '~/kit/pages/base-page';
import type { PageBundle } from '~/kit/router/routes';
import { S } from '~/kit/texts';
import type { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import { scriptNotifierOf } from './script-notifier-of';
import { SearchOutcome } from './search-outcome';
import { SubmittedSearch } from './submitted-search';

declare module '~/kit/router/routes' {
  interface Routes {
    '//search_word_detail': { keyword: string; video_notifier_script?: VideoScriptLanguageNotifier };
  }
}

/** The search result for an English word, which the learner has chosen among those for a Chinese text. */
export class SearchWordDetailPage extends KivoBasePageState<{ bundle: PageBundle<'//search_word_detail'> }> {
  private readonly _search = this.own(new SubmittedSearch());
  private readonly _scriptNotifier = scriptNotifierOf(this.props.bundle);

  protected override get title(): string {
    return S.study.wordMeaning;
  }

  private readonly _submit = (word: string) => void this._search.search(word);

  override initState() {
    super.initState();
    AppLogUtil.onEventV3('enter_page', { content: 'words_video_detail', enter_from: 'chinese_to_english_result' });
    this._submit(this.props.bundle.getString('keyword'));
  }

  protected override buildContentWidget() {
    // The page stays empty during its first search, which begins as it opens. Later searches show a loading bar.
    const { state, videoListNotifier } = this.follow(this._search);
    if (state === 'loading' && !videoListNotifier.searchKey && !videoListNotifier.failure) return null;
    return <SearchOutcome search={this._search} scriptNotifier={this._scriptNotifier} submit={this._submit} />;
  }
}
