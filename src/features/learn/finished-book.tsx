import type { FinishVocPackageStat } from '~/data/messages';
import { answerOf, Refusal } from '~/data/reply';
import { KivoRouter } from '~/kit/router/kivo-router';
import { LoginInterceptModel } from '~/kit/router/login-intercept-model';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { BuildContext } from '~/toolkit/widget';
import { LearnData } from '../session/learn-data';

const creationFailed = '创建失败，请稍后重试';

/** What a learner can do whose word book is finished. */
export const FinishedBook = {
  /** Has another book made for the same interests. False if that failed, which a toast tells the learner. */
  async createSmartPlan(context: BuildContext, packId: number): Promise<boolean> {
    if (packId <= 0) {
      ToastUtil.showShortToast('词书Id为空');
      return false;
    }
    const failure = await ToastUtil.showLoadingWhile(context, requestSmartPlan(packId));
    if (failure) ToastUtil.showShortToast(failure);
    return !failure;
  },

  /** Opens the library or the plan, whichever the service names; other pages don't open from here. */
  async openNext(context: BuildContext, { schema }: FinishVocPackageStat): Promise<void> {
    const route = schema.split(':')[1] ?? '';
    if (route !== '//voc_package' && route !== '//my_plan') return;
    const loginInterceptModel = new LoginInterceptModel(true, 'study_others');
    const params = { log_enter_from: 'next_book', dictionary_first_enter: false };
    await KivoRouter.navigatorPushBySchema(context, route, {
      loginInterceptModel,
      ...(route === '//voc_package' && { params }),
    });
  },
};

/** Has the service make the book. Gives null if that worked, else a text that tells the learner why it failed. */
async function requestSmartPlan(packId: number): Promise<string | null> {
  const preparation = LearnData.instance.prepareAIBook();
  const plan = answerOf(await LearnData.instance.loadMyPackPlan(packId));
  const smartTags = plan?.vocPackageList[0]?.smartTags ?? [];
  if (!smartTags.length) return creationFailed;
  const reply = await LearnData.instance.requestCreateAIBook(smartTags, preparation);
  if (answerOf(reply)) return null;
  return (reply instanceof Refusal && reply.errNo > 0 && reply.errTips) || creationFailed;
}
