import { ChangeNotifier } from '~/toolkit/notifier';

/** Lets the owner of a `TransformerPageView` turn its pages. */
export class IndexController extends ChangeNotifier {
  /** What is asked for: the next page (1), the one before (-1), or the item at `index` (0). */
  event: 1 | -1 | 0 = 0;
  index = 0;
  animation = true;
  private _complete: (() => void) | null = null;

  /** Settles once the page is turned, or something else has come in between. */
  next({ animation = true } = {}): Promise<void> {
    this.complete();
    this.event = 1;
    this.animation = animation;
    return new Promise((resolve) => {
      this._complete = resolve;
      this.notifyListeners();
    });
  }

  complete(): void {
    this._complete?.();
    this._complete = null;
  }
}
