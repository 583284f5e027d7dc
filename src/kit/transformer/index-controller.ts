import { ChangeNotifier } from '~/toolkit/notifier';

/** Lets the owner of a `TransformerPageView` turn its pages. */
export class IndexController extends ChangeNotifier {
  /** What is asked for: the next page (1), the one before (-1), or the item at `index` (0). */
  event: 1 | -1 | 0 = 0;
  index = 0;
  animation = true;
  private _resolveTurn: (() => void) | null = null;

  /** Turns to the next page. The promise settles once that is done, or another turn has cut it short. */
  next({ animation = true } = {}): Promise<void> {
    this.complete();
    this.event = 1;
    this.animation = animation;
    return new Promise((resolve) => {
      this._resolveTurn = resolve;
      this.notifyListeners();
    });
  }

  complete(): void {
    this._resolveTurn?.();
    this._resolveTurn = null;
  }
}
