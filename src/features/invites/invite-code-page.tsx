import type { RespOfGetMyInviteInfo } from '~/data/messages';
import { doOnce } from '~/data/once';
import { answerOf, Refusal } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { copyText } from '~/kit/copy-text';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { PageBundle } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { type SharedPage, ShareType, ShareUtil } from '~/kit/share/share-util';
import { goToScholarshipRules } from '~/kit/study-web-pages';
import { KivoTabBar } from '~/kit/tab-bar';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { delay } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { hideKeyboard, TextEditingController, TextField } from '~/toolkit/text/text-field';
import { windowMetrics } from '~/toolkit/window';
import { ClipboardManager } from './clipboard-manager';
import styles from './invite-code-page.module.css';
import { InviteCodeSuccessPage } from './invite-code-success-page';
import { OthersInvitations } from './others-invitations';

/** The width in pixels for which the card was drawn. */
const cardWidth = 355;
/** Milliseconds in which the learner can read that the text was copied, before another app comes up. */
const copiedToastTime = 500;

declare module '~/kit/router/routes' {
  interface Routes {
    '//invite_code': { invite_code?: string; log_enter_from?: string };
  }
}

/** Takes a friend's invitation code, and gives the learner's own to friends. */
export class InviteCodePage extends KivoRequestPageState<
  { bundle: PageBundle<'//invite_code'> },
  RespOfGetMyInviteInfo
> {
  private readonly _tabs = this.own(new PageController());
  private readonly _code = this.own(new TextEditingController(this.props.bundle.getString('invite_code')));
  /** The last code that was sent and got no answer. The service may have taken it. */
  private _unansweredCode = '';

  override initState() {
    super.initState();
    const enterFrom = this.props.bundle.getString('log_enter_from');
    AppLogUtil.onEventV3('enter_page', { content: 'invitation_code', enter_from: enterFrom });
  }

  protected override get shownData() {
    return [serviceChanges.friends];
  }

  protected override createRequestFuture() {
    return service.GetMyInviteInfo();
  }

  private readonly _submitInviteCode = () =>
    void this.act(async () => {
      if (!this._code.value) return;
      hideKeyboard();
      const reply = await ToastUtil.showLoadingWhile(this, this._bindByCode(this._code.value), '正在提交');
      const answer = answerOf(reply);
      if (!answer) {
        ToastUtil.showShortToast((reply instanceof Refusal && reply.errNo < 0 && reply.errTips) || S.tryLater);
        return;
      }
      ClipboardManager.sharedManager.clearCheckInviteCodeCache();
      // Loads again at once, so that the field for the code goes: the service takes no second one.
      this.refreshPage();
      const isStillHere = await onceUncovered(this);
      // A learner who has left the page by now is told by a toast.
      if (answer === 'taken' || !isStillHere) ToastUtil.showShortToast('提交成功');
      else void KivoRouter.navigatorPushByWidget(this, <InviteCodeSuccessPage resp={answer} />);
    });

  /** Binds the learner to the friend whose code this is. Gives 'taken' if that worked, but its answer was lost. */
  private _bindByCode(inviteCode: string) {
    return doOnce(service.BindInvitationByCode({ inviteCode, ignoreAutoJoin: 1 }), async (refusal) => {
      if (!refusal) this._unansweredCode = inviteCode;
      // `GetMyInviteInfo` tells only whether the service has taken a code, not which one. So it is asked only about the
      // code that got no answer.
      if (this._unansweredCode !== inviteCode) return null;
      const info = answerOf(await service.GetMyInviteInfo());
      return info && info.showInputInvitePage <= 0 ? 'taken' : null;
    });
  }

  private _copyAndShare(text: string) {
    return this.act(async () => {
      if (!(await copyText(text))) return;
      await delay(copiedToastTime);
      // Not awaited: if the learner stays in WeChat after sharing, the host may never answer.
      void this._share(ShareType.WX_FRIEND, { title: text });
    });
  }

  private _share(shareType: ShareType, share: Partial<SharedPage> = {}) {
    return ShareUtil.doShare({ ...share, shareType, logParams: { content_type: 'invitation_code' } });
  }

  protected override build() {
    this.follow(windowMetrics);
    this.follow(this._code);
    const rules = (
      <KivoGestureDetector className={styles.rules} onTap={() => void goToScholarshipRules(this)}>
        详细规则
      </KivoGestureDetector>
    );
    return (
      <KivoScaffold
        resizeToAvoidBottomInset={false}
        appBar={<KivoCustomAppBar titleText="邀请码" rightAction={rules} />}
        body={this.buildContentWidget()}
      />
    );
  }

  protected override buildResponseWidget(info: RespOfGetMyInviteInfo) {
    if (info.showInputInvitePage <= 0) return this._buildMine(info);
    return (
      <div className={styles.page}>
        <KivoTabBar titles={['填写好友邀请码', '我的邀请码']} pages={this._tabs} />
        <div className={styles.tabs}>
          <KivoSpecialPageView
            controller={this._tabs}
            itemCount={2}
            itemBuilder={(index) => (index ? this._buildMine(info) : this._buildInput())}
            onPageChanged={hideKeyboard}
            keepAlive
          />
        </div>
      </div>
    );
  }

  private _buildInput() {
    return (
      <KivoGestureDetector className={styles.tab} excludeFromSemantics onTap={hideKeyboard}>
        <Card title="请输入邀请码">
          <div className={styles.code}>
            <TextField
              controller={this._code}
              autofocus
              enterKeyHint="send"
              aria-label="邀请码"
              onSubmitted={this._submitInviteCode}
            />
          </div>
          <div className={styles.button}>
            <KivoCornflowerButton text="提交" isEnabled={this._code.value !== ''} onPressed={this._submitInviteCode} />
          </div>
        </Card>
      </KivoGestureDetector>
    );
  }

  private _buildMine(info: RespOfGetMyInviteInfo) {
    const { myInviteCode, share, shareBackup } = info;
    return (
      <KivoSingleChildScrollView>
        <div className={styles.tab}>
          <Card title="发送给好友，获得邀请奖励">
            <KivoGestureDetector className={styles.own} onLongPress={() => void copyText(myInviteCode)}>
              {myInviteCode}
            </KivoGestureDetector>
            {!share && shareBackup ? (
              <div className={styles.button}>
                <KivoCornflowerButton
                  text="复制邀请码并邀请好友"
                  onPressed={() => void this._copyAndShare(shareBackup)}
                />
              </div>
            ) : (
              <div className={styles.ways}>
                <ShareWay name="朋友圈" picture="wx_moments" onTap={() => this._share(ShareType.WX_MOMENTS, share)} />
                <ShareWay name="微信" picture="wx_friend" onTap={() => this._share(ShareType.WX_FRIEND, share)} />
              </div>
            )}
          </Card>
          {info.invitePeople.length ? <Friends info={info} /> : <NoFriends info={info} />}
        </div>
      </KivoSingleChildScrollView>
    );
  }
}

/** A card that looks like a sheet coming out of a printer. */
function Card({ title, children }: { title: string; children: React.ReactNode }) {
  const scale = (windowMetrics.value.width - 40) / cardWidth;
  const style = { height: 274 * scale + 7, '--scale': scale };
  return (
    <div className={styles.printer} style={style}>
      <div className={styles.card}>
        <Picture name="my_invite_code_input_bg" className={styles.paper} />
        <h2 className={styles.title}>{title}</h2>
        {children}
      </div>
    </div>
  );
}

function ShareWay({ name, picture, onTap }: { name: string; picture: string; onTap(): void }) {
  return (
    <KivoGestureDetector className={styles.way} onTap={onTap}>
      <Picture name={picture} />
      {name}
    </KivoGestureDetector>
  );
}

interface FriendsProps {
  info: RespOfGetMyInviteInfo;
}

function Friends({ info: { invitePeople, totalInviteCoins } }: FriendsProps) {
  return (
    <section className={styles.friends}>
      <h2>我已成功邀请 {invitePeople.length} 人</h2>
      <Sum text="累计获得" coins={totalInviteCoins} />
      {invitePeople.map(({ avatarUrl, nickName, inviteTime }) => (
        <div key={`${inviteTime} ${nickName}`} className={styles.friend}>
          <RoundPicture url={avatarUrl} size={40} />
          <h3>{nickName}</h3>
          <span>{DateUtils.apiDayFormat(new Date(Number(inviteTime) * 1000)).replaceAll('-', '/')}加入</span>
        </div>
      ))}
    </section>
  );
}

function NoFriends({ info: { firstInvitationCoins, slideInvitation } }: FriendsProps) {
  return (
    <section className={styles.friends}>
      <h2>你还没有成功邀请任何好友哦😢</h2>
      <Sum text="邀请好友立得" coins={firstInvitationCoins} />
      <OthersInvitations invitations={slideInvitation} />
    </section>
  );
}

function Sum({ text, coins }: { text: string; coins: number }) {
  return (
    <p className={styles.sum}>
      {text}
      <em>{coins}</em>
      <Picture name="gold_coin" width={18} height={18} />
    </p>
  );
}
