import { SpKeys } from '~/data/sp-keys';
import type { SmartBundle } from '~/toolkit/router/smart-bundle';
import { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';

/** The subtitles of the page that the learner comes from, or else those that they chose last for a list of clips. */
export function scriptNotifierOf(bundle: SmartBundle): VideoScriptLanguageNotifier {
  const given = bundle.get('video_notifier_script');
  return given instanceof VideoScriptLanguageNotifier
    ? given
    : new VideoScriptLanguageNotifier(SpKeys.scriptLanguageDiscover);
}
