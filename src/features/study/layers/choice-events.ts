import { AppLogUtil } from '~/host/app-log';
import type { ScriptLanguage } from '../../video/script-language';
import type { VideoSpeedType } from '../../video/video-speed-type';

export function logScriptButtonEvent(language: ScriptLanguage): void {
  log({ button_type: 'caption', caption_result: language.replace('ScriptLanguage.', '') });
}

export function logSpeedButtonEvent(speed: VideoSpeedType): void {
  log({ button_type: 'speed', speed_result: Number.parseFloat(speed) });
}

function log(choice: Record<string, string | number>): void {
  AppLogUtil.onEventV3('click_button', { content: 'video_play_detail', ...choice, enter_from: 'daily_study' });
}
