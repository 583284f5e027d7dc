import { createRef, type ReactNode } from 'react';
import { decisive, noteMovement } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './late-options.module.css';

/** Milliseconds in which there is only the question to be read. */
const optionsDelay = 1000;

/** The options of a challenge question. They appear after a second, and take no taps before that. */
export class LateOptions extends StatefulWidget<{ className: string | undefined; children: ReactNode }> {
  private readonly _box = createRef<HTMLDivElement>();

  override didMount() {
    noteMovement(this._box.current, optionsDelay);
  }

  override build() {
    const { className, children } = this.props;
    return (
      <div
        ref={this._box}
        className={`${styles.options} ${className}`}
        style={{ animationDelay: `${optionsDelay}ms` }}
        {...decisive}
      >
        {children}
      </div>
    );
  }
}
