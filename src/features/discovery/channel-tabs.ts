import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';
import { PageController } from '~/toolkit/scrolling/page-controller';

/** Turns the pages of the channels, and tells of each of their movements. */
export class ChannelTabs extends ChangeNotifier {
  readonly pages = new PageController();
  /** The channel that the learner sees, or is being brought to. */
  readonly channelPageNotifier = new ValueNotifier(0);
  /**
   * The slide from one channel to another after a tap on a tab; null while there is none. The page that is left stands
   * `beside` the one that comes.
   */
  private _way: { from: number; to: number; beside: number } | null = null;

  constructor() {
    super();
    this.pages.addListener(() => this._follow());
  }

  private _follow() {
    if (!this._way) this.channelPageNotifier.value = Math.round(this.pages.page);
    this.notifyListeners();
  }

  /** Where the learner is among the tabs, between two of them as a fraction. */
  get place(): number {
    const { page } = this.pages;
    return this._way
      ? this._way.to + (this._way.from - this._way.to) * Math.min(1, Math.abs(this._way.to - page))
      : page;
  }

  /** Goes to a channel. However far it is, only two pages slide. */
  async goTo(to: number): Promise<void> {
    const from = this.channelPageNotifier.value;
    if (to === from) return;
    const way = { from, to, beside: to + Math.sign(from - to) };
    this._way = way;
    this.channelPageNotifier.value = to;
    if (way.beside !== from) this.pages.jumpToPage(way.beside);
    await this.pages.animateToPage(to);
    if (this._way !== way) return;
    this._way = null;
    this._follow();
  }

  readonly placeOf = (index: number): number => {
    const { from, beside } = this._way ?? { from: 0, beside: 0 };
    if (index === from) return beside;
    return index === beside ? from : index;
  };

  override dispose(): void {
    this.pages.dispose();
    super.dispose();
  }
}
