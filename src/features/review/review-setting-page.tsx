import type { ExerciseBlock } from '~/data/messages';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { KivoScaffold } from '~/kit/scaffold';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { fitLine } from '~/toolkit/text/fit';
import { StatefulWidget } from '~/toolkit/widget';
import { ExerciseType } from '../session/exercise-type';
import { type ReviewSetting, readReviewSetting, saveReviewSetting } from '../session/review-setting';
import styles from './review-setting-page.module.css';

/** Makes the letters of a long name smaller, down to 14 pixels. A still longer name takes a second line. */
const fitName = fitLine(14);

export interface ReviewSettingPageProps {
  /** The kinds of questions on offer. */
  exerciseBlocks: ExerciseBlock[];
  isNewWordBookReview: boolean;
}

/** Lets the learner choose which kinds of questions a review asks, and closes with the chosen set. */
export class ReviewSettingPage extends StatefulWidget<ReviewSettingPageProps> {
  private _setting: ReviewSetting = { isCustom: false, exerciseTypes: ExerciseType.getExerciseTypeCapable() };

  override initState() {
    void this._readSetting();
  }

  private async _readSetting() {
    this._changeSetting(await readReviewSetting(this.props.isNewWordBookReview));
  }

  private _changeSetting(setting: ReviewSetting) {
    this.setState(() => {
      this._setting = setting;
    });
  }

  /** Chooses the custom review or the smart one. Both begin with all kinds of questions. */
  private _chooseReview(isCustom: boolean) {
    this._changeSetting({ isCustom, exerciseTypes: ExerciseType.getExerciseTypeCapable() });
  }

  private readonly _chooseSmart = () => this._chooseReview(false);

  private readonly _chooseCustom = () => {
    if (!this._setting.isCustom) this._chooseReview(true);
  };

  private _toggleType(exerciseType: bigint) {
    const { exerciseTypes } = this._setting;
    const isChosen = (exerciseTypes & exerciseType) !== 0n;
    const changedTypes = isChosen ? exerciseTypes & ~exerciseType : exerciseTypes | exerciseType;
    if (changedTypes) this._changeSetting({ isCustom: true, exerciseTypes: changedTypes });
    else ToastUtil.showShortToast('请至少选择一个题型');
  }

  private readonly _confirm = async () => {
    await saveReviewSetting(this.props.isNewWordBookReview, this._setting);
    routeOf(this)?.close(this._setting.exerciseTypes);
  };

  override build() {
    const { isCustom } = this._setting;
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText="复习设置" />}
        body={
          <div className={styles.page}>
            <KivoSingleChildScrollView className={styles.scroll}>
              <div className={styles.content} role="radiogroup">
                <Choice
                  title="智能复习"
                  note="根据单词掌握度智能匹配题型"
                  isChecked={!isCustom}
                  onTap={this._chooseSmart}
                />
                <Choice
                  title="自定义复习"
                  note="优先推出选中题型，结合单词掌握度进行调整"
                  isChecked={isCustom}
                  onTap={this._chooseCustom}
                />
                {isCustom && this._buildCustomType()}
              </div>
            </KivoSingleChildScrollView>
            <div className={styles.foot}>
              <KivoCornflowerButton text="确认设置" onPressed={this._confirm} />
            </div>
          </div>
        }
      />
    );
  }

  private _buildCustomType() {
    return (
      <>
        <h2 className={styles.heading}>选择复习题型</h2>
        <div className={styles.types}>
          {this.props.exerciseBlocks.map(({ blockName, exerciseType }) => (
            <KivoGestureDetector
              key={String(exerciseType)}
              className={styles.type}
              role="checkbox"
              aria-checked={(this._setting.exerciseTypes & exerciseType) !== 0n}
              onTap={() => this._toggleType(exerciseType)}
            >
              <p ref={fitName}>{blockName}</p>
            </KivoGestureDetector>
          ))}
        </div>
      </>
    );
  }
}

interface ChoiceProps {
  title: string;
  note: string;
  isChecked: boolean;
  onTap(): void;
}

function Choice({ title, note, isChecked, onTap }: ChoiceProps) {
  return (
    <KivoGestureDetector className={styles.choice} role="radio" aria-checked={isChecked} onTap={onTap}>
      <div>
        <h2>{title}</h2>
        <p>{note}</p>
      </div>
      {isChecked ? <Picture name="checkbox_checked_icon" width={20} height={20} /> : <div className={styles.ring} />}
    </KivoGestureDetector>
  );
}
