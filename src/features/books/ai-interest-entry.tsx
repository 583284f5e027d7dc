import type { UserVocPackagePlan } from '~/data/messages';
import { Alog } from '~/host/alog';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { textWidth } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { AIInterestDialog } from './ai-interest-dialog';
import styles from './ai-interest-entry.module.css';

export interface AIInterestEntryProps {
  /** The plan whose interests are shown. The learner's choice is written into it. */
  plan: UserVocPackagePlan;
  interestSelectedOKCallback(): Promise<boolean>;
}

/** The part of the screen's width that the interests can't have, in pixels. */
const widthBesideInterests = 192;
/** The room between two interests, in pixels. */
const dividerWidth = 22;

/** Shows the first two of a plan's interests, and lets the learner choose others. */
export class AIInterestEntry extends StatefulWidget<AIInterestEntryProps> {
  private readonly _chooseInterests = async () => {
    const { plan, interestSelectedOKCallback } = this.props;
    const smartTags = await AIInterestDialog.showDialog(this, {
      smartTags: plan.smartTags,
      interestSelectedOKCallback,
    });
    Alog.info('test-test', `hasChanged = ${smartTags !== undefined}`);
    if (smartTags) this.setState(() => Object.assign(this.props.plan, { smartTags }));
  };

  override build() {
    const interests = this.props.plan.smartTags.filter(({ selected }) => selected === 1).slice(0, 2);
    const widths = interests.map(({ tagText }) => textWidth(tagText, { fontSize: 14 }) + dividerWidth);
    const width = widths.reduce((sum, value) => sum + value, -dividerWidth);
    const isCut = width > windowMetrics.value.width - widthBesideInterests;
    return (
      <KivoGestureDetector className={styles.row} onTap={this._chooseInterests}>
        <span className={styles.label}>我的学习兴趣</span>
        <span className={isCut ? styles.cut : styles.interests}>
          {interests.map(({ tagId, tagText }) => (
            <span key={tagId}>{tagText}</span>
          ))}
        </span>
        <Picture name="right_arrow" width={8} height={12} />
      </KivoGestureDetector>
    );
  }
}
