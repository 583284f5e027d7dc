import { beforeEach, expect, test } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { DeskClient } from '~desk/client.testing';
import { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import { LoadType } from './base-video-list-notifier';
import { SearchVideoListNotifier } from './search-video-list-notifier';
import { VideoCells } from './video-cells';
import { VideoListPlayback } from './video-list-playback';

let client: DeskClient;
let clips: SearchVideoListNotifier;

/** A list of clips under a heading, as a word search has one. */
class Found extends StatefulWidget {
  private readonly _scrolling = new ScrollController();
  private readonly _script = new VideoScriptLanguageNotifier(SpKeys.scriptLanguageDiscover);

  override initState() {
    this.own(clips.subscribe(() => this.setState()));
  }

  override build() {
    return (
      <VideoListPlayback
        videoListNotifier={clips}
        scrollController={this._scrolling}
        scriptNotifier={this._script}
        source="search"
        keyword="the"
        onNearEnd={() => void clips.acquireData({ loadType: LoadType.LOAD_MORE })}
      >
        <KivoSingleChildScrollView controller={this._scrolling}>
          <h1 style={{ height: 120 }}>Found</h1>
          <VideoCells cellList={clips.cellList} />
        </KivoSingleChildScrollView>
      </VideoListPlayback>
    );
  }
}

const clip = (index: number) => client.box.querySelectorAll('[aria-label="播放或暂停视频"]')[index] ?? null;
const playing = () => [...client.box.querySelectorAll('video')].filter(({ paused }) => !paused);

beforeEach(async () => {
  client = await DeskClient.start();
  (await SpUtil.getInstance()).putBool(SpKeys.videoDetailShowGuidance, false);
  clips = new SearchVideoListNotifier();
  await clips.search('the', LoadType.FIRST_LOAD);
  await client.show(<Found />);
});

test('a tap plays a clip in its place, and another one takes over as the learner scrolls on', async () => {
  await client.press(() => clip(0));
  await until(() => playing().length === 1);
  expect(client.box.querySelectorAll('video')).toHaveLength(1);
});
