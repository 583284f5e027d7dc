import { useSyncExternalStore } from 'react';
import { runGuarded } from './errors';

export type Listener = () => void;

/** Something that may change and then tells its listeners, at once and in the order in which they were added. */
export class ChangeNotifier {
  private _listeners: Listener[] = [];

  get hasListeners(): boolean {
    return this._listeners.length > 0;
  }

  addListener(listener: Listener): void {
    this._listeners.push(listener);
  }

  removeListener(listener: Listener): void {
    const index = this._listeners.indexOf(listener);
    if (index >= 0) this._listeners.splice(index, 1);
  }

  notifyListeners(): void {
    for (const listener of [...this._listeners]) {
      if (this._listeners.includes(listener)) runGuarded('listener', listener);
    }
  }

  subscribe(listener: Listener): () => void {
    this.addListener(listener);
    return () => this.removeListener(listener);
  }

  dispose(): void {
    this._listeners = [];
  }
}

/** A changing value that can be read and listened to, such as a `ValueNotifier` or an animation. */
export interface ValueListenable<T> {
  readonly value: T;
  addListener(listener: Listener): void;
  removeListener(listener: Listener): void;
  subscribe(listener: Listener): () => void;
}

/** A value that tells its listeners when it changes. Setting an equal value tells nobody. */
export class ValueNotifier<T> extends ChangeNotifier implements ValueListenable<T> {
  constructor(
    private _value: T,
    private readonly _equals: (a: T, b: T) => boolean = Object.is,
  ) {
    super();
  }

  get value(): T {
    return this._value;
  }

  set value(value: T) {
    if (this._equals(this._value, value)) return;
    this._value = value;
    this.notifyListeners();
  }
}

/** Gives a notifier's value to a function component, and draws the component again on each change. */
export function useValue<T>(notifier: ValueListenable<T>): T {
  return useReading(notifier, () => notifier.value);
}

/** As `useValue`, for what `read` takes from a notifier. The component is drawn again only when that changes. */
export function useReading<T>(notifier: Pick<ChangeNotifier, 'subscribe'>, read: () => T): T {
  return useSyncExternalStore((onChange) => notifier.subscribe(onChange), read);
}
