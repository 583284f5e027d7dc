import type { ReactNode } from 'react';
import type { SmartBundle } from '~/toolkit/router/smart-bundle';
import type { IRouterMapping } from '~/toolkit/router/smart-router';

type PageLoader = () => Promise<(bundle: SmartBundle) => ReactNode>;

/** The pages by their route names. The code of each is loaded when it is first opened. */
const pages: Record<string, PageLoader> = {
  '//login': async () => {
    const { LoginPage } = await import('~/features/account/login-page');
    return (bundle) => <LoginPage bundle={bundle} />;
  },
  '//mobile_phone_bind': async () => {
    const { BindPhonePage } = await import('~/features/account/bind-phone-page');
    return (bundle) => <BindPhonePage bundle={bundle} />;
  },
  '//my_plan': async () => {
    const { BookPlanEntry } = await import('~/features/books/book-plan-entry');
    return (bundle) => <BookPlanEntry bundle={bundle} />;
  },
  '//vocabulary_book': async () => {
    const { MineVocabularyBookPage } = await import('~/features/words/mine-vocabulary-book-page');
    return () => <MineVocabularyBookPage />;
  },
  '//vocabulary_list': async () => {
    const { VocabularyListPage } = await import('~/features/words/vocabulary-list-page');
    return (bundle) => <VocabularyListPage bundle={bundle} />;
  },
  '//voc_package': async () => {
    const { DictionaryGallery } = await import('~/features/books/dictionary-gallery');
    return (bundle) => <DictionaryGallery bundle={bundle} />;
  },
  '//webview': async () => {
    const { KivoWebView } = await import('~/features/web/kivo-web-view');
    return (bundle) => <KivoWebView bundle={bundle} />;
  },
};

export const routeTable: IRouterMapping = {
  /** A page that can't be built from what it is given counts as one that doesn't exist. */
  async findTarget(url, bundle) {
    const load = pages[url];
    if (!load) return null;
    const build = await load();
    try {
      return build(bundle);
    } catch (error) {
      console.error(`The page ${url} can't be opened so`, error);
      return null;
    }
  },
};
