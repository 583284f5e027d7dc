import type { Curve } from '../animation/curves';
import { ChangeNotifier } from '../notifier';
import type { ScrollPosition } from './position';

/** Lets other widgets move a scrolling area, and tells its listeners of each movement. */
export class ScrollController extends ChangeNotifier {
  private _position: ScrollPosition | null = null;
  private readonly _onPositionChange = () => this.notifyListeners();

  constructor(readonly initialScrollOffset = 0) {
    super();
  }

  get hasClients(): boolean {
    return this._position !== null;
  }

  get position(): ScrollPosition {
    if (!this._position) throw new Error('This scroll controller moves no scrolling area yet.');
    return this._position;
  }

  get offset(): number {
    return this._position?.pixels ?? this.initialScrollOffset;
  }

  jumpTo(offset: number): void {
    this._position?.jumpTo(offset);
  }

  animateTo(offset: number, milliseconds: number, curve?: Curve): Promise<boolean> {
    return this._position?.animateTo(offset, milliseconds, curve) ?? Promise.resolve(false);
  }

  attach(position: ScrollPosition): void {
    this._position?.removeListener(this._onPositionChange);
    this._position = position;
    position.addListener(this._onPositionChange);
  }

  detach(position: ScrollPosition): void {
    position.removeListener(this._onPositionChange);
    if (this._position === position) this._position = null;
  }
}
