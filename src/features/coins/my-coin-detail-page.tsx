import type { CoinRecord, RespOfGetRevenueList } from '~/data/messages';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { KivoAppBarBackButton } from '~/kit/app-bar';
import { EmptyPlaceHolder } from '~/kit/display/empty-place-holder';
import { KivoListViewPageState } from '~/kit/pages/list-view-page';
import { PagedList } from '~/kit/pages/paged-list';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { KivoTabBar } from '~/kit/tab-bar';
import { DateUtils } from '~/toolkit/date-utils';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { StatefulWidget } from '~/toolkit/widget';
import { RevenueType, withdrawalEvent } from './coin-records';
import styles from './my-coin-detail-page.module.css';

const revenueTypes = [RevenueType.income, RevenueType.expense];
const withdrawalStates = ['', '提现中，如失败将在5分钟内返还', '提现失败，奖学金已返还'];
const recordsAtOnce = 12;

declare module '~/kit/router/routes' {
  interface Routes {
    '//my_coin_detail': NoParams;
  }
}

/** The records of the learner's coins: income in one tab, expenses in the other. */
export class MyCoinDetailPage extends StatefulWidget {
  private readonly _pages = this.own(new PageController());

  override build() {
    return (
      <KivoScaffold
        body={
          <div className={styles.page}>
            <header className={styles.bar}>
              <KivoAppBarBackButton />
              <div className={styles.tabs}>
                <KivoTabBar titles={['收入', '支出']} pages={this._pages} />
              </div>
            </header>
            <div className={styles.lists}>
              <KivoSpecialPageView
                controller={this._pages}
                itemCount={revenueTypes.length}
                itemBuilder={(index) => <MyCoinDetailTabPage revenueType={revenueTypes[index] ?? RevenueType.income} />}
                keepAlive
              />
            </div>
          </div>
        }
      />
    );
  }
}

class MyCoinDetailTabPage extends KivoListViewPageState<{ revenueType: RevenueType }, RespOfGetRevenueList> {
  protected override readonly list: PagedList<CoinRecord, number, RespOfGetRevenueList> = this.own(
    new PagedList({
      request: (offset) =>
        service.GetRevenueList({
          offset: offset ?? 0,
          count: this.list.countToRequest(offset, recordsAtOnce),
          revenueType: this.props.revenueType,
        }),
      read: ({ coinRecords, hasMore, nextOffset }) => ({ rows: coinRecords, next: hasMore === 1 ? nextOffset : null }),
      // Two records may be alike in every field, so none of the fields can be the key.
      keyOf: (record) => record,
    }),
  );

  protected override get shownData() {
    return [serviceChanges.coins];
  }

  protected override get listViewPadding() {
    return '12px 0 var(--safe-bottom)';
  }

  /** Only the list: the title bar belongs to the page around both tabs. */
  protected override build() {
    return this.buildContentWidget();
  }

  protected override buildResponseWidget() {
    if (this.list.rows.length) return this.buildRefreshListView();
    const isIncome = this.props.revenueType === RevenueType.income;
    return (
      <EmptyPlaceHolder
        imageAsset="empty_income_placeholder"
        tipText={isIncome ? '目前还没有任何收入哦' : '目前还没有任何支出哦'}
        showButton={isIncome}
        onButtonTap={() => KivoRouter.navigatorBackToHome(this)}
      />
    );
  }

  protected override buildListItem(index: number) {
    const record = this.list.rows[index];
    return record && <RecordRow record={record} isIncome={this.props.revenueType === RevenueType.income} />;
  }
}

function RecordRow({ record, isIncome }: { record: CoinRecord; isIncome: boolean }) {
  const { coins, description, createTime, eventType, status } = record;
  return (
    <div className={styles.row}>
      <h3 className={styles.description}>{description}</h3>
      <p className={isIncome ? styles.income : styles.expense}>
        {isIncome && '+'}
        {coins}
        <Picture name="gold_coin" width={18} height={18} />
      </p>
      <p className={styles.note}>{DateUtils.readTimestamp(Number(createTime))}</p>
      {eventType === withdrawalEvent && <p className={styles.note}>{withdrawalStates[status]}</p>}
    </div>
  );
}
