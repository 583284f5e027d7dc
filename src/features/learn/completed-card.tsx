import type { FinishVocPackageStat } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './completed-card.module.css';
import { studyTopCardBottomContainer } from './study-top-card-bottom-container';

/** Shown in place of `BookProgress` once the whole word book is learned. */
export class CompletedCard extends StatefulWidget<{ finishStat: FinishVocPackageStat | undefined }> {
  override initState() {
    AppLogUtil.onEventV3('cell_show', { cell_type: 'book_finished' });
  }

  override build() {
    const { vocPackage, studyDays = 0 } = this.props.finishStat ?? {};
    return studyTopCardBottomContainer(
      <div className={styles.card}>
        <Picture name="quotation_mark" width={44} height={40} />
        <h2>恭喜你学完这本书</h2>
        <p>
          已学完全部 <strong>{vocPackage?.vocCount ?? 0}</strong>
          {'  词，学习用时 '}
          <strong>{studyDays}</strong>
          {'  天'}
        </p>
      </div>,
    );
  }
}
