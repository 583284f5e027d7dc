import type { RouteParams } from '~/toolkit/router/uri-util';
import { WebUtil } from './web-util';

type Params = Record<string, unknown>;

/** What "//webview" needs for a page of the vocabulary test: its address, with `extParams` in it, and its looks. */
const paramsFor =
  (path: string, looks: Record<string, string>) =>
  async (extParams: Params, routeParams: RouteParams = {}): Promise<RouteParams> =>
    Object.assign(routeParams, { url: await WebUtil.buildFullUrl(path, extParams), ...looks });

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
