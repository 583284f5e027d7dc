import type { RespOfConfirmWithdraw, RespOfPrepareWithdraw, WithdrawPacket } from '~/data/messages';
import { Preference } from '~/data/preference';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { SpKeys } from '~/data/sp-keys';
import { getUserAgent } from '~/data/user-agent';
import { AppLogUtil } from '~/host/app-log';
import { deployment } from '~/host/deployment';
import { ProjectModePlugin } from '~/host/project-mode';
import { QvWebview } from '~/host/qv-webview';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { ask } from '~/kit/dialogs/ask';
import { IconWithdrawalCell } from '~/kit/display/withdrawal-cell';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { fadeInAndOutRoute } from '~/kit/router/route-builders';
import type { PageBundle, RouteName } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { goToScholarshipRules } from '~/kit/study-web-pages';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import type { Route } from '~/toolkit/navigation/route';
import { routeOf } from '~/toolkit/navigation/route-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { Signal } from '~/toolkit/signal';
import { purse } from '../tasks/purse';
import { inYuan } from './in-yuan';
import styles from './my-coin-withdrawal-page.module.css';
import { Withdrawals, withdrawalClosed } from './withdrawal';

/** Whether the learner has agreed that their name and account are used for the payment. */
const hasAgreed = new Preference(SpKeys.showWithdrawalConfirm, false, 'learner');

/** Milliseconds in which the host's payment page comes up. Until then, a touch doesn't mean that it was closed. */
const paymentPageDelay = 1000;

declare module '~/kit/router/routes' {
  interface Routes {
    '//coin_withdrawal': { withdrawal_hint?: string; url?: string };
  }
}

/** Pays coins out as money. Closes with `withdrawalClosed` after the learner has been on the host's payment page. */
export class MyCoinWithdrawalPage extends KivoRequestPageState<
  { bundle: PageBundle<'//coin_withdrawal'> },
  RespOfPrepareWithdraw
> {
  override initState() {
    super.initState();
    AppLogUtil.onEventV3('enter_page', { content: 'cash_out_list' });
  }

  protected override get shownData() {
    return [serviceChanges.coins];
  }

  protected override createRequestFuture() {
    return purse.updateFrom(service.PrepareWithdraw(), ({ myCoins }) => myCoins);
  }

  private _choosePacket(packet: WithdrawPacket, userCents: number) {
    return this.act(async () => {
      if (packet.cents <= 0) return;
      if (userCents < packet.cents) await this._offerInvitation();
      else if ((await this._askForConsent()) && (await this._confirm(packet)))
        await this._createWithdrawOrder(packet.cents);
    });
  }

  private async _offerInvitation() {
    const { bundle } = this.props;
    const isInviting = await ask(this, {
      title: '奖学金余额不足',
      message: bundle.getString('withdrawal_hint', '提现失败了!'),
      negative: '暂不邀请',
      positive: S.reward.inviteNow,
    });
    if (!isInviting) return;
    const url = bundle.getString('url') || ('//invite_code' satisfies RouteName);
    await KivoRouter.openLink(this, url, { routeBuilder: (_context, page) => fadeInAndOutRoute(page) });
    routeOf(this)?.close();
  }

  private async _askForConsent(): Promise<boolean> {
    if (await hasAgreed.read()) return true;
    const isAgreed = await ask(this, {
      title: '用户个人信息授权书',
      messageWidget: <Authorisation />,
      negative: '不同意',
      positive: '同意',
    });
    if (isAgreed) void hasAgreed.save(true);
    return isAgreed;
  }

  private async _confirm({ coins }: WithdrawPacket): Promise<boolean> {
    AppLogUtil.onEventV3('notice_popup_show', { content: 'cash_out' });
    // The zero-width space lets a line end before the number. Otherwise, it could end between the number and 奖学金.
    const title = `提现成功前将冻结\u200b${coins}奖学金，是否确认提现？`;
    const isSure = await ask(this, { title, positive: '确定' });
    AppLogUtil.onEventV3('click_button', { content: 'cash_out', button_type: isSure ? 'ensure' : 'cancel' });
    return isSure;
  }

  private async _createWithdrawOrder(cents: number) {
    const ordered = new Signal();
    void ToastUtil.showLoadingWhile(this, ordered.reached);
    await Withdrawals.instance.make(cents, (reply) => {
      ordered.complete();
      return this._openPaymentPage(reply);
    });
  }

  private async _openPaymentPage(reply: Reply<RespOfConfirmWithdraw>) {
    const [userAgent, isProjectMode] = await Promise.all([getUserAgent(), ProjectModePlugin.isProjectMode()]);
    if (!(await onceUncovered(this))) return;
    const route = routeOf(this) as Route;
    const paymentPage = answerOf(reply)?.cjUrl;
    if (!paymentPage) {
      ToastUtil.showShortToast(reply?.errTips || '创建订单失败');
      return;
    }
    const wasOpen = await new Promise<boolean>((close) => {
      QvWebview.openWithdrawalPage(paymentPage, userAgent, isProjectMode, (_, hasOpened) => close(hasOpened));
      this._whenBack(route, () => close(true));
    });
    if (wasOpen) route.close(withdrawalClosed);
    else ToastUtil.showShortToast(S.tryLater);
  }

  /**
   * Calls `onBack` at the learner's next touch of the client, or when they go back from this page. Either shows that
   * the host's payment page has closed, which not every host reports.
   */
  private _whenBack(route: Route, onBack: () => void) {
    // Ignores touches at first: a finger may still touch the client while the host's page comes up.
    Timer.run(paymentPageDelay, () => addEventListener('pointerup', onBack, { once: true }));
    route.addWillPopCallback(() => {
      onBack();
      return true;
    });
  }

  protected override build() {
    const rules = (
      <KivoGestureDetector className={styles.rules} onTap={() => void goToScholarshipRules(this, '提现规则')}>
        规则说明
      </KivoGestureDetector>
    );
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText="提现" rightAction={rules} />}
        body={this.buildContentWidget()}
      />
    );
  }

  protected override buildResponseWidget({ myCoins, cents, withdrawList }: RespOfPrepareWithdraw) {
    return (
      <div className={styles.page}>
        <p className={styles.label}>当前奖学金</p>
        <p className={styles.balance}>
          <b>{myCoins}</b>
          <Picture name="my_coin_card_gold_num" width={24} height={24} />
          <span>约</span>
          <em>{inYuan(cents)}</em>
          <span>元</span>
        </p>
        <h2 className={styles.choose}>选择金额提现到支付宝</h2>
        <KivoSingleChildScrollView className={styles.scroll ?? ''}>
          <div className={styles.amounts}>
            {withdrawList.map((packet) => (
              <div key={packet.cents} className={styles.amount}>
                <IconWithdrawalCell
                  value={packet.cents}
                  newUser={packet.newUserGift === 1}
                  onPressed={() => void this._choosePacket(packet, cents)}
                />
              </div>
            ))}
          </div>
        </KivoSingleChildScrollView>
      </div>
    );
  }
}

const consentParagraphs = [
  '一、个人信息收集',
  '因本人对在“知岚背单词”上获得的奖学金有提现需求，本人自愿填写本人姓名、支付宝账号信息，本人知晓上述信息属于个人信息，特此授权公司在符合相关法律法规及本人授权范围内收集、使用上述信息。公司仅在为提供服务之目的所必需的期间内保留前述个人信息。',
  '二、个人信息使用',
  '公司承诺对收集的上述个人信息，仅用于用户提现、纳税申报、反欺诈类资金安全用途。',
  '三、个人信息共享',
  '公司对收集的上述个人信息承担严格保密义务，仅在下列情况下才将个人信息与第三方共享：',
  '1） 获得用户明确授权或同意；',
  '2） 基于提供提现服务所必需的目的，向合作第三方支付公司（“支付宝”） 提供上述个人信息；',
  '本人已充分阅读、理解并完全同意本授权书的所有内容，点击同意视同本人接受本授权书（点击同意的时间即为本授权书生效的时间）。',
];

function Authorisation() {
  return (
    <div className={styles.authorisation}>
      {consentParagraphs.map((text) => (
        <p key={text}>{text}</p>
      ))}
      <p className={styles.company}>{deployment.companyName}</p>
    </div>
  );
}
