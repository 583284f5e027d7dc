import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { ValueNotifier } from '~/toolkit/notifier';
import { ScriptLanguage } from '../../video/script-language';
import { VideoPlayCirculationType, VideoPlaySeekToTypeNotifier } from '../../video/sentence-navigation';
import { scriptLanguageDiscover } from '../../video/video-script-language-notifier';
import { videoPlayingSpeedDiscover } from '../../video/video-speed-notifier';
import type { BaseVideoListNotifier } from '../base-video-list-notifier';

export interface DetailsPagerOptions {
  /** The list that the pager was opened from. */
  videoListNotifier: BaseVideoListNotifier;
  /** The searched text, which stands out in the subtitles. */
  keyword?: string | undefined;
}

const videoDetailShowGuidance = new Preference(SpKeys.videoDetailShowGuidance, true);

const captionLogNames = {
  [ScriptLanguage.ZH_EN]: 'english',
  [ScriptLanguage.EN]: 'chinese',
  [ScriptLanguage.NONE]: 'no_caption',
};

/**
 * What the pages of the clip pager and the bar below them share. The bar's buttons for lines act on the page that is on
 * the screen.
 */
export class DetailsPager {
  readonly videoListNotifier: BaseVideoListNotifier;
  readonly scriptNotifier = scriptLanguageDiscover;
  readonly keyword: string;
  readonly videoSpeedNotifier = videoPlayingSpeedDiscover;
  readonly videoCirculationTypeNotifier = new ValueNotifier<VideoPlayCirculationType>(
    VideoPlayCirculationType.TYPE_ALL,
  );
  readonly videoPlaySeekToTypeNotifier = new VideoPlaySeekToTypeNotifier();
  /** Whether the learner still has to be shown how to go from clip to clip. */
  readonly videoDetailShowGuidanceNotifier = videoDetailShowGuidance;
  /** True while the pages move, but for the last pixels. The clip of the page that comes in waits until it is false. */
  readonly turningNotifier = new ValueNotifier(false);

  constructor({ videoListNotifier, keyword = '' }: DetailsPagerOptions) {
    this.videoListNotifier = videoListNotifier;
    this.keyword = keyword;
  }

  stopRepeatingLine(): void {
    this.videoCirculationTypeNotifier.value = VideoPlayCirculationType.TYPE_ALL;
  }

  logButton(button_type: string): void {
    const isSentence = this.videoCirculationTypeNotifier.value === VideoPlayCirculationType.TYPE_SENTENCE;
    const speed = this.videoSpeedNotifier.value;
    AppLogUtil.onEventV3('click_button', {
      content: 'video_play_detail',
      button_type,
      caption_result: captionLogNames[this.scriptNotifier.value],
      circulation_result: isSentence ? 'single_sentence_circulation' : 'single_video_circulation',
      speed_result: speed > 0.99 ? 1 : speed,
      enter_from: 'discovery',
    });
  }
}
