export interface NewWord {
  isListed: boolean;
  /** In milliseconds. */
  addedAt: number;
  changedAt: number;
  /** The number of the word's last change. Later changes have higher numbers, so that a phone can ask for only them. */
  cursor: bigint;
}

/** The words that the learner wants to look at again. A removed word stays in it, marked, so that phones hear of it. */
export class NewWordsBook {
  readonly entries = new Map<bigint, NewWord>();
  /**
   * A book that is made later starts with a lower cursor. So a phone that still holds the cursor of an earlier book
   * notices that this is a new one.
   */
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
