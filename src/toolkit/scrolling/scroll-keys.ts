import { isTextField } from '../gestures/gesture-binding';
import { run } from '../run';
import type { ScrollPosition } from './position';

interface ScrollArea {
  position: ScrollPosition;
  moveTo(end: number): boolean;
}

const scrollAreas = new WeakMap<Element, ScrollArea>();
let isListening = false;

/** Lets the keys scroll the area around the focus, or else the one in the middle of the window. */
export function bindKeys(element: Element, position: ScrollPosition, moveTo: (end: number) => boolean): () => void {
  scrollAreas.set(element, { position, moveTo });
  if (!isListening) {
    isListening = true;
    addEventListener('keydown', onKey);
  }
  return () => scrollAreas.delete(element);
}

function onKey(event: KeyboardEvent): void {
  if (event.defaultPrevented || isTextField(event.target)) return;
  const focused = document.activeElement;
  const start =
    focused && focused !== document.body ? focused : document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  for (let element = start; element; element = element.parentElement) {
    const area = scrollAreas.get(element);
    const end = area && offsetAfter(event.key, area.position);
    if (end === undefined || end === area?.position.pixels) continue;
    let hasMoved = false;
    run('pointer', () => {
      hasMoved = area?.moveTo(end) === true;
    });
    if (!hasMoved) continue;
    event.preventDefault();
    return;
  }
}

function offsetAfter(key: string, position: ScrollPosition): number | undefined {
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
