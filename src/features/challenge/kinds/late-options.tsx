import type { ReactNode } from 'react';
import { decisive, noteMovement } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './late-options.module.css';

/** Milliseconds in which there is only the question to be read. */
const readingTime = 1000;

/** What a question can be answered with. Nobody answers it by a touch on what isn't there yet. */
export class LateOptions extends StatefulWidget<{ className: string | undefined; children: ReactNode }> {
  override initState() {
    noteMovement(readingTime);
  }

  override build() {
    const { className, children } = this.props;
    return (
      <div className={`${styles.options} ${className}`} style={{ animationDelay: `${readingTime}ms` }} {...decisive}>
        {children}
      </div>
    );
  }
}
