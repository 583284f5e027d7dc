/** The speeds at which a learner can let clips play. */
export enum VideoSpeedType {
  SIXTY = '0.6x',
  EIGHTY = '0.8x',
  HUNDRED = '1.0x',
}

/** The choice that a stored speed stands for. */
export function videoSpeedTypeOf(speed: number): VideoSpeedType {
  if (speed === 0.8) return VideoSpeedType.EIGHTY;
  return speed === 0.6 ? VideoSpeedType.SIXTY : VideoSpeedType.HUNDRED;
}
