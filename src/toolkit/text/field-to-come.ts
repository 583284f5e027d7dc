import { Timer } from '../clock';
import { targetPlatform } from '../platform';
import styles from './text-field.module.css';

/** The keyboard that a field needs. */
export type Keyboard = 'text' | 'tel';

/** In milliseconds. What was tapped may show its touch first, and only then begin to open something. */
const patience = 200;

/** Has the focus in the place of the field to come. */
let standIn: HTMLInputElement | null = null;
const letGo = () => standIn?.blur();
const leaving = new Timer(patience, letGo);
const underWay = new Set<Promise<unknown>>();

/**
 * Told in the tap that leads to a field with `autofocus`. An iPhone opens its keyboard only for a field that takes the focus
 * within the touch. So one out of sight takes it and hands it on, or lets it go where no field comes.
 */
export function expectField(keyboard: Keyboard): void {
  if (targetPlatform() !== 'ios') return;
  standIn ??= createStandIn();
  standIn.inputMode = keyboard;
  standIn.focus({ preventScroll: true });
  leaving.start();
  // Whoever touches something else no longer waits for it.
  addEventListener('pointerdown', letGo, { once: true });
}

function createStandIn(): HTMLInputElement {
  const field = document.createElement('input');
  field.className = styles.standIn ?? '';
  // As in a `TextField`, or the keyboard would change once more when that takes over.
  for (const help of ['autocomplete', 'autocapitalize', 'autocorrect']) field.setAttribute(help, 'off');
  field.addEventListener('focusout', () => {
    standIn = null;
    underWay.clear();
    field.remove();
  });
  document.body.append(field);
  return field;
}

/** Passes on a promise without which the field can't come: of a page's code, or of what the page shows. */
export function mayBringField<T>(work: Promise<T>): Promise<T> {
  if (!standIn) return work;
  leaving.cancel();
  underWay.add(work);
  const end = () => {
    // What it brings is drawn within the same turn.
    if (underWay.delete(work) && !underWay.size) leaving.start(0);
  };
  work.then(end, end);
  return work;
}

/** Gives a field the focus, and tells what was typed before it came. */
export function takeFocus(field: HTMLElement): string {
  const typed = standIn?.value ?? '';
  field.focus();
  return typed;
}
