/** Which subtitles show. Preferences keep these texts. */
export enum ScriptLanguage {
  EN = 'ScriptLanguage.EN',
  ZH_EN = 'ScriptLanguage.ZH_EN',
  NONE = 'ScriptLanguage.NONE',
}
