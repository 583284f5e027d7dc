import { KivoRouter } from '~/kit/router/kivo-router';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import type { BuildContext } from '~/toolkit/widget';
import { VocabularyTestConfig } from '../web/vocabulary-test-config';

/** Opens the vocabulary test, and tells whether the learner has gone through it to the result. */
export async function takeVocabularyExam(context: BuildContext, extParams: Record<string, string>): Promise<boolean> {
  const params = await VocabularyTestConfig.getVocabularyTestExamParam(extParams, { title: '' });
  const result = await KivoRouter.navigatorFadePushBySchema(context, '//webview', { params });
  // The test doesn't open if the learner has gone on to another page meanwhile. Then it opens once they are back.
  if (result === undefined && PageOrTab.hasLearnerLeft(context)) {
    return (await onceUncovered(context)) && takeVocabularyExam(context, extParams);
  }
  return (result as { position?: unknown } | null | undefined)?.position === 'result';
}
