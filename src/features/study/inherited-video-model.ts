/**
 * Which layers of a page of the study run show. A page's hub changes them, so that all layers are built again together;
 * what the learner comes back to looks as it was left.
 */
export class InheritedVideoModel {
  /** The clip is paused, or has not begun. */
  isVideoPause = true;
  /** The picture that hides the clip until it plays. */
  imageCoverLayerVisible = true;
  /** The card that asks for a verdict. */
  entryVocabularyLayerVisible = true;
  /** What one can do with a clip that is paused. One that plays has a thin seek bar in its place. */
  playingToolLayerVisible = false;
  /** The bubble that points at the studied word while its sentence plays. */
  focusVocabularyLayerVisible = false;
  /** The card that explains the word after its clip. */
  videoCompleteLayerVisible = false;
  repeatTipsLayerVisible = false;
  /** The learner is done with the card that asks for a verdict. */
  hideEntryLayer = false;
  /** The word card has yet to say the word by itself, since the learner came to the page. */
  pageActive = true;

  /** Leaves the word card behind on a page that the learner goes on from. */
  showWordCard(): void {
    this.hideEntryLayer = true;
    this.videoCompleteLayerVisible = true;
    this.entryVocabularyLayerVisible = false;
  }
}
