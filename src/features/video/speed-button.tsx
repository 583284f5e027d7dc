import type { ReactNode } from 'react';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useValue } from '~/toolkit/notifier';
import type { VideoSpeedNotifier } from './video-speed-notifier';
import { speedOf, VideoSpeedType, videoSpeedTypeOf } from './video-speed-type';

const { HUNDRED, EIGHTY, SIXTY } = VideoSpeedType;

const nextSpeed = { [HUNDRED]: EIGHTY, [EIGHTY]: SIXTY, [SIXTY]: HUNDRED };
const pictures = {
  [HUNDRED]: 'video_speed_1_0_icon',
  [EIGHTY]: 'video_speed_0_8_icon',
  [SIXTY]: 'video_speed_0_6_icon',
};

export interface SpeedButtonProps {
  notifier: VideoSpeedNotifier;
  onChosen(speed: VideoSpeedType): void;
  className?: string | undefined;
  buildContent?(speed: VideoSpeedType): ReactNode;
}

const pictureOf = (speed: VideoSpeedType) => <Picture name={pictures[speed]} width={28} height={28} />;

/** Lets clips play slower, and at their own speed again. */
export function SpeedButton({ notifier, onChosen, className, buildContent = pictureOf }: SpeedButtonProps) {
  const speed = videoSpeedTypeOf(useValue(notifier));
  const change = () => {
    notifier.value = speedOf[nextSpeed[speed]];
    onChosen(nextSpeed[speed]);
  };
  return (
    <KivoGestureDetector className={className} aria-label={`播放速度 ${speed}`} onTap={change}>
      {buildContent(speed)}
    </KivoGestureDetector>
  );
}
