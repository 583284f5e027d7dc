export enum VideoSpeedType {
  SIXTY = '0.6x',
  EIGHTY = '0.8x',
  HUNDRED = '1.0x',
}

/** The speeds that players are set to. Phones also keep them as the learner's choice, so normal speed stays 0.9999. */
export const speedOf = { [VideoSpeedType.HUNDRED]: 0.9999, [VideoSpeedType.EIGHTY]: 0.8, [VideoSpeedType.SIXTY]: 0.6 };

export function videoSpeedTypeOf(speed: number): VideoSpeedType {
  if (speed === 0.8) return VideoSpeedType.EIGHTY;
  return speed === 0.6 ? VideoSpeedType.SIXTY : VideoSpeedType.HUNDRED;
}
