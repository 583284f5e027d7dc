import { VideoPlayerWidget } from '~/features/video/video-player-widget';
import { VideoScenarioType } from '~/features/video/video-scenario-type';
import { VideoScriptLayer } from '~/features/video/video-script-layer';
import { VideoPlayerController } from '~/host/video-player-controller';
import { AdvancedImage } from '~/kit/advanced-image';
import '~/kit/theme.css';
import { runApp } from '~/toolkit/app';
import { ListView } from '~/toolkit/scrolling/list-view';
import { StatefulWidget } from '~/toolkit/widget';
import { startDesk } from '../host/start';
import clipAddress from '../media/files/calm.webm?url';

const pictureAddresses = Object.values(
  import.meta.glob<string>('../media/files/*.webp', { eager: true, query: '?url', import: 'default' }),
);

/** One clip at a time, as on the pages that play them one after another. */
class Stage extends StatefulWidget {
  private _controller: VideoPlayerController | null = null;

  async play(count: number): Promise<void> {
    for (let i = 0; i < count; i++) await this._playOne();
    this._show(null);
  }

  private _playOne(): Promise<void> {
    const controller = new VideoPlayerController(clipAddress, 'network');
    this._show(controller);
    return new Promise((resolve) => {
      controller.addStatusListener({ onPlayingCallBack: () => resolve() });
    });
  }

  private _show(controller: VideoPlayerController | null) {
    this.setState(() => {
      this._controller = controller;
    });
  }

  override build() {
    const controller = this._controller;
    return (
      <div style={{ height: 219 }}>
        {controller && <VideoPlayerWidget controller={controller} autoPlay mute />}
        {controller && (
          <VideoScriptLayer
            controller={controller}
            videoType={VideoScenarioType.DISCOVER_LIST_ITEM}
            enFontSize={18}
            zhFontSize={12}
            enZhMargin={0}
          />
        )}
      </div>
    );
  }
}

/** Each row's picture has an address of its own, so that the browser loads it anew. */
function Pictures() {
  return (
    <ListView
      itemCount={1000}
      itemBuilder={(index) => (
        <div style={{ display: 'flex', alignItems: 'center', gap: 12, height: 90, padding: '0 16px' }}>
          <AdvancedImage
            url={`${pictureAddresses[index % pictureAddresses.length]}?row=${index}`}
            width={128}
            height={72}
            fit="cover"
            colorDecoration="var(--fill)"
          />
          row {index}
        </div>
      )}
    />
  );
}

const desk = await startDesk();

/** Plays clips one after another, and then empties the desk's log of calls. */
async function playClips(stage: Stage, count: number): Promise<void> {
  await stage.play(count);
  desk.phone.crossings.length = 0;
}

runApp(
  document.getElementById('app') as HTMLElement,
  <div style={{ display: 'flex', flexDirection: 'column', height: '100%' }}>
    <Stage
      ref={(stage) => {
        if (stage) Object.assign(window, { playClips: (count: number) => playClips(stage, count) });
      }}
    />
    <div style={{ flex: 1, minHeight: 0 }}>
      <Pictures />
    </div>
  </div>,
);
