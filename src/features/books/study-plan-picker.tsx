import type { UserVocPackagePlan } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { AppLogUtil } from '~/host/app-log';
import { ask } from '~/kit/dialogs/ask';
import { joinDots } from '~/kit/display/whole-words';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { AIInterestEntry } from './ai-interest-entry';
import { DailyCountSlider, dailyCountOf } from './daily-count-slider';
import { PlanStatus } from './plan-saving';
import styles from './study-plan-picker.module.css';

export interface StudyPlanPickerProps {
  /** The plan to show. The learner's choice of interests is written into it; nothing else of it changes. */
  plan: UserVocPackagePlan;
  onRemoved(): void;
}

/** A book's plan: how many words a day, and in how many days it is finished; of a finished book, how long it took. */
export class StudyPlanPicker extends StatefulWidget<StudyPlanPickerProps> {
  dailyCount = dailyCountOf(this.props.plan);

  private readonly _onSlide = (count: number) => {
    this.setState(() => {
      this.dailyCount = count;
    });
  };

  private readonly _askToDelete = async () => {
    const title = '移除后词书将不再展示，但学习进度会被保留。确定移除？';
    if (await ask(this, { title, positive: '移除' })) await this._deleteBook();
  };

  private async _deleteBook() {
    const reply = await service.DeleteMyPackage({ packId: this.props.plan.vocPackage?.packageId ?? 0 });
    if (!answerOf(reply)) {
      ToastUtil.showLongToast('删除失败,请重试');
      return;
    }
    this.props.onRemoved();
    AppLogUtil.onEventV3('change_plan', { content: 'delete_books' });
    ToastUtil.showLongToast('删除成功');
  }

  private _buildTitle() {
    const { vocPackage, status } = this.props.plan;
    return (
      <header className={styles.head}>
        <h2>{joinDots(vocPackage?.title ?? '')}</h2>
        {status === PlanStatus.owned && (
          <KivoGestureDetector className={styles.delete} onTap={this._askToDelete}>
            删除
          </KivoGestureDetector>
        )}
      </header>
    );
  }

  override build() {
    const { plan } = this.props;
    const vocCount = plan.vocPackage?.vocCount ?? 0;
    const wordsLeft = Math.max(0, vocCount - plan.userStudyVocCount);
    if (plan.status === PlanStatus.finished) {
      return (
        <section>
          {this._buildTitle()}
          <div className={styles.card}>
            <p className={styles.finished}>-这本书已学完-</p>
            <div className={styles.meter}>
              <Figure label="已学完全部" count={vocCount} unit="词" />
              <Figure label="学习用时" count={plan.studyDays} unit="天" />
            </div>
          </div>
        </section>
      );
    }
    const hasInterests = plan.vocPackage?.isSmartPack === 1 && plan.smartTags.length > 0;
    return (
      <section>
        {this._buildTitle()}
        {hasInterests && <AIInterestEntry plan={plan} interestSelectedOKCallback={async () => true} />}
        <div className={styles.card}>
          <h3 className={styles.label}>{S.welcome.wordsPerDay}</h3>
          <div className={styles.range}>
            <DailyCountSlider value={this.dailyCount} onChanged={this._onSlide} />
          </div>
          <div className={styles.meter}>
            <Figure label="单词总数" count={vocCount} unit="词" />
            <Figure label="待学单词" count={wordsLeft} unit="词" />
            <Figure label="学完需要" count={Math.ceil(wordsLeft / this.dailyCount)} unit="天" />
          </div>
        </div>
      </section>
    );
  }
}

function Figure({ label, count, unit }: { label: string; count: number; unit: string }) {
  return (
    <div className={styles.figure}>
      {label}
      <p>
        <b>{count}</b> {unit}
      </p>
    </div>
  );
}
