import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { speedOf, VideoSpeedType } from './video-speed-type';

/** The learner's choice of how fast clips play: one for studying, one for the pager over lists of clips. */
export type VideoSpeedNotifier = Preference<number>;

const normal: number = speedOf[VideoSpeedType.HUNDRED];

export const videoPlayingSpeed: VideoSpeedNotifier = new Preference(SpKeys.videoPlayingSpeed, normal);
export const videoPlayingSpeedDiscover: VideoSpeedNotifier = new Preference(SpKeys.videoPlayingSpeedDiscover, normal);
