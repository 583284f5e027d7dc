import type { Position } from '~/data/messages';

/** One share of a ring. Angles are in radians, clockwise from the top. */
export interface ArcConfig {
  fromAngle: number;
  endAngle: number;
  /** The colours of the arc's gradient, from its start to its end. */
  arcColors: string[];
  label: string;
  count: number;
  /** What `onTab` is told when the label is tapped. */
  position: Position;
  onTab?(position: Position): void;
}
