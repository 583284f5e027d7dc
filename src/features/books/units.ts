import type { PackUnit } from '~/data/messages';

/** Where a learner is with a unit, in the service's numbers. */
export enum UnitStatus {
  notStarted = 0,
  learning = 2,
  finished = 3,
}

/** The units of an AI book that are open to the learner: each opens when the one before it is finished. */
export function shownUnits(units: readonly PackUnit[]): PackUnit[] {
  const end = units.findIndex(({ status }, index) => {
    const before = units[index - 1]?.status;
    return status === UnitStatus.notStarted && (before === UnitStatus.learning || before === UnitStatus.notStarted);
  });
  return units.slice(0, end < 0 ? units.length : end);
}
