import { Preference } from '~/data/preference';
import { ScriptLanguage } from './script-language';
import { VideoUtil } from './video-util';

/** The subtitles of the clips of one place, as the learner chose them there the last time. */
export class VideoScriptLanguageNotifier extends Preference<ScriptLanguage> {
  constructor(name: string) {
    super(name, ScriptLanguage.ZH_EN);
  }

  override get value(): ScriptLanguage {
    return VideoUtil.stringToScriptLanguage(super.value);
  }

  override set value(language: ScriptLanguage) {
    super.value = language;
  }
}
