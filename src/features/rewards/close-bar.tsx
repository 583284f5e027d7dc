import type { ReactNode } from 'react';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './close-bar.module.css';

/** The top of a page, with the button that closes the page on the left. */
export function CloseBar({ onClose, children }: { onClose(): void; children?: ReactNode }) {
  return (
    <div className={styles.bar}>
      <KivoGestureDetector aria-label="关闭" onTap={onClose}>
        <Picture name="x_icon" width={28} height={28} />
      </KivoGestureDetector>
      {children}
    </div>
  );
}
