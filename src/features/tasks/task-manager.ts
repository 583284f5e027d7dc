let isStale = false;

/** Knows whether the scholarship tasks may have changed since they were last loaded. */
export const TaskManager = {
  forceRefresh(): void {
    isStale = true;
  },

  /** Whether to load the tasks anew; asking clears the mark. */
  needRefresh(): boolean {
    const wasStale = isStale;
    isStale = false;
    return wasStale;
  },
};
