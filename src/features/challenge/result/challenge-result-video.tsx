import { LoadingBar } from '~/kit/loading/loading-bar';
import { VideoScenarioType } from '../../video/video-scenario-type';
import { BossClip } from '../boss-clip';
import { WholeScreenPicture } from '../whole-screen-picture';

export interface ChallengeResultVideoProps {
  vid: string;
  imageCoverUrl: string;
  /** Called at most once: with true when the clip has played to its end, with false if that fails or there is none. */
  playCallback(hasPlayed: boolean): void;
}

/** The clip in which the opponent speaks after a round. */
export const ChallengeResultVideo = ({ vid, imageCoverUrl, playCallback }: ChallengeResultVideoProps) => (
  <LoadingBar isDarkTheme>
    <BossClip
      vid={vid}
      cover={<WholeScreenPicture url={imageCoverUrl} />}
      timeWithoutClip={1000}
      videoScenarioType={VideoScenarioType.CHALLENGE_GAME_RESULT}
      onOver={playCallback}
    />
  </LoadingBar>
);
