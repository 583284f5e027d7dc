import { clamp } from '~/toolkit/animation/curves';

export interface FocusProgressPointBarProps {
  /** Where the focus sentence begins, as a fraction of the clip. */
  focusPointValue: number;
  trackHeight: number;
}

const markWidth = 6;

/** The mark on a seek bar where the focus sentence begins. Touches go through it to the bar. */
export function FocusProgressPointBar({ focusPointValue, trackHeight }: FocusProgressPointBarProps) {
  const left = `calc((100% - ${markWidth}px) * ${clamp(focusPointValue, 0, 1)})`;
  return (
    <div style={{ position: 'relative', width: '100%', height: trackHeight, pointerEvents: 'none' }}>
      <div style={{ position: 'absolute', left, width: markWidth, height: '100%', background: 'var(--amber)' }} />
    </div>
  );
}
