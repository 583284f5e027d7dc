/** Which subtitles are shown. Phones keep these values as the learner's choice, so they must stay the same. */
export enum ScriptLanguage {
  EN = 'ScriptLanguage.EN',
  ZH_EN = 'ScriptLanguage.ZH_EN',
  NONE = 'ScriptLanguage.NONE',
}
