import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { VideoPlayerController } from '~/host/video-player-controller';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { delay } from '~/toolkit/clock';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { VideoPlayerWidget } from '../video/video-player-widget';
import { VideoScenarioType } from '../video/video-scenario-type';
import styles from './exercise-guide.module.css';

export enum ExerciseGuideType {
  MATCH = 'match',
  GRID = 'grid',
}

const preferenceKeys = {
  [ExerciseGuideType.MATCH]: SpKeys.showMatchExerciseGuide,
  [ExerciseGuideType.GRID]: SpKeys.showGridExerciseGuide,
};

/** Milliseconds for which a question is shown before its guide opens over it. */
const pauseBeforeGuide = 300;

/** Shows how a kind of question is answered, but only once on each phone. Waits until the guide is closed. */
export async function tryShowExerciseGuideDialog(context: BuildContext, guideType: ExerciseGuideType): Promise<void> {
  await delay(pauseBeforeGuide);
  const preferences = await SpUtil.getInstance();
  const key = preferenceKeys[guideType];
  if (!context.mounted || !preferences.getBool(key, true)) return;
  if (routeOf(context)?.isCurrent === false) {
    // Tries again once nothing covers the question, unless its page has closed by then.
    if (await onceUncovered(context)) await tryShowExerciseGuideDialog(context, guideType);
    return;
  }
  void preferences.putBool(key, false);
  await UIUtil.showDialogWithoutSafeArea(context, {
    barrierColor: 'rgb(0 0 0 / 50%)',
    dismissOnTouchOutside: true,
    builder: () => <ExerciseGuide guideType={guideType} />,
  });
}

/** A short clip that shows how a kind of question is answered. A tap anywhere closes the guide. */
class ExerciseGuide extends LifecycleState<{ guideType: ExerciseGuideType }> {
  private readonly _assetName = `${this.props.guideType}_${isLandscape() ? 'landscape' : 'portrait'}`;
  private readonly _controller = VideoPlayerController.asset(`assets/video/${this._assetName}.mp4`);
  private _isCovered = true;

  override initState() {
    super.initState();
    this.own(
      this._controller.subscribe(() => {
        if (!this._isCovered || !this._controller.value.isPlaying) return;
        this.setState(() => {
          this._isCovered = false;
        });
      }),
    );
  }

  /** Plays on: the player pauses by itself when the client leaves the screen, and here it has no button to play. */
  protected override onResume() {
    void this._controller.play();
  }

  override build() {
    return (
      <div className={styles.card}>
        <div className={styles.clip}>
          <VideoPlayerWidget
            controller={this._controller}
            needsLooping
            delayInit
            autoPlay
            videoScenarioType={VideoScenarioType.EXERCISE_GUIDE}
          />
        </div>
        {this._isCovered && <Picture name={this._assetName} className={styles.cover} fit="cover" />}
        <div className={styles.button}>
          <KivoCornflowerButton
            text={S.dialogs.understood}
            width={252}
            height={44}
            onPressed={() => routeOf(this)?.close()}
          />
        </div>
      </div>
    );
  }
}
