import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { Picture } from '../picture';
import styles from './popup-card.module.css';

/** A white card with a cross in its corner. */
export function PopupCard({ height, children }: { height: number; children: ReactNode }) {
  return (
    <div className={styles.card} style={{ height }}>
      {children}
      <PopupCloseButton picture="back_close_black" className={styles.close} />
    </div>
  );
}

export function PopupButton({ className, ...props }: { className?: string; onTap(): void; children: ReactNode }) {
  return <KivoGestureDetector {...props} className={`${styles.button} ${className ?? ''}`} />;
}

export interface PopupCloseButtonProps {
  picture: string;
  size?: number;
  className?: string | undefined;
}

/** Closes the pop-up that it lies in. */
export class PopupCloseButton extends StatefulWidget<PopupCloseButtonProps> {
  override build() {
    const { picture, size = 28, className } = this.props;
    return (
      <KivoGestureDetector className={className} aria-label="关闭" onTap={() => routeOf(this)?.close()}>
        <Picture name={picture} width={size} height={size} fit="contain" />
      </KivoGestureDetector>
    );
  }
}
