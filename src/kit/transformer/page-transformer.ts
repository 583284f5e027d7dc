export interface TransformInfo {
  /** How far the page is from the middle of the view, in pages: from -1 (before it) to 1 (after it). */
  position: number;
  /** The item on the page. */
  index: number;
}

/** Changes the look of the pages of a `TransformerPageView` while they are turned. */
export abstract class PageTransformer {
  /** With `reverse`, earlier items are drawn over later ones, not under them. Their order stays the same. */
  constructor(readonly reverse = false) {}

  /** Called on each movement, right after the page was put in its place by its `style.transform`. */
  abstract transform(page: HTMLElement, info: TransformInfo): void;
}
