import { ChangeNotifier } from '~/toolkit/notifier';
import { run } from '~/toolkit/run';

/**
 * The keys of each modifier. If a modifier was pressed while another app had the keyboard, its first key counts as
 * pressed.
 */
const modifiers = {
  Alt: ['AltLeft', 'AltRight'],
  Shift: ['ShiftLeft', 'ShiftRight'],
  Control: ['ControlLeft', 'ControlRight'],
  Meta: ['MetaLeft', 'MetaRight'],
  CapsLock: ['CapsLock'],
  NumLock: ['NumLock'],
  ScrollLock: ['ScrollLock'],
};

/** Hears the keys before the page does, and leaves them to the page. */
export class SearchRawKeyboard extends ChangeNotifier {
  private static _instance: SearchRawKeyboard | null = null;
  /** The last key that was pressed or let go. */
  event: KeyboardEvent | null = null;
  /** The keys that are held down, and those such as Caps Lock that are on, by their codes. */
  readonly keysPressed = new Set<string>();

  private constructor() {
    super();
    const onKey = (event: Event) => run('uncaught', () => this._handleKeyEvent(event));
    for (const type of ['keydown', 'keyup']) addEventListener(type, onKey, true);
  }

  /** The only instance, which listens to the keys from its first use on. */
  static get instance(): SearchRawKeyboard {
    SearchRawKeyboard._instance ??= new SearchRawKeyboard();
    return SearchRawKeyboard._instance;
  }

  private _handleKeyEvent(event: Event) {
    // Ignores the "keydown" without a key that browsers send when they fill in a form, and Fn, which few devices send.
    if (!(event instanceof KeyboardEvent) || event.key === 'Fn') return;
    if (event.type === 'keydown') this.keysPressed.add(event.code);
    else this.keysPressed.delete(event.code);
    this._synchronizeModifiers(event);
    this.event = event;
    this.notifyListeners();
  }

  /** Corrects the modifiers, which may have been pressed or let go while another app had the keyboard. */
  private _synchronizeModifiers(event: KeyboardEvent) {
    for (const [modifier, keys] of Object.entries(modifiers)) {
      if (!event.getModifierState(modifier)) for (const key of keys) this.keysPressed.delete(key);
      else if (!keys.some((key) => this.keysPressed.has(key))) this.keysPressed.add(keys[0] as string);
    }
  }
}
