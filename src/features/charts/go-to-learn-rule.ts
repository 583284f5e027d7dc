import { getFullUri } from '~/data/network-config';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { BuildContext } from '~/toolkit/widget';

/** Opens the web page that explains when a word counts as known. */
export async function goToLearnRule(context: BuildContext, logEnterFrom: string): Promise<void> {
  const params = {
    url: await getFullUri('c/learn_rule_v2', {}),
    title: '单词学习规划',
    log_content: 'word_mastery',
    log_enter_from: logEnterFrom,
    enable_intercept_back_press: false,
    immersive_status_bar: '1',
    bounce_disable: '1',
    status_bar_dark_mode: '1',
    status_bar_fade_animation: '1',
    back_btn_color: 'white',
  };
  void KivoRouter.navigatorPushBySchema(context, '//webview', { params });
}
