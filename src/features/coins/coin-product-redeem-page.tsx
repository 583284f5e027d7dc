import type { Product, RespOfConfirmOrder, RouteInfo } from '~/data/messages';
import { getFullUri } from '~/data/network-config';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AdvancedImage } from '~/kit/advanced-image';
import { KivoBottomButton } from '~/kit/bottom-button';
import { ask } from '~/kit/dialogs/ask';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { PageBundle } from '~/kit/router/routes';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { FocusNode, hideKeyboard, TextEditingController, TextField } from '~/toolkit/text/text-field';
import type { BuildContext } from '~/toolkit/widget';
import { purse } from '../tasks/purse';
import styles from './coin-product-redeem-page.module.css';
import { inYuan } from './in-yuan';
import { Price, priceOf } from './offer-cells';
import { Purchases } from './purchase';

type AddressKey = 'receiver' | 'phone' | 'cityZone' | 'fullAddress';

const fields: { key: AddressKey; label: string; hint: string; missing: string }[] = [
  { key: 'receiver', label: '收货人：', hint: '请填写收货人姓名', missing: '请填写收货人' },
  { key: 'phone', label: '手机号码：', hint: '请填写收货人手机号', missing: '请填写手机号码' },
  { key: 'cityZone', label: '所在地区：', hint: '请填写省、市、区县', missing: '请填写所在地区' },
  { key: 'fullAddress', label: '详细地址：', hint: '街道、楼牌号等', missing: '请填写详细地址' },
];

/** Opens the service's page about an order. */
export async function openOrder(context: BuildContext, orderId: number, isInPlace = false): Promise<void> {
  const url = await getFullUri('c/exchange_detail', { order_id: String(orderId) });
  void KivoRouter.navigatorPushBySchema(context, '//webview', {
    params: { url, title: '兑换详情' },
    navigatorType: isInPlace ? 'pushReplacement' : 'push',
  });
}

declare module '~/kit/router/routes' {
  interface Routes {
    '//coin_product_redeem': { product_id: number; is_coin_enough: boolean };
  }
}

/** Asks where to send a gift, and orders it for coins. */
export class CoinProductRedeemPage extends KivoRequestPageState<
  { bundle: PageBundle<'//coin_product_redeem'> },
  RespOfConfirmOrder
> {
  private readonly _texts = fields.map(() => this.own(new TextEditingController()));
  private readonly _focuses = fields.map(() => this.own(new FocusNode()));
  /** The address of the learner's last gift, as the service knows it. */
  private _lastGiftAddress: RouteInfo | undefined;

  private get _productId(): number {
    return this.props.bundle.getInt('product_id');
  }

  override get title() {
    return '确认兑换';
  }

  /** The page loads again on a new day, too, since a gift may be cheaper on some days. */
  protected override get shownData() {
    return [serviceChanges.coins, serviceChanges.days];
  }

  protected override async createRequestFuture() {
    void purse.catchUp();
    const reply = await service.ConfirmOrder({ productId: this._productId });
    const answer = answerOf(reply);
    if (answer) this._fillAddress(answer.routeInfo);
    return reply;
  }

  /** Fills in the address of the last gift. What the learner has typed stays. */
  private _fillAddress(address: RouteInfo | undefined) {
    for (const [index, { key }] of fields.entries()) {
      const text = this._texts[index];
      if (text?.value === (this._lastGiftAddress?.[key] ?? '')) text.value = address?.[key] ?? '';
    }
    this._lastGiftAddress = address;
  }

  private get _address(): Record<AddressKey, string> {
    const entries = fields.map(({ key }, index) => [key, this._texts[index]?.value.trim() ?? '']);
    return Object.fromEntries(entries) as Record<AddressKey, string>;
  }

  /** Why the gift can't be ordered yet, in words for the learner; undefined if it can. */
  private _problemWith(product: Product | undefined): string | undefined {
    if (!this._canPay(product)) return '奖学金余额不足';
    const address = this._address;
    return fields.find(({ key }) => !address[key])?.missing;
  }

  /** While the gift's price or the balance is unknown, this relies on the page's parameter `is_coin_enough`. */
  private _canPay(product: Product | undefined): boolean {
    const { coins } = this.follow(purse);
    if (!product || coins === null) return this.props.bundle.getBoolean('is_coin_enough');
    return purse.canPay(priceOf(product));
  }

  private readonly _submit = () =>
    void this.act(async () => {
      hideKeyboard();
      const routeInfo = this._address;
      if (!(await ask(this, { title: '是否确认兑换', negative: '否', positive: '是' }))) return;
      const productId = this._productId;
      const purchase = Purchases.instance.buy({ productId }, () => service.Order({ productId, routeInfo }), routeInfo);
      const order = await ToastUtil.showLoadingWhile(this, purchase, '正在提交');
      if (!order) return;
      const { data, failure, notice, isStillToBuy } = order;
      const isHere = routeOf(this)?.isActive;
      if (failure) ToastUtil.showShortToast(failure.message);
      else if (notice) ToastUtil.showLongToast(notice);
      else if (!isHere) ToastUtil.showShortToast(S.coins.bought);
      if (failure || isStillToBuy || !isHere) return;
      if (data) await openOrder(this, data.orderId, true);
      else void KivoRouter.navigatorPushBySchema(this, '//my_redeem', { navigatorType: 'pushReplacement' });
    });

  protected override buildResponseWidget({ product }: RespOfConfirmOrder) {
    for (const text of this._texts) this.follow(text);
    const problem = this._problemWith(product);
    return (
      <KivoGestureDetector className={styles.page} excludeFromSemantics onTap={hideKeyboard}>
        <KivoSingleChildScrollView className={styles.scroll ?? ''}>
          <div className={styles.content}>
            {product && <ProductCard product={product} />}
            <h2 className={styles.heading}>收货地址</h2>
            {fields.map(({ key }, index) => (
              <div key={key}>{this._buildField(index)}</div>
            ))}
          </div>
        </KivoSingleChildScrollView>
        <KivoBottomButton
          text="确认兑换"
          isEnabled={!problem}
          onPressed={this._submit}
          onDisabledPressed={() => problem && ToastUtil.showShortToast(problem)}
        />
      </KivoGestureDetector>
    );
  }

  private _buildField(index: number) {
    const field = fields[index] as (typeof fields)[number];
    const nextFocus = this._focuses[index + 1];
    return (
      <div className={styles.field}>
        <span>{field.label}</span>
        <TextField
          controller={this._texts[index] as TextEditingController}
          focusNode={this._focuses[index] as FocusNode}
          placeholder={field.hint}
          inputMode={field.key === 'phone' ? 'tel' : 'text'}
          enterKeyHint={nextFocus ? 'next' : 'done'}
          onSubmitted={() => (nextFocus ? nextFocus.requestFocus() : hideKeyboard())}
        />
      </div>
    );
  }
}

function ProductCard({ product }: { product: Product }) {
  return (
    <div className={styles.card}>
      <AdvancedImage
        url={`${product.picUrl}~240x330.png`}
        width={60}
        height={82}
        fit="cover"
        className={styles.picture}
      />
      <div className={styles.texts}>
        <h3 className={styles.title}>{product.displayTitle}</h3>
        <p className={styles.value}>价值 ¥{inYuan(product.realPrice)}</p>
        <p className={styles.badges}>
          <span>快递包邮</span>
          <span>5个工作日内发货</span>
        </p>
        <div className={styles.price}>
          <Price coins={priceOf(product)} size={24} />
        </div>
      </div>
    </div>
  );
}
