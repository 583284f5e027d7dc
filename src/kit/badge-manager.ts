/** What a red dot may point to. */
export enum BadgeType {
  /** Friends who joined by the learner's invitation. */
  mine_invite = 'mine_invite',
}

const counts = new Map<BadgeType, number>();

/** The counts behind red dots. Pages aren't told of changes: they look the counts up when they build. */
export const BadgeManager = {
  showBadge(type: BadgeType, count = 1): void {
    counts.set(type, count);
  },

  getBadgeNum(type: BadgeType): number {
    return counts.get(type) ?? 0;
  },

  clearBadge(type: BadgeType): void {
    counts.delete(type);
  },
};
