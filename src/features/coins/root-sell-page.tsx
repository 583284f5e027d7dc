import { Fragment } from 'react';
import { EquipmentType, type MorphemePrice } from '~/data/messages';
import { Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { FadingAppBar } from '~/kit/fading-app-bar';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { PageBundle } from '~/kit/router/routes';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { purse } from '../tasks/purse';
import { Price } from './offer-cells';
import { Purchases } from './purchase';
import { RootExchangeDialog } from './root-exchange-dialog';
import styles from './root-sell-page.module.css';

const physics = new ClampingScrollPhysics();

const sections: { picture: string; caption?: string; heading?: string; text?: string }[] = [
  { picture: 'root_sell_bg1', caption: 'COMPLETE COLLECTION', heading: '常用词根，完整收录' },
  {
    picture: 'root_sell_bg2',
    caption: 'HIGH EFFICIENCY',
    heading: '同根词串记，效率翻7倍',
    text: '词根释义确保准确、统一，单词解析力求直白、简短，拒绝生拉硬造',
  },
  {
    picture: 'root_sell_bg3',
    caption: 'EASY TO UNDERSTAND',
    heading: '精心撰写，一看就懂',
    text: '使用词根串联单词，一个单词串起多个生词，10倍加速扩大你的单词库。',
  },
  {
    picture: 'root_sell_bg4',
    caption: 'EASY TO MEMORIZE',
    heading: '灵活记忆  单词拼写无忧',
    text: '开通词根助记后，全拼题型增加词根提示功能。',
  },
];

declare module '~/kit/router/routes' {
  interface Routes {
    '//root_sell_page': {
      equipment_type?: number;
      equipment_is_free?: boolean;
      equipment_is_exchanged?: boolean;
      equipment_content?: string;
      equipment_coins?: string;
      equipment_desc?: string;
      log_enter_from?: string;
    };
  }
}

/** Presents the aid that explains words by their roots, and sells it for a number of days unless it is free. */
export class RootSellPage extends LifecycleState<{ bundle: PageBundle<'//root_sell_page'> }> {
  private readonly _scrollController = this.own(new ScrollController());
  private readonly _equipmentType = this.props.bundle.getInt('equipment_type', EquipmentType.EquipmentMorpheme);
  private readonly _isFree = this.props.bundle.getBoolean('equipment_is_free');
  private readonly _aidName = this.props.bundle.getString('equipment_content', '词根助记');
  /** Usually loaded before the learner taps the button, so that the sheet with the prices opens at once. */
  private readonly _prices = this.own(
    new Loader(
      () =>
        purse.updateFrom(service.GetEquipmentList({ equipmentType: this._equipmentType }), ({ myCoins }) => myCoins),
      this,
      [serviceChanges.coins],
    ),
  );
  /** Whether the learner has the aid. The wallet, which opens this page, knows it; other links don't say. */
  private readonly _ownership = this.own(new Loader(() => this._askOwnership(), this, [serviceChanges.coins]));

  override initState() {
    super.initState();
    const { bundle } = this.props;
    const isGuest = User.instance.isLoggedIn === false;
    const enterFrom = bundle.getString('log_enter_from');
    AppLogUtil.onEventV3('enter_page', { content: 'roots_book_description', enter_from: enterFrom });
    if (this._isFree) return;
    const isOwnershipGiven = bundle.get('equipment_is_exchanged') !== undefined;
    if (isOwnershipGiven || isGuest) this._ownership.takeData(bundle.getBoolean('equipment_is_exchanged'));
    if (!isGuest) void this._catchUp().then(() => this._tellFailure());
    else if (!bundle.getString('equipment_coins')) void this._prices.load();
  }

  private async _askOwnership(): Promise<Reply<boolean>> {
    const reply = await purse.updateFrom(service.GetProductList(), ({ userCoins }) => userCoins);
    if (!reply || reply instanceof Refusal) return reply;
    return reply.equipmentZone.some(
      ({ equipmentType, isPaid }) => equipmentType === this._equipmentType && isPaid === 1,
    );
  }

  private _catchUp() {
    return Promise.all([this._prices.catchUp(), this._ownership.catchUp()]);
  }

  /** Null while it isn't known whether the learner has the aid. */
  private get _isOwner(): boolean | null {
    return User.instance.isLoggedIn === false ? false : this._ownership.data;
  }

  /** Null while the client still loads whether the learner has the aid. */
  private get _buttonText(): string | null {
    const isOwner = this._isOwner;
    if (isOwner === null) return this._ownership.failure && S.failure.retry;
    return isOwner ? '去续费' : '立即使用';
  }

  /** If the prices or the learner's purchases couldn't be loaded, says why in a toast, and returns true. */
  private _tellFailure(): boolean {
    const failure = this._prices.failure ?? this._ownership.failure;
    if (failure) this._showProblem(failure.message);
    return failure !== null;
  }

  private _showProblem(problem: string) {
    Alog.error('root_sell_page', problem);
    ToastUtil.showShortToast(problem);
  }

  private readonly _showRootExchangeDialog = () =>
    void this.act(async () => {
      const wasOwner = this._isOwner;
      if (!(await KivoRouter.checkLogin(this, 'roots_book_description'))) return;
      await ToastUtil.showLoadingWhile(this, this._catchUp());
      const info = this._prices.data;
      // Offer nothing if the learner turns out to have the aid already, or if the tap was only for loading again.
      if (this._tellFailure() || !info || this._isOwner !== wasOwner) return;
      const option = await kivoShowModalBottomSheet<MorphemePrice>(this, {
        builder: () => <RootExchangeDialog info={info} />,
      });
      AppLogUtil.onEventV3('show_card', { book_type: this._aidName, card_type: 'exchange_book_card' });
      if (option) await this._exchange(option);
    });

  private async _exchange({ id, coins }: MorphemePrice) {
    AppLogUtil.onEventV3('click_button', {
      button_type: 'exchange_confirm',
      book_type: this._aidName,
      price: String(coins),
    });
    const option = { equipmentType: this._equipmentType, subId: id };
    const purchase = Purchases.instance.buy({ ...option, coins }, () => service.DebitEquipment(option));
    const outcome = await ToastUtil.showLoadingWhile(this, purchase);
    if (!outcome) return;
    if (outcome.failure) {
      this._showProblem(outcome.failure.message);
      return;
    }
    if (outcome.notice) ToastUtil.showLongToast(outcome.notice);
    else ToastUtil.showShortToast(S.coins.bought);
    this._ownership.takeData(true);
  }

  override build() {
    this.follow(this._ownership);
    return (
      <div className={styles.page}>
        <div className={styles.room}>
          <KivoSingleChildScrollView controller={this._scrollController} physics={physics}>
            <div className={styles.content}>
              {sections.map(({ picture, caption, heading, text }) => (
                <Fragment key={picture}>
                  <Picture name={picture} className={styles.picture} />
                  <p className={styles.caption}>{caption}</p>
                  <h2 className={styles.heading}>{heading}</h2>
                  {text && <p className={styles.text}>{text}</p>}
                </Fragment>
              ))}
            </div>
          </KivoSingleChildScrollView>
          {this._isOwner && !this._isFree && (
            <p className={styles.notice}>
              <Picture name="root_exchanged" width={18} height={18} />
              你已获得词根助记，请在学习过程中查看
            </p>
          )}
        </div>
        {!this._isFree && this._buildExchangeButton()}
        <FadingAppBar title={this._aidName} scrollController={this._scrollController} />
      </div>
    );
  }

  private _buildExchangeButton() {
    const { bundle } = this.props;
    const text = this._buttonText;
    this.follow(this._prices);
    // The wallet tells this page the price. Other links don't, so then the first of the loaded prices shows.
    const coins = bundle.getString('equipment_coins') || this._prices.data?.priceList[0]?.coins;
    const tag = bundle.getString('equipment_desc');
    return (
      <KivoGestureDetector className={styles.sale} aria-label={text ?? undefined} onTap={this._showRootExchangeDialog}>
        <div className={styles.offer}>
          {coins && (
            <>
              <Price coins={coins} size={28} />
              {tag && <span className={styles.tag}>{tag}</span>}
            </>
          )}
        </div>
        <div className={styles.button}>
          <Picture name="bg_button_trapezoid" />
          {text ? (
            <>
              <span>{text}</span>
              <Picture name="triangle_right" width={8} height={12} />
            </>
          ) : (
            <LoadingBar initialShow />
          )}
        </div>
      </KivoGestureDetector>
    );
  }
}
