import type { ReactNode } from 'react';
import { getNotchBottomPadding } from '~/toolkit/notch';
import { useValue } from '~/toolkit/notifier';
import { windowMetrics } from '~/toolkit/window';

interface FootCardProps {
  children: ReactNode;
  className?: string | undefined;
  height: number;
  borderRadius?: number;
  /** Pixels below the card; by default enough to keep it clear of the screen's edge. */
  bottomPadding?: number | undefined;
}

export function FootCard({ children, className, height, borderRadius = 16, bottomPadding }: FootCardProps) {
  useValue(windowMetrics);
  const margin = `0 16px ${bottomPadding ?? getNotchBottomPadding(16)}px`;
  return (
    <div className={className} style={{ height, margin, borderRadius, background: '#fff' }}>
      {children}
    </div>
  );
}
