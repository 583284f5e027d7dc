import type { Position } from '~/data/messages';

/** One share of a ring. Angles are in radians, clockwise from the top. */
export interface ArcConfig {
  fromAngle: number;
  endAngle: number;
  /** The colours of the arc's gradient, from its start to its end. */
  arcColors: string[];
  label: string;
  count: number;
  /** How well the learner knows the words of this share. A tap on the label gives it to `onTab`. */
  position: Position;
  onTab?(position: Position): void;
}
