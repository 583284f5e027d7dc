/** A moment that comes once, when `complete` is called. Whoever awaits `reached` later goes on at once. */
export class Signal {
  complete!: () => void;
  readonly reached = new Promise<void>((resolve) => {
    this.complete = resolve;
  });
}
