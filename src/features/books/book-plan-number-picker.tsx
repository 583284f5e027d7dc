import type { VocPackage } from '~/data/messages';
import { studyDayOf } from '~/data/study-day';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { joinDots } from '~/kit/display/whole-words';
import { KivoDoubleRowPicker } from '~/kit/pickers/double-row-picker';
import { FootCard } from '~/kit/pickers/foot-card';
import { Picture } from '~/kit/picture';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import styles from './book-plan-number-picker.module.css';
import { planRows, rowOf } from './plan-rows';

export interface BookPlanNumberPickerProps {
  dailyPlanCount: number;
  learnedVocCount: number;
  learnedTodayCount: number;
  vocPackage: VocPackage;
  /** Saves the plan, and tells whether that went well. */
  onClickSave(dailyCount: number): Promise<boolean>;
}

/** Asks how many words of a book to learn each day, and says when the book will be finished. */
export class BookPlanNumberPicker extends StatefulWidget<BookPlanNumberPickerProps> {
  private readonly _rows = planRows(
    this.props.vocPackage.vocCount - this.props.learnedVocCount,
    this.props.learnedTodayCount,
  );
  private _selectedIndex = rowOf(this.props.dailyPlanCount, this._rows);

  static showPicker(context: BuildContext, props: BookPlanNumberPickerProps): void {
    void kivoShowModalBottomSheet(context, { builder: () => <BookPlanNumberPicker {...props} /> });
    AppLogUtil.onEventV3('enter_page', { content: 'book_plan', enter_from: 'book_detail_page' });
  }

  private get _finishDateText(): string {
    const date = new Date(studyDayOf(clock.now()).start);
    date.setDate(date.getDate() + (this._rows[this._selectedIndex]?.daysAhead ?? 0));
    return `计划完成日期：${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日`;
  }

  private readonly _onScrollListener = (index: number) => {
    this.setState(() => {
      this._selectedIndex = index;
    });
  };

  private readonly _save = () =>
    this.act(async () => {
      const row = this._rows[this._selectedIndex];
      if (!row) return;
      const saving = this.props.onClickSave(row.dailyCount).catch(() => false);
      if (await ToastUtil.showLoadingWhile(this, saving)) routeOf(this)?.close();
    });

  override build() {
    return (
      <FootCard className={styles.card} height={414}>
        <div className={styles.head}>
          <h2>{joinDots(this.props.vocPackage.title)}</h2>
          <p>{this._finishDateText}</p>
          <KivoGestureDetector className={styles.close} aria-label="关闭" onTap={() => routeOf(this)?.close()}>
            <Picture name="back_close_black" width={28} height={28} />
          </KivoGestureDetector>
        </div>
        <div className={styles.columns}>
          <span>每日学习词数</span>
          <span>完成天数</span>
        </div>
        <div className={styles.wheel}>
          <KivoDoubleRowPicker
            aria-label="每日学习词数"
            initialIndex={this._selectedIndex}
            leftNumbers={this._rows.map(({ dailyCount }) => dailyCount)}
            rightNumbers={this._rows.map(({ finishDays }) => finishDays)}
            listener={this._onScrollListener}
          />
        </div>
        <div className={styles.foot}>
          <KivoCornflowerButton text="确认保存" onPressed={this._save} />
        </div>
      </FootCard>
    );
  }
}
