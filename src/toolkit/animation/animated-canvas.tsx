import { useRef } from 'react';
import type { ValueListenable } from '../notifier';
import { useValue } from '../notifier';
import { windowMetrics } from '../window';
import { AnimatedBox } from './animated-box';

export interface AnimatedCanvasProps {
  animations: ValueListenable<number>[];
  width: number;
  height: number;
  /** Draws a frame, in logical pixels. */
  paint(context: CanvasRenderingContext2D): void;
  className?: string | undefined;
}

/** A drawing that follows animations. */
export function AnimatedCanvas({ animations, width, height, paint, className }: AnimatedCanvasProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const { devicePixelRatio } = useValue(windowMetrics);
  return (
    <AnimatedBox
      className={className}
      animations={animations}
      animate={() => {
        const context = canvas.current?.getContext('2d');
        if (!context) return;
        context.setTransform(devicePixelRatio, 0, 0, devicePixelRatio, 0, 0);
        context.clearRect(0, 0, width, height);
        paint(context);
      }}
    >
      <canvas
        ref={canvas}
        width={width * devicePixelRatio}
        height={height * devicePixelRatio}
        style={{ display: 'block', width, height }}
      />
    </AnimatedBox>
  );
}
