import { ChangeNotifier, type ValueListenable } from '../notifier';

/** Has the value of another animation, its `parent`, which may be exchanged; 0 without a parent. */
export class ProxyAnimation extends ChangeNotifier implements ValueListenable<number> {
  private _parent: ValueListenable<number> | null = null;
  private readonly _onParentChange = () => this.notifyListeners();

  get value(): number {
    return this._parent?.value ?? 0;
  }

  get parent(): ValueListenable<number> | null {
    return this._parent;
  }

  set parent(parent: ValueListenable<number> | null) {
    if (parent === this._parent) return;
    const oldValue = this.value;
    this._parent?.removeListener(this._onParentChange);
    this._parent = parent;
    parent?.addListener(this._onParentChange);
    if (this.value !== oldValue) this.notifyListeners();
  }
}
