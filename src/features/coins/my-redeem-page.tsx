import type { Order, RespOfGetMyOrders } from '~/data/messages';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { EmptyPlaceHolder } from '~/kit/display/empty-place-holder';
import { KivoListViewPageState } from '~/kit/pages/list-view-page';
import { PagedList } from '~/kit/pages/paged-list';
import { openOrder } from './coin-product-redeem-page';
import { OrderCell } from './offer-cells';

const ordersAtOnce = 10;

declare module '~/kit/router/routes' {
  interface Routes {
    '//my_redeem': NoParams;
  }
}

/** The gifts that the learner has ordered. */
export class MyRedeemPage extends KivoListViewPageState<object, RespOfGetMyOrders> {
  protected override readonly list: PagedList<Order, number, RespOfGetMyOrders> = this.own(
    new PagedList({
      request: (offset) =>
        service.GetMyOrders({ offset: offset ?? 0, count: this.list.countToRequest(offset, ordersAtOnce) }),
      read: ({ orderList, hasMore, nextOffset }) => ({ rows: orderList, next: hasMore ? nextOffset : null }),
      keyOf: ({ orderId }) => orderId,
    }),
  );

  protected override get shownData() {
    return [serviceChanges.coins];
  }

  override get title() {
    return '我的兑换';
  }

  protected override get listViewPadding() {
    return '20px 4px var(--safe-bottom)';
  }

  protected override buildResponseWidget() {
    if (this.list.rows.length) return this.buildRefreshListView();
    return <EmptyPlaceHolder imageAsset="empty_redeem_placeholder" tipText="目前还没有兑换任何礼品" />;
  }

  protected override buildListItem(index: number) {
    const order = this.list.rows[index];
    return order && <OrderCell order={order} onTap={() => void openOrder(this, order.orderId)} />;
  }
}
