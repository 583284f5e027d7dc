/** How a clip that has ended goes on. */
export interface ReplayOptions {
  /** The focus sentence repeats, which is no replay to the analytics. */
  isThreeRepeat?: boolean;
  seekPositionMilliseconds?: number;
}
