import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { purse } from '../../tasks/purse';
import { GameBgmMuteButton } from '../game-bgm-mute-button';
import { ThemeSongUtil } from '../theme-song';
import styles from './challenge-game-entry-title-bar.module.css';
import { bossOf, type HallPieceProps } from './role-switch-notifier';

interface ChallengeGameEntryTitleBarProps extends HallPieceProps {
  jumpToPage(bossId: number): void;
}

export class ChallengeGameEntryTitleBar extends StatefulWidget<ChallengeGameEntryTitleBarProps> {
  private readonly _close = () => routeOf(this)?.close();

  /** Opens the ranking. If the learner wants to challenge an opponent there, the hall then shows this opponent. */
  private readonly _openRanking = () =>
    this.act(async () => {
      const { bossList, roleSwitchNotifier, jumpToPage } = this.props;
      const current = bossOf(bossList, roleSwitchNotifier.value) ?? bossList[0];
      const { ChallengeRankPage } = await import('../ranking/challenge-rank-page');
      if (!routeOf(this)?.isActive) return;
      ThemeSongUtil.instance.pause({ disablePlaying: true });
      const page = <ChallengeRankPage bossList={bossList} currentBossId={current?.bossId ?? 0} />;
      const result = (await KivoRouter.navigatorPushByWidget(this, page)) as { bossId: number } | undefined;
      if (!this.mounted) return;
      ThemeSongUtil.instance.play({ forceEnablePlaying: true });
      if (result) jumpToPage(result.bossId);
    });

  override build() {
    return (
      <header className={styles.bar}>
        <KivoGestureDetector className={styles.close} aria-label="关闭" onTap={this._close}>
          <Picture name="challenge_entry_close_icon" width={36} height={36} />
        </KivoGestureDetector>
        <p className={styles.coins}>
          <Picture name="coin" width={30} height={30} className={styles.coin} />
          {this.follow(purse).coins}
        </p>
        <KivoGestureDetector className={styles.ranking} aria-label="挑战排行榜" onTap={this._openRanking}>
          <Picture name="challenge_entry_ranking_icon" width={36} height={36} />
        </KivoGestureDetector>
        <GameBgmMuteButton className={styles.music} />
      </header>
    );
  }
}
