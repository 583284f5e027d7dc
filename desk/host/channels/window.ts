import { ValueNotifier } from '~/toolkit/notifier';
import type { AppLifecycleState, EdgeInsets, WindowMetrics } from '~/toolkit/window';
import type { Phone } from '../phone';
import type { Settings } from '../settings';

const homeScreen = { title: 'Home screen' };

type Orientation = Settings['orientation'];

/** "window": the phone's screen, status bar, keyboard and back key, and whether the client is in the foreground. */
export class Screen {
  readonly orientation: ValueNotifier<Orientation>;
  readonly statusBar = new ValueNotifier<'dark' | 'light' | 'hidden'>('dark');
  readonly isAwake = new ValueNotifier(false);
  readonly keyboardHeight = new ValueNotifier(0);
  lifecycle: AppLifecycleState = document.hidden ? 'paused' : 'resumed';

  private _allowedOrientations: Orientation[] = [];
  private _isFieldFocused = false;
  private _toldMetrics = '';

  constructor(private readonly _phone: Phone) {
    this.orientation = new ValueNotifier(_phone.settings.value.orientation);
    _phone.provide('window', {
      getState: () => ({ lifecycle: this.lifecycle, metrics: this._metrics }),
      setOrientations: (allowed) => {
        this._allowedOrientations = (allowed as string[]).map((name) =>
          name === 'portrait' ? 'portrait' : 'landscape',
        );
        this._updateOrientation();
      },
      setStatusBar: (args) => {
        const { icons, isVisible } = args as { icons: 'dark' | 'light'; isVisible: boolean };
        this.statusBar.value = isVisible ? icons : 'hidden';
      },
      keepAwake: (awake) => {
        this.isAwake.value = awake === true;
      },
      exit: () => _phone.process.exit(),
    });

    _phone.settings.addListener(() => {
      this._updateOrientation();
      this._moveKeyboard();
      this._tellMetrics();
    });
    _phone.visiting.addListener(() => this._updateLifecycle());
    document.addEventListener('visibilitychange', () => this._updateLifecycle());
    this.keyboardHeight.addListener(() => this._tellMetrics());
    addEventListener('resize', () => this._tellMetrics());
    document.addEventListener('focusin', () => this._followFocus());
    // The focus may go straight to another field, so this waits. If it goes to the panel, the phone doesn't notice.
    document.addEventListener('focusout', () => setTimeout(() => document.hasFocus() && this._followFocus()));
    addEventListener('focus', () => setTimeout(() => this._followFocus()));
    // Some browsers send no event if a focused field is removed from the page.
    new MutationObserver(() => {
      if (this._isFieldFocused && document.activeElement === document.body) this._followFocus();
    }).observe(document, { childList: true, subtree: true });
  }

  /** While the learner is somewhere else, also in another tab of the browser, the app is in the background. */
  private _updateLifecycle(): void {
    const isAway = this._phone.visiting.value !== null || document.hidden;
    const steps: AppLifecycleState[] = isAway ? ['inactive', 'paused'] : ['resumed'];
    if (steps.at(-1) === this.lifecycle) return;
    for (const lifecycle of steps) {
      this.lifecycle = lifecycle;
      this._phone.emit('window', { event: 'lifecycle', lifecycle });
    }
  }

  async pressBack(): Promise<void> {
    // The page sees the key first. Then the keyboard takes it, if it is open.
    const target = document.activeElement ?? document.body;
    const press = (type: string) =>
      target.dispatchEvent(new KeyboardEvent(type, { key: 'GoBack', bubbles: true, cancelable: true }));
    const isUnhandled = [press('keydown'), press('keyup')].every(Boolean);
    if (this.keyboardHeight.value) {
      this._isFieldFocused = false;
      this._moveKeyboard();
      return;
    }
    if (isUnhandled && (await this._phone.call('window', 'back')) !== true) this._phone.visit(homeScreen);
  }

  private get _metrics(): WindowMetrics {
    const isTurned = innerWidth > innerHeight;
    const { top, right, bottom, left } = this._phone.settings.value.insets;
    const padding: EdgeInsets = isTurned ? { top: right, right: top, bottom, left: top } : { top, right, bottom, left };
    const keyboard = this.keyboardHeight.value;
    return {
      width: innerWidth,
      height: innerHeight,
      devicePixelRatio,
      padding: { ...padding, bottom: Math.max(0, padding.bottom - keyboard) },
      viewInsets: { top: 0, right: 0, bottom: keyboard, left: 0 },
    };
  }

  private _tellMetrics(): void {
    const metrics = this._metrics;
    const text = JSON.stringify(metrics);
    if (text === this._toldMetrics) return;
    this._toldMetrics = text;
    this._phone.emit('window', { event: 'metrics', metrics });
  }

  /** The screen follows the way the phone is held, unless the client allows only the other way. */
  private _updateOrientation(): void {
    const held = this._phone.settings.value.orientation;
    this.orientation.value = this._allowedOrientations.includes(held) ? held : (this._allowedOrientations[0] ?? held);
  }

  private _followFocus(): void {
    this._isFieldFocused = document.activeElement?.matches('input, textarea, [contenteditable]') ?? false;
    this._moveKeyboard();
  }

  private _moveKeyboard(): void {
    const { keyboard, keyboardHeight } = this._phone.settings.value;
    const isShown = keyboard === 'shown' || (keyboard === 'auto' && this._isFieldFocused);
    this.keyboardHeight.value = isShown ? keyboardHeight : 0;
  }
}
