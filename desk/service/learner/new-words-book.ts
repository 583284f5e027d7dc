export interface NewWord {
  isListed: boolean;
  /** In milliseconds. */
  addedAt: number;
  changedAt: number;
  /** Grows with every change of the book, so that a phone can ask for what has changed since. */
  cursor: bigint;
}

/** The words that the learner wants to look at again. Those taken out stay in it, marked, for phones to hear of it. */
export class NewWordsBook {
  readonly entries = new Map<bigint, NewWord>();
  /** A later book begins with lower numbers, by which a phone that has an earlier one sees that this is another. */
  lastCursor = BigInt(Number.MAX_SAFE_INTEGER - 1000 * Date.now());

  get ids(): bigint[] {
    return [...this.entries].filter(([, { isListed }]) => isListed).map(([id]) => id);
  }

  has(id: bigint): boolean {
    return this.entries.get(id)?.isListed ?? false;
  }

  set(id: bigint, isListed: boolean, time: number): void {
    if (this.has(id) === isListed) return;
    const addedAt = isListed ? time : (this.entries.get(id)?.addedAt ?? time);
    this.entries.set(id, { isListed, addedAt, changedAt: time, cursor: ++this.lastCursor });
  }
}
