import type { Boss } from '~/data/messages';
import { ValueNotifier } from '~/toolkit/notifier';

/** Stands in place of an opponent's id for the last page, which is for opponents who are yet to come. */
export const toUnlockBossId = -999;

/** The id of the opponent whom the hall shows. */
export class ChallengeRoleSwitchNotifier extends ValueNotifier<number> {
  /** Whether the learner has chosen this opponent; if not, the hall has. */
  isChosen = false;

  /** Notes that the learner has turned to an opponent. If the hall showed this one already, nothing changes. */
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

export interface HallPieceProps {
  bossList: readonly Boss[];
  roleSwitchNotifier: ChallengeRoleSwitchNotifier;
}

export const bossOf = (bossList: readonly Boss[], bossId: number) => bossList.find((boss) => boss.bossId === bossId);

/** The index of an opponent's page, or 0 for an opponent who isn't in the list. */
export function pageOf(bossList: readonly Boss[], bossId: number): number {
  if (bossId === toUnlockBossId) return bossList.length;
  return Math.max(
    0,
    bossList.findIndex((boss) => boss.bossId === bossId),
  );
}
