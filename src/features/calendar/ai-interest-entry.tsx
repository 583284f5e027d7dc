import type { UserVocPackagePlan } from '~/data/messages';
import { Alog } from '~/host/alog';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { AIInterestDialog } from './ai-interest-dialog';
import styles from './ai-interest-entry.module.css';

export interface AIInterestEntryProps {
  plan: UserVocPackagePlan;
  interestSelectedOKCallback(): Promise<boolean>;
}

/** Shows the first of a plan's interests, and leads to the choice of others. */
export class AIInterestEntry extends StatefulWidget<AIInterestEntryProps> {
  private readonly _choose = async () => {
    const { plan, interestSelectedOKCallback } = this.props;
    const hasChanged = await AIInterestDialog.showDialog(this, {
      smartTags: plan.smartTags,
      interestSelectedOKCallback,
    });
    void Alog.info('test-test', `hasChanged = ${hasChanged ?? false}`);
    this.setState();
  };

  override build() {
    const chosen = this.props.plan.smartTags.filter(({ selected }) => selected === 1).slice(0, 2);
    return (
      <KivoGestureDetector className={styles.row} onTap={this._choose}>
        <span className={styles.label}>我的学习兴趣</span>
        <span className={styles.interests}>
          {chosen.map(({ tagId, tagText }) => (
            <span key={tagId}>{tagText}</span>
          ))}
        </span>
        <Picture name="right_arrow" width={8} height={12} />
      </KivoGestureDetector>
    );
  }
}
