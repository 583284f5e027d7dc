import type { ReactNode } from 'react';
import { Timer } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import { expectField, type Keyboard } from '~/toolkit/text/field-to-come';
import { StatefulWidget } from '~/toolkit/widget';
import { FadingText } from './display/fading-text';
import styles from './mine-cell.module.css';
import { Picture } from './picture';
import { PressedRow, pressTime } from './pressed-row';

export interface MineCellWidgetProps {
  title: string;
  /** The name of a picture before the title. */
  iconName?: string;
  /** Stands at the right, before the arrow. For a text there is `MineCellText`. */
  contentWidget?: ReactNode;
  onTap?: () => void;
  /** The keyboard of the page that the row opens, if that begins with the focus in a text field. */
  keyboard?: Keyboard | undefined;
  /** Whether the row has an arrow. Without one, `onTap` never runs. */
  showRightArrow?: boolean;
  showRedPoint?: boolean;
}

/** A row that does something when it is tapped. It first darkens for a moment, and only then runs `onTap`. */
export class MineCellWidget extends StatefulWidget<MineCellWidgetProps> {
  private readonly _actionTimer = this.own(
    new Timer(pressTime, () => {
      const { showRightArrow = true, onTap } = this.props;
      const isLeaving = routeOf(this)?.isActive === false;
      if (showRightArrow && !isLeaving) onTap?.();
    }),
  );

  private readonly _onTap = () => {
    if (this.props.keyboard) expectField(this.props.keyboard);
    this._actionTimer.start();
  };

  override build() {
    const { title, iconName, contentWidget, showRightArrow = true, showRedPoint } = this.props;
    return (
      <PressedRow className={styles.row} excludeFromSemantics={!showRightArrow} onTap={this._onTap}>
        {iconName && <Picture name={iconName} width={24} height={24} className={styles.icon} />}
        <h2 className={styles.title}>
          {title}
          {showRedPoint && <i className={styles.point} />}
        </h2>
        <div className={styles.content}>{contentWidget}</div>
        {showRightArrow ? (
          <Picture name="grey_arr" width={8} height={12} className={styles.arrow} />
        ) : (
          <div className={styles.arrow} />
        )}
      </PressedRow>
    );
  }
}

/** The grey text at the right of a row, on one line. */
export function MineCellText({ children, hasPoint }: { children: ReactNode; hasPoint?: boolean }) {
  if (!hasPoint) return <FadingText className={styles.text}>{children}</FadingText>;
  return (
    <span className={styles.news}>
      {children}
      <i className={styles.point} />
    </span>
  );
}
