import { AppLogUtil } from '~/host/app-log';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Curves } from '~/toolkit/animation/curves';
import { drawingTime, Timer } from '~/toolkit/clock';
import { ScrollEndNotification } from '~/toolkit/scrolling/notifications';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { bossLogName } from '../bosses';
import { ChallengeGameIntroVideo } from './challenge-game-intro-video';
import { type HallPieceProps, pageOf, toUnlockBossId } from './role-switch-notifier';

const physics = new ClampingScrollPhysics();

/** The screen of the hall's arcade machine: a page for each opponent, and a last one for those who are yet to come. */
export class ChallengeGameEntryPager extends LifecycleState<HallPieceProps> {
  private _page = pageOf(this.props.bossList, this.props.roleSwitchNotifier.value);
  private readonly _controller = this.own(new PageController(this._page));
  private readonly _idleTimer = this.own(new Timer(drawingTime, () => this._announceShownBoss()));

  override initState() {
    super.initState();
    this._logShowEvent();
  }

  private get _bossId(): number {
    return this.props.bossList[this._page]?.bossId ?? toUnlockBossId;
  }

  private _logShowEvent() {
    AppLogUtil.onEventV3('show', { content: bossLogName(this._bossId) });
  }

  /** Whether the pager moves, or has only just come to rest: then the rest of the hall still shows the old opponent. */
  get isTurning(): boolean {
    return this._controller.position.isScrolling.value || this._idleTimer.isActive;
  }

  jumpToPage(bossId: number): void {
    const page = pageOf(this.props.bossList, bossId);
    if (page !== this._page && this.props.bossList[page]?.bossId === bossId) this._controller.jumpToPage(page);
  }

  previousPage(): void {
    this._turnPage(-1);
  }

  nextPage(): void {
    this._turnPage(1);
  }

  private _turnPage(step: 1 | -1) {
    const page = this._page + step;
    if (page < 0 || page > this.props.bossList.length) ToastUtil.showShortToast('无更多挑战角色');
    else void this._controller.animateToPage(page, 300, Curves.fastOutSlowIn);
  }

  private readonly _onPageChanged = (page: number) => {
    this._page = page;
    this._logShowEvent();
  };

  override onNotification(notification: object): undefined {
    if (notification instanceof ScrollEndNotification) this._idleTimer.start();
  }

  protected override onResume() {
    this._announceShownBoss();
  }

  /** Tells the rest of the hall which opponent the screen shows, if the hall is in sight. */
  private _announceShownBoss() {
    if (this.isInSight) this.props.roleSwitchNotifier.turnTo(this._bossId);
  }

  private readonly _buildPage = (page: number) => (
    <ChallengeGameIntroVideo boss={this.props.bossList[page]} roleSwitchNotifier={this.props.roleSwitchNotifier} />
  );

  override build() {
    return (
      <KivoSpecialPageView
        controller={this._controller}
        physics={physics}
        itemCount={this.props.bossList.length + 1}
        itemBuilder={this._buildPage}
        onPageChanged={this._onPageChanged}
        pagesAhead={1}
      />
    );
  }
}
