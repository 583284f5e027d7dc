import { createRef, type ReactNode } from 'react';
import { decisive, noteMovement } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './late-options.module.css';

/** Milliseconds in which there is only the question to be read. */
const readingTime = 1000;

/** What a question can be answered with. Nobody answers it by a touch on what isn't there yet. */
export class LateOptions extends StatefulWidget<{ className: string | undefined; children: ReactNode }> {
  private readonly _box = createRef<HTMLDivElement>();

  override didMount() {
    noteMovement(this._box.current, readingTime);
  }

  override build() {
    const { className, children } = this.props;
    return (
      <div
        ref={this._box}
        className={`${styles.options} ${className}`}
        style={{ animationDelay: `${readingTime}ms` }}
        {...decisive}
      >
        {children}
      </div>
    );
  }
}
