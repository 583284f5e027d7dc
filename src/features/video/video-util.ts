import type { Subtitle } from '~/data/messages';
import { Alog } from '~/host/alog';
import type { VideoPlayerController } from '~/host/video-player-controller';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { targetPlatform } from '~/toolkit/platform';
import { ScriptLanguage } from './script-language';

const { EN, ZH_EN, NONE } = ScriptLanguage;

const nextLanguage = { [ZH_EN]: EN, [EN]: NONE, [NONE]: ZH_EN };
const announcements = { [ZH_EN]: '已显示中英字幕', [EN]: '已显示英文字幕', [NONE]: '已隐藏字幕' };

const log = (message: string) => Alog.info('test-test', message);

export const VideoUtil = {
  /** The choice that comes after `language` when the subtitles button is tapped. */
  switchScriptLanguage(language: ScriptLanguage, { isShowToast = false } = {}): ScriptLanguage {
    const next = nextLanguage[language];
    if (isShowToast) ToastUtil.showShortToast(announcements[next]);
    return next;
  },

  /** Goes to a position in milliseconds, and plays from there. With `onlySeekTo`, a paused clip stays paused. */
  seekToPlayVideo(controller: VideoPlayerController, position: number, { onlySeekTo = false } = {}): void {
    log(`seekToRelativePosition  position = ${Math.trunc(position)}`);
    const { duration, playbackState } = controller.value;
    const canStartThere = targetPlatform() === 'android' || (targetPlatform() === 'ios' && !controller.isSystemPlayer);
    if (canStartThere && (duration === null || playbackState === 'stopped')) {
      void controller.playWithStartTime(position);
      log('seekToRelativePosition  controller.playWithStartTime');
      return;
    }
    void controller.seekTo(position);
    if (onlySeekTo || playbackState === 'playing') return;
    log('seekToRelativePosition  controller.play');
    void controller.play();
  },

  /** Plays from a position in milliseconds, or else from a fraction of the clip. */
  seekToRelativePosition(
    controller: VideoPlayerController | null | undefined,
    { percentValue, realPosition }: { percentValue?: number; realPosition?: number },
  ): void {
    if (!controller || (percentValue === undefined && realPosition === undefined)) return;
    VideoUtil.seekToPlayVideo(controller, realPosition ?? (controller.value.duration ?? 0) * (percentValue ?? 0));
  },

  playVideoSelectLocation(
    controller: VideoPlayerController | null | undefined,
    line: Subtitle | null | undefined,
    options?: { onlySeekTo?: boolean },
  ): void {
    if (controller && line) VideoUtil.seekToPlayVideo(controller, line.beginTime + 1, options);
  },

  /** The index of the line at a position. In a gap, that is the line before it; before all lines, the first. */
  searchVideoLocation(lines: Subtitle[], position: number): number | null {
    if (!lines.length) return null;
    const coveringIndex = lines.findIndex(({ beginTime, endTime }) => beginTime <= position && position <= endTime);
    if (coveringIndex >= 0) return coveringIndex;
    if (position < (lines[0]?.beginTime ?? 0)) return 0;
    const gapIndex = lines.findIndex(({ endTime }, index) => {
      const next = lines[index + 1];
      return endTime < position && next !== undefined && position < next.beginTime;
    });
    return gapIndex >= 0 ? gapIndex : lines.length - 1;
  },
};
