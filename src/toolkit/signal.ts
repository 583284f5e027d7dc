/** A moment that comes once. Who waits for it after it has come goes on at once. */
export class Signal {
  complete!: () => void;
  readonly reached = new Promise<void>((resolve) => {
    this.complete = resolve;
  });
}
