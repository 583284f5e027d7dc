import type { Routes } from '~/kit/router/routes';
import { WebUtil } from './web-util';

type Params = Record<string, unknown>;
type Looks = Partial<Routes['//webview']>;

/** The parameters of `//webview` for a page of the vocabulary test: its looks, and its address with `extParams`. */
const paramsFor =
  (path: string, looks: Looks) =>
  async (extParams: Params, routeParams: Looks = {}): Promise<Routes['//webview']> =>
    Object.assign(routeParams, { ...looks, url: await WebUtil.buildFullUrl(path, extParams) });

/** The web pages on which learners measure their vocabulary. */
export const VocabularyTestConfig = {
  getVocabularyTestWelcomeParam: paramsFor('/m/vocabulary/welcome', {
    immersive_status_bar: '1',
    bounce_disable: '1',
  }),
  getVocabularyTestExamParam: paramsFor('/m/vocabulary/exam', {
    immersive_status_bar: '0',
    back_btn_style: 'close',
    bounce_disable: '1',
  }),
  getVocabularyTestResultParam: paramsFor('/m/vocabulary/result', {
    immersive_status_bar: '1',
    back_btn_color: 'white',
    bounce_disable: '1',
  }),
};
