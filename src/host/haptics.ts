import { targetPlatform } from '~/toolkit/platform';
import { hostPort } from './port';

/** Small knocks that answer a finger, on iOS only. */
export const Haptics = {
  /** The choice has moved on by one. */
  selectionClick: () => knock('selectionClick'),
  /** Something light has come to its end. */
  lightImpact: () => knock('lightImpact'),
};

function knock(method: string): void {
  if (targetPlatform() !== 'ios') return;
  // A finger doesn't wait for an answer, and misses nothing without one.
  hostPort()
    .invoke('haptics', method)
    .catch(() => {});
}
