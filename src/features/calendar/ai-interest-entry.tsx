import type { SmartTag, UserVocPackagePlan } from '~/data/messages';
import { Alog } from '~/host/alog';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { textWidth } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { AIInterestDialog } from './ai-interest-dialog';
import styles from './ai-interest-entry.module.css';

export interface AIInterestEntryProps {
  plan: UserVocPackagePlan;
  interestSelectedOKCallback(): Promise<boolean>;
}

/** What the row has beside its interests. */
const otherWidth = 192;
/** Between two interests. */
const dividerWidth = 22;

/** Shows the first of a plan's interests, and leads to the choice of others. */
export class AIInterestEntry extends StatefulWidget<AIInterestEntryProps> {
  private _interests = this._readInterests();

  override didUpdateWidget({ plan }: AIInterestEntryProps) {
    if (plan !== this.props.plan) this._interests = this._readInterests();
  }

  private _readInterests(): SmartTag[] {
    return this.props.plan.smartTags.filter(({ selected }) => selected === 1).slice(0, 2);
  }

  private readonly _choose = async () => {
    const { plan, interestSelectedOKCallback } = this.props;
    const hasChanged = await AIInterestDialog.showDialog(this, {
      smartTags: plan.smartTags,
      interestSelectedOKCallback,
    });
    Alog.info('test-test', `hasChanged = ${hasChanged ?? false}`);
    // A choice that was refused is in the plan's tags all the same.
    if (!hasChanged) return;
    this.setState(() => {
      this._interests = this._readInterests();
    });
  };

  override build() {
    const widths = this._interests.map(({ tagText }) => textWidth(tagText, { fontSize: 14 }) + dividerWidth);
    const width = widths.reduce((sum, value) => sum + value, -dividerWidth);
    const isCut = width > windowMetrics.value.width - otherWidth;
    return (
      <KivoGestureDetector className={styles.row} onTap={this._choose}>
        <span className={styles.label}>{S.interests.mine}</span>
        <span className={isCut ? styles.cut : styles.interests}>
          {this._interests.map(({ tagId, tagText }) => (
            <span key={tagId}>{tagText}</span>
          ))}
        </span>
        <Picture name="right_arrow" width={8} height={12} />
      </KivoGestureDetector>
    );
  }
}
