/** How a clip that has ended is played again. */
export interface ReplayOptions {
  /** Whether only the focus sentence repeats, which isn't reported as a replay. */
  isThreeRepeat?: boolean;
  seekPositionMilliseconds?: number;
}
