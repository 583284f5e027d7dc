import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { speedOf, VideoSpeedType } from './video-speed-type';

/** How fast the clips of one place play, as the learner chooses there. */
export type VideoSpeedNotifier = Preference<number>;

const normal: number = speedOf[VideoSpeedType.HUNDRED];

export const videoPlayingSpeed: VideoSpeedNotifier = new Preference(SpKeys.videoPlayingSpeed, normal);
export const videoPlayingSpeedDiscover: VideoSpeedNotifier = new Preference(SpKeys.videoPlayingSpeedDiscover, normal);
