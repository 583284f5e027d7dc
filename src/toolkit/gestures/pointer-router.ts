import type { PointerInput } from './pointer';

type PointerHandler = (event: PointerInput) => void;

const pointerHandlers = new Map<number, Set<PointerHandler>>();
const globalHandlers = new Set<PointerHandler>();

/** Hands the events of each pointer to the recognisers that follow it. */
export const pointerRouter = {
  addHandler(pointer: number, handler: PointerHandler): void {
    const handlersOfPointer = pointerHandlers.get(pointer);
    if (handlersOfPointer) handlersOfPointer.add(handler);
    else pointerHandlers.set(pointer, new Set([handler]));
  },

  removeHandler(pointer: number, handler: PointerHandler): void {
    pointerHandlers.get(pointer)?.delete(handler);
  },

  /** Calls `handler` for every event of every pointer, whichever gesture wins. Gives a function that ends this. */
  addGlobalHandler(handler: PointerHandler): () => void {
    globalHandlers.add(handler);
    return () => globalHandlers.delete(handler);
  },

  dispatch(event: PointerInput): void {
    for (const handler of [...(pointerHandlers.get(event.pointer) ?? [])]) handler(event);
    for (const handler of [...globalHandlers]) handler(event);
    if (event.type === 'up' || event.type === 'cancel') pointerHandlers.delete(event.pointer);
  },
};
