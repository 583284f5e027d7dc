import { Timer } from '../clock';
import { targetPlatform } from '../platform';
import styles from './text-field.module.css';

export type Keyboard = 'text' | 'tel';

/**
 * Milliseconds after the tap in which the field's page has to begin to load, or the keyboard closes. Loading doesn't
 * begin at once, since a tapped row first darkens for a moment.
 */
const fieldTimeout = 200;

/** The invisible field that has the focus until the real one comes; null at other times. */
let standInField: HTMLInputElement | null = null;
const closeKeyboard = () => standInField?.blur();
const closeTimer = new Timer(fieldTimeout, closeKeyboard);
const pendingWork = new Set<Promise<unknown>>();

/**
 * To be called in the tap that leads to a field with `autofocus`. An iPhone opens its keyboard only for a field that
 * takes the focus within the touch. So an invisible field takes it, and hands it on to the real one if that comes.
 */
export function expectField(keyboard: Keyboard): void {
  if (targetPlatform() !== 'ios') return;
  standInField ??= createStandIn();
  standInField.inputMode = keyboard;
  standInField.focus({ preventScroll: true });
  closeTimer.start();
  // A learner who touches something else no longer waits for the field, so the keyboard closes.
  addEventListener('pointerdown', closeKeyboard, { once: true });
}

function createStandIn(): HTMLInputElement {
  const field = document.createElement('input');
  field.className = styles.standIn ?? '';
  // The same settings as in a `TextField`, or the keyboard would change once more when the real field takes over.
  for (const help of ['autocomplete', 'autocapitalize', 'autocorrect']) field.setAttribute(help, 'off');
  field.addEventListener('focusout', () => {
    standInField = null;
    pendingWork.clear();
    field.remove();
  });
  document.body.append(field);
  return field;
}

/** Keeps the keyboard open while `work` loads the page's code or its content, which may bring the expected field. */
export function mayBringField<T>(work: Promise<T>): Promise<T> {
  if (!standInField) return work;
  closeTimer.cancel();
  pendingWork.add(work);
  const end = () => {
    // If the work has brought a field, that takes the focus in this turn. If not, the keyboard closes.
    if (pendingWork.delete(work) && !pendingWork.size) closeTimer.start(0);
  };
  work.then(end, end);
  return work;
}

/** Gives a field the focus, and returns what was typed before the field was there. */
export function takeFocus(field: HTMLElement): string {
  const typed = standInField?.value ?? '';
  field.focus();
  return typed;
}
