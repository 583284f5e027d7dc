import { createRef } from 'react';
import type { RespOfGetBossList } from '~/data/messages';
import { Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { KivoScaffold } from '~/kit/scaffold';
import { StatusIcons } from '~/kit/status-icons';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { getNotchTopPadding } from '~/toolkit/notch';
import { afterBuild } from '~/toolkit/run';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { lifecycle } from '~/toolkit/window';
import { purse } from '../../tasks/purse';
import { ThemeSongUtil } from '../theme-song';
import styles from './challenge-game-entry.module.css';
import { ChallengeGameEntryCard } from './challenge-game-entry-card';
import { ChallengeGameEntryPager } from './challenge-game-entry-pager';
import { ChallengeGameEntryTitleBar } from './challenge-game-entry-title-bar';
import { GameAwardTips, LeftRightArrow, PageIndexDots } from './hall-signs';
import { ChallengeRoleSwitchNotifier } from './role-switch-notifier';
import { StartChallengeButton } from './start-challenge-button';

const physics = new ClampingScrollPhysics();

declare module '~/kit/router/routes' {
  interface Routes {
    '//ChallengeGameEntry': NoParams;
  }
}

/** The hall of the challenge game: an old arcade machine that shows the opponents. */
export class ChallengeGameEntry extends LifecycleState {
  private readonly _loader = this.own(new Loader(fetchBossList, this, [serviceChanges.rounds]));
  private readonly _shownBoss = new ChallengeRoleSwitchNotifier(0);
  private readonly _pager = createRef<ChallengeGameEntryPager>();

  override initState() {
    super.initState();
    const song = this.own(ThemeSongUtil.instance);
    if (lifecycle.value !== 'paused') song.play();
    this.own(
      lifecycle.subscribe(() => {
        if (lifecycle.value === 'paused') song.pause();
        if (lifecycle.value === 'resumed') song.play();
      }),
    );
    this._loader.addListener(() => this._onLoad());
    this.own(serviceChanges.coins.subscribe(this._followCoins));
    void this._loader.load();
  }

  /** Shows the recommended opponent, unless the learner has chosen one since the last round, or is about to. */
  private _onLoad() {
    const { data } = this._loader;
    if (data && !this._shownBoss.isChosen && !this._pager.current?.isTurning) {
      this._shownBoss.reset(data.recommendBoss);
      afterBuild(() => this._jumpToPage(data.recommendBoss));
    }
  }

  /** After a round, loads again and shows the recommended opponent, even if the load fails. */
  private readonly _onRoundPlayed = async () => {
    this._shownBoss.isChosen = false;
    await this._loader.refresh();
    this._onLoad();
  };

  /**
   * Brings the learner's balance up to date. If the opponents have to be loaded again as well, they come first, since
   * that answer also holds the balance.
   */
  private readonly _followCoins = async () => {
    if (!this.isInSight) return;
    await this._loader.catchUp();
    await purse.catchUp();
  };

  protected override onResume() {
    void this._followCoins();
  }

  private readonly _previousPage = () => this._pager.current?.previousPage();
  private readonly _nextPage = () => this._pager.current?.nextPage();
  private readonly _jumpToPage = (bossId: number) => this._pager.current?.jumpToPage(bossId);

  override build() {
    const { data } = this.follow(this._loader);
    return <KivoScaffold body={data?.bossList.length ? this._buildContent(data) : this._buildPlaceholder()} />;
  }

  private _buildPlaceholder() {
    const { data, failure } = this._loader;
    const { errorType, errorTitle } = failure ?? { errorType: LoadingErrorType.NO_DATA };
    return (
      <>
        {data || failure ? (
          <LoadingErrorDefault
            errorType={errorType}
            errorTitle={errorTitle}
            retryCallback={() => void this._loader.retry()}
          />
        ) : (
          <LoadingBar initialShow />
        )}
        <KivoGestureDetector
          className={styles.back}
          style={{ top: getNotchTopPadding() }}
          aria-label="返回"
          onTap={() => routeOf(this)?.close()}
        >
          <Picture name="back_arr_black" width={28} height={28} />
        </KivoGestureDetector>
      </>
    );
  }

  private _buildContent(data: RespOfGetBossList) {
    const pieceProps = { bossList: data.bossList, roleSwitchNotifier: this._shownBoss };
    const top = getNotchTopPadding();
    return (
      <>
        <StatusIcons color="light" />
        <KivoSingleChildScrollView physics={physics}>
          <div className={styles.hall}>
            <Picture name="challenge_entry_top_bg" className={styles.topArt} />
            <Picture name="challenge_entry_bottom_bg" className={styles.bottomArt} />
            <Picture
              name="challenge_entry_title"
              alt="挑战万词王"
              className={styles.title}
              style={{ marginTop: `calc(6vh + ${top}px)` }}
            />
            <div className={styles.machine}>
              <div className={styles.screen}>
                <ChallengeGameEntryPager ref={this._pager} {...pieceProps} />
                <GameAwardTips {...pieceProps} />
              </div>
              <div className={styles.foot}>
                <Picture name="challenge_entry_intro_video_left_corner" width={4} height={4} />
                <Picture name="challenge_entry_intro_video_right_corner" width={4} height={4} />
              </div>
              <ChallengeGameEntryCard {...pieceProps} />
              <LeftRightArrow
                {...pieceProps}
                onLeftTapCallback={this._previousPage}
                onRightTapCallback={this._nextPage}
              />
            </div>
            <PageIndexDots {...pieceProps} />
            <StartChallengeButton {...pieceProps} data={data} onRoundPlayed={this._onRoundPlayed} />
            <div className={styles.bar} style={{ top }}>
              <ChallengeGameEntryTitleBar {...pieceProps} jumpToPage={this._jumpToPage} />
            </div>
          </div>
        </KivoSingleChildScrollView>
      </>
    );
  }
}

async function fetchBossList(): Promise<Reply<RespOfGetBossList>> {
  const reply = await purse.updateFrom(service.GetBossList(), ({ myCoins }) => myCoins);
  if (reply instanceof Refusal && reply.errNo < 0) ToastUtil.showShortToast(reply.errTips);
  return reply;
}
