import { getFullUri } from '~/data/network-config';
import type { BuildContext } from '~/toolkit/widget';
import { KivoRouter } from './router/kivo-router';
import type { Routes } from './router/routes';

/** Opens the web page that explains when words are reviewed. */
export function goToLearnRule(context: BuildContext, logEnterFrom: string): Promise<void> {
  return openStudyPage(context, 'c/learn_rule_v2', {
    title: '单词学习规划',
    log_content: 'word_mastery',
    log_enter_from: logEnterFrom,
    status_bar_dark_mode: '1',
    back_btn_color: 'white',
  });
}

/** Opens the web page about the ideas behind the teaching. */
export function goToAbout(context: BuildContext, logEnterFrom: string): Promise<void> {
  return openStudyPage(context, 'c/design_philosophy', {
    title: '知岚设计理念',
    log_content: 'teaching_idea',
    log_enter_from: logEnterFrom,
    status_bar_dark_mode: '0',
    back_btn_color: 'black',
  });
}

export async function goToScholarshipRules(context: BuildContext, title = '奖学金活动细则'): Promise<void> {
  const url = await getFullUri('/c/exchange_tips');
  void KivoRouter.navigatorPushBySchema(context, '//webview', { params: { url, title } });
}

async function openStudyPage(
  context: BuildContext,
  path: string,
  pageLook: Partial<Routes['//webview']>,
): Promise<void> {
  const params: Routes['//webview'] = {
    ...pageLook,
    url: await getFullUri(path, {}),
    enable_intercept_back_press: false,
    immersive_status_bar: '1',
    bounce_disable: '1',
    status_bar_fade_animation: '1',
  };
  void KivoRouter.navigatorPushBySchema(context, '//webview', { params });
}
