import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';
import { PageController } from '~/toolkit/scrolling/page-controller';

/** Turns the pages of the channels, and tells of each of their movements. */
export class ChannelTabs extends ChangeNotifier {
  readonly pages = new PageController();
  /** The channel that the learner sees, or is being brought to. */
  readonly channelPageNotifier = new ValueNotifier(0);
  /**
   * The slide from one channel to another after a tap on a tab; null while there is none. During the slide, the page of
   * the old channel stands at the index `oldPageAt`, right beside the new one.
   */
  private _slide: { from: number; to: number; oldPageAt: number } | null = null;

  constructor() {
    super();
    this.pages.addListener(() => this._followPages());
  }

  private _followPages() {
    if (!this._slide) this.channelPageNotifier.value = Math.round(this.pages.page);
    this.notifyListeners();
  }

  /** The index of the tab that the learner sees; a fraction while the pages slide from one tab to another. */
  get tabPosition(): number {
    const { page } = this.pages;
    return this._slide
      ? this._slide.to + (this._slide.from - this._slide.to) * Math.min(1, Math.abs(this._slide.to - page))
      : page;
  }

  /** Goes to a channel. However far it is, only two pages slide. */
  async goTo(to: number): Promise<void> {
    const from = this.channelPageNotifier.value;
    if (to === from) return;
    const slide = { from, to, oldPageAt: to + Math.sign(from - to) };
    this._slide = slide;
    this.channelPageNotifier.value = to;
    if (slide.oldPageAt !== from) this.pages.jumpToPage(slide.oldPageAt);
    await this.pages.animateToPage(to);
    if (this._slide !== slide) return;
    this._slide = null;
    this._followPages();
  }

  readonly placeOf = (index: number): number => {
    const { from, oldPageAt } = this._slide ?? { from: 0, oldPageAt: 0 };
    if (index === from) return oldPageAt;
    return index === oldPageAt ? from : index;
  };

  override dispose(): void {
    this.pages.dispose();
    super.dispose();
  }
}
