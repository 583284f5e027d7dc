import type { CSSProperties, ReactNode } from 'react';
import styles from './triangle-pointer-widget.module.css';

export interface TrianglePointerWidgetProps {
  children: ReactNode;
  /** The side that carries the pointer. */
  axisDirection?: 'up' | 'down' | 'left' | 'right';
  backgroundColor?: string;
  /** The colour of a soft shadow. Without it, there is no shadow. */
  shadowColor?: string;
  cornerRadius?: number;
  /** How deep the pointer is, from its base to its tip. */
  trianglePointerHeight?: number;
  trianglePointerWidth?: number;
  /** How far the tip is from `left` or `top`, or else from `right` or `bottom`. By default, it is in the middle. */
  trianglePointerInsets?: Pick<CSSProperties, 'left' | 'top' | 'right' | 'bottom'>;
  /** Pixels by which the bubble is moved. What lies around it stays in place. */
  canvasOffset?: { x: number; y: number };
}

/** A bubble that points at something. It takes touches only on its content. */
export function TrianglePointerWidget({
  children,
  axisDirection = 'down',
  backgroundColor = '#efeff6',
  shadowColor,
  cornerRadius = 8,
  trianglePointerHeight = 6,
  trianglePointerWidth = 12,
  trianglePointerInsets: insets = {},
  canvasOffset,
}: TrianglePointerWidgetProps) {
  const isVertical = axisDirection === 'up' || axisDirection === 'down';
  const [start, end] = isVertical ? [insets.left, insets.right] : [insets.top, insets.bottom];
  const style = {
    '--color': backgroundColor,
    '--depth': `${trianglePointerHeight}px`,
    '--base': `${trianglePointerWidth}px`,
    translate: canvasOffset && `${canvasOffset.x}px ${canvasOffset.y}px`,
    '--tip': start !== undefined ? cssLength(start) : end !== undefined ? `calc(100% - ${cssLength(end)})` : '50%',
  };
  return (
    <div className={`${styles.bubble} ${styles[axisDirection]}`} style={style as CSSProperties}>
      <div
        className={styles.body}
        style={{ borderRadius: cornerRadius, boxShadow: shadowColor && `0 0 36.8px ${shadowColor}` }}
      >
        {children}
      </div>
      <div className={styles.pointer} />
    </div>
  );
}

const cssLength = (value: string | number) => (typeof value === 'number' ? `${value}px` : value);
