import { LocalStudyUnitData } from '~/data/study-unit-cache';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { UnitPage } from './unit-page';

/** A word whose unit the phone has kept. The first page of the pager shows the oldest unit. */
export class VideoPageLoadingDB extends UnitPage {
  protected override async fetchUnit(): Promise<LoadingErrorType | null> {
    const { pager, record } = this.props;
    const position = pager.records.indexOf(record);
    const count = (await LocalStudyUnitData.queryCountFromDB(pager.bookId)) ?? 0;
    const unit = position < count ? await LocalStudyUnitData.queryFromDB(pager.bookId, count - 1 - position) : null;
    if (!unit?.vid) return LoadingErrorType.NO_LOCAL_DB;
    const { videoUnit: next } = pager.records[position + 1] ?? {};
    record.updateData({
      videoUnit: unit.videoUnit,
      nextTaskType: unit.nextTaskType,
      nextItemMeta: next?.itemDetail?.itemMeta,
      nextUnitTips: next?.vocMeta?.vocabulary,
      nextVocMeta: next?.vocMeta,
    });
    pager.updatePagerData(record, { hasMore: false });
    return null;
  }
}
