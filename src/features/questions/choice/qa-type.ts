/** What a choice asks for, as the service numbers it. */
export enum QaType {
  wordToMeaning = 1,
  meaningToWord,
  soundToMeaning,
  wordForSentence,
}
