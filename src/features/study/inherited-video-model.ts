/**
 * Which layers of a word's page show. When `InheritedVideoStudyWidget` changes one of these flags, it builds all layers
 * again. The flags outlive the page's widgets, and count again when the learner comes back to the word.
 */
export class InheritedVideoModel {
  /** False while the clip plays, and while only a tip or a looked-up word holds it up. */
  isVideoPause = true;
  /** The picture that hides the clip until it plays. */
  imageCoverLayerVisible = true;
  /** The card that asks for a verdict. */
  entryVocabularyLayerVisible = true;
  /** The controls over a clip that the learner has paused, or that has failed. Otherwise, there is a thin seek bar. */
  playingToolLayerVisible = false;
  /** The bubble that shows the studied word over the seek bar while the word's sentence plays. */
  focusVocabularyLayerVisible = false;
  /** The word card, which explains the word. */
  videoCompleteLayerVisible = false;
  repeatTipsLayerVisible = false;
  /** The page has no card that asks for a verdict, or no longer has it. */
  hideEntryLayer = false;
  /** Whether the word card still has to say the word by itself, as it does whenever the learner comes to the page. */
  pageActive = true;

  /** Shows the word card, in place of the card that asks for a verdict and of the clip. */
  showWordCard(): void {
    this.hideEntryLayer = true;
    this.videoCompleteLayerVisible = true;
    this.entryVocabularyLayerVisible = false;
  }
}
