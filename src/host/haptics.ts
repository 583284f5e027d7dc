import { targetPlatform } from '~/toolkit/platform';
import { hostPort } from './port';

/** Short knocks that a finger feels on the phone, on iOS only. */
export const Haptics = {
  /** For a picker that moves to the next row. */
  selectionClick: () => knock('selectionClick'),
  /** For a switch that is tapped or dragged. */
  lightImpact: () => knock('lightImpact'),
};

function knock(method: string): void {
  if (targetPlatform() !== 'ios') return;
  // Nothing waits for the host's answer, and a missing knock does no harm.
  hostPort()
    .invoke('haptics', method)
    .catch(() => {});
}
