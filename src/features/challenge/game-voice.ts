import { VideoPlayerController } from '~/host/video-player-controller';
import { lifecycle } from '~/toolkit/window';

type Voice = 'Countdown' | 'Ready_go' | 'Supernova_long' | 'Supernova_short' | 'Tape_insert';

/** Plays a sound of the game, but not while the client is in the background. Returns a function that stops it. */
export function playVoice(name: Voice, { isLooping = false } = {}): () => void {
  if (lifecycle.value === 'paused') return () => {};
  const controller = VideoPlayerController.asset(`assets/challenge/voice/${name}.mp3`);
  const stopFollowing = lifecycle.subscribe(() => lifecycle.value === 'paused' && stop());
  const stop = () => {
    stopFollowing();
    void controller.dispose();
  };
  controller.addStatusListener({ onCompleted: (isLoop) => isLoop || stop(), onFailed: stop });
  Promise.all([controller.initialize(), controller.setLooping(isLooping), controller.play()]).catch(stop);
  return stop;
}
