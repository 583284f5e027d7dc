import { VideoPlayerController } from '~/host/video-player-controller';
import { drawingTime, Timer } from '~/toolkit/clock';
import { isClientAway } from '~/toolkit/window';

export const matchSEPlay = (isRight: boolean) => soundEffectPlay(isRight ? 'learn_match_correct' : 'learn_match_error');

export const qaSEPlay = (isRight: boolean) => soundEffectPlay(isRight ? 'learn_qa_correct' : 'learn_qa_error');

/** Plays the sound for something that the learner has completed, such as a set of exercises. */
export const completedSEPlay = () => soundEffectPlay('learn_completed');

/**
 * Plays one of the client's own sounds once, beside whatever else sounds. It stays silent if the phone can't play it,
 * or if the client has left the screen.
 */
const soundEffectPlay = (name: string) => void Timer.run(drawingTime, () => play(name));

function play(name: string): void {
  if (isClientAway()) return;
  const controller = VideoPlayerController.asset(`assets/datas/${name}.mp3`);
  const release = () => void controller.dispose();
  controller.addStatusListener({ onCompleted: release, onFailed: release });
  Promise.all([controller.initialize(), controller.play()]).catch(release);
}
