import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';
import type { SmartBundle } from '~/toolkit/router/smart-bundle';
import { ScriptLanguage } from '../video/script-language';
import type { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';

/** The subtitle setting of the page that the learner comes from, or else a new one with both languages. */
export function scriptNotifierOf(bundle: SmartBundle): VideoScriptLanguageNotifier {
  const given = bundle.get('video_notifier_script');
  return given instanceof ChangeNotifier
    ? (given as ChangeNotifier & VideoScriptLanguageNotifier)
    : new ValueNotifier<ScriptLanguage>(ScriptLanguage.ZH_EN);
}
