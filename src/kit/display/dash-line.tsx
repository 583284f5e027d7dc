import type { CSSProperties } from 'react';
import styles from './dash-line.module.css';

export interface DashLineProps {
  axis?: 'horizontal' | 'vertical';
  lineColor?: string;
  /** The length of a horizontal line; without one, that of its parent. */
  lineWidth?: number;
  /** The length of a vertical line; without one, that of its parent. */
  lineHeight?: number;
  /** How thick a horizontal line is, or how long each dash of a vertical one. */
  dashDotHeight?: number;
  /** The least room between two dashes. */
  dashSpace?: number;
}

/** Dashes at even distances, from one end to the other. */
export function DashLine({
  axis = 'horizontal',
  lineColor = '#E3E3E3',
  lineWidth,
  lineHeight,
  dashDotHeight,
  dashSpace = 2,
}: DashLineProps) {
  const isHorizontal = axis === 'horizontal';
  const style = {
    width: isHorizontal ? lineWidth : 1,
    height: isHorizontal ? (dashDotHeight ?? 1) : lineHeight,
    '--color': lineColor,
    '--space': `${dashSpace}px`,
    '--dash': `${isHorizontal ? 2 : (dashDotHeight ?? 2)}px`,
  };
  return <div className={styles[axis]} style={style as CSSProperties} />;
}
