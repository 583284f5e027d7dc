import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';

/** Stands in the place of content that needs a word book, for a learner who has none. */
export function NoBook({ onOpenLibrary }: { onOpenLibrary(): void }) {
  return (
    <LoadingErrorDefault
      errorType={LoadingErrorType.NO_DATA}
      errorTitle="还没有词书，去词书库选一本吧"
      retryText="添加词书"
      retryCallback={onOpenLibrary}
    />
  );
}
