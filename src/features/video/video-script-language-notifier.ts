import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import type { ValueListenable } from '~/toolkit/notifier';
import { ScriptLanguage } from './script-language';

/** The learner's choice of subtitles for one part of the client, such as studying or the discovery page. */
export interface VideoScriptLanguageNotifier extends ValueListenable<ScriptLanguage> {
  value: ScriptLanguage;
}

const languages = Object.values(ScriptLanguage);

export const scriptLanguage = new Preference(SpKeys.scriptLanguage, ScriptLanguage.ZH_EN, 'phone', languages);
export const scriptLanguageDiscover = new Preference(
  SpKeys.scriptLanguageDiscover,
  ScriptLanguage.ZH_EN,
  'phone',
  languages,
);
