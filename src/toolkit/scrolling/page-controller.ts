import { type Curve, Curves } from '../animation/curves';
import { ScrollController } from './controller';

/** Turns the pages of a page view. `page` is the one that it shows, or 1.5 halfway from page 1 to page 2. */
export class PageController extends ScrollController {
  constructor(
    readonly initialPage = 0,
    /** The share of the view that a page fills. */
    readonly viewportFraction = 1,
  ) {
    super();
  }

  get page(): number {
    if (!this.hasClients || !this.position.viewportDimension) return this.initialPage;
    return this.position.pixels / this._pageExtent;
  }

  private get _pageExtent(): number {
    return this.position.viewportDimension * this.viewportFraction;
  }

  jumpToPage(page: number): void {
    if (this.hasClients) this.jumpTo(page * this._pageExtent);
  }

  animateToPage(page: number, milliseconds = 300, curve: Curve = Curves.ease): Promise<boolean> {
    if (!this.hasClients) return Promise.resolve(false);
    return this.position.animateTo(page, milliseconds, curve, () => this._pageExtent);
  }

  nextPage(milliseconds?: number, curve?: Curve): Promise<boolean> {
    return this.animateToPage(Math.round(this.page) + 1, milliseconds, curve);
  }

  previousPage(milliseconds?: number, curve?: Curve): Promise<boolean> {
    return this.animateToPage(Math.round(this.page) - 1, milliseconds, curve);
  }
}
