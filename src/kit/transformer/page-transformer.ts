export interface TransformInfo {
  /** How far the page is from the middle of the view, in pages: from -1 (before it) to 1 (after it). */
  position: number;
  /** The item on the page. */
  index: number;
}

/** Changes the look of the pages of a `TransformerPageView` while they are turned. */
export abstract class PageTransformer {
  /** `reverse` reverses both the pages and the items on them, so the order on the screen stays the same. */
  constructor(readonly reverse = false) {}

  /** Called on each movement, right after the page was put in its place by its `style.transform`. */
  abstract transform(page: HTMLElement, info: TransformInfo): void;
}
