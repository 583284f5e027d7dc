import { skipVideo } from '~/data/study-flags';
import { AppLogUtil, type EventParameters } from '~/host/app-log';
import { EventLogUtil } from '~/host/event-log-util';

export interface Clip {
  /** The link to the clip's page. Its parameter `gd_ext_json` names the clip's channel. */
  schema: string | null;
  /** The page in the words of the analytics, such as "study", or "feed" for a channel's list. */
  source: string;
  videoId: string;
  levelId: number;
  /** The title of the word book. */
  bookType?: string;
  /** The word that is being studied. */
  vocabulary?: string;
  screenMode?: 'vertical' | 'horizontal';
  /** "1" once the clip has come to the sentence with the word, or has ended. */
  keyWordsPlay?: '0' | '1';
}

interface PlayEvent extends Clip {
  playType: 'auto' | 'manual';
}

interface OverEvent extends Clip {
  overType: 'auto' | 'manual';
  /** How far the clip was played, from 0 to 1. */
  percent: number;
  /** Milliseconds from when the clip began to play until it was paused or over. */
  duration: number;
}

/**
 * The analytics events of clips. `video_over` is also sent when a clip is only paused; some pauses send `video_pause`
 * besides.
 */
export const VideoLogEventHelper = {
  async logVideoPlay(event: PlayEvent): Promise<void> {
    if (event.source !== 'study') {
      logPlay('video_play', event);
      return;
    }
    const skipsClips = await skipVideo.read();
    logPlay('video_play', event, { status: skipsClips ? 'open_skip_video' : 'close_skip_video' });
  },

  logVideoReplay: (event: PlayEvent) => logPlay('video_replay', event),
  logVideoOver: (event: OverEvent) => logOver('video_over', event),
  logVideoPause: (event: OverEvent) => logOver('video_pause', event),
};

function logPlay(name: string, event: PlayEvent, status?: { status: string }): void {
  send(name, event, {
    play_type: event.playType,
    level_id: event.levelId,
    screen_mode: event.screenMode ?? 'vertical',
    ...status,
  });
}

function logOver(name: string, event: OverEvent): void {
  send(name, event, {
    over_type: event.overType,
    level_id: event.levelId,
    percent: event.percent,
    duration: event.duration,
    screen_mode: event.screenMode ?? 'vertical',
    key_words_play: event.keyWordsPlay ?? '0',
  });
}

function send(name: string, clip: Clip, parameters: EventParameters): void {
  const { schema, source, videoId, bookType = '', vocabulary = '' } = clip;
  // Both names stand for the list of a channel. The client itself only uses "feed".
  const isOfChannel = source === 'feed' || source === 'kivo';
  const channel = isOfChannel ? EventLogUtil.createJsonObject(EventLogUtil.getGdExtJsonFromSchema(schema)) : null;
  const channelName = channel?.channel_name ?? '';
  // Sends nothing for a channel whose name is no text: no event is better than a wrong one.
  if (typeof channelName !== 'string') return;
  AppLogUtil.onEventV3(name, {
    video_id: videoId,
    book_type: bookType,
    content: vocabulary,
    source,
    channel_id: String(channel?.channel_id ?? ''),
    channel_name: channelName,
    ...parameters,
  });
}
