import type { VideoUnit } from '~/data/messages';
import { ScriptLanguage } from '~/features/video/script-language';
import { VideoPlayerWidget, type VideoPlayerWidgetProps } from '~/features/video/video-player-widget';
import { VideoScenarioType } from '~/features/video/video-scenario-type';
import { VideoUtil } from '~/features/video/video-util';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { ValueNotifier } from '~/toolkit/notifier';
import { StatefulWidget } from '~/toolkit/widget';
import { Choices } from '../choices';
import { openPage, SamplePage } from '../sample-pages';
import styles from './clips.module.css';
import { SampleClip } from './sample-clip';

const wordOf = ({ vocMeta }: VideoUnit) => vocMeta?.vocabulary ?? '';

/** A clip, with buttons at the foot that choose another one, switch its subtitles or open a page over it. */
export class ClipPage extends StatefulWidget<{ units: VideoUnit[] }> {
  private readonly _language = new ValueNotifier(ScriptLanguage.ZH_EN);
  private _unit = this.props.units[0] as VideoUnit;

  private _choose(word: string) {
    this.setState(() => {
      this._unit = this.props.units.find((unit) => wordOf(unit) === word) ?? this._unit;
    });
  }

  private readonly _actions: Record<string, () => unknown> = {
    Subtitles: () => {
      this._language.value = VideoUtil.switchScriptLanguage(this._language.value, { isShowToast: true });
    },
    'Open a page': () => openPage(this, <SamplePage />),
  };

  override build() {
    const { units } = this.props;
    const word = wordOf(this._unit);
    return (
      <div className={styles.page}>
        <div className={styles.video}>
          <SampleClip key={word} unit={this._unit} language={this._language} />
        </div>
        <div className={styles.foot}>
          <Choices names={units.map(wordOf)} chosen={word} onChoose={(name) => this._choose(name)} />
          <Choices names={Object.keys(this._actions)} onChoose={(name) => this._actions[name]?.()} />
        </div>
      </div>
    );
  }
}

const {
  STUDY_FIRST_COMPLETE,
  EXERCISE_GUIDE,
  WELCOME_PORTRAIT_SCREEN,
  CHALLENGE_GAME_READY_GO,
  CHALLENGE_GAME_RESULT,
} = VideoScenarioType;

const plainClips: Record<string, VideoPlayerWidgetProps> = {
  'First study done': { videoScenarioType: STUDY_FIRST_COMPLETE, delayInit: true, needsLooping: false },
  'Exercise guide': { videoScenarioType: EXERCISE_GUIDE, delayInit: true, needsLooping: true },
  Welcome: { videoScenarioType: WELCOME_PORTRAIT_SCREEN, delayInit: true, autoPlayWithTime: 3000, needsLooping: false },
  'Ready, go': { videoScenarioType: CHALLENGE_GAME_READY_GO, needsLooping: false },
  'Challenge result': { videoScenarioType: CHALLENGE_GAME_RESULT, needsLooping: false },
};

/** A page with clips that start by themselves, and report nothing to it. */
export class PlainClipPage extends StatefulWidget<{ unit: VideoUnit }> {
  private _name = 'First study done';

  override build() {
    return (
      <div className={styles.page}>
        <div className={styles.video}>
          <LoadingBar isDarkTheme>
            <VideoPlayerWidget
              key={this._name}
              videoId={this.props.unit.itemDetail?.itemMeta?.vid ?? ''}
              autoPlay
              videoRouteObserver={routeObserver}
              {...plainClips[this._name]}
            />
          </LoadingBar>
        </div>
        <div className={styles.foot}>
          <Choices
            names={Object.keys(plainClips)}
            chosen={this._name}
            onChoose={(name) =>
              this.setState(() => {
                this._name = name;
              })
            }
          />
          <Choices names={['Open a page']} onChoose={() => openPage(this, <SamplePage />)} />
        </div>
      </div>
    );
  }
}
