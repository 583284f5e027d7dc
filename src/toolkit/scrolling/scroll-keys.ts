import { isTextField } from '../gestures/gesture-binding';
import { run } from '../run';
import type { ScrollPosition } from './position';

const positions = new WeakMap<Element, ScrollPosition>();
let isListening = false;

/** Lets the keys move what has the focus, or else what lies in the middle of the window. */
export function bindKeys(element: Element, position: ScrollPosition): () => void {
  positions.set(element, position);
  if (!isListening) {
    isListening = true;
    addEventListener('keydown', onKey);
  }
  return () => positions.delete(element);
}

function onKey(event: KeyboardEvent): void {
  if (event.defaultPrevented || isTextField(event.target)) return;
  const focused = document.activeElement;
  const start =
    focused && focused !== document.body ? focused : document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  for (let element = start; element; element = element.parentElement) {
    const position = positions.get(element);
    const end = position && target(event.key, position);
    if (end === undefined || end === position?.pixels) continue;
    event.preventDefault();
    run('pointer', () => void position?.animateTo(end, 150));
    return;
  }
}

function target(key: string, position: ScrollPosition): number | undefined {
  const { pixels, minScrollExtent, maxScrollExtent, viewportDimension } = position;
  const [back, forward] = position.axis === 'vertical' ? ['ArrowUp', 'ArrowDown'] : ['ArrowLeft', 'ArrowRight'];
  const isVertical = position.axis === 'vertical';
  let end: number;
  if (key === back) end = pixels - 80;
  else if (key === forward) end = pixels + 80;
  else if (isVertical && key === 'PageUp') end = pixels - viewportDimension * 0.9;
  else if (isVertical && (key === 'PageDown' || key === ' ')) end = pixels + viewportDimension * 0.9;
  else if (isVertical && key === 'Home') end = minScrollExtent;
  else if (isVertical && key === 'End') end = maxScrollExtent;
  else return undefined;
  return Math.max(minScrollExtent, Math.min(maxScrollExtent, end));
}
