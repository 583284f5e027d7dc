import type { Boss } from '~/data/messages';
import { ValueNotifier } from '~/toolkit/notifier';

/** The page after the last opponent, for those who are yet to come. */
export const toUnlockBossId = -999;

/** Whom the hall shows. All its pieces follow it. */
export class ChallengeRoleSwitchNotifier extends ValueNotifier<number> {
  /** The learner has chosen this one; else the hall has put it there. */
  isChosen = false;

  /** A page stands still, be it the one from before. */
  turnTo(bossId: number): void {
    if (bossId === this.value) return;
    this.isChosen = true;
    this.value = bossId;
  }

  reset(bossId: number): void {
    this.isChosen = false;
    this.value = bossId;
  }
}

/** What the pieces of the hall are given. */
export interface HallPieceProps {
  bossList: readonly Boss[];
  roleSwitchNotifier: ChallengeRoleSwitchNotifier;
}

export const bossOf = (bossList: readonly Boss[], bossId: number) => bossList.find((boss) => boss.bossId === bossId);

/** The page of an opponent. Whoever isn't there is looked for on the first one. */
export function pageOf(bossList: readonly Boss[], bossId: number): number {
  if (bossId === toUnlockBossId) return bossList.length;
  return Math.max(
    0,
    bossList.findIndex((boss) => boss.bossId === bossId),
  );
}
