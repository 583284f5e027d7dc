import { createRef } from 'react';
import type { RespOfGetBossList } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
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
import { StatefulWidget } from '~/toolkit/widget';
import { lifecycle } from '~/toolkit/window';
import { purse } from '../../tasks/purse';
import { TaskManager } from '../../tasks/task-manager';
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
export class ChallengeGameEntry extends StatefulWidget {
  private readonly _loader = this.own(new Loader(fetchBossList));
  private readonly _shownBoss = new ChallengeRoleSwitchNotifier(0);
  private readonly _pager = createRef<ChallengeGameEntryPager>();

  override initState() {
    const song = this.own(ThemeSongUtil.instance);
    song.play();
    this.own(
      lifecycle.subscribe(() => {
        if (lifecycle.value === 'paused') song.pause();
        if (lifecycle.value === 'resumed') song.play();
      }),
    );
    this._loader.addListener(() => this._onLoad());
    this.own(Outbox.instance.subscribe(this._refresh));
    this.own(serviceChanges.rounds.subscribe(this._refresh));
    void this._loader.load();
  }

  /** Goes to whom the service recommends, unless the learner has chosen somebody since the last round. */
  private _onLoad() {
    const { data } = this._loader;
    if (data && !this._shownBoss.isChosen) {
      this._shownBoss.reset(data.recommendBoss);
      afterBuild(() => this._jumpToPage(data.recommendBoss));
    }
  }

  private readonly _refresh = () => void this._loader.refresh();

  private readonly _onPlayed = () => {
    this._shownBoss.isChosen = false;
    void this._loader.load({ keepsData: true });
  };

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
    const piece = { bossList: data.bossList, roleSwitchNotifier: this._shownBoss };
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
                <ChallengeGameEntryPager ref={this._pager} {...piece} />
                <GameAwardTips {...piece} />
              </div>
              <div className={styles.foot}>
                <Picture name="challenge_entry_intro_video_left_corner" width={4} height={4} />
                <Picture name="challenge_entry_intro_video_right_corner" width={4} height={4} />
              </div>
              <ChallengeGameEntryCard {...piece} />
              <LeftRightArrow {...piece} onLeftTapCallback={this._previousPage} onRightTapCallback={this._nextPage} />
            </div>
            <PageIndexDots {...piece} />
            <StartChallengeButton {...piece} data={data} onPlayed={this._onPlayed} />
            <div className={styles.bar} style={{ top }}>
              <ChallengeGameEntryTitleBar {...piece} myCoins={data.myCoins} jumpToPage={this._jumpToPage} />
            </div>
          </div>
        </KivoSingleChildScrollView>
      </>
    );
  }
}

/** The rounds that are still on their way to the service have changed what it answers. */
async function fetchBossList(): Promise<Reply<RespOfGetBossList>> {
  await Outbox.instance.settle();
  const coins = purse.coins;
  const reply = await purse.follow(service.GetBossList(), ({ myCoins }) => myCoins);
  if (purse.coins !== coins) TaskManager.forceRefresh();
  if (reply instanceof Refusal && reply.errNo < 0) ToastUtil.showShortToast(reply.errTips);
  return reply;
}
