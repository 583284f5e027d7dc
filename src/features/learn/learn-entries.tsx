import type { MyTeam, RespOfGetMyStudy } from '~/data/messages';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { WholeWords } from '~/kit/display/whole-words';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './learn-entries.module.css';
import { ReviewEntryCard } from './review-entry-card';

/** The ways to the review, the challenge and the team. */
export class LearnEntries extends StatefulWidget<{ data: RespOfGetMyStudy }> {
  private readonly _openChallenge = async () => {
    // `page` outlives this widget: a sign-in on the way builds the tab anew.
    const page = PageOrTab.of(this);
    if (!(await KivoRouter.checkLogin(page, 'study_others'))) return;
    AppLogUtil.onEventV3('click_button', { content: 'study', button_type: 'challenge_game' });
    void KivoRouter.navigatorPushBySchema(page, '//ChallengeGameEntry');
  };

  /** Opens the team. For a guest it only opens the login page, since whoever signs in may be in another team. */
  private async _openTeam(team: MyTeam | undefined) {
    if (await User.instance.isLogin()) void KivoRouter.openLink(this, team?.schema);
    else void KivoRouter.jumpToLoginPage(this, 'study_others');
  }

  override build() {
    const { reviewUnit, myTeam } = this.props.data;
    return (
      <div className={styles.entries}>
        <div className={styles.review}>
          <ReviewEntryCard reviewUnit={reviewUnit} />
        </div>
        <KivoGestureDetector className={styles.entry} onTap={this._openChallenge}>
          <h2>挑战万词王</h2>
          <p>答题赢百万</p>
          <Picture name="ic_pk" width={44} height={43} />
        </KivoGestureDetector>
        <KivoGestureDetector
          className={styles.entry}
          onTapDown={() => KivoRouter.prepareLink(myTeam?.schema)}
          onTap={() => this._openTeam(myTeam)}
        >
          <h2>我的队伍</h2>
          <WholeWords text={myTeam?.teamTips ?? ''} />
          <Picture name="ic_team" width={48} height={46} />
        </KivoGestureDetector>
      </div>
    );
  }
}
