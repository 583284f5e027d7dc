import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { Picture } from '~/kit/picture';
import { SearchResult, type SearchResultProps } from './search-result';
import type { SubmittedSearch } from './submitted-search';

export interface SearchOutcomeProps extends Omit<SearchResultProps, 'videoListNotifier'> {
  search: SubmittedSearch;
}

/** What a search has found, or why it hasn't found anything. */
export function SearchOutcome({ search, ...result }: SearchOutcomeProps) {
  const { state, videoListNotifier, retry } = search;
  if (state === 'loading') return <LoadingBar initialShow />;
  if (state === 'failed') {
    const { errorType = LoadingErrorType.NO_SERVER, errorTitle } = videoListNotifier.failure ?? {};
    return <LoadingErrorDefault errorType={errorType} errorTitle={errorTitle} retryCallback={retry} />;
  }
  if (videoListNotifier.getSearchDataList().length) {
    return <SearchResult {...result} videoListNotifier={videoListNotifier} />;
  }
  return (
    <LoadingErrorDefault
      errorType={LoadingErrorType.NO_DATA}
      errorTitle="暂无搜索结果，换个关键词吧～"
      errorImage={<Picture name="empty_redeem_placeholder" width={327} height={148} fit="contain" />}
      showRetryButton={false}
    />
  );
}
