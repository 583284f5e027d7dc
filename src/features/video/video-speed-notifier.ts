import { Preference } from '~/data/preference';
import { speedOf, VideoSpeedType } from './video-speed-type';

/** The speed of the clips of one place, as the learner chose it there the last time. */
export class VideoSpeedNotifier extends Preference<number> {
  constructor(name: string) {
    super(name, speedOf[VideoSpeedType.HUNDRED]);
  }
}
