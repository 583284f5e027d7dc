import { KivoRouter } from '~/kit/router/kivo-router';
import type { BuildContext } from '~/toolkit/widget';
import { VocabularyTestConfig } from '../web/vocabulary-test-config';

/** Opens the vocabulary test, and tells whether the learner has gone through it to the result. */
export async function takeVocabularyExam(context: BuildContext, extParams: Record<string, string>): Promise<boolean> {
  const params = await VocabularyTestConfig.getVocabularyTestExamParam(extParams, { title: '' });
  const result = await KivoRouter.navigatorFadePushBySchema(context, '//webview', { params });
  return (result as { position?: unknown } | null | undefined)?.position === 'result';
}
